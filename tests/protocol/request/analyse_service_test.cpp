#include "protocol/request/analyse_service.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

std::string notification(const std::string& method, const std::string& params) {
    return R"({"method": ")" + method + R"(", "params": )" + params + "}";
}

TEST(AnalyseService, TellsWhatItHasRoomFor) {
    CReqAttachRemainAnalyseResource attach;
    expectParams(attach, "intelli.attachResource", "null");
    answer(attach, R"({"SID": 7})");
    const std::string text = notification("client.notifyIntelliResource", R"({"SID": 8,
        "RemainCapacity": [{"Class": "Normal", "Number": 3, "AlgorithmLib": "a"}, {"Class": "None of these"}],
        "TotalCapacity": [{"Class": "FaceDetection", "Number": 4, "AlgorithmLib": "b"}],
        "RemainDecodeCaps": 5, "RemainComputingCaps": 6,
        "RemainPictureCapacity": [{"Number": 7}], "TotalPictureCapacity": [{"Number": 8}, {"Number": 9}],
        "FeatureMatch": [{"Class": "Normal", "RepositoryType": [0, 3, 4, -1, "2"], "ComparePerSecond": 10,
                          "FeatureCapacity": 11, "FreeFeatureCapacity": 12}]})");
    EXPECT_EQ(attach.Deserialize(text), 0u);
    const RemainAnalyseResource& resource = attach.resource;
    ASSERT_EQ(resource.remain.size(), 2u);
    EXPECT_EQ(resource.remain[0].scene, 1);
    EXPECT_EQ(resource.remain[0].number, 3u);
    EXPECT_EQ(resource.remain[0].algorithmLib, "a");
    EXPECT_EQ(resource.remain[1].scene, 0);
    ASSERT_EQ(resource.total.size(), 1u);
    EXPECT_EQ(resource.total[0].number, 4u);
    EXPECT_EQ(resource.total[0].algorithmLib, "b");
    EXPECT_EQ(resource.remainDecodeCaps, 5u);
    EXPECT_EQ(resource.remainComputingCaps, 6u);
    ASSERT_EQ(resource.remainPicture.size(), 1u);
    EXPECT_EQ(resource.remainPicture[0].number, 7u);
    ASSERT_EQ(resource.totalPicture.size(), 2u);
    EXPECT_EQ(resource.totalPicture[1].number, 9u);
    ASSERT_EQ(resource.featureMatch.size(), 1u);
    EXPECT_THAT(resource.featureMatch[0].repositoryTypes, ElementsAre(0, 3, -1, -1, -1));
    EXPECT_EQ(resource.featureMatch[0].comparePerSecond, 10u);
    EXPECT_EQ(resource.featureMatch[0].featureCapacity, 11u);
    EXPECT_EQ(resource.featureMatch[0].freeFeatureCapacity, 12u);

    expectSent(CReqDetachRemainAnalyseResource(attach),
               R"({"id": 0, "method": "intelli.detachResource", "params": {"SID": 8}, "session": 0})");

    // The next notification leaves nothing of this one.
    EXPECT_EQ(attach.Deserialize(notification("client.notifyIntelliResource", R"({"FeatureMatch": [{}]})")),
              0u);
    EXPECT_TRUE(resource.remain.empty());
    EXPECT_EQ(resource.remainDecodeCaps, 0u);
    EXPECT_TRUE(resource.featureMatch[0].repositoryTypes.empty());

    EXPECT_NE(attach.Deserialize(notification("client.notifyIntelliResources", "{}")), 0u);
    EXPECT_EQ(resource.featureMatch.size(), 1u);
}

