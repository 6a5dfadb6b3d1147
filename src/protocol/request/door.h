// A door or turnstile of an access controller, and the lift behind it.
//
// object is the door, made with CReqAccessControlInstance.
#pragma once

#include "protocol/request/query.h"

#include <devcodec/request/door.h>

#include <string>
#include <vector>

namespace devcodec {

struct CReqAccessControlInstance : Request<"accessControl.factory.instance", createsObject> {
    std::int32_t channel = 0;

    void write(json::Builder params) const override { params["Channel"] = channel; }
};
struct CReqAccessControlDestroy : Request<"accessControl.destroy"> {};

struct CReqAccessControlOpenDoor : Request<"accessControl.openDoor", resultRequired> {
    std::int32_t doorIndex = 0;
    std::string userID;
    std::uint32_t type = 0;            // 1 Remote, 2 Password, 3 Card, 4 Button
    std::uint32_t direction = 0;       // 1 or 2; others aren't sent
    std::int32_t remoteCheckCode = -1; // -1: not sent
    std::string shortNumber;
    std::string operatorID;

    void write(json::Builder params) const override;
};
struct CReqAccessControlCloseDoor : Request<"accessControl.closeDoor", resultRequired> {};

struct CReqAccessControlGetDoorStatus : Query<"accessControl.getDoorStatus"> {
    DoorStatus status = {}; // the reply

    void read(json::Value params) override;
};

struct CReqAccessControlResetPassword : Request<"accessControl.resetPassword", resultRequired> {
    std::int32_t type = 0; // 1 to open the door, 2 for its alarm; others make no request
    std::string user;
    std::string newPassword;

    bool sendable() const override { return type == 1 || type == 2; }
    void write(json::Builder params) const override;
};

struct CReqAccessControlSetDoorWorkMode : Request<"accessControl.setDoorWorkMode"> {
    std::uint32_t mode = 0; // 1 Normal, 2 ShutLock, 3 Unused, 4 OpenDoorContinue; 0: not sent

    void write(json::Builder params) const override;
};

struct CReqGetASGState : Query<"accessControl.getASGState"> {
    TurnstileState state = {}; // the reply

    void read(json::Value params) override;
};

struct CReqAccessControlCaps : Query<"accessControlManager.getCaps"> {
    bool supportCallLiftEx = false; // the reply

    bool complete(json::Value params) const override { return params["caps"].present(); }
    void read(json::Value params) override { supportCallLiftEx = params["caps"]["SupportCallLiftEx"].flag(); }
};

template <Method method>
struct LiftRequest : Request<method, resultRequired> {
    std::string srcFloor;
    std::string destFloor;
    std::int32_t command = 0; // -1: not sent
    std::int32_t action = 0;  // -1: not sent
};
struct CReqAccessControlCallLift : LiftRequest<"accessControl.callLift"> {
    std::vector<std::string> floors; // where else it shall stop

    void write(json::Builder params) const override;
};
// Calls certain lifts for a user, where the controller's capabilities tell that it can.
struct CReqAccessControlCallLiftEx : LiftRequest<"accessControl.callLiftEx"> {
    std::string userID;
    std::vector<std::int32_t> lifts;
    std::int32_t caller = 0;

    void write(json::Builder params) const override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field doorStatus[] = {3 * u32};
inline constexpr Field turnstileState[] = {u32, array(6, u32), 7 * u32};

template <>
inline constexpr Layout layoutOf<DoorStatus> = doorStatus;
template <>
inline constexpr Layout layoutOf<TurnstileState> = turnstileState;

} // namespace devcodec::versions
