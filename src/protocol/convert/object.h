// Detected objects, the records that most events and replies carry.
//
//     ParseMsgObject(data["Object"], heap, e.stuObject);
//
// Every record must arrive zeroed, as the heap hands it out. A missing object gives a record with its
// defaults: an unknown colour and no picture. What the records point to lives in the heap.
#pragma once

#include "utils/heap.h"
#include "utils/json/value.h"

#include <devcodec/object.h>

#include <string_view>

namespace devcodec {

// What a vehicle has behind its windscreen, as in the records' attachments.
inline constexpr std::string_view VehicleAttachmentNames[] = {"Unknown",   "Furniture", "Pendant",
                                                              "TissueBox", "Danger",    "PerfumeBox"};

void ParseMsgObject(json::Value object, Heap& heap, KZ_MSG_OBJECT& record) noexcept;
void ParseMsgObjectEx(json::Value object, Heap& heap, MsgObjectEx& record) noexcept;
void ParseMsgObjectEx2(json::Value object, Heap& heap, KZ_MSG_OBJECT_EX2& record) noexcept;

// {"Red": 80, "White": 20}, in the order that the records give.
void ParseColorSimilarity(json::Value similarities, std::uint8_t (&colors)[8]) noexcept;

void ParseFusionInfo(json::Value fusion, RadarFusionInfo& record) noexcept;

// Gives an object the main colour of "Red" or "Gray"; any other word leaves it as it was.
void ParseColorName(json::Value word, KZ_MSG_OBJECT& object) noexcept;

} // namespace devcodec
