#include "utils/logger.h"

#include <algorithm>
#include <cstdio>
#include <system_error>
#include <unistd.h>
#include <utility>

namespace devcodec::log {

namespace {

constexpr const char* levelNames[] = {"error", "warn", "info", "trace"};

const char* baseName(const char* path) noexcept {
    const std::string_view text(path);
    return path + (text.find_last_of("/\\") + 1); // npos + 1 is 0
}

// What printf wrote into `size` bytes, as it tells by its result.
std::size_t written(int result, std::size_t size) noexcept {
    return result < 0 ? 0 : std::min(static_cast<std::size_t>(result), size - 1);
}

} // namespace

Logger::Logger(Settings settings) : settings_(std::move(settings)) {
    if (settings_.output == Output::file)
        file_.emplace(settings_.path.empty() ? "sdk_log/sdk_log.log" : settings_.path,
                      std::uint64_t{settings_.maxSizeKB ? settings_.maxSizeKB : 10240} * 1024,
                      settings_.fileCount ? settings_.fileCount : 10);
    if (settings_.listener) {
        try {
            listener_ = std::make_unique<ListenerThread>(settings_.listener);
        } catch (const std::system_error&) { // no thread to be had: the log does without
        }
    }
}

void Logger::write(const Origin& origin, const char* format, std::va_list arguments) {
    if (!wants(origin)) return;
    const std::size_t start = prefix(origin);
    const int result = std::vsnprintf(line_ + start, messageSize, format, arguments);
    const std::string_view line = finish(start + written(result, messageSize));
    if (!file_)
        std::fwrite(line.data(), 1, line.size(), stdout);
    else if (!file_->write(line))
        return;
    if (listener_) listener_->push(line);
}

void Logger::mark(const Origin& origin, const char* event) {
    if (!file_ || settings_.level < Level::trace) return;
    const std::size_t start = prefix(origin);
    const int result = std::snprintf(line_ + start, messageSize, "[%s]", event);
    file_->write(finish(start + written(result, messageSize)));
}

// In the order of importance, errors first; a category that wasn't asked for must be more important.
bool Logger::wants(const Origin& origin) const noexcept {
    const bool asked = settings_.categories == 0 || (settings_.categories & origin.category) != 0;
    return asked ? origin.level <= settings_.level : origin.level < settings_.level;
}

std::size_t Logger::prefix(const Origin& origin) {
    const int result = std::snprintf(line_, prefixSize, "[%s %s Orlink:%u %u:%u %s:%u]", timestamp().c_str(),
                                     levelNames[static_cast<std::size_t>(origin.level)], settings_.instance,
                                     static_cast<unsigned>(getpid()), static_cast<unsigned>(gettid()),
                                     baseName(origin.file), origin.line);
    return written(result, prefixSize);
}

std::string_view Logger::finish(std::size_t length) noexcept {
    line_[length++] = '\r';
    line_[length++] = '\n';
    return {line_, length};
}

} // namespace devcodec::log
