// Packages under X-ray, and the waybills that come with them. Every record must arrive zeroed, as the heap
// hands it out.
#pragma once

#include "utils/heap.h"
#include "utils/json/document.h"

#include <devcodec/xray.h>

namespace devcodec {

// An item of "Inside", "MainViewInside" or "SlaveViewInside".
void ParseXRayInsideObject(json::Value item, XRayInsideObject& record) noexcept;

void ParseXRayPackage(json::Value package, Heap& heap, XRayPackageInfo& record) noexcept;
void PacketXRayPackage(json::Builder package, const XRayPackageInfo& record);

void ParseXRayViewRecord(json::Value inspection, XRayViewRecord& record) noexcept;

void ParseWaybillInfo(json::Value waybill, WaybillInfo& record) noexcept;
void PacketWaybillInfo(json::Builder waybill, const WaybillInfo& record);

} // namespace devcodec
