#include "utils/log.h"

#include "utils/logger.h"

#include <algorithm>
#include <atomic>
#include <cerrno>
#include <cstdarg>
#include <exception>
#include <memory>
#include <mutex>
#include <utility>

namespace devcodec::log {

namespace {

// All three are usable before and after the library's static objects live, so a late line finds the log shut.
constinit std::atomic<bool> opened = false;
constinit std::mutex guard;
constinit std::unique_ptr<Logger> logger; // under the guard

// The old logger ends outside the lock: its listener may be writing to the log just then.
void replace(std::unique_ptr<Logger> next) noexcept {
    const std::lock_guard hold(guard);
    logger.swap(next);
    opened = logger != nullptr;
}

const struct AtUnload {
    ~AtUnload() { close(); }
} atUnload;

template <class Write>
void withLogger(Write write) noexcept {
    const int callersErrno = errno;
    try {
        const std::lock_guard hold(guard);
        if (logger) write(*logger);
    } catch (const std::exception&) { // out of memory: the line is lost
    }
    errno = callersErrno;
}

void mark(const char* name, std::uint32_t line, const char* event) noexcept {
    if (opened.load(std::memory_order_relaxed))
        withLogger([&](Logger& open) { open.mark({Level::info, 0, name, line}, event); });
}

} // namespace

void open(Settings settings) {
    close(); // first, because both may write to the same file
    replace(std::make_unique<Logger>(std::move(settings)));
}

void close() noexcept { replace(nullptr); }

void Line::operator()(const char* format, ...) const noexcept {
    if (!opened.load(std::memory_order_relaxed)) return;
    std::va_list arguments;
    va_start(arguments, format);
    withLogger([&](Logger& open) {
        open.write({level_, category_, where_.file_name(), where_.line()}, format, arguments);
    });
    va_end(arguments);
}

void Line::hex(const void* bytes, std::size_t size) const noexcept {
    if (!opened.load(std::memory_order_relaxed) || size == 0) return;
    constexpr std::size_t most = 256;
    constexpr char digits[] = "0123456789ABCDEF";
    char text[most * 3 + 1];
    char* out = text;
    const auto* byte = static_cast<const unsigned char*>(bytes);
    for (const auto* const end = byte + std::min(size, most); byte != end; ++byte) {
        *out++ = digits[*byte >> 4];
        *out++ = digits[*byte & 15];
        *out++ = ' ';
    }
    *out = '\0';
    (*this)("%s", text);
}

FunctionTrace::FunctionTrace(const char* name, const Where& where) noexcept
    : name_(name), line_(where.line()) {
    mark(name_, line_, "Enter");
}

FunctionTrace::~FunctionTrace() { mark(name_, line_, "Leave"); }

} // namespace devcodec::log
