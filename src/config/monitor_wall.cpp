// Monitor walls, what their windows show, and the collections that they show in turn.

#include "protocol/convert/monitor_wall.h"

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/remote_device.h"
#include "protocol/convert/split.h"
#include "utils/tokenizer.h"
#include "utils/versioned_array.h"

#include <cstring>
#include <map>
#include <memory>
#include <string>

namespace devcodec {

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_VIDEO_OUTPUT_COMPOSITE> =
    versions::videoOutputComposite;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_DISPLAY_SOURCE_INFO> = versions::displaySource;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_RECORD_SOURCE_INFO> = versions::recordSource;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MONITOR_COLLECTION_ITEM> =
    versions::monitorCollectionItem;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MONITOR_COLLECTION_LIST> =
    versions::monitorCollection;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MONITOR_TOUR_INFO> = versions::monitorTour;

namespace config {

namespace {

constexpr auto composite = [](auto& io, auto& r) {
    io.num("BlockIndex", r.nBlockIndex);
    io.text("Name", r.szName);
    io.text("MonitorWallName", r.szMonitorWallName);
    io.as("Rect", r.stuRect, intArray4Sized);
};

constexpr auto source = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("Device", r.szDevice);
    io.num("VideoChannel", r.nVideoChannel);
    io.as("VideoStream", r.emVideoStream, streamType);
    io.num("AudioChannel", r.nAudioChannel);
    io.as("AudioStream", r.emAudioStream, streamType);
};

// Windows without a source are null in the list. The others keep their place in nWindow.
template <class Members>
constexpr auto windowsWith(Members members) {
    return [members]<class Io>(Io& io, auto& records, auto& count) {
        if constexpr (Io::reading) {
            std::size_t taken = 0;
            for (int i = 0; io.json.isArray() && i < io.json.size() && taken < std::size(records); ++i) {
                if (io.json[i].isNull()) continue;
                records[taken].nWindow = i;
                Reader window(io.json[i]);
                members(window, records[taken++]);
            }
            count = static_cast<std::int32_t>(taken);
        } else {
            for (std::size_t i = 0; i < itemsIn(count, std::size(records)); ++i) {
                if (records[i].nWindow < 0) continue;
                Writer window(io.json[records[i].nWindow]);
                members(window, records[i]);
            }
        }
    };
}
constexpr auto displaySources = [](auto& io, auto& r) {
    windowsWith(source)(io, r.stuSources, r.nSourceCount);
};

// Collections of a wall: for each block, the windows that it shows.
constexpr auto collectionSource = [](auto& io, auto& r) {
    io.as("Enable", r.bEnable, numberedFlag);
    io.text("Device", r.szDevice);
    io.text("ControlID", r.szControlID);
    io.num("VideoChannel", r.nVideoChannel);
    io.as("VideoStream", r.emVideoStream, streamType);
    io.num("AudioChannel", r.nAudioChannel);
    io.as("AudioStream", r.emAudioStream, streamType);
    io.object({"DeviceInfo", r.bDeviceInfo}, r.stuDeviceInfo, remoteDevice);
};
constexpr auto sceneWindow = []<class Io>(Io& io, auto& r) {
    io.as("Enable", r.bEnable, numberedFlag);
    io.num("WindowID", r.nWindowID);
    io.text("ControlID", r.szControlID);
    io.inside("FreePosition", [&](auto& position) {
        position.as("Directable", r.nDirectable, numberedFlag);
        position.num("Zorder", r.nZorder);
        position.as("Rect", r.stuRect, intArray4);
    });
    if (Io::reading || r.bEnable) io.object("Source", r.stuSource, collectionSource);
};
// The device in its source holds a size and an array of the caller's, also where there is none.
constexpr auto isEmptyWindow = [](const CFG_MONITORWALL_SCENE_WINDOW& r) {
    return !anySet(std::as_bytes(std::span(&r, 1)).first(offsetof(CFG_MONITORWALL_SCENE_WINDOW, stuSource)));
};
constexpr auto sceneBlock = [](auto& io, auto& r) {
    io.inside("CompositeScene", [&](auto& scene) {
        scene.text("ControlID", r.szControlID);
        scene.as("Mode", r.emSplitMode, splitMode);
        listInRoom(scene, "Windows", callers(r.pstuWindows, r.nMaxWindowCount), r.nRetWindowCount,
                   sceneWindow, isEmptyWindow);
    });
};

constexpr std::string_view collectionTypeNames[] = {"", "Video", "Additional"};
constexpr auto wallCollection = []<class Io>(Io& io, auto& r) {
    io.text("ControlID", r.szControlID);
    io.word("Type", r.emType, collectionTypeNames);
    if constexpr (Io::reading) versions::clear(r.stuMonitorWall);
    io.keeping().object("MonitorWall", r.stuMonitorWall, monitorWall);
    auto& count = Io::reading ? r.nRetBlockCount : r.nMaxBlockCount;
    io.named("Blocks", callers(r.pstuBlocks, r.nMaxBlockCount), count, &CFG_MONITORWALL_SCENE_BLOCK::szName,
             sceneBlock);
    if constexpr (!Io::reading) io.json["Blocks"]; // null without any
};
constexpr auto wallCollections = []<class Io>(Io& io, auto& r) {
    auto& count = Io::reading ? r.nRetCollectionCount : r.nMaxCollectionCount;
    io.named(self, callers(r.pstuCollections, r.nMaxCollectionCount), count,
             &CFG_MONITORWALL_COLLECTION::szName, wallCollection);
};

// Collections of windows lie in directories. The caller gets one list of both, each directory before what is
// in it; a path joins the names of the directories around an item by full stops.
constexpr auto collectionWindow = [](auto& io, auto& r) {
    io.as("Enable", r.bWindowEnable, numberedFlag);
    io.object("Source", r, source);
};
constexpr auto windowCollection = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        r.emSplitMode = io.json["Mode"].isString() ? SplitModeFromText(io.json["Mode"].str()) : 0;
    else if (const std::string mode = SplitModeToText(r.emSplitMode); !mode.empty())
        io.json["Mode"] = std::string_view(mode);
    const Io windows(io.json["Windows"]);
    windowsWith(collectionWindow)(windows, r.stuWindows, r.nWindowCount);
};

class CollectionReader {
public:
    explicit CollectionReader(const VersionedArray& items)
        : items_(items), item_(std::make_unique<CFG_MONITOR_COLLECTION_ITEM>()) {}

