/*
 * Leads from a truck's number to its level table, map and kitchen rules. Each truck has one row of
 * three function pointers, and the three functions at the end pick a row and call one of them. The
 * array holds addresses only, so nothing of a truck is fetched until somebody asks for it. A new
 * truck needs its header, a row at the end and a higher TruckCount.
 */
#include "trucks/all.h"

#include <iterator>

#include "core/progress/level.h"
#include "trucks/kitchen/rules.h"
#include "trucks/truck01/waffle.h"
#include "trucks/truck02/cake.h"
#include "trucks/truck03/steak.h"
#include "trucks/truck04/meat.h"
#include "trucks/truck05/pie.h"
#include "trucks/truck06/sandwich.h"
#include "trucks/truck07/waffle.h"
#include "trucks/truck08/burger.h"
#include "trucks/truck09/chicken.h"
#include "trucks/truck10/soup.h"
#include "trucks/truck11/chicken.h"
#include "trucks/truck12/potato.h"
#include "trucks/truck13/bento.h"
#include "trucks/truck14/roll.h"
#include "trucks/truck15/biryani.h"
#include "trucks/truck16/tart.h"
#include "trucks/truck17/ham.h"
#include "trucks/truck18/salmon.h"
#include "trucks/truck19/pork.h"
#include "trucks/truck20/chicken.h"
#include "trucks/truck21/duck.h"
#include "trucks/truck22/curry.h"
#include "trucks/truck23/moonfils.h"
#include "trucks/truck24/baati.h"
#include "trucks/truck25/wrap.h"
#include "trucks/truck26/crab.h"
#include "trucks/truck27/taco.h"
#include "trucks/truck28/fish.h"
#include "trucks/truck29/fish.h"
#include "trucks/truck30/bento.h"
#include "trucks/truck31/schezler.h"
#include "trucks/truck32/shrimp.h"
#include "trucks/truck33/meat.h"
#include "trucks/truck34/burger.h"
#include "trucks/truck35/ham.h"
#include "trucks/truck36/meat.h"
#include "trucks/truck37/fish.h"
#include "trucks/truck38/corndog.h"
#include "trucks/truck39/seafood.h"
#include "trucks/truck40/beef.h"
#include "trucks/truck41/noodles.h"

namespace {

// The table and the map come as references, so whatever a truck returns must outlive the call. The
// kitchen rules come by value, and each caller gets a Rules of his own.
struct Folder {
  const TruckData& (*table)();
  const MapData& (*map)();
  Rules (*kitchen)();
};

// The place of a row is its truck's number less one, so the rows must stay in order: truck1 stands
// at 0 and truck41 at 40. Being constexpr, the array is ready before any dynamic initialisation
// and may be used from there.
constexpr Folder all[] = {
    {truck1::table, truck1::map, truck1::kitchen},    {truck2::table, truck2::map, truck2::kitchen},
    {truck3::table, truck3::map, truck3::kitchen},    {truck4::table, truck4::map, truck4::kitchen},
    {truck5::table, truck5::map, truck5::kitchen},    {truck6::table, truck6::map, truck6::kitchen},
    {truck7::table, truck7::map, truck7::kitchen},    {truck8::table, truck8::map, truck8::kitchen},
    {truck9::table, truck9::map, truck9::kitchen},    {truck10::table, truck10::map, truck10::kitchen},
    {truck11::table, truck11::map, truck11::kitchen}, {truck12::table, truck12::map, truck12::kitchen},
    {truck13::table, truck13::map, truck13::kitchen}, {truck14::table, truck14::map, truck14::kitchen},
    {truck15::table, truck15::map, truck15::kitchen}, {truck16::table, truck16::map, truck16::kitchen},
    {truck17::table, truck17::map, truck17::kitchen}, {truck18::table, truck18::map, truck18::kitchen},
    {truck19::table, truck19::map, truck19::kitchen}, {truck20::table, truck20::map, truck20::kitchen},
    {truck21::table, truck21::map, truck21::kitchen}, {truck22::table, truck22::map, truck22::kitchen},
    {truck23::table, truck23::map, truck23::kitchen}, {truck24::table, truck24::map, truck24::kitchen},
    {truck25::table, truck25::map, truck25::kitchen}, {truck26::table, truck26::map, truck26::kitchen},
    {truck27::table, truck27::map, truck27::kitchen}, {truck28::table, truck28::map, truck28::kitchen},
    {truck29::table, truck29::map, truck29::kitchen}, {truck30::table, truck30::map, truck30::kitchen},
    {truck31::table, truck31::map, truck31::kitchen}, {truck32::table, truck32::map, truck32::kitchen},
    {truck33::table, truck33::map, truck33::kitchen}, {truck34::table, truck34::map, truck34::kitchen},
    {truck35::table, truck35::map, truck35::kitchen}, {truck36::table, truck36::map, truck36::kitchen},
    {truck37::table, truck37::map, truck37::kitchen}, {truck38::table, truck38::map, truck38::kitchen},
    {truck39::table, truck39::map, truck39::kitchen}, {truck40::table, truck40::map, truck40::kitchen},
    {truck41::table, truck41::map, truck41::kitchen},
};
// This stops the build when a truck is added in one place only. It compares numbers of rows, so
// their order has to be kept by hand.
static_assert(std::size(all) == TruckCount, "a row for each of truckLevels");

}  // namespace

// Trucks count from 1: truck 7 reads row 6, which holds truck7::table. The number must lie between
// 1 and TruckCount, here and in the two functions below, since it goes straight into the index.
const TruckData& truckData(int truck) { return all[truck - 1].table(); }
const MapData& mapData(int truck) { return all[truck - 1].map(); }
// The rules are made by a call each time, so a caller that needs them often should keep the
// result.
Rules kitchenRules(int truck) { return all[truck - 1].kitchen(); }
