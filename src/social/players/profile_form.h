#pragma once

#include "core/ui/popup.h"

// What a player tells of himself, beside picture and frame. Gender and sign are kept as soon as they are chosen.
class ProfileForm : public Layer {
 public:
  explicit ProfileForm(Popup& popup) : popup(popup) {}
  void build() override;

  // Keeps everything and, where it changed, tells it online. False: not with this name, or not without a connection.
  bool save(int avatar, int frame);
  bool published = false;

 private:
  struct Choice;
  static const Choice choices[2];

  EditBox* addField(float x, const char* placeholder);
  void addChoice(const Choice& choice);

  Popup& popup;
  EditBox *name = nullptr, *slogan = nullptr;
};
