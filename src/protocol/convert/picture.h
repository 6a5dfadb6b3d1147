// The pictures of events and replies, and GPS positions.
//
// Every field of a picture's record is read, and 0 or empty when the device doesn't send its member; only
// nIndexInData is -1 then. Reserved bytes stay as they are.
#pragma once

#include "utils/heap.h"
#include "utils/json/document.h"

#include <devcodec/picture.h>

namespace devcodec {

// An image's "IndexInData", or -1.
std::int32_t indexInData(json::Value image) noexcept;

void ParseImageInfo(json::Value image, ImageInfo& picture) noexcept;
void ParseImageInfoWithPath(json::Value image, ImageInfoWithPath& picture) noexcept;
void ParseImageInfoWithId(json::Value image, ImageInfoWithId& picture) noexcept;
void ParsePictureRecord(json::Value image, PictureRecord& picture) noexcept;
void ParseCandidateImageInfo(json::Value image, CandidateImageInfo& picture) noexcept;
void ParseDetectedImageInfo(json::Value image, DetectedImageInfo& picture) noexcept;
void ParseImageFileBrief(json::Value image, ImageFileBrief& picture) noexcept;
void ParseHumanImageBrief(json::Value image, HumanImageBrief& picture) noexcept;

// The file's path is as long as it is, in memory of the heap.
void ParsePersonImageInfo(json::Value image, Heap& heap, PicInfo& picture) noexcept;
void ParsePersonImageInfoEx(json::Value image, Heap& heap, PersonImageInfoEx& picture) noexcept;

// Coordinates as [degrees, minutes, seconds]; anything shorter is 0.
void ParseGpsInfo(json::Value gps, GpsInfo& position) noexcept;
// Coordinates as numbers. Negative ones become 0; the signed form keeps their bits.
void ParseGpsPosition(json::Value gps, GpsPosition& position) noexcept;
void ParseGpsPositionSigned(json::Value gps, GpsPosition& position) noexcept;

// [degrees, minutes, seconds], read as millionths of a degree and written from degrees.
double ParseDmsCoordinateReal(json::Value dms) noexcept;
void PacketDmsCoordinate(json::Builder dms, double degrees);

} // namespace devcodec
