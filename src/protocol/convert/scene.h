// An event's scene: its picture, its class, its regions, and small records that a few events carry.
//
//     e.pstuSceneImage = MakeImageInfoWithSnapTime(data["SceneImage"], heap);
//     e.nDetectRegionNum = ParsePointArray16(data["DetectRegion"], e.stuDetectRegion);
//
// Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/heap.h"
#include "utils/names.h"

#include <devcodec/scene.h>

#include <span>

namespace devcodec {

// nIndexInData is -1 for a missing picture, and for one that doesn't tell it.
void ParseImageInfoWithSnapTime(json::Value image, SCENE_IMAGE_INFO_EX& record) noexcept;
// Most events hold the record in their heap, whether there is a picture or not.
SCENE_IMAGE_INFO_EX* MakeImageInfoWithSnapTime(json::Value image, Heap& heap) noexcept;

// 0 for an unknown word.
std::uint32_t ParseSceneClass(json::Value word) noexcept;
std::uint32_t GetXRayItemType(json::Value word) noexcept;
std::uint32_t ParseCallerType(json::Value call) noexcept; // the call's "Caller"
extern const Names SceneClassNames;
extern const Names XRayItemNames;

// Passes over items that are no points, and gives the number of those that are.
int ParsePointArray16(json::Value points, std::span<Point> region) noexcept;

void ParseEventSource(json::Value source, EventSourceInfo& record) noexcept;
void ParseGoodsInfo(json::Value goods, GoodsInfo& record) noexcept;

// What an event's "Extension" and a person's "HumanTraitExtension" add.
void ParseEventLongID(json::Value extension, char (&id)[52]) noexcept;
void ParseAdditionalCode(json::Value extension, char (&code)[36]) noexcept;

} // namespace devcodec
