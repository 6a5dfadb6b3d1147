// What tasks of analysis consist of. The records must arrive zeroed.
#pragma once

#include "utils/json/value.h"

#include <devcodec/request/analyse_task.h>

namespace devcodec {

void ParseRemoteStream(json::Value stream, RemoteStreamInfo& record) noexcept;
void ParseAnalyseTaskRule(json::Value rule, AnalyseTaskRule& record) noexcept;

} // namespace devcodec
