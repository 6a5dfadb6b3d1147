// What a device does when it sees a known face, or one that it doesn't know.
#pragma once

#include <devcodec/linkage.h>

#include <cstdint>
#include <memory>
#include <optional>
#include <string>

namespace devcodec::rules {

struct Linkage {
    EventHandlerInfo handler = {};
    std::optional<std::int32_t> playTimes; // of a voice prompt that the device itself chooses
    std::optional<std::int32_t> reboot;
};

// A group of known faces.
struct LinkGroup {
    bool enable = false;
    std::string groupID;
    std::uint8_t similarity = 0; // how alike a face must be
    std::string color;
    bool showTitle = false;
    bool showPlate = false;
    std::shared_ptr<const Linkage> eventHandler; // a large record; without one the device does nothing
    std::optional<std::int32_t> cutoutPolicy;    // only of people at work
};

// The faces that are in no group.
struct StrangerMode {
    bool enable = false;
    std::string color;
    bool showTitle = false;
    bool showPlate = false;
    std::shared_ptr<const Linkage> eventHandler;
};

} // namespace devcodec::rules
