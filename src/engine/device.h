#pragma once

#include <string>

namespace device {
std::string language();  // of the device, two or three letters: "en", "fil"
}
