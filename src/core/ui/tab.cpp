/*
 * Sets a tab's picture, colour and outline together, so that a second call fully replaces the look
 * of the first.
 */
#include "core/ui/tab.h"

#include "core/ui/text.h"
#include "engine/sprite.h"

void markTab(Sprite* tab, Label* name, bool open, const char* openPicture, const char* otherPicture) {
  tab->setPicture(open ? openPicture : otherPicture);
  name->textColor = open ? CMNTextColor : Color4B{};
  if (open)
    name->removeEffects();
  else
    setHeaderLabelOutline(name);
}
