#pragma once

// For three hours after a new truck, each customer served counts towards three boxes.
namespace foodRush {
void add(int points);
}
