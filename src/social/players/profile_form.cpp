/*
 * A form takes name and slogan as typed text and gender and sign from drop-down lists. build()
 * first takes over the online record, if there is one, and then fills the fields from the phone's
 * values. A tap on a choice lays an Options layer over the form, which hands the index of the
 * tapped entry back to be stored at once. Name and slogan wait for save(), which the owner calls
 * with picture and frame.
 */
#include "social/players/profile_form.h"

#include <algorithm>
#include <functional>
#include <utility>

#include "bridge/state.h"
#include "core/account.h"
#include "core/profile.h"
#include "core/sound.h"
#include "engine/format.h"
#include "hub/services.h"
#include "save/records.h"
#include "social/field.h"
#include "social/services.h"

// Describes one drop-down list. words, icon and chosen all work with the index of an option, and
// that index is also what is stored under `field`, so the order of the options is part of the
// saved data. A negative index from chosen means that nothing is chosen.
struct ProfileForm::Choice {
  const char* caption;
  float y;
  int options;
  float listHeight, listY, step;
  std::string (*words)(int);
  std::string (*icon)(int);
  int (*chosen)();
  const char* field;
};

// The list height has to hold all options: 2 steps of 40 make 80 within 106, and 12 steps of 39
// make 468 within 480.
const ProfileForm::Choice ProfileForm::choices[2] = {
    {"Gender", 230, 2, 106, 158, 40, [](int gender) -> std::string { return gender == 0 ? "Male" : "Female"; },
     [](int gender) { return format("TLV_FB_GenderProfileIcon%d.png", gender); }, getUserGender, "LBGender"},
    {"Sign", 167, 12, 480, 257, 39, getZodiacSignName, getZodiacSignIMG, getUserZodiac, "LBZodiacSign"}};

namespace {

// A list over everything: the next tap chooses, or closes it.
class Options : public Layer {
 public:
  explicit Options(std::function<void(int)> chosen) : chosen(std::move(chosen)) {}
  void build() override { listen(true); }

  // Entries must be offered in the order of their values, since the place of the tapped one is
  // what `chosen` receives.
  void offer(Node* option) { options.push_back(option); }

 private:
  void onTouchesEnded(const Touch& touch) override {
    const Vec2 point = toLocal(touch.location);
    const auto tapped =
        std::ranges::find_if(options, [&](const Node* option) { return isTapped(this, option, point); });
    remove();  // only now: outside the tree it has no place on the screen
    if (tapped == options.end()) return;
    ButtonSound();
    chosen(int(tapped - options.begin()));
  }

  const std::function<void(int)> chosen;
  std::vector<Node*> options;
};

}  // namespace

void ProfileForm::build() {
  text(this, "Your Name:", {380, 536}, 33, {150, 33},
       {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
  name = addField(535, "Enter Name...");
  slogan = addField(822, "Slogan");
  // Has to come before the fields and choices are filled, because they read the phone's values,
  // which this call sets.
  if (online.me()) takeProfile(*online.me());
  name->setText(getPlayerName());
  slogan->setText(getUserSlogan());
  for (const Choice& choice : choices) addChoice(choice);
}

EditBox* ProfileForm::addField(float x, const char* placeholder) {
  slice(this, "FB_CT_SC9TNameBG.png", {x, 535}, {265, 41});
  return textField(
      this, {x + 3, 535},
      {.size = {245, 36}, .hint = placeholder, .ink = {167, 131, 93}, .most = 10, .font = HouseFont, .z = 0});
}

void ProfileForm::addChoice(const Choice& choice) {
  SC9Sprite* box = slice(this, "TLV_FB_ProfileCountBox.png", {860, choice.y}, {200, 48});
  MSSprite* icon = picture(box, "FB_AvtarDisableIcon.png", left(25));
  Label* label = text(box, choice.caption, left(50), 28, {120, 28},
                      {.colour = {154, 66, 47}, .anchor = {0, 0.5f}, .align = Align::Left});
  picture(box, "FB_AvtarDownArrow.png", left(185));
  // `choice` can be held by reference because it lies in the static table `choices` and so
  // outlives the form and its buttons.
  const auto show = [=, &choice] {
    // With nothing chosen, the box keeps its caption and the disabled icon.
    if (choice.chosen() < 0) return;
    icon->setPicture(choice.icon(choice.chosen()));
    AdjustScale1(icon, 40);
    label->setText(MultiLanguage(choice.words(choice.chosen())));
  };
  show();
  popup.button(box,
               [=, this, &choice] {
                 auto* options = add<Options>(10, -1, [=, &choice](int option) {
                   // Stored before show(), which reads the value back through chosen().
                   chooseProfile({{choice.field, format("%d", option)}});
                   show();
                 });
                 SC9Sprite* list = slice(options, "TLV_FB_ListBack.png", {861, choice.listY}, {209, choice.listHeight});
                 for (int i = 0; i < choice.options; ++i) {
                   Node* option = list->add();
                   option->setSize({200, choice.step});
                   // The first entry sits 28 below the top and each further one a step lower: with
                   // a step of 40, at -28 and -68.
                   option->position = top(0, -float(i) * choice.step - 28).on(*list);
                   picture(option, choice.icon(i), left(30), {.fit = 34});
                   text(option, choice.words(i), left(60), 30, {135, 30}, {.anchor = {0, 0.5f}, .align = Align::Left});
                   options->offer(option);
                 }
               },
               {0});
}

bool ProfileForm::save(int avatar, int frame) {
  constexpr size_t shortest = 3;
  // Both checks come before anything is stored, so a return of false leaves the profile as it was.
  if (!connected()) return false;
  if (name->text().size() < shortest) {
    showTeamMSG(&popup, "Name Must be at-least 3 Characters!");
    return false;
  }
  const std::string called = name->text();
  // True only if something changed, there is a login and the own record is here. chooseProfile()
  // has to stand first in the chain: behind the other two it would be skipped without a login, and
  // the values would not even be kept on the phone.
  published = chooseProfile({{"AvtarPic", format("%d", avatar)},
                             {"AvtarFrame", format("%d", frame)},
                             {"DisplayName", called},
                             {"LBSlogan", slogan->text()}}) &&
              isAnyLogin() && online.me();
  settleTeam();
  // Changes a name that is already there, but makes no entry where there was none.
  if (signedIn.FBUserDetails.has("name")) signedIn.FBUserDetails["name"] = called;
  return true;
}
