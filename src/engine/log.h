#pragma once

// One line in the log. `log_` because the plain name is the logarithm's.
[[gnu::format(printf, 1, 2)]] void log_(const char* form, ...);
