#include "protocol/names/split_words.h"

namespace devcodec {

namespace {

constexpr std::string_view streamTypes[] = {"Auto",   "Main", "Extra1",  "Extra2",
                                            "Extra3", "@",    "Preview", "Multiplay"};

constexpr std::string_view ownProtocols[] = {"Vireo2", "Vireo3",  "Onvif",   "VNC",   "TS",
                                             "ECloud", "General", "GB28181", "EHome", "SdpPush"};
constexpr std::int32_t firstVendor = 100;

std::int32_t positionOf(std::string_view word, Names names) noexcept {
    const std::uint32_t position = TextToEnum(word, names, UnknownWord::pastEnd);
    return position < names.size() ? static_cast<std::int32_t>(position) : -1;
}

} // namespace

std::int32_t StreamTypeFromText(std::string_view text) noexcept {
    const std::int32_t position = positionOf(text, streamTypes);
    return position < 0 ? 0 : position - 1;
}

std::string_view StreamTypeToText(std::int32_t type) noexcept {
    return wordOf(std::int64_t{type} + 1, streamTypes);
}

std::int32_t ProtocolTypeFromText(std::string_view text) noexcept {
    const std::int32_t own = positionOf(text, ownProtocols);
    return own < 0 ? firstVendor + DeviceVendorFromText(text) : own;
}

std::string_view ProtocolTypeToText(std::int32_t type) noexcept {
    return type < firstVendor ? EnumToText(type, ownProtocols, ZeroWord::own)
                              : DeviceVendorToText(static_cast<std::uint8_t>(type - firstVendor));
}

} // namespace devcodec
