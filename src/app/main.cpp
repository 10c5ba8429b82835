/*
 * Drops the program's own name and hands the other words to run.
 */
#include "app/run.h"

int main(int count, char** words) { return run({words + 1, words + count}); }
