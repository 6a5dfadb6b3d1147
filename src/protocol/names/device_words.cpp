#include "protocol/names/device_words.h"

#include "utils/name_table.h"
#include "utils/text.h"

namespace devcodec {

namespace {

constexpr CodedName resolutionRows[] = {
    {0, "D1"},         {1, "HD1"},        {2, "BCIF"},       {2, "2CIF"},       {3, "CIF"},
    {4, "QCIF"},       {5, "640x480"},    {5, "VGA"},        {6, "320x240"},    {6, "QVGA"},
    {7, "SVCD"},       {8, "QQVGA"},      {9, "SVGA"},       {10, "XVGA"},      {11, "WXGA"},
    {12, "SXGA"},      {13, "WSXGA"},     {14, "1600x1200"}, {14, "UXGA"},      {15, "WUXGA"},
    {16, "ND1"},       {17, "720"},       {17, "720P"},      {18, "1080"},      {18, "1080P"},
    {19, "1280x960"},  {19, "1_3M"},      {20, "2_5M"},      {20, "1872x1408"}, {21, "5M"},
    {21, "3744x1408"}, {22, "3M"},        {22, "2048x1536"}, {23, "5_0M"},      {23, "2432x2048"},
    {24, "1_2M"},      {24, "1216x1024"}, {25, "1408x1024"}, {26, "3296x2472"}, {27, "5_1M"},
    {27, "2560x1920"}, {28, "960H"},      {29, "DV720P"},    {30, "2560x1600"}, {31, "2336x1752"},
    {32, "2592x2048"}, {33, "960x540"},   {34, "640x352"},   {35, "640x400"},   {36, "320x192"},
    {37, "320x176"},   {50, "160x120"},
};
constexpr NameTable resolutions(resolutionRows, Letters::anyCase);

constexpr CodedName deviceVendorRows[] = {
    {0, "Private"},   {1, "AEBell"},      {2, "Panasonic"},  {3, "Sony"},         {4, "Dynacolor"},
    {5, "TCWS"},      {6, "Samsung"},     {7, "YOKO"},       {8, "AXIS"},         {9, "SANYO"},
    {10, "Bosch"},    {11, "Pelco"},      {12, "Provideo"},  {13, "ACTi"},        {14, "Vivotek"},
    {15, "Arecont"},  {16, "PrivateEH"},  {17, "IMatek"},    {18, "Shany"},       {19, "VideoTrec"},
    {20, "Ura"},      {21, "Bticino"},    {22, "Onvif"},     {23, "Shepherd"},    {24, "Yaan"},
    {25, "Airpop"},   {26, "TYCO"},       {27, "Xunmei"},    {28, "HIKVISION"},   {29, "LG"},
    {30, "Aoqiman"},  {31, "BaoKang"},    {32, "Watchnet"},  {33, "Xvision"},     {34, "Fusitsu"},
    {35, "Canon"},    {36, "GE"},         {37, "Basler"},    {38, "Patro"},       {39, "CPKNC"},
    {40, "CPRNC"},    {41, "CPUNC"},      {42, "CPPLUS"},    {43, "XunmeiS"},     {44, "GDDW"},
    {45, "PSIA"},     {46, "GB2818"},     {47, "GDYX"},      {48, "General"},     {49, "CPUNR"},
    {50, "CPUAR"},    {51, "AIRLIVE"},    {52, "NPE"},       {53, "AXVIEW"},      {54, "DFWL"},
    {56, "HYUNDAI"},  {57, "Aphd"},       {58, "WELLTRANS"}, {59, "CDJF"},        {60, "JVC"},
    {61, "INFINOVA"}, {62, "ADT"},        {63, "SIVIDI"},    {64, "CPUNP"},       {65, "HX"},
    {66, "TJGS"},     {79, "Multicast"},  {84, "RVi"},       {85, "MulticastTS"}, {95, "Honeywell"},
    {98, "QNAP"},     {100, "Vireo-Reg"},
};
constexpr NameTable deviceVendors(deviceVendorRows, Letters::anyCase);

constexpr CodedName channelStateRows[] = {
    {0, "OK"},
    {1, "InValidAuthority"},
    {3, "ResouceLimited"},
    {4, "Error"},
    {13, "Read_Limit"},
    {14, "PreviewOpened"},
    {15, "CompressOpened"},
    {16, "Offline"},
    {21, "CompressErrorUnknown"},
    {22, "CompressErrorOverDecode"},
    {23, "CompressErrorOverEncode"},
    {24, "CompressErrorNoneStream"},
    {25, "CompressErrorChipOffline"},
    {1001, "ChannelNotAdd"},
    {1002, "EncoderCoverCaps"},
    {1003, "DeviceNotExist"},
};
constexpr NameTable channelStates(channelStateRows, Letters::anyCase);

constexpr CodedName diagnosisResultRows[] = {{0, "Rotation"}, {0, "Tour"}, {1, "Real"}, {1, "RealTime"}};
constexpr NameTable diagnosisResults(diagnosisResultRows, Letters::anyCase);

constexpr CodedName diagnosisCauseRows[] = {
    {1, "Disconnect"},
    {2, "ChannelNotExist"},
    {3, "LoginOverTime"},
    {4, "NoVideo"},
    {5, "NoRight"},
    {6, "PlatformLoginFailed"},
    {7, "PlatformDisconnect"},
    {8, "GetStreamOverTime"},
    {9, "NoEnoughStream"},
    {10, "DecodeStreamFailed"},
    {11, "OffLine"},
    {13, "NotSD"},
    {14, "RtspProcessFailed"},
    {15, "PlayFailed"},
    {16, "SnapFailed"},
    {17, "FullChannelLinks"},
    {18, "LicenseError"},
    {19, "AuthorizationError"},
};
constexpr NameTable diagnosisCauses(diagnosisCauseRows, Letters::anyCase);

constexpr std::string_view videoStreamNames[] = {"",         "Main",   "Extra1", "Extra2",  "Extra3",
                                                 "Snapshot", "Object", "Auto",   "Preview", "None"};

// clang-format off
constexpr CodedName sensorTypeRows[] = {
    {0, "DoorMagnetism"}, {1, "PassiveInfrared"}, {2, "GasSensor"}, {3, "SmokingSensor"}, {4, "WaterSensor"},
    {5, "ActiveInfrared"}, {6, "GlassSensor"}, {7, "EmergencySwitch"}, {8, "ShockSensor"},
    {9, "DoubleMethod"}, {10, "ThreeMethod"}, {11, "TempSensor"}, {12, "HumiditySensor"}, {13, "WindSensor"},
    {14, "CallButton"}, {15, "GasPressure"}, {16, "GasConcentration"}, {17, "GasFlow"}, {18, "OtherSensor"},
    {19, "Oil"}, {20, "MileageSensor"}, {21, "UrgencyButton"}, {22, "Steal"}, {23, "Perimeter"},
    {24, "PreventRemove"}, {25, "DoorBell"}, {26, "AlterVolt"}, {27, "DirectVolt"}, {28, "AlterCur"},
    {29, "DirectCur"}, {30, "RSUGeneral"}, {31, "RSUDoor"}, {32, "RSUPowerOff"}, {33, "Temp1500"},
    {34, "TempDS18B20"}, {35, "Humidity1500"}, {36, "Infrared"}, {37, "FireAlarm"}, {38, "CO2"},
    {39, "Sound"}, {40, "PM25"}, {41, "SF6"}, {42, "O3"}, {43, "AmbientLight"}, {44, "SignInButton"},
    {45, "LiquidLevel"}, {46, "Distance"}, {47, "WaterFlow"}, {48, "KeypressSensor"},
    {49, "TempAndHumiSM7820B"}, {50, "WattHurDDSU666"}, {51, "CurtainSensor"}, {52, "CasePreventRemove"},
    {53, "EmergencyHelp"}, {54, "MobileSensor"}, {55, "Repeater"}, {56, "Thsensor"}, {57, "WristButton"},
    {58, "Socket"}, {59, "Beams"}, {60, "RfidReader"}, {61, "RemoteControl"}, {62, "KeyBoard"},
    {63, "AlarmBell"}, {64, "SmartLock"}, {65, "Duress"},
};
// clang-format on
constexpr NameTable sensorTypes(sensorTypeRows, Letters::anyCase);

constexpr CodedName sensorUnitRows[] = {{0, "Centigrade"}, {1, "Fahrenheit"}, {2, "m/s"}, {3, "Percent"}};
constexpr NameTable sensorUnits(sensorUnitRows, Letters::anyCase);

// From 0x1001 on. Some words are only the beginning of what a device sends.
struct DiskType {
    std::string_view word;
    bool beginning = false;
};
constexpr DiskType diskTypes[] = {
    {"ReadWrite", true}, {"ReadOnly"},      {"Redundant"},     {"Backup"},          {"DrawFrame"},
    {"NASFTP-", true},   {"NASNFS-", true}, {"NASSMB-", true}, {"NASISCSI-", true}, {"NASCloud-", true}};

} // namespace

std::uint32_t ResolutionFromText(std::string_view text) noexcept { return resolutions.code(text, 255); }
std::string_view ResolutionToText(std::uint32_t code) noexcept { return resolutions.name(code, "Original"); }

std::uint32_t VideoStreamFromText(std::string_view text) noexcept {
    return TextToEnumNoCase(text, videoStreamNames);
}
std::string_view VideoStreamToText(std::uint32_t stream) noexcept {
    return EnumToText(stream, videoStreamNames);
}

std::uint8_t DeviceVendorFromText(std::string_view text) noexcept {
    return deviceVendors.code(text, std::uint8_t{0});
}
std::string_view DeviceVendorToText(std::uint8_t code) noexcept { return deviceVendors.name(code); }

std::int32_t ChannelStateFromText(std::string_view text) noexcept { return channelStates.code(text, -1); }
std::int32_t SensorTypeFromText(std::string_view text) noexcept { return sensorTypes.code(text, -1); }
std::int32_t SensorUnitFromText(std::string_view text) noexcept { return sensorUnits.code(text, -1); }

std::uint32_t DiskTypeFromText(std::string_view text) noexcept {
    std::uint32_t code = 0x1001;
    for (const DiskType& type : diskTypes) {
        if (text::equalNoCase(type.beginning ? text.substr(0, type.word.size()) : text, type.word))
            return code;
        ++code;
    }
    return 0;
}

std::uint32_t DiagnosisResultTypeFromText(std::string_view text) noexcept {
    return diagnosisResults.code(text, 2);
}
std::uint32_t DiagnosisFailedCauseFromText(std::string_view text) noexcept {
    return diagnosisCauses.code(text, 12);
}
bool IsSuccessedText(std::string_view text) noexcept { return text::equalNoCase(text, "Successed"); }

} // namespace devcodec
