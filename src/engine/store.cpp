#include "engine/store.h"

#include <sqlite3.h>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <filesystem>
#include <limits>
#include <unordered_map>
#include <utility>
#include <variant>

#include "engine/log.h"

namespace store {

namespace {

using Value = std::variant<bool, int, float, double, std::string>;
constexpr const char* typeNames[] = {"bool", "int", "float", "double", "string"};

struct Entry {
  Value value;
  bool unsaved = false;
};

struct Hash {
  using is_transparent = void;
  size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};
using Entries = std::unordered_map<std::string, Entry, Hash, std::equal_to<>>;

struct State {
  Entries entries;
  std::vector<Entries::value_type*> unsaved;
  bool cleared = false;  // the file still holds what `clear` forgot
  bool complained = false;
  sqlite3* file = nullptr;
};

State& state() {
  static State state;
  return state;
}

// ---- on disk

struct Query {
  Query(sqlite3* file, const char* text) { result = sqlite3_prepare_v2(file, text, -1, &row, nullptr); }
  ~Query() { sqlite3_finalize(row); }

  bool step() {
    if (result == SQLITE_OK || result == SQLITE_ROW) result = sqlite3_step(row);
    return result == SQLITE_ROW;
  }
  std::string_view text(int column) const {
    const auto* bytes = static_cast<const char*>(sqlite3_column_blob(row, column));
    return {bytes ? bytes : "", size_t(sqlite3_column_bytes(row, column))};
  }
  double real(int column) const {  // SQLite keeps null for what is no number
    return sqlite3_column_type(row, column) == SQLITE_NULL ? NAN : sqlite3_column_double(row, column);
  }
  void bind(int place, std::string_view text) {
    sqlite3_bind_text(row, place, text.data() ? text.data() : "", int(text.size()), SQLITE_STATIC);
  }
  void bind(int place, double value) { sqlite3_bind_double(row, place, value); }
  void bind(int place, int value) { sqlite3_bind_int(row, place, value); }

