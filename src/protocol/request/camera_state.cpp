#include "protocol/request/camera_state.h"

#include "protocol/convert/members.h"

namespace devcodec {

namespace {

constexpr std::string_view stateNames[] = {"",        "Connecting", "Connected",   "Unconnect", "Empty",
                                           "Disable", "UnInited",   "Hibernation", "Changed"};

// Notifications have numbers of their own.
constexpr std::string_view notifiedNames[] = {"Unconnect", "Connecting", "Connected",
                                              "Empty",     "Changed",    "Hibernation"};
constexpr Words notifiedStates{notifiedNames, {.unknown = CAMERA_NOTIFIED_UNKNOWN}};

} // namespace

void CReqLogicDevAttach::write(json::Builder params) const { Writer(params).nums("channel", channels); }

void CReqLogicDevAttach::read(json::Value params) {
    versions::clear(state);
    const Reader io(params["state"]);
    io.num("channel", state.nChannel);
    io.word("connectionState", state.emState, notifiedStates);
}

void CReqLogicGetCameraState::write(json::Builder params) const {
    Writer(params).nums("uniqueChannels", uniqueChannels);
}

void CReqLogicGetCameraState::read(json::Value params) {
    states.clear();
    Reader(params).list("states", states, [](auto& io, auto& r) {
        if (io.json["channel"].isNumber()) io.num("channel", r.channel);
        io.word("connectionState", r.connectionState, stateNames);
        io.flag("capsState", r.capsState);
    });
}

void CReqMatrixGetCameraUsers::write(json::Builder params) const {
    params["ChannelOffset"] = channelOffset;
    params["Count"] = count;
}

// A single user may stand there without a list. count is of cameras, not of users.
void CReqMatrixGetCameraUsers::read(json::Value params) {
    users.clear();
    const json::Value from = params["Users"];
    const auto take = [&](std::uint32_t index, json::Value user) {
        if (user.present() && user.isObject())
            users.push_back({index, user["Name"].text(), user["Password"].text()});
    };
    take(0, from);
    for (int i = 0; from.isArray() && i < from.size(); ++i) take(static_cast<std::uint32_t>(i), from[i]);
}

void CReqLogicDeviceManagerModifyPassword::write(json::Builder params) const {
    const Writer io(params);
    io.num("uniqueChannel", uniqueChannel);
    io.text("userName", userName);
    io.text("password", password);
    io.text("oldPassword", oldPassword);
}

std::uint32_t CReqLogicDeviceManagerModifyPassword::Deserialize(std::string_view received) {
    versions::clear(result);
    result.nRemainModifyTimes = result.nRemainLockSeconds = -1;
    return result.nErrorCode = IREQ::Deserialize(received);
}

bool CReqLogicDeviceManagerModifyPassword::OnDeserialize(json::Value reply) {
    const Reader io(reply["error"]["detail"]);
    io.num("remainModifyTimes", result.nRemainModifyTimes);
    io.num("remainLockSeconds", result.nRemainLockSeconds);
    return reply["result"].flag();
}

void ParseChannelCountInfo(json::Value from, ChannelCountInfo& counts) {
    versions::clear(counts);
    const Reader io(from);
    io.num("MaxLocal", counts.nMaxLocal);
    io.num("CurLocal", counts.nCurLocal);
    io.num("MaxRemote", counts.nMaxRemote);
    io.num("CurRemote", counts.nCurRemote);
    const auto total = [](std::int32_t local, std::int32_t remote) {
        return Default{static_cast<std::int32_t>(static_cast<std::uint32_t>(local) +
                                                 static_cast<std::uint32_t>(remote))};
    };
    io.num("MaxTotal", counts.nMaxTotal, total(counts.nMaxLocal, counts.nMaxRemote));
    io.num("CurTotal", counts.nCurTotal, total(counts.nCurLocal, counts.nCurRemote));
}

void CReqLogicDeviceGetVideoInputInfo::read(json::Value params) {
    const json::Value info = params["VideoInputBandWidthInfo"];
    bandWidthLimit = info["BandWidthLimit"];
    bandWidthLeft = info["BandWidthLeft"];
}

void CGetActiveChannelInfo::read(json::Value params) {
    info = std::make_unique<ActiveChannelInfo>();
    versions::clear(*info);
    Reader(params).list("Camera", info->stuChannels, info->nChannelNum, [](auto& io, auto& r) {
        io.num("Channel", r.nChannel);
        io.num("Port", r.nPort);
        io.text("Name", r.szName);
        io.text("SerialNo", r.szSerialNo);
        io.text("Mac", r.szMac);
        io.text("Address", r.szAddress);
        io.text("ProtocolType", r.szProtocolType);
    });
}

void ParseChannelInfo(json::Value params, ChannelInfoByType& channels) {
    versions::clear(channels);
    const Reader input(params["info"]["Input"]);
    input.nums("Thermography", channels.nThermography, channels.nThermographyNum);
    input.nums("MultiPreview", channels.nMultiPreview, channels.nMultiPreviewNum);
    input.nums("PIP", channels.nPIP, channels.nPIPNum);
    input.nums("CompressPlay", channels.nCompressPlay, channels.nCompressPlayNum);
    input.nums("FuseRadar", channels.nFuseRadar, channels.nFuseRadarNum);
    input.nums("PureRadar", channels.nPureRadar, channels.nPureRadarNum);
    input.nums("SD", channels.nSD, channels.nSDNum);
    input.nums("SD", channels.nAllSD, channels.nAllSDNum);
    input.nums("PTZ", channels.nPTZ, channels.nPTZNum);
    input.nums("PTZ", channels.nAllPTZ, channels.nAllPTZNum);
    channels.bPTZ = channels.bAllPTZ = input.isSent("PTZ");
    const Reader output(params["info"]["Output"]);
    output.nums("VGA", channels.nVGA, channels.nVGANum);
    output.nums("TV", channels.nTV, channels.nTVNum);
}

void PacketChannelInfoType(json::Builder params, ChannelInfoType type) {
    constexpr std::string_view names[] = {"All", "Input", "Output"};
    params["type"] = EnumToText(type, names, ZeroWord::own);
}

} // namespace devcodec
