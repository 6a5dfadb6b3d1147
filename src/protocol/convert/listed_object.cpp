#include "protocol/convert/listed_object.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/picture.h"
#include "protocol/convert/scene.h"
#include "protocol/convert/time.h"
#include "protocol/convert/words.h"
#include "utils/names.h"

#include <iterator>

namespace devcodec {

namespace {

constexpr std::string_view animalNames[] = {"Unknown",          "Pig", "Cat", "Dog", "Bird", "GoldenMonkey",
                                            "BlackBeckedCrane", "Rat"}; // spelled so
constexpr std::string_view livestockNames[] = {"", "Pig"};

// What both records of an animal have.
template <class Animal>
void readAnimal(json::Value animal, Animal& r) noexcept {
    r.nObjectID = animal["ObjectID"];
    ParseIntArray4(animal["BoundingBox"], r.stuBoundingBox);
    r.nObjectWeight = animal["ObjectWeight"];
    r.nMotionStatus = animal["MotionStatus"];
    r.nInoutRegion = animal["InoutRegion"];
    r.nResultType = animal["ResultType"];
}

} // namespace

void ParseAnimalObject(json::Value animal, AnimalObjectInfo& r) noexcept {
    readAnimal(animal, r);
    r.emCategory = TextToEnum(animal["Category"], animalNames);
    ParseImageInfoWithPath(animal["ImageData"], r.stuImageData);
}

void ParseLivestockObject(json::Value animal, LivestockObjectInfo& r) noexcept {
    readAnimal(animal, r);
    r.emCategory = TextToEnum(animal["Category"], livestockNames);
    ParseImageInfoWithSnapTime(animal["ImageData"], r.stuImageData);
}

void ParseTrackedObject(json::Value object, TrackedObject& r) noexcept {
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    ParseShortRect(object["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    ExactPointUnsigned(object["Center"], r.stuCenter);
    r.nObjectID = object["ObjectID"];
    r.nRelativeID = object["RelativeID"];
    r.emAction = TextToEnum(object["Action"], ObjectActionNames);
    r.nUniformStyle = object["UniformStyle"];
}

void ParseAnythingObject(json::Value object, AnythingObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    const json::Value type = object["GEObjectType"];
    r.nTypeIndex = type["TypeIndex"];
    type["TypeName"].text(r.szTypeName);
    r.nConfidence = object["Confidence"];
    r.emAction = TextToEnum(object["Action"], ObjectActionNames);
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
    ParseIntArray4(object["OriginalBoundingBox"], r.stuOriginalBoundingBox);
    ExactPoint(object["Center"], r.stuCenter);

    const json::Value color = object["MainColor"];
    r.bMainColor = color.present();
    for (int i = 0; i < 4; ++i) r.byMainColor[i] = static_cast<std::uint8_t>(color[i].i32());

    const json::Value image = object["Image"];
    r.nImageOffset = image["Offset"];
    r.nImageLength = image["Length"];
    r.nImageWidth = image["Width"];
    r.nImageHeight = image["Height"];
    image["FilePath"].text(r.szImageFilePath);

    const json::Value time = object["CurrentTimeStamp"];
    r.stuCurrentTime = MakeDateTimeUtc(time["UTC"].u32());
    r.stuCurrentTime.millisecond = time["UTCMS"];
}

void ParsePackObject(json::Value object, PackObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.emObjectType = TextToEnum(object["ObjectType"], ObjectTypeNames);
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
    ExactPoint(object["Center"], r.stuCenter);
}

void ParseBulletHole(json::Value hole, BulletHole& r) noexcept {
    r.nObjectID = hole["ObjectID"];
    hole["ObjectType"].text(r.szObjectType);
    ReadIntArray4(hole["BoundingBox"], r.stuBoundingBox);
    LongPoint(hole["Center"], r.stuCenter);
    r.nSequence = hole["Sequence"];
    r.nScore = hole["Score"];
}

void ParseFaceBodyObject(json::Value object, FaceBodyObject& r) noexcept {
    r.nObjectID = object["ObjectID"];
    r.nRelativeID = object["RelativeID"];
    object["ObjectType"].text(r.szObjectType);
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
    ParseIntArray4(object["OriginalBoundingBox"], r.stuOriginalBoundingBox);
}

void ParseHighTossStartPoint(json::Value start, HighTossStartPoint& r) noexcept {
    constexpr ArrayReader<std::uint16_t, 2, Misfit::reads> readPoint;
    const json::Value box = start["BelongBox"];
    for (int i = 0; i < box.size(std::size(r.stuBelongBox)); ++i) readPoint(box[i], r.stuBelongBox[i]);
    start["BoxInfo"].text(r.szBoxInfo);
    readPoint(start["Point"], r.stuPoint);
}

} // namespace devcodec
