// The image of a camera: exposure, backlight, metering, defogging, colours, flashes, and what it can do.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/layouts.h"
#include "protocol/convert/linkage.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/image.h>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_VIDEO_COLOR_INFO> = versions::videoColor;

namespace config {

namespace {

constexpr auto exposure = [](auto& io, auto& r) {
    io.flag("SlowShutter", r.bSlowShutter, Flag::one);
    byte(io, "Mode", r.byMode);
    byte(io, "AntiFlicker", r.byAntiFlicker);
    byte(io, "Compensation", r.byCompensation);
    byte(io, "AutoGainMax", r.byAutoGainMax);
    byte(io, "Gain", r.byGain);
    byte(io, "SlowAutoExposure", r.bySlowAutoExposure);
    io.num("Speed", r.nSpeed);
    byte(io, "SlowSpeed", r.bySlowSpeed);
    byte(io, "Iris", r.byIris);
    byte(io, "Backlight", r.byBacklight);
    byte(io, "WideDynamicRange", r.byWideDynamicRange);
    byte(io, "WideDynamicRangeMode", r.byWideDynamicRangeMode);
    byte(io, "GlareInhibition", r.byGlareInhibition);
    byte(io, "DoubleExposure", r.byDoubleExposure);
    io.num("RecoveryTime", r.nRecoveryTime);
    io.num("Value1", r.fValue1);
    io.num("Value2", r.fValue2);
    io.as("BacklightRegion", r.nBacklightRegion, fourNumbers);
    byte(io, "IrisMin", r.byIrisMin);
    byte(io, "IrisMax", r.byIrisMax);
    byte(io, "GainMin", r.byGainMin);
    byte(io, "GainMax", r.byGainMax);
};
// What the device doesn't send stays in the caller's records.
constexpr auto exposures = []<class Io>(Io& io, auto& r) -> bool {
    const auto records = callers(r.pstuExposure, r.nMaxExposureNum);
    if (records.empty()) return false;
    if constexpr (Io::reading) {
        r.nRetExposureNum = static_cast<std::uint32_t>(io.json.size(records.size()));
        for (std::uint32_t i = 0; i < r.nRetExposureNum; ++i) {
            const Reader item(io.json[i]);
            exposure(item, records[i]);
        }
    } else {
        if (r.nRetExposureNum == 0 || r.nRetExposureNum > r.nMaxExposureNum) return false;
        io.list(self, records, r.nRetExposureNum, exposure);
    }
    return true;
};

constexpr std::string_view backlightModeNames[] = {"",   "Off", "Backlight", "GlareInhibition", "WideDynamic",
                                                   "SSA"};
constexpr std::string_view regionModeNames[] = {"", "Default", "Region"};
constexpr std::string_view intensityModeNames[] = {"", "Disable", "AutoIntensity", "ManualIntensity"};
constexpr std::string_view inhibitionModeNames[] = {"", "Default", "Fpga"};

// Of the settings only those of the chosen mode are written.
constexpr auto backlight = []<class Io>(Io& io, auto& r) {
    const auto chosen = [](std::int32_t mode, std::int32_t wanted) { return Io::reading || mode == wanted; };
    io.word("Mode", r.emMode, backlightModeNames);
    io.text("Name", r.szName, Empty::left);
    if (chosen(r.emMode, 2)) {
        io.word("BacklightMode", r.emBacklightMode, regionModeNames);
        if (chosen(r.emBacklightMode, 2)) io.nums("BacklightRegion", r.nBacklightRegion);
    }
    if (chosen(r.emMode, 3)) {
        io.num("GlareInhibition", r.nGlareInhibition);
        io.word("GlareInhibitionMode", r.emGlareInhibitionMode, inhibitionModeNames);
        io.num("GlareInSensitivity", r.nGlareInSensitivity);
        io.num("GainMinBLC", r.nGainMinBLC);
        io.num("GainMaxBLC", r.nGainMaxBLC);
        io.num("ExposureMinBLC", r.dbExposureMinBLC);
        io.num("ExposureMaxBLC", r.dbExposureMaxBLC);
    }
    if (chosen(r.emMode, 4)) {
        io.num("WideDynamicRange", r.nWideDynamicRange);
        io.num("WideDynamicRangeMode", r.nWideDynamicRangeMode);
    }
    if (chosen(r.emMode, 5)) {
        io.word("IntensityMode", r.emIntensityMode, intensityModeNames);
        if (chosen(r.emIntensityMode, 3)) io.num("Intensity", r.nIntensity);
    }
};
constexpr auto backlights = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r = {};
    io.list(self, r.stuItem, backlight);
};

constexpr std::string_view meteringNames[] = {"Average", "Partial"};
constexpr Both corners{ArrayReader<std::uint32_t, 4, Misfit::reads, Longer::fits>{}, PacketIntArray4};
constexpr auto metering = []<class Io>(Io& io, auto& r) {
    if (io.isSent("Mode"))
        io.word({"Mode", r.abMode}, r.emMode, meteringNames,
                {.anyCase = true, .unknown = 1, .bothWays = true});
    io.list({"Regions", r.abRegions}, r.nRegions, r.nRegionNum, corners);
    if constexpr (Io::reading) r.abRegions = r.nRegionNum > 0;
};
constexpr auto meterings = [](auto& io, auto& r) { io.list(self, r.stuMetering, r.nMeteringNum, metering); };

constexpr std::string_view defogModeNames[] = {"", "Off", "Auto", "Manul"};
constexpr std::string_view lightModeNames[] = {"", "Auto", "Manul"};
constexpr auto defog = [](auto& io, auto& r) {
    io.word("Mode", r.emMode, defogModeNames);
    io.num("Intensity", r.nIntensity);
    io.word("LightIntensityMode", r.emLightIntensityMode, lightModeNames);
    io.num("LightIntensityLevel", r.nLightIntensityLevel);
    io.flag("CamDefogEnable", r.bCamDefogEnable, Flag::number);
};
constexpr auto defogs = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r = {};
    io.list(self, r.stuItem, r.nItemNum, defog);
};

