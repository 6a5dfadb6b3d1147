#include "protocol/request/algorithm_pack.h"
#include "protocol/request/analyse_caps.h"
#include "protocol/request/analyse_scheme.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(AnalyseCaps, AreAskedForByGroup) {
    CReqAnalyseGetCaps request;
    expectParams(request, "intelli.getCaps", R"({"capsName": "Algorithm"})");
    request.group = AnalyseCapsGroup::scenes;
    expectParams(request, R"({"capsName": null})");
    request.group = AnalyseCapsGroup::multiChannel;
    expectParams(request, R"({"capsName": "MultiChannelMode"})");
}

TEST(AnalyseCaps, TellScenesAndAlgorithms) {
    CReqAnalyseGetCaps request;
    const AnalyseCaps& caps = request.caps;
    answer(request, R"({"caps": {"SupportedScene": ["Normal", "None of these"], "TotalDecodeCaps": 1,
        "TotalComputingCaps": 2, "SingleTaskComputingCaps": 3, "TotalCapacity": [{"Class": "Normal", "Number": 4,
            "Type": ["SignalLightNotBrightEnoughDetection", "IntelliDial", "CrossLineDetection", "?"],
            "NeedResources": 5}]}})");
    EXPECT_THAT(caps.scenes, ElementsAre(1, 0));
    EXPECT_EQ(caps.totalDecodeCaps, 1u);
    EXPECT_EQ(caps.totalComputingCaps, 2u);
    EXPECT_EQ(caps.singleTaskComputingCaps, 3u);
    ASSERT_EQ(caps.capacities.size(), 1u);
    EXPECT_EQ(caps.capacities[0].scene, 1);
    EXPECT_THAT(caps.capacities[0].rules, ElementsAre(0x41a, 0x371, 2, 0));
    EXPECT_EQ(caps.capacities[0].number, 4u);
    EXPECT_EQ(caps.capacities[0].needResources, 5u);

    answer(request, R"({"caps": {"Algorithm": [{"AlgorithmVendor": "Vireo"}, {"AlgorithmVendor": "x"}]}})");
    EXPECT_TRUE(caps.capacities.empty());
    EXPECT_EQ(caps.algorithms[0].vendor, 1);
    EXPECT_EQ(caps.algorithms[1].vendor, 0);
    EXPECT_NE(request.Deserialize(R"({"params": {"caps": {}}})"), 0u);
    EXPECT_EQ(caps.algorithms.size(), 2u);
}

TEST(AnalyseCaps, TellUpgradesAndPlatform) {
    CReqAnalyseGetCaps request;
    const AnalyseCaps& caps = request.caps;
    answer(request, R"({"caps": {"SupportOnlyAlgorithmUpgrade": true, "SupportUpgradeAIType": [
            {"SdkInfo": [{"ApiVersion": 1, "Compiler": 2, "Name": "s", "SdkVersion": "3"}],
             "ModelInfo": [{"Name": "m", "Version": "4"}]}, 0, 0],
        "Storage": [{"Type": "KZOP", "Addr": 5, "Size": 6, "Fstype": "ubifs", "Block": 7}],
        "BuildInfo": {"Svn": {"Addr": "svn", "Revision": 8}, "PackName": "p"},
        "PlatformInfo": {"Platform": "a", "Engine": "b", "EngineVersion": "c"},
        "SupportAlgorithmURLUpgrade": true, "SupporAnalyseTaskManager": true, "SupportFeatureDB": true,
        "SupportUnloadOilLocalFunc": true, "AISolutionList": [{"AMCC": "x", "SolutionType": "BDSolution"}],
        "IntelligentStaticCapability": {"SupportMatchTwoFace": true, "SupportIntelliTaskFlow": true,
            "SearchObjectTypeMask": 4294967295, "SupportDetectObjectTypeMask": 9}}})");
    EXPECT_TRUE(caps.onlyAlgorithmUpgrade);
    ASSERT_EQ(caps.upgrades.size(), 1u); // numbers are no types
    EXPECT_EQ(caps.upgrades[0].sdks[0].apiVersion, 1u);
    EXPECT_EQ(caps.upgrades[0].sdks[0].compiler, 2u);
    EXPECT_EQ(caps.upgrades[0].sdks[0].name, "s");
    EXPECT_EQ(caps.upgrades[0].sdks[0].version, "3");
    EXPECT_EQ(caps.upgrades[0].models[0].name, "m");
    EXPECT_EQ(caps.upgrades[0].models[0].version, "4");
    ASSERT_EQ(caps.storage.size(), 1u);
    EXPECT_EQ(caps.storage[0].type, 3);
    EXPECT_EQ(caps.storage[0].address, 5u);
    EXPECT_EQ(caps.storage[0].size, 6u);
    EXPECT_EQ(caps.storage[0].fileSystem, 3);
    EXPECT_EQ(caps.storage[0].block, 7u);
    EXPECT_STREQ(caps.buildInfo.szSvnAddr, "svn");
    EXPECT_EQ(caps.buildInfo.nSvnRevision, 8u);
    EXPECT_STREQ(caps.buildInfo.szPackName, "p");
    EXPECT_EQ(caps.platform.dwSize, sizeof caps.platform);
    EXPECT_STREQ(caps.platform.szPlatform, "a");
    EXPECT_STREQ(caps.platform.szEngine, "b");
    EXPECT_STREQ(caps.platform.szEngineVersion, "c");
    EXPECT_TRUE(caps.urlUpgrade && caps.taskManager && caps.featureDatabase && caps.unloadOil);
    EXPECT_EQ(caps.solutions[0].amcc, "x");
    EXPECT_EQ(caps.solutions[0].type, 4);
    EXPECT_TRUE(caps.staticCaps.bSupportMatchTwoFace && caps.staticCaps.bSupportIntelliTaskFlow);
    EXPECT_FALSE(caps.staticCaps.bSupportContentSearch);
    EXPECT_EQ(caps.staticCaps.dwSearchObjectTypeMask, 0xFFFFFFFFu);
    EXPECT_EQ(caps.staticCaps.dwSupportDetectObjectTypeMask, 9u);
}

