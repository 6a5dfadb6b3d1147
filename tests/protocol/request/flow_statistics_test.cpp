#include "protocol/request/flow_statistics.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(FlowStatistics, AreReadHoweverTheyCome) {
    const auto lanes = [](const auto& request) {
        std::vector<int> all;
        for (const TrafficFlowRecord& record : request.records) all.push_back(record.nLane);
        return all;
    };
    CReqTrafficFluxStatAttach attach;
    EXPECT_EQ(attach.Serialize(), "");
    EXPECT_EQ(attach.Deserialize(R"({"result": true})"), 0U);
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyFlow", "params": {"info": [
        {"Lane": 1, "Vehicles": 7}, null, {"Lane": 2}]}})"),
              0U);
    EXPECT_THAT(lanes(attach), ElementsAre(1, 2));
    EXPECT_EQ(attach.records[0].nVehicles, 7);

    CReqTrafficFluxStatStartFind find;
    answer(find, R"({"token": 5, "totalCount": 40})");
    EXPECT_EQ(find.token, 5U);
    EXPECT_EQ(find.totalCount, 40U);

    CReqTrafficFluxStatDoFind next;
    const std::string info = R"("info": [{"Lane": 1}, {"Lane": 2}, {"Lane": 3}]})";
    answer(next, R"({"found": 2, )" + info);
    EXPECT_THAT(lanes(next), ElementsAre(1, 2));
    answer(next, R"({"found": 10, )" + info);
    EXPECT_THAT(lanes(next), ElementsAre(1, 2, 3));
    answer(next, "{" + info);
    EXPECT_THAT(lanes(next), IsEmpty());

    TrafficFlowStatCaps caps = {};
    const json::Document reply = json::Document::read(
        R"({"caps": {"SupportRealFlowStatCaps": true, "SupportInstantFlowStatCaps": 1}})");
    ParseTrafficFlowStatCaps(reply.root(), caps);
    EXPECT_THAT((std::array{caps.bRealFlow, caps.bPeriodFlow, caps.bInstantFlow}), ElementsAre(1, 0, 1));
}

} // namespace
