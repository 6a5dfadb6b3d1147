#include "protocol/event/events.h"

#include <devcodec/event/security_inspector.h>

using namespace devcodec::test;

namespace {

TEST(SecurityInspectorEvents, TellWhoDoesNotPayAttention) {
    using Event = DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO;
    for (const auto& [name, code] : {std::pair{"SecurityInspectorLookAround", 0x374},
                                     {"SecurityInspectorLowerHead", 0x375},
                                     {"SecurityInspectorTired", 0x376},
                                     {"SecurityInspectorYawn", 0x377}})
        expectEvent<Event>(name, code,
                           R"({"UserName": "Ann", "ImageInfo": [{"Type": 1, "Offset": 2, "Length": 3},
            {"Type": 2}]})",
                           [](const Event& e) {
                               EXPECT_STREQ(e.szUserName, "Ann");
                               const SecurityInspectorImage& image = e.stuImageInfo[0];
                               EXPECT_EQ(numbers(e.nImageInfoNum, image.nType, image.nOffset, image.nLength,
                                                 e.stuImageInfo[1].nType),
                                         numbers(2, 1, 2, 3, -1));
                           });
}

TEST(SecurityInspectorEvents, HaveNoMillisecondsWithoutATime) {
    deliver(events(event("SecurityInspectorYawn", R"({"UTCMS": 250})")), [](const Delivery& got) {
        const auto& e = *static_cast<const DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO*>(got.structure);
        EXPECT_EQ(e.stuUTC.millisecond, 0U);
    });
}

} // namespace
