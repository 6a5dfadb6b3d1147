// The road of data that stand under fixed members of one text: rules, events, statistics, object lists.
#pragma once

#include "utils/json/value.h"

#include <devcodec/callback.h>

namespace devcodec {

// Reads each member that the library knows and hands it to the callback. Gives the result of the last one: 0
// when it can't be read, or when the text has none.
std::int32_t ParseDataByCallback(json::Value text, AnalyzerEventCallback callback, std::uintptr_t user);

} // namespace devcodec
