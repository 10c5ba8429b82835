/*
 * Fallback app lifecycle: launching shows a bare Scene, going to the background pauses the
 * director, and coming back resumes it.
 */
#include "app/application.h"

#include "engine/director.h"

// Weak lets a strong definition with the same signature coexist with this one and win, where two
// strong ones would be a link error. A strong definition inside a static archive is typically not
// pulled in just for this, because the weak one already satisfies the reference.
#define STANDIN [[gnu::weak]]

// The size is ignored, and the director takes ownership of the new scene through the unique_ptr.
STANDIN void application::launch(Size) { director::replace(std::make_unique<Scene>()); }
STANDIN void application::toBackground() { director::pause(); }
STANDIN void application::toForeground() { director::resume(); }
