// Rules about animals, most of them on farms.

#include "config/rule/members.h"

#include <devcodec/rule/animal.h>

namespace devcodec::config {

namespace {

constexpr std::string_view sceneNames[] = {"", "AnimalScene", "BirdScene"};

constexpr auto animal = [](auto& io, auto& r) {
    regionRule(io, r);
    io.word("DetectionSceneType", r.emDetectionSceneType, sceneNames);
};

constexpr auto breed = [](auto& io, auto& r) {
    usualNumbers(io, r);
    io.num("CameraHeight", r.fCameraHeight);
    io.num("HeightMultiple", r.fHeightMultiple);
    io.list("DetectRegion", r.stuDetectRegion, r.nDetectRegionNum, region);
    sizeFilter(io, r);
};

constexpr auto pigTemperature = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("MaxTempNum", r.nMaxTempNum);
    sizeFilter(io, r);
};

constexpr auto fish = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("MinAlarmSecond", r.nMinAlarmSecond);
    io.num("RepeatAlarmSecond", r.nRepeatAlarmSecond);
    io.num("CameraDeep", r.nCameraDeep);
    io.num("Temperature", r.nTemperature);
    io.nums("FishType", r.nFishType, r.nFishTypeNum);
    io.num("NumEnable", r.nNumEnable);
    io.num("ActualQuantity", r.nActualQuantity);
    io.num("LowFish", r.nLowFish);
};

const RuleType rows[] = {
    {"AnimalDetection", body<AnimalDetectionRuleInfo>(animal)},
    {"BreedDetection", body<BreedDetectionRuleInfo>(breed)},
    {"PigTempDetection", body<PigTempDetectionRuleInfo>(pigTemperature)},
    {"FishStateDetection", body<FishStateDetectionRuleInfo>(fish)},
};

} // namespace

extern const RuleFamily animalRules = {rows};

} // namespace devcodec::config
