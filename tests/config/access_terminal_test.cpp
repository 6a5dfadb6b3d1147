/*
 * Checks how the settings and capabilities of access terminals are read from JSON, and that
 * settings survive being written again. The settings go through expectRoundTrips. The capabilities
 * go through a helper that parses into a record already filled by usedRecords, so that a member
 * the parser skipped can be told from one it set to 0.
 */
#include "support.h"

#include <devcodec/config/access_terminal.h>

using namespace devcodec::test;
using testing::Each;
using testing::ElementsAre;

namespace {

TEST(AccessTerminals, ComeBackAsTheyWereSent) {
    expectRoundTrips<PwdResetConfig>("PwdReset", {R"({"Enable": true})", R"({"Enable": false})"});
    // Two items need room for two records, which are passed in here. The term of -1 shows that the
    // sign is kept.
    expectRoundTrips("DelayStrategy", {R"([{"Enable": true, "PreArrearsTerm": -1, "ArrearsTerm": 30},
                          {"Enable": false, "PreArrearsTerm": 1, "ArrearsTerm": 2}])"},
                     usedRecords<DelayStrategyConfig>(2));
    expectRoundTrips<InfraredSetConfig>(
        "InfraredSet", {R"({"Mode": "Auto", "Light": "Medium"})", R"({"Mode": "", "Light": "High"})"});
    // 4000000000 is more than a signed 32-bit number holds, so it comes back only if the value is
    // treated as unsigned throughout.
    const std::string esd = R"({"StartCheckMode": 2, "Hand": {"HighValue": 4000000000, "LowValue": 10},
                                "LeftFoot": {"HighValue": 3, "LowValue": 4}, "RightFoot": {"HighValue": 5, "LowValue": 6}})";
    expectRoundTrips<ESDCommSettingConfig>("ESDCommSetting", {esd});
    // A round trip wouldn't notice two parts swapped both in reading and in writing, so the
    // structure is looked at as well. The three values differ, which tells hand, left foot and
    // right foot apart.
    const auto read = parse<ESDCommSettingConfig>("ESDCommSetting", esd);
    EXPECT_THAT((std::array{read->Hand.LowValue, read->LeftFoot.HighValue, read->RightFoot.LowValue}),
                ElementsAre(10, 3, 6));
}

// Wraps caps as the "params" of a reply and gives the record after parsing. The call must succeed
// even when caps is "null". The 5 in returned is no possible size of the record, so the check
// below proves that it was overwritten.
CFG_CAP_ACCESSCONTROL capabilities(const std::string& caps) {
    CFG_CAP_ACCESSCONTROL read = usedRecords<CFG_CAP_ACCESSCONTROL>()[0];
    std::uint32_t returned = 5;
    const std::string text = R"({"result": true, "params": )" + caps + "}";
    EXPECT_EQ(CLIENT_ParseData("accessControlManager.getCaps", text.c_str(), &read, sizeof read, &returned),
              1);
    EXPECT_EQ(returned, sizeof read);
    return read;
}
// What a four-byte member of the used record still holds when the parser hasn't written it.
constexpr std::uint32_t untouched = 0x78787878;

