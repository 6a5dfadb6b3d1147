// The collections of a monitor wall: scenes that the device keeps under names, loads by hand, on a tour or by
// a schedule. What loads, saves or renames one must name it.
#pragma once

#include "protocol/convert/wall_scene.h"
#include "protocol/request/wall.h"

namespace devcodec {

// Makes the object by which other requests can name a wall's collections.
struct CReqMonitorWallCollectionInstance
    : Request<"monitorWallCollection.factory.instance", createsObject, IREQ> {
    std::int32_t channel = 0;

    void write(json::Builder params) const override { params["channel"] = channel; }
};
struct CReqMonitorWallCollectionDestroy
    : Request<"monitorWallCollection.destroy", objectAlways | resultRequired> {};

// When a collection is shown. What has no value isn't sent: the device keeps it.
struct CollectionSchedule {
    std::string name;
    std::optional<PowerSchedule> schedule;
};
struct CReqMonitorWallCollectionGetSchedule : WallRequest<"monitorWallCollection.getSchedule"> {
    std::vector<std::string> names;            // none: all collections
    std::vector<CollectionSchedule> schedules; // the reply

    void write(json::Builder params) const override;
    void read(json::Value params) override;
};
struct CReqMonitorWallCollectionSetSchedule : WallRequest<"monitorWallCollection.setSchedule"> {
    std::vector<CollectionSchedule> schedules; // at least one that has a value

    bool sendable() const override;
    void write(json::Builder params) const override;
};

struct CReqMonitorWallGetCollection : WallRequest<"monitorWall.getCollection"> {
    std::string name;
    WallScene scene; // the reply

    void write(json::Builder params) const override { params["name"].text(name); }
    void read(json::Value params) override {
        scene = {};
        Reader(params).object("collection", scene, wallScene);
    }
};
using CReqMonitorWallGetCollectionV1 = CReqMonitorWallGetCollection;

struct CReqMonitorWallLoadCollection : WallRequest<"monitorWall.loadCollection"> {
    std::string name;

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override { params["name"].text(name); }
};

// Keeps what the wall shows under a name.
struct CReqMonitorWallSaveCollection : WallRequest<"monitorWall.saveCollection"> {
    std::string name;
    std::optional<std::string> controlID;

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override {
        params["name"].text(name);
        Writer(params).text("controlID", controlID);
    }
};
struct CReqMonitorWallSaveCollectioneEx : WallRequest<"monitorWall.saveCollectionEx"> {
    std::string name;
    std::string type; // "Video", "Additional"
    std::optional<std::string> controlID;

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override {
        params["name"].text(name);
        params["type"].text(type);
        Writer(params).text("controlID", controlID);
    }
};

struct CReqMonitorWallSetCollectionName : WallRequest<"monitorWall.setCollectionName"> {
    std::string oldName;
    std::string newName;

    bool sendable() const override { return !oldName.empty() && !newName.empty(); }
    void write(json::Builder params) const override {
        params["oldName"].text(oldName);
        params["newName"].text(newName);
    }
};
struct CReqWindowSetCollectionControlID : WallRequest<"monitorWall.setCollectionControlID"> {
    std::string name;
    std::string controlID;

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override {
        params["name"].text(name);
        params["controlID"].text(controlID);
    }
};

struct CollectionName {
    std::string name;
    std::string controlID;
};
struct CReqMonitorWallGetCollectionNames : WallRequest<"monitorWall.getCollectionNames"> {
    std::vector<CollectionName> names; // the reply

    void read(json::Value params) override;
};

// Shows the collections in turn.
struct CReqMonitorWallCtrlCollectionTour : WallRequest<"monitorWall.controlCollectionTour"> {
    bool start = false;

    void write(json::Builder params) const override { params["action"].text(start ? "start" : "stop"); }
};

} // namespace devcodec
