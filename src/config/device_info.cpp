// What a device tells about itself: its kind, what it can do, who is logged in and how its parts are.

#include "config/configuration.h"
#include "protocol/convert/words.h"

#include <devcodec/config/device_info.h>

#include <algorithm>

namespace devcodec::config {

namespace {

// clang-format off
constexpr std::string_view deviceClassNames[] = {
    "",
    "DVR", "HVR", "NVR", "MDVR", "MNVR", "EVS", "NAS",
    "IPC", "PTZ", "FishEye", "Panorama", "Thermal", "StereoCamera", "BodyCamera", "VehicleCamera",
    "Doorbell",
    "NVS", "NVD", "Matrix", "VideoWall", "Display", "Projector", "Whiteboard",
    "VTO", "VTH", "VTS",
    "AccessController", "AccessTerminal", "Attendance", "Turnstile", "DoorLock", "CardReader",
    "ElevatorController",
    "AlarmHost", "AlarmKeyboard", "AlarmBox", "SmartGateway", "SecurityGate", "XRay",
    "TrafficCamera", "TrafficServer", "TrafficRadar", "TrafficLight", "SignalDetector",
    "ParkingCamera", "ParkingServer", "ParkingScreen", "Barrier",
    "AnalyseServer", "PlatformServer", "Keyboard", "Switch", "WirelessBridge", "Speaker",
    "Microphone", "Radar", "UAV", "Robot", "Sensor",
};
// clang-format on

constexpr std::string_view coaxialAlarmNames[] = {
    "",           "ExtAlarm", "MotionAlarm",      "VoltageAlarm",
    "AlarmLocal", "AlarmBel", "TemperatureAlarm", "HumidityAlarm"};

constexpr auto deviceClass = [](auto& io, auto& r) {
    io.word(self, r.emDeviceClass, deviceClassNames);
    return io.origin.reply["params"].present();
};

constexpr auto resolutionLimit = [](auto& io, auto& r) {
    std::ranges::fill(r.emResolution, -1);
    r.nResolutionNum = io.json.isArray() ? io.json.size(std::size(r.emResolution)) : 0;
    for (std::int32_t i = 0; i < r.nResolutionNum; ++i)
        r.emResolution[i] = static_cast<std::int32_t>(CaptureSizeExFromText(io.json[i].str()));
};

constexpr auto productDefinition = [](auto& io, auto& r) {
    for (auto& limit : r.stuResolutionLimit) std::ranges::fill(limit.emResolution, -1);
    const json::Value alarms = io.json["CoaxialAlarm"];
    if (alarms.present() && alarms.isArray()) {
        io.words("CoaxialAlarm", r.emCoaxialAlarm, r.nCoaxialAlarmNum, coaxialAlarmNames);
        return true;
    }
    io.list("EncodingResolutionLimit", r.stuResolutionLimit, r.nResolutionLimitNum, resolutionLimit);
    return io.json["EncodingResolutionLimit"].present();
};

template <class T, std::size_t N>
std::int32_t readPlaces(json::Value items, std::string_view name, T (&places)[N]) {
    std::int32_t count = 0;
    for (std::size_t i = 0; i < N; ++i) {
        const json::Value value = items[i][name];
        places[i] = static_cast<T>(value.i32());
        count += value.present();
    }
    return count;
}

constexpr auto deviceStatus = [](auto& io, auto& r) {
    r.nPowerNum = readPlaces(io.json["Power"], "Status", r.byPowerStatus);
    r.nCPUNum = readPlaces(io.json["CPU"], "Temperature", r.nCPUTemperature);
    r.nFanNum = readPlaces(io.json["FAN"], "RotatoSpeed", r.nFanSpeed);
};

constexpr auto activeUser = [](auto& io, auto& r) {
    io.num("Id", r.nId);
    io.text("Name", r.szName);
    io.text("Group", r.szGroup);
    io.num("GroupLevel", r.nGroupLevel);
    io.text("ClientType", r.szClientType);
    io.text("ClientAddress", r.szClientAddress);
    io.as("LoginTime", r.stuLoginTime, timeRecord);
};

// How many of a user's first bytes are whole fields.
constexpr std::size_t wholeFields(std::size_t bytes) {
    using User = NET_ACTIVE_USER_INFO;
    constexpr std::size_t ends[] = {offsetof(User, nId),          offsetof(User, szName),
                                    offsetof(User, szGroup),      offsetof(User, nGroupLevel),
                                    offsetof(User, szClientType), offsetof(User, szClientAddress),
                                    offsetof(User, stuLoginTime), sizeof(User)};
    return *std::prev(std::ranges::upper_bound(ends, bytes));
}

// The caller's users lie as far apart as the first one's dwSize says; the others needn't have theirs. Users
// that the caller's memory doesn't hold whole are left out.
std::int32_t parseActiveUsers(const Configuration&, const char* text, void* output, std::uint32_t size,
                              std::uint32_t* returned) {
    if (size < sizeof(NET_ACTIVE_USER_INFO_ALL)) return 0;
    auto& all = *static_cast<NET_ACTIVE_USER_INFO_ALL*>(output);
    all.nUserNum = 0;
    const json::Document reply = readReply(text, Result::notFalse, anything);
    if (!reply.valid()) return 0;

    constexpr std::size_t sizeField = sizeof(std::uint32_t);
    const std::size_t told = all.stuUsers[0].dwSize;
    const std::size_t stride = told < sizeField ? sizeof(NET_ACTIVE_USER_INFO) : told;
    const auto memory = std::span(static_cast<std::byte*>(output), size)
                            .subspan(offsetof(NET_ACTIVE_USER_INFO_ALL, stuUsers));
    const json::Value users = reply["params"]["users"];
    const std::size_t room = std::min(memory.size() / stride, std::size(all.stuUsers));
    all.nUserNum = users.isArray() ? users.size(room) : 0;
    if (!users.isArray() && HoldsAnything(users)) return 0;
    for (std::int32_t i = 0; i < all.nUserNum; ++i) {
        NET_ACTIVE_USER_INFO user = {};
        bool misfits = false;
        Reader io(users[i], Missing::cleared, {.misfits = &misfits});
        activeUser(io, user);
        if (misfits) return 0;
        const auto fields = std::as_bytes(std::span(&user, 1)).first(wholeFields(stride)).subspan(sizeField);
        std::ranges::copy(fields, memory.begin() + static_cast<std::ptrdiff_t>(i * stride + sizeField));
    }
    if (returned) *returned = sizeof all;
    return 1;
}

constexpr Configuration rows[] = {
    {"magicBox.getDeviceClass",
     readOnly<NET_DEVICE_CLASS_INFO>(deviceClass),
     {.clear = Clear::first, .source = "type", .noTable = NoTable::emptyRecord}},
    {"magicBox.getProductDefinition",
     readOnly<NET_PRODUCT_DEFINITION_INFO>(productDefinition),
     {.clear = Clear::nothing, .source = "definition"}},
    {"userManager.getActiveUserInfoAll", {}, {}, {}, parseActiveUsers},
    {"DeviceStatus",
     readOnly<NET_DEVICE_STATUS_INFO>(deviceStatus),
     {.result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family deviceInfoTables = {rows};

} // namespace devcodec::config
