// The image options of a camera.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/video_input.h>

namespace devcodec::config {

namespace {

constexpr std::string_view signalFormatNames[] = {"Inside", "BT656", "720p", "1080p", "1080i", "1080sF"};
constexpr std::string_view whiteBalanceNames[] = {"Disable",
                                                  "Auto",
                                                  "Custom",
                                                  "Sunny",
                                                  "Cloudy",
                                                  "Home",
                                                  "Office",
                                                  "Night",
                                                  "HighColorTemperature",
                                                  "LowColorTemperature",
                                                  "AutoColorTemperature",
                                                  "CustomColorTemperature",
                                                  "Indoor",
                                                  "Outdoor",
                                                  "ATW",
                                                  "Manual",
                                                  "AutoOutdoor",
                                                  "SodiumAuto",
                                                  "Sodium",
                                                  "Track",
                                                  "AutoTrack",
                                                  "ManualDatum",
                                                  "PartWhiteBalance",
                                                  "Natural",
                                                  "StreetLamp"};
constexpr Wording elseFirst{.bothWays = true};

constexpr auto exposure = [](auto& io, auto& r) {
    byte(io, "ExposureSpeed", r.byExposureSpeed);
    io.num("ExposureValue1", r.fExposureValue1);
    io.num("ExposureValue2", r.fExposureValue2);
    io.flag("GainAuto", r.bGainAuto);
    byte(io, "Gain", r.byGain);
    byte(io, "GainRed", r.byGainRed);
    byte(io, "GainBlue", r.byGainBlue);
    byte(io, "GainGreen", r.byGainGreen);
    io.word("WhiteBalance", r.byWhiteBalance, whiteBalanceNames, elseFirst);
};

// What the options of the day, the night and the normal setting have in common.
constexpr auto image = [](auto& io, auto& r) {
    exposure(io, r);
    byte(io, "ExposureMode", r.byExposureMode);
    byte(io, "GainMin", r.byGainMin);
    byte(io, "GainMax", r.byGainMax);
    io.flag("IrisAuto", r.bIrisAuto);
    io.num("ExternalSyncPhase", r.fExternalSyncPhase);
    byte(io, "AntiFlicker", r.byAntiFlicker);
    byte(io, "Backlight", r.byBacklight);
    io.as("BacklightRegion", r.nBacklightRegion, fourNumbers);
    byte(io, "GlareInhibition", r.byGlareInhibition);
    byte(io, "WideDynamicRange", r.byWideDynamicRange);
    byte(io, "DayNightColor", r.byDayNightColor);
    byte(io, "FocusMode", r.byFocusMode);
    byte(io, "Rotate90", r.byRotate90);
    io.flag("Mirror", r.bMirror);
    io.flag("Flip", r.bFlip);
};

constexpr auto night = [](auto& io, auto& r) {
    image(io, r);
    byte(io, "Profile", r.byProfile);
    byte(io, "BrightnessThreshold", r.byBrightnessThreshold);
    byte(io, "SunriseHour", r.bySunriseHour);
    byte(io, "SunriseMinute", r.bySunriseMinute);
    byte(io, "SunriseSecond", r.bySunriseSecond);
    byte(io, "SunsetHour", r.bySunsetHour);
    byte(io, "SunsetMinute", r.bySunsetMinute);
    byte(io, "SunsetSecond", r.bySunsetSecond);
};

constexpr auto flashControl = [](auto& io, auto& r) {
    byte(io, "Mode", r.byMode);
    byte(io, "Value", r.byValue);
    byte(io, "Pole", r.byPole);
    byte(io, "PreValue", r.byPreValue);
    byte(io, "DutyCycle", r.byDutyCycle);
    byte(io, "FrequencyMultiple", r.byFrequencyMultiple);
};

constexpr auto snapshot = [](auto& io, auto& r) {
    exposure(io, r);
    byte(io, "ColorTemperatureLevel", r.byColorTemperatureLevel);
};

constexpr auto fishEye = [](auto& io, auto& r) {
    io.nums("Center", r.nCenter);
    io.num("Radius", r.nRadius);
    io.num("Direction", r.fDirection);
    io.num("PlaceHolder", r.byPlaceHolder);
    io.word("CalibrateMode", r.byCalibrateMode, FishEyeCalibrateModeNames);
};

constexpr auto channelOptions = []<class Io>(Io& io, auto& r) {
    image(io, r);
    byte(io, "ColorTemperatureLevel", r.byColorTemperatureLevel);
    byte(io, "DoubleExposure", r.byDoubleExposure);
    byte(io, "ExternalSync", r.byExternalSync);
    io.flag("InfraRed", r.bInfraRed);
    io.word("SignalFormat", r.bySignalFormat, signalFormatNames, elseFirst);

    io.object("NightOptions", r.stuNightOptions, night);
    io.inside("NightOptions", [&](auto& options) { byte(options, "SwitchMode", r.bySwitchMode); });
    if constexpr (Io::reading) r.stuNightOptions.bySwitchMode = r.bySwitchMode;
    io.object("NormalOptions", r.stuNormalOptions, image);
    if (Io::reading || r.stuFlashControl.byMode <= 2)
        io.object("FlashControl", r.stuFlashControl, flashControl);
    io.object("Snapshot", r.stuSnapshot, snapshot);
    io.object("FishEye", r.stuFishEye, fishEye);
};

constexpr Configuration rows[] = {
    {"VideoInOptions",
     codec<CFG_VIDEOIN_OPTIONS_INFO>(channelOptions),
     {.result = Result::notFalse, .noTable = NoTable::noRecord, .records = Records::perItem},
     {.root = Root::perRecord}},
};

} // namespace

extern const Family videoInputTables = {rows};

} // namespace devcodec::config
