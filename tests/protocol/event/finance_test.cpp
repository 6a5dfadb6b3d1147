/*
 * Checks events from counters, card readers, cabinets and cash boxes. The texts cover regions with
 * broken points, flags given as strings, sensor values nested several levels deep and words that
 * an event does not know. expectEvent parses each text and runs the checker on the structure, and
 * events with the same members share one checker.
 */
#include "protocol/event/events.h"

#include <devcodec/event/finance.h>

using namespace devcodec::test;

namespace {

TEST(FinanceEvents, WatchACounter) {
    // Each region has one entry that is no point: [3] lacks a coordinate and null is no list.
    const std::string members =
        R"({"DetectRegion": [[1, 2], [3], [4, 5]], "HumanDetectRegion": [[6, 7, 8], null, [9, 10]],
        "Objects": [{"ObjectID": 1}], "SceneImage": {"Offset": 2}})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
        // Broken entries are dropped and later ones move up, so both regions have 2 points. The
        // third number of [6, 7, 8] is ignored.
        EXPECT_EQ(numbers(e.nHumanDetectRegionNum, e.stuHumanDetectRegion[0], e.stuHumanDetectRegion[1]),
                  numbers(2, 6, 7, 9, 10));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID), numbers(1, 1));
    };
    expectEvent<DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO>("FinanceContrabandDetect", 0x301, members, look);
    // Only this call also looks at SceneImage, though the text above carries it for both events.
    expectEvent<DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO>("FinanceCashTransaction", 0x302, members,
                                                         [&](const auto& e) {
                                                             look(e);
                                                             EXPECT_EQ(e.stuSceneImage.nOffset, 2U);
                                                         });
}

TEST(FinanceEvents, KnowAForeignCardReader) {
    // There are no members of its own to look at, so this rests on the code, the size and the
    // shared items that expectEvent checks.
    expectEvent<DEV_EVENT_INSTALL_CARD_READER_INFO>("InstallCardReader", 0x220, "{}", [](const auto&) {});
}

TEST(FinanceEvents, KnowWhatIsKept) {
    // The string "x" counts as a true MisReport. "Card" becomes 4, while "Cash" is no kind that
    // this event knows and becomes 0.
    const struct {
        std::string members;
        int type, misReport;
    } cases[] = {{R"("ObjectType": "Card", "MisReport": "x")", 4, 1},
                 {R"("ObjectType": "Cash", "MisReport": false)", 0, 0}};
    for (const auto& c : cases) {
        using Event = DEV_EVENT_GOODS_DETECTION_INFO;
        // The cases hold bare members, so the braces are added here; expectEvent cuts its text
        // after the first one.
        expectEvent<Event>("GoodsDetection", 0x33d, "{" + c.members + "}", [&](const Event& e) {
            // Neither case gives a SceneImage, so its flag must be 0 and its index -1.
            EXPECT_EQ(numbers(e.emObjectType, e.bMisReport, e.bSceneImage, e.stuSceneImage.nIndexInData),
                      numbers(c.type, c.misReport, 0, -1));
        });
    }
}

TEST(FinanceEvents, TakeACabinetsAlarm) {
    using Event = DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO;
    const std::string members = R"({"UserID": "u1", "AlarmType": "Battery", "AlarmLevel": 2, "AlarmInfo": {
        "BatteryLowPower": {"Voltage": 3, "Percent": 4}, "TempSensor": {"Value": 5.5, "Unit": "C"},
        "HumiditySensor": {"Value": 6.5, "Unit": "%RH"}}})";
    expectEvent<Event>("FinancialCabinetAlarmEvent", 0x433, members, [](const Event& e) {
        // The nested groups are taken apart: the battery's values land directly in the event,
        // while each sensor keeps a value and unit together in a structure of its own.
        EXPECT_EQ(numbers(e.nAlarmLevel, e.nBatteryVoltage, e.nBatteryPercent,
                          double{e.stuTemperature.dbValue}, double{e.stuHumidity.dbValue}),
                  numbers(2, 3, 4, 5.5, 6.5));
        EXPECT_STREQ(e.szUserID, "u1");
        EXPECT_STREQ(e.szAlarmType, "Battery");
        EXPECT_STREQ(e.stuTemperature.szUnit, "C");
        EXPECT_STREQ(e.stuHumidity.szUnit, "%RH");
    });
}

TEST(FinanceEvents, WatchCashAndCustomers) {
    using Persons = DEV_EVENT_PERSONNEL_COEXISTENCE_INFO;
    expectEvent<Persons>(
        "PersonnelCoexistence", 0x38b, R"({"Objects": [{"ObjectID": 4}]})", [](const Persons& e) {
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuSceneImage.nIndexInData),
                      numbers(1, 4, -1));
        });
    using CashBox = DEV_EVENT_CASH_BOX_STATE_INFO;
    expectEvent<CashBox>("CashBoxState", 0x38d, R"({"State": 4})",
                         [](const CashBox& e) { EXPECT_EQ(e.nState, 4U); });
    // The entry 0 is not a point but still counts, so there are 2 points and [1, 2] stays at index
    // 1. WatchACounter expects its events to drop such entries instead.
    const auto expectRegion = [](const auto& e) {
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 1, 2));
    };
    const std::string region = R"({"DetectRegion": [0, [1, 2]]})";
    expectEvent<DEV_EVENT_ATM_SMASH_DETECTION_INFO>("ATMSmashDetection", 0x465, region, expectRegion);
    // Takes the same text and checker as the event before it, so a change to either affects both.
    expectEvent<DEV_EVENT_PROXY_CUSTOMER_CUSTODY_DETECTION_INFO>("ProxyCustomerCustodyDetection", 0x4de,
                                                                 region, expectRegion);
}

} // namespace