TEST(AnalyseService, TellsWhatRunsOnIt) {
    CReqAttachIntelliState state;
    EXPECT_EQ(state.Deserialize(notification("client.notifyState", R"({"SupportOnlyAlgorithmUpgrade": true,
        "Algorithm": [{"Class": "Normal", "AlgorithmVersion": "1", "AlgorithmLibVersion": "2",
                       "AlgorithmVendor": "Huafu"}]})")),
              0u);
    EXPECT_TRUE(state.onlyAlgorithmUpgrade);
    ASSERT_EQ(state.algorithms.size(), 1u);
    EXPECT_EQ(state.algorithms[0].scene, 1);
    EXPECT_EQ(state.algorithms[0].version, "1");
    EXPECT_EQ(state.algorithms[0].libVersion, "2");
    EXPECT_EQ(state.algorithms[0].vendor, 3);

    CAttachIntelliEnableInfo enabled;
    EXPECT_EQ(enabled.Deserialize(notification("client.notifyEnableInfo", R"({"DevIntelliAnalysisState": 2,
        "Info": [{"Channel": 1, "State": 0, "Enable": true, "AlgorithmClass": "Normal", "EnableRuleNum": 4}]})")),
              0u);
    EXPECT_TRUE(enabled.notified);
    ASSERT_EQ(enabled.infos.size(), 1u);
    EXPECT_EQ(enabled.infos[0].channel, 1);
    EXPECT_EQ(enabled.infos[0].state, 1u);
    EXPECT_TRUE(enabled.infos[0].enable);
    EXPECT_EQ(enabled.infos[0].scene, 1);
    EXPECT_EQ(enabled.infos[0].enableRuleNum, 4);
    EXPECT_EQ(enabled.Deserialize(notification("client.notifyEnableInfo", R"({"Info": [{"Channel": 7}]})")),
              0u);
    EXPECT_EQ(enabled.infos[0].state, 0u);
    EXPECT_EQ(enabled.analysisState, 2u);

    CReqGetChannelState channels;
    expectParams(channels, "intelli.getChannelState", "{}");
    channels.channels = {0, 5};
    expectParams(channels, R"({"Channel": [0, 5]})");
    answer(channels, R"({"State": [{"Channel": 5, "IntelliInfo": [{"Class": "Normal", "Type": ["a", "b"]}],
                                    "IntelliClosedInfo": [{"Class": "Face", "Type": ["c"]}, {}]}]})");
    ASSERT_EQ(channels.states.size(), 1u);
    EXPECT_EQ(channels.states[0].channel, 5u);
    ASSERT_EQ(channels.states[0].open.size(), 1u);
    EXPECT_EQ(channels.states[0].open[0].scene, "Normal");
    EXPECT_THAT(channels.states[0].open[0].types, ElementsAre("a", "b"));
    ASSERT_EQ(channels.states[0].closed.size(), 2u);
    EXPECT_THAT(channels.states[0].closed[0].types, ElementsAre("c"));
}

TEST(AnalyseService, TellsItsVersions) {
    CReqGetIntelliInfo versions;
    versions.channel = -1;
    versions.type = "Face";
    expectParams(versions, "intelli.getIntelliInfo", R"({"Channel": -1, "AlgType": "Face"})");
    answer(versions, R"({"VersionInfo": [{"AlgType": "Face", "FeatureVersion": "1", "AlgorithmVersion": "2"},
                                         {"Match": 1}]})");
    ASSERT_EQ(versions.versions.size(), 2u);
    EXPECT_EQ(versions.versions[0].type, "Face");
    EXPECT_EQ(versions.versions[0].featureVersion, "1");
    EXPECT_EQ(versions.versions[0].algorithmVersion, "2");
    EXPECT_EQ(versions.versions[0].match, -1);
    EXPECT_EQ(versions.versions[1].match, 1);

    CGetAlgMatchInfo match;
    answer(match, R"({"MatchType": "AlgorithmPartition", "Info": "x"})");
    EXPECT_EQ(match.info.dwSize, sizeof match.info);
    EXPECT_EQ(match.info.emMatchType, 2u);
    EXPECT_STREQ(match.info.szInfo, "x");
    EXPECT_NE(match.Deserialize(R"({"result": true})"), 0u);
}

TEST(AnalyseService, IsPolledAsItIsTold) {
    CSetPollingConfig polling;
    expectParams(polling, "intelli.setPollingConfig", R"({"Config": null})");
    polling.items = {{true, 3, "Global", {"a", "b"}, {"c"}}, {}};
    expectParams(polling, R"({"Config": [
        {"Enable": true, "Channel": 3, "GlobalType": "Global", "RulelType": ["a", "b"], "GlobalTypeList": ["c"]},
        {"Enable": false, "Channel": 0, "GlobalType": ""}]})");
}

} // namespace
