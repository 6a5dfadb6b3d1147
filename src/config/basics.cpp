// Small settings of a device: door station, working hours, position, lighting and Wi-Fi search.

#include "config/configuration.h"

#include <devcodec/config/basics.h>

namespace devcodec::config {

namespace {

constexpr auto doorStation = []<class Io>(Io& io, auto& r) {
    io.text("Number", r.szNumber);
    io.num("DeviceType", r.nDeviceType);
    io.num("Type", r.nType);
    io.text("AnalogVersion", r.szAnalogVersion);
    io.flag("FaceDetect", r.bFaceDetect);
    io.num("Position", r.nPosition);
    if constexpr (Io::reading) { // kinds that the library does not know read as 0
        if (r.nDeviceType < 1 || r.nDeviceType > 7) r.nDeviceType = 0;
        if (r.nType < 1 || r.nType > 2) r.nType = 0;
    }
};

constexpr auto workTime = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.as("WorkTimeStart", r.stuWorkTimeStart, timeOfDay);
    io.as("WorkTimeEnd", r.stuWorkTimeEnd, timeOfDay);
    io.num("OutTimeStart", r.nOutTimeStart);
    io.num("OutTimeEnd", r.nOutTimeEnd);
};

constexpr auto locationVersion = [](auto& io, auto& r) { io.num("Version", r.nVersion); };

constexpr auto lightingSchedule = [](auto& io, auto& r) {
    io.as("TimeSchedule", r.stuTimeSchedule, weekSchedule);
};

constexpr auto wifiSearch = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.num("Period", r.nPeriod);
    io.flag("OptimizNotification", r.bOptimizNotification, Flag::one);
};

constexpr std::string_view modeNames[] = {"", "GPS", "BEIDOU", "GLONASS", "MIX"};
constexpr std::string_view platformNames[] = {"", "JVQ", "JTBB"};

constexpr auto gpsModule = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("SampleInterval", r.nSampleInterval);
    io.num("NotifyInterval", r.nNotifyInterval);
    io.flag("SyncTime", r.bSyncTime);
    io.word("CurMode", r.emCurMode, modeNames);
    io.words("SupportModes", r.emSupportModes, r.nSupportModesNum, modeNames);
    io.text("CurModule", r.szCurModule);
    io.flag("ShowLocation", r.bShowLocation);
    io.num("SaveDays", r.nSaveDays);
    io.words("TransferPlatform", r.emTransferPlatform, r.nTransferPlatformNum, platformNames);
};
constexpr auto gps = [](auto& io, auto& r) { io.list(self, r.stuModules, r.nModuleNum, gpsModule); };

constexpr Configuration rows[] = {
    {"VTOBasicInfo", codec<CFG_VTO_BASIC_INFO>(doorStation), tableOf(Records::one), rootOf(Root::one)},
    {"WorkTime", codec<CFG_WORK_TIME_INFO>(workTime), tableOf(Records::one), rootOf(Root::one)},
    {"GPSLocationVersion", codec<CFG_GPS_LOCATION_VERSION_INFO>(locationVersion), tableOf(Records::one),
     rootOf(Root::one)},
    {"LightingSchedule", codec<CFG_LIGHTING_SCHEDULE_INFO>(lightingSchedule), tableOf(Records::nested),
     rootOf(Root::perRecord)},
    {"AroudWifiSearch", codec<CFG_AROUND_WIFI_SEARCH_INFO>(wifiSearch), tableOf(Records::nested),
     rootOf(Root::perRecord)},
    {"GPS", codec<CFG_GPS_INFO>(gps), tableOf(Records::one), rootOf(Root::one)},
};

} // namespace

extern const Family basicsTables = {rows};

} // namespace devcodec::config
