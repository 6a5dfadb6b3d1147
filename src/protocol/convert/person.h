// Persons of face databases.
//
// Records that are read must arrive zeroed, as the heap hands them out; what they point to lives in the heap.
// A bit of `flags` chooses what the device calls a thief: "Thief", or "ArgXT" with bit 0.
#pragma once

#include "utils/heap.h"
#include "utils/json/document.h"

#include <devcodec/person.h>

namespace devcodec {

// The four texts of a PersonInfo and the second extension of a PersonInfoEx are there for a missing person
// too.
void ParsePersonInfo(json::Value person, Heap& heap, PersonInfo& record) noexcept;
void ParsePersonInfoEx(json::Value person, Heap& heap, PersonInfoEx& record) noexcept;

void PacketPersonInfo(json::Builder person, const PersonInfo& record, std::uint32_t flags);
void PacketPersonInfo(json::Builder person, const PersonInfoEx& record, std::uint32_t flags);
void PacketPersonWithImages(json::Builder person, const PersonWithImages& record, std::uint32_t flags);
void PacketVehicleAttribute(json::Builder vehicle, const VehicleAttribute& record);

void ParsePassengerInfo(json::Value passenger, PassengerInfo& record) noexcept;

} // namespace devcodec
