// Windows between the records of applications and those of requests.
//
// The applications' records are of the library's version; arrays that they point to are the applications'
// own.
#pragma once

#include "protocol/convert/remote_device_info.h"
#include "protocol/convert/split_source_info.h"
#include "protocol/convert/window.h"

namespace devcodec {

void ConvertWindowTitleToOld(const WindowTitle& record, WindowOsdInfo& info);
WindowTitle ConvertWindowTitleFromOld(const WindowOsdInfo& info);

void ConvertWindowSourceToOld(const SplitSourceRecord& record, WindowSourceInfo& info);
SplitSourceRecord ConvertWindowSourceFromOld(const WindowSourceInfo& info);

void ConvertWindowToOld(const WindowRecord& record, WindowInfo& info);
WindowRecord ConvertWindowFromOld(const WindowInfo& info);

// The name is left to whoever knows it.
void ConvertWindowSceneToOld(const WindowScene& record, CollectionInfo& info);
WindowScene ConvertWindowSceneFromOld(const CollectionInfo& info);

namespace versions {

inline constexpr Field windowOsdInfo[] = {
    u32,      4 * array(4, u32), u32,        5 * u8,  array(3, u8), text(260), u32,
    text(64), text(8),           text(1024), 2 * u32, text(64),     u64,
};
inline constexpr Field windowSourceInfo[] = {
    u32,           2 * text(128), 6 * u32,      record(remoteDeviceInfo),
    array(4, u32), 5 * u32,       2 * text(16), record(cascadeAuthenticator),
};
inline constexpr Field windowInfo[] = {
    2 * u32, text(128), array(4, u32), 2 * u32,  record(windowSourceInfo),
    5 * u32, own(u32),  u32,           own(u64), array(294, u32), // the watermark
};
inline constexpr Field collectionInfo[] = {2 * text(128), u32, own(u64), own(u32), 2 * u32, text(32)};

template <>
inline constexpr Layout layoutOf<WindowOsdInfo> = windowOsdInfo;
template <>
inline constexpr Layout layoutOf<WindowSourceInfo> = windowSourceInfo;
template <>
inline constexpr Layout layoutOf<WindowInfo> = windowInfo;
template <>
inline constexpr Layout layoutOf<CollectionInfo> = collectionInfo;

} // namespace versions

} // namespace devcodec
