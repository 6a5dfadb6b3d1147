// Lines for whoever debugs a program. They go to its standard error, where a debugger shows them; for all
// else there is the log (utils/log.h).
#pragma once

namespace devcodec::platform {

// Begins with the local time and the thread: "2024-05-06 07:08:09.010(4712) ". A message ends after 1023
// bytes.
[[gnu::format(printf, 1, 2)]] void DebugPrint(const char* format, ...) noexcept;

} // namespace devcodec::platform
