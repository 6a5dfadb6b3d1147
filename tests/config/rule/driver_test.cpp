// Rules of cameras in vehicles.

#include "config/rule/rules.h"

#include <devcodec/rule/driver.h>

using namespace devcodec::test;

namespace {

TEST(DriverRules, ComeBackAsTheyWereSent) {
    // Members of the same name differ in type from one warning to the next, so each block has its
    // own numbers. Sensitivity is a whole number for PressLineCfg and a fraction for the others,
    // and AlarmInterval is negative in one block and beyond the signed 32-bit range in another.
    expectRule<DriveAssistantRuleInfo>("DriveAssistant",
                                       R"({"WorkMode": 1, "PicNums": 2, "PicInterval": 3,
            "PressLineCfg": {"Enable": true, "VoiceBroadcastEnable": false, "Sensitivity": 4,
                "AlarmInterval": 5, "AlarmSpeed": 6, "AlarmReportSpeed": 7},
            "ForwardCollideCfg": {"Enable": false, "VoiceBroadcastEnable": true, "Sensitivity": 0.5,
                "AlarmInterval": 8, "AlarmSpeed": 9, "AlarmReportSpeed": 10},
            "TooCloseCfg": {"Enable": true, "VoiceBroadcastEnable": true, "Sensitivity": 1.5,
                "AlarmInterval": -11, "AlarmSpeed": 12, "AlarmReportSpeed": 13},
            "PedestrianOnZebraCfg": {"Enable": true, "Sensitivity": 2.5, "AlarmInterval": 4000000000},
            "TrafficLightStateCfg": {"Enable": false, "Sensitivity": 3.5, "AlarmInterval": 14},
            "FrontCarGoCfg": {"Enable": true, "Sensitivity": 4.5, "AlarmInterval": 15},
            "PedestrianOnZebraDiscourtesyCfg": {"Enable": true, "Sensitivity": 5.5, "AlarmInterval": 16},
            "SpeedLimitPlateCfg": {"Enable": true, "Sensitivity": 6.5, "AlarmInterval": 17}})",
                                       "", [](const auto& body) {
                                           EXPECT_EQ(body.stuPressLineCfg.nSensitivity, 4);
                                           // This interval is signed, whereas the one of
                                           // PedestrianOnZebraCfg, checked next, must hold
                                           // 4000000000 and so is unsigned. One shared type for
                                           // both would break one of the two checks.
                                           EXPECT_EQ(body.stuTooCloseCfg.nAlarmInterval, -11);
                                           EXPECT_EQ(body.stuPedestrianOnZebraCfg.nAlarmInterval,
                                                     4000000000U);
                                           // 6.5 has an exact binary form, so comparing floats for
                                           // equality is sound here. A value such as 0.1 would
                                           // need more care.
                                           EXPECT_EQ(body.stuSpeedLimitPlateCfg.fSensitivity, 6.5F);
                                       });

    // Every warning has a time of its own beside what they share.
    const auto warning = [](const std::string& name, const std::string& times) {
        // The text begins with a comma, so calls can be joined straight after an earlier member.
        // It also puts a comma before times, which therefore must hold at least one member and
        // must not end in a comma.
        return ", \"" + name + R"(": {"Enable": true, "AlarmInterval": 1, "AlarmSpeed": 2, )" + times + "}";
    };
    // reported ends in a comma and spoken does not, so reported goes first and spoken last in what
    // is passed as times.
    const std::string spoken = R"("VoiceBroadcastEnable": true)", reported = R"("AlarmReportSpeed": 3, )";
    // The times run from 11 to 20, a different one for each warning that has one, so a value read
    // into a neighbour's field shows up. NobeltCfg goes without the voice member, and
    // IdentityAnomalyCfg has the voice member but neither a report speed nor a time of its own.
    expectRule<DriveActionAnalyseRuleInfo>(
        "DriveActionAnalyse",
        R"({"Sensitivity": 1, "WorkMode": 2, "AlarmSpeed": 3, "GradeSpeed": 4, "PicNums": 5, "PicInterval": 6,
            "SubstitutionDrivingCfg": {"Enable": false, "VoiceBroadcastEnable": true})" +
            warning("FatigueCfg", reported + R"("EyesClosedTime": 11, "YawningTime": 12, )" + spoken) +
            warning("DistractCfg",
                    reported + R"("BowDownTime": 13, "GlanceRightAndLeftTime": 14, )" + spoken) +
            warning("CallingCfg", reported + R"("CallingTime": 15, )" + spoken) +
            warning("LeaveCfg", reported + R"("LeaveTime": 16, )" + spoken) +
            warning("InfraredBlockingCfg", reported + R"("InfraredBlockingTime": 17, )" + spoken) +
            warning("SmokingCfg", reported + R"("SmokingTime": 18, )" + spoken) +
            warning("CameraOcclusionCfg", reported + R"("CameraOcclusionTime": 19, )" + spoken) +
            warning("NobeltCfg", reported + R"("NobeltTime": 20)") + warning("IdentityAnomalyCfg", spoken) +
            "}",
        "", [](const auto& body) {
            EXPECT_EQ(body.nGradeSpeed, 4);
            // 15 was sent for CallingCfg alone, as was 19 for CameraOcclusionCfg, so these two
            // lines prove that the blocks are not mixed up.
            EXPECT_EQ(body.stuCallingCfg.nCallingTime, 15);
            EXPECT_EQ(body.stuCameraOcclusionCfg.nCameraOcclusionTime, 19);
            EXPECT_EQ(body.stuNobeltCfg.nAlarmReportSpeed, 3);
        });

    // These are pairs of type and config with no check of single fields. BlindSpotDetection comes
    // twice: once with two alarm lines, of which the second has a null line, and once with both
    // the region and the list of lines null.
    expectRules({
        {"HandsOffSteeringWheelDetection",
         R"({"Sensitivity": 1, "WorkMode": 2, "Postion": 3, "AlarmSpeed": 4, "AlarmReportSpeed": 5,
            "MinDuration": 6, "ReportInterval": 7, "PicNums": 8, "PicInterval": 9, "DetectRegion": [[1, 2]]})"},
        {"BlindSpotDetection",
         R"({"Sensitivity": 1, "WorkMode": 2, "Postion": 3, "DetectRegion": [[1, 2], [3, 4]],
            "AlarmLines": [{"Line": [[5, 6], [7, 8]]}, {"Line": null}]})"},
        {"BlindSpotDetection",
         R"({"Sensitivity": 1, "WorkMode": 2, "Postion": 3, "DetectRegion": null, "AlarmLines": null})"},
    });
}

} // namespace
