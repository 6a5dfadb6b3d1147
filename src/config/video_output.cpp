// Video outputs and inputs, their titles, and when they record.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/layouts.h"
#include "protocol/names/device_words.h"
#include "protocol/names/split_words.h"
#include "utils/log.h"

#include <devcodec/config/video_output.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_VIDEO_OUT_INFO> = versions::videoOut;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_CHANNEL_TITLE_INFO> = versions::channelTitle;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_RECORD_MODE_INFO> = versions::recordMode;
template <>
inline constexpr bool versions::hasOneVersion<CFG_RECORD_DOWNLOAD_SPEED_INFO> = true;

namespace config {

namespace {

// A format that the library doesn't know reads as -1.
constexpr std::string_view formatNames[] = {"Auto", "TV", "VGA", "DVI", "HDMI", "SPOT"};
constexpr Both format{
    [](json::Value word, std::int32_t& code) { code = FindTextIndex(word, formatNames, -1); },
    [](json::Builder to, const std::int32_t& code) { to = wordOf(code, formatNames); }};
constexpr std::string_view scanFormatNames[] = {"PROGRESSIVE", "INTERLACE"};

constexpr auto output = [](auto& io, auto& r) {
    io.as("Margin", r.nMargin, fourNumbers);
    io.inside("Color", [&](auto& color) {
        color.num("Brightness", r.nBrightness);
        color.num("Contrast", r.nContrast);
        color.num("Saturation", r.nSaturation);
        color.num("Hue", r.nHue);
    });
    io.inside("Mode", [&](auto& mode) {
        mode.num("Width", r.nWidth);
        mode.num("Height", r.nHeight);
        mode.num("BPP", r.nBPP);
        mode.as("Format", r.emFormat, format);
        mode.num("RefreshRate", r.nRefreshRate);
        mode.word("ScanFormat", r.emScanFormat, scanFormatNames, {.bothWays = true});
    });
    io.flag("IQIMode", r.bIQIMode);
};

constexpr auto channelTitle = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.num("SerialNo", r.nSerialNo);
};
constexpr auto outputTitle = [](auto& io, auto& r) { io.text("Name", r.szName); };

constexpr auto recordMode = [](auto& io, auto& r) {
    io.num("Mode", r.nMode);
    io.num("ModeExtra1", r.nModeExtra1);
    io.num("ModeExtra2", r.nModeExtra2);
};

// A list of speeds, or the only one.
constexpr auto downloadSpeeds = []<class Io>(Io& io, auto& r) -> bool {
    const bool limited = Io::reading || r.nMaxSpeedNum > 0;
    const auto speeds = callers(r.pnSpeed, limited ? r.nMaxSpeedNum : r.nSpeedNum);
    if constexpr (Io::reading) {
        if (!r.pnSpeed) log::error()("The record has no array for the download speeds");
        if (!r.pnSpeed || !(io.json.isArray() || io.json.isSigned())) return false;
        if (io.json.isArray()) {
            io.nums(self, speeds, r.nSpeedNum);
            r.nSpeedNum = static_cast<std::uint32_t>(io.json.size()); // tells whether there was room
        } else {
            if (!speeds.empty()) speeds[0] = io.json;
            r.nSpeedNum = 1;
        }
    } else {
        if (r.nSpeedNum > 0 && !r.pnSpeed) return false;
        if (r.nSpeedNum == 1 && !speeds.empty())
            io.num(self, speeds[0]);
        else
            io.nums(self, speeds, r.nSpeedNum);
    }
    return true;
};

constexpr auto snapshotSchedule = [](auto& io, auto& r) { io.as("TimeSection", r, weekSchedule); };

constexpr std::string_view registerWayNames[] = {"StandardSIP3261", "PasswordDoubleCertificate",
                                                 "DigitalDoubleCertificate"};
constexpr auto input = [](auto& io, auto& r) {
    io.text("Type", r.szType);
    io.text("ID", r.szID);
    io.text("Name", r.szName);
    io.text("Manufacturer", r.szManufacturer);
    io.text("Model", r.szModel);
    io.text("Address", r.szAddress);
    io.text("CivilCode", r.szCivilCode);
    io.text("Owner", r.szOwner);
    io.as("Parental", r.nParental, numberedFlag);
    io.as("Enable", r.bEnable, numberedFlag);
    io.word("RegisterWay", r.emRegisterWay, registerWayNames);
    io.as("Secrecy", r.nSecrecy, numberedFlag);
    io.inside("UpperDevice", [&](auto& upper) {
        upper.text("Device", r.szUpperDevice);
        upper.num("OutputChannel", r.nUpperOutputChannel);
    });
    io.text("RemoteName", r.szRemoteName);
    io.word("SignalType", r.emSignalType, VideoSignalTypeNames, {.empty = Empty::left});
    io.word("LineType", r.emLineType, CableTypeNames, {.empty = Empty::left});
};

// Tables of one record a channel or output; other types hold none, or are refused.
constexpr Reading perChannel = tableOver(Records::perItem);
constexpr Reading orNone{.clear = Clear::members,
                         .noTable = NoTable::noRecord,
                         .records = Records::perItem,
                         .otherType = NoTable::noRecord};

constexpr Configuration rows[] = {
    {"VideoOut",
     codec<CFG_VIDEO_OUT_INFO>(output),
     {.clear = Clear::members, .records = Records::perItem},
     rootOf(Root::perRecord)},
    {"ChannelTitle", codec<CFG_CHANNEL_TITLE_INFO>(channelTitle), perChannel, rootOf(Root::perSize)},
    {"VideoOutputTitle", codec<CFG_VIDEO_OUTPUT_TITLE>(outputTitle), orNone, rootOf(Root::perSize)},
    {"RecordMode", codec<CFG_RECORD_MODE_INFO>(recordMode), perChannel, rootOf(Root::perSize)},
    {"RecordDownloadSpeed",
     codec<CFG_RECORD_DOWNLOAD_SPEED_INFO>(downloadSpeeds),
     {.clear = Clear::members},
     rootOf(Root::one)},
    {"Snap",
     codec<WeekSchedule>(snapshotSchedule),
     {.clear = Clear::members, .noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
    {"VideoIn", codec<CFG_VIDEO_IN_INFO>(input), orNone, rootOf(Root::perRecord)},
};

} // namespace

extern const Family videoOutputTables = {rows};

} // namespace config

} // namespace devcodec
