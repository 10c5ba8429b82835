/*
 * Finds the constants of a truck by its number, through a table of functions that each return a
 * reference to one truck's data. TruckTable is built from such a reference and keeps it, so the
 * data has to outlive the table object.
 */
#include <array>

#include "trucks/table.h"

const TruckData& truck1();
const TruckData& truck2();
const TruckData& truck3();
const TruckData& truck4();
const TruckData& truck5();
const TruckData& truck6();
const TruckData& truck7();
const TruckData& truck8();
const TruckData& truck9();
const TruckData& truck10();
const TruckData& truck11();
const TruckData& truck12();
const TruckData& truck13();
const TruckData& truck14();
const TruckData& truck15();
const TruckData& truck16();
const TruckData& truck17();
const TruckData& truck18();
const TruckData& truck19();
const TruckData& truck20();
const TruckData& truck21();
const TruckData& truck22();
const TruckData& truck23();
const TruckData& truck24();
const TruckData& truck25();
const TruckData& truck26();
const TruckData& truck27();
const TruckData& truck28();
const TruckData& truck29();
const TruckData& truck30();
const TruckData& truck31();
const TruckData& truck32();
const TruckData& truck33();
const TruckData& truck34();
const TruckData& truck35();
const TruckData& truck36();
const TruckData& truck37();
const TruckData& truck38();
const TruckData& truck39();
const TruckData& truck40();
const TruckData& truck41();

const TruckData& truckData(int truck) {
  // Truck n stands at place n - 1. The array's length follows from the list, so a new truck needs
  // just its declaration above and a last entry here.
  static constexpr std::array all = {
    truck1, truck2, truck3, truck4, truck5, truck6, truck7, truck8,
    truck9, truck10, truck11, truck12, truck13, truck14, truck15, truck16,
    truck17, truck18, truck19, truck20, truck21, truck22, truck23, truck24,
    truck25, truck26, truck27, truck28, truck29, truck30, truck31, truck32,
    truck33, truck34, truck35, truck36, truck37, truck38, truck39, truck40,
    truck41,
  };
  // at() throws std::out_of_range for a number outside 1 to 41; 0 also ends there, as -1 turns
  // into a huge unsigned index.
  return all.at(truck - 1)();
}
