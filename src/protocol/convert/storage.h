// Where recordings go, and the health of disks. Records that are read must arrive zeroed.
#pragma once

#include "utils/json/document.h"

#include <devcodec/storage.h>

namespace devcodec {

void ParseStoragePoint(json::Value point, StoragePoint& record) noexcept;
void PacketStoragePoint(json::Builder point, const StoragePoint& record);

void ParseDiskSmartAttribute(json::Value attribute, DiskSmartAttribute& record) noexcept;

} // namespace devcodec
