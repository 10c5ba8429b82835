/*
 * Picks the look of a shift's panel and puts it on. skinOfShift() reads the global level flags and
 * returns one of three constant skins, or null for the usual look. dress() swaps the pictures of a
 * panel that is already built and recolours its title.
 */
#include "play/level/skin.h"

#include "core/progress/level.h"
#include "events/services.h"

const Skin* skinOfShift() {
  // Static, so the pointers handed out below stay valid after the call.
  static constexpr Skin hard{"JQ1_RE_CMNSC9Box3.png", "JQ1_RE_CMNSC9BoxInner3.png", "JQ1_RE_CMNSC9BoxInner3_2.png",
                             "JQ1_RE_CMNHeader3.png", "JQ1_RE_CMNClose3.png",       {118, 0, 31}};
  static constexpr Skin extra{"JQ1_RE_CMNSC9Box2.png", "JQ1_RE_CMNSC9BoxInner2.png", "JQ1_RE_CMNSC9BoxInner2_2.png",
                              "JQ1_RE_CMNHeader2.png", "JQ1_RE_CMNClose2.png",       {0, 46, 170}};
  static constexpr Skin bonus{"NewSc9Pop_BonusLevel.png",         "NewSc9Pop_BGBonusLevelInner.png",
                              "NewSc9Pop_BGBonusLevelInner2.png", "NewSc9Pop_HeaderBonusLevel.png",
                              "NewCMNCloseBTN_BonusLevel.png",    {118, 0, 31}};
  // An enabled bonus level decides alone: without the hard flag the answer is null, even when the
  // extra shift is on.
  if (bonusLevel.IsBonusLevelEnable) return current.IsHardLevelEnable ? &bonus : nullptr;
  if (current.IsExtraShiftEnable) return &extra;
  return current.IsHardLevelEnable ? &hard : nullptr;
}

void dress(const Panel& panel, const Skin& skin, const char* inner) {
  panel.box->setPicture(skin.box);
  panel.inner->setPicture(inner);
  panel.header->setPicture(skin.header);
  if (panel.cross) panel.cross->setPicture(skin.cross);
  panel.title->removeEffects();
  panel.title->setOutline(skin.title, 1);
  panel.title->setShadow(skin.title, {0, -2});
}
