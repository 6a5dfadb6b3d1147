// Animals: which ones are in the picture and how many, who is among them, the stalls of livestock, pigs that
// turn back, and fish that are fed or sold.

#include "protocol/convert/listed_object.h"
#include "protocol/convert/rule_words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/animal.h>

namespace devcodec {

namespace {

constexpr std::string_view sceneNames[] = {"", "AnimalScene", "BirdScene", "PigScene"};

void readListedAnimal(json::Value animal, AnimalListObject& r) noexcept {
    ParseIntArray4(animal["BoundingBox"], r.stuBoundingBox);
    ExactPoint(animal["Point"], r.stuPoint);
    r.nObjectID = animal["ObjectID"];
    r.nObjectNumber = animal["ObjectNumber"];
}

void fillAnimals(EventContext& ctx, json::Value data, DEV_EVENT_ANIMAL_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nSceneImageOffset = data["SceneImage"]["Offset"];
    e.nSceneImageLength = data["SceneImage"]["Length"];
    e.emDetectionSceneType = TextToEnum(data["DetectionSceneType"], sceneNames);
    e.nObjectListNum = readList<readListedAnimal>(data["ObjectList"], ctx.heap, e.stuObjectList);

    const json::Value statistics = data["ObjectsStatistics"], types = statistics["AnimalTypes"];
    e.nAnimalsAmount = std::min<std::uint32_t>(statistics["AnimalsAmount"], std::size(e.stuAnimalTypes));
    for (std::uint32_t i = 0; i < e.nAnimalsAmount; ++i) ParseAnimalObject(types[i], e.stuAnimalTypes[i]);
}

void fillStall(EventContext& ctx, json::Value data, DEV_EVENT_BREED_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectNum = readList<ParseLivestockObject>(data["Objects"], ctx.heap, e.stuObjects);
    e.dbBreedStallTemp = data["BreedStallTemp"];
    e.nBreedStallNum = data["BreedStallNum"];
}

void fillCoexistence(EventContext& ctx, json::Value data, DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO& e) {
    readUsual(ctx, data, e);
    e.emClass = TextToEnum(data["Class"], AnalyseClassNames);
    e.nAlarmType = GetJsonIntInRange(data["AlarmType"], 0, 2, 0);
    e.emDetectionSceneType = TextToEnum(data["DetectionSceneType"], sceneNames);
}

void readAbnormal(json::Value object, AbnormalObjectInfo& r) noexcept {
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
}

void fillAbnormal(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_ABNORMAL_INFO& e) {
    readUsual(ctx, data, e);
    ParseImageInfoWithPath(data["SceneImage"], e.stuSceneImage);
    e.nAreaID = data["AreaID"];
    e.nObjectNum = readList<readAbnormal>(data["Objects"], ctx.heap, e.stuObjects);
    e.emObjectType = data["ObjectType"].str() == "Pig";
    e.emAbnormalType = data["AbnormalType"].str() == "Retrograde";
}

void fillFish(EventContext& ctx, json::Value data, NET_DEV_EVENT_FISH_STATE_DETECTION_INFO& e) {
    readPlaced<LoosePointUnsigned>(ctx, data, e);
    e.nObjectNum = readList<ParseLivestockObject>(data["Objects"], ctx.heap, e.stuObjects);
    ParseImageInfoWithPath(data["SceneImage"], e.stuSceneImage);
    e.nCurrentQuantity = data["CurrentQuantity"];
    e.nAssessmentQuantity = data["AssessmentQuantity"];
    e.nActualQuantity = data["ActualQuantity"];
    e.nType = data["Type"];
    e.nLowFish = data["LowFish"];
}

const EventRow rows[] = {
    event<fillAnimals>("AnimalDetection"), event<fillStall>("BreedDetection"),
    event<fillAbnormal>("ObjectAbnormal"), event<fillCoexistence>("HumanAnimalCoexistence"),
    event<fillFish>("FishStateDetection"),
};

} // namespace

extern const EventFamily animal = {rows};

} // namespace devcodec
