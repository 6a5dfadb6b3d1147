#include "protocol/request/task_rule/inspection.h"

#include "protocol/convert/human.h"
#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

namespace {

constexpr std::string_view colorCompareNames[] = {"!=", "=="};

// Empty texts aren't written, but keep their place.
constexpr Both givenText{[](json::Value, std::string&) {},
                         [](json::Builder to, const std::string& text) {
                             if (!text.empty()) to.text(text);
                         }};

constexpr auto insulationCondition = [](auto& io, auto& r) {
    io.flag("Exist", r.exist);
    io.inside("Description", [&](auto& what) { what.flag("Insulate", r.insulate); });
};

constexpr auto curtainColor = [](auto& io, auto& r) {
    if (r.compare >= 0) io.json[0] = EnumToText(r.compare, colorCompareNames, ZeroWord::own);
    io.json[1] = EnumToText(r.color, Names(HumanColorNames).first(12));
};

constexpr auto curtainCondition = [](auto& io, auto& r) {
    io.flag("Exist", r.exist);
    io.inside("Description", [&](auto& what) { what.object("Color", r.color, curtainColor); });
};

constexpr auto fenceCondition = [](auto& io, auto& r) {
    io.flag("Exist", r.exist);
    io.inside("Description", [&](auto& what) { what.word("Shape", r.shape, FenceShapeNames); });
};

constexpr auto signboardCondition = [](auto& io, auto& r) {
    io.flag("Exist", r.exist);
    io.inside("Description", [&](auto& what) { what.word("Type", r.type, SignboardTypeNames); });
};

constexpr auto beltCondition = [](auto& io, auto& r) {
    io.flag("Exist", r.exist);
    io.inside("Description", [&](auto& what) { what.word("WearType", r.wearType, BeltWearTypeNames); });
};

// What shall be there, or be missing, in a region.
constexpr auto conditions = [](auto& io, auto& r, const auto& condition) {
    io.points("DetectRegion", r.detectRegion, Empty::left);
    sizeFilterOrNull(io, r.sizeFilter);
    io.list("DetectCond", r.detectCond, condition);
};

constexpr auto readNumber = [](auto& io, auto& r) {
    io.num("Validbit", r.validbit);
    io.num("DetectType", r.detectType);
    io.num("UpperLimit", r.upperLimit);
    io.num("LowerLimit", r.lowerLimit);
};

} // namespace

void VideoAbnormalDetection::write(const Writer& io) const {
    io.num("MinDuration", minDuration);
    io.num("Sensitivity", sensitivity);
    io.nums("Threshold", threshold);
    io.words("DetectType", detectType, {VideoAbnormalTypeNames, ifKnown});
}

void Insulation::write(const Writer& io) const { conditions(io, *this, insulationCondition); }

void ElectricCurtainDetection::write(const Writer& io) const { conditions(io, *this, curtainCondition); }

void ElectricFenceDetection::write(const Writer& io) const { conditions(io, *this, fenceCondition); }

void ElectricSignboardDetection::write(const Writer& io) const { conditions(io, *this, signboardCondition); }

void ElectricBeltDetection::write(const Writer& io) const {
    conditions(io, *this, beltCondition);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
}

void Dial::write(const Writer& io) const {
    io.word({"Type", type}, type, DialTypeNames);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.points("DetectRegion", detectRegion);
    io.num("KinfeOpenAngleThreshold", kinfeOpenAngleThreshold);
    io.num("KinfeClossAngleThreshold", kinfeClossAngleThreshold);
}

void DefectDetection::write(const Writer& io) const {
    io.flag("AirborneDetectEnable", airborneDetectEnable);
    io.flag("NestDetectEnable", nestDetectEnable);
    io.flag("DialDetectEnable", dialDetectEnable);
    io.flag("LeakageDetectEnable", leakageDetectEnable);
    io.flag("DoorDetectEnable", doorDetectEnable);
    io.flag("RespiratorDetectEnable", respiratorDetectEnable);
    io.flag("SmokingDetectEnable", smokingDetectEnable);
    io.flag("InsulatorDetectEnable", insulatorDetectEnable);
    io.flag("CoverPlateDetectEnable", coverPlateDetectEnable);
    io.flag("PressingPlateDetectEnable", pressingPlateDetectEnable);
    io.flag("MetalCorrosion", metalCorrosion);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.points("DetectRegion", detectRegion);
    io.flag("WearDetectEnable", wearDetectEnable);
}

void OCRDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.num("Type", type);
    if (type == 0) io.object("Number", number, readNumber);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("RepeatedReport", repeatedReport);
    io.num("FuncType", funcType);
    io.num("AlarmType", alarmType);
    io.num("MinStringLength", minStringLength);
    io.num("MaxStringLength", maxStringLength);
    io.num("Sensitivity", sensitivity);
    io.points("DetectLine", detectLine, Empty::left);
    io.word("Direction", direction, ReadDirectionNames);
    io.num("ObjStableSecond", objStableSecond);
    placed(io, "RecogRegion", recogRegion, region);
    io.nums("RegionID", regionID);
}

void PicCompareDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion);
    io.num("MinDuration", minDuration);
    io.num("ReportInterval", reportInterval);
    io.num("Sensitivity", sensitivity);
    io.as("SizeFilter", sizeFilter, ruleSizeFilter);
    io.text("ObjectType", objectType, Empty::left);
    placed(io, "ObjectFilterType", objectFilterType, givenText);
}

} // namespace devcodec::rules