    std::size_t taken() const noexcept { return taken_; }

    void read(std::string_view name, json::Value node, const std::string& path) {
        if (taken_ == items_.size() || isSetting(node)) return;
        CFG_MONITOR_COLLECTION_ITEM& item = *item_;
        versions::clear(item);
        item.bDirectory = node["Directory"];
        text::toLocal(name, item.szName);
        text::toLocal(path, item.szPath);
        const Reader io(node);
        if (!item.bDirectory) windowCollection(io, item);
        give(items_.toFill(taken_++));
        if (!item.bDirectory) return;
        const std::string below = path.empty() ? std::string(name) : path + "." + std::string(name);
        node.members([&](std::string_view member, json::Value inside) {
            if (member != "Directory") read(member, inside, below);
        });
    }

    // What was deleted on the device isn't written again.
    void blankRest() {
        versions::clear(*item_);
        for (std::size_t i = taken_; i < items_.size(); ++i) give(items_.toFill(i));
    }

private:
    // An application of the library's version need only declare the size of an item, not of its windows.
    void give(std::span<std::byte> caller) const {
        const std::uint32_t size = sizeof *item_;
        if (caller.size() == size && std::memcmp(caller.data(), &size, sizeof size) == 0)
            std::memcpy(caller.data(), item_.get(), size);
        else
            versions::toCaller(*item_, caller);
    }

    const VersionedArray& items_;
    std::unique_ptr<CFG_MONITOR_COLLECTION_ITEM> item_;
    std::size_t taken_ = 0;
};

// The directories that the application listed, by their paths. Names may have full stops, so only a path that
// isn't among them is split at these.
class Directories {
public:
    void add(const CFG_MONITOR_COLLECTION_ITEM& item) {
        if (!item.bDirectory) return;
        std::string path(text::field(item.szPath));
        if (!path.empty()) path += '.';
        const std::size_t nameStart = path.size();
        nameStarts_[path.append(text::field(item.szName))] = nameStart;
    }

