/*
 * Holds the one instance of each state struct, and hands each to an OfThisRun right after its
 * definition.
 */
#include "bridge/state.h"

#include "engine/this_run.h"

SignedIn signedIn;
const OfThisRun signedInRun{signedIn};

Ads ads;
const OfThisRun adsRun{ads};

Billing billing;
const OfThisRun billingRun{billing};

Download download;
const OfThisRun downloadRun{download};

Device device;
const OfThisRun deviceRun{device};

Tuning tuning;
const OfThisRun tuningRun{tuning};
