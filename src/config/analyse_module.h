// Analyse modules, which configurations of a whole input hold too:
//
//     io.as("Module", r.stuModules, analyseModules);
#pragma once

#include "protocol/convert/member.h"
#include "utils/json/document.h"

#include <devcodec/config/analyse_module.h>

namespace devcodec::config {

// Lights in a region that don't count as objects.
inline constexpr std::string_view specialRegionNames[] = {"", "Highlight", "RegularBlink", "IrregularBlink"};

// Fields of members that the device doesn't send stay as they were; but then there are no regions and no
// line.
void ParseVideoAnalyseModuleItem(json::Value json, VideoAnalyseModuleInfo& module);

void ParseVideoAnalyseModule(json::Value list, VideoAnalyseModuleConfig& modules);
void PacketVideoAnalyseModule(json::Builder list, const VideoAnalyseModuleConfig& modules);
inline constexpr Both analyseModules{ParseVideoAnalyseModule, PacketVideoAnalyseModule};

} // namespace devcodec::config