constexpr Words calibrateModes{FishEyeCalibrateModeNames, {.empty = Empty::left}};
constexpr Both calibrateModeName{
    [](std::string_view name, auto& position) {
        position.emCalibrateMode = static_cast<std::int32_t>(TextToEnum(name, FishEyeCalibrateModeNames));
    },
    [](const auto& position) { return EnumToText(position.emCalibrateMode, FishEyeCalibrateModeNames); }};
constexpr auto fishEyeWindow = [](auto& io, auto& r) {
    io.num("WinID", r.nWinID);
    io.num("X", r.nX);
    io.num("Y", r.nY);
    io.num("HorizontalAngle", r.nHorizontalAngle);
    io.num("VerticalAngle", r.nVerticalAngle);
};
constexpr auto fishEye = []<class Io>(Io& io, auto& r) {
    io.named("Position", r.stuPosition, r.nPositionNum, calibrateModeName, [](auto& position, auto& windows) {
        position.list(self, windows.stuWindow, windows.nWindowNum, fishEyeWindow);
    });
    if constexpr (Io::reading)
        if (!io.json["CalibrateMode"].isString()) return;
    io.word("CalibrateMode", r.emCalibrateMode, calibrateModes);
};

constexpr auto inputCaps = [](auto& io, auto& r) {
    io.num("MeteringRegionCount", r.nMeteringRegionCount);
    io.num("FishEye", r.nFishEye);
    io.num("ElectricFocus", r.nElectricFocus);
    io.num("ExposureMode", r.nExposureMode);
    io.num("WideDynamicRange", r.nWideDynamicRange);
    io.num("GlareInhibition", r.nGlareInhibition);
};

