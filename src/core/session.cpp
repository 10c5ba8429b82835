/*
 * Holds the one session object and hands it to OfThisRun during static initialisation.
 */
#include "core/session.h"

#include "engine/this_run.h"

Session session;
const OfThisRun sessionRun{session};
