// What a device drives: serial ports, the filters of its CAN bus, and infrared boards.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/peripherals.h>

#include <algorithm>

namespace devcodec::config {

namespace {

// Converts serial ports, CAN filters, and infrared boards with their templates. Ports, boards and
// templates are plain lists, each given to io.list with a lambda for one item. CAN filters are
// walked by hand in filters, because each one points to an identifier array of the caller's; it
// drops the empty end with isEmptyFilter when writing and passes the remaining entries to filter.
// After a read, the counts of filters and identifiers are those of the device, and may exceed the
// room.
constexpr auto port = [](auto& io, auto& r) {
    io.text("ProtocolName", r.szProtocolName);
    // The two directions come from different places: writing shares the half that commAttribute
    // has for it, reading uses a function of its own.
    io.as("Attribute", r.stuAttribute, Both{ReadCommAttribute, commAttribute.packet});
    io.num("Address", r.nAddress);
};
constexpr auto ports = [](auto& io, auto& r) { io.list(self, r.stuComms, r.nCommNum, port); };

constexpr std::string_view policyNames[] = {"", "None", "White", "Black"};

constexpr auto filter = []<class Io>(Io& io, auto& r) {
    io.num("ResponseTimeout", r.nResponseTimeout);
    io.num("RequestTimeout", r.nRequestTimeout);
    io.inside("Filter", [&](auto& inner) {
        const auto ids = callers(r.pnPID, r.nPIDNum);
        if constexpr (Io::reading) {
            inner.nums("PID", ids, r.nRetPIDNum);
            // With room for 4 identifiers and 6 on the device, the count becomes 6, which shows
            // the caller that some didn't fit.
            r.nRetPIDNum = static_cast<std::uint32_t>(inner.json["PID"].size());
        } else { // a list of the application's own may end with identifier 0
            // A count of 0 with a non-zero identifier means that the application filled the array
            // itself. For {5, 0} and an nPIDNum of 2, the count passed on is 2 and not 0.
            const bool own = r.nRetPIDNum == 0 && !std::ranges::all_of(ids, isZero);
            const auto used = withoutEmptyEnd(ids, own ? r.nPIDNum : r.nRetPIDNum, isZero);
            inner.nums("PID", used, r.nPIDNum);
        }
        inner.word("Policy", r.emPolicy, policyNames, {.empty = Empty::null});
    });
};

// One identifier or a policy is enough to make a filter count as used, even with both timeouts at
// 0.
constexpr auto isEmptyFilter = [](const CFG_CANFILTER_INFO& r) {
    return !r.nResponseTimeout && !r.nRequestTimeout && !r.emPolicy &&
           std::ranges::all_of(callers(r.pnPID, r.nPIDNum), isZero);
};

// The record holds arrays of the caller's own, and the room in them: only what was read may change. Every
// filter needs its array.
constexpr auto filters = []<class Io>(Io& io, auto& r) {
    auto used = std::span(r.stuFilters).first(itemsIn(r.nFilterNum, std::size(r.stuFilters)));
    if constexpr (Io::reading)
        r.nRetFilterNum = static_cast<std::uint32_t>(io.json.size());
    else
        used = withoutEmptyEnd(used, r.nRetFilterNum, isEmptyFilter);
    for (std::size_t i = 0; i < used.size(); ++i) {
        // If the caller offers 4 filters and the device has 2, entries 2 and 3 are still visited
        // to clear them, and they alone may lack an array. When writing this is false throughout.
        const bool isLeft = Io::reading && i >= r.nRetFilterNum; // nothing stays there of another device
        // Leaves at once, so filters before this one have already been read or written.
        if (!used[i].pnPID && !isLeft) return false;
        if constexpr (Io::reading) {
            const Reader from(io.json[i], Missing::cleared);
            filter(from, used[i]);
        } else {
            const Writer to(io.json[i]);
            filter(to, used[i]);
        }
    }
    return true;
};

constexpr auto key = [](auto& io, auto& r) {
    io.text("Name", r.szName);
    io.text("Text", r.szText);
};
constexpr auto boardTemplate = [](auto& io, auto& r) {
    io.num("ID", r.nID);
    io.text("Name", r.szName);
    io.word("Category", r.emCategory, InfraredBoardTypeNames);
    io.list("Keys", r.stuKeys, r.nKeyNum, key);
};
constexpr auto boardTemplates = [](auto& io, auto& r) {
    io.list(self, r.stuTemplates, r.nTemplateNum, boardTemplate);
};

constexpr auto board = [](auto& io, auto& r) {
    io.num("ID", r.nID);
    io.text("Name", r.szName);
    io.word("Category", r.emCategory, InfraredBoardTypeNames);
    io.num("CommPort", r.nCommPort);
    io.num("TemplateID", r.nTemplateID);
};
constexpr auto boards = [](auto& io, auto& r) { io.list(self, r.stuBoards, r.nBoardNum, board); };

constexpr Reading infrared{.clear = Clear::first, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"Comm",
     codec<CFG_COMMGROUP_INFO>(ports),
     {.noTable = NoTable::emptyRecord, .types = anArray},
     rootOf(Root::one)},
    {"CANFilter", codec<CFG_CANFILTER_LIST>(filters), tableOver(Records::one, anArray)},
    {"InfraredBoardTemplate", codec<CFG_INFRARED_BOARD_TEMPLATE_GROUP>(boardTemplates), infrared},
    {"InfraredBoard", codec<CFG_INFRARED_BOARD_GROUP>(boards), infrared},
};

} // namespace

extern const Family peripheralsTables = {rows};

} // namespace devcodec::config
