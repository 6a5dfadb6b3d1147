// How a road camera takes pictures of violations: lanes with their coils, titles, radar.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/linkage.h"
#include "protocol/convert/members.h"

#include <devcodec/config/traffic_snapshot.h>

#include <cstring>
#include <memory>

namespace devcodec::config {

namespace {

// How many pictures are taken of each kind of violation.
constexpr auto snapTimes = [](auto& io, auto& r) {
    io.num("Normal", r.nNormal);
    io.num("RunRedLight", r.nRunRedLight);
    io.num("OverLine", r.nOverLine);
    io.num("OverYellowLine", r.nOverYellowLine);
    io.num("Retrograde", r.nRetrograde);
    io.num("UnderSpeed", r.nUnderSpeed);
    io.num("OverSpeed", r.nOverSpeed);
    io.num("WrongRunningRoute", r.nWrongRunningRoute);
    io.num("YellowInRoute", r.nYellowInRoute);
    io.num("SpecialRetrograde", r.nSpecialRetrograde);
    io.num("TurnLeft", r.nTurnLeft);
    io.num("TurnRight", r.nTurnRight);
    io.num("CrossLane", r.nCrossLane);
    io.num("U-Turn", r.nUTurn);
    io.num("Parking", r.nParking);
    io.num("WaitingArea", r.nWaitingArea);
    io.num("WrongRoute", r.nWrongRoute);
    io.num("ParkingSpaceParking", r.nParkingSpaceParking);
    io.num("ParkingSpaceNoParking", r.nParkingSpaceNoParking);
    io.num("RunYellowLight", r.nRunYellowLight);
    io.num("Stay", r.nStay);
    io.num("PedestrainPriority", r.nPedestrainPriority);
    io.num("VehicleInBusRoute", r.nVehicleInBusRoute);
    io.num("Backing", r.nBacking);
    io.num("OverStopLine", r.nOverStopLine);
    io.num("ParkingOnYellowBox", r.nParkingOnYellowBox);
    io.num("RestrictedPlate", r.nRestrictedPlate);
    io.num("NoPassing", r.nNoPassing);
    io.num("WithoutSafeBelt", r.nWithoutSafeBelt);
    io.as("DriverSmoking", r.nDriverSmoking, ownNumber);
    io.as("DriverCalling", r.nDriverCalling, ownNumber);
    io.num("PedestrianRunRedLight", r.nPedestrianRunRedLight);
    io.as("PassNotInOrder", r.nPassNotInOrder, ownNumber);
};

constexpr auto radar = [](auto& io, auto& r) {
    io.num("Angle", r.nAngle);
    io.num("AntiJammingValue", r.nAntiJammingValue);
    io.num("ComeInValue", r.nComeInValue);
    io.num("ComeOutValue", r.nComeOutValue);
    io.num("DelayTime", r.nDelayTime);
    io.num("DetectBreaking", r.nDetectBreaking);
    io.num("DetectMode", r.nDetectMode);
    io.num("InstallMode", r.nInstallMode);
    io.num("Level", r.nLevel);
    io.num("MultiTargetFilter", r.nMultiTargetFilter);
    io.num("WentEndValue", r.nWentEndValue);
    io.num("WentInValue", r.nWentInValue);
    io.num("WentOutValue", r.nWentOutValue);
};

constexpr auto coil = [](auto& io, auto& r) {
    io.num("DelayFlashID", r.nDelayFlashID);
    io.num("FlashSerialNum", r.nFlashSerialNum);
    io.num("RedDirection", r.nRedDirection);
    io.num("TriggerMode", r.nTriggerMode);
    io.num("FlashSerialNum2", r.nFlashSerialNum2);
    io.num("FlashSerialNum3", r.nFlashSerialNum3);
};
constexpr auto coilNumbers = [](auto& io, auto& r) {
    io.num("PhyCoilID", r.nPhyCoilID);
    io.num("LogicCoilID", r.nLogicCoilID);
};

// ["Obverse", "Reverse"]: the ways that are watched.
constexpr std::string_view directionNames[] = {"Obverse", "Reverse"};
constexpr Both directions{[](json::Value ways, std::int32_t (&watched)[2]) {
                              for (int i = 0; ways.size() == 2 && i < 2; ++i)
                                  watched[i] = text::equalNoCase(ways[i].str(), directionNames[i]);
                          },
                          [](json::Builder to, const std::int32_t (&watched)[2]) {
                              for (int i = 0; i < 2; ++i)
                                  to[i] = watched[i] == 1 ? directionNames[i] : std::string_view();
                          }};

// The older member tells the direction by a number, the newer one by names, of which the first says the same.
constexpr std::string_view drivingNames[] = {"Approach", "Leave"};
constexpr Both localText{[](json::Value value, char (&field)[256]) { value.text(field); },
                         [](json::Builder to, const char (&field)[256]) { to.text(field); }};
constexpr auto drivingDirection = []<class Io>(Io& io, auto& r) {
    auto& names = r.szDrivingDirection1;
    io.list("DrivingDirection1", names, localText);
    if constexpr (Io::reading) {
        if (const json::Value way = io.json["DrivingDirection"]; way.present() && !names[0][0])
            text::copy(drivingNames[way.i32() != 0], names[0]);
    } else {
        io.json["DrivingDirection"] =
            std::int32_t{!text::equalNoCase(text::field(names[0]), drivingNames[0])};
    }
};

constexpr auto lane = [](auto& io, auto& r) {
    io.flag("Enable", r.nEnable, Flag::one);
    io.num("DetectBreaking", r.nDetectBreaking);
    io.flag("MaskRetrograde", r.nMaskRetrograde);
    io.list("CoilConfig", r.stuCoilConfig, coil);
    io.num("RoadwayNumber", r.nRoadwayNumber);
    io.text("CustomParkNo", r.szCustomParkNo);
    drivingDirection(io, r);
    io.num("RoadwayDirection", r.nRoadwayDirection);
    io.num("RedLightCardNum", r.nRedLightCardNum);
    io.num("TriggerMode", r.nTriggerMode);
    io.num("CoilsNumber", r.nCoilsNumber);
    io.num("OperationType", r.nOperationType);
    io.nums("CoilsDistance", r.nCoilsDistance);
    io.num("CoilsWidth", r.nCoilsWidth);
    io.flag("SpeedLimitForSize", r.nSpeedLimitForSize);
    io.nums("SmallCarSpeedLimit", r.nSmallCarSpeedLimit);
    io.nums("BigCarSpeedLimit", r.nBigCarSpeedLimit);
    io.num("OverSpeedMargin", r.nOverSpeedMargin);
    io.num("BigCarOverSpeedMargin", r.nBigCarOverSpeedMargin);
    io.num("UnderSpeedMargin", r.nUnderSpeedMargin);
    io.num("BigCarUnderSpeedMargin", r.nBigCarUnderSpeedMargin);
    io.num("OverPercentage", r.nOverPercentage);
    io.as("YellowSpeedLimit", r.nYellowSpeedLimit, intArray2);
    io.num("RoadType", r.nRoadType);
    io.num("SnapMode", r.nSnapMode);
    io.num("DelayMode", r.nDelayMode);
    io.num("DelayTime", r.nDelayTime);
    io.num("ErrorRange", r.nErrorRange);
    io.num("SpeedCorrection", r.dbSpeedCorrection);
    io.as("Direction", r.bDirection, directions);
    io.list("CoilsMap", r.stuCoilsMap, r.nCoilsMapNum, coilNumbers);
};

// The schemes of cars and signals stand in the lanes, or once for all of them.
constexpr auto scheme = [](const auto& io, auto& r) {
    io.num("CarScheme", r.nCarScheme);
    io.num("SigScheme", r.nSigScheme);
};
constexpr auto schemes = []<class Io>(Io& io, auto& r) {
    auto& lanes = r.stuDetector;
    if constexpr (Io::reading) {
        const json::Value sent = io.json["Detector"];
        r.bCommonScheme = 1;
        for (int i = 0; i < sent.size(std::size(lanes)); ++i) {
            if (sent[i]["CarScheme"].present() || sent[i]["SigScheme"].present()) r.bCommonScheme = 0;
            scheme(Reader(sent[i]), lanes[i]);
        }
        if (r.bCommonScheme) scheme(io, lanes[0]);
    } else {
        scheme(io, lanes[0]);
        for (std::size_t i = 0; i < std::size(lanes); ++i)
            scheme(Writer(io.json["Detector"][i]), lanes[r.bCommonScheme ? 0 : i]);
    }
};

constexpr std::string_view osdPositionNames[] = {"", "TOP", "BOTTOM"};
constexpr std::string_view osdAttrSchemeNames[] = {"", "Whole", "Every Item"};
constexpr std::string_view osdContentSchemeNames[] = {"", "Mask", "CustomizeSort"};
constexpr std::string_view redLightTimeNames[] = {"", "Last", "All"};
constexpr Wording inAnyCase{.anyCase = true, .empty = Empty::left};

// One character, as a text or as its number. Bytes that are no character by themselves count as none: they
// would spoil the text that is written back.
constexpr Both separator{[](json::Value value, char& character) {
                             const std::string_view text =
                                 value.isString() ? value.str() : std::string_view();
                             const auto byte =
                                 static_cast<std::uint8_t>(text.empty() ? value.i32() : text[0]);
                             character = byte < 0x80 ? static_cast<char>(byte) : '\0';
                         },
                         [](json::Builder to, const char& character) { to.text(&character, 1); }};
constexpr auto sortElement = [](auto& io, auto& r) {
    io.num("NameType", r.nNameType);
    io.text("Name", r.szName);
    io.text("Prefix", r.szPrefix);
    io.text("Postfix", r.szPostfix);
    io.num("SeperaterCount", r.nSeperaterCount);
};
constexpr auto sortItem = [](auto& io, auto& r) {
    io.list("Element", r.stuElement, r.nElementNum, sortElement);
};
constexpr auto osd = [](auto& io, auto& r) {
    io.inside("OSDBlackRegion", [&](auto& black) {
        black.num("Height", r.nHeight);
        black.word("OSDPosition", r.emOSDPosition, osdPositionNames, inAnyCase);
    });
    io.word("OSDAttrScheme", r.emOSDAttrScheme, osdAttrSchemeNames, inAnyCase);
    if (r.emOSDAttrScheme == 1)
        io.inside("OSDWholeAttr", [&](auto& whole) {
            whole.flag("PositionAsBlackRegion", r.nPositionAsBlackRegion, Flag::one);
            whole.flag("NewLine", r.nNewLine, Flag::number);
            whole.flag("LoneVehicle", r.nLoneVehicle, Flag::number);
            whole.as("Position", r.nPosition, intArray4);
        });
    io.word("OSDContentScheme", r.emOSDContentScheme, osdContentSchemeNames, inAnyCase);
    io.word("RedLightTimeDisplay", r.emRedLightTimeDisplay, redLightTimeNames, inAnyCase);
    io.list("OSDCustomizeSort", r.stuOSDCustomizeSort, r.nOSDCustomizeSortNum, sortItem);
    io.as("Seperater", r.cSeperater, separator);
    io.text("OSDOrder", r.szOSDOrder);
    io.inside("OSDCustom", [&](auto& custom) { custom.flags("General", r.nGeneral, r.nGeneralNum); });
};

// Sizes of fonts stand in the linkage, which has no fields for them.
constexpr auto titleSizes = []<class Io>(Io& io, auto& r) {
    const auto& handler = r.stuEventHandler;
    const std::size_t count = itemsIn(handler.nSnapshotTitleNum, std::size(r.nSnapshotTitleFontSize));
    if constexpr (Io::reading) {
        const json::Value titles = io.json["EventHandler"]["SnapshotTitle"];
        for (std::size_t i = 0; i < count; ++i) r.nSnapshotTitleFontSize[i] = titles[i]["FontSize"];
    } else if (handler.abSnapshotTitle) {
        for (std::size_t i = 0; i < count; ++i)
            io.json["EventHandler"]["SnapshotTitle"][i]["FontSize"] =
                std::int32_t{r.nSnapshotTitleFontSize[i]};
    }
};

// A mask may come as a signed number: -1 has all bits.
constexpr Both titleMask{
    [](json::Value value, std::uint32_t& mask) { mask = static_cast<std::uint32_t>(value.i32()); },
    [](json::Builder to, const std::uint32_t& mask) { to = mask; }};

constexpr Both speedSource{
    [](json::Value value, std::int32_t& source) { source = GetJsonIntInRange(value, 1, 2, 0); },
    [](json::Builder to, const std::int32_t& source) { to = source; }};

constexpr auto snapshot = [](auto& io, auto& r) {
    io.object("BreakingSnapTimes", r.stuBreakingSnapTimes, snapTimes);
    io.object("Radar", r.stuRadar, radar);
    io.list("Detector", r.stuDetector, lane);
    schemes(io, r);
    io.text("DeviceAddress", r.szDeviceAddress);
    io.as("VideoTitleMask", r.nVideoTitleMask, titleMask);
    io.as("VideoTitleMask1", r.nVideoTitleMask1, titleMask);
    io.as("VideoTitleMask2", r.nVideoTitleMask2, titleMask);
    io.as("MergeVideoTitleMask", r.nMergeVideoTitleMask, titleMask);
    io.as("MergeVideoTitleMask1", r.nMergeVideoTitleMask1, titleMask);
    io.as("MergeVideoTitleMask2", r.nMergeVideoTitleMask2, titleMask);
    io.num("RedLightMargin", r.nRedLightMargin);
    io.num("LongVehicleLengthLevel", r.fLongVehicleLengthLevel);
    io.nums("LargeVehicleLengthLevel", r.fLargeVehicleLengthLevel);
    io.nums("MediumVehicleLengthLevel", r.fMediumVehicleLengthLevel);
    io.nums("SmallVehicleLengthLevel", r.fSmallVehicleLengthLevel);
    io.num("MotoVehicleLengthLevel", r.fMotoVehicleLengthLevel);
    io.num("CarType", r.nCarType);
    io.num("MaxSpeed", r.nMaxSpeed);
    io.num("FrameMode", r.nFrameMode);
    io.nums("AdaptiveSpeed", r.nAdaptiveSpeed);
    io.num("TriggerSource", r.nTriggerSource);
    io.num("SnapMode", r.nSnapMode);
    io.num("WorkMode", r.nWorkMode);
    io.num("CarThreShold", r.nCarThreShold);
    io.num("SnapType", r.nSnapType);
    io.nums("CustomFrameInterval", r.nCustomFrameInterval);
    io.num("KeepAlive", r.nKeepAlive);
    io.num("ParkType", r.nParkType);
    io.as("ValidUntilTime", r.stuValidUntilTime, timeRecord);
    io.object("OSD", r.stuOSD, osd);
    io.object("MergeOSD", r.stuMergeOSD, osd);
    io.text("RoadwayCode", r.szRoadwayCode);
    io.object("EventHandler", r.stuEventHandler, linkage);
    titleSizes(io, r);
    io.num("CoilSpeedAdjustDelayFrameTime", r.nCoilSpeedAdjustDelayFrameTime);
    io.flag("CoilSpeedAdjustEnable", r.nCoilSpeedAdjustEnable);
    io.num("SnapSigMinConfidence", r.nSnapSigMinConfidence);
    io.as("MixSnapSpeedSource", r.nMixSnapSpeedSource, speedSource);
};

constexpr auto inlineRecords = []<class Io>(Io& io, auto& r) {
    io.list(self, r.stuRecords, r.nRecordNum, snapshot);
    if constexpr (Io::reading) r.nRecordNum = io.json.isArray() ? io.json.size() : 0;
};
// Zeros, or what reading makes of a record that the device doesn't have.
constexpr auto isBlank = [](const TrafficSnapshotInfo& r) {
    const auto blank = std::make_unique<TrafficSnapshotInfo>(r);
    Reader nothing({}, Missing::cleared);
    snapshot(nothing, *blank);
    return !isSet(r) || std::memcmp(blank.get(), &r, sizeof r) == 0;
};
constexpr auto listedRecords = []<class Io>(Io& io, auto& r) {
    const auto records = callers(r.pstuRecords, r.nRecordNum);
    if constexpr (Io::reading)
        if (!io.json.isArray() && io.json.isObject()) {
            r.nRetRecordNum = !records.empty();
            if (records.empty()) return;
            std::memset(records.data(), 0, records.size_bytes()); // as the records of a list are
            snapshot(io, records[0]);
            return;
        }
    listInRoom(io, self, records, r.nRetRecordNum, snapshot, isBlank);
};

// The size of the caller's buffer tells whether it holds records or points to them.
constexpr Codec listed = codec<TrafficSnapshotList>(listedRecords);
Configuration sized(const Configuration& configuration, std::uint32_t size) {
    Configuration chosen = configuration;
    if (size != listed.size) return chosen;
    chosen.record = listed;
    chosen.reading.clear = Clear::members;
    return chosen;
}
std::int32_t parseSnapshots(const Configuration& configuration, const char* text, void* output,
                            std::uint32_t size, std::uint32_t* returned) {
    return parseRecords(sized(configuration, size), text, output, size, returned);
}
std::int32_t packSnapshots(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                           char* text, std::uint32_t size) {
    return packRecords(sized(configuration, inputSize), input, inputSize, text, size);
}

constexpr Configuration rows[] = {
    {"TrafficSnapshot", codec<TrafficSnapshotInfo>(snapshot), {.result = Result::ignored}},
    {"TrafficSnapshotNew",
     codec<TrafficSnapshotNewInfo>(inlineRecords),
     {.result = Result::ignored},
     {},
     parseSnapshots,
     packSnapshots},
};

} // namespace

extern const Family trafficSnapshotTables = {rows};

} // namespace devcodec::config
