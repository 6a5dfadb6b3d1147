// Remote devices between the record of applications and that of requests.
#pragma once

#include "protocol/convert/plain.h"
#include "protocol/convert/remote_device.h"

#include <devcodec/request/remote_device.h>

namespace devcodec {

// The record is of the library's version. Its array of video inputs and its extension are the application's;
// without them these parts are left out.
void ConvertRemoteDeviceToOld(const RemoteDeviceRecord& record, RemoteDeviceInfo& info);

// What the application's record has no fields for stays as it is.
void ConvertRemoteDeviceFromOld(const RemoteDeviceInfo& info, RemoteDeviceRecord& record);

// The encryption of a stream: several records of applications have these fields.
inline constexpr auto encryption = [](const auto& copy, auto& info, auto& record) {
    constexpr std::string_view levelNames[] = {"", "None", "IFrame256", "IFrameWhole", "IAXFrame"};
    constexpr std::string_view algorithmNames[] = {"", "AES", "DES", "3DES"};
    constexpr std::string_view exchangeNames[] = {"", "Mikey", "PSK", "PK", "DH"};
    copy.word(info.emLevel, record.szLevel, levelNames);
    copy.word(info.emAlgorithm, record.szAlgorithm, algorithmNames);
    copy.word(info.emExchange, record.szExchange, exchangeNames);
    copy(info.bUnvarnished, record.bUnvarnished);
    copy(info.szPSK, record.szPSK);
};

namespace versions {

// clang-format off
inline constexpr Field remoteDeviceVideoInputInfo[] = {
    text(64), u32, text(128), 2 * text(260), u32, array(8, text(260)), u32, array(8, text(260)), text(32), u32,
    4 * u32, text(1032), array(1024, u8), 2 * text(1024), text(128), text(4096),
};
inline constexpr Field remoteDeviceInfo[] = {
    u32, text(16), 2 * text(8), 3 * u32, text(64), 2 * u32, 2 * text(32), u32,
    own(u32), u32, own(u64), // the video inputs
    text(256), text(48), u32, 3 * text(32), text(64), array(6, u32), text(20), u32, own(u64),
    text(256), 2 * text(128), 2 * text(64), text(32),
};
// clang-format on
template <>
inline constexpr Layout layoutOf<RemoteDeviceVideoInputInfo> = remoteDeviceVideoInputInfo;
template <>
inline constexpr Layout layoutOf<RemoteDeviceInfo> = remoteDeviceInfo;

} // namespace versions

} // namespace devcodec
