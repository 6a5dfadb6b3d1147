#include "support.h"

#include <devcodec/config/ptz_caps.h>

using namespace devcodec::test;
using testing::Each;
using testing::ElementsAre;

namespace {

using Caps = CFG_PTZ_PROTOCOL_CAPS_INFO;

std::unique_ptr<Caps> caps(const std::string& caps) {
    auto r = record<Caps>();
    std::memset(r.get(), 'x', sizeof *r);
    std::uint32_t returned = 0;
    const std::string text = R"({"result": true, "params": {"caps": )" + caps + "}}";
    EXPECT_EQ(CLIENT_ParseData("ptz.getCurrentProtocolCaps", text.c_str(), r.get(), sizeof *r, &returned), 1);
    EXPECT_EQ(returned, sizeof *r);
    return r;
}

// Every switch alone sets its own field, and no other.
TEST(PtzCaps, SwitchesHaveFieldsOfTheirOwn) {
    const std::pair<const char*, std::int32_t Caps::*> switches[] = {
        {"Pan", &Caps::bPan},
        {"Tile", &Caps::bTile},
        {"Zoom", &Caps::bZoom},
        {"Iris", &Caps::bIris},
        {"Focus", &Caps::bFocus},
        {"Preset", &Caps::bPreset},
        {"RemovePreset", &Caps::bRemovePreset},
        {"Tour", &Caps::bTour},
        {"RemoveTour", &Caps::bRemoveTour},
        {"Pattern", &Caps::bPattern},
        {"AutoPan", &Caps::bAutoPan},
        {"AutoScan", &Caps::bAutoScan},
        {"Aux", &Caps::bAux},
        {"Alarm", &Caps::bAlarm},
        {"Wiper", &Caps::bWiper},
        {"Flip", &Caps::bFlip},
        {"Menu", &Caps::bMenu},
        {"Reset", &Caps::bReset},
        {"GetStatus", &Caps::bGetStatus},
        {"SupportLimit", &Caps::bSupportLimit},
        {"PtzDevice", &Caps::bPtzDevice},
        {"SupportPresetTimeSection", &Caps::bSupportPresetTimeSection},
        {"SupportPtzPatternOSD", &Caps::bSupportPtzPatternOSD},
        {"SupportPtzRS485DetectOSD", &Caps::bSupportPtzRS485DetectOSD},
        {"SupportPTZCoordinates", &Caps::bSupportPTZCoordinates},
        {"SupportPTZZoom", &Caps::bSupportPTZZoom},
        {"DirectionDisplay", &Caps::bDirectionDisplay},
        {"SupportEptzLink", &Caps::bSupportEptzLink},
    };
    for (const auto& [name, field] : switches) {
        const auto r = caps(R"({"Move": [], ")" + std::string(name) + R"(": true})");
        EXPECT_EQ((*r).*field, 1) << name;
        (*r).*field = 0;
        EXPECT_THAT(std::string(reinterpret_cast<const char*>(r.get()), sizeof *r), Each('\0')) << name;
    }
}

TEST(PtzCaps, LimitsThatDoNotFitAreZero) {
    const auto r =
        caps(R"({"CamAddrMin": 1, "CamAddrMax": 255, "PresetMax": 70000, "TourMax": -1, "AuxMax": 65535,
        "Interval": 4000000000, "AlarmLen": 5000000000, "ZoomMin": -1, "ZoomMax": 3000000000,
        "AutoAreaScan": {"Support": true, "ScanNum": 65536}})");
    EXPECT_THAT(
        (std::array{r->wCamAddrMin, r->wCamAddrMax, r->wPresetMax, r->wTourMax, r->wAuxMax, r->wScanNum}),
        ElementsAre(1, 255, 0, 0, 65535, 0));
    EXPECT_THAT((std::array{r->dwInterval, r->dwAlarmLen}), ElementsAre(4000000000U, 0U));
    EXPECT_THAT((std::array{r->nZoomMin, r->nZoomMax, r->bAutoAreaScan}), ElementsAre(-1, 0, 1));
}

TEST(PtzCaps, MovesAreListedByName) {
    const auto moves = [](const char* text) {
        const auto r = caps(text);
        return std::array{r->bMoveAbsolutely, r->bMoveDirectly, r->bMoveRelatively};
    };
    EXPECT_THAT(moves("{}"), ElementsAre(1, 1, 1));
    EXPECT_THAT(moves(R"({"Move": []})"), ElementsAre(0, 0, 0));
    EXPECT_THAT(moves(R"({"Move": "Directly"})"), ElementsAre(0, 0, 0));
    EXPECT_THAT(moves(R"({"Move": ["Relatively", 5, "Absolutely"]})"), ElementsAre(1, 0, 1));

    const auto r = caps(R"({"MoveAbsolutely": {"PTZ": ["Zoom", "pan"], "Type": ["Real"]},
        "MoveContinuously": {"PtzSupport": ["Pan", "Tile"], "Type": ["Extra"]},
        "UnSupportDirections": ["RIGHTDOWN", "up", "UP"],
        "PtzMotionRange": {"HorizontalAngle": [0, 355, 10], "VerticalAngle": [-20, 90]}})");
    const auto& absolute = r->stuMoveAbsolutely;
    EXPECT_THAT((std::array{absolute.bSupportPan, absolute.bSupportTile, absolute.bSupportZoom,
                            absolute.bTypeNormal, absolute.bTypeReal}),
                ElementsAre(0, 0, 1, 0, 1));
    const auto& continuous = r->stuMoveContinuously;
    EXPECT_THAT((std::array{continuous.bSupport, continuous.bSupportPan, continuous.bSupportTile,
                            continuous.bSupportZoom, continuous.bTypeNormal, continuous.bTypeExtra}),
                ElementsAre(1, 1, 1, 0, 0, 1));
    EXPECT_EQ(r->nUnSupportDirectionNum, 3U);
    EXPECT_THAT(
        (std::array{r->emUnSupportDirections[0], r->emUnSupportDirections[1], r->emUnSupportDirections[2]}),
        ElementsAre(8, 0, 1));
    EXPECT_THAT(r->nHorizontalAngle, ElementsAre(0, 0)) << "no pair";
    EXPECT_THAT(r->nVerticalAngle, ElementsAre(-20, 90));
}

