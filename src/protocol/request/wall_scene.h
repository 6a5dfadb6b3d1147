// What a monitor wall shows: reading and setting all of it, hearing of changes and tours, and the state of
// its windows.
#pragma once

#include "protocol/convert/wall_scene.h"
#include "protocol/request/query.h"
#include "protocol/request/subscription.h"
#include "protocol/request/wall.h"

#include <devcodec/request/wall_scene.h>

namespace devcodec {

struct CReqMonitorWallGetScene : WallRequest<"monitorWall.getScene"> {
    std::string collection; // the reply: what was loaded last
    WallScene scene;

    void read(json::Value params) override {
        collection = params["currentCollectionName"].text();
        scene = {};
        Reader(params).object("infos", scene, wallScene);
    }
};
struct CReqMonitorWallSetScene : WallRequest<"monitorWall.setScene"> {
    WallScene scene; // with a wall or screens

    bool sendable() const override { return scene.wall || !scene.screens.empty(); }
    void write(json::Builder params) const override;
};

// The same reply, of which only the windows are counted.
struct WallScreenWindows {
    std::string name; // of the block
    std::uint32_t windows = 0;
};
struct CReqMonitorWallGetSceneWindows : WallRequest<"monitorWall.getScene"> {
    std::vector<WallScreenWindows> screens; // the reply

    void read(json::Value params) override;
};

struct CReqAttachMonitorWallScene
    : Attach<"monitorWall.attachScene", "client.notifyMonitorWallScene", NamedBy::sessionXorId, WallTarget> {
    std::string collection; // of the last notification
    WallScene scene;

    bool complete(json::Value params) const override { return params["info"].present(); }
    void read(json::Value params) override {
        collection = params["currentCollectionName"].text();
        scene = {};
        Reader(params).object("info", scene, wallScene);
    }
};
using CReqDetachMonitorWallScene = Detach<"monitorWall.detachScene", CReqAttachMonitorWallScene>;

// Tours that show one scene after another.
struct CReqMonitorWallAttachTour
    : Attach<"monitorWall.attachTour", "client.notifyTourStatus", NamedBy::sessionXorId, WallTarget> {
    std::string name;         // of the tour, in the last notification
    std::uint32_t status = 0; // of TourStatusNames
    WallScene scene;          // what the wall shows now

    bool complete(json::Value params) const override { return params["info"].present(); }
    void read(json::Value params) override;
};
using CReqMonitorWallDetachTour = Detach<"monitorWall.detachTour", CReqMonitorWallAttachTour>;

inline constexpr std::string_view WallStatusNames[] = {"", "tour", "normal"};
struct CReqMonitorWallGetStatus : WallRequest<"monitorWall.getStatus"> {
    std::uint32_t status = 0; // the reply: of WallStatusNames
    std::string tour;         // its name
    std::int32_t interval = 0;
    std::vector<std::string> collections; // that it shows

    void read(json::Value params) override;
};

// What the windows of one screen are doing.
struct CReqMonitorWallGetWindowInfo : Query<"monitorWall.getWindowInfo", WallScreen> {
    std::size_t most = 1024;               // windows that are read
    std::vector<WindowStatusInfo> windows; // the reply

    void read(json::Value params) override;
};

} // namespace devcodec
