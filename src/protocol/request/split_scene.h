// All windows of a split screen at once, and the collections under whose names the device keeps them. What
// loads, saves or renames one must name it.
#pragma once

#include "protocol/convert/window.h"
#include "protocol/request/split.h"

namespace devcodec {

template <Method method>
struct SplitSceneRequest : SplitRequest<method> {
    WindowScene scene; // the reply

    void read(json::Value params) override {
        scene = {};
        Reader(params).object("infos", scene, windowScene);
    }
};
using CReqSplitGetScene = SplitSceneRequest<"split.getScene">;
using CReqSplitGetSceneEx = CReqSplitGetScene;
using CReqSplitGetAllWindowInfo = SplitSceneRequest<"split.getAllWindowInfo">;

struct CReqSplitSetAllWindowInfo : SplitRequest<"split.setScene"> {
    WindowScene scene; // with a mode or windows

    bool sendable() const override { return scene.szMode || !scene.windows.empty(); }
    void write(json::Builder params) const override { Writer(params).object("infos", scene, windowScene); }
};

struct CReqSplitSaveCollection : SplitRequest<"split.saveCollection"> {
    std::string name;

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override { params["name"].text(name); }
};
struct CReqSplitLoadCollection
    : Request<"split.loadCollection", objectAlways | resultRequired, SplitTarget<std::uint32_t>> {
    std::string name;

    bool sendable() const override { return !name.empty(); }
    void write(json::Builder params) const override { params["name"].text(name); }
};
struct CReqSplitSetCollectionName : SplitRequest<"split.setCollectionName"> {
    std::string oldName;
    std::string newName;

    bool sendable() const override { return !oldName.empty() && !newName.empty(); }
    void write(json::Builder params) const override {
        params["oldName"].text(oldName);
        params["newName"].text(newName);
    }
};
struct CReqSplitDeleteCollection : SplitRequest<"split.deleteCollection"> {
    std::vector<std::string> names; // at least one: to the device, none means all

    bool sendable() const override { return !names.empty(); }
    void write(json::Builder params) const override { Writer(params).texts("names", names); }
};
struct CReqSplitGetCollectionNames : SplitRequest<"split.getCollectionNames"> {
    std::vector<std::string> names; // the reply

    void read(json::Value params) override {
        names.clear();
        Reader(params).texts("names", names);
    }
};

} // namespace devcodec
