/*
 * Keeps named loggers in one list and sends lines to the one that is current, if there is one. add
 * puts a logger into the list and select makes it current; open does both after closing the
 * current one. All threads share the list and the current pointer under one mutex, while an atomic
 * flag lets callers leave early when the log is shut. Lines and function traces both reach the
 * logger through withLogger, which holds the mutex for the whole write.
 */
#include "utils/log.h"

#include "utils/logger.h"
#include "utils/utf16.h"

#include <algorithm>
#include <atomic>
#include <cerrno>
#include <cstdarg>
#include <exception>
#include <memory>
#include <mutex>
#include <utility>
#include <vector>

namespace devcodec::log {

namespace {

// All of these are usable before and after the library's static objects live, so a late line finds the log
// shut.
constinit std::atomic<bool> opened = false;
// Not recursive, so nothing that a Logger calls while it writes may come back into the log on the
// same thread.
constinit std::mutex guard;

// The logger is held by pointer, so its address, and with it `current`, stays good when the vector
// grows or closes a gap.
struct Named {
    std::uint32_t id;
    std::string name;
    std::unique_ptr<Logger> logger;
};

// Under the guard.
constinit std::vector<Named> loggers;
// Raised before use, so ids begin at 1 and find can give 0 for an unknown name.
constinit std::uint32_t lastId = 0;
constinit Logger* current = nullptr;

// Call it under the guard: it keeps the flag in step with the pointer.
void setCurrent(Logger* logger) noexcept {
    current = logger;
    opened = logger != nullptr;
}

// Loggers end outside the lock: a listener may be writing to the log just then.
template <class Which>
void closeIf(const Which& which) noexcept {
    // Declared ahead of the lock, because locals end in reverse order: the guard is released first
    // and the logger ends after it.
    std::unique_ptr<Logger> ended;
    const std::lock_guard hold(guard);
    const auto found = std::find_if(loggers.begin(), loggers.end(), which);
    if (found == loggers.end()) return;
    if (found->logger.get() == current) setCurrent(nullptr);
    ended = std::move(found->logger);
    loggers.erase(found);
}

// Defined behind the list, so it ends before the list does. It shuts the log first, and as in
// closeIf the loggers end once the guard is free.
const struct AtUnload {
    ~AtUnload() {
        std::vector<Named> ended;
        const std::lock_guard hold(guard);
        setCurrent(nullptr);
        ended.swap(loggers);
    }
} atUnload;

template <class Write>
void withLogger(Write write) noexcept {
    const int callersErrno = errno;
    try {
        const std::lock_guard hold(guard);
        // Asked again under the guard, since another thread may have closed the log after the
        // caller looked at the flag.
        if (current) write(*current);
    } catch (const std::exception&) { // out of memory: the line is lost
    }
    errno = callersErrno;
}

void mark(const char* name, std::uint32_t line, const char* event) noexcept {
    // Relaxed is enough, because the flag only saves work; the pointer itself is read under the
    // guard.
    if (opened.load(std::memory_order_relaxed))
        withLogger([&](Logger& open) { open.mark({Level::info, 0, name, line}, event); });
}

} // namespace

void open(Settings settings) {
    close(); // first, because both may write to the same file
    // A copy, because add gets the name as a view, and the path it would view is moved away in the
    // same call.
    const std::string name = settings.path;
    select(add(name, std::move(settings)));
}

void close() noexcept {
    closeIf([](const Named& known) { return known.logger.get() == current; });
}

// For a name that is already known the new settings are dropped and the existing logger's id is
// given. The current logger stays the same.
std::uint32_t add(std::string_view name, Settings settings) {
    const std::lock_guard hold(guard);
    if (const auto known = std::ranges::find(loggers, name, &Named::name); known != loggers.end())
        return known->id;
    return loggers.emplace_back(++lastId, std::string(name), std::make_unique<Logger>(std::move(settings)))
        .id;
}

std::uint32_t find(std::string_view name) noexcept {
    const std::lock_guard hold(guard);
    const auto known = std::ranges::find(loggers, name, &Named::name);
    return known != loggers.end() ? known->id : 0;
}

// An unknown id leaves the current logger in place.
bool select(std::uint32_t id) noexcept {
    const std::lock_guard hold(guard);
    const auto known = std::ranges::find(loggers, id, &Named::id);
    if (known == loggers.end()) return false;
    setCurrent(known->logger.get());
    return true;
}

void close(std::string_view name) noexcept {
    closeIf([name](const Named& known) { return known.name == name; });
}

std::string tag(std::uint32_t id) {
    const std::lock_guard hold(guard);
    const auto known = std::ranges::find(loggers, id, &Named::id);
    return known != loggers.end() ? known->logger->tag() : std::string();
}

void Line::operator()(const char* format, ...) const noexcept {
    if (!opened.load(std::memory_order_relaxed)) return;
    std::va_list arguments;
    va_start(arguments, format);
    withLogger([&](Logger& open) {
        open.write({level_, category_, where_.file_name(), where_.line()}, format, arguments);
    });
    va_end(arguments);
}

// The text goes in as an argument of "%s", so percent signs in it aren't taken for a format. The
// conversion allocates outside withLogger and needs its own catch, as an exception leaving a
// noexcept function ends the program.
void Line::text(std::u16string_view utf16) const noexcept {
    if (!opened.load(std::memory_order_relaxed)) return;
    try {
        (*this)("%s", text::fromUtf16(utf16).c_str());
    } catch (const std::exception&) { // out of memory: the line is lost
    }
}

// Each byte takes three characters, 0x4A giving "4A ", so the buffer holds 256 bytes and the NUL.
// Longer input is cut there without a sign in the line.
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

// Only the pointer to the name is kept, so the name must outlive the trace. "Leave" carries the
// same line number as "Enter".
FunctionTrace::FunctionTrace(const char* name, const Where& where) noexcept
    : name_(name), line_(where.line()) {
    mark(name_, line_, "Enter");
}

FunctionTrace::~FunctionTrace() { mark(name_, line_, "Leave"); }

} // namespace devcodec::log
