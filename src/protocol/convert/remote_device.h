// A device that this device is a client of, wherever one stands: in tables, video-input groups, monitor
// walls, behind a window or a camera.
//
//     io.object("DeviceInfo", r.stuDeviceInfo, remoteDevice);
//
// Configurations hold it in a RemoteDeviceConfigInfo. The array of its video inputs is the caller's, so a
// record that holds a device isn't cleared as a whole but read with Missing::cleared (see members.h).
//
// Requests hold it in a RemoteDeviceRecord, with all that a device tells, at full length. Its fields have the
// other record's names, since one description serves both. What is optional goes back to the device only if
// it came from there or was set: so a device that is read and sent back is the same.
#pragma once

#include "protocol/convert/members.h"
#include "utils/has_field.h"
#include "utils/versions.h"

#include <devcodec/remote_device.h>

#include <map>
#include <optional>
#include <string>
#include <vector>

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

// How the stream of a video input is encrypted: words as devices send them, and the key that was agreed on.
struct StreamEncryption {
    std::string szLevel;     // "None", "IFrame256", "IFrameWhole", "IAXFrame"
    bool smallLevel = false; // the device writes "level"
    std::string szAlgorithm; // "AES", "DES", "3DES"
    std::string szExchange;  // "Mikey", "PSK", "PK", "DH"
    bool bUnvarnished = false;
    std::string szPSK;

    bool operator==(const StreamEncryption&) const = default;
};

// A list that the device told goes back even when it was emptied: without the member, the device may keep it.
template <class List>
struct Told : List {
    bool told = false;
};
inline constexpr auto toldList = []<class Io>(Io& io, const char* name, auto& list, const auto& item) {
    if constexpr (Io::reading)
        list.told = io.isSent(name) && io.json[name].isArray();
    else if (list.told)
        io.json[name].makeArray();
    io.list(name, list, item);
};

struct RemoteVideoInput {
    std::optional<bool> bEnable;
    std::string szName;
    std::optional<std::string> szControlID;
    std::string szMainStreamUrl;
    std::string szExtraStreamUrl;
    std::optional<std::string> szServiceType; // "TCP", "UDP", "MCAST", "AUTO"
    Told<std::vector<std::string>> optionalMainUrls;
    Told<std::vector<std::string>> optionalExtraUrls;
    std::optional<std::string> szCaption;
    std::optional<StreamEncryption> encrypt;
    std::optional<std::string> szSdpData;
};

struct RemoteDeviceRecord {
    std::string szID; // its name in a table; empty where it stands elsewhere
    bool bEnable = false;
    std::string szAddress;
    std::int32_t nPort = 0;
    std::string szProtocolType;
    std::string szUserName;
    std::string szName;
    std::optional<std::string> szPassword;
    std::optional<std::string> szSerialNo;
    std::optional<std::string> szDeviceClass;
    std::optional<std::string> szDeviceType;
    std::optional<std::string> szMachineAddress;
    std::optional<std::string> szMachineGroup;
    std::optional<std::string> szDefinition; // "Standard", "High"
    std::optional<std::int32_t> nVideoInputChannels;
    std::optional<std::int32_t> nAudioInputChannels;
    std::optional<std::int32_t> nRtspPort;
    std::optional<std::int32_t> nHttpPort;
    std::optional<std::int32_t> nHttpsPort;
    std::optional<std::string> szVendor;
    std::optional<std::string> szVendorAbbr;
    bool bGB28181 = false;
    std::int32_t nGB28181Port = 0;
    std::string szGB28181DeviceNo;
    std::optional<std::int32_t> nLoginType;
    std::optional<std::string> szVersion;
    std::optional<std::string> szSoftwareVersion;
    std::optional<std::string> szActivationTime; // "2024-05-06 07:08:09"
    std::optional<bool> bPoE;
    std::optional<std::uint32_t> nPoEPort;
    std::optional<std::string> szMac;
    std::optional<bool> bEncryption;
    std::optional<std::string> szHint; // "Normal", "Alarm"
    std::optional<std::string> szAutoRegisteID;

    // The login in an encrypted form, which counts while there is no password.
    std::optional<std::string> szEncryptedUserName;
    std::optional<std::string> szTagUserName;
    std::optional<std::string> szEncrypedPassword;
    std::optional<std::string> szTagPassword;

    Told<std::map<std::uint16_t, RemoteVideoInput>> videoInputs; // by their channels on the device
};

// How a stream comes: -1 for any word that isn't one of the others, and "AUTO" for any number.
inline constexpr CodedName transportRows[] = {{0, "TCP"}, {1, "UDP"}, {2, "MCAST"}, {0xFFFFFFFF, "AUTO"}};
inline constexpr Words transports{transportRows, {.unknown = -1, .bothWays = true}};

inline constexpr std::string_view definitionNames[] = {"Standard", "High"};

// The login of a device behind another one. Records that hold these three fields among others share it.
struct CascadeAuthenticator {
    std::string szUserName;
    std::string szPassWord;
    std::string szSerialNo;

