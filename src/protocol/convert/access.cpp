#include "protocol/convert/access.h"

#include "protocol/convert/ranges.h"
#include "utils/names.h"

#include <algorithm>
#include <iterator>

namespace devcodec {

std::int32_t ParseOpenMethod(json::Value method) noexcept {
    constexpr std::int32_t first[] = {1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 0, 12, 13, 14, 15, 16, 0};
    const std::int32_t number = method;
    if (method.isNull() || number < 0) return 0;
    constexpr std::int32_t methods = std::size(first);
    return number < methods ? first[number] : static_cast<std::int32_t>(number + std::uint32_t{1});
}

std::int32_t ParseHatColor(json::Value word) noexcept {
    constexpr std::string_view names[] = {"Unknown", "White", "Orange", "Pink",  "Black",  "Red",
                                          "Yellow",  "Gray",  "Blue",   "Green", "Purple", "Brown"};
    return word.str() == "Transparent" ? -1 : static_cast<std::int32_t>(TextToEnum(word, names));
}

std::uint32_t ParseRedScarfResult(json::Value result) noexcept {
    const std::uint32_t number = result;
    return result.isNull() ? 0 : number == 255 ? number : number + 1;
}

int ParseCompanions(json::Value passage, AccessCompanion (&companions)[12]) noexcept {
    int count = 0;
    const auto read = [&](std::string_view name, auto field) {
        const json::Value texts = passage[name];
        const int size = texts.isArray() ? texts.size(std::size(companions)) : 0;
        for (int i = 0; i < size; ++i) texts[i].text(companions[i].*field);
        count = std::max(count, size);
    };
    read("CompanionCards", &AccessCompanion::szCardNo);
    read("CompanionUserIDs", &AccessCompanion::szUserID);
    read("CompanionNames", &AccessCompanion::szName);
    return count;
}

void ParseManTemperature(json::Value temperature, ManTemperatureInfo& r) noexcept {
    const json::Value unit = temperature["TemperatureUnit"], type = temperature["TempType"];
    r.fCurrentTemperature = temperature["CurrentTemperature"];
    if (unit.present()) r.emTemperatureUnit = GetJsonIntInRange(unit, 0, 2, -1);
    r.bIsOverTemperature = temperature["IsOverTemperature"].flag();
    if (type.present()) r.emTempType = GetJsonIntInRange(type, 0, 2, -1);
}

void ParseAccessPassImage(json::Value image, AccessPassImage& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
    r.nType = GetJsonIntInRange(image["Type"], 0, 5, -1);
}

} // namespace devcodec
