// Master-slave tracking: a dome looks at what a fixed camera sees.
#pragma once

#include "protocol/request/query.h"
#include "protocol/request/subscription.h"

#include <devcodec/common.h>
#include <devcodec/request/tracker.h>

#include <string>
#include <vector>

namespace devcodec {

template <Method method>
using TrackerRequest = Request<method, objectAlways | resultRequired>;

using CReqTrackerStart = TrackerRequest<"masterSlaveTracker.start">;
using CReqTrackerStop = TrackerRequest<"masterSlaveTracker.stop">;
using CReqTrackerCalibrate = TrackerRequest<"masterSlaveTracker.calibrate">;
using CReqTrackerMarkSceneMaxZoom = TrackerRequest<"masterSlaveTracker.markSceneMaxZoom">;

struct CReqTrackerSelectPoint : TrackerRequest<"masterSlaveTracker.selectPointTrack"> {
    Point point = {};

    void write(json::Builder params) const override { PacketPointSigned(params["point"], point); }
};

struct CReqTrackerSelectObject : TrackerRequest<"masterSlaveTracker.manualSelectObjectTrack"> {
    std::int32_t objectID = -1; // below 0: none

    void write(json::Builder params) const override {
        params["object"]["ObjectID"] = std::max(objectID, -1);
        PacketIntArray4(params["object"]["BoundingBox"], Rect{});
    }
};

struct CReqTrackerGetCalibratePoints : TrackerRequest<"masterSlaveTracker.getCalibratePoints"> {
    std::vector<TrackerPointPair> pairs; // the reply

    void read(json::Value params) override;
};

struct CReqTrackerAddCalibratePoint : TrackerRequest<"masterSlaveTracker.addCalibratePoint"> {
    Point masterPoint = {};
    bool slavePointEnable = false; // slavePoint is given, and not to be found by the device
    Point slavePoint = {};
    Point foundSlavePoint = {}; // the reply

    void write(json::Builder params) const override {
        params["slavePointEnable"] = slavePointEnable;
        PacketPointSigned(params["masterPoint"], masterPoint);
        PacketPointSigned(params["slavePoint"], slavePoint);
    }
    void read(json::Value params) override { LoosePoint(params["slavePoint"], foundSlavePoint); }
};

struct CReqTrackerRemoveCalibratePoint : TrackerRequest<"masterSlaveTracker.removeCalibratePoint"> {
    Point masterPoint = {};

    void write(json::Builder params) const override { PacketPointSigned(params["masterPoint"], masterPoint); }
};

// Groups of cameras

struct CReqMainSubGroupAttach : Attach<"masterSlaveGroup.attach", ""> {
    std::int32_t group = 0;
    std::int32_t channel = 0;

    void write(json::Builder params) const override {
        params["group"] = group;
        params["Channel"] = channel;
    }
};
using CReqMainSubGroupDetach = Detach<"masterSlaveGroup.detach", CReqMainSubGroupAttach>;

struct CReqStartAutoCalibrate : Request<"masterSlaveGroup.startAutoCalibrate"> {
    std::string mode;
    std::int32_t presetID = 0;
    std::int32_t groupIndex = 0;

    void write(json::Builder params) const override {
        if (!mode.empty()) params["Mode"].text(mode);
        params["CalibrateInfo"]["PresetID"] = presetID;
        params["CalibrateInfo"]["GroupIndex"] = groupIndex;
    }
};

struct CalibrateStatus {
    std::string mode;
    std::uint32_t state = 0; // 1 Start, 2 Doing, 3 End, 4 LackScene
    std::uint32_t progress = 0;
    std::uint32_t group = 0;
    std::vector<std::uint32_t> failedGroups;
};

class CalibrateTarget : public IREQ {
public:
    std::uint32_t group = 0;
    bool allGroups = false;

protected:
    using IREQ::IREQ;

