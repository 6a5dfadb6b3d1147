// What a device takes in from other devices: channels, events, and groups of video inputs.

#include "config/configuration.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/remote_device.h"

#include <devcodec/config/remote_inputs.h>

#include <cstring>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_REMOTE_CHANNEL_INFO> = versions::remoteChannel;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_REMOTE_EVENT_INFO> = versions::remoteEvent;

namespace config {

namespace {

constexpr std::string_view sensorTypeNames[] = {"NC", "NO"};
constexpr Words sensorTypes{sensorTypeNames, {.empty = Empty::left}};

constexpr auto remoteEvent = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.text("Device", r.szDevice);
    io.text("Code", r.szCode);
    io.num("Index", r.nIndex);
    io.word({"SensorType", r.bSensorType}, r.emSensorType, sensorTypes);
    io.object("EventHandler", r.stuEventHandler, linkage);
};

// A device of which nothing is known but the caller's array.
RemoteDeviceConfigInfo unknownDevice(const RemoteDeviceConfigInfo& with) {
    RemoteDeviceConfigInfo device = {};
    device.dwSize = with.dwSize;
    device.pstuVideoInputs = with.pstuVideoInputs;
    device.nMaxVideoInputs = with.nMaxVideoInputs;
    return device;
}
bool isKnown(const RemoteDeviceConfigInfo& device) {
    const RemoteDeviceConfigInfo unknown = unknownDevice(device);
    return std::memcmp(&device, &unknown, sizeof device) != 0;
}

// Nothing stays of the input that was here before, its login least of all.
void clear(CFG_VIDEO_INPUT_GROUP_INPUT& input) {
    const RemoteDeviceConfigInfo device = unknownDevice(input.stuDeviceInfo);
    input = {};
    input.stuDeviceInfo = device;
}

constexpr std::string_view streamNames[] = {"", "Main", "Extra1", "Extra2", "Extra3"};
constexpr std::string_view connectingMethodNames[] = {"", "Direct", "ViaJVQ"};

constexpr auto groupInput = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) clear(r);
    io.text("Device", r.szDevice);
    io.num("Channel", r.nChannel);
    io.num("Interval", r.nInterval);
    io.word("Stream", r.emStream, streamNames);
    io.word("ConnectingMethod", r.emConnectingMethod, connectingMethodNames);
    io.object("CascadeAuthenticator", r, cascadeAuthenticator);
    if (Io::reading || isKnown(r.stuDeviceInfo)) io.object("DeviceInfo", r.stuDeviceInfo, remoteDevice);
};

constexpr auto group = [](auto& io, auto& r) {
    io.text("ControlID", r.szControlID);
    io.list("Inputs", r.stuInputs, r.nInputNum, groupInput);
};

constexpr auto groups = []<class Io>(Io& io, auto& r) {
    if (!r.pstuGroups || r.nMaxGroupNum < 1) return false;
    if (!Io::reading && r.nRetGroupNum > r.nMaxGroupNum) return false;
    io.named(self, callers(r.pstuGroups, r.nMaxGroupNum), r.nRetGroupNum, &CFG_VIDEO_INPUT_GROUP::szName,
             group);
    return true;
};

constexpr Configuration rows[] = {
    {"RemoteChannel", codec<CFG_REMOTE_CHANNEL_INFO>(remoteChannel), tableOver(Records::perItem),
     rootOf(Root::perSize)},
    {"RemoteEvent",
     codec<CFG_REMOTE_EVENT_INFO>(remoteEvent),
     {.noTable = NoTable::refusedAsEmpty,
      .records = Records::perItem,
      .types = anArray,
      .otherType = NoTable::refusedAsEmpty},
     {.root = Root::array}},
    {"VideoInputGroup",
     codec<CFG_VIDEO_INPUT_GROUP_LIST>(groups),
     {.clear = Clear::members, .types = anObject}},
};

} // namespace

extern const Family remoteInputsTables = {rows};

} // namespace config

} // namespace devcodec
