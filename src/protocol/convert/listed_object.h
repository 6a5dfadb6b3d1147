// Objects that stand in lists of a few events only. Every record must arrive zeroed, as the heap hands it
// out.
#pragma once

#include "utils/json/value.h"

#include <devcodec/listed_object.h>

namespace devcodec {

void ParseAnimalObject(json::Value animal, AnimalObjectInfo& record) noexcept;
void ParseLivestockObject(json::Value animal, LivestockObjectInfo& record) noexcept;
void ParseTrackedObject(json::Value object, TrackedObject& record) noexcept;
void ParseAnythingObject(json::Value object, AnythingObject& record) noexcept;
void ParsePackObject(json::Value object, PackObject& record) noexcept;
void ParseBulletHole(json::Value hole, BulletHole& record) noexcept;
void ParseFaceBodyObject(json::Value object, FaceBodyObject& record) noexcept;
void ParseHighTossStartPoint(json::Value start, HighTossStartPoint& record) noexcept;

} // namespace devcodec
