// The families of configurations about the device itself, its network, PTZ and intercom.

#include "config/device/families.h"

namespace devcodec::config::device {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"Ptz"},
    {"PtzAutoMovement"},
    {"DeviceStatus"},
    {"SplitTour"},
    {"SpotMatrix"},
    {"userManager.getActiveUserInfoAll"},
    {"RemoteChannel"},
    {"Locales"},
    {"Language"},
    {"AccessFilter"},
    {"AutoMaintain"},
    {"RemoteEvent"},
    {"Comm"},
    {"trafficSnap.getDeviceStatus"},
    {"masterSlaveTracker.factory.getCollect"},
    {"MasterSlaveTrackerGlobal"},
    {"capsManager.get&MasterSlaveTracker"},
    {"netApp.getCaps"},
    {"ptz.factory.instance"},
    {"DVRIP"},
    {"ClientCustomData"},
    {"VideoInZoom"},
    {"ptz.getCurrentProtocolCaps"},
    {"ptz.getProtocol"},
    {"CANFilter"},
    {"VideoInFocus"},
    {"PtzPreset"},
    {"InfraredBoardTemplate"},
    {"InfraredBoard"},
    {"DeviceKeepAlive"},
    {"NTP"},
    {"AlarmBell"},
    {"Mobile"},
    {"PhoneEventNotify"},
    {"eventManager.getCaps"},
    {"RemoteEventManager.getCaps"},
    {"STP"},
    {"Email"},
    {"CommSubscribe"},
    {"AirCondition"},
    {"Building"},
    {"BuildingExternal"},
    {"DialRule"},
    {"OilMassInfo"},
    {"VTNoAnswerForward"},
    {"VTOCall"},
    {"IdleMotion"},
    {"NetCollection"},
    {"AlarmSlotBond"},
    {"StandingTime"},
    {"EnclosureTimeSchedule"},
    {"VSP_BRUK"},
    {"LowRateWPAN.getCaps"},
    {"AudioDetect"},
    {"VTSCallInfo"},
    {"DevList"},
    {"CalibrateMatrix"},
    {"Lighting"},
    {"EmergencyRecordForPull"},
    {"VideoTalkPhoneGeneral"},
    {"PtzTour"},
    {"RTMP"},
    {"AudioOutEqualizer"},
    {"AudioOutSuppression"},
    {"AudioInControl"},
    {"AIOAppConfig"},
    {"IOT_InfraredDetect"},
    {"IOT_RecordHandle"},
    {"IOT_SnapHandle"},
    {"Telnet"},
    {"VideoTalkPhoneBasic"},
    {"AppEventLanguage"},
    {"magicBox.getDeviceClass"},
    {"magicBox.getProductDefinition"},
    {"Lighting_V2"},
    {"VideoInputGroup"},
    {"ShortcutCall"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &network, &remoteDevices, &statistics, &streaming, &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::device
