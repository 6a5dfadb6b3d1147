// Events and other data when memory runs out, and what happens in the middle of a request for it. The tests
// stand between the library's heaps and the system's.

#include "protocol/event/events.h"

#include <devcodec/event/city.h>
#include <devcodec/event/traffic_flow.h>

#include <cstdlib>
#include <sys/wait.h>
#include <unistd.h>
#include <utility>

using namespace devcodec::test;
using testing::ElementsAre;

// Requests between these two sizes fail.
static thread_local std::size_t from = 0, to = 0;

extern "C" void* __libc_calloc(std::size_t count, std::size_t size);
extern "C" void* calloc(std::size_t count, std::size_t size) {
    const std::size_t bytes = count * size;
    return bytes >= from && bytes < to ? nullptr : __libc_calloc(count, size);
}

// What happens at each request of a call.
static thread_local void (*meanwhile)() = nullptr;

extern "C" void* __libc_malloc(std::size_t size);
extern "C" void* malloc(std::size_t size) {
    if (const auto happens = std::exchange(meanwhile, nullptr)) {
        happens();
        meanwhile = happens;
    }
    return __libc_malloc(size);
}

namespace {

// Memory is out from the end of the first event to that of the second.
std::vector<std::uint32_t>
deliverWithout(std::size_t least, std::size_t most,
               const std::function<void(const DEV_EVENT_SHOP_PRESENCE_INFO&)>& look) {
    const std::string text = events(
        event("WasteDumped", "{}") + ", " +
        event("ShopPresence", R"({"SceneImage": {"Offset": 1}, "MosaicImage": {}, "SecondEvaluation": 2})") +
        ", " + event("MaterialsStay", "{}"));
    const auto codes = deliver(text, [&](const Delivery& got) {
        from = to = 0;
        if (got.code == 0x247) from = least, to = most;
        if (got.code == 0x246) look(*static_cast<const DEV_EVENT_SHOP_PRESENCE_INFO*>(got.structure));
    });
    from = to = 0;
    return codes;
}

TEST(EventMemory, DropsTheEventThatFindsNone) {
    EXPECT_THAT(deliverWithout(100000, SIZE_MAX, [](const auto&) {}), ElementsAre(0x247, 0x253));
}

TEST(EventMemory, GoesWithoutPicturesThatFindNone) {
    EXPECT_THAT(deliverWithout(0, 100000,
                               [](const auto& e) {
                                   EXPECT_EQ(e.pstuMosaicImage, nullptr);
                                   EXPECT_EQ(e.bMosaicImage, 0);
                                   EXPECT_EQ(e.stuSceneImage.nOffset, 1U);
                                   EXPECT_EQ(e.nSecondEvaluation, 2);
                               }),
                ElementsAre(0x247, 0x246, 0x253));
}

TEST(EventMemory, GoesWithoutTheExtensionsOfLanesThatFindNone) {
    const std::string lanes = R"({"FlowStates": [{"Lane": 1}, {"Lane": 2}], "StopVehiclenum": 3})";
    from = sizeof(TrafficFlowLaneExtInfo), to = SIZE_MAX;
    deliver(events(event("TrafficFlowStat", lanes)), [](const Delivery& got) {
        from = to = 0;
        const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_FLOWSTAT_INFO*>(got.structure);
        EXPECT_EQ(numbers(e.nLaneNum, e.stuLanes[0].nLane, e.stuLanes[1].nLane, e.nStopVehiclenum),
                  numbers(2, 1, 2, 3));
        EXPECT_EQ(e.stuLanes[1].pstuExtension, nullptr);
    });
    from = to = 0;
}

TEST(DataMemory, IsMissedOnlyByWhatFindsNone) {
    const std::string members[] = {R"("ObjectList": [{}, {}, {}, {}, {}, {}, {}, {}])",
                                   R"("TrafficFlowStat": {})",
                                   R"("TrafficFlowStatInfo": [{}, {}, {}])",
                                   R"("VideoAnalyseRule": [{"Type": "StayDetection"}])",
                                   R"("VideoStatSummary": {})",
                                   R"("VideoSynopsisAnalyseRule": {})"};
    for (const std::string& member : members) {
        from = 5000, to = SIZE_MAX;
        const auto alone = receive(CLIENT_ParseDataByCallback, "{" + member + "}", {});
        const auto beside = receive(CLIENT_ParseDataByCallback,
                                    "{" + member + R"(, "Event": [)" + event("WasteDumped", "{}") + "]}", {});
        from = to = 0;
        EXPECT_EQ(alone.result, 0) << member;
        EXPECT_THAT(alone.codes, testing::IsEmpty()) << member;
        EXPECT_THAT(beside.codes, ElementsAre(0x247)) << member;
    }
}

// Wherever the library is just then, and whatever it holds.
TEST(ForkedProcess, EndsAtOnce) {
    static int forked, ended;
    meanwhile = [] {
        const pid_t child = fork();
        if (child == 0) {
            ualarm(900'000, 0);
            std::exit(0);
        }
        int status = -1;
        waitpid(child, &status, 0);
        ++forked, ended += status == 0;
    };
    // A long text has a parser of its own.
    deliver(events(event("WasteDumped", "{}")) + std::string(300'000, ' '), [](const Delivery&) {});
    meanwhile = nullptr;
    EXPECT_GT(forked, 3);
    EXPECT_EQ(ended, forked);
}

} // namespace
