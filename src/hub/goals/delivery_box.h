#pragma once

// "Chef's Delivery": won levels bring tickets, and enough of one kind fill one of four boxes, 1 to 4.
constexpr int DeliveryBoxes = 4;

int DeliveryBoxScoreGet(int box);
void DeliveryBoxResetScore(int box);
int deliveryBoxTarget(int box);
bool isDeliveryBoxFull(int box);