constexpr auto furtherInputCaps = [](auto& io, auto& r) {
    const auto support = [&](const char* key, std::int32_t& field) {
        io.inside(key, [&](auto& feature) { feature.flag("Support", field); });
    };
    support("Defog", r.bSupportDefog);
    support("ABFFunction", r.bSupportABFFunction);
    support("ImageStabilization", r.bSupportImageStabilization);
    support("KillShutLine", r.bSupportKillShutLine);
    support("VideoInFocus", r.bSupportVideoInFocus);
    support("LightingControl", r.bSupportLightingControl);
    io.inside("KillShutLine", [&](auto& line) {
        if (!line.isSent("Support")) return;
        line.num("MaxKillShutLine", r.nMaxKillShutLine);
        line.num("MinKillShutLine", r.nMinKillShutLine);
    });
    io.inside("VideoInColor", [&](auto& color) {
        color.as("Support", r.bSupportVideoInColor, ownFlag);
        if (!r.bSupportVideoInColor) return;
        color.as("Brightness", r.bSupportBrightness, ownFlag);
        color.as("Contrast", r.bSupportContrast, ownFlag);
        color.as("Saturation", r.bSupportSaturation, ownFlag);
        color.as("Hue", r.bSupportHue, ownFlag);
    });
    io.inside("LightingControl", [&](auto& lighting) {
        lighting.inside("LinkingDetail", [&](auto& linking) {
            linking.inside("FilckerLighting", [&](auto& flicker) {
                flicker.flag("Support", r.bSupportFilckerLighting);
                flicker.nums("FilckerIntevalTime", r.nFilckerIntevalTime, r.nFilckerIntevalTimeNum);
            });
            linking.inside("KeepLighting", [&](auto& keep) { keep.flag("Support", r.bSupportKeepLighting); });
            linking.nums("LightDurationRange", r.nLightDurationRange, r.nLightDurationRangeNum);
            linking.flag("NotSetLinkingTime", r.bNotSetLinkingTime);
            linking.flag("LightDurationAuto", r.bLightDurationAuto);
        });
    });
};

constexpr std::string_view focusStatusNames[] = {"Normal", "Autofocus"};
constexpr std::string_view resetResultNames[] = {"", "Success", "Failed"};
constexpr auto focusStatus = [](auto& io, auto& r) {
    io.num("AutofocusPeak", r.nAutofocusPeak);
    io.num("Focus", r.dbFocus);
    io.num("Zoom", r.dbZoom);
    io.word("Status", r.emStatus, focusStatusNames, {.anyCase = true});
    io.num("ZoomMotorSteps", r.nZoomMotorSteps);
    io.num("FocusMotorSteps", r.nFocusMotorSteps);
    io.word("ResetResult", r.emResetResult, resetResultNames);
    io.num("FocusMode", r.nFocusMode);
};

constexpr std::string_view styleNames[] = {"", "Gentle", "Standard", "Flamboyant"};
constexpr Both timeSectionSized{ParseTimeSectionEx, PacketTimeSectionEx};
constexpr auto colours = [](auto& io, auto& r) {
    io.as("TimeSection", r.stuTimeSection, timeSectionSized);
    io.num("Brightness", r.nBrightness);
    io.num("Contrast", r.nContrast);
    io.num("Saturation", r.nSaturation);
    io.num("Hue", r.nHue);
    io.num("Gamma", r.nGamma);
    io.num("ChromaSuppress", r.nChromaSuppress);
    io.word("Style", r.emStyle, styleNames);
};
constexpr auto coloursOfTheDay = [](auto& io, auto& r) {
    io.list(self, r.stuSection, r.nSectionNum, colours);
};

constexpr auto boundary = [](auto& io, auto& r) {
    io.num("Left", r.nLeft);
    io.num("Up", r.nUp);
    io.num("Right", r.nRight);
    io.num("Bottom", r.nBottom);
};

constexpr auto movedDetection = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("Sensitivity", r.nSensitivity);
    if (io.isSent("EventHandler")) io.object("EventHandler", r.stuEventHandler, linkage);
};

