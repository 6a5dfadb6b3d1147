/*
 * Keeps JSON members in a record's reserved bytes, beside a checksum of their text, and reads them
 * back only while the two agree; bytes that don't match their mark count as holding nothing.
 */
#include "protocol/convert/whole.h"

#include <cstring>

namespace devcodec {

namespace {

std::uint32_t checksum(std::string_view text) noexcept {
    std::uint32_t sum = 2166136261; // FNV-1a
    for (const char c : text) sum = (sum ^ static_cast<std::uint8_t>(c)) * 16777619;
    return sum;
}

} // namespace

void Spare::keep(std::string_view name, json::Value sent) const {
    json::Document members = kept();
    members.build()[name] = sent;
    const std::string object = json::write(members.root());
    // An object of exactly size_ bytes is turned away too, so that a zero remains behind the text.
    // After this return the older object and its mark still stand.
    if (object.size() >= size_) return;
    auto* text = const_cast<std::uint8_t*>(object_);
    std::memset(text, 0, size_);
    std::memcpy(text, object.data(), object.size());
    const std::uint32_t mark = checksum(object);
    std::memcpy(const_cast<std::uint8_t*>(mark_), &mark, sizeof mark);
}

json::Document Spare::kept() const {
    if (object_[0] != '{') return json::Document::invalid();
    const std::string_view object = text::field(reinterpret_cast<const char*>(object_), size_);
    std::uint32_t mark = 0;
    std::memcpy(&mark, mark_, sizeof mark);
    return mark == checksum(object) ? json::Document::read(object) : json::Document::invalid();
}

} // namespace devcodec