    bool operator==(const CascadeAuthenticator&) const = default;
};
inline constexpr auto cascadeAuthenticator = [](auto& io, auto& r) {
    io.text("UserName", r.szUserName);
    io.text("PassWord", r.szPassWord);
    io.text("SerialNo", r.szSerialNo);
};

// Some devices write "level" small, and get it back like that.
inline constexpr auto streamEncryption = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.smallLevel = io.isSent("level") && !io.isSent("Level");
    io.text(r.smallLevel ? "level" : "Level", r.szLevel);
    io.text("Algorithm", r.szAlgorithm);
    io.text("Exchange", r.szExchange);
    io.flag("Unvarnished", r.bUnvarnished);
    io.text("PSK", r.szPSK);
};

inline constexpr auto remoteVideoInput = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.text("ControlID", r.szControlID);
    io.text("MainStreamUrl", r.szMainStreamUrl);
    io.text("ExtraStreamUrl", r.szExtraStreamUrl);
    if constexpr (requires { r.emServiceType; }) {
        io.flag("Enable", r.bEnable, Flag::one);
        io.word("ServiceType", r.emServiceType, transports);
    } else {
        io.flag("Enable", r.bEnable);
        io.text("ServiceType", r.szServiceType);
        toldList(io, "OptionalMainUrls", r.optionalMainUrls, Text{});
        toldList(io, "OptionalExtraUrls", r.optionalExtraUrls, Text{});
        io.text("Caption", r.szCaption);
        io.object("Encrypt", r.encrypt, streamEncryption);
        io.text("SdpData", r.szSdpData);
    }
};

// In an array of devices an application's may be of an earlier version. A part of another record has all
// fields, whatever its dwSize says.
enum class DeviceIs { part, ofAnyVersion };

template <DeviceIs device>
inline constexpr auto deviceMembers = []<class Io>(Io& io, auto& r) {
    const auto known = [&](const auto& field) {
        if constexpr (device == DeviceIs::ofAnyVersion) return hasField(r, field);
        return true;
    };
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
    if constexpr (requires { r.emDefinition; })
        io.word("Definition", r.emDefinition, Words(definitionNames, {.bothWays = true}));
    else
        io.text("Definition", r.szDefinition);
    io.num("VideoInputChannels", r.nVideoInputChannels);
    io.num("AudioInputChannels", r.nAudioInputChannels);
    io.num("RtspPort", r.nRtspPort);
    io.text("Vendor", r.szVendor);
    if (known(r.nHttpPort)) io.num("HttpPort", r.nHttpPort);
    if (known(r.szGB28181DeviceNo))
        io.inside({"GB28181", r.bGB28181}, [&](auto& platform) {
            platform.num("Port", r.nGB28181Port);
            platform.text("DeviceNo", r.szGB28181DeviceNo);
        });
    if (known(r.nLoginType)) io.num("LoginType", r.nLoginType);
    if (known(r.szVersion)) io.text("Version", r.szVersion);
    if (known(r.bPoE)) io.flag("PoE", r.bPoE);
    if (known(r.nPoEPort)) io.num("PoEPort", r.nPoEPort);
    if (known(r.szMac)) io.text("Mac", r.szMac);
    if (known(r.bEncryption)) io.flag("Encryption", r.bEncryption);

    if constexpr (requires { r.pstuVideoInputs; }) {
        if constexpr (Io::reading) r.dwSize = sizeof r;
        // An application that made the inputs itself needn't tell how many more there would be room for.
        const bool roomCounts = Io::reading || r.nMaxVideoInputs > 0;
        const std::int32_t room = roomCounts ? r.nMaxVideoInputs : r.nRetVideoInputs;
        io.list("VideoInputs", callers(r.pstuVideoInputs, room), r.nRetVideoInputs, remoteVideoInput);
    } else {
        io.num("HttpsPort", r.nHttpsPort);
        io.text("VendorAbbr", r.szVendorAbbr);
        io.text("SoftwareVersion", r.szSoftwareVersion);
        io.text("ActivationTime", r.szActivationTime);
        io.text("Hint", r.szHint);
        io.text("AutoRegisteID", r.szAutoRegisteID);
        if (Io::reading || r.szPassword.value_or("").empty()) {
            io.text("EncryptedUserName", r.szEncryptedUserName);
            io.text("TagUserName", r.szTagUserName);
            io.text("EncrypedPassword", r.szEncrypedPassword);
            io.text("TagPassword", r.szTagPassword);
        }
        toldList(io, "VideoInputs", r.videoInputs, remoteVideoInput);
    }
};
inline constexpr auto remoteDevice = deviceMembers<DeviceIs::part>;
inline constexpr auto remoteDeviceOfAnyVersion = deviceMembers<DeviceIs::ofAnyVersion>;

// Which channel of which remote device feeds a channel. A channel without a device is null.
struct RemoteChannelEntry {
    bool bEnable = false;
    std::string szDevice; // its name in the table of remote devices
    std::int32_t nChannel = 0;
};
inline constexpr auto remoteChannel = []<class Io>(Io& io, auto& r) {
    if (!Io::reading && !r.szDevice[0]) return;
    io.flag("Enable", r.bEnable);
    io.text("Device", r.szDevice);
    io.num("Channel", r.nChannel);
};

} // namespace devcodec