constexpr auto lamp = [](auto& io, auto& r) {
    byte(io, "Mode", r.byMode);
    byte(io, "Value", r.byValue);
    byte(io, "PreValue", r.byPreValue);
    byte(io, "Pole", r.byPole);
    byte(io, "DutyCycle", r.byDutyCycle);
    byte(io, "FrequencyMultiple", r.byFrequencyMultiple);
    io.num("StroboscopicMode", r.nStroboscopicMode);
    io.num("PreTime", r.nPreTime);
    io.num("PulseWidth", r.nPulseWidth);
    io.num("DelayTime", r.nDelayTime);
    io.num("Frequency", r.nFrequency);
    io.nums("Port", r.nPorts, r.nPortNum);
};
constexpr auto lamps = [](auto& io, auto& r) { io.list(self, r.stuLamps, r.nLampNum, lamp); };
// Without lamps the returned size is 0, too.
std::int32_t parseLamps(const Configuration& configuration, const char* text, void* output,
                        std::uint32_t size, std::uint32_t* returned) {
    const std::int32_t read = parseRecords(configuration, text, output, size, returned);
    const auto* info = static_cast<const CFG_STROBOSCOPIC_LAMP_INFO*>(output);
    if (read && returned && info->nLampNum == 0) *returned = 0;
    return read;
}

constexpr Reading anyResult{.result = Result::notFalse, .noTable = NoTable::emptyRecord};
constexpr Reading caps{.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord};
constexpr Reading perChannel{.clear = Clear::members,
                             .noTable = NoTable::passedOver,
                             .records = Records::lists,
                             .otherType = NoTable::noRecord};
constexpr Reading perChannelOrNone{.clear = Clear::members,
                                   .noTable = NoTable::passedOver,
                                   .records = Records::lists,
                                   .allOrNone = true,
                                   .otherType = NoTable::noRecord};

constexpr Configuration rows[] = {
    {"VideoInExposure", codec<CFG_VIDEOIN_EXPOSURE_LIST>(exposures), byMember(anyResult)},
    {"VideoInBacklight",
     codec<CFG_VIDEOIN_BACKLIGHT_INFO>(backlights),
     perChannel,
     {.root = Root::perRecord}},
    {"VideoInMetering", codec<CFG_VIDEOIN_METERING_INFO>(meterings), anyResult},
    {"VideoInDefog", codec<CFG_VIDEOIN_DEFOG_INFO>(defogs), perChannelOrNone, {.root = Root::perRecord}},
    {"FishEye",
     codec<CFG_FISHEYE_INFO>(fishEye),
     {.clear = Clear::nothing,
      .result = Result::notFalse,
      .noTable = NoTable::noRecord,
      .records = Records::perItem,
      .otherType = NoTable::noRecord},
     {.root = Root::perFilled}},
    {"devVideoInput.getCaps", readOnly<CFG_VIDEOIN_CAPS>(inputCaps), caps},
    {"devVideoInput.getCapsEx", readOnly<CFG_VIDEOIN_CAPS_EX>(furtherInputCaps), caps},
    {"devVideoInput.getFocusStatus", readOnly<CFG_VIDEOIN_FOCUS_STATUS>(focusStatus), {.source = "status"}},
    {"VideoColor", codec<CFG_VIDEO_COLOR_INFO>(coloursOfTheDay), perChannel, rootOf(Root::perSize)},
    {"VideoInBoundary",
     codec<CFG_VIDEO_IN_BOUNDARY>(boundary),
     {.noTable = NoTable::noRecord, .records = Records::perItem, .otherType = NoTable::noRecord},
     rootOf(Root::perSize)},
    {"MovedDetect",
     codec<CFG_MOVED_DETECT_INFO>(movedDetection),
     {.clear = Clear::first, .noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
    {"StroboscopicLamp",
     codec<CFG_STROBOSCOPIC_LAMP_INFO>(lamps),
     {.clear = Clear::nothing, .noTable = NoTable::passedOver},
     {},
     parseLamps},
};

} // namespace

extern const Family imageTables = {rows};

} // namespace config

} // namespace devcodec
