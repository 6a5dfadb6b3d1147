#include "utils/platform/debug.h"

#include <algorithm>
#include <cstdarg>
#include <cstdio>
#include <ctime>
#include <unistd.h>

namespace devcodec::platform {

void DebugPrint(const char* format, ...) noexcept {
    std::timespec now{};
    std::timespec_get(&now, TIME_UTC);
    std::tm local{};
    localtime_r(&now.tv_sec, &local);
    char line[64 + 1024];
    std::size_t length = std::strftime(line, 64, "%F %T", &local);
    length += static_cast<std::size_t>(std::snprintf(line + length, 64 - length, ".%03d(%lu) ",
                                                     static_cast<int>(now.tv_nsec / 1'000'000),
                                                     static_cast<unsigned long>(gettid())));
    std::va_list arguments;
    va_start(arguments, format);
    const int message = std::vsnprintf(line + length, 1024, format, arguments);
    va_end(arguments);
    length += static_cast<std::size_t>(std::clamp(message, 0, 1023));
    std::fwrite(line, 1, length, stderr); // at once, so that lines of several threads stay whole
}

} // namespace devcodec::platform
