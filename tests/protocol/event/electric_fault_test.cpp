#include "protocol/event/events.h"

#include <devcodec/event/electric_fault.h>

using namespace devcodec::test;

namespace {

using Event = DEV_EVENT_ELECTRICFAULTDETECT_INFO;

// The second of a list's items, which shows the whole way into it.
template <class Finding>
Numbers second(std::int32_t count, const Finding (&findings)[8]) {
    return numbers(count, findings[1].emState, findings[1].stuBoundingBox);
}

TEST(ElectricFaultEvents, TakeEveryMemberOfTheirStructure) {
    const auto list = [](const std::string& key, const std::string& state) {
        return '"' + key + R"(": [null, {"State": ")" + state + R"(", "BoundingBox": [1, 2, 3, 4]}], )";
    };
    const std::string members = "{" + list("NestDetect", "") + list("DialDetect", "AbnormalReading") +
                                list("LeakageDetect", "InterfaceOil") + list("DoorDetect", "Close") +
                                list("RespiratorDetect", "OilSealBroken") + list("SmokingDetect", "") +
                                list("InsulatorDetect", "SurfaceDirty") + list("CoverPlateDetect", "Broken") +
                                list("PressingPlateDetect", "Disconnect") + list("WearDetect", "Helmet") +
                                R"("Class": "ElectricDetect", "PresetID": 5, "SceneImage": {"Offset": 6},
           "EnableRules": ["DoorDetect", "WearDetect", "CorrosionDetect"],
           "AirborneDetect": [{}, {"Type": "Kite", "BoundingBox": [1, 2, 3, 4]}],
           "MetalCorrosion": [{}, {"State": "SecJunctionBox", "BoundingBox": [1, 2, 3, 4], "Confidence": 7}],
           "Objects": [{"FaultType": "crack", "BoundingBox": [5, 6, 7, 8], "ObjectID": 9},
                       1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]})";
    expectEvent<Event>("ElectricFaultDetect", 0x372, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData),
                  numbers(58, 5, 6, -1));
        EXPECT_EQ(numbers(e.nEnableRuleNum, e.emEnableRules[0], e.emEnableRules[1], e.emEnableRules[2]),
                  numbers(3, 5, 0, 11));
        EXPECT_EQ(second(e.nAirborneNum, e.stuAirborne), numbers(2, 3, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nDialNum, e.stuDial), numbers(2, 5, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nDoorNum, e.stuDoor), numbers(2, 2, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nRespiratorNum, e.stuRespirator), numbers(2, 6, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nInsulatorNum, e.stuInsulator), numbers(2, 3, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nCoverPlateNum, e.stuCoverPlate), numbers(2, 2, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nPressingPlateNum, e.stuPressingPlate), numbers(2, 1, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nCorrosionNum, e.stuCorrosion), numbers(2, 4, 1, 2, 3, 4));
        EXPECT_EQ(second(e.nWearNum, e.stuWear), numbers(2, 2, 1, 2, 3, 4));
        EXPECT_EQ(e.stuCorrosion[1].nConfidence, 7);
        EXPECT_EQ(
            numbers(e.nNestNum, e.stuNest[1], e.nLeakageNum, e.stuLeakage[1], e.nSmokingNum, e.stuSmoking[1]),
            numbers(2, 1, 2, 3, 4, 2, 1, 2, 3, 4, 2, 1, 2, 3, 4));
        EXPECT_EQ(e.pstuExtendDetectEx->stuLeakageDetectInfoEx[1].emState, 2U);

        const ElectricFaultObject& object = e.pstuFaultObjects[0];
        EXPECT_EQ(numbers(e.nFaultObjectNum, object.stuBoundingBox.bottom, object.nObjectID),
                  numbers(10, 8, 9));
        EXPECT_STREQ(object.szFaultType, "crack");
    });
}

TEST(ElectricFaultEvents, HaveAnExtensionWhenADeviceTellsMore) {
    const struct {
        const char* members;
        Numbers extension; // of the first items: what leaks, and how sure the device is of the three
    } cases[] = {
        {R"({"LeakageDetect": [{}], "InsulatorDetect": 1})", {}},
        {R"({"LeakageDetect": [{"Confidence": 80}]})", {1, 80, 0, 0}},
        {R"({"LeakageDetect": [{"State": "Water"}]})", {0, 0, 0, 0}},
        {R"({"RespiratorDetect": [{"State": "Normal"}]})", {0, 0, 0, 0}},
        {R"({"RespiratorDetect": [{"Confidence": 70}], "InsulatorDetect": [{"Confidence": 60}]})",
         {0, 0, 70, 60}},
    };
    for (const auto& c : cases)
        expectEvent<Event>("ElectricFaultDetect", 0x372, c.members, [&](const Event& e) {
            SCOPED_TRACE(c.members);
            const ElectricDetectEx* more = e.pstuExtendDetectEx;
            EXPECT_EQ(more ? numbers(more->stuLeakageDetectInfoEx[0].emState,
                                     more->stuLeakageDetectInfoEx[0].nConfidence,
                                     more->stuRespiratorDetectInfoEx[0].nConfidence,
                                     more->stuInsulatorDetectInfoEx[0].nConfidence)
                           : Numbers{},
                      c.extension);
        });
}

} // namespace
