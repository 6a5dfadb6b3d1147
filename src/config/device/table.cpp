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
    {"Comm"},
    {"masterSlaveTracker.factory.getCollect"},
    {"MasterSlaveTrackerGlobal"},
    {"capsManager.get&MasterSlaveTracker"},
    {"ptz.factory.instance"},
    {"DVRIP"},
    {"VideoInZoom"},
    {"ptz.getCurrentProtocolCaps"},
    {"ptz.getProtocol"},
    {"CANFilter"},
    {"VideoInFocus"},
    {"PtzPreset"},
    {"InfraredBoardTemplate"},
    {"InfraredBoard"},
    {"Mobile"},
    {"STP"},
    {"Email"},
    {"Building"},
    {"BuildingExternal"},
    {"DialRule"},
    {"VTNoAnswerForward"},
    {"VTOCall"},
    {"IdleMotion"},
    {"NetCollection"},
    {"AlarmSlotBond"},
    {"StandingTime"},
    {"EnclosureTimeSchedule"},
    {"VSP_BRUK"},
    {"LowRateWPAN.getCaps"},
    {"VTSCallInfo"},
    {"DevList"},
    {"CalibrateMatrix"},
    {"VideoTalkPhoneGeneral"},
    {"PtzTour"},
    {"RTMP"},
    {"AIOAppConfig"},
    {"Telnet"},
    {"VideoTalkPhoneBasic"},
    {"AppEventLanguage"},
    {"magicBox.getDeviceClass"},
    {"magicBox.getProductDefinition"},
    {"Lighting_V2"},
    {"ShortcutCall"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &alarmResponse, &audioControl,  &capabilities, &equipment,  &locale,    &maintenance,
    &network,       &remoteDevices, &remoteInputs, &statistics, &streaming, &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::device
