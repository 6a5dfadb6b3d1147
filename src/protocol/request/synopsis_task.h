// Tasks by which a device condenses recorded video, the objects that they find, and the recordings that were
// condensed before.
#pragma once

#include "protocol/request/query.h"
#include "protocol/request/synopsis_settings.h"
#include "utils/heap.h"

namespace devcodec {

// Objects are found first, by a task that prepares, and then shown together.

struct SynopsisSettings {
    SynopsisGlobalInfo global = {};
    SynopsisModuleInfo module = {};
    VideoSynopsisRule rule = {};

    void write(json::Builder params) const;
};

struct CReqSynopsisAdd : Listing<"videoSynopsisServer.add"> {
    std::vector<SynopsisFileSource> files;
    SynopsisSettings settings;
    std::vector<std::uint32_t> taskIDs; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
struct CReqSynopsisAddPreTask : Listing<"videoSynopsisServer.addPreTask"> {
    std::vector<SynopsisFileSource> files;
    std::string name;
    std::vector<std::uint32_t> taskIDs; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
struct CReqSynopsisAddPreTaskByChannel : Listing<"videoSynopsisServer.addPreTaskByChannel"> {
    std::vector<std::int32_t> channels;
    DateTime startTime = {};
    DateTime endTime = {};
    std::vector<std::uint32_t> taskIDs; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
// Condenses what a prepared task found.
struct CReqSynopsisAddSynoInfo : Query<"videoSynopsisServer.addSynoInfo"> {
    std::int32_t taskID = 0;
    SynopsisSettings settings;
    std::uint32_t filterID = 0; // the reply
    std::uint32_t time = 0;

    void write(json::Builder params) const override;
    bool complete(json::Value params) const override { return params["filtID"].present(); }
    void read(json::Value params) override;
};

// Only the tasks that are named, and at least one.
class SynopsisTasks : public IREQ {
public:
    std::vector<std::uint32_t> taskIDs;

protected:
    using IREQ::IREQ;

    bool sendable() const override { return !taskIDs.empty(); }
    void write(json::Builder params) const override { Writer(params).nums("taskID", taskIDs); }
};
using CReqSynopsisPause = Request<"videoSynopsisServer.pause", resultRequired, SynopsisTasks>;
using CReqSynopsisResume = Request<"videoSynopsisServer.resume", resultRequired, SynopsisTasks>;
struct CReqSynopsisRemove : Request<"videoSynopsisServer.remove", resultRequired, SynopsisTasks> {
    std::uint32_t kind = 0; // 1 PreTask, 2 Syno; others aren't sent

    void write(json::Builder params) const override;
};

struct CReqSynopsisGetState : Query<"videoSynopsisServer.getState"> {
    std::uint32_t taskID = 0;
    std::int32_t progress = 0; // the reply
    std::uint32_t state = 0;   // 1 Succeed, 2 Failed, 3 Pre, 4 Syno

    void write(json::Builder params) const override { params["taskID"] = taskID; }
    void read(json::Value params) override;
};

// Makes files known to the device's storage.
struct CReqStorageAddFileInfo : Request<"storage.addFileInfo", resultRequired> {
    std::vector<std::string> paths; // at least one

    bool sendable() const override { return !paths.empty(); }
    void write(json::Builder params) const override { Writer(params).texts("Paths", paths); }
};

// Searches, a page at a time: count records, or as many as the device sends when count isn't above 0. What
// the results point to lives until the next reply.

struct CReqSynopsisFindTask : Listing<"videoSynopsisServer.doFindTaskInfo"> {
    std::uint32_t beginNumber = 0;
    std::uint32_t count = 0;
    std::uint32_t taskID = 0;
    std::uint32_t totalCount = 0; // the reply
    std::vector<SynopsisTaskInfo> tasks;

    void write(json::Builder params) const override;
    void read(json::Value params) override;

private:
    Heap heap_;
};

struct CReqSynopsisFindObject : Listing<"videoSynopsisServer.doFindObjectInfo"> {
    std::uint32_t beginNumber = 0;
    std::uint32_t count = 0;
    std::vector<std::int32_t> taskIDs;
    std::int32_t objectID = 0;
    std::string objectType;
    std::int32_t speed = 0;
    std::int32_t direction = 0;
    DateTimeUtc startTime = {}; // sent when both have a date and are in their order
    DateTimeUtc endTime = {};
    std::int32_t colorSimilar[8] = {}; // red, yellow, green, cyan, blue, purple, black, white
    std::uint32_t totalCount = 0;      // the reply
    std::vector<SynopsisObjectInfo> objects;

    void write(json::Builder params) const override;
    void read(json::Value params) override;

private:
    Heap heap_;
};

struct SynopsisHistoryFile {
    std::int32_t channel = 0;
    DateTime startTime = {};
    DateTime endTime = {};
    std::int32_t disk = 0;
    std::int32_t diskSubIndex = 0;
    std::int32_t cluster = 0;
    std::int32_t fileLength = 0;
    std::int32_t fileSize = 0;
    bool locked = false;
    DateTime beginWrite = {};
    DateTime endWrite = {};
};
struct CReqSynopsisStartFindHistory : Query<"videoSynopsisServer.startFindHistory"> {
    std::vector<std::int32_t> channels;
    DateTime startTime = {};
    DateTime endTime = {};
    std::int32_t token = 0; // the reply
    std::int32_t totalCount = 0;

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
struct CReqSynopsisDoFindHistory : Listing<"videoSynopsisServer.doFindHistory"> {
    std::int32_t token = 0;
    std::int32_t beginNumber = 0;
    std::int32_t count = 0;
    std::vector<SynopsisHistoryFile> files; // the reply, never more than count

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
struct CReqSynopsisStopFindHistory : Request<"videoSynopsisServer.stopFindHistory", resultRequired> {
    std::int32_t token = 0;

    void write(json::Builder params) const override { params["token"] = token; }
};

// What devices notify of by themselves: there is nothing to send. A text with a result is a reply.
class SynopsisNotifications : public IREQ {
public:
    bool notified = false;

protected:
    SynopsisNotifications() noexcept : IREQ("") {}

    bool sendable() const override { return false; }
    bool OnDeserialize(json::Value text) override {
        notified = text["result"].isNull();
        return !notified || IREQ::OnDeserialize(text);
    }
};

struct CReqSynopsisObjectNotice : SynopsisNotifications {
    SynopsisObjectNotice notice = {}; // what it points to lives until the next one

    void read(json::Value params) override;

private:
    Heap heap_;
};
struct CReqSynopsisSourceStates : SynopsisNotifications {
    std::vector<SynopsisSourceState> states;

    void read(json::Value params) override;
};

} // namespace devcodec
