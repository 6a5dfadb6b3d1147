#include "protocol/request/camera.h"

#include "protocol/names/device_words.h"

namespace devcodec {

namespace {

constexpr std::string_view typeNames[] = {"",       "Local",   "Remote", "Compose",
                                          "Matrix", "Cascade", "Output", "Reserved32"};
constexpr std::string_view streamNames[] = {"",     "Main",    "Extra1", "Extra2",   "Extra3",
                                            "Auto", "Preview", "None",   "Snapshot", "Object"};

constexpr auto camera = [](const auto& copy, auto& info, auto& record) {
    copy(info.szName, record.name);
    copy(info.szDeviceID, record.deviceID);
    copy(info.szControlID, record.controlID);
    copy(info.nChannel, record.channel);
    copy(info.nUniqueChannel, record.uniqueChannel);
    copy(info.bEnable, record.enable);
    copy.word(info.emType, record.type, typeNames);
    copy.word(info.emVideoStream, record.videoStream, streamNames);
};

// The answer for each channel that was to be added.
constexpr auto channelResult = [](auto& io, auto& r) {
    r.dwSize = sizeof r;
    io.num("uniqueChannel", r.nUniqueChannel);
    io.num("failedCode", r.nFailedCode);
};

constexpr auto cameraChannel = [](auto& io, auto& r) {
    io.num("uniqueChannel", r.uniqueChannel);
    io.num("channel", r.channel);
};
constexpr auto groupChannel = [](auto& io, auto& r) { // the device knows it as an unsigned number here
    io.num("uniqueChannel", r.uniqueChannel);
    io.template num<std::uint32_t>("channel", r.channel);
};

} // namespace

void ConvertLogicCameraToInfo(const LogicCameraRecord& record, LogicCameraInfo& info) {
    camera(toPlain, info, record);
    info.emStream = static_cast<std::int32_t>(VideoStreamFromText(record.videoStream.value_or("")));
    info.bRemote = record.device.has_value();
    if (record.device) ConvertRemoteDeviceToOld(*record.device, info.stuDevice);
}

void ConvertLogicCameraFromInfo(const LogicCameraInfo& info, LogicCameraRecord& record) {
    camera(fromPlain, info, record);
    if (info.bRemote != 1) {
        record.device.reset();
        return;
    }
    // A device that keeps a password to itself isn't told to have none.
    const bool secret = record.device && !record.device->szPassword;
    if (!record.device) record.device.emplace();
    ConvertRemoteDeviceFromOld(info.stuDevice, *record.device);
    if (secret && record.device->szPassword == "") record.device->szPassword.reset();
}

void CReqMatrixGetCameraAll::read(json::Value params) {
    cameras.clear();
    Reader(params).list("camera", cameras, logicCamera);
}

void CReqMatrixSetCamera::write(json::Builder params) const {
    Writer(params).list("cameras", cameras, logicCamera);
}

void CReqLogicDeviceManagerAdd::write(json::Builder params) const {
    // The device knows its "Enable" as a number here, and no empty texts.
    constexpr auto device = [](auto& io, auto& r) {
        io.flag("Enable", r.bEnable, Flag::number);
        io.num("Port", r.nPort);
        io.text("Address", r.szAddress, Empty::left);
        io.text("Name", r.szName, Empty::left);
        io.text("UserName", r.szUserName, Empty::left);
        io.text("Password", r.szPassword.value_or(""), Empty::left);
        io.text("ProtocolType", r.szProtocolType, Empty::left);
    };
    Writer(params).list("cameras", cameras, [&](auto& io, auto& r) {
        io.text("deviceID", r.deviceID);
        io.num("channel", r.channel);
        io.text("Name", r.name, Empty::left);
        io.object("DeviceInfo", r.device, device);
    });
}

void CReqLogicDeviceManagerAdd::read(json::Value params) {
    results.clear();
    Reader(params).list("cameras", results, [](auto& io, auto& r) {
        r.dwSize = sizeof r;
        io.text("deviceID", r.szDeviceID);
        io.num("channel", r.nChannel);
        io.num("uniqueChannel", r.nUniqueChannel);
        io.num("failedCode", r.nFailedCode);
    });
}

void ReqLogicByDeviceManagerAdd::write(json::Builder params) const {
    const Writer io(params);
    io.text("DeviceID", deviceID);
    io.object("DeviceInfo", device, remoteDevice);
    io.list("cameras", cameras, cameraChannel);
}

void ReqLogicByDeviceManagerAdd::read(json::Value params) {
    addedDeviceID = params["deviceID"].text();
    results.clear();
    Reader(params).list("cameras", results, channelResult);
}

void ReqLogicByGroupManagerAdd::write(json::Builder params) const {
    Writer(params).list("group", groups, [](auto& io, auto& r) {
        io.text("DeviceID", r.deviceID);
        io.object("DeviceInfo", r.device, remoteDevice);
        io.list("cameras", r.cameras, groupChannel, Empty::null);
    });
}

void ReqLogicByGroupManagerAdd::read(json::Value params) {
    results.clear();
    Reader(params).list("group", results, [](auto& io, auto& r) {
        io.text("deviceID", r.deviceID);
        io.list("cameras", r.cameras, channelResult);
    });
}

std::vector<CameraGroup> ParseCameraGroupList(json::Value params) {
    std::vector<CameraGroup> groups;
    Reader(params).list("group", groups, [](auto& io, auto& r) {
        io.text("DeviceID", r.deviceID);
        io.object("DeviceInfo", r.device, remoteDevice);
        io.list("Cameras", r.cameras, logicCamera);
    });
    return groups;
}

void PacketCameraGroupChannels(json::Builder params, const std::vector<CameraGroupChannels>& groups) {
    Writer(params).list("group", groups, [](auto& io, auto& r) {
        io.text("DeviceID", r.deviceID);
        io.nums("uniqueChannels", r.channels);
    });
}

void PacketCameraTypeCondition(json::Builder params, const std::string& type) {
    params["condition"]["Type"].text(type);
}

} // namespace devcodec