    void OnSerialize(json::Builder request) const override {
        request["params"]["Group"] = group;
        request["params"]["GroupAll"] = allGroups;
        IREQ::OnSerialize(request);
    }
};

struct CReqCalibrateStatusAttach : Attach<"masterSlaveGroup.attachCalibrateStatus",
                                          "client.notifyCalibrateStatus", NamedBy::SID, CalibrateTarget> {
    CalibrateStatus status; // a notification changes what it tells, and leaves the rest

    void read(json::Value params) override;
};
using CReqCalibrateStatusDetach = Detach<"masterSlaveGroup.detachCalibrateStatus", CReqCalibrateStatusAttach>;

// What a device can do as a part of such a group.
struct MasterSlaveCaps {
    std::uint32_t role = 0; // 1 Commander, 2 Proposer, 3 Judge, 4 HawkEye, 5 MultiSensor, 6 GlobalCamera,
                            // 7 NewCommander, 8 NewHawkEye, 9 GlobalCamera2, 10 CloseUp
    std::vector<std::uint32_t> calibrationModes; // 1 Auto, 2 Manual
    std::int32_t sceneCount = 0;                 // for the calibration
    std::uint32_t sceneSplit = 0;                // 1 NoSplit, 2 HorizontalSplit
    bool support = false;
    std::vector<std::int32_t> masterChannels;
    std::vector<std::int32_t> slaveChannels;
    std::uint32_t supportMode = 3; // 1 Link, 2 Indepent, 3 Default
};
void ParseMasterSlaveCaps(json::Value caps, MasterSlaveCaps& record);

// Params of further requests. A token names a tracking that runs.

struct TrackerGroup {
    std::int32_t group = 0;
    std::int32_t slave = 0;
    std::int32_t master = 0;
    std::int32_t channel = 0;
};
inline constexpr auto trackerGroup = [](auto& io, auto& r) {
    io.num("group", r.group);
    io.num("slave", r.slave);
    io.num("master", r.master);
    io.num("Channel", r.channel);
};

inline constexpr auto groupChannel = [](auto& io, auto& channel) { io.num("Channel", channel); };

struct TrackerPoint {
    std::uint32_t token = 0;
    Point point = {};
    std::int16_t masterInfo[3] = {};
};
inline constexpr auto trackerPoint = [](auto& io, auto& r) {
    io.num("token", r.token);
    io.as("point", r.point, Both{LoosePoint, PacketPointSigned});
    io.nums("masterInfo", r.masterInfo);
};

struct TrackerObject {
    std::uint32_t token = 0;
    std::string objectClass;
    std::uint32_t objectID = 0;
};
inline constexpr auto trackerObject = [](auto& io, auto& r) {
    io.num("token", r.token);
    io.text("class", r.objectClass);
    io.num("objectID", r.objectID);
};

struct TrackerRect {
    std::uint32_t token = 0;
    Rect area = {};
    std::int32_t direction = 0;
};
inline constexpr auto trackerRect = [](auto& io, auto& r) {
    io.num("token", r.token);
    io.as("rect", r.area, rect);
    io.num("Direction", r.direction);
};

struct TrackerPtzRect {
    std::uint32_t token = 0;
    std::int32_t ptz[3] = {};
    Rect area = {};
};
inline constexpr auto trackerPtzRect = [](auto& io, auto& r) {
    io.num("Token", r.token);
    io.nums("PTZ", r.ptz);
    io.as("Rect", r.area, rect);
};
inline constexpr auto trackerArea = [](auto& io, auto& area) { io.as("Rect", area, intArray4); };

// False when there is no position.
template <json::Number Number>
bool ParseTrackerPtz(json::Value params, Number (&position)[3]) noexcept {
    const json::Value ptz = params["ptz"];
    Reader(params).nums("ptz", position);
    return ptz.present() && ptz.isArray();
}

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field trackerPointPair[] = {2 * u32};

template <>
inline constexpr Layout layoutOf<TrackerPointPair> = trackerPointPair;

} // namespace devcodec::versions
