/*
 * Shows one setting as a switch and changes it. on() reads the state from the volumes or the saved
 * keys, flip() writes the opposite back, and refresh() draws whatever on() then says, so the
 * picture follows the setting and keeps no state of its own.
 */
#include "core/ui/switch.h"

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/keys.h"
#include "core/sound.h"
#include "core/ui/layout.h"
#include "engine/format.h"

namespace {
constexpr Color4B brown{168, 91, 62};
}

void SettingSwitch::build() {
  setPicture("RE2_STP_SoundProgress.png");
  word = text(this, "", mid(), 28, {48, 28});
  knob = ::picture(this, "RE2_STP_SoundProgressRound.png", left());
  icon = ::picture(knob, "RE2_STP_SoundOn.png", mid(0, -1));
  // Comes last, because it needs the word, the knob and the icon.
  refresh();
}

bool SettingSwitch::on() const {
  switch (kind) {
    case Sound:
      return volumes.effects > 0;
    case Music:
      return volumes.music > 0;
    case Notifications:
      return key::Setting_NotificationEnable;
    case Hints:
      break;
  }
  return key::Setting_HintEnable;
}

void SettingSwitch::flip() {
  const bool turnedOn = !on();
  // A switch knows only silent and full: a volume of 0.4 counts as on, goes to 0, and comes back
  // as 1.
  const float volume = turnedOn ? 1 : 0;
  switch (kind) {
    case Sound:
      key::Setting_effects = volumes.effects = volume;
      setEffectVolume(volume);
      applyEffectVolume();  // the machines of a paused level
      break;
    case Music:
      key::Setting_music = volumes.music = volume;
      setMusicVolume(volume);
      break;
    case Notifications:
      key::Setting_NotificationEnable = turnedOn;
      if (!turnedOn) demoClass::CancelNotification();  // the next one is set already, for up to a month ahead
      break;
    case Hints:
      key::Setting_HintEnable = turnedOn;
      break;
  }
  refresh();
}

void SettingSwitch::refresh() {
  // In the order of Kind, which is the index here.
  constexpr const char* names[] = {"Sound", "Music", "Notifi", "Hint"};
  const bool shown = on();
  setPicture(shown ? "RE2_STP_SoundProgress.png" : "RE2_STP_SoundProgressBack.png");
  icon->setPicture(format("RE2_STP_%s%s.png", names[kind], shown ? "On" : "Off"));
  word->setText(MultiLanguage(shown ? "ON" : "OFF"));
  word->textColor = shown ? Color4B{} : brown;
  // The word moves away from the knob, which takes the right end when on and the left when off.
  word->position = size().centre() + Vec2{shown ? -7.0f : 10.0f, 0};
  knob->position = {shown ? width() - 15 : 15, height() / 2};
}
