#include "protocol/convert/listed_object.h"

#include "protocol/convert/geometry.h"
#include "protocol/convert/picture.h"
#include "utils/names.h"

namespace devcodec {

namespace {

constexpr std::string_view animalNames[] = {"Unknown",          "Pig", "Cat", "Dog", "Bird", "GoldenMonkey",
                                            "BlackBeckedCrane", "Rat"}; // spelled so

} // namespace

void ParseAnimalObject(json::Value animal, AnimalObjectInfo& r) noexcept {
    r.nObjectID = animal["ObjectID"];
    r.emCategory = TextToEnum(animal["Category"], animalNames);
    ParseIntArray4(animal["BoundingBox"], r.stuBoundingBox);
    r.nObjectWeight = animal["ObjectWeight"];
    ParseImageInfoWithPath(animal["ImageData"], r.stuImageData);
    r.nMotionStatus = animal["MotionStatus"];
    r.nInoutRegion = animal["InoutRegion"];
    r.nResultType = animal["ResultType"];
}

} // namespace devcodec
