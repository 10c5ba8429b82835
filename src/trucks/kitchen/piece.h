#pragma once

#include <string>
#include <vector>

#include "core/ui/sprites.h"

class ClippingNode;
class ParticleSystem;

// Tags of a station's parts that mean the same in every truck. Each truck numbers the food on its plates from 1010.
enum PartTag {
  Fixed = 101,     // always in sight: rims, fronts, lids
  Raw = 1202,      // food in a cooker. On it lie
  Cooked = 1203,   // how it looks when it is done
  Burnt = 1204,    // and when it came out too late
  Steam = 1205,    // while it cooks
  Smoke = 1206,    // once it has burnt
  Bubbles = 1207,  // in the hot oil around it
  Steady = 1209,   // goes on by itself whatever the station does: oil, water
};

// Names that tell how a part moves.
inline constexpr const char* Grows = "Action Scale";  // onto the plate: in its place, where others drop in
inline constexpr const char* Wobbles = "Jsp";         // the same, with a wobble
inline constexpr const char* Still = "NotJump";       // stays when the heap around it hops

// Any sprite of a kitchen. It knows how it looks at rest, so that a station can be put back to its beginning.
class Piece : public MSSprite {
 public:
  using MSSprite::MSSprite;

  void settle();   // the present look is the one at rest, here and of all parts
  void restore();  // back to it, with everything stopped but what is Steady

  Vec2 home() const { return atRest.position; }
  Scale homeScale() const { return atRest.scale; }
  float homeTurn() const { return atRest.rotation; }

  bool owned() const { return opacity == 255; }  // a locked one is a shade lighter, so don't fade what can be tapped

  int holds = 0;  // cookers that several sources load: the tag of the food in it

 private:
  struct {
    Vec2 position;
    Scale scale;
    float rotation = 0;
    int opacity = 255;
    bool visible = true;
    const Picture* picture = nullptr;
  } atRest;
};

struct Files {
  int first, last;
  Files(int one) : first(one), last(one) {}
  Files(int first, int last) : first(first), last(last) {}
};

enum Fit { CornerOnCorner, CentreOnCentre, CentreAt };  // what `at` counts from, on the part and on its station

// A picture on another one. Food starts hidden.
struct Part {
  Files files = 0;
  int tag = Fixed;
  Vec2 at = {};
  Vec2 anchor = {0.5f, 0.5f};  // what it turns and grows around
  int z = 1;
  const char* name = "";
  float turn = 0;
  bool hidden = false;
};

Piece* part(Node* on, const std::string& picture, const Part& how = {}, Fit fit = CornerOnCorner);
// Numbered pictures. Most lie on one of their own series: parts(plate, {{2, cake}, {3, cream}, {{6, 8}, gems}}) puts
// "Cake_Plate2.png" and so on onto "Cake_Plate1.png".
void parts(Node* on, const std::string& pictures, const std::vector<Part>& list, Fit fit = CornerOnCorner);
void parts(Piece* on, const std::vector<Part>& list, Fit fit = CornerOnCorner);

// Food in a cooker: Raw, unless it has a tag of its own, and on it how it looks when it is done or burnt.
struct FoodPictures {
  std::string raw, cooked, burnt = "";  // no burnt one where food leaves by itself
};
Piece* food(Node* cooker, const FoodPictures& pictures, Part how = {}, Fit fit = CornerOnCorner);

Piece* findPart(const Node* of, int tag);  // the first one; null: none
std::vector<Piece*> partsOf(const Node* of, int tag);

// What is added to this shows only within the picture's shape.
ClippingNode* clipped(Node* on, const std::string& picture, Vec2 at, int tag = -1);

// A particle system, off until it is restarted.
ParticleSystem* effect(Node* on, const char* plist, Vec2 at, int tag, float scale = 1, int z = 1);
void steamAndSmoke(Node* cooker, Vec2 at, float scale = 1);
void blow(const Node* station, int tag, bool on);  // its particles of that tag, clipped ones too
