// What the protocol of a pan-tilt-zoom head can do.

#include "config/configuration.h"

#include <devcodec/config/ptz_caps.h>

#include <utility>

namespace devcodec::config {

namespace {

// Reads what the protocol in use can do from one reply into one record, and writes nothing. The
// work starts in caps, which hands the record to functions for plain flags, to moves for the kinds
// of motion and to limits for numeric bounds, then goes through the nested objects itself. Lists
// of words become flags with the help of lists, and bounds go through limit, which gives 0 for a
// number that doesn't fit. The row clears the record first, and the focus mask, which is built up
// bit by bit, depends on that.
constexpr std::string_view focusModeNames[] = {"Car", "Plate", "People", "Face"};
constexpr std::string_view maskTypeNames[] = {"", "Rect", "Polygon"};
constexpr std::string_view directionNames[] = {"",       "UP",      "DOWN",     "LEFT",     "RIGHT",
                                               "LEFTUP", "RIGHTUP", "LEFTDOWN", "RIGHTDOWN"};

// Compares whole words, and the first match ends the search. An empty list gives false.
bool lists(json::Value words, std::string_view word) {
    for (const json::Value item : words)
        if (item.str() == word) return true;
    return false;
}

// A limit that its field doesn't hold is 0: its low bits would be another one.
constexpr auto limit = [](const Reader& io, const char* key, auto& field) {
    // Taken as 64 bits so that the check sees the number before it is narrowed. In a 16-bit field
    // 65537 would turn into 1; here it becomes 0.
    const std::int64_t number = io.json[key].i64();
    // std::in_range compares by value whatever the signs, so -1 doesn't pass for a large number in
    // an unsigned field.
    field = std::in_range<std::remove_reference_t<decltype(field)>>(number)
                ? static_cast<std::remove_reference_t<decltype(field)>>(number)
                : 0;
};

constexpr auto masking = [](const Reader& io, CFG_PTZ_PRIVACY_MASKING_CAPS& r) {
    io.flag("Support", r.bSupport);
    io.flag("SetColorSupport", r.bSetColorSupport);
    io.words({"SupportType", r.bSupportTypeValid}, r.emSupportTypes, r.nSupportTypeNum, maskTypeNames);
    io.flag("SetMosaicSupport", r.bSetMosaicSupport);
    io.flag("SetColorIndependent", r.bSetColorIndependent);
    io.nums({"SupportMosaicType", r.bSupportMosaicTypeValid}, r.nSupportMosaicTypes, r.nSupportMosaicTypeNum);
};

constexpr auto distance = [](const Reader& io, CFG_PTZ_MEASURE_DISTANCE_CAPS& r) {
    // Must stand before the two flags. An object without "Support" counts as supported, one with
    // "Support" false does not, and without the object both are false.
    r.bSupport = r.bOsdEnable = io.json.present(); // unless the device says otherwise
    io.flag("Support", r.bSupport);
    io.flag("OsdEnable", r.bOsdEnable);
    io.nums("DisplayDurationRange", r.nDisplayDurationRange);
};

// Serves both kinds of motion, whose records share these three field names. The word looked for is
// "Tile"; "Tilt" would not match.
constexpr auto axes = [](json::Value words, auto& r) {
    r.bSupportPan = lists(words, "Pan");
    r.bSupportTile = lists(words, "Tile");
    r.bSupportZoom = lists(words, "Zoom");
};

constexpr auto moves = [](const Reader& io, CFG_PTZ_PROTOCOL_CAPS_INFO& r) {
    const json::Value move = io.json["Move"];
    // This covers a "Move" that is null. An empty list is an answer, and makes all three flags
    // false.
    const bool all = move.isNull(); // a device that doesn't tell them apart can do them all
    r.bMoveAbsolutely = all || lists(move, "Absolutely");
    r.bMoveDirectly = all || lists(move, "Directly");
    r.bMoveRelatively = all || lists(move, "Relatively");

    // The details are read apart from the flags above, so bMoveAbsolutely can be true while no
    // axis is set.
    const json::Value absolutely = io.json["MoveAbsolutely"];
    axes(absolutely["PTZ"], r.stuMoveAbsolutely);
    r.stuMoveAbsolutely.bTypeNormal = lists(absolutely["Type"], "Normal");
    r.stuMoveAbsolutely.bTypeReal = lists(absolutely["Type"], "Real");

    const json::Value continuously = io.json["MoveContinuously"];
    // The object's presence is the answer here; no "Support" key inside it is consulted.
    r.stuMoveContinuously.bSupport = continuously.present();
    // The axes are under "PtzSupport" here, but under "PTZ" for absolute moves.
    axes(continuously["PtzSupport"], r.stuMoveContinuously);
    r.stuMoveContinuously.bTypeNormal = lists(continuously["Type"], "Normal");
    r.stuMoveContinuously.bTypeExtra = lists(continuously["Type"], "Extra");

    io.words("UnSupportDirections", r.emUnSupportDirections, r.nUnSupportDirectionNum, directionNames);
    // The device nests the two angles in an object of their own, while the record has them beside
    // the other fields.
    io.inside("PtzMotionRange", [&](auto& range) {
        range.as("HorizontalAngle", r.nHorizontalAngle, intArray2);
        range.as("VerticalAngle", r.nVerticalAngle, intArray2);
    });
};

constexpr auto fan = [](const Reader& io, CFG_PTZ_FAN_CAPS& r) {
    io.flag("Support", r.bSupport);
    // "ClearFog" and "FanPower" are objects with a "Support" of their own, and that flag is what
    // the record keeps of them.
    r.bClearFog = io.json["ClearFog"]["Support"].flag();
    r.bFanPower = io.json["FanPower"]["Support"].flag();
};

constexpr auto windowHeater = [](const Reader& io, CFG_PTZ_WINDOW_HEATER_CAPS& r) {
    io.flag("Support", r.bSupport);
    io.nums("ManualControlPeriod", r.nManualControlPeriod);
    io.num("ManualDefaultPeriod", r.nManualDefaultPeriod);
    io.flag("IsOpposeLight", r.bIsOpposeLight);
};

constexpr auto heater = [](const Reader& io, CFG_PTZ_HEATER_CAPS& r) {
    io.flag("Support", r.bSupport);
    io.flag("SupportAutoClose", r.bSupportAutoClose);
    io.texts("SupportTypes", r.szSupportTypes, r.nSupportTypeNum);
    io.texts("Mode", r.szModes, r.nModeNum);
    io.flag("SupportManualControl", r.bSupportManualControl);
    io.nums("ManualControlPeriod", r.nManualControlPeriod);
    io.inside("HeaterTempRange", [&](auto& range) {
        range.nums("LowRange", r.nLowRange);
        range.nums("HighRange", r.nHighRange);
    });
};

// Each key sets a field of its own, so the order is free. A new ability needs one more line here,
// unless the device gives it as a list of words or a nested object.
constexpr auto functions = [](const Reader& io, CFG_PTZ_PROTOCOL_CAPS_INFO& r) {
    io.flag("Pan", r.bPan);
    io.flag("Tile", r.bTile);
    io.flag("Zoom", r.bZoom);
    io.flag("Iris", r.bIris);
    io.flag("Focus", r.bFocus);
    io.flag("Preset", r.bPreset);
    io.flag("RemovePreset", r.bRemovePreset);
    io.flag("Tour", r.bTour);
    io.flag("RemoveTour", r.bRemoveTour);
    io.flag("Pattern", r.bPattern);
    io.flag("AutoPan", r.bAutoPan);
    io.flag("AutoScan", r.bAutoScan);
    io.flag("Aux", r.bAux);
    io.flag("Alarm", r.bAlarm);
    io.flag("Wiper", r.bWiper);
    io.flag("Flip", r.bFlip);
    io.flag("Menu", r.bMenu);
    io.flag("Reset", r.bReset);
    io.flag("GetStatus", r.bGetStatus);
    io.flag("SupportLimit", r.bSupportLimit);
    io.flag("PtzDevice", r.bPtzDevice);
    io.flag("SupportPresetTimeSection", r.bSupportPresetTimeSection);
    io.flag("SupportPtzPatternOSD", r.bSupportPtzPatternOSD);
    io.flag("SupportPtzRS485DetectOSD", r.bSupportPtzRS485DetectOSD);
    io.flag("SupportPTZCoordinates", r.bSupportPTZCoordinates);
    io.flag("SupportPTZZoom", r.bSupportPTZZoom);
    io.flag("DirectionDisplay", r.bDirectionDisplay);
    io.flag("SupportEptzLink", r.bSupportEptzLink);
};

// The fields differ in width, and limit takes the range from the field it is given: 70000 becomes
// 0 in a 16-bit field and stays 70000 in a 32-bit one. A 0 can therefore also mean that the
// device's number was too large.
constexpr auto limits = [](const Reader& io, CFG_PTZ_PROTOCOL_CAPS_INFO& r) {
    limit(io, "CamAddrMin", r.wCamAddrMin);
    limit(io, "CamAddrMax", r.wCamAddrMax);
    limit(io, "MonAddrMin", r.wMonAddrMin);
    limit(io, "MonAddrMax", r.wMonAddrMax);
    limit(io, "PresetMin", r.wPresetMin);
    limit(io, "PresetMax", r.wPresetMax);
    limit(io, "TourMin", r.wTourMin);
    limit(io, "TourMax", r.wTourMax);
    limit(io, "PatternMin", r.wPatternMin);
    limit(io, "PatternMax", r.wPatternMax);
    limit(io, "TileSpeedMin", r.wTileSpeedMin);
    limit(io, "TileSpeedMax", r.wTileSpeedMax);
    limit(io, "PanSpeedMin", r.wPanSpeedMin);
    limit(io, "PanSpeedMax", r.wPanSpeedMax);
    limit(io, "AutoScanMin", r.wAutoScanMin);
    limit(io, "AutoScanMax", r.wAutoScanMax);
    limit(io, "AuxMin", r.wAuxMin);
    limit(io, "AuxMax", r.wAuxMax);
    limit(io, "ZoomMin", r.nZoomMin);
    limit(io, "ZoomMax", r.nZoomMax);
    limit(io, "Interval", r.dwInterval);
    limit(io, "Type", r.dwType);
    limit(io, "AlarmLen", r.dwAlarmLen);
    limit(io, "NearLightNumber", r.dwNearLightNumber);
    limit(io, "FarLightNumber", r.dwFarLightNumber);
};

constexpr auto caps = [](const Reader& io, CFG_PTZ_PROTOCOL_CAPS_INFO& r) {
    // Without this return, moves would find no "Move" in an empty reply and report all three kinds
    // of motion as supported.
    if (io.json.isNull()) return;
    io.text("Name", r.szName);
    functions(io, r);
    moves(io, r);
    limits(io, r);

    const json::Value auxs = io.json["Auxs"]; // they end where a name is missing
    // Stops at the first gap or at the end of the array: with ["Light", null, "Wiper"] only
    // "Light" is taken.
    for (int i = 0; i < auxs.size(std::size(r.szAuxs)) && auxs[i].present(); ++i) auxs[i].text(r.szAuxs[i]);

    const json::Value views = io.json["SupportViewRangeType"];
    // Only the first item counts. With a word other than "ElectronicCompass" there, the support
    // flag is true and the mask is 0.
    r.bSupportViewRangeType = views[0].present();
    r.dwViewRangeTypeMask = views[0].str() == "ElectronicCompass";
    // The place of a name in focusModeNames is its bit: "Car" and "People" give 1 + 4 = 5.
    // Reordering the names would change what applications read from the mask.
    for (std::size_t i = 0; i < std::size(focusModeNames); ++i)
        if (lists(io.json["SupportFocusMode"], focusModeNames[i])) r.dwFocusModeMask |= 1U << i;

    // The flag and the number lie directly in the record, so inside is used in place of object,
    // which hands over a record of its own as for "PrivacyMasking" below.
    io.inside("AutoAreaScan", [&](auto& scan) {
        scan.flag("Support", r.bAutoAreaScan);
        limit(scan, "ScanNum", r.wScanNum);
    });
    io.object("PrivacyMasking", r.stuPrivacyMasking, masking);
    io.object("SDMeasureDistance", r.stuMeasureDistance, distance);
    io.object("PtzFan", r.stuPtzFan, fan);
    io.object("WindowHeater", r.stuWindowHeater, windowHeater);
    io.object("PtzHeater", r.stuPtzHeater, heater);
    io.inside("PTZOneClickLock", [&](auto& lock) {
        lock.flag("Support", r.bOneClickLock);
        lock.flag("IsOpposeIntelliPtzPreset", r.bIsOpposeIntelliPtzPreset);
    });
    r.bPTZShake = io.json["PTZShake"]["Support"].flag();
    r.bSupportOSDMenu = io.json["PtzFunctionMenu"]["SupportOSDMenu"].flag();
    // The nested reader goes to limit just like the outer one, so these two numbers also become 0
    // when they don't fit.
    io.inside("RainBrushControl", [&](auto& brush) {
        brush.flag("Support", r.bRainBrushControl);
        limit(brush, "BrushNumber", r.nBrushNumber);
        limit(brush, "RainBrushPeriod", r.dwRainBrushPeriod);
    });
};

constexpr Configuration rows[] = {
    {"ptz.getCurrentProtocolCaps",
     readOnly<CFG_PTZ_PROTOCOL_CAPS_INFO>(caps),
     {.clear = Clear::first, .source = "caps", .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family ptzCapsTables = {rows};

} // namespace devcodec::config
