// One line for the library's log, which is silent until a logger is opened:
//
//     log::error()("Alloc memory error!size:%d", size);
//
// The first call notes where the line comes from, the second takes a printf format.
#pragma once

#include <source_location>

namespace devcodec::log {

enum class Level { error, warn, info, trace };

class Line {
public:
    Line(Level level, const std::source_location& where) noexcept : level_(level), where_(where) {}
    [[gnu::format(printf, 2, 3)]] void operator()(const char* format, ...) const noexcept;

private:
    Level level_;
    std::source_location where_;
};

using Where = std::source_location;

inline Line error(const Where& where = Where::current()) noexcept { return {Level::error, where}; }
inline Line warn(const Where& where = Where::current()) noexcept { return {Level::warn, where}; }
inline Line info(const Where& where = Where::current()) noexcept { return {Level::info, where}; }
inline Line trace(const Where& where = Where::current()) noexcept { return {Level::trace, where}; }

} // namespace devcodec::log
