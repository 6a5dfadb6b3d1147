// The word lists that several configurations, events and requests share, and the lookups of words with
// numbers of their own.
//
// The lists are for EnumToText and TextToEnum. The lookups take words in any case; a missing word counts as
// an unknown one.
#pragma once

#include "utils/names.h"

#include <cstdint>
#include <string_view>

namespace devcodec {

inline constexpr std::string_view DoorStateNames[] = {"Normal", "CloseAlways", "OpenAlways", "NoPersonNC",
                                                      "NoPersonNO"};
inline constexpr std::string_view DoorOpenMethodNames[] = {"",      "Card", "Password", "Fingerprint",
                                                           "C|P|F", "Face"};

// How alarm inputs trip, by the area that they guard. Extension modules don't know the last one, and what
// they can do is told with the first six.
inline constexpr std::string_view DefenceAreaTypeNames[] = {
    "",       "Intime",  "Delay",        "Fullday",       "Follow",    "Medical",
    "Panic",  "Fire",    "FulldaySound", "FulldaySlient", "Entrance1", "Entrance2",
    "Inside", "Outside", "PeopleDetect", "Robbery"};

// Serial lines. Alarm configurations know the first three parities only.
inline constexpr std::int32_t BaudRates[] = {300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200};
inline constexpr std::int32_t DataBits[] = {5, 6, 7, 8};
inline constexpr std::string_view StopBitNames[] = {"1", "1.5", "2"};
inline constexpr std::string_view ParityNames[] = {"None", "Odd", "Even", "Mark", "Space"};
inline constexpr Names AlarmParityNames = Names(ParityNames).first(3);

inline constexpr std::string_view InfraredBoardTypeNames[] = {"DVR", "TV"};
inline constexpr std::string_view LightingModeNames[] = {
    "", "Manual", "ZoomPrio", "Timing", "Auto", "Off", "SmartLight", "ExclusiveManual", "ForceOn"};
inline constexpr std::string_view FishEyeCalibrateModeNames[] = {
    "",       "Original",       "Config", "Panorama", "DoublePanorama", "OriginalPlusThreeEPtzRegion",
    "Single", "FourEPtzRegion", "Normal"};
inline constexpr std::string_view VideoSignalTypeNames[] = {
    "", "CVBS", "SDI", "VGA", "DVI", "HDMI", "YPBPR", "SFP", "NORVA", "DUALLINK", "AHD", "AUTO", "TVI"};
inline constexpr std::string_view CableTypeNames[] = {"", "COAXIAL", "TP10", "TP17", "TP25", "TP35"};
inline constexpr std::string_view VtoInfoTypeNames[] = {"", "Vto", "Wall"};
inline constexpr std::string_view MeasureModeNames[] = {"", "Pixel", "Metric"};
inline constexpr std::string_view CalibrateTypeNames[] = {"", "ByHeight"};
inline constexpr std::string_view AnalyseSourceTypeNames[] = {
    "",
    "RemoteStream",
    "RemoteVideoFile",
    "RemotePictureFile",
    "LocalVideoFile",
    "LocalPictureFile",
    "PushVideoFile",
    "PushPictureFile",
};

// The languages of a device's menus. Events are told in the first 38.
inline constexpr std::string_view LanguageNames[] = {
    "English",   "SimpChinese", "TradChinese", "Italian",        "Spanish",      "Japanese",  "Russian",
    "French",    "German",      "Portugal",    "Turkey",         "Poland",       "Romanian",  "Hungarian",
    "Finnish",   "Estonian",    "Korean",      "Farsi",          "Dansk",        "Czechish",  "Bulgaria",
    "Slovakian", "Slovenia",    "Croatian",    "Dutch",          "Greek",        "Ukrainian", "Swedish",
    "Serbian",   "Vietnamese",  "Lithuanian",  "Filipino",       "Arabic",       "Catalan",   "Latvian",
    "Thai",      "Hebrew",      "Bosnian",     "Portuguese",     "Polish",       "Czech",     "SpanishEU",
    "Norwegian", "Indonesian",  "PortugalBR",  "BritishEnglish", "TradChinese2", "Kazakh",    "Bengali",
    "Gujarati",  "Hindi",       "Tamil",       "Malayalam",      "Telugu",       "Kannada",   "Marathi",
    "Malay"};

// Resolutions: 255 for an unknown word, "Original" for an unknown code.
std::uint32_t ResolutionFromText(std::string_view text) noexcept;
std::string_view ResolutionToText(std::uint32_t code) noexcept;

// 0 and the empty text for an unknown stream.
std::uint32_t VideoStreamFromText(std::string_view text) noexcept;
std::string_view VideoStreamToText(std::uint32_t stream) noexcept;

// The makers of remote devices and their protocols: 0, which is "Private", for an unknown word, and the empty
// text for an unknown code.
std::uint8_t DeviceVendorFromText(std::string_view text) noexcept;
std::string_view DeviceVendorToText(std::uint8_t code) noexcept;

// -1 for an unknown word.
std::int32_t ChannelStateFromText(std::string_view text) noexcept;
std::int32_t SensorTypeFromText(std::string_view text) noexcept;
std::int32_t SensorUnitFromText(std::string_view text) noexcept;

// 0 for an unknown word.
std::uint32_t DiskTypeFromText(std::string_view text) noexcept;

// Video diagnosis: results are made on a tour (0), in real time (1) or otherwise (2); 12 is any other cause.
std::uint32_t DiagnosisResultTypeFromText(std::string_view text) noexcept;
std::uint32_t DiagnosisFailedCauseFromText(std::string_view text) noexcept;
bool IsSuccessedText(std::string_view text) noexcept;

} // namespace devcodec
