/*
 * Builds a text field from a FieldLook and reads what was typed without the blanks at its end.
 */
#include "social/field.h"

EditBox* textField(Node* parent, Vec2 at, const FieldLook& look) {
  auto* field = parent->add<EditBox>(look.z, -1, look.size);
  field->position = at;
  field->font = look.font;
  field->fontSize = 22;
  field->textColor = field->placeholderColor = look.ink;
  field->placeholder = MultiLanguage(look.hint);
  field->maxLength = look.most;
  field->capitaliseWords = true;
  return field;
}

// For "ab " the last other character is at 1, so two are kept. With blanks only, npos + 1 wraps to
// 0 and nothing is left.
std::string soughtIn(const EditBox& field) { return field.text().substr(0, field.text().find_last_not_of(' ') + 1); }
