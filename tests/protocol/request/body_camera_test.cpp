#include "protocol/request/body_camera.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(BodyCamera, ParamsGoBothWays) {
    expectKept<std::vector<StationSlot>>(
        stationSlots,
        R"({"list": [{"Slot": 1, "PoliceID": ["17", "18"]}, {"Slot": 2, "PoliceID": ["19"]}]})");
    expectKept<BodyCameraStates>(
        cameraStates, R"({"total": 90, "list": [{"State": 1, "SN": "A"}, {"State": 2, "SN": "B"}]})");
    expectKept<ListPart>(listPart, R"({"offset": 1, "count": 2})");

    auto query =
        expectKept<EvidenceQuery>(evidenceQuery, R"({"Channel": 1, "StartTime": "2026-05-06 07:08:09",
        "EndTime": "2026-05-07 07:08:09", "Types": ["dav", "jpg"], "Comment": "Bridge",
        "Custom": {"CrimeType": 2, "CrimeTag": 3}})");
    EXPECT_THAT(query.types, ElementsAre(2, 1));
    query.types = {2, 5};
    json::Document sent;
    Writer io(sent.build());
    evidenceQuery(io, query);
    EXPECT_EQ(json::write(sent["Types"]), normal(R"(["dav"])"));
}

TEST(BodyCamera, ListsAreRead) {
    std::vector<std::string> texts = {"kept"};
    EXPECT_FALSE(ParseTextList(json::Document::read(R"({"list": null})").root(), texts));
    EXPECT_THAT(texts, ElementsAre("kept"));
    EXPECT_TRUE(ParseTextList(json::Document::read(R"({"list": ["a", "b"]})").root(), texts));
    EXPECT_THAT(texts, ElementsAre("a", "b"));

    std::vector<bool> flags;
    ParseFlagList(json::Document::read(R"({"list": [true, false, 1]})").root(), flags);
    EXPECT_THAT(flags, ElementsAre(true, false, true));
}

} // namespace
