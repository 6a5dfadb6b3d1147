// The screen of a device itself.

#include "config/configuration.h"
#include "protocol/names/split_mode.h"

#include <devcodec/config/local_display.h>

namespace devcodec::config {

namespace {

constexpr Both points{ArrayReader<std::uint32_t, 6>{}, ArrayWriter<std::uint32_t, 6>{}};

constexpr auto touchScreen = [](auto& io, auto& r) {
    io.as("Display", r.Display, points);
    io.as("Screen", r.Screen, points);
};

// The caller's arrays: reading fills what they have room for, writing takes what they are said to hold.
constexpr auto room = []<class Io>(const Io&, auto* records, auto capacity, auto count) {
    if constexpr (Io::reading)
        return callers(records, capacity);
    else
        return callers(records, count);
};

constexpr Both splitMode{
    [](std::string_view word, FreeCombinationMode& r) {
        r.SplitMode = static_cast<std::uint32_t>(SplitModeFromText(word));
    },
    [](const FreeCombinationMode& r) { return SplitModeToText(static_cast<std::int32_t>(r.SplitMode)); }};

constexpr auto combination = [](auto& io, auto& r) {
    io.nums("Combination", room(io, r.Windows, r.WindowCapacity, r.WindowNum), r.WindowNum, Empty::written);
};
constexpr auto mode = [](auto& io, auto& r) {
    io.list(self, room(io, r.Combinations, r.CombinationCapacity, r.CombinationNum), r.CombinationNum,
            combination, Empty::written);
};
constexpr auto freeCombination = [](auto& io, auto& r) {
    const auto modes = room(io, r.Modes, r.ModeCapacity, r.ModeNum);
    if (!modes.empty()) io.named(self, modes, r.ModeNum, splitMode, mode);
};

constexpr Configuration rows[] = {
    {"TSPoint", codec<TSPointConfig>(touchScreen), tableOf(anObject), rootOf(Root::one)},
    {"FreeCombination", codec<FreeCombinationConfig>(freeCombination), byMember(tableOf(Records::nested)),
     rootOf(Root::perRecord)},
};

} // namespace

extern const Family localDisplayTables = {rows};

} // namespace devcodec::config
