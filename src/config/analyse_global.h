// Scenes of video analyse, which several configurations hold:
//
//     io.as("Global", r.Global, analyseGlobal);
//     io.as("Scene1", r.Scenes[0], analyseScene);
//
// Reading settles every field of what the device's scene can have; arrays of the caller's own stay in place.
#pragma once

#include "protocol/convert/member.h"
#include "utils/json/document.h"

#include <devcodec/config/analyse_global.h>

namespace devcodec::config {

void ParseVideoAnalyseGlobal(json::Value element, VideoAnalyseGlobalInfo& record);
void PacketVideoAnalyseGlobal(json::Builder element, const VideoAnalyseGlobalInfo& record);
void ParseVideoAnalyseScene(json::Value group, VideoAnalyseSceneInfo& scene);
void PacketVideoAnalyseScene(json::Builder group, const VideoAnalyseSceneInfo& scene);

inline constexpr Both analyseGlobal{ParseVideoAnalyseGlobal, PacketVideoAnalyseGlobal};
inline constexpr Both analyseScene{ParseVideoAnalyseScene, PacketVideoAnalyseScene};

} // namespace devcodec::config
