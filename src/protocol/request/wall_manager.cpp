#include "protocol/request/wall_manager.h"

#include "protocol/names/split_mode.h"

namespace devcodec {

namespace {

constexpr std::string_view patternNames[] = {"", "Row", "Column"};
constexpr std::string_view subtitleModeNames[] = {"", "Horizontal", "Vertical"};
constexpr std::string_view rollModeNames[] = {"", "L2R", "R2L", "T2B", "B2T"};
constexpr std::string_view fontNames[] = {"", "simSun", "simHei"};
constexpr std::string_view textAlignNames[] = {"", "Left", "Center", "Right"};
constexpr std::string_view osdTypeNames[] = {"", "TextOSD", "TimeOSD"};
constexpr std::string_view formatNames[] = {"", "jpg", "bmp"};

constexpr auto support = [](auto& io, const char* key, auto& flag) {
    io.inside(key, [&](auto& feature) { feature.flag("Support", flag); });
};

constexpr auto timeOsd = [](auto& io, auto& r) {
    io.num("MaxNum", r.nMaxNum);
    io.words("Pattern", r.emPatterns, r.nPatternNum, patternNames);
    support(io, "LineSpace", r.bLineSpace);
    support(io, "SubtitleCrossScreen", r.bSubtitleCrossScreen);
    io.inside("SubtitleCrossScreen", [&](auto& subtitle) {
        subtitle.words("Mode", r.emSubtitleModes, r.nSubtitleModeNum, subtitleModeNames);
    });
};
constexpr auto textOsd = [](auto& io, auto& r) {
    io.num("MaxNum", r.nMaxNum);
    io.num("MaxContentSize", r.nMaxContentSize);
    support(io, "LineSpace", r.bLineSpace);
    io.words("Pattern", r.emPatterns, r.nPatternNum, patternNames);
    io.words("RollMode", r.emRollModes, r.nRollModeNum, rollModeNames);
    io.flag("SupportScrolling", r.bSupportScrolling);
    io.num("RollOSDMaxNum", r.nRollOSDMaxNum);
};
constexpr auto font = [](auto& io, auto& r) {
    io.words("Default", r.emDefaults, r.nDefaultNum, fontNames);
    io.nums("AlphaRange", r.nAlphaRange);
    io.flag("SupportUpload", r.bSupportUpload);
    io.num("FileUploadSizeLimit", r.nFileUploadSizeLimit);
};
constexpr auto osd = [](auto& io, auto& r) {
    io.object("TimeOSD", r.stuTimeOSD, timeOsd);
    io.object("TextOSD", r.stuTextOSD, textOsd);
    io.object("Font", r.stuFont, font);
    io.words("TextAlign", r.emTextAligns, r.nTextAlignNum, textAlignNames);
    io.num("MaxNum", r.nMaxNum);
    io.words("Type", r.emTypes, r.nTypeNum, osdTypeNames);
};
constexpr auto background = [](auto& io, auto& r) {
    io.words("Format", r.emFormats, r.nFormatNum, formatNames);
    io.text("QueryFilePath", r.szQueryFilePath);
    io.num("UpperLimit", r.nUpperLimit);
    io.flag("SupportAsyncUpload", r.bSupportAsyncUpload);
    io.text("UploadFilePath", r.szUploadFilePath);
    io.text("DeleteFilePath", r.szDeleteFilePath);
    io.num("FileUploadSizeLimit", r.nFileUploadSizeLimit);
};
constexpr auto videoOutput = [](auto& io, auto& r) {
    io.num("MinWinWidth", r.nMinWinWidth);
    io.num("MinWinHeight", r.nMinWinHeight);
    io.num("WinAlignX", r.nWinAlignX);
    io.num("WinAlignY", r.nWinAlignY);
    io.num("WinAlignWidth", r.nWinAlignWidth);
    io.num("WinAlignHeight", r.nWinAlignHeight);
    io.inside("WinMirrorCaps", [&](auto& mirror) {
        mirror.flag("Support", r.stuMirror.bSupport);
        mirror.nums("MirrorModes", r.stuMirror.nModes, r.stuMirror.nModeNum);
    });
    io.inside("WinFillCaps", [&](auto& fill) {
        fill.flag("Support", r.stuFill.bSupport);
        fill.nums("FillModes", r.stuFill.nModes, r.stuFill.nModeNum);
    });
};
constexpr auto managerCaps = [](auto& io, auto& r) {
    io.num("MonitorWallCount", r.nMonitorWallCount);
    io.flag("SupportPostil", r.bSupportPostil);
    io.flag("SupportMeetingMode", r.bSupportMeetingMode);
    io.flag("SupportCrossDevice", r.bSupportCrossDevice);
    io.object("OSDCaps", r.stuOSD, osd);
    io.object("BackgroundCaps", r.stuBackground, background);
    support(io, "RedundantCaps", r.bSupportRedundancy);
    io.object("VOCaps", r.stuVideoOutput, videoOutput);
    io.flag("Support8192Coordinate", r.bSupport8192Coordinate);
    io.flag("SupportPhysicalCoordinate", r.bSupportPhysicalCoordinate);
};

} // namespace

void CReqMonitorWallManagerGetEnable::read(json::Value params) {
    walls.clear();
    for (int i = 0; i < params["names"].size(); ++i)
        walls.push_back({params["names"][i].text(), params["enable"][i].flag()});
}

void CReqMonitorWallManagerSetEnable::write(json::Builder params) const {
    for (std::size_t i = 0; i < walls.size(); ++i) {
        params["names"][i].text(walls[i].name);
        params["enable"][i] = walls[i].enable;
    }
}

void CReqMonitorWallManagerGetCompositeCaps::write(json::Builder params) const {
    Writer(params).nums("channels", channels);
    params["layout"].text(std::to_string(layout[0]) + 'x' + std::to_string(layout[1]));
}

void CReqMonitorWallManagerGetCompositeCaps::read(json::Value params) {
    versions::clear(caps);
    const json::Value from = params["caps"];
    caps.nMaxFreeWindow = from["MaxFreeWindow"];
    for (const json::Value mode : from["Modes"])
        if (caps.nModeNum < std::size(caps.nModes))
            caps.nModes[caps.nModeNum++] = SplitModeFromText(mode.str());
}

void CReqMonitorWallManagerGetCaps::read(json::Value params) {
    readRecord(params["caps"], caps, managerCaps);
}

} // namespace devcodec
