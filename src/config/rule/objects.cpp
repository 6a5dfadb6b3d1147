// Rules that watch objects in a region.

#include "config/rule/members.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/objects.h>

namespace devcodec::config {

namespace {

// Carries object rules between the device's JSON and the application's structs. One lambda serves
// both directions: io either reads into r or writes from it, and Io::reading tells which where the
// two differ. The lambdas build on each other, from object through recognisedObject to appear and
// state, while removal starts from object directly. The table at the end ties type words to a
// struct and its lambda, and objectRules makes it visible outside.
constexpr std::string_view measureModeNames[] = {"", "Pixel", "Metric", "CalibratedPixel"};
// A word is tied to its value by its position, here as in measureModeNames: "ByLength" stands at
// 1, "ByWidthHeight" at 2. A word put in between would shift the values of those behind it.
constexpr std::string_view sizeNames[] = {"", "ByLength", "ByWidthHeight", "ByWidth"};

constexpr auto calibrateBox = [](auto& io, auto& r) {
    io.object("CenterPoint", r.stuCenterPoint, objectPoint);
    // Records in a rule buffer lie on boundaries of 4 bytes, so a double may start where an
    // alignment of 8 isn't met. A plain reference to it would then be undefined behaviour, hence
    // the pointer to member.
    io.num("Ratio", unaligned(r, &ObjectCalibrateBox::dbRatio));
};

// The sizes of newer rules; that of the others is in size_filter.h.
constexpr auto objectSizeFilter = [](auto& io, auto& r) {
    io.word("MeasureMode", r.emMeasureMode, measureModeNames);
    io.word("Type", r.emType, sizeNames);
    io.flag("BySize", r.bBySize, Flag::one);
    io.object("MinSize", r.stuMinSize, objectPoint);
    io.object("MaxSize", r.stuMaxSize, objectPoint);
    io.object("NearMinSize", r.stuNearMinSize, objectPoint);
    io.object("NearMaxSize", r.stuNearMaxSize, objectPoint);
    io.object("FarMinSize", r.stuFarMinSize, objectPoint);
    io.object("FarMaxSize", r.stuFarMaxSize, objectPoint);
    io.list("CalibrateBoxs", r.stuCalibrateBoxs, r.nCalibrateBoxNum, calibrateBox, Empty::written);

    // Area and ratio repeat the pattern of the size above: a switch, limits, and calibrate boxes
    // with a count of their own.
    io.flag("ByArea", r.bByArea, Flag::one);
    io.num("MinArea", unaligned(r, &ObjectSizeFilter::dbMinArea));
    io.num("MaxArea", unaligned(r, &ObjectSizeFilter::dbMaxArea));
    io.object("MinAreaSize", r.stuMinAreaSize, objectPoint);
    io.object("MaxAreaSize", r.stuMaxAreaSize, objectPoint);
    io.list("AreaCalibrateBoxs", r.stuAreaCalibrateBoxs, r.nAreaCalibrateBoxNum, calibrateBox,
            Empty::written);
    io.flag("ByRatio", r.bByRatio, Flag::one);
    io.num("MinRatio", unaligned(r, &ObjectSizeFilter::dbMinRatio));
    io.num("MaxRatio", unaligned(r, &ObjectSizeFilter::dbMaxRatio));
    io.object("MinRatioSize", r.stuMinRatioSize, objectPoint);
    io.object("MaxRatioSize", r.stuMaxRatioSize, objectPoint);
    io.list("RatioCalibrateBoxs", r.stuRatioCalibrateBoxs, r.nRatioCalibrateBoxNum, calibrateBox,
            Empty::written);
};

constexpr auto object = [](auto& io, auto& r) {
    usualNumbers(io, r);
    objectPoints(io, "DetectRegion", r.stuDetectRegion, r.nDetectRegionNum);
    io.object({"SizeFilter", r.bSizeFilter}, r.stuSizeFilter, objectSizeFilter);
};

constexpr auto recognisedObject = []<class Io>(Io& io, auto& r) {
    object(io, r);
    io.num("DetectMode", r.nDetectMode);
    io.num("AlgId", r.nAlgId);
    // Reading has to try the name whatever the field holds. Writing leaves out an empty one rather
    // than send "".
    if (Io::reading || r.szAlgName[0]) io.text("AlgName", r.szAlgName);
    io.num("AlarmId", r.nAlarmId);
};

constexpr auto appear = [](auto& io, auto& r) {
    recognisedObject(io, r);
    io.words("FilterObjectList", r.emFilterObjectList, r.nFilterObjectListNum, FilterObjectNames,
             Empty::written);
    io.flag("MovingTargetFilterEnable", r.bMovingTargetFilterEnable, Flag::one);
};

constexpr auto stateGroup = []<class Io>(Io& io, auto& r) {
    if (Io::reading || r.szGroupID[0]) whole(io, "GroupID", r.szGroupID, r.byReserved);
    if (Io::reading || r.szGroupName[0]) whole(io, "GroupName", r.szGroupName, r.byReserved);
    io.flag("Enable", r.bEnable, Flag::one);
    io.num("Similarity", r.nSimilarity);
};

constexpr auto state = [](auto& io, auto& r) {
    recognisedObject(io, r);
    io.list("LinkGroup", r.stuLinkGroup, r.nLinkGroupNum, stateGroup, Empty::written);
};

constexpr auto removal = [](auto& io, auto& r) {
    object(io, r);
    io.texts("ObjTypes", r.szObjTypes, r.nObjTypesNum);
    // The struct holds these lists side by side, but JSON has them one level deeper. They have to
    // go through types: io would put them next to ObjTypes.
    io.inside("SubObjTypes", [&](auto& types) {
        types.texts("NonMotor", r.szNonMotor, r.nNonMotorNum);
        types.texts("Bag", r.szBag, r.nBagNum);
        types.texts("Transport", r.szTransport, r.nTransportNum);
        types.texts("Electronic", r.szElectronic, r.nElectronicNum);
        types.texts("Public", r.szPublic, r.nPublicNum);
    });
};

// Appearing and disappearing share a struct and a lambda, as do removal and placement, so a change
// for one type changes the other.
const RuleType rows[] = {
    {"ObjectAppearDetection", body<ObjectAppearDetectionRuleInfo>(appear)},
    {"ObjectDisappearDetection", body<ObjectAppearDetectionRuleInfo>(appear)},
    {"ObjectStateDetection", body<ObjectStateDetectionRuleInfo>(state)},
    {"ObjectRemoval", body<ObjectRemovalRuleInfo>(removal), "EVENT_IVS_OBJECT_REMOVAL"},
    {"ObjectPlacement", body<ObjectRemovalRuleInfo>(removal), "EVENT_IVS_OBJECT_PLACEMENT"},
};

} // namespace

extern const RuleFamily objectRules = {rows};

} // namespace devcodec::config
