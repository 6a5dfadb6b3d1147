#include "protocol/names/error_codes.h"
#include "utils/json/document.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(ErrorCodes, OfDevices) {
    const std::pair<std::uint32_t, std::optional<std::uint32_t>> cases[] = {
        {0, 0x80000015},          {0x01003007, 0x80000096}, {0x10030000, 0x8000043E},
        {0x10030003, 0x80000441}, {0x10030004, {}},         {0x1003000F, {}},
        {0x11030001, 0x80000007}, {0x111A0002, 0x8000021B}, {0x111A0014, 0x80000654},
        {0x111A0015, {}},         {0x11280003, 0x80000529}, {0x11350000, 0xFFFFFFFF},
        {0xF007FFFF, 0x8000043D}, {0xFFFFFFFF, {}},
    };
    for (const auto& [device, library] : cases)
        EXPECT_EQ(MapDeviceErrorCode(device), library) << std::hex << device;
}

TEST(ErrorCodes, OfReplies) {
    const std::pair<const char*, std::uint32_t> cases[] = {
        {R"({"result": false, "error": {"code": 285409281}})", 0x80000007},
        {R"({"result": false, "error": {"code": 4026990595}})", 0x80000007},
        {R"({"result": false, "error": {"code": -267976701}})", 0x80000007},
        {R"({"result": false, "error": {"code": 268632079}})", 0x80000015},
        {R"({"result": false, "error": {"code": "285409281"}})", 0x80000015},
        {R"({"result": false, "error": {"code": 0}})", 0x80000015},
        {R"({"result": false, "error": "no"})", 0x80000015},
        {R"({"result": false})", 0x80000015},
    };
    for (const auto& [reply, code] : cases)
        EXPECT_EQ(ParseReplyErrorCode(json::Document::read(reply).root()), code) << reply;
}

} // namespace
