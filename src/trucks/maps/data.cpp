/*
 * Turns a truck's number into its map through a table of functions, one for each of trucks 1 to
 * 41. Calling mapData runs just the function of the truck asked for and passes on the reference it
 * returns.
 */
#include "trucks/maps/data.h"

const MapData& map1();
const MapData& map2();
const MapData& map3();
const MapData& map4();
const MapData& map5();
const MapData& map6();
const MapData& map7();
const MapData& map8();
const MapData& map9();
const MapData& map10();
const MapData& map11();
const MapData& map12();
const MapData& map13();
const MapData& map14();
const MapData& map15();
const MapData& map16();
const MapData& map17();
const MapData& map18();
const MapData& map19();
const MapData& map20();
const MapData& map21();
const MapData& map22();
const MapData& map23();
const MapData& map24();
const MapData& map25();
const MapData& map26();
const MapData& map27();
const MapData& map28();
const MapData& map29();
const MapData& map30();
const MapData& map31();
const MapData& map32();
const MapData& map33();
const MapData& map34();
const MapData& map35();
const MapData& map36();
const MapData& map37();
const MapData& map38();
const MapData& map39();
const MapData& map40();
const MapData& map41();

const MapData& mapData(int truck) {
  using Map = const MapData& (*)();
  // The order is the key: the function for truck n stands at place n - 1, so a new one goes at the
  // end.
  static constexpr Map maps[] = {map1,  map2,  map3,  map4,  map5,  map6,  map7,  map8,  map9,  map10, map11,
                                 map12, map13, map14, map15, map16, map17, map18, map19, map20, map21, map22,
                                 map23, map24, map25, map26, map27, map28, map29, map30, map31, map32, map33,
                                 map34, map35, map36, map37, map38, map39, map40, map41};
  // Truck 1 reads place 0 and truck 41 place 40; the caller must keep to that range.
  return maps[truck - 1]();
}
