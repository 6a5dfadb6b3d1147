#include "protocol/names/error_codes.h"
#include "protocol/request/config_manager.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(ConfigManager, DeletesAConfiguration) {
    CReqConfigDelete request;
    request.name = "Encode";
    expectSent(request, R"({"id": 0, "method": "configManager.deleteConfig", "object": 0,
                            "params": {"name": "Encode"}, "session": 0})");
    answer(request, R"({"options": ["needrestart", "Later", "ValidateFailed"]})");
    EXPECT_EQ(request.options, needRestart | validateFailed);
    EXPECT_EQ(request.Deserialize(R"({"result": false, "params": {"options": ["WriteFileError"]}})"),
              error::badReply);
    EXPECT_EQ(request.options, writeFileError);
}

TEST(ConfigManager, ListsMemberNames) {
    CReqConfigGetMemberNames request;
    request.name = "RemoteDevice";
    expectSent(request, R"({"id": 0, "method": "configManager.getMemberNames", "object": 0,
                            "params": {"name": "RemoteDevice"}, "session": 0})");
    const std::string longName(2000, 'x');
    answer(request, R"({"names": ["A", 7, ")" + longName + R"("]})");
    EXPECT_THAT(request.names, ElementsAre("A", "", longName));
    answer(request, "{}");
    EXPECT_THAT(request.names, IsEmpty());
}

// A request that names nothing could reset everything.
TEST(ConfigManager, RestoresWhatIsNamed) {
    CReqConfigRestore restore;
    EXPECT_EQ(restore.Serialize(), "");
    restore.names = {"Encode", "VideoColor"};
    expectParams(restore, "configManager.restore", R"({"names": ["Encode", "VideoColor"]})");
    CReqConfigRestoreExcept except;
    EXPECT_EQ(except.Serialize(), "");
    except.names = {"Network"};
    expectSent(except, R"({"id": 0, "method": "configManager.restoreExcept", "params": {"names": ["Network"]},
                           "session": 0})");
}

TEST(ConfigManager, TellsOfChanges) {
    ReqAttachConfigChange attach;
    attach.session = 5;
    attach.id = 3;
    expectParams(attach, "configManager.attach", R"({"name": null, "proc": 6})");
    attach.name = "Encode";
    expectParams(attach, R"({"name": "Encode", "proc": 6})");
    answer(attach, "null");
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyConfigChange", "params": {}})"), 0u);
    EXPECT_TRUE(attach.notified);
    expectSent(ReqDetachConfigChange(attach), R"({"id": 0, "method": "configManager.detach",
                                                  "params": {"name": "Encode", "proc": 6}, "session": 5})");
}

TEST(ConfigManager, MovesConfigurationsInPacks) {
    CReqConfigPackExport out;
    expectParams(out, "configManager.exportPackConfig", "null");
    out.pack = {.type = 2, .password = "p"};
    expectParams(out, R"({"Type": 2, "Password": "p"})");
    answer(out, R"({"length": 500})");
    EXPECT_EQ(out.length, 500);

    CReqConfigPackImport in;
    in.length = 500;
    expectParams(in, "configManager.importPackConfig", R"({"length": 500})");
    in.pack = out.pack;
    expectParams(in, R"({"length": 500, "Type": 2, "Password": "p"})");
}

TEST(ConfigManager, TellsWhatItCanDo) {
    CReqGetMediaEncryptConfig encrypt;
    expectParams(encrypt, "configManager.getConfig", R"({"name": "MediaEncrypt"})");
    answer(encrypt, R"({"table": {"RTSPOverTls": {"Enable": true}, "PrivateMediaEncrypt": {
        "KeyFrameEncrypt": {"Enable": true, "VKUpdateTime": 60, "Algorithm": "SM4-OFB"}}}})");
    const MediaEncryptInfo& info = encrypt.info;
    EXPECT_THAT((std::array{info.bKeyFrameEncrypt, info.bRTSPOverTls, info.emAlgorithm}),
                ElementsAre(1, 1, 2));
    EXPECT_EQ(info.nVKUpdateTime, 60u);
    answer(encrypt, R"({"table": []})");
    EXPECT_EQ(info.dwSize, sizeof info);
    EXPECT_EQ(info.emAlgorithm, 0);

    CReqGetConfigManagerCaps manager;
    answer(
        manager,
        R"({"Info": {"ImportAndExportType": 3, "SupportPartExport": "false", "SupportPartImport": true}})");
    const ConfigManagerCaps& caps = manager.caps;
    EXPECT_EQ(caps.nImportAndExportType, 3);
    EXPECT_EQ(caps.bSupportPartExport, 1);
    EXPECT_EQ(caps.nSupportPartImport, 1u);
}

} // namespace