  sqlite3_stmt* row = nullptr;
  int result;
};

bool execute(sqlite3* file, const char* text) {
  return sqlite3_exec(file, text, nullptr, nullptr, nullptr) == SQLITE_OK;
}

Value valueOf(const Query& row) {
  const std::string_view type = row.text(1);
  if (type == "bool") return sqlite3_column_int(row.row, 2) != 0;
  if (type == "int") return sqlite3_column_int(row.row, 2);
  if (type == "float") return float(row.real(2));
  if (type == "double") return row.real(2);
  return std::string(row.text(2));
}

// Opens and reads the whole file. The exclusive lock keeps a second game off the same save.
int load(const std::string& path) {
  State& s = state();
  int result = sqlite3_open(path.c_str(), &s.file);
  if (result != SQLITE_OK) return result;
  const char* prepare =
      "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;"
      "CREATE TABLE IF NOT EXISTS settings (key TEXT PRIMARY KEY, type TEXT, value) WITHOUT ROWID";
  if (!execute(s.file, prepare)) return sqlite3_errcode(s.file);
  Query rows(s.file, "SELECT key, type, value FROM settings");
  while (rows.step()) s.entries[std::string(rows.text(0))].value = valueOf(rows);
  return rows.result;
}

void letGoOfFile() {
  sqlite3_close(state().file);
  state().file = nullptr;
  state().entries.clear();
}

std::string keepAside(const std::string& path) {
  std::string aside;
  for (int i = 1; aside.empty() || std::filesystem::exists(aside); ++i) aside = path + format(".unreadable-%d", i);
  std::error_code failed;
  std::filesystem::rename(path, aside, failed);
  for (const char* companion : {"-wal", "-shm"}) {
    std::error_code none;
    std::filesystem::rename(path + companion, aside + companion, none);
  }
  return failed ? "" : aside;
}

bool saveAll() {
  State& s = state();
  if (!execute(s.file, "BEGIN")) return false;
  if (s.cleared && !execute(s.file, "DELETE FROM settings")) return false;
  Query insert(s.file, "INSERT OR REPLACE INTO settings VALUES (?, ?, ?)");
  for (const auto* entry : s.unsaved) {
    const Value& value = entry->second.value;
    insert.bind(1, entry->first);
    insert.bind(2, std::string_view(typeNames[value.index()]));
    std::visit([&](const auto& v) { insert.bind(3, v); }, value);
    insert.step();
    if (insert.result != SQLITE_DONE) return false;
    insert.result = sqlite3_reset(insert.row);
  }
  return execute(s.file, "COMMIT");
}

// ---- in memory

template <class T>
void write(std::string_view key, T value) {
  State& s = state();
  auto found = s.entries.find(key);
  if (found == s.entries.end()) {
    found = s.entries.emplace(key, Entry{}).first;
  } else if (const T* old = std::get_if<T>(&found->second.value); old && *old == value) {
    return;
  }
  Entry& entry = found->second;
  entry.value = std::move(value);
  if (!std::exchange(entry.unsaved, true)) s.unsaved.push_back(&*found);
}

const Value* read(std::string_view key) {
  const auto found = state().entries.find(key);
  return found == state().entries.end() ? nullptr : &found->second.value;
}

// Whatever type it was written with.
template <class T>
T number(std::string_view key) {
  const Value* value = read(key);
  if (!value) return 0;
  if (const T* same = std::get_if<T>(value)) return *same;
  const double wide = std::visit(
      [](const auto& v) {
        if constexpr (std::is_same_v<std::decay_t<decltype(v)>, std::string>)
          return v == "true" ? 1 : std::strtod(v.c_str(), nullptr);
        else
          return double(v);
      },
      *value);
  if constexpr (std::is_same_v<T, int>)
    return wide == wide
               ? int(std::clamp<double>(wide, std::numeric_limits<int>::min(), std::numeric_limits<int>::max()))
               : 0;
  else
    return T(wide);
}

template <class T>
std::string shortest(T value) {
  char digits[32];
  return {digits, std::to_chars(digits, std::end(digits), value).ptr};
}

}  // namespace

bool open(const std::string& folder) {
  close();
  if (folder.empty()) return true;
  std::error_code failed;
  std::filesystem::create_directories(folder, failed);
  const std::string path = folder + "/settings.db";
  int result = load(path);
  if (result == SQLITE_DONE) return true;

  const std::string reason = result == SQLITE_BUSY ? "another game has it open" : sqlite3_errstr(result);
  letGoOfFile();
  const bool unreadable = result == SQLITE_NOTADB || result == SQLITE_CORRUPT || result == SQLITE_ERROR ||
                          (result == SQLITE_CANTOPEN && std::filesystem::exists(path));
  if (const std::string aside = unreadable ? keepAside(path) : ""; !aside.empty()) {
    log_("store: the saved game can't be read (%s). It is kept as %s", reason.c_str(), aside.c_str());
    if (load(path) == SQLITE_DONE) return true;
    letGoOfFile();
  }
  log_("store: can't open the saved game %s (%s)", path.c_str(), reason.c_str());
  return false;
}

void close() {
  commit();
  letGoOfFile();
  state() = {};
}

void clear() {
  State& s = state();
  s.entries.clear();
  s.unsaved.clear();
  s.cleared = true;
}

bool getBool(std::string_view key) { return number<double>(key) != 0; }
int getInt(std::string_view key) { return number<int>(key); }
float getFloat(std::string_view key) { return number<float>(key); }
double getDouble(std::string_view key) { return number<double>(key); }
std::string getString(std::string_view key) {
  const Value* value = read(key);
  if (!value) return "";
  if (const auto* text = std::get_if<std::string>(value)) return *text;
  if (const auto* yes = std::get_if<bool>(value)) return *yes ? "true" : "false";
  if (const auto* single = std::get_if<float>(value)) return shortest(*single);
  if (const auto* wide = std::get_if<double>(value)) return shortest(*wide);
  return std::to_string(std::get<int>(*value));
}
bool has(std::string_view key) { return read(key) != nullptr; }

void setBool(std::string_view key, bool value) { write(key, value); }
void setInt(std::string_view key, int value) { write(key, value); }
void setFloat(std::string_view key, float value) { write(key, value); }
void setDouble(std::string_view key, double value) { write(key, value); }
void setString(std::string_view key, std::string_view value) { write(key, std::string(value)); }

void commit() {
  State& s = state();
  if (s.unsaved.empty() && !s.cleared) return;
  if (s.file && !saveAll()) {
    if (!std::exchange(s.complained, true)) log_("store: can't save (%s). Trying on", sqlite3_errmsg(s.file));
    execute(s.file, "ROLLBACK");
    return;
  }
  for (auto* entry : s.unsaved) entry->second.unsaved = false;
  s.unsaved.clear();
  s.cleared = s.complained = false;
}

}  // namespace store
