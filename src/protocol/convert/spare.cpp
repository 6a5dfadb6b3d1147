#include "protocol/convert/spare.h"

#include "utils/text.h"

#include <cstring>

namespace devcodec {

void Spare::keep(std::string_view text) const noexcept {
    auto* bytes = const_cast<std::uint8_t*>(bytes_);
    const std::uint32_t mark = checksum(text, kind_);
    std::memcpy(bytes, &mark, sizeof mark);
    std::memcpy(bytes + sizeof mark, text.data(), text.size());
    std::memset(bytes + sizeof mark + text.size(), 0, room() - text.size());
}

std::string_view Spare::kept() const noexcept {
    std::uint32_t mark = 0;
    std::memcpy(&mark, bytes_, sizeof mark);
    const std::string_view text = text::field(reinterpret_cast<const char*>(bytes_) + sizeof mark, room());
    return !text.empty() && mark == checksum(text, kind_) ? text : std::string_view();
}

} // namespace devcodec
