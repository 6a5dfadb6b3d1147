#include "protocol/convert/ranges.h"

#include "protocol/convert/numbers.h"

#include <algorithm>

namespace devcodec {
namespace {

// Inside a table an empty array is a list too, such as that of a channel without rules.
int levels(json::Value value) noexcept {
    if (value.isNull() || !value.isArray()) return 0;
    const int count = value.size();
    for (const int step : {count / 16 + 1, 1}) { // a sample, then everything if the sample was all null
        int least = std::numeric_limits<int>::max();
        for (int i = 0; i < count; i += step)
            if (value[i].present()) least = std::min(least, levels(value[i]));
        if (least != std::numeric_limits<int>::max()) return least + 1;
    }
    return 1;
}

template <class Number>
bool packetRange(const FloatRange& range, json::Builder caps, Number (*converted)(double)) {
    caps["Max"] = converted(range.fMax);
    caps["Min"] = converted(range.fMin);
    if (range.abDefault) caps["Default"] = converted(range.fDefault);
    if (range.abStep) caps["Step"] = converted(range.fStep);
    return true;
}

} // namespace

int ArrayDepth(json::Value value) noexcept {
    if (value.isNull()) return -1;
    return value.isArray() && value.size() == 0 ? 0 : levels(value);
}

bool HoldsAnything(json::Value value) noexcept {
    if (!value.isArray()) return value.flag();
    for (const json::Value item : value)
        if (HoldsAnything(item)) return true;
    return false;
}

std::int32_t GetJsonIntInRange(json::Value value, std::int32_t min, std::int32_t max,
                               std::int32_t otherwise) noexcept {
    const std::int32_t number = value.i32();
    return value.isSigned() && number >= min && number <= max ? number : otherwise;
}

std::int32_t IntUpTo(json::Value value, std::int32_t most) noexcept {
    const std::int32_t number = value.i32();
    return number >= 0 && number <= most ? number : 0;
}

std::uint32_t IntToEnum(json::Value value, std::span<const std::uint32_t> numbers,
                        UnknownWord unknown) noexcept {
    const auto found = std::find(numbers.begin(), numbers.end(), static_cast<std::uint32_t>(value.i32()));
    if (found == numbers.end() && unknown == UnknownWord::zero) return 0;
    return static_cast<std::uint32_t>(found - numbers.begin());
}

void ParseEnum4(json::Value value, std::int32_t& number) noexcept {
    const std::int32_t read = value.i32();
    number = value.present() && read >= 0 && read <= 3 ? read : -1;
}

void PacketEnum4(json::Builder value, std::int32_t number) {
    if (number >= 0 && number <= 3) value = number;
}

bool ParseFloatRange(json::Value caps, FloatRange& range) noexcept {
    range = {};
    range.fMax = caps["Max"];
    range.fMin = caps["Min"];
    range.abDefault = caps["Default"].present();
    range.fDefault = caps["Default"];
    range.abStep = caps["Step"].present();
    range.fStep = caps["Step"];
    return true;
}

bool PacketFloatRange(const FloatRange& range, json::Builder caps) {
    return packetRange<double>(range, caps, [](double real) { return real; });
}

bool PacketIntRange(const FloatRange& range, json::Builder caps) {
    return packetRange(range, caps, truncated<std::int32_t>);
}

bool ParseFFCPeriodCaps(json::Value caps, FFCPeriodCaps& period) noexcept {
    period = {caps["MaxN"], caps["MaxP"], caps["Min"], caps["Step"], {}};
    return true;
}

} // namespace devcodec
