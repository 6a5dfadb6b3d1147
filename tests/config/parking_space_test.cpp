#include "support.h"

#include <devcodec/config/parking_space.h>

using namespace devcodec::test;
using testing::ElementsAreArray;

namespace {

TEST(ParkingSpaces, ComeBackAsTheyWereSent) {
    expectRoundTrips<ParkingSpaceAccessFilterConfig>(
        "ParkingSpaceAccessFilter",
        {R"({"Enable": true, "Type": "TrustList", "TrustList": ["M-Ü 1", "", "B 22"]})",
         R"({"Enable": false, "Type": "TrustList", "TrustList": []})"});

    const std::string colours = R"({"Red": 1, "Yellow": 2, "Bule": 3, "Green": 4, "Purple": 5, "White": 6})";
    const std::string others = R"({"Red": 7, "Yellow": 0, "Bule": 0, "Green": 0, "Purple": 0, "White": -8})";
    const std::string table = R"({"NormalSpace": {"SpaceFree": )" + colours + R"(, "SpaceFull": )" + others +
                              R"(, "SpaceOrder": )" + colours + R"(}, "SpecialSpace": {"SpaceFree": )" +
                              others + R"(, "SpaceFull": )" + colours + R"(, "SpaceOrder": )" + others + "}}";
    expectRoundTrips<ParkSpaceOutLightConfig>("ParkSpaceOutLight", {table});
    const auto lights = parse<ParkSpaceOutLightConfig>("ParkSpaceOutLight", table);
    const LightColourBlock& full = lights->SpecialSpace.SpaceFull;
    EXPECT_THAT((std::array{full.Red, full.Yellow, full.Blue, full.Green, full.Purple, full.White}),
                ElementsAreArray({1, 2, 3, 4, 5, 6}));
    EXPECT_EQ(lights->NormalSpace.SpaceFull.White, -8);
}

std::string lightGroups(int count) {
    std::string groups;
    for (int i = 0; i < count; ++i)
        groups += (i ? ", " : "[") + std::string(R"({"Enable": 1, "AcceptNetCtrl": 0, "Lanes": [1, )") +
                  std::to_string(i % 2) + "]}";
    return groups + "]";
}

TEST(ParkingSpaces, LoseNoGroupOfLights) {
    expectRoundTrips<ParkingSpaceLightGroupConfig>(
        "ParkingSpaceLightGroup", {lightGroups(10), lightGroups(16), lightGroups(2), lightGroups(8)});

    const auto config = parse<ParkingSpaceLightGroupConfig>("ParkingSpaceLightGroup", lightGroups(10));
    EXPECT_EQ(config->GroupCount, 8);
    EXPECT_EQ(config->GroupCountEx, 10);
    config->GroupCount = 3; // the caller takes groups away
    EXPECT_EQ(normal(pack("ParkingSpaceLightGroup", config.get())), normal(lightGroups(3)));
    config->UseGroupsEx = 1;
    EXPECT_EQ(normal(pack("ParkingSpaceLightGroup", config.get())), normal(lightGroups(10)));
}

TEST(ParkingSpaces, KnowLitLanesAndOthers) {
    const auto config = parse<ParkingSpaceLightGroupConfig>("ParkingSpaceLightGroup",
                                                            R"([{"Enable": true, "Lanes": [1, 0, 2, -1]}])");
    EXPECT_THAT(std::vector(config->Groups[0].Lanes, config->Groups[0].Lanes + 4),
                ElementsAreArray({1, 0, -1, -1}));
    EXPECT_EQ(normal(pack("ParkingSpaceLightGroup", config.get())),
              normal(R"([{"Enable": 1, "AcceptNetCtrl": 0, "Lanes": [1, 0, 0, 0]}])"));
}

} // namespace