TEST(AnalyseCaps, TellModesOfSeveralChannels) {
    CReqAnalyseGetCaps request;
    const AnalyseCaps& caps = request.caps;
    answer(request, R"({"caps": {"MultiChannelMode": {
        "IndepMode": [[{"Channel": 1, "Type": "a"}], 5],
        "CompMode": [[null, {"Channel": 2, "Type": "b", "RuleTypes": ["c", "d"]}]],
        "CompModeEx": [{"CompChannel": {"MasterChannel": [3], "SlaveChannel": [4, 5]}, "CompName": "e",
            "CompType": "f", "CompList": [{"Channel": 6, "SceneType": "g", "RuleTypes": ["h"]}]}]}}})");
    ASSERT_EQ(caps.independent.size(), 2u);
    EXPECT_EQ(caps.independent[0][0].channel, 1);
    EXPECT_EQ(caps.independent[0][0].type, "a");
    EXPECT_TRUE(caps.independent[1].empty());
    ASSERT_EQ(caps.composed[0].size(), 2u);
    EXPECT_EQ(caps.composed[0][0].type, "");
    EXPECT_THAT(caps.composed[0][1].rules, ElementsAre("c", "d"));
    ASSERT_EQ(caps.composedEx.size(), 1u);
    const ComposedChannels& channels = caps.composedEx[0];
    EXPECT_THAT(channels.masters, ElementsAre(3));
    EXPECT_THAT(channels.slaves, ElementsAre(4, 5));
    EXPECT_EQ(channels.name + channels.type, "ef");
    EXPECT_EQ(channels.channels[0].channel, 6);
    EXPECT_EQ(channels.channels[0].type, "g");
    EXPECT_THAT(channels.channels[0].rules, ElementsAre("h"));
}

TEST(AnalyseCaps, SolutionsAreNotified) {
    CReqAttachAISolutionList attach;
    answer(attach, R"({"SID": 5})");
    EXPECT_EQ(attach.SID, 5);
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyAISolutionList", "params": {"SID": 6,
        "AISolutionList": [{"AMCC": "a", "SolutionType": "OD_OC_Solution"}, {"SolutionType": "od_oc_solution"}]}})"),
              0u);
    EXPECT_EQ(attach.SID, 6);
    ASSERT_EQ(attach.solutions.size(), 2u);
    EXPECT_EQ(attach.solutions[0].amcc, "a");
    EXPECT_EQ(attach.solutions[0].type, 3);
    EXPECT_EQ(attach.solutions[1].type, 0);
}

