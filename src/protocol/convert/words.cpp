/*
 * Turns the protocol's words into the numbers of records, and some numbers back into words, by
 * looking them up in fixed tables. In the plain lists a word's number is its position, and their
 * blank first entry leaves 0 for a word that isn't known; capture sizes and log types carry codes
 * of their own. Many functions only choose the list and whether the case of letters counts. Those
 * for serial lines, face databases and lists of logs also deal with arrays, refused values and
 * repeats.
 */
#include "protocol/convert/words.h"

#include "protocol/convert/vehicle_words.h"
#include "protocol/names/device_words.h"
#include "utils/name_table.h"

#include <algorithm>
#include <iterator>

namespace devcodec {

namespace {

// A word stands for its place in the list.
// clang-format off
constexpr std::string_view safeBeltNames[] = {"", "WithSafeBelt", "WithoutSafeBelt"};
constexpr std::string_view openStrobeNames[] = {"", "Close", "Auto", "Manual"};
constexpr std::string_view yesNoNames[] = {"", "Yes", "No"};
constexpr std::string_view statDataTypeNames[] = {"", "RealTime", "History"};
// A word put in between would shift the numbers of those behind it, so new ones belong at the end.
// Numbers hold for one list only: "RaidFailed" is 5 here and 1 in raidFailureNames.
constexpr std::string_view storageFailureNames[] = {
    "", "Partition", "InitializeFS", "ReadData", "WriteData", "RaidFailed", "RaidDegraded", "ISCSIFailed",
    "StoragePoolFailed", "DiskFailed", "FSAbnormal", "RecognitionFailed", "CapacityFailed",
    "PredictDiskFailed", "IOError", "IOHung", "IOSlow", "ControllerOrOtherError"};
constexpr std::string_view raidFailureNames[] = {"", "RaidFailed", "RaidDegraded"};
// clang-format on

// A log's type is told by the first of these words in its name: "RecordLog" is a record log.
constexpr CodedName logTypes[] = {{8, "Playback"},     {5, "Record"},  {7, "Log"},
                                  {9, "RemoteDevice"}, {3, "Storage"}, {4, "Event"},
                                  {6, "Account"},      {1, "System"},  {2, "Config"}};

// codeEx tells the 576-line sizes from the 480-line ones.
struct CaptureSize {
    // Rows may share this code and still differ in codeEx: "704x576" and "704x480" both have 0
    // here, but 1 and 2 there.
    std::uint32_t code;
    // Other spellings of a size are rows of their own with the same codes: "1080", "1920x1080" and
    // "1080P" all have 18 and 28. A new spelling needs a new row.
    std::string_view name;
    std::uint32_t codeEx;
};
// clang-format off
constexpr CaptureSize captureSizeRows[] = {
    {0, "D1", 0}, {0, "704x576", 1}, {0, "704x480", 2}, {0, "704 * 576", 1}, {0, "704 * 480", 2},
    {1, "HD1", 3}, {1, "352x576", 4}, {1, "352x480", 5}, {1, "352 * 576", 4}, {1, "352 * 480", 5},
    {2, "BCIF", 6}, {2, "704x288", 7}, {2, "704x240", 8}, {2, "704 * 288", 7}, {2, "704 * 240", 8},
    {2, "2CIF", 6},
    {3, "CIF", 9}, {3, "352x288", 10}, {3, "352x240", 11}, {3, "352 * 288", 10}, {3, "352 * 240", 11},
    {4, "QCIF", 12}, {4, "176x144", 13}, {4, "176x120", 14}, {4, "176 * 144", 13}, {4, "176 * 120", 14},
    {5, "VGA", 15}, {5, "640x480", 15}, {5, "640 * 480", 15},
    {6, "QVGA", 16}, {6, "320x240", 16}, {6, "320 * 240", 16},
    {7, "SVCD", 17}, {7, "480x480", 17}, {7, "480 * 480", 17},
    {8, "QQVGA", 18}, {8, "160x128", 18}, {8, "160 * 128", 18},
    {9, "SVGA", 19}, {9, "800x592", 19}, {9, "800 * 592", 19},
    {10, "XVGA", 20}, {10, "1024x768", 20}, {10, "1024 * 768", 20},
    {11, "WXGA", 21}, {11, "1280x800", 21}, {11, "1280 * 800", 21},
    {12, "SXGA", 22}, {12, "1280x1024", 22}, {12, "1280 * 1024", 22},
    {13, "WSXGA", 23}, {13, "1600x1024", 23}, {13, "1600 * 1024", 23},
    {14, "UXGA", 24}, {14, "1600x1200", 24}, {14, "1600*1200", 24},
    {15, "WUXGA", 25}, {15, "1920x1200", 25}, {15, "1920 * 1200", 25},
    {16, "ND1", 26}, {16, "240x192", 26}, {16, "240 * 192", 26},
    {17, "720", 27}, {17, "1280x720", 27}, {17, "1280 * 720", 27}, {17, "720P", 27},
    {18, "1080", 28}, {18, "1920x1080", 28}, {18, "1920 * 1080", 28}, {18, "1080P", 28},
    {19, "1_3M", 29}, {19, "1280x960", 29}, {19, "1280 * 960", 29},
    {20, "2_5M", 30}, {20, "1872x1408", 30}, {20, "1872 * 1408", 30},
    {21, "5M", 31}, {21, "3744x1408", 31}, {21, "3744 * 1408", 31},
    {22, "3M", 32}, {22, "2048x1536", 32}, {22, "2048 * 1536", 32},
    {23, "5_0M", 33}, {23, "2432x2048", 33}, {23, "2432 * 2048", 33},
    {24, "1_2M", 34}, {24, "1216x1024", 34}, {24, "1216 * 1024", 34},
    {25, "1408x1024", 35}, {25, "1408 * 1024", 35},
    {26, "3296x2472", 36}, {26, "3296 * 2472", 36},
    {27, "5_1M", 37}, {27, "2560x1920", 37}, {27, "2560 * 1920", 37},
    {28, "960H", 38}, {28, "960x576", 39}, {28, "960x480", 40}, {28, "960 * 576", 39}, {28, "960 * 480", 40},
    {29, "DV720P", 41}, {29, "960x720", 41}, {29, "960 * 720", 41},
    {30, "640x360", 42}, {30, "640 * 360", 42},
    {31, "320x180", 43}, {31, "320 * 180", 43},
    {32, "160x90", 44}, {32, "160*90", 44},
    {33, "960x540", 45}, {33, "960 * 540", 45},
    {34, "640x352", 46}, {34, "640 * 352", 46},
    {35, "640x400", 47}, {35, "640 * 400", 47},
    {36, "320x192", 48}, {36, "320 * 192", 48},
    {37, "320x176", 49}, {37, "320 * 176", 49},
    {38, "SVGA1", 50}, {38, "800x600", 50}, {38, "800 * 600", 50},
    {39, "2560x1440", 51}, {39, "2560 * 1440", 51},
    {40, "2304x1296", 52}, {40, "2304 * 1296", 52},
    {41, "2592x1520", 53}, {41, "2592 * 1520", 53},
    {42, "4000x3000", 54}, {42, "4000 * 3000", 54},
    {43, "2880x2880", 55}, {43, "2880 * 2880", 55},
    {44, "2880x2160", 56}, {44, "2880 * 2160", 56},
    {45, "2688x1520", 57}, {45, "2688 * 1520", 57},
    {46, "2592x1944", 58}, {46, "2592 * 1944", 58},
    {47, "3072x1728", 59}, {47, "3072 * 1728", 59},
    {48, "3072x2048", 60}, {48, "3072 * 2048", 60},
    {49, "3840x2160", 61}, {49, "3840 * 2160", 61},
};
// clang-format on
constexpr NameTable captureSizes(captureSizeRows, Letters::anyCase);

// The position of a value in a list, 0 for a value that is not in it.
template <std::size_t N>
std::uint8_t positionOf(std::int32_t value, const std::int32_t (&list)[N]) noexcept {
    const auto found = std::ranges::find(list, value);
    // A value that isn't found gives the same 0 as the list's first entry, and callers can't tell
    // the two apart. The result is one byte, so a list may have 256 entries at most.
    return static_cast<std::uint8_t>(found == std::end(list) ? 0 : found - list);
}

} // namespace

// Goes by position: two numbers, then two words. It neither clears the record nor checks the
// array, so fields other than these four keep what they had; ParseCommAttribute does both before
// it calls this.
void ReadCommAttribute(json::Value value, CommAttribute& attribute) noexcept {
    attribute.byBaudRate = positionOf(value[0], BaudRates);
    attribute.byDataBit = positionOf(value[1], DataBits);
    attribute.byParity = static_cast<std::uint8_t>(TextToEnum(value[2], ParityNames));
    attribute.byStopBit = static_cast<std::uint8_t>(TextToEnum(value[3], StopBitNames));
}

bool ParseCommAttribute(json::Value value, CommAttribute& attribute) noexcept {
    // Cleared before the check, so that a caller who gets false holds an empty record and not the
    // values of an earlier line.
    attribute = {};
    // A longer array passes, and what follows its fourth item is ignored.
    if (!value.isArray() || value.size() < 4) return false;
    ReadCommAttribute(value, attribute);
    return true;
}

void PacketCommAttribute(const CommAttribute& attribute, json::Builder target) {
    // The record's numbers serve as indexes and may be anything a byte holds, so each is compared
    // with its list before the list is read. One that is too large leaves out its own position
    // only; the others are still written.
    if (attribute.byBaudRate < std::size(BaudRates)) target[0] = BaudRates[attribute.byBaudRate];
    if (attribute.byDataBit < std::size(DataBits)) target[1] = DataBits[attribute.byDataBit];
    if (attribute.byParity < std::size(ParityNames)) target[2] = ParityNames[attribute.byParity];
    if (attribute.byStopBit < std::size(StopBitNames)) target[3] = StopBitNames[attribute.byStopBit];
}

std::uint32_t CaptureSizeFromText(std::string_view text) noexcept { return captureSizes.code(text, 255); }
std::uint32_t CaptureSizeExFromText(std::string_view text) noexcept {
    // Needs the whole row, as code() gives only the row's first number. "1080P" gives 28 here and
    // 18 from CaptureSizeFromText.
    const CaptureSize* size = captureSizes.find(text);
    return size ? size->codeEx : 255;
}

std::uint32_t ParseObjectAction(json::Value value) noexcept {
    return TextToEnumNoCase(value, ObjectActionNames);
}
std::uint32_t ParsePlateColor(json::Value value) noexcept { return TextToEnumNoCase(value, PlateColorNames); }
std::uint32_t ParseVehicleColor(json::Value value) noexcept {
    return TextToEnumNoCase(value, VehicleColorNames);
}
std::uint32_t ParseVehicleCategory(json::Value value) noexcept {
    return TextToEnumNoCase(value, VehicleCategoryNames);
}
// Takes the object around the word, not the word itself as its neighbours do: { "DataType" :
// "History" } gives 2.
std::uint32_t ParseStatDataType(json::Value object) noexcept {
    return TextToEnumNoCase(object["DataType"], statDataTypeNames);
}
std::uint32_t ParseSafeBeltState(json::Value value) noexcept {
    return TextToEnumNoCase(value, safeBeltNames);
}
std::uint32_t ParseOpenStrobeState(json::Value value) noexcept {
    return TextToEnumNoCase(value, openStrobeNames);
}

std::uint32_t ParseYesNo(json::Value value) noexcept { return TextToEnumNoCase(value, yesNoNames); }

// Unlike ParseSafeBeltState, which uses the same list, this one minds the case: "withsafebelt"
// gives 0 here and 1 there.
std::uint32_t SafeBeltStateFromText(std::string_view text) noexcept {
    return TextToEnum(text, safeBeltNames);
}
std::uint32_t StorageFailureTypeFromText(std::string_view text) noexcept {
    return TextToEnum(text, storageFailureNames);
}
std::uint32_t RaidFailureTypeFromText(std::string_view text) noexcept {
    return TextToEnum(text, raidFailureNames);
}

std::int32_t FindTextIndex(json::Value value, Names names, std::int32_t otherwise) noexcept {
    // Asking for a number past the end keeps an unknown word apart from the first entry, whose
    // place is 0. In a list of "A" and "B", "A" gives 0 and "C" gives otherwise.
    const std::uint32_t place = TextToEnum(value, names, UnknownWord::pastEnd);
    return place < names.size() ? static_cast<std::int32_t>(place) : otherwise;
}

bool ParseFaceDbType(json::Value value, std::uint32_t& type) noexcept {
    const std::uint32_t known = TextToEnumNoCase(value, FaceDbTypeNames);
    // Only a known type is stored, so a default that the caller set beforehand survives. A blank
    // word counts as unknown, because its place in the list is 0.
    if (known != 0) type = known;
    return known != 0;
}

bool PacketFaceDbType(json::Builder target, std::int32_t type) {
    const std::string_view name = EnumToText(type, FaceDbTypeNames);
    // Type 0 names the blank first entry, so it is refused here too, and no empty word is written
    // to the target.
    if (name.empty()) return false;
    target = name;
    return true;
}

int ParseLogTypeList(json::Value value, std::span<std::uint32_t> types) noexcept {
    // Marks the end of the codes found so far; what lies behind it in types is still the caller's.
    auto end = types.begin();
    // The room in types is handed over as the limit. An item adds one code at most, so end stays
    // inside as long as no more items than that are read.
    for (int i = 0; i < value.size(types.size()); ++i) {
        const std::string_view name = value[i].str();
        // The rows are tried in the order of the table, wherever their words stand in the name:
        // "LogRecord" gives 5 just as "RecordLog" does. Reordering logTypes would change the
        // results.
        const auto type = std::ranges::find_if(
            logTypes, [name](const CodedName& log) { return name.find(log.name) != name.npos; });
        // A name with none of the words is passed over. Only the filled part is searched for a
        // repeat, since a number left behind it could hide a new code. "RecordLog", "AlarmEvent"
        // and "Record" give 5 and 4, and a count of 2.
        if (type != std::end(logTypes) && std::find(types.begin(), end, type->code) == end)
            *end++ = type->code;
    }
    return static_cast<int>(end - types.begin());
}

} // namespace devcodec
