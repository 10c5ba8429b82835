/*
 * Holds the words and the prizes that belong to a truck's set. Names come from a table in the
 * code, found by the truck's number and the card's number, while the prize is looked up among the
 * facts of the truck. The album and its popups ask here whenever they draw a card or a reward, so
 * nothing has to be kept elsewhere.
 */
#include "core/progress/trucks.h"
#include "events/cards/collection.h"

// What each card is called.

namespace {

// A row belongs to the truck whose number is one higher than the row's index, and the place in the
// row is the card's number, the same that picks the food picture. Moving a name therefore puts it
// on another food, and a new row belongs at the end. Nine names are needed: a tenth doesn't
// compile, but a missing one leaves a null pointer that can't become a string. Names may repeat,
// as cards are told apart by their numbers.
constexpr const char* names[][fullSet] = {
    {"Waffle", "Blueberry", "Light", "Cheese", "Choco", "Juice", "Juicer", "Strawberry", "Waffle Machine"},
    {"Cake", "Cone", "Cream", "Juice", "Oven", "Soup", "Strawberry", "Tree", "Waffle Maker"},
    {"Grilled Steak", "Cookies", "Fryer", "Juice", "Lamp", "Pan", "Puff", "Sause", "Strawberry"},
    {"Meat", "Cheese", "Cream", "Green Sause", "Juice Jug", "Juice", "Meat Storage", "Pan", "Sandwich"},
    {"Pie", "Blueberry", "Churros", "Cream", "Fryer", "Juicer", "Orange", "Oven", "Rasberry"},
    {"Bread", "Egg", "Green Sauce", "Ice Cream", "Juicer", "Kiwi Juice", "Rice", "Sizzler", "Toaster"},
    {"Waffle", "Chocolate", "Confit", "Pineapple", "Juice", "Ice Cream", "Pan", "Waffle Machine", "Pork"},
    {"Burger", "Bells", "Cabbage", "Bread", "Jug", "Juice", "Donut", "Jelly", "Tikki"},
    {"Chicken", "Cabbage", "Cake", "Sausage Soup", "French Fries", "Fryer", "Oven", "Pan", "Sauce"},
    {"Tomato Soup", "French Fry", "Juicer", "Pan", "Sausage", "Smoothie Juice", "Meat", "Plate", "Bread"},
    {"Chicken", "French Beans", "French Fry", "Juicer", "Kiwi Juice", "Mustard Sauce", "Pan", "Rice",
     "Wrapped Chicken"},
    {"Potato Spiral", "Sauce", "Chocolate", "Juice", "Fridge", "Pan Cake", "Pan", "Ice Cream", "Whipe Cream"},
    {"Easter Bento", "Cake", "Deep Pan", "Kiwi Juice", "Mayonnaise", "Pan", "Rice", "Sausage", "Tamarind"},
    {"Bread Roll", "Ice Cream", "Mayonnaise", "Oven", "Pan", "Pie", "Prawn", "Sauce", "Tomato Dip"},
    {"Biryani", "BBQ", "Curd", "Egg", "Jug", "Faluda", "Green Sauce", "Onion", "Yellow"},
    {"Pie", "Soup", "Chocolate", "Cutlet", "Pan", "Pot", "Rice", "Waffle", "Waffle Maker"},
    {"Glazed Ham", "Avocado", "Eclair Plate", "Eclair Storage", "Juice", "Juicer", "Macaron", "Oven", "Soup"},
    {"Salmon Fish", "Biscuit", "Cheese", "Egg", "Fried Egg", "Green Sause", "Pineapple", "Pan", "Juice"},
    {"Sour Pork", "Cup Cake", "Grapes", "Griller", "Juice", "Lamp", "Pan", "Pancake", "Juice"},
    {"Fried Chicken", "BBQ", "Chicken", "Cappuccino Maker", "Cappuccino", "Lemon", "Meat", "Pan", "Pastry"},
    {"Fried Duck", "Juice", "Asparagus", "Chocolate", "Powai Storage", "Powai", "Cream", "Deep Pan", "Juicer"},
    {"Fish Curry", "Cheese Wonton", "Egg", "Fryer", "Juicer", "Pan", "Stawberry", "Tomatoes", "Tonkatsu"},
    {"Crescent Roll", "Bread", "Cake Beater", "Cheese", "Eggs", "Fry Pan", "Hibiscus Juice", "Mayonnaise",
     "SwirlyCake"},
    {"Dal Bati", "Bread Pakora", "Fry Pan", "Green Chili", "Orange Juice", "Pan", "Red Chili", "Red Sauce", "Soup"},
    {"Chicken", "Choco", "Khacha Puri", "Leaf", "Lemon", "Pastry", "Toaster", "Soup", "Sandwich"},
    {"Crab", "Cup Cake", "Dip Storage", "Juice", "Noodles", "Octopas", "Pan", "Sauce", "Spinach"},
    {"Tacos", "Cabbage", "Chicken", "Fruits", "Juice", "Juicer", "Onion", "Sause", "Tomato Sauce"},
    {"BBQ", "Coffee Maker", "Coffee", "Cup Cake", "Fish", "Red Cream", "Rice", "Sandwich Maker", "Sandwich"},
    {"Fish", "Beavertails", "Chocolate", "Jam", "Juice", "Nachoes", "Olive", "Pan", "Tomato Sauce"},
    {"Bento", "Broccoli", "Cabbage", "Cream", "Griller", "Juice", "Pie", "Salmon Fish", "Sauce"},
    {"Meat", "Avocado", "Bread", "Cheese Roll", "Cream Dip", "Egg", "Grapes Soup", "Meat Storage", "Salmon Fish"},
    {"Shrimp", "Cabbage", "Deep Pan", "Fan", "Juice", "Mayonnaise", "Oven", "Pastry", "Sandwich"},
    {"Meat", "Asapragus", "Corndog", "Deep Pan", "Fryer", "Icli Kofta", "Juicer", "Mile Shake", "Pan"},
    {"Burger", "Bread", "Churros", "Deep Pan", "Fryer", "Pan", "Sandwich", "Strawberry", "Tomatoes"},
    {"Meat", "Bread", "Chocolate Pastry", "Egg", "Frozen Blue", "Grapes", "Green Sause", "Griller", "Sausage"},
    {"BBQ", "Burger", "Cabbage", "Juice", "Lemon", "Meat", "Onion", "Oven", "Stawberry"},
    {"Fish", "Cheese Ball", "Cream", "Cucumber", "Ice Cream", "Juice", "Mayonnaise", "Omelette", "Waffle Maker"},
    {"Combo Platter", "Avocado", "Corndog", "Griller", "Juice", "Pan", "Pastry", "Sausage", "Sausage Storage"},
    {"Sizzler", "Grilled Bread", "Cherry Shake", "Chili Sauce", "Cookies", "Cream", "Pan", "Shrimp", "Toster"},
    {"Beef", "Berry Cream", "Carrot", "Tea", "Eclairs", "BeefPan", "Peas", "Rice", "Mushroom Soup"},
};

}  // namespace

// The album's small reward, the claiming popup and the payment itself all read this one entry, so
// what is shown is also what is given.
Gift CCEvent_getReward(int truck) { return trucks::facts(truck).cardPrize; }

// The last truck has the names of the first one.
std::string CCE_GetTruckFoodName(const Card& card) {
  // Truck 3, card 0 reads row 2 and gives "Grilled Steak"; a truck below 1 or beyond the table
  // reads row 0. Only the truck is checked: the card's number must be from 0 to 8. The pictures
  // have a test of their own in addFood, so a truck needs both a row here and its pictures to look
  // complete.
  const bool known = card.truck >= 1 && card.truck <= int(std::size(names));
  return names[known ? card.truck - 1 : 0][card.number];
}
