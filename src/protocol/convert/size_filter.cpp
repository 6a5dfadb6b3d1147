#include "protocol/convert/size_filter.h"

#include "protocol/convert/members.h"

#include <devcodec/config/analyse_module.h>

#include <cmath>

namespace devcodec {

namespace {

constexpr std::string_view measureModeNames[] = {"Pixel", "Metric", "CalibratedPixel"};
constexpr std::string_view typeNames[] = {"ByLength", "ByArea", "ByWidthHeight", "ByRatio"};
constexpr Wording anyCase{.anyCase = true, .empty = Empty::left};
constexpr Words measureModes{measureModeNames, anyCase};
constexpr Words types{typeNames, anyCase}, ruleTypes{Names(typeNames).first(3), anyCase};
const Words& typesOf(FilterOf owner) noexcept { return owner == FilterOf::rule ? ruleTypes : types; }

constexpr Both centerPoint{ArrayReader<std::int32_t, 2, Misfit::keeps, Longer::fits>(), PacketIntArray2};
constexpr auto calibrateBox = [](auto& io, auto& r) {
    io.as("CenterPoint", r.stuCenterPoint, centerPoint);
    io.num("Ratio", r.fRatio);
};

// Items that are null are no boxes.
constexpr auto calibrateBoxes = []<class Io>(Io& io, const Key& key, auto& boxes, auto& count) {
    if constexpr (Io::reading) {
        const json::Value list = io.json[key.name];
        if (list.present()) count = 0;
        for (int i = 0; i < list.size(std::size(boxes)); ++i) {
            if (list[i].isNull()) continue;
            Reader box(list[i]);
            calibrateBox(box, boxes[count++] = {});
        }
    } else {
        io.list(key, boxes, count, calibrateBox, Empty::null);
    }
};

// [width, height], with or without fractions. A limit of the size itself needs both numbers.
constexpr ArrayReader<float, 2, Misfit::keeps, Longer::fits> readLimit;
constexpr ArrayReader<float, 2, Misfit::reads, Longer::fits> readSize;
void writeWhole(json::Builder size, const float (&numbers)[2]) {
    for (int i = 0; i < 2; ++i) {
        const bool holds = std::fabs(numbers[i]) < 0x1p63F;
        size[i] = holds ? static_cast<std::uint32_t>(static_cast<std::int64_t>(numbers[i])) : 0U;
    }
}

constexpr auto sizeFilterMembers = []<class Io, class Filter>(Io& io, Filter& r, FilterOf owner) {
    constexpr bool ofRule = std::is_same_v<std::remove_const_t<Filter>, RuleSizeFilter>;
    const auto size = [&](const Key& key, auto& numbers, const auto& read) {
        if constexpr (ofRule)
            if (r.bWholeNumbers) return io.as(key, numbers, Both{read, writeWhole});
        io.as(key, numbers, Both{read, PacketFloatArray2});
    };
    // A module's limits are written whether the device sent them or not.
    const auto limit = [](const char* name, auto& given) {
        return ofRule || Io::reading ? Key(name, given) : Key(name);
    };

    io.word({"MeasureMode", r.abMeasureMode}, r.byMeasureMode, measureModes);
    io.word({"Type", r.abType}, r.byType, typesOf(owner));
    size({"MinSize", r.abMinSize}, r.fMinSize, readLimit);
    size({"MaxSize", r.abMaxSize}, r.fMaxSize, readLimit);
    calibrateBoxes(io, "CalibrateBoxs", r.stuCalibrateBoxs, r.nCalibrateBoxNum);
    calibrateBoxes(io, "AreaCalibrateBoxs", r.stuAreaCalibrateBoxs, r.nAreaCalibrateBoxNum);
    calibrateBoxes(io, "RatioCalibrateBoxs", r.stuRatioCalibrateBoxs, r.nRatioCalibrateBoxNum);

    // Reading takes limits of the area or the ratio only from a device that says whether they are in use.
    io.flag(limit("ByArea", r.abByArea), r.bByArea);
    if (!Io::reading || r.abByArea) {
        io.num(limit("MinArea", r.abMinArea), r.fMinArea);
        io.num(limit("MaxArea", r.abMaxArea), r.fMaxArea);
        size(limit("MinAreaSize", r.abMinAreaSize), r.fMinAreaSize, readSize);
        size(limit("MaxAreaSize", r.abMaxAreaSize), r.fMaxAreaSize, readSize);
    }
    io.flag(limit("ByRatio", r.abByRatio), r.bByRatio);
    if (!Io::reading || r.abByRatio) {
        io.num(limit("MinRatio", r.abMinRatio), unaligned(r, &std::remove_const_t<Filter>::dbMinRatio));
        io.num(limit("MaxRatio", r.abMaxRatio), unaligned(r, &std::remove_const_t<Filter>::dbMaxRatio));
        size(limit("MinRatioSize", r.abMinRatioSize), r.fMinRatioSize, readSize);
        size(limit("MaxRatioSize", r.abMaxRatioSize), r.fMaxRatioSize, readSize);
    }
    io.flag({"BySize", r.abBySize}, r.bBySize);
};

} // namespace

void ParseRuleSizeFilter(json::Value json, RuleSizeFilter& filter, FilterOf owner) {
    Reader io(json);
    sizeFilterMembers(io, filter, owner);
}

void PacketRuleSizeFilter(json::Builder json, const RuleSizeFilter& filter, FilterOf owner) {
    Writer io(json);
    sizeFilterMembers(io, filter, owner);
}

void ParseModuleSizeFilter(json::Value json, VideoAnalyseModuleInfo& module) {
    Reader io(json);
    sizeFilterMembers(io, module, FilterOf::module);
}

void PacketModuleSizeFilter(json::Builder json, const VideoAnalyseModuleInfo& module) {
    Writer io(json);
    sizeFilterMembers(io, module, FilterOf::module);
}

} // namespace devcodec
