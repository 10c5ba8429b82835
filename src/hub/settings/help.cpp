/*
 * Shows the help texts as categories with questions that unfold. The constructor loads the file
 * and keeps all categories but the news messages; build() then makes the frame, the category
 * buttons and an empty question list, and chooses the first category. From there on choose() and
 * the taps on questions change `chosen` and `open`, and showQuestions() draws the list from these
 * two.
 */
#include "bridge/host.h"
#include "core/links.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/rows.h"
#include "engine/files.h"
#include "hub/settings/help_file.h"

Plist helpFile() {
  // The copy in the writable folder wins if it exists, then one found under the bare name, and
  // files::own() settles the rest.
  const std::string name = "FAQHelp.plist", newer = files::writablePath() + name;
  return Plist::load(files::exists(newer) ? newer : files::exists(name) ? name : files::own(name));
}

namespace {

// The first word that a category's name holds decides.
std::string iconOf(const std::string& category) {
  // Order decides where several words fit: "Game events" gets the icon of events, because "event"
  // is tried before "game".
  constexpr std::pair<std::string_view, const char*> icons[] = {
      {"event", "Events"},    {"facebook", "FBLogin"}, {"game", "Gameplay"},
      {"privacy", "Privacy"}, {"terms", "Terms"},      {"progress", "SaveProgress"},
      {"shop", "Shop"},       {"purchase", "Shop"},    {"buy", "Shop"},
      {"team", "Team"},       {"upgrade", "Upgrade"},  {"troubleshoot", "Troubleshooting"}};
  for (const auto& [word, icon] : icons) {
    std::string capital(word);
    // Works only for words that begin with a small ASCII letter. "shop" is thus looked for as
    // "shop" and "Shop", while "SHOP" matches neither.
    capital[0] = char(capital[0] - 'a' + 'A');
    if (category.find(word) != category.npos || category.find(capital) != category.npos)
      return std::string("FAQCategory_Icon") + icon + ".png";
  }
  // A name that holds none of the words still needs a picture, so it shares the one of events.
  return "FAQCategory_IconEvents.png";
}

const Ink atLeft{.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left};

// Categories at the left, their questions at the right. A tap unfolds an answer.
class FAQPopup : public Popup {
 public:
  FAQPopup()
      : Popup({.name = "FAQPopup", .event = "EV_FAQPopup", .path = "Events:FAQPopup:FAQPopup", .onBegan = true}) {
    // The loaded file is a temporary that lives until the loop ends and is not used again, so the
    // questions can be moved out of it instead of copied.
    for (auto& [name, questions] : helpFile().entries)
      if (!isMessages(name)) categories.push_back({name, std::move(questions.entries)});
  }

 private:
  // `button` and `label` stay null until addCategories() has run, and choose() uses them for every
  // category without a check.
  struct Category {
    std::string name;
    std::vector<Plist::Entry> questions;
    Button* button = nullptr;
    Label* label = nullptr;
  };

  void build() override {
    const Panel frame = panel(mainLayer, {568, 312}, {1000, 620}, "Help and Support", 50);
    button(frame.cross, [this] { close(); }, {0.1f, 1.2f});
    addCategories();

    slice(mainLayer, "Sc9FAQQuestionBack.png", {435, 72}, {610, 495}, {.anchor = {0, 0}});
    SC9Sprite* bar = slice(mainLayer, "Sc9FAQQuestionTop.png", {439, 567}, {603, 51}, {.anchor = {0, 1}});
    title = text(bar, "", mid(0, 4), 45, {455, 44}, {.outline = {5, 96, 0}, .width = 1});
    title->setShadow({5, 96, 0}, {0, -2});
    list = mainLayer->add<RowList>(0, -1, Size{610, 440});
    list->position = {438, 75};
    // Must come after addCategories(), `title` and `list`, since choose() writes to all of them.
    // Without categories the right side stays empty.
    if (!categories.empty()) choose(categories.front());

    text(mainLayer, "Come and join our live chat group!", {150, 45}, 28, {335, 27}, atLeft);
    RichText* link = underlined(mainLayer, shownAddress(Link::Support), {490, 45}, 22, {80, 163, 71});
    link->anchor = {0, 0.5f};
    SC9Sprite* support = slice(mainLayer, "FAQSupportBTN.png", {890, 45});
    text(support, "Support", mid(0, 5), 28, {100, 27}, {.buttonStyle = 0});
    button(support, [] {
      demoClass::sendTruckDataStar("EV_FAQPopup_SupportClick", 0);
      demoClass::sendGameAnalytics("Events:FAQPopup:FAQPopup_SupportClick", 0);
      openLink(Link::Support);
    });
  }

