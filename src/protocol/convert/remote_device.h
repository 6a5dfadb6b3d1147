// A device that this device is a client of, wherever one stands: in tables, video-input groups, monitor
// walls.
//
//     io.object("DeviceInfo", r.stuDeviceInfo, remoteDevice);
//
// The array of its video inputs is the caller's, so a record that holds a device isn't cleared as a whole but
// read with Missing::cleared (see members.h).
#pragma once

#include "protocol/convert/members.h"
#include "utils/versions.h"

#include <devcodec/remote_device.h>

namespace devcodec {

namespace versions {
inline constexpr Field remoteDevice[] = {
    u32,      text(64),      text(32), u32,      text(32),  2 * text(64), text(32), text(16),
    text(32), 2 * text(128), text(64), 4 * u32,  text(260), own(u64),     own(u32), u32, // the video inputs
    3 * u32,  text(32),      u32,      text(32), 2 * u32,   text(18),     u32,
};
template <>
inline constexpr Layout layoutOf<RemoteDeviceConfigInfo> = remoteDevice;
} // namespace versions

// How a stream comes: -1 for any word that isn't one of the others, and "AUTO" for any number.
inline constexpr CodedName transportRows[] = {{0, "TCP"}, {1, "UDP"}, {2, "MCAST"}, {0xFFFFFFFF, "AUTO"}};
inline constexpr Words transports{transportRows, {.unknown = -1, .bothWays = true}};

inline constexpr std::string_view definitionNames[] = {"Standard", "High"};

inline constexpr auto remoteVideoInput = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.text("Name", r.szName);
    io.text("ControlID", r.szControlID);
    io.text("MainStreamUrl", r.szMainStreamUrl);
    io.text("ExtraStreamUrl", r.szExtraStreamUrl);
    io.word("ServiceType", r.emServiceType, transports);
};

inline constexpr auto remoteDevice = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.dwSize = sizeof r;
    io.flag("Enable", r.bEnable);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.text("ProtocolType", r.szProtocolType);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.text("SerialNo", r.szSerialNo);
    io.text("DeviceClass", r.szDeviceClass);
    io.text("DeviceType", r.szDeviceType);
    io.text("Name", r.szName);
    io.text("MachineAddress", r.szMachineAddress);
    io.text("MachineGroup", r.szMachineGroup);
    io.word("Definition", r.emDefinition, definitionNames, {.bothWays = true});
    io.num("VideoInputChannels", r.nVideoInputChannels);
    io.num("AudioInputChannels", r.nAudioInputChannels);
    io.num("RtspPort", r.nRtspPort);
    io.text("Vendor", r.szVendor);
    io.list("VideoInputs", callers(r.pstuVideoInputs, r.nMaxVideoInputs), r.nRetVideoInputs,
            remoteVideoInput);
    io.num("HttpPort", r.nHttpPort);
    io.inside({"GB28181", r.bGB28181}, [&](auto& platform) {
        platform.num("Port", r.nGB28181Port);
        platform.text("DeviceNo", r.szGB28181DeviceNo);
    });
    io.num("LoginType", r.nLoginType);
    io.text("Version", r.szVersion);
    io.flag("PoE", r.bPoE);
    io.num("PoEPort", r.nPoEPort);
    io.text("Mac", r.szMac);
    io.flag("Encryption", r.bEncryption);
};

} // namespace devcodec
