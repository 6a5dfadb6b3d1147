// One line for the library's log, which is silent until a logger is opened (utils/logger.h):
//
//     log::error()("Memory is out: %zu bytes were asked for", size);
//
// The first call notes where the line comes from, the second takes a printf format. Any thread may log at any
// time; a line never fails and leaves errno as it was.
#pragma once

#include <cstddef>
#include <cstdint>
#include <source_location>
#include <string_view>

namespace devcodec::log {

enum class Level { error, warn, info, trace };

class Line {
public:
    Line(Level level, const std::source_location& where) noexcept : level_(level), where_(where) {}

    // The kinds of message that the line belongs to, a bit each; Settings::categories can ask for some only.
    Line category(std::uint32_t kinds) const noexcept {
        Line line = *this;
        line.category_ = kinds;
        return line;
    }

    [[gnu::format(printf, 2, 3)]] void operator()(const char* format, ...) const noexcept;

    // A text of an application that keeps its texts in UTF-16.
    void text(std::u16string_view utf16) const noexcept;

    // The first 256 bytes as "0A FF ".
    void hex(const void* bytes, std::size_t size) const noexcept;

private:
    Level level_;
    std::uint32_t category_ = 0;
    std::source_location where_;
};

using Where = std::source_location;

inline Line error(const Where& where = Where::current()) noexcept { return {Level::error, where}; }
inline Line warn(const Where& where = Where::current()) noexcept { return {Level::warn, where}; }
inline Line info(const Where& where = Where::current()) noexcept { return {Level::info, where}; }
inline Line trace(const Where& where = Where::current()) noexcept { return {Level::trace, where}; }

// Marks in a log file of level trace when a scope is entered and left:
//
//     const log::FunctionTrace scope(__func__);
class FunctionTrace {
public:
    explicit FunctionTrace(const char* name, const Where& where = Where::current()) noexcept;
    ~FunctionTrace();
    FunctionTrace(const FunctionTrace&) = delete;
    FunctionTrace& operator=(const FunctionTrace&) = delete;

private:
    const char* name_;
    std::uint32_t line_;
};

} // namespace devcodec::log
