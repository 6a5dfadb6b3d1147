// Opening the library's log, and the logger behind it.
//
// No exported function opens the log: programs that link the code directly do, and the tests. A line reads
//
//     [2024-05-06T07:08:09.010 error Orlink:0 4711:4712 heap.cpp:58]Alloc memory error!size:4000
//
// and ends with "\r\n". The numbers after "Orlink:" are the instance, then the process and the thread.
#pragma once

#include "utils/log.h"
#include "utils/logger_file.h"
#include "utils/logger_listener.h"

#include <cstdarg>
#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <string_view>

namespace devcodec::log {

enum class Output { file, console };

struct Settings {
    Output output = Output::file;
    std::string path = {};       // relative to the executable's folder; empty: sdk_log/sdk_log.log
    std::uint32_t maxSizeKB = 0; // a larger file becomes a backup; 0: 10 MiB
    std::uint32_t fileCount = 0; // backups that are kept; 0: 10
    std::uint32_t instance = 0;
    Level level = Level::info;    // the highest that is written
    std::uint32_t categories = 0; // lines of other categories must lie below that level; 0: all are equal
    Listener listener = {};       // gets the lines too
    std::string tag = {};         // a note of the application's own, which no line shows
};

// Opens the log in place of the one that is open. What can't be opened is done without, silently.
void open(Settings settings);
void close() noexcept;

// Several loggers may be open, each under its name, and the log writes to the one that was last selected:
//
//     const std::uint32_t quiet = log::add("quiet", {.path = "quiet.log", .level = log::Level::error});
//     log::select(quiet);
//
// They have numbers from 1 on, none of which is given twice. open() adds one under its path and selects it;
// without arguments, close() ends the selected one, and the log is silent.
std::uint32_t add(std::string_view name, Settings settings); // a logger that has this name already stays
std::uint32_t find(std::string_view name) noexcept;          // 0 when there is none
bool select(std::uint32_t id) noexcept; // false, with nothing changed, when there is none
void close(std::string_view name) noexcept;
std::string tag(std::uint32_t id);

// Where a line comes from.
struct Origin {
    Level level;
    std::uint32_t category;
    const char* file;
    std::uint32_t line;
};

// Formats the lines and hands them on. The caller sees to it that one thread at a time does this.
class Logger {
public:
    explicit Logger(Settings settings);

    void write(const Origin& origin, const char* format, std::va_list arguments);
    void mark(const Origin& origin, const char* event); // "[Enter]", to a file of level trace only

    const std::string& tag() const noexcept { return settings_.tag; }

private:
    bool wants(const Origin& origin) const noexcept;
    std::size_t prefix(const Origin& origin);             // starts line_ and gives its length
    std::string_view finish(std::size_t length) noexcept; // ends it

    static constexpr std::size_t prefixSize = 260; // with their terminators
    static constexpr std::size_t messageSize = 51200;

    const Settings settings_;
    std::optional<LogFile> file_;
    std::unique_ptr<ListenerThread> listener_;
    char line_[prefixSize + messageSize + 2];
};

} // namespace devcodec::log
