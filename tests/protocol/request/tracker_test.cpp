/*
 * Checks the requests of a master and slave tracker in both directions: the method and params they
 * write, and what they keep of replies and notifications. A test fills in a request, compares its
 * JSON, then feeds it an answer and looks at its members. Attach requests come first in their
 * tests, because the detach request is built from the attached one and takes over the SID that the
 * device answered with. The last two tests cover the capability parser and the parameter
 * descriptions.
 */
#include "protocol/request/tracker.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(Tracker, RequestsSendTheirParameters) {
    // The whole message is compared here, not just its params: a request without parameters still
    // sends "params" as null, and it carries an object, which is 0 until one is set.
    expectSent(
        CReqTrackerStart(),
        R"({"id": 0, "method": "masterSlaveTracker.start", "object": 0, "params": null, "session": 0})");

    CReqTrackerSelectPoint point;
    point.point = {-100, 300};
    expectParams(point, "masterSlaveTracker.selectPointTrack", R"({"point": [-100, 300]})");

    CReqTrackerSelectObject object;
    // A negative ID goes out as -1 whatever its value, so -7 becomes -1, while 7 is sent as it is.
    // The bounding box is sent in both cases, as zeros when it was not set.
    object.objectID = -7;
    expectParams(object, "masterSlaveTracker.manualSelectObjectTrack",
                 R"({"object": {"ObjectID": -1, "BoundingBox": [0, 0, 0, 0]}})");
    object.objectID = 7;
    expectParams(object, R"({"object": {"ObjectID": 7, "BoundingBox": [0, 0, 0, 0]}})");

    CReqTrackerAddCalibratePoint add;
    add.masterPoint = {1, -2};
    add.slavePoint = {3, 4};
    add.slavePointEnable = true;
    expectParams(add, "masterSlaveTracker.addCalibratePoint",
                 R"({"slavePointEnable": true, "masterPoint": [1, -2], "slavePoint": [3, 4]})");

    CReqTrackerRemoveCalibratePoint remove;
    remove.masterPoint = {5, 6};
    expectParams(remove, "masterSlaveTracker.removeCalibratePoint", R"({"masterPoint": [5, 6]})");

    CReqStartAutoCalibrate calibrate;
    calibrate.presetID = 2;
    calibrate.groupIndex = 3;
    expectParams(calibrate, "masterSlaveGroup.startAutoCalibrate",
                 R"({"CalibrateInfo": {"PresetID": 2, "GroupIndex": 3}})");
    // Mode is left out of the params while it is empty, as the comparison before this shows, and
    // appears beside CalibrateInfo once it has a value.
    calibrate.mode = "Auto";
    expectParams(calibrate, R"({"Mode": "Auto", "CalibrateInfo": {"PresetID": 2, "GroupIndex": 3}})");
}

TEST(Tracker, CalibrationPointsAreRead) {
    CReqTrackerGetCalibratePoints points;
    // The second group has no slavePoint and just one coordinate in masterPoint. It still counts
    // as a pair, and the coordinate that is there is read.
    answer(points,
           R"({"pointGroups": [{"masterPoint": [1, -2], "slavePoint": [3, 4]}, {"masterPoint": [5]}]})");
    ASSERT_EQ(points.pairs.size(), 2u);
    EXPECT_EQ(points.pairs[0].dwSize, sizeof(TrackerPointPair));
    EXPECT_EQ(points.pairs[0].stuMaster.ny, -2);
    EXPECT_EQ(points.pairs[0].stuSlave.nx, 3);
    EXPECT_EQ(points.pairs[1].stuMaster.nx, 5);
    // Null params are a valid answer with no points. The pairs of the answer before must go, or
    // the caller would take them for current ones.
    answer(points, "null");
    EXPECT_TRUE(points.pairs.empty());
    EXPECT_NE(points.Deserialize(R"({"result": false})"), 0u);

    CReqTrackerAddCalibratePoint add;
    answer(add, R"({"slavePoint": [8, 9]})");
    EXPECT_EQ(add.foundSlavePoint.ny, 9);
    // An answer without slavePoint puts the found point back to 0, so the 9 of the previous answer
    // does not stay.
    answer(add, "{}");
    EXPECT_EQ(add.foundSlavePoint.ny, 0);
}

TEST(Tracker, GroupsAreAttachedAndDetached) {
    CReqMainSubGroupAttach attach;
    attach.group = 1;
    attach.channel = 2;
    expectParams(attach, "masterSlaveGroup.attach", R"({"group": 1, "Channel": 2})");
    answer(attach, R"({"SID": 12})");
    // Detaching needs the SID from the answer, so it has to be built after the answer was read.
    // The SID 12 is sent alone, without group or channel.
    expectParams(CReqMainSubGroupDetach(attach), "masterSlaveGroup.detach", R"({"SID": 12})");
}

