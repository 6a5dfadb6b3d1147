// The families of configurations about the device itself, its network, PTZ and intercom.

#include "config/device/families.h"

namespace devcodec::config::device {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"DeviceStatus"},
    {"userManager.getActiveUserInfoAll"},
    {"DVRIP"},
    {"Mobile"},
    {"STP"},
    {"Email"},
    {"Building"},
    {"BuildingExternal"},
    {"DialRule"},
    {"VTNoAnswerForward"},
    {"VTOCall"},
    {"NetCollection"},
    {"AlarmSlotBond"},
    {"VSP_BRUK"},
    {"LowRateWPAN.getCaps"},
    {"VTSCallInfo"},
    {"DevList"},
    {"VideoTalkPhoneGeneral"},
    {"RTMP"},
    {"AIOAppConfig"},
    {"Telnet"},
    {"VideoTalkPhoneBasic"},
    {"AppEventLanguage"},
    {"magicBox.getDeviceClass"},
    {"magicBox.getProductDefinition"},
    {"ShortcutCall"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &alarmResponse, &audioControl,  &capabilities, &enclosures, &equipment,   &lens,      &lightingV2,
    &locale,        &maintenance,   &masterSlave,  &network,    &peripherals, &ptz,       &ptzCaps,
    &ptzMovement,   &remoteDevices, &remoteInputs, &splitTours, &statistics,  &streaming, &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::device
