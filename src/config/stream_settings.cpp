// How streams adapt, what is encoded better in them, and how they are marked and encrypted.

#include "config/configuration.h"
#include "config/fields.h"

#include <devcodec/config/stream_settings.h>

#include <charconv>

namespace devcodec::config {

namespace {

// The first name of a number is the one that is written.
constexpr CodedName resolutionRows[] = {
    {0, "D1"},         {1, "HD1"},        {2, "BCIF"},       {2, "2CIF"},       {3, "CIF"},
    {4, "QCIF"},       {5, "VGA"},        {6, "QVGA"},       {7, "SVCD"},       {8, "QQVGA"},
    {9, "SVGA"},       {10, "XVGA"},      {11, "WXGA"},      {12, "SXGA"},      {13, "WSXGA"},
    {14, "UXGA"},      {15, "WUXGA"},     {16, "ND1"},       {17, "720"},       {18, "1080"},
    {19, "1_3M"},      {19, "1280x960"},  {20, "2_5M"},      {20, "1872x1408"}, {21, "5M"},
    {21, "3744x1408"}, {22, "3M"},        {22, "2048x1536"}, {23, "5_0M"},      {23, "2432x2048"},
    {24, "1_2M"},      {24, "1216x1024"}, {25, "1408x1024"}, {26, "3296x2472"}, {27, "5_1M"},
    {27, "2560x1920"}, {28, "960H"},      {29, "DV720P"},    {30, "2560x1600"}, {31, "2336x1752"},
    {32, "2592x2048"}};
constexpr Words resolutions{resolutionRows, {.anyCase = true, .unknown = 33}};
constexpr auto resolution = [](auto& io, auto& r) {
    if (io.isSent("Resolution")) io.word("Resolution", r.emResolution, resolutions);
};

constexpr auto plan = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.bValid = io.json.present();
    if (!r.bValid) return;
    io.num("ExpectTime", r.nExpectTime);
    io.num("BitRate", r.nBitRate);
    resolution(io, r);
};
// A plan that isn't valid is null where others follow it. Behind the last valid one nothing is written: a
// caller may hand in all the records it has room for.
std::int32_t packPlans(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                       char* text, std::uint32_t size) {
    const auto* plans = static_cast<const CFG_ENCODE_PLAN*>(input);
    std::size_t count = inputSize / sizeof *plans;
    if (count == 0) return 0;
    while (count > 0 && !plans[count - 1].bValid) --count;
    return packRecords(configuration, plans, static_cast<std::uint32_t>(count * sizeof *plans), text, size);
}

constexpr auto compressedPlayback = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    resolution(io, r);
    io.num("BitRate", r.nBitRate);
};

constexpr std::string_view policyNames[] = {"", "None", "Quality", "Fluency"};
constexpr std::string_view fluencyModeNames[] = {"", "Fast", "Slow", "Sync", "Slowsync"};
constexpr auto adaptation = [](auto& io, auto& r) {
    io.word("Policy", r.emPolicy, policyNames, {.empty = Empty::left});
    io.word("FluencyMode", r.emFluencyMode, fluencyModeNames, {.empty = Empty::left});
};

constexpr auto smartEncoding = [](auto& io, auto& r) { io.flag("Enable", r.bEnable); };

constexpr std::string_view cipherNames[] = {"AES", ""};
constexpr std::string_view cipherModeNames[] = {"ECB", "CBC", "CFB", "OFB", "UnKnown"};
constexpr auto encryption = []<class Io>(Io& io, auto& r) {
    io.flag("EncryptEnable", r.bEncryptEnable);
    io.word("Type", r.emType, cipherNames, {.unknown = 1});
    io.word("Mode", r.emMode, cipherModeNames, {.unknown = 4});
    io.num("Length", r.nLength);
    if (Io::reading || r.stuTime.nYear) io.as("Time", r.stuTime, timeRecord);
    if constexpr (Io::reading)
        io.text("Key", r.szKey);
    else // an application may fill all 32 characters and leave anything behind them
        io.json["Key"].text(r.szKey, sizeof r.szKey - 1);
};
// An application that makes the list itself may mean an item without anything in it: that switches encryption
// off. Where nothing was read, the cipher tells it from what reading leaves. Items without room are refused:
// an empty list would switch it off, too.
constexpr auto encryptions = []<class Io>(Io& io, auto& r) {
    const auto items = callers(r.pstuItems, r.nMaxItem);
    if (!Io::reading && items.empty() && r.nRetItem > 0) return false;
    if constexpr (Io::reading) {
        r.nChannel = io.origin.reply["params"]["channel"];
        r.nRetItem = 0;
        for (std::size_t i = 0; i < items.size(); ++i) {
            const json::Value sent = i == r.nRetItem ? io.json[i] : json::Value(); // null ends the list
            Reader item = io.record(sent);
            encryption(item, items[i]);
            r.nRetItem += sent.present();
        }
    } else {
        listInRoom(io, self, items, r.nRetItem, encryption, [&](const CFG_ENCODE_ENCRYPT_ITEM& item) {
            return !item.bEncryptEnable && !item.szKey[0] && (r.nRetItem > 0 || item.emType != 0);
        });
    }
    return true;
};