TEST(Tracker, CalibrationTellsItsProgress) {
    CReqCalibrateStatusAttach attach;
    attach.group = 4;
    expectParams(attach, "masterSlaveGroup.attachCalibrateStatus", R"({"Group": 4, "GroupAll": false})");
    answer(attach, R"({"SID": 12})");
    // The answer to the attach is not a notification: notified stays false until progress is
    // really told.
    EXPECT_FALSE(attach.notified);

    // Notifications go through the same Deserialize as the answer and are told apart by their
    // method.
    const auto notify = [&](const std::string& params) {
        return attach.Deserialize(R"({"method": "client.notifyCalibrateStatus", "params": )" + params + "}");
    };
    EXPECT_EQ(notify(R"({"SID": 12, "Group": 5, "Mode": "Auto", "State": "LackScene", "Progress": 40,
                         "FailedGroups": [6, 7]})"),
              0u);
    EXPECT_TRUE(attach.notified);
    EXPECT_EQ(attach.status.group, 5u);
    EXPECT_EQ(attach.status.mode, "Auto");
    EXPECT_EQ(attach.status.state, 4u);
    EXPECT_THAT(attach.status.failedGroups, ElementsAre(6, 7));
    // A notification may tell just a part. Progress moves from 40 to 60, while the state, absent
    // here, stays 4 from the one before.
    EXPECT_EQ(notify(R"({"SID": 12, "Progress": 60})"), 0u);
    EXPECT_EQ(attach.status.state, 4u);
    EXPECT_EQ(attach.status.progress, 60u);
    // Another method is refused with an error, and its Progress of 1 must not reach the status,
    // which stays at 60.
    EXPECT_NE(attach.Deserialize(R"({"method": "client.notifyOther", "params": {"Progress": 1}})"), 0u);
    EXPECT_EQ(attach.status.progress, 60u);

    // Group and GroupAll are repeated from the attach request next to the SID. The group is 4, as
    // asked for, and not the 5 that a notification told.
    expectParams(CReqCalibrateStatusDetach(attach), "masterSlaveGroup.detachCalibrateStatus",
                 R"({"SID": 12, "Group": 4, "GroupAll": false})");
}

TEST(Tracker, CapabilitiesAreRead) {
    MasterSlaveCaps caps;
    const json::Document text = json::Document::read(R"({
        "role": "CloseUp", "CalibrationModes": ["Manual", "Auto"], "CaliSceneCnt": 3,
        "CaliSceneSplit": "HorizontalSplit",
        "MasterSlaveTrack": {"Support": true, "Master": [{"Channel": 1}], "Slaver": [{"Channel": 2}, {"Channel": 3}]}})");
    ParseMasterSlaveCaps(text.root(), caps);
    EXPECT_EQ(caps.role, 10u);
    // The modes keep the order of the text, so Manual, listed first, gives 2 and Auto gives 1.
    // They are a list of values here, not a mask.
    EXPECT_THAT(caps.calibrationModes, ElementsAre(2, 1));
    EXPECT_EQ(caps.sceneCount, 3);
    EXPECT_EQ(caps.sceneSplit, 2u);
    EXPECT_TRUE(caps.support);
    EXPECT_THAT(caps.masterChannels, ElementsAre(1));
    EXPECT_THAT(caps.slaveChannels, ElementsAre(2, 3));
    // The text has no member of this name, so the 3 is the parser's own conclusion and not a
    // copied number.
    EXPECT_EQ(caps.supportMode, 3u);
}

TEST(Tracker, ParamsGoBothWays) {
    expectKept<TrackerGroup>(trackerGroup, R"({"group": 1, "slave": 2, "master": 3, "Channel": 4})");
    expectKept<TrackerPoint>(trackerPoint, R"({"token": 1, "point": [-2, 3], "masterInfo": [4, -5, 6]})");
    expectKept<TrackerObject>(trackerObject, R"({"token": 1, "class": "Human", "objectID": 2})");
    expectKept<TrackerRect>(trackerRect, R"({"token": 1, "rect": [2, 3, 4, 5], "Direction": 6})");
    // Case matters in these keys: this description has Token, PTZ and Rect, while the one before
    // it has token and rect.
    expectKept<TrackerPtzRect>(trackerPtzRect, R"({"Token": 1, "PTZ": [2, 3, -4], "Rect": [5, 6, 7, 8]})");

    std::int16_t ptz[3] = {};
    const json::Document position = json::Document::read(R"({"ptz": [1, -2, 3]})");
    EXPECT_TRUE(ParseTrackerPtz(position.root(), ptz));
    EXPECT_THAT(ptz, ElementsAre(1, -2, 3));
    // A value without a position returns false, which lets a caller tell a missing position from
    // one that is all zeros.
    EXPECT_FALSE(ParseTrackerPtz(json::Value(), ptz));
}

} // namespace
