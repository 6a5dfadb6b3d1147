#include "protocol/request/config_manager.h"

#include "utils/names.h"

namespace devcodec {

void CReqConfigDelete::read(json::Value params) {
    constexpr std::string_view names[] = {"NeedRestart", "NeedReboot", "WriteFileError", "CapsNotSupport",
                                          "ValidateFailed"}; // in order of their bits
    options = 0;
    for (const json::Value option : params["options"])
        if (const std::uint32_t bit = TextToEnumNoCase(option, names, UnknownWord::pastEnd);
            bit < std::size(names))
            options |= 1U << bit;
}

void CReqConfigGetMemberNames::read(json::Value params) {
    names.clear();
    for (const json::Value member : params["names"]) names.push_back(member.text());
}

} // namespace devcodec
