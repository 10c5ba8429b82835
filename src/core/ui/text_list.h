#pragma once

#include <set>
#include <string>

// Every English text that was asked for in another language, for who makes a list for the translators. Null: nobody.
extern std::set<std::string>* textsAskedFor;

// Makes up a translation of every text, for who wants to see whether longer words fit. Null: nobody.
extern std::string (*wordsMadeUp)(const std::string& english);
