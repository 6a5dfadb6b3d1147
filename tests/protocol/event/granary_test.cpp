#include "protocol/event/events.h"

#include <devcodec/event/granary.h>

using namespace devcodec::test;

namespace {

TEST(GranaryEvents, WatchTheGrain) {
    using Moved = DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO;
    expectEvent<Moved>("GranaryTransActionDetection", 0x484, R"({"DetectRegion": [[1, 2], null, [3, 4]]})",
                       [](const Moved& e) {
                           EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[2]), numbers(3, 3, 4));
                       });
    using Height = DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO;
    expectEvent<Height>("GrainHeightDetection", 0x48f, R"({"Value": 4.5, "EventType": 5})",
                        [](const Height& e) { EXPECT_EQ(numbers(e.fValue, e.nEventType), numbers(4.5, 5)); });
}

} // namespace
