#include "protocol/request/record_finder.h"

namespace devcodec {

void ConditionWriter::between(std::string_view name, std::int64_t from, std::int64_t to) const {
    json[name][0] = from;
    json[name][1] = to;
}

void ConditionWriter::range(std::string_view name, std::int64_t from, std::int64_t to) const {
    json[name][0] = "<>";
    json[name][1] = from;
    json[name][2] = to;
}

void ConditionWriter::compare(std::string_view name, json::Word how, std::int64_t number) const {
    json[name][0] = how;
    json[name][1] = number;
}

void ConditionWriter::period(const DateTime& from, const DateTime& to) const {
    PacketTimeText(json["StartTime"], from);
    PacketTimeText(json["EndTime"], to);
}

std::int64_t SecondsOfUtc(const DateTime& utc) noexcept {
    return std::max<std::int64_t>(UtcSecondsBetween({1970, 1, 1, 0, 0, 0}, utc), 0);
}

} // namespace devcodec
