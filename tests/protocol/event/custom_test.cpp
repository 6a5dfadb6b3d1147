#include "protocol/event/events.h"

#include <devcodec/event/custom.h>

using namespace devcodec::test;

namespace {

TEST(CustomEvents, HandOnWhatAnAppTells) {
    using Event = DEV_EVENT_KZOP_CUSTOM_INFO;
    const std::string text(5000, 'x');
    const std::string members =
        R"({"AppInfo": {"AppName": "Counter", "AppVersion": "1.2"}, "Class": "Normal", "CustomData": ")" +
        text + "\"}";
    const auto look = [&](const Event& e) {
        EXPECT_STREQ(e.szAppName, "Counter");
        EXPECT_STREQ(e.szAppVersion, "1.2");
        EXPECT_STREQ(e.szClass, "Normal");
        EXPECT_EQ(e.szCustomData, text.substr(0, 4095));
    };
    expectEvent<Event>("KzopCustom", 0x306, members, look);
    expectEvent<Event>("KzopCustomOnce", 0x307, members, look);
    deliver(events(event("KzopCustom", "{}")), [](const Delivery& got) {
        EXPECT_EQ(static_cast<const Event*>(got.structure)->nSourceIndex, 0); // not -1, as elsewhere
    });
}

} // namespace