TEST(AccessTerminals, TellWhatTheyCan) {
    const CFG_CAP_ACCESSCONTROL r =
        capabilities(R"({"caps": {"AccessControlChannels": 4, "AccessControlAlarmRecord": true,
        "CustomPasswordEncryption": 1, "SupportFingerPrint": 2, "OnlySingleDoorAuth": 2, "AsynAuth": 1,
        "SpecialDaysSchedule": {"Support": true, "MaxSpecialDaysSchedules": 11, "MaxTimePeriodsPerDay": 12,
                                "MaxSpecialDayGroups": 13, "MaxDaysInSpecialDayGroup": 14},
        "SupportMultiUserMultiTypeAuth": true, "SupportFastImport": 1, "SupportFastCheck": 5, "SupportCallLift": true,
        "SupportLiftControlTypes": ["LinkMainVTO", "local485", 3], "SupportESD": true,
        "SupportSpecialDaysAlwaysOpenOrClose": false, "SupportPersonCollection": 15, "SupportSpecialDaysConfig": true,
        "SupportSetDoorChannelSensorType": false, "SupportAccessControlSnap": true, "CardSetFunction": 16,
        "SupportSetRepeatCardEnterTime": true,
        "SupportCallliftFunction": {"WeeklyPlan": true, "PublicFloors": true}, "SupportUserAuthCodeOpenDoor": true}})");
    // "SupportFastCheck" is sent as 5 and expected as -1, while the 1 of "SupportFastImport" stays
    // 1.
    EXPECT_THAT((std::array{r.nChannelNum, r.nSupportFastImport, r.nSupportFastCheck, r.nLiftControlTypeNum}),
                ElementsAre(4, 1, -1, 3));
    // Not each value arrives as sent: "CustomPasswordEncryption" goes from 1 to 2, and
    // "OnlySingleDoorAuth" from 2 to 0, though the 1 of "AsynAuth" stays 1.
    EXPECT_THAT(
        (std::array{r.bAccessControlAlarmRecord, r.nCustomPasswordEncryption, r.nSupportFingerPrint,
                    r.bOnlySingleDoorAuth, r.bAsynAuth, r.bSpecialDaysSchedule, r.nMaxSpecialDaysSchedules,
                    r.nMaxTimePeriodsPerDay, r.nMaxSpecialDayGroups, r.nMaxDaysInSpecialDayGroup}),
        ElementsAre(1, 2, 2, 0, 1, 1, 11, 12, 13, 14));
    // An unknown word and a number in the list become 0 but keep their places, and the count above
    // includes them. The fourth element lies behind the count and isn't written.
    EXPECT_THAT((std::array{r.emSupportLiftControlTypes[0], r.emSupportLiftControlTypes[1],
                            r.emSupportLiftControlTypes[2], r.emSupportLiftControlTypes[3]}),
                ElementsAre(2, 0, 0, untouched));
    // The mere presence of "SupportCallliftFunction" sets abLiftCallFunction. Within it, the two
    // members that weren't sent, bPublicOpenDayPlan and bOneClickControl, become 0 instead of
    // staying untouched.
    EXPECT_THAT((std::array{r.bSupportMultiUserMultiTypeAuth, r.bSupportCallLift, r.bSupportESD,
                            r.bSupportSpecialDaysAlwaysOpenOrClose, r.nSupportPersonCollection,
                            r.bSupportSpecialDaysConfig, r.bSupportSetDoorChannelSensorType,
                            r.bSupportAccessControlSnap, r.nCardSetFunction, r.bSupportSetRepeatCardEnterTime,
                            r.abLiftCallFunction, r.bWeeklyPlan, r.bPublicOpenDayPlan, r.bPublicFloors,
                            r.bOneClickControl, r.bSupportUserAuthCodeOpenDoor}),
                ElementsAre(1, 1, 1, 0, 15, 1, 0, 1, 16, 1, 1, 1, 0, 1, 0, 1));
}

TEST(AccessTerminals, LeaveAloneWhatTheySayNothingAbout) {
    // The last text has values of the wrong type: a fraction, a string, and a number in place of a
    // boolean. They count as not sent.
    for (const char* caps :
         {"null", R"({"caps": {}})",
          R"({"caps": {"CustomPasswordEncryption": 1.5, "SupportFingerPrint": "1", "SupportESD": 1}})"}) {
        const CFG_CAP_ACCESSCONTROL r = capabilities(caps);
        EXPECT_THAT((std::array{r.nCustomPasswordEncryption, r.nSupportFingerPrint, r.bOnlySingleDoorAuth,
                                r.bSpecialDaysSchedule, r.nMaxDaysInSpecialDayGroup, r.bSupportESD,
                                r.bWeeklyPlan, r.bOneClickControl, r.bSupportUserAuthCodeOpenDoor}),
                    Each(untouched))
            << caps;
        // These members are set to 0 when nothing is sent. With abLiftCallFunction at 0,
        // bWeeklyPlan and bOneClickControl keep their old content, so a caller must look at it
        // first.
        EXPECT_THAT((std::array{r.bSupportMultiUserMultiTypeAuth, r.bSupportCallLift,
                                r.nSupportPersonCollection, r.bSupportSpecialDaysConfig, r.nCardSetFunction,
                                r.bSupportSetRepeatCardEnterTime, r.abLiftCallFunction}),
                    Each(0))
            << caps;
        EXPECT_EQ(r.nSupportFastImport, 0) << caps;
    }
}

} // namespace
