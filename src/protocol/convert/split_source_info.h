// The sources of windows as applications describe them.
#pragma once

#include "protocol/convert/plain.h"
#include "protocol/convert/split_source.h"
#include "utils/versions.h"

#include <devcodec/request/split_source.h>

namespace devcodec {

// What requests say about it: an empty record, which is sent as null, when it describes a device without an
// address, and nothing when no device has that many channels.
std::optional<SplitSourceRecord> sourceOf(const SplitSourceInfo& info);

// The login of a cascade, in the records of applications and of requests (protocol/convert/plain.h).
inline constexpr auto cascadeLogin = [](const auto& copy, auto& info, auto& record) {
    copy(info.szUserName, record.szUserName);
    copy(info.szPassWord, record.szPassWord);
    copy(info.szSerialNo, record.szSerialNo);
};

namespace versions {

inline constexpr Field cascadeAuthenticator[] = {2 * text(128), text(48)};
// clang-format off
inline constexpr Field splitSourceInfo[] = {
    u32, text(16), 2 * text(8), 5 * u32, text(64), 3 * u32,
    2 * u8, array(2, u8), text(64), array(4, u8), 2 * u32, text(64), text(16), text(128), array(2, u32),
    2 * text(32), 2 * text(260), u32, record(cascadeAuthenticator),
    2 * u32, array(8, text(260)), u32, array(8, text(260)), u32, 2 * text(128), u32, array(4, u32),
    4 * u32, text(2056), text(48), text(128), u32, 2 * text(1024), text(32), text(4096), u32,
};
// clang-format on
template <>
inline constexpr Layout layoutOf<SplitSourceInfo> = splitSourceInfo;

} // namespace versions

} // namespace devcodec