  void addCategories() {
    RowList* names = rowList(mainLayer, {257.5f, 319.5f}, {312, 480});
    names->fill([&] {
      for (Category& each : categories) {
        each.button = pushButton(names->inner(), plain, Vec2{}, {305, 58});
        names->put(each.button, 62);
        picture(each.button, iconOf(each.name), left(40), {.fit = 48});
        each.label = text(each.button, each.name, left(75, 1), 34, {220, 33}, atLeft);
        // Keeps a reference into `categories`. That holds because the vector grows only in the
        // constructor; adding to it later could move the elements and leave the buttons with dead
        // references.
        button(each.button, [this, &each] { choose(each); }, {0, 0});
      }
    });
  }

  void choose(Category& category) {
    // A tap on the category already shown changes nothing, so its unfolded answer and scroll
    // position stay.
    if (chosen == &category) return;
    chosen = &category;
    // `open` is an index within one category; kept over a change, it would unfold an unrelated
    // question of the next one.
    open = -1;
    for (const Category& each : categories) {
      const bool on = &each == chosen;
      each.button->setPicture(on ? "FAQCategoryBTN_Selected.png" : plain);
      each.label->textColor = on ? Color4B{} : CMNTextColor;
      each.label->setOutline({0, 0, 0}, on ? 1 : 0);
    }
    title->setText(MultiLanguage(category.name));
    showQuestions();
    // Only a new category goes back to the top. Unfolding an answer calls showQuestions() alone.
    list->jumpTo(0);
  }

  void showQuestions() {
    list->fill([this] {
      for (int i = 0; i < int(chosen->questions.size()); ++i) addQuestion(i);
    });
  }

  void addQuestion(int index) {
    // Bound by reference to the entry in `categories`, so the texts are not copied for each
    // redraw.
    const auto& [question, answer] = chosen->questions[size_t(index)];
    const bool unfolded = index == open;
    Button* row = pushButton(list->inner(), plain, Vec2{}, {575, 42}, {}, {.opacity = 0});
    list->put(row, 46);
    picture(row, unfolded ? "FAQQuestionArrowUp.png" : "FAQQuestionArrowDown.png", right(-35));
    Label* words = text(row, question, left(0, 3), 28, {530, 27}, atLeft);
    if (unfolded) words->textColor = CMNFBTextColorBlack;
    button(row,
           [this, index] {
             // One index for the whole list means at most one answer is unfolded: with 3 open, a
             // tap on 3 gives -1 and folds it, a tap on 5 folds 3 and unfolds 5.
             open = open == index ? -1 : index;
             showQuestions();
           },
           {0, 0});
    if (unfolded) {
      Label* reply = text(list->inner(), answer.text, Vec2{}, 20, {525, 0}, atLeft);
      // Answers differ in length, so the space comes from the finished label, plus 15 as a gap.
      list->put(reply, reply->height() + 15);
      // Set after put(), to replace the x it has by then. Half the row's width to the left of the
      // row's position is its left edge, where the left-anchored answer begins.
      reply->position.x = row->position.x - row->width() / 2;
    }
    MSSprite* line = picture(list->inner(), "FAQQuestionScroll_Line.png", Vec2{});
    // Height 0: the line is drawn between two questions without taking space from them.
    list->put(line, 0);
  }

  static constexpr const char* plain = "FAQCategoryBTN_UnSelected.png";

  std::vector<Category> categories;
  Category* chosen = nullptr;
  int open = -1;  // the question whose answer is shown
  RowList* list = nullptr;
  Label* title = nullptr;
};

const ListPopup<FAQPopup> listed{screens::Help};

}  // namespace