TEST(PtzCaps, ReadEquipment) {
    const auto r = caps(R"({"Name": "Pr\u00f6t", "Auxs": ["Light", null, "Wiper"],
        "SupportViewRangeType": ["ElectronicCompass"], "SupportFocusMode": ["Plate", "Face", "car"],
        "PrivacyMasking": {"Support": true, "SetColorSupport": true, "SupportType": ["Polygon", "Rect", "Circle"],
            "SetMosaicSupport": true, "SetColorIndependent": true, "SupportMosaicType": [8, 16]},
        "SDMeasureDistance": {"OsdEnable": false, "DisplayDurationRange": [10, 20]},
        "PtzFan": {"Support": true, "ClearFog": {"Support": true}, "FanPower": {"Support": true}},
        "WindowHeater": {"Support": true, "ManualControlPeriod": [1, 2], "ManualDefaultPeriod": 3, "IsOpposeLight": true},
        "PtzHeater": {"Support": true, "SupportAutoClose": true, "SupportTypes": ["Auto", "Manual"], "Mode": ["m"],
            "SupportManualControl": true, "ManualControlPeriod": [4, 5],
            "HeaterTempRange": {"LowRange": [-30, -20], "HighRange": [6, 7]}},
        "PTZOneClickLock": {"Support": true, "IsOpposeIntelliPtzPreset": true}, "PTZShake": {"Support": true},
        "PtzFunctionMenu": {"SupportOSDMenu": true},
        "RainBrushControl": {"Support": true, "BrushNumber": 2, "RainBrushPeriod": 4000000000}})");
    EXPECT_STREQ(r->szAuxs[0], "Light");
    EXPECT_STREQ(r->szAuxs[2], "") << "the names end at the missing one";
    EXPECT_THAT((std::array{r->dwViewRangeTypeMask, r->dwFocusModeMask, r->dwRainBrushPeriod}),
                ElementsAre(1U, 0b1010U, 4000000000U));
    EXPECT_THAT((std::array{r->bSupportViewRangeType, r->bOneClickLock, r->bIsOpposeIntelliPtzPreset,
                            r->bPTZShake, r->bSupportOSDMenu, r->bRainBrushControl, r->nBrushNumber}),
                ElementsAre(1, 1, 1, 1, 1, 1, 2));

    const auto& masking = r->stuPrivacyMasking;
    EXPECT_THAT((std::array{masking.bSupport, masking.bSetColorSupport, masking.bSupportTypeValid,
                            masking.bSetMosaicSupport, masking.bSetColorIndependent,
                            masking.bSupportMosaicTypeValid}),
                Each(1));
    EXPECT_EQ(masking.nSupportTypeNum, 3U);
    EXPECT_THAT(masking.emSupportTypes, ElementsAre(2, 1, 0, 0, 0, 0, 0, 0));
    EXPECT_EQ(masking.nSupportMosaicTypeNum, 2U);
    EXPECT_EQ(masking.nSupportMosaicTypes[1], 16);

    EXPECT_THAT((std::array{r->stuMeasureDistance.bSupport, r->stuMeasureDistance.bOsdEnable}),
                ElementsAre(1, 0));
    EXPECT_THAT(r->stuMeasureDistance.nDisplayDurationRange, ElementsAre(10, 20));
    EXPECT_THAT((std::array{r->stuPtzFan.bSupport, r->stuPtzFan.bClearFog, r->stuPtzFan.bFanPower}), Each(1));
    const auto& window = r->stuWindowHeater;
    EXPECT_THAT((std::array{window.bSupport, window.nManualControlPeriod[0], window.nManualControlPeriod[1],
                            window.nManualDefaultPeriod, window.bIsOpposeLight}),
                ElementsAre(1, 1, 2, 3, 1));
    const auto& heater = r->stuPtzHeater;
    EXPECT_THAT((std::array{heater.bSupport, heater.bSupportAutoClose, heater.nSupportTypeNum,
                            heater.nModeNum, heater.bSupportManualControl, heater.nManualControlPeriod[0],
                            heater.nManualControlPeriod[1], heater.nLowRange[0], heater.nLowRange[1],
                            heater.nHighRange[0], heater.nHighRange[1]}),
                ElementsAre(1, 1, 2, 1, 1, 4, 5, -30, -20, 6, 7));
    EXPECT_STREQ(heater.szSupportTypes[1], "Manual");
    EXPECT_STREQ(heater.szModes[0], "m");
}

TEST(PtzCaps, MayBeMissing) {
    const auto r = caps("null");
    EXPECT_EQ(r->bMoveDirectly, 0);
    EXPECT_EQ(CLIENT_ParseData("ptz.getCurrentProtocolCaps", R"({"params": {"caps": {}}})", r.get(),
                               sizeof *r, nullptr),
              0);
    EXPECT_EQ(CLIENT_ParseData("ptz.getCurrentProtocolCaps", R"({"result": true})", r.get(), sizeof *r - 1,
                               nullptr),
              0);
}

} // namespace
