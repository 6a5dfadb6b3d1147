// The controllers below a main access controller, each with an address of its own.
#pragma once

#include "protocol/request/query.h"

#include <string>
#include <vector>

namespace devcodec {

// What these answer may also stand in a refusal; a reply without a result is none.
class SubControllerCommand : public IREQ {
protected:
    using IREQ::IREQ;

    bool OnDeserialize(json::Value reply) override {
        return IREQ::OnDeserialize(reply) && reply["result"].present();
    }
};

struct SubControllerResult {
    std::int32_t devAddr = 0;
    std::int32_t code = 0; // why it failed, or the controller's state
};

struct ReqAccessCTLManagerAddDeivce : Request<"accessControlManager.addDevice", 0, SubControllerCommand> {
    std::int32_t devAddr = 0;
    std::string name;
    std::int32_t failCode = 0; // the reply

    void write(json::Builder params) const override {
        params["devAddrs"] = devAddr;
        params["name"].text(name);
    }
    void read(json::Value params) override { failCode = params["FaiedCode"]; } // as devices write it
};

struct ReqAccessCTLManagerModifyDeivce : Request<"accessControlManager.modifyDevice"> {
    std::int32_t devAddr = 0;
    std::string name;

    void write(json::Builder params) const override {
        params["devAddr"] = devAddr;
        params["name"].text(name);
    }
};

struct ReqAccessCTLManagerRemoveDeivce
    : Request<"accessControlManager.removeDevice", 0, SubControllerCommand> {
    std::vector<std::int32_t> devAddrs;       // at least one
    std::vector<SubControllerResult> results; // the reply

    bool sendable() const override { return !devAddrs.empty(); }
    void write(json::Builder params) const override { Writer(params).nums("devAddrs", devAddrs); }
    void read(json::Value params) override;
};

struct ReqAccessCTLManagerSyncTime
    : Request<"accessControlManager.syncSubControllerTime", 0, SubControllerCommand> {
    std::vector<std::int32_t> devAddrs;
    std::vector<std::int32_t> errorDevAddrs; // the reply: those that keep their time

    void write(json::Builder params) const override { Writer(params).nums("devAddrs", devAddrs); }
    void read(json::Value params) override;
};

struct SubControllerDoor {
    std::int32_t door = 0;
    std::vector<std::string> readerIDs;
};
struct SubControllerInfo {
    std::int32_t devAddr = 0;
    std::string name;
    std::uint32_t accessProperty = 0; // 1 bidirect, 2 unidirect
    std::string deviceType;
    std::string version;
    std::vector<SubControllerDoor> doors;
};
struct ReqAccessCTLManagerGetInfo : Query<"accessControlManager.getSubControllerInfo"> {
    std::vector<std::int32_t> devAddrs;
    std::vector<SubControllerInfo> controllers; // the reply

    void write(json::Builder params) const override { Writer(params).nums("devAddrs", devAddrs); }
    void read(json::Value params) override;
};

struct ReqAccessCTLManagerGetState : Query<"accessControlManager.getSubControllerStates"> {
    std::vector<std::int32_t> devAddrs;
    std::vector<SubControllerResult> states; // the reply

    void write(json::Builder params) const override { Writer(params).nums("devAddrs", devAddrs); }
    void read(json::Value params) override;
};

// Whether there is a log of the time without a connection: that is the result itself.
struct ReqAccessCTLManagerGetLogState : Request<"accessControlManager.getLogStatus"> {
    std::int32_t devAddr = 0;
    bool logState = false; // the reply

    void write(json::Builder params) const override { params["devAddrs"] = devAddr; }
    bool OnDeserialize(json::Value reply) override {
        logState = reply["result"].flag();
        return reply["result"].present();
    }
};
struct ReqAccessCTLManagerSyncOfflineLog : Request<"accessControlManager.syncOfflineLog"> {
    std::int32_t devAddr = 0;

    void write(json::Builder params) const override { params["devAddrs"] = devAddr; }
};

} // namespace devcodec
