// What a device drives: serial ports, the filters of its CAN bus, and infrared boards.

#include "config/configuration.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/peripherals.h>

namespace devcodec::config {

namespace {

constexpr auto port = [](auto& io, auto& r) {
    io.text("ProtocolName", r.szProtocolName);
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
            r.nRetPIDNum = static_cast<std::uint32_t>(inner.json["PID"].size());
        } else {
            inner.nums("PID", ids, r.nPIDNum);
        }
        inner.word("Policy", r.emPolicy, policyNames, {.empty = Empty::null});
    });
};

// The record holds arrays of the caller's own, and the room in them: only what was read may change. Every
// filter needs its array.
constexpr auto filters = []<class Io>(Io& io, auto& r) {
    std::size_t count = itemsIn(r.nFilterNum, std::size(r.stuFilters));
    if constexpr (Io::reading) {
        r.nRetFilterNum = static_cast<std::uint32_t>(io.json.size());
        count = itemsIn(r.nRetFilterNum, count);
    }
    for (std::size_t i = 0; i < count; ++i) {
        if (!r.stuFilters[i].pnPID) return false;
        if constexpr (Io::reading) {
            const Reader from(io.json[i], Missing::cleared);
            filter(from, r.stuFilters[i]);
        } else {
            const Writer to(io.json[i]);
            filter(to, r.stuFilters[i]);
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
