/*
 * Keeps settings by key in memory and saves the changed ones to an SQLite file. open loads the
 * whole save, rescuing what it can from a damaged one; getters read from memory alone, and setters
 * mark what really changed. commit then writes the marked entries in one transaction, so the file
 * holds either the old state or the new one. A failed commit keeps its marks, and the next one
 * tries again. Without a usable file the settings live on in memory.
 */
#include "engine/store.h"

#include <sqlite3.h>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <functional>
#include <limits>
#include <type_traits>
#include <unordered_map>
#include <utility>
#include <variant>

#include "engine/format.h"
#include "engine/log.h"

namespace store {

namespace {

using Value = std::variant<bool, int, float, double, std::string>;
// In the order of Value's types, as index() picks the name. The names stand in saved files:
// valueOf reads a type it doesn't know as a string.
constexpr const char* typeNames[] = {"bool", "int", "float", "double", "string"};

struct Entry {
  Value value;
  bool unsaved = false;
};

struct Hash {
  using is_transparent = void;
  // Together with is_transparent this lets a string_view be looked up without building a string.
  size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};
using Entries = std::unordered_map<std::string, Entry, Hash, std::equal_to<>>;

struct State {
  Entries entries;
  // Pointers to map elements survive a rehash. Entries go away in clear and when the state is
  // replaced, and this list goes with them.
  std::vector<Entries::value_type*> unsaved;
  bool cleared = false;  // the file still holds what `clear` forgot
  // Set when opening or the last save failed. It keeps commit from logging the same trouble again
  // and lets it try beginLate.
  bool failing = false;
  std::string path;         // "": in memory only
  sqlite3* file = nullptr;  // null: it can't be written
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
    // A failed prepare or an earlier error stays in result and stops further steps, so callers
    // need to look at it just once, at the end.
    if (result == SQLITE_OK || result == SQLITE_ROW) result = sqlite3_step(row);
    return result == SQLITE_ROW;
  }
  // The length comes from SQLite, so zero bytes inside a text survive. The view is valid until the
  // next step.
  std::string_view text(int column) const {
    const auto* bytes = static_cast<const char*>(sqlite3_column_blob(row, column));
    return {bytes ? bytes : "", size_t(sqlite3_column_bytes(row, column))};
  }
  double real(int column) const {  // SQLite keeps null for what is no number
    return sqlite3_column_type(row, column) == SQLITE_NULL ? NAN : sqlite3_column_double(row, column);
  }
  void bind(int place, std::string_view text) {
    // SQLITE_STATIC means that SQLite makes no copy: the text must outlive the step. A null
    // pointer would store NULL instead of an empty text.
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

constexpr const char* createTable =
    "CREATE TABLE IF NOT EXISTS settings (key TEXT PRIMARY KEY, type TEXT, value) WITHOUT ROWID";

// Adds the rows that aren't known yet. What lies behind a damaged place is read from the other end.
int readRows(sqlite3* file) {
  const auto read = [&](const char* text) {
    // try_emplace leaves known keys as they are. That is why the second reading, and later the
    // older copy, can only fill gaps.
    Query rows(file, text);
    while (rows.step()) state().entries.try_emplace(std::string(rows.text(0)), Entry{valueOf(rows)});
    return rows.result;
  };
  const int result = read("SELECT key, type, value FROM settings");
  if (result != SQLITE_DONE) read("SELECT key, type, value FROM settings ORDER BY key DESC");
  // The result of the first reading, so damage is reported even when the second one went through.
  return result;
}

// So that a save can still grow on a disk that fills up later, and be opened there, where no new file has room.
void reserveRoom(sqlite3* file) {
  // The file grows in steps of 262144 bytes and is asked to have that size from the start.
  int chunk = 1 << 18, keepLog = 1;
  sqlite3_int64 size = chunk;
  execute(file, "PRAGMA journal_size_limit = 8000000");  // any limit: the log that stays beside a closed save is empty
  sqlite3_file_control(file, "main", SQLITE_FCNTL_PERSIST_WAL, &keepLog);
  sqlite3_file_control(file, "main", SQLITE_FCNTL_CHUNK_SIZE, &chunk);
  sqlite3_file_control(file, "main", SQLITE_FCNTL_SIZE_HINT, &size);
}

// The exclusive lock keeps a second game off the same save.
int load(const std::string& path) {
  State& s = state();
  // SQLite usually hands out a handle even when opening fails, so the caller has to let go of it
  // in either case.
  if (const int result = sqlite3_open(path.c_str(), &s.file); result != SQLITE_OK) return result;
  execute(s.file, "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
  // The first statement whose failure counts: a locked save or a file that is no database shows
  // here.
  if (!execute(s.file, createTable)) return sqlite3_errcode(s.file);
  if (const int result = readRows(s.file); result != SQLITE_DONE) return result;
  // Finds damage that reading the rows did not run into.
  Query check(s.file, "PRAGMA quick_check(1)");
  if (!check.step() || check.text(0) != "ok") return SQLITE_CORRUPT;
  reserveRoom(s.file);
  // Success is SQLITE_DONE here, not SQLITE_OK, to match what readRows ends with.
  return SQLITE_DONE;
}

// Where nothing may be written.
void loadOnly(const std::string& path) {
  std::string address = "file:";
  // These characters have a meaning in a URI: "50%?" becomes "50%25%3f".
  for (const char c : path) address += c == '%' ? "%25" : c == '?' ? "%3f" : c == '#' ? "%23" : std::string(1, c);
  sqlite3* file = nullptr;
  // With immutable, SQLite takes no lock and needs no files beside the save.
  sqlite3_open_v2((address + "?immutable=1").c_str(), &file, SQLITE_OPEN_READONLY | SQLITE_OPEN_URI, nullptr);
  readRows(file);
  sqlite3_close(file);
}

void letGoOfFile() {
  sqlite3_close(state().file);
  state().file = nullptr;
}

void keepAside(const std::string& path) {
  std::string aside;
  // Takes the first free number, so earlier damaged saves aren't overwritten.
  for (int i = 1; aside.empty() || std::filesystem::exists(aside); ++i) aside = path + format(".unreadable-%d", i);
  // The log has to move along, or the new save would find the old one's log beside it. A part that
  // doesn't exist is passed over.
  for (const char* part : {"", "-wal", "-shm"}) {
    std::error_code failed;
    std::filesystem::rename(path + part, aside + part, failed);
  }
  log_("store: the saved game is damaged. It is kept as %s", aside.c_str());
}

// The last save that opened well lies beside the present one.
std::string copyOf(const std::string& path) { return path + ".last"; }

void keepCopy(const std::string& path) {
  const std::string draft = copyOf(path) + ".new";
  std::error_code failed;
  // VACUUM INTO refuses a target that already has content.
  std::filesystem::remove(draft, failed);
  Query copy(state().file, "VACUUM INTO ?");
  copy.bind(1, std::string_view(draft));
  copy.step();
  // Renamed only when complete, so a failure halfway leaves the previous copy as it was.
  if (copy.result == SQLITE_DONE) std::filesystem::rename(draft, copyOf(path), failed);
  std::filesystem::remove(draft, failed);  // a half one only takes room
}

// Copies of a game that the player has deleted.
void dropCopies(const std::filesystem::path& path) {
  std::error_code failed;
  for (const auto& entry : std::filesystem::directory_iterator(path.parent_path(), failed))
    if (entry.path().filename().string().starts_with(path.filename().string() + "."))
      std::filesystem::remove(entry.path(), failed);
}

bool saveAll() {
  State& s = state();
  // After a failure the transaction may still be open, so the caller has to roll back.
  if (!execute(s.file, "BEGIN")) return false;
  // In the same transaction as the inserts, so that a failure brings the old rows back.
  if (s.cleared && !execute(s.file, "DELETE FROM settings")) return false;
  Query insert(s.file, "INSERT OR REPLACE INTO settings VALUES (?, ?, ?)");
  for (const auto* entry : s.unsaved) {
    const Value& value = entry->second.value;
    insert.bind(1, entry->first);
    insert.bind(2, std::string_view(typeNames[value.index()]));
    // The overloads of bind sort the types out: bool goes in as int, float as double.
    std::visit([&](const auto& v) { insert.bind(3, v); }, value);
    insert.step();
    if (insert.result != SQLITE_DONE) return false;
    // The reset puts result back to SQLITE_OK; without it, step would refuse the next row.
    insert.result = sqlite3_reset(insert.row);
  }
  return execute(s.file, "COMMIT");
}

// ---- in memory

void markUnsaved(Entries::value_type& entry) {
  // However often an entry is written between two commits, it is listed once.
  if (!std::exchange(entry.second.unsaved, true)) state().unsaved.push_back(&entry);
}

// Of a game that began on a full disk, there is a header at most.
void beginLate() {
  constexpr int header = 4096;
  State& s = state();
  std::error_code missing;
  // A larger file holds a game that could not be opened for writing, and it must not be mixed with
  // this one. When the size can't be told, the file counts as new.
  if (std::filesystem::file_size(s.path, missing) > header && !missing) return;
  if (load(s.path) != SQLITE_DONE) return letGoOfFile();
  // Earlier commits without a file have dropped their marks, so the whole game is marked again.
  for (auto& entry : s.entries) markUnsaved(entry);
}

template <class T>
void write(std::string_view key, T value) {
  State& s = state();
  auto found = s.entries.find(key);
  if (found == s.entries.end()) {
    found = s.entries.emplace(key, Entry{}).first;
  } else if (const T* old = std::get_if<T>(&found->second.value); old && *old == value) {
    return;
  }
  found->second.value = std::move(value);
  markUnsaved(*found);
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
  // Text counts as far as it reads as a number: "12abc" gives 12, "abc" gives 0.
  const double wide = std::visit(
      [](const auto& v) {
        if constexpr (std::is_same_v<std::decay_t<decltype(v)>, std::string>)
          return v == "true" ? 1 : std::strtod(v.c_str(), nullptr);
        else
          return double(v);
      },
      *value);
  // A conversion out of int's range would be undefined: 3e9 becomes 2147483647, and NaN becomes 0.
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
  // The fewest digits that read back as the same value of this type: a float 0.1 gives "0.1",
  // while widened to double it would give a long tail.
  return {digits, std::to_chars(digits, std::end(digits), value).ptr};
}

}  // namespace

bool open(const std::string& folder) {
  // Saves what is pending under the old path before the state is reset.
  close();
  if (folder.empty()) return true;
  State& s = state();
  std::error_code failed;
  std::filesystem::create_directories(folder, failed);
  s.path = folder + "/settings.db";
  int result = load(s.path);
  if (result == SQLITE_BUSY) {
    log_("store: another game has the saved game %s open", s.path.c_str());
    letGoOfFile();
    // With the path gone too, later commits write nothing into the other game's save.
    s = {};
    return false;
  }
  const bool damaged = result == SQLITE_NOTADB || result == SQLITE_CORRUPT || result == SQLITE_ERROR;
  if (damaged) {
    // The handle must be closed before the file is renamed. Rows read so far stay in memory and go
    // into the new save.
    letGoOfFile();
    keepAside(s.path);
    result = load(s.path);
  }
  if (result != SQLITE_DONE) {
    log_("store: can't write the saved game %s (%s)", s.path.c_str(), sqlite3_errstr(result));
    letGoOfFile();
    loadOnly(s.path);
    // From here on commit looks for a chance to start the file through beginLate.
    s.failing = true;
  }
  if (damaged || s.entries.empty()) {
    // Adds just the keys that are missing. A deleted game doesn't come back this way, since commit
    // removed its copies.
    loadOnly(copyOf(s.path));
    for (auto& entry : s.entries) markUnsaved(entry);
    commit();
  } else if (s.file) {
    // Reached with a save that loaded whole and has entries, so a damaged or empty one can't
    // replace the good copy.
    keepCopy(s.path);
  }
  return true;
}

void close() {
  commit();
  letGoOfFile();
  state() = {};
}

void clear() {
  State& s = state();
  s.entries.clear();
  // These point into the entries just destroyed. The file itself is emptied at the next commit.
  s.unsaved.clear();
  s.cleared = true;
}

// Through double, because 0.5 has to count as true and would be 0 as an int.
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

void commit(Level level) {
  State& s = state();
  if (s.unsaved.empty() && !s.cleared) return;
  if (!s.file && s.failing) beginLate();
  if (s.file) {
    // Set before the transaction begins, as SQLite doesn't change it inside one. With NORMAL, a
    // power cut may lose the latest commits but leaves the file intact.
    if (level == ToDisk) execute(s.file, "PRAGMA synchronous = FULL");
    bool saved = saveAll();
    // Just at the first failure in a row; later commits try once each.
    if (!saved && !s.failing) {  // on a full disk, the log has room again once its content has moved on
      execute(s.file, "ROLLBACK");
      execute(s.file, "PRAGMA wal_checkpoint(RESTART)");
      saved = saveAll();
    }
    if (!saved && !s.failing) log_("store: can't save (%s). Trying on", sqlite3_errmsg(s.file));
    if (level == ToDisk) execute(s.file, "PRAGMA synchronous = NORMAL");
    s.failing = !saved;
    // The entries stay marked, so the next commit writes them again.
    if (!saved) return void(execute(s.file, "ROLLBACK"));
    // Not before the deletion is in the file: until then the copies are still of use.
    if (s.cleared) dropCopies(s.path);
  }
  // Also reached without a file. The marks are dropped then, and beginLate sets them anew if a
  // file can be started.
  for (auto* entry : s.unsaved) entry->second.unsaved = false;
  s.unsaved.clear();
  s.cleared = false;
}

bool failing() { return state().failing; }

}  // namespace store
