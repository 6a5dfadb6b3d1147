/*
 * Converts the analyse modules of a channel between JSON and VideoAnalyseModuleConfig. A single
 * description of a module's members serves both directions, as the Reader or Writer passed in
 * decides which way the data goes. The configuration rows and the functions for whole lists run it
 * for each entry through moduleList, which also judges whether the count fits. A single module can
 * be read on its own, after its region and line counts are reset.
 */
#include "config/analyse_module.h"

#include "config/configuration.h"
#include "config/rule/members.h"
#include "protocol/names/device_words.h"

#include <algorithm>

namespace devcodec::config {

namespace {

// No empty word stands first here, unlike in categoryNames, so 0 already means "Normal". Whether
// the device sent anything is told by abBackgroud.
constexpr std::string_view backgroundNames[] = {"Normal", "Highlight"};
// clang-format off
constexpr std::string_view categoryNames[] = {
    "", "Motor", "Non-Motor", "Bus", "Bicycle", "Motorcycle", "UnlicensedMotor", "LargeCar", "MicroCar",
    "EmbassyCar", "MarginalCar", "AreaoutCar", "ForeignCar", "DualTriWheelMotorcycle", "LightMotorcycle",
    "EmbassyMotorcycle", "MarginalMotorcycle", "AreaoutMotorcycle", "ForeignMotorcycle", "FarmTransmitCar",
    "Tractor", "Trailer", "CoachCar", "CoachMotorcycle", "TrialCar", "TrialMotorcycle", "TemporaryEntryCar",
    "TemporaryEntryMotorcycle", "TemporarySteerCar", "PassengerCar", "LargeTruck", "MidTruck", "SaloonCar",
    "Microbus", "MicroTruck", "Tricycle", "Passerby", "OilTankTruck", "TankCar", "SUV", "MPV", "Normal",
    "Yellow", "DoubleYellow", "Police", "Armed", "Military", "DoubleMilitary", "SAR", "Trainning",
    "Personal", "Agri", "Embassy", "Moto", "Tractor", "OfficialCar", "PersonalCar", "WarCar", "Other",
    "Civilaviation", "Black", "PureNewEnergyMicroCar", "MixedNewEnergyMicroCar", "PureNewEnergyLargeCar",
    "MixedNewEnergyLargeCar"};
// clang-format on
constexpr std::uint32_t vehicleTractor = 20, plateTractor = 54;

constexpr Both moduleSizeFilter{ParseModuleSizeFilter, PacketModuleSizeFilter};

// The filter of one object type, with sizes of the same kind as a module's own.
constexpr auto objectFilter = [](auto& io, auto& r) {
    io.text("ObjectType", r.szObjectType);
    io.as("SizeFilter", r.stuSizeFilter, SizeFilterKind{FilterOf::module});
};
constexpr auto specialRegion = [](auto& io, auto& r) {
    io.points("SpecialRegion", r.stuSpecialRegion, r.nPointNum);
    io.words("Property", r.emProperty, r.nPropertyNum,
             {specialRegionNames, {.anyCase = true, .empty = Empty::null}}, Empty::null);
};
// An attribute is the list's entry itself, not a member of it, hence self in place of a name.
constexpr auto attribute = [](auto& io, auto& text) { io.bytes(self, text); };

constexpr auto module = []<class Io>(Io& io, auto& r) {
    io.text("Type", r.szShortType);
    // The same member goes to a short and a long field. The long one comes second, so that its
    // text is the one that stays when abModuleType is set.
    io.text({"Type", r.abModuleType}, r.szModuleType);
    io.text("ObjectType", r.szObjectType);
    io.num("PtzPresetId", r.nPtzPresetId);
    io.flag("SnapShot", r.bSnapShot);
    io.num("Sensitivity", r.nSensitivity);
    io.flag("AntiDisturbance", r.bAntiDisturbance);
    io.flag("Backlight", r.bBacklight);
    io.flag("Shadow", r.bShadow);
    io.flag("ContourAssistantTrack", r.bContourAssistantTrack);
    io.flag("MotorcycleAsMotor", r.bMotorcycleAsMotor, Flag::one);
    io.word({"Backgroud", r.abBackgroud}, r.byBackgroud, backgroundNames, anyCase); // sic
    // A name paired with an ab field is optional: the flag goes with the value and tells whether
    // it counts.
    io.num({"Accuracy", r.abAccuracy}, r.nAccuracy);
    io.num({"MovingStep", r.abMovingStep}, r.nMovingStep);
    io.num({"ScalingFactor", r.abScalingFactor}, r.nScalingFactor);
    io.num({"DetectBalance", r.abDetectBalance}, r.nDetectBalance);
    io.num({"PlateAnalyseMode", r.abPlateAnalyseMode}, r.nPlateAnalyseMode);
    io.num("DetectLineMode", r.nDetectLineMode);

    io.points("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum, Empty::left);
    io.points("TrackRegion", r.stuTrackRegion, r.nTrackRegionNum, Empty::left);
    io.points("DetectLine", r.stuDetectLine, r.nDetectLineNum, Empty::left);
    io.list("ExcludeRegion", r.stuExcludeRegion, r.nExcludeRegionNum, region);
    io.list("SpecialDetectRegion", r.stuSpecialDetectRegion, r.nSpecialDetectRegionNum, specialRegion);

    // Gets the whole module, not one field, because the parts of this filter are spread over the
    // record.
    io.as("SizeFilter", r, moduleSizeFilter);
    io.list("ObjectFilter", r.stuObjectFilter, r.nObjectFilterNum, objectFilter);
    io.inside({"ObjectImageSize", r.abObjectImageSize}, [&](auto& size) {
        size.num("Width", r.fObjectImageWidth);
        size.num("Height", r.fObjectImageHeight);
        // Both sides are needed: with only "Width" sent, the width is stored but the flag ends as
        // 0. This must stay after the group's flag is handled, since it has the last word.
        if constexpr (Io::reading)
            r.abObjectImageSize = size.json["Width"].present() && size.json["Height"].present();
    });
    io.inside("LengthFilter", [&](auto& length) {
        length.word("MeasureMode", r.emLengthFilterMeasureMode, MeasureModeNames);
        length.word("Type", r.emLengthFilterType, CalibrateTypeNames);
        length.num("DetectType", r.nLengthFilterDetectType);
        length.num("MinLen", r.nMinLen);
        length.num("MaxLen", r.nMaxLen);
    });
    io.inside("DetectSensitivity", [&](auto& sensitivity) {
        sensitivity.num("LowSensitivity", r.nLowSensitivity);
        sensitivity.num("HighSensitivity", r.nHighSensitivity);
    });

    io.list("Attributes", r.szAttributes, r.nAttributeNum, attribute);
    // "Tractor" stands at 20 and at 54, and a search from the front finds 20. Each 20 is therefore
    // turned into 54 after reading, over the whole array and not just the counted part. Writing
    // gives the same word for both.
    io.words("Category", r.emCategory, r.nCategoryNum, {categoryNames, {.anyCase = true}});
    // The word that stands for both is the plate's.
    if constexpr (Io::reading) std::ranges::replace(r.emCategory, vehicleTractor, plateTractor);
};

// The JSON value is itself the array of modules, so the list has no member name.
constexpr auto moduleList = [](auto& io, auto& r) {
    io.list(self, r.stuModules, r.nModuleNum, module, Empty::written);
    // A count of 17 gives false, which Result::notFalse in the rows takes into account. The Parse
    // and Packet functions below don't pass it on.
    return r.nModuleNum <= 16; // more would be lost
};

constexpr Reading reading{.result = Result::notFalse, .noTable = NoTable::emptyRecord};
constexpr Configuration rows[] = {
    {"VideoAnalyseModule", codec<VideoAnalyseModuleConfig>(moduleList), reading},
    {"RemoteVideoAnalyseModule", codec<VideoAnalyseModuleConfig>(moduleList), reading},
};

} // namespace

extern const Family analyseModuleTables = {rows};

void ParseVideoAnalyseModuleItem(json::Value json, VideoAnalyseModuleInfo& r) {
    // The record is the caller's and may hold counts of an earlier module. Zeroing them first
    // keeps old regions and lines from counting when the device sends none.
    r.nDetectRegionNum = r.nTrackRegionNum = r.nExcludeRegionNum = r.nDetectLineNum = 0;
    Reader io(json);
    module(io, r);
}

void ParseVideoAnalyseModule(json::Value list, VideoAnalyseModuleConfig& r) {
    Reader io(list);
    moduleList(io, r);
}

void PacketVideoAnalyseModule(json::Builder list, const VideoAnalyseModuleConfig& r) {
    Writer io(list);
    moduleList(io, r);
}

} // namespace devcodec::config