constexpr auto recorder = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.flag("MatchNvrEnable", r.bMatchNvrEnable);
    io.text("NvrAddress", r.szNvrAddress);
    io.num("MatchPort", r.nMatchPort);
    io.num("TalkPort", r.nTalkPort);
    io.text("DevID", r.szDevID);
};
constexpr auto recorders = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        r = {};
        if (io.origin.place <= 0) r.nChannel = io.origin.reply["params"]["channel"];
    }
    io.list(self, r.stuNvrs, r.nNvrNum, recorder);
};
std::int32_t packRecorders(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                           char* text, std::uint32_t size) {
    Configuration chosen = configuration;
    const auto* first = static_cast<const CFG_NVR_ENCRYPT_INFO*>(input);
    if (inputSize >= sizeof *first && first->nChannel == -1) chosen.writing.root = Root::array;
    return packRecords(chosen, input, inputSize, text, size);
}

// "0:1:2"; a text that ends with a colon has an empty last item.
template <class Take>
bool eachNumber(json::Value list, const Take& take) {
    std::string_view rest = list.str();
    if (rest.empty()) return false;
    for (bool more = true; more;) {
        const std::size_t colon = rest.find(':');
        std::string_view item = rest.substr(0, colon);
        item.remove_prefix(std::min(item.find_first_not_of(" \t\r\n+"), item.size()));
        std::int32_t number = 0;
        std::from_chars(item.data(), item.data() + item.size(), number);
        take(number);
        more = colon != std::string_view::npos;
        if (more) rest.remove_prefix(colon + 1);
    }
    return true;
}
constexpr auto snapshots = [](auto& io, auto& r) -> bool {
    const auto numbers = [&](const char* key, auto& fields, std::int32_t& count) {
        return io.json[key].isNull() || eachNumber(io.json[key], [&](std::int32_t number) {
                   if (itemsIn(count, std::size(fields)) < std::size(fields)) fields[count++] = number;
               });
    };
    const auto bits = [&](const char* key, std::uint32_t& mask) {
        return io.json[key].isNull() || eachNumber(io.json[key], [&](std::int32_t number) {
                   if (number >= 0 && number < 32) mask |= 1U << number;
               });
    };
    io.as("Chn", r.nChannel, channelFromOne);
    const bool all = numbers("Size", r.nSizes, r.nSizeNum) && numbers("FPS", r.nFPS, r.nFPSNum) &&
                     numbers("Quality", r.nQualities, r.nQualityNum) && bits("Mode", r.dwModeMask) &&
                     bits("Format", r.dwFormatMask);
    if (!all) r = {};
    return all;
};

constexpr auto watermark = [](auto& io, auto& r) {
    io.as("Chn", r.nChannel, channelFromOne);
    io.num("En", r.nEnable);
    io.num("Stream", r.nStream);
    io.num("Key", r.nKey);
    io.text("String", r.szString);
};

constexpr Both corners{ArrayReader<std::int32_t, 4, Misfit::reads, Longer::fits>{}, PacketIntArray4};
constexpr Both tracking{[](json::Value value, std::uint8_t& mode) {
                            mode = value.isBool() ? value.flag() : value.i32() == 2 ? 2 : 0;
                        },
                        [](json::Builder to, const std::uint8_t& mode) {
                            if (mode == 2)
                                to = std::int32_t{mode};
                            else
                                to = mode != 0;
                        }};
constexpr auto regionsOfInterest = [](auto& io, auto& r) {
    io.list("Regions", r.nRegions, r.nRegionNum, corners);
    byte(io, "Quality", r.byQuality);
    io.flag("Main", r.bMain);
    io.flag("Extra1", r.bExtra1);
    io.flag("Extra2", r.bExtra2);
    io.flag("Extra3", r.bExtra3);
    io.flag("Snapshot", r.bSnapshot);
    io.as("DynamicTrack", r.emDynamicTrack, tracking);
    io.num("DynamicDelayTime", r.nDynamicDelayTime);
};

constexpr Reading byOwnName{.result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"EncodePlan",
     codec<CFG_ENCODE_PLAN>(plan),
     {.result = Result::notFalse,
      .noTable = NoTable::noRecord,
      .records = Records::perItem,
      .types = anArray,
      .otherType = NoTable::noRecord},
     rootOf(Root::array),
     parseRecords,
     packPlans},
    {"CompressPlay",
     codec<CFG_COMPRESS_PLAY>(compressedPlayback),
     {.clear = Clear::nothing, .records = Records::perItem, .otherType = NoTable::passedOver},
     {.root = Root::perSize}},
    {"EncodeAdapt",
     codec<CFG_ENCODE_ADAPT>(adaptation),
     {.clear = Clear::nothing, .records = Records::perItem},
     rootOf(Root::perSize)},
    {"SmartEncode",
     codec<CFG_SMART_ENCODE>(smartEncoding),
     {.clear = Clear::members, .records = Records::perItem},
     rootOf(Root::perSize)},
    {"EncodeEncrypt",
     codec<CFG_ENCODE_ENCRYPT_INFO>(encryptions),
     {.clear = Clear::members, .result = Result::notFalse}},
    {"NvrEncrypt",
     codec<CFG_NVR_ENCRYPT_INFO>(recorders),
     {.clear = Clear::members,
      .noTable = NoTable::passedOver,
      .records = Records::lists,
      .allOrNone = true,
      .otherType = NoTable::noRecord},
     {.root = Root::perRecord},
     parseRecords,
     packRecorders},
    {"SnapInfo", readOnly<CFG_SNAP_INFO>(snapshots), byOwnName},
    {"WaterMark", codec<CFG_WATERMARK_INFO>(watermark), byOwnName, {.underOwnName = true}},
    {"VideoEncodeROI",
     codec<CFG_VIDEO_ENCODE_ROI>(regionsOfInterest),
     {.result = Result::notFalse, .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family streamSettingsTables = {rows};

} // namespace devcodec::config