TEST(AnalyseScheme, IsChangedWithinATransaction) {
    CReqGetSchemeInfo list;
    list.scheme = -1;
    expectParams(list, "intelliScheme.getSchemeInfo", R"({"schemeID": -1})");
    answer(list, R"({"Infos": [{"schemeID": 3, "schemeState": true, "schemeName": "n", "masterSlaveMode": -1},
                               {"masterSlaveMode": 0}, {}]})");
    ASSERT_EQ(list.schemes.size(), 3u);
    EXPECT_EQ(list.schemes[0].id, 3);
    EXPECT_TRUE(list.schemes[0].enabled);
    EXPECT_EQ(list.schemes[0].name, "n");
    EXPECT_EQ(list.schemes[0].masterSlaveMode, 1);
    EXPECT_EQ(list.schemes[1].masterSlaveMode, 2);
    EXPECT_EQ(list.schemes[2].masterSlaveMode, 0);

    CReqBeginTransaction begin;
    answer(begin, R"({"transactionID": 9})");
    EXPECT_EQ(begin.transaction, 9u);
    CReqSetScheme set;
    set.scheme = 3;
    set.transaction = 9;
    set.enable = true;
    expectParams(set, "intelliScheme.setScheme", R"({"schemeID": 3, "transactionID": 9, "enable": true})");
    CReqModifyScheme modify;
    modify.scheme = 3;
    modify.name = "night";
    expectParams(modify, "intelliScheme.modifyScheme", R"({"Info": {"schemeID": 3, "schemeName": "night"}})");
    EXPECT_EQ(modify.Deserialize("{}"), 0u);
    EXPECT_NE(modify.Deserialize(R"({"error": {"code": 285409284}})"), 0u);
    CReqDeleteScheme remove;
    remove.scheme = 3;
    expectParams(remove, "intelliScheme.deleteScheme", R"({"schemeID": 3})");
    CReqEndTransaction end;
    end.transaction = 9;
    expectParams(end, "intelliScheme.endTransaction", R"({"transactionID": 9})");
}

TEST(AlgorithmPack, IsImported) {
    CImportByUrl import;
    import.url = "http://10.0.0.7/pack";
    import.checkSum = "c0";
    import.name = "pack";
    import.solution = 7;
    expectParams(import, "AlgoPackManager.importByUrl",
                 R"({"Url": "http://10.0.0.7/pack", "CheckSum": "c0", "AlgoPackName": "pack",
                             "AlgoSolution": "", "AlgoTemplateCfg": null})");
    import.solution = 4;
    import.templates = {{"n", "t", "i", -5, {}},
                        { "",
                          "",
                          "",
                          0,
                          { {1,
                             "cat",
                             { {2,
                                "colour",
                                { { 3,
                                    "black" } }},
                               { 4,
                                 "size",
                                 {} } }},
                            { 5,
                              "dog",
                              {} } } }};
    expectParams(import, R"({"Url": "http://10.0.0.7/pack", "CheckSum": "c0", "AlgoPackName": "pack",
        "AlgoSolution": "BDSolution", "AlgoTemplateCfg": [
            {"Name": "n", "Type": "t", "AlgoID": "i", "UserData": {"AlarmId": -5}, "Objects": null},
            {"Name": "", "Type": "", "AlgoID": "", "UserData": {"AlarmId": 0}, "Objects": [
                {"Key": 1, "Label": "cat", "Attribute": [
                    {"AttrID": 2, "AttrName": "colour", "AttrMap": [{"Key": 3, "Value": "black"}]},
                    {"AttrID": 4, "AttrName": "size"}]},
                {"Key": 5, "Label": "dog"}]}]})");
    answer(import, R"({"TaskID": 6})");
    EXPECT_EQ(import.task, 6u);

    CCancelImport cancel;
    cancel.task = 6;
    expectParams(cancel, "AlgoPackManager.cancelImport", R"({"TaskID": 6})");

    CAttachImportResult attach;
    expectParams(attach, "AlgoPackManager.attachImportResult", R"({"TaskID": []})");
    attach.tasks = {6, 7};
    expectParams(attach, R"({"TaskID": [6, 7]})");
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyAlgoPackResult", "params": {"Infos": [
        {"TaskID": 6, "State": "Failed", "Progress": 50, "FailedCode": 65535}, {"FailedCode": 10},
        {"FailedCode": 11}, {}]}})"),
              0u);
    ASSERT_EQ(attach.imports.size(), 4u);
    EXPECT_EQ(attach.imports[0].task, 6u);
    EXPECT_EQ(attach.imports[0].state, "Failed");
    EXPECT_EQ(attach.imports[0].progress, 50u);
    std::vector<std::int32_t> codes;
    for (const AlgorithmPackImport& result : attach.imports) codes.push_back(result.failedCode);
    EXPECT_THAT(codes, ElementsAre(11, 10, -1, -1));
}

} // namespace
