/*
 * Checks the smart home requests in both directions: the device list, which arrives grouped by
 * type and is flattened into one array, and the confirmations, whose fields are turned into the
 * device's parameters.
 */
#include "protocol/request/smart_home.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(SmartHome, DevicesAreListedByTheirType) {
    CReqSmartHomeGetDeviceList list;
    expectParams(list, "SmartHomeManager.getDeviceList", R"({"Type": "All"})");
    answer(list, R"({"Devices": {"SequencePower": [{"DeviceID": "s1"}], "Light": [{"DeviceID": "l1"}],
        "Projector": [{"DeviceID": "p1", "Name": "Hall"}, null, {"DeviceID": "p2"}]}})");
    // The null entry is skipped, which leaves four of five. The projectors stand second and third
    // although their group comes last in the reply, so the list does not follow the reply's order.
    ASSERT_EQ(list.devices.size(), 4u);
    EXPECT_EQ(list.devices[0].emType, 0u);
    EXPECT_EQ(list.devices[1].emType, 1u);
    EXPECT_STREQ(list.devices[1].szName, "Hall");
    EXPECT_STREQ(list.devices[2].szDeviceID, "p2");
    EXPECT_EQ(list.devices[3].emType, 2u);
    // No devices is a valid answer, and it clears the earlier list.
    answer(list, R"({"Devices": {}})");
    EXPECT_TRUE(list.devices.empty());
}

TEST(SmartHome, OutcomesAreConfirmed) {
    CReqConfirmSceneChangeResult scene;
    scene.sceneID = "evening";
    expectParams(scene, "SmartHomeManager.confirmSceneChangeResult",
                 R"({"SceneID": "evening", "Result": 1})");
    // Result is 0 for a change that took place and 1 for one that did not, the reverse of the
    // flag.
    scene.changed = true;
    expectParams(scene, R"({"SceneID": "evening", "Result": 0})");

    CReqConfirmAuthorizedResult authorized;
    authorized.isTest = true;
    expectParams(authorized, "SmartHomeManager.confirmAuthorizedResult",
                 R"({"TriggerResult": 0, "QRCode": null, "IsTest": true, "Timeout": 0, "ExpiryTime": 0})");
}

} // namespace
