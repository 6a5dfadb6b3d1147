// Parking spaces: who may use them, and the lights that show which are free.

#include "config/configuration.h"

#include <devcodec/config/parking_space.h>

namespace devcodec::config {

namespace {

// Converts three parking tables: a switch with a list of plates, groups of lights with their
// lanes, and the colours that show the state of a space. Small lambdas for single items are nested
// into the one that a row names. Light groups are one list to the device but two arrays in the
// record, so lightGroups fills both when reading and follows UseGroupsEx when writing.
constexpr auto plate = [](auto& io, auto& text) { io.bytes(self, text); };

constexpr auto accessFilter = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.list("TrustList", r.TrustList, r.TrustCount, plate, Empty::written);
    // Goes out as a constant, and reading doesn't look at it.
    if constexpr (!Io::reading) io.json["Type"] = "TrustList";
};

// Reading keeps 0 and 1 and turns other numbers, such as 7, into -1. Writing gives 1 for 1 and 0
// for the rest, so a lane of -1 goes out as 0.
constexpr Both lane{[](json::Value number, std::int32_t& lit) {
                        const std::int32_t n = number;
                        lit = n == 0 || n == 1 ? n : -1;
                    },
                    [](json::Builder number, std::int32_t lit) { number = std::int32_t{lit == 1}; }};

constexpr auto lightGroup = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable, Flag::number);
    io.list("Lanes", r.Lanes, r.LaneCount, lane);
    io.flag("AcceptNetCtrl", r.AcceptNetCtrl, Flag::number);
};
constexpr auto lightGroups = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        // The same list is read twice, into two arrays with a count each, so an application can
        // use either one.
        io.list(self, r.Groups, r.GroupCount, lightGroup);
        io.list(self, r.GroupsEx, r.GroupCountEx, lightGroup);
    } else if (r.UseGroupsEx) {
        io.list(self, r.GroupsEx, r.GroupCountEx, lightGroup);
    } else {
        io.list(self, r.Groups, r.GroupCount, lightGroup);
        const std::size_t room = std::size(r.Groups);
        // GroupsEx may continue the list only when Groups is full. If Groups had room for 8 and
        // held 5, the list would end after those 5.
        if (itemsIn(r.GroupCount, room) < room) return;
        // The index is the same in the JSON and in GroupsEx. With room for 8 in Groups and a
        // GroupCountEx of 10, items 8 and 9 are added, and the first 8 in GroupsEx are passed
        // over.
        for (std::size_t i = room; i < itemsIn(r.GroupCountEx, std::size(r.GroupsEx)); ++i) {
            Io group(io.json[i]);
            lightGroup(group, r.GroupsEx[i]);
        }
    }
};

constexpr auto colours = [](auto& io, auto& r) {
    io.num("Red", r.Red);
    io.num("Yellow", r.Yellow);
    io.num("Bule", r.Blue); // as devices write it
    io.num("Green", r.Green);
    io.num("Purple", r.Purple);
    io.num("White", r.White);
};
constexpr auto spaces = [](auto& io, auto& r) {
    io.object("SpaceFree", r.SpaceFree, colours);
    io.object("SpaceFull", r.SpaceFull, colours);
    io.object("SpaceOrder", r.SpaceOrder, colours);
};
constexpr auto outLight = [](auto& io, auto& r) {
    io.object("NormalSpace", r.NormalSpace, spaces);
    io.object("SpecialSpace", r.SpecialSpace, spaces);
};

constexpr Configuration rows[] = {
    {"ParkingSpaceAccessFilter", codec<ParkingSpaceAccessFilterConfig>(accessFilter), tableOf(anObject),
     rootOf(Root::one)},
    {"ParkingSpaceLightGroup", codec<ParkingSpaceLightGroupConfig>(lightGroups), tableOf(anArray),
     rootOf(Root::one)},
    {"ParkSpaceOutLight", codec<ParkSpaceOutLightConfig>(outLight), tableOf(anObject), rootOf(Root::one)},
};

} // namespace

extern const Family parkingSpaceTables = {rows};

} // namespace devcodec::config
