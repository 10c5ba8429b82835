#pragma once

// What each truck's folder gives: its level table, its map and its kitchen. all.cpp lists them.

struct TruckData;  // trucks/table.h
struct MapData;    // trucks/map/data.h
struct Rules;      // trucks/kitchen/rules.h
class Kitchen;
class Piece;

const TruckData& truckData(int truck);  // from 1
const MapData& mapData(int truck);
Rules kitchenRules(int truck);
