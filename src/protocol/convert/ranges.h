// Numbers within limits: enum values that devices send as numbers, and the ranges that they can set.
#pragma once

#include "utils/json/document.h"
#include "utils/names.h"

#include <devcodec/common.h>

#include <span>
#include <string_view>

namespace devcodec {

// How many arrays lie around a device's records: 0 for one object, 1 for a list of them, 2 for a list of
// lists. Null gives -1, and an empty array 0.
//
// Only about 16 items of each array are looked at, however long it is. A channel without settings, which is
// null, doesn't hide the others.
int ArrayDepth(json::Value value) noexcept;

// Not null, "", 0, false, an empty list or object, or a list of nothing but these.
bool HoldsAnything(json::Value value) noexcept;

inline bool isRecord(json::Value item) noexcept {
    return item.present() && (item.isObject() || item.isArray());
}

// A number or a text beside records that stand under their names: a setting that the library doesn't know.
inline bool isSetting(json::Value item) noexcept { return !isRecord(item) && HoldsAnything(item); }

// The records that an object holds under their names. Null members are none, nor are settings; where nothing
// else stands there, the form is another.
template <class Visit>
void eachNamed(json::Value table, const Visit& visit) {
    bool hasRecords = false;
    table.members([&](std::string_view, json::Value item) { hasRecords |= isRecord(item); });
    table.members([&](std::string_view name, json::Value item) {
        if (item.present() && !(hasRecords && isSetting(item))) visit(name, item);
    });
}

// The number, if it is sent as an integer and lies in the range.
std::int32_t GetJsonIntInRange(json::Value value, std::int32_t min, std::int32_t max,
                               std::int32_t otherwise) noexcept;
// However it is sent, if it is not negative and not more than most; 0 otherwise.
std::int32_t IntUpTo(json::Value value, std::int32_t most) noexcept;

// The place of a number in a list of them.
std::uint32_t IntToEnum(json::Value value, std::span<const std::uint32_t> numbers,
                        UnknownWord unknown = UnknownWord::zero) noexcept;

// Enums with the values 0 to 3: anything else is read as -1, and not written.
void ParseEnum4(json::Value value, std::int32_t& number) noexcept;
void PacketEnum4(json::Builder value, std::int32_t number);

// "Max", "Min", and "Step" and "Default" where they are given.
bool ParseFloatRange(json::Value caps, FloatRange& range) noexcept;
bool PacketFloatRange(const FloatRange& range, json::Builder caps);
bool PacketIntRange(const FloatRange& range, json::Builder caps); // as whole numbers

bool ParseFFCPeriodCaps(json::Value caps, FFCPeriodCaps& period) noexcept;

} // namespace devcodec
