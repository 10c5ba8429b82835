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