    json::Builder at(json::Builder root, std::string_view path) const {
        if (path.empty()) return root;
        const auto listed = nameStarts_.find(path);
        const bool isListed = listed != nameStarts_.end();
        const std::size_t start = isListed ? listed->second : path.rfind('.') + 1;
        const json::Builder around = at(root, path.substr(0, start > 0 ? start - 1 : 0));
        const std::string_view name = isListed ? path.substr(start) : TrimSpaces(path.substr(start));
        if (name.empty()) return around;
        const json::Builder directory = around[text::toUtf8(name)];
        directory["Directory"] = true; // the caller may have listed only what is in it
        return directory;
    }

private:
    std::map<std::string, std::size_t, std::less<>> nameStarts_; // where a directory's own name starts
};

constexpr auto collectionTree = []<class Io>(Io& io, auto& r) {
    const VersionedArray items(r.pstuItems, r.nMaxItemCount);
    if constexpr (Io::reading) {
        CollectionReader reader(items);
        io.json.members([&](std::string_view name, json::Value node) { reader.read(name, node, ""); });
        reader.blankRest();
        r.nRetItemCount = static_cast<std::int32_t>(reader.taken());
        return reader.taken() > 0 || items.size() == 0 ||
               !HoldsAnything(io.json); // settings alone: another form
    } else {
        const auto copy = std::make_unique<CFG_MONITOR_COLLECTION_ITEM>();
        const auto eachItem = [&](const auto& visit) {
            for (std::size_t i = 0; i < items.size(); ++i)
                if (versions::fromCaller(items[i], *copy) && copy->szName[0]) visit(std::as_const(*copy));
        };
        Directories directories;
        eachItem([&](const auto& item) { directories.add(item); }); // some may stand behind what is in them
        eachItem([&](const auto& item) {
            // A directory "a.b", and "b" in "a", have the same path: what follows is in the one listed last.
            directories.add(item);
            const json::Builder around = directories.at(io.json, text::field(item.szPath));
            const Writer node(around[text::toUtf8(text::field(item.szName))]);
            if (item.bDirectory)
                node.json["Directory"] = true;
            else
                windowCollection(node, item);
        });
        return true;
    }
};

// Tours: for each split mode the windows that take part, and the collections.
constexpr Both splitModeName{
    [](std::string_view name, auto& mask) { mask.emSplitMode = SplitModeFromText(name); },
    [](const auto& mask) { return SplitModeToText(mask.emSplitMode); }};
constexpr auto maskWindows = [](const auto& io, auto& mask) {
    io.nums(self, mask.nWindows, mask.nWindowCount, Empty::null);
};
constexpr auto tour = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("Interval", r.nInterval);
    if constexpr (Io::reading) // a mask without windows is null, and still a mask
        io.json["Mask"].members([&](std::string_view mode, json::Value windows) {
            if (r.nMaskCount == std::ssize(r.stuMasks)) return;
            auto& mask = r.stuMasks[r.nMaskCount++];
            splitModeName.parse(mode, mask);
            maskWindows(Reader(windows), mask);
        });
    else
        io.named("Mask", r.stuMasks, r.nMaskCount, splitModeName, maskWindows);
    io.texts("Collections", r.szCollections, r.nCollectionCount);
};

constexpr auto collectionTour = [](auto& io, auto& r) {
    io.num("Interval", r.nInterval);
    io.texts("Group", r.szGroup, r.nGroupCount, Empty::null);
};

constexpr auto namesOfCollection = [](auto& io, auto& r) {
    io.text("VideoName", r.szVideoName);
    io.text("AdditionalName", r.szAdditionalName);
    io.text("ControlID", r.szControlID);
};
constexpr auto collectionMap = [](auto& io, auto& r) {
    io.named(self, r.stuItems, r.nItemCount, &CFG_COLLECTION_MAP_ITEM::szName, namesOfCollection);
};
constexpr auto collectionMaps = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        if (!io.json.isArray() && io.json.isObject()) {
            r.nMapCount = 1;
            return collectionMap(io, r.stuMaps[0]);
        }
        if (io.json.size() > 1) r.bArray = 1;
    } else if (!r.bArray) {
        if (r.nMapCount != 0) collectionMap(io, r.stuMaps[0]);
        return;
    }
    io.list(self, r.stuMaps, r.nMapCount, collectionMap);
};

constexpr Configuration rows[] = {
    {"MonitorWall", codec<CFG_MONITORWALL_INFO>(monitorWall), merged(tableOver(Records::perItem)),
     rootOf(Root::array)},
    {"VideoOutputComposite", codec<CFG_VIDEO_OUTPUT_COMPOSITE>(composite),
     tableOver(Records::perItem, anArray), rootOf(Root::array)},
    {"DisplaySource", codec<CFG_DISPLAY_SOURCE_INFO>(displaySources), tableOver(Records::lists),
     rootOf(Root::perFilled)},
    {"RecordSource", codec<CFG_RECORD_SOURCE_INFO>(source), tableOver(Records::perItem),
     rootOf(Root::perFilled)},
    {"MonitorWallCollection",
     codec<CFG_MONITORWALL_COLLECTION_LIST>(wallCollections),
     {.clear = Clear::members,
      .noTable = NoTable::noRecord,
      .records = Records::perItem,
      .types = anArray,
      .otherType = NoTable::noRecord},
     rootOf(Root::array)},
    {"MonitorCollection",
     codec<CFG_MONITOR_COLLECTION_LIST>(collectionTree),
     {.clear = Clear::members, .noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
    {"MonitorTour", codec<CFG_MONITOR_TOUR_INFO>(tour), tableOver(Records::perItem), rootOf(Root::perSize)},
    {"MonitorWallCollectionTour", codec<CFG_MONITORWALL_COLLECTION_TOUR>(collectionTour),
     tableOver(Records::perItem), rootOf(Root::perSize)},
    {"MonitorWallCollectionMap",
     codec<CFG_MONITORWALL_COLLECTION_MAP>(collectionMaps),
     {.clear = Clear::nothing},
     {.onlyOne = true}},
};

} // namespace

extern const Family monitorWallTables = {rows};

} // namespace config

} // namespace devcodec
