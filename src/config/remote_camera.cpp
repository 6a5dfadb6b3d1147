// Cameras that indoor stations show, and platforms that watch a device.

#include "config/configuration.h"
#include "utils/log.h"

#include <devcodec/config/remote_camera.h>

namespace devcodec::config {

namespace {

constexpr std::string_view protocolNames[] = {"", "HIKVISION", "Vireo3", "Onvif"};
constexpr std::string_view streamNames[] = {"", "Main", "Extra1"};
constexpr std::string_view relyNames[] = {"", "IPC", "NVR"};
constexpr Wording inAnyCase{.anyCase = true, .empty = Empty::left};

constexpr auto remoteCamera = [](auto& io, auto& r) {
    io.text("Address", r.Address);
    io.text("MachineAddress", r.MachineAddress);
    io.text("UserName", r.UserName);
    io.text("Password", r.Password);
    io.num("Port", r.Port);
    io.word("ProtocolType", r.ProtocolType, protocolNames, inAnyCase);
    io.word("StreamType", r.StreamType, streamNames, inAnyCase);
    io.num("Channel", r.Channel);
    io.word("IpcRely", r.IpcRely, relyNames);
    io.flag("SSLEncrypt", r.SSLEncrypt);
};

// "Ipc00" to "Ipc63". Numbers without a camera stay free.
constexpr auto cameras = []<class Io>(Io& io, auto& r) {
    if constexpr (!Io::reading) {
        if (r.nRemoteIPCNum > 0)
            io.json.makeObject(); // the only camera may have been taken away
        else
            log::error()("The record of cameras at an indoor station is empty");
    }
    const std::size_t most = std::size(r.stuEntries);
    for (std::size_t i = 0; i < (Io::reading ? most : itemsIn(r.nRemoteIPCNum, most)); ++i) {
        const char key[] = {'I', 'p', 'c', static_cast<char>('0' + i / 10), static_cast<char>('0' + i % 10),
                            '\0'};
        if constexpr (Io::reading) {
            if (io.json[key].isNull()) continue;
            r.nRemoteIPCNum = static_cast<std::int32_t>(i + 1);
        }
        if (Io::reading || isSet(r.stuEntries[i])) io.object(key, r.stuEntries[i], remoteCamera);
    }
};

// Any other word is the first one, and so is any other number.
constexpr std::string_view platformProtocolNames[] = {"Vireo3", "Onvif"};
constexpr Words platformProtocols{platformProtocolNames, {.anyCase = true, .bothWays = true}};
constexpr CodedName platformStreamNames[] = {{1, "Main"}, {2, "Extra1"}};
constexpr Words platformStreams{platformStreamNames, {.anyCase = true, .unknown = 1, .bothWays = true}};

constexpr auto platformCamera = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.text("Address", r.Address);
    io.num("Port", r.Port);
    io.text("UserName", r.UserName);
    io.text("Password", r.Password);
    io.word("StreamType", r.StreamType, platformStreams);
    io.word("ProtocolType", r.ProtocolType, platformProtocols);
    io.num("Channel", r.Channel);
};

constexpr auto videoPlatform = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.text("ServerIP", r.ServerIP);
    io.num("ServerPort", r.ServerPort);
    io.text("DeviceID", r.DeviceID);
    io.text("UserName", r.UserName);
};

constexpr auto checkCode = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.texts("Code", r.Code, r.CodeNum, Empty::written);
};

constexpr Configuration rows[] = {
    {"VTHRemoteIPCInfo", codec<CFG_VTH_REMOTE_IPC_INFO>(cameras), tableOf(anObject), rootOf(Root::one)},
    {"PlatformMonitorIPC", codec<PlatformMonitorIpcConfig>(platformCamera), tableOf(Records::nested),
     rootOf(Root::perRecord)},
    {"VSP_PXOWRF", codec<VspPxowrfConfig>(videoPlatform), tableOf(anObject), rootOf(Root::one)},
    {"CheckCode", codec<CheckCodeConfig>(checkCode), tableOf(anObject), rootOf(Root::one)},
};

} // namespace

extern const Family remoteCameraTables = {rows};

} // namespace devcodec::config
