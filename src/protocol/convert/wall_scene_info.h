// Scenes of monitor walls between the records of applications and those of requests.
//
// The applications' records are of the library's version; arrays that they point to are the applications'
// own.
#pragma once

#include "protocol/convert/wall_scene.h"
#include "protocol/convert/window_info.h"

#include <devcodec/request/wall_scene.h>

namespace devcodec {

void ConvertWallToOld(const WallRecord& record, MonitorWallInfo& info);
WallRecord ConvertWallFromOld(const MonitorWallInfo& info);

void ConvertWallSceneToOld(const WallScene& record, MonitorWallScene& info);
WallScene ConvertWallSceneFromOld(const MonitorWallScene& info);

namespace versions {

inline constexpr Field blockVideoOutputInfo[] = {text(128), u32, text(128), u32, text(256), 4 * u32};
inline constexpr Field monitorWallBlockInfo[] = {
    3 * text(128), text(32), 2 * u32,  array(4, u32), 2 * u32, array(8 * 6 * 7, u32), // the power schedule
    own(u32),      u32,      own(u64),
};
inline constexpr Field monitorWallInfo[] = {text(128), text(256), 4 * u32, own(u32), u32, own(u64)};
inline constexpr Field compositeSceneInfo[] = {
    record(collectionInfo), own(u32), u32, own(u64), u32, text(260)};
inline constexpr Field monitorWallScene[] = {u32, record(monitorWallInfo), own(u64), own(u32), 2 * u32};

template <>
inline constexpr Layout layoutOf<BlockVideoOutputInfo> = blockVideoOutputInfo;
template <>
inline constexpr Layout layoutOf<MonitorWallBlockInfo> = monitorWallBlockInfo;
template <>
inline constexpr Layout layoutOf<MonitorWallInfo> = monitorWallInfo;
template <>
inline constexpr Layout layoutOf<CompositeSceneInfo> = compositeSceneInfo;
template <>
inline constexpr Layout layoutOf<MonitorWallScene> = monitorWallScene;

} // namespace versions

} // namespace devcodec
