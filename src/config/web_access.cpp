// How a device is reached from the Internet, and where it puts its files there.

#include "config/configuration.h"

#include <devcodec/config/web_access.h>

namespace devcodec::config {

namespace {

constexpr auto https = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("Port", r.Port);
    io.inside("RootCertificate", [&](auto& root) { root.text("Path", r.RootCertificatePath); });
    io.inside("ServerCertificate", [&](auto& server) {
        server.text("Country", r.Country);
        server.text("State", r.State);
        server.text("Locatity", r.Locality); // as devices write it
        server.text("Organization", r.Organization);
        server.text("OrganizationUnit", r.OrganizationUnit);
        server.text("CommonName", r.CommonName);
        server.text("Email", r.Email);
        server.text("Name", r.Name);
        server.text("Path", r.Path);
        server.num("UsefulLife", r.UsefulLife);
    });
};

constexpr std::string_view modeNames[] = {"Manual", "Auto"};
constexpr std::string_view serviceTypeNames[] = {"WebService",         "PrivService", "RTSPService",
                                                 "HTTPSService",       "SNMPService", "CustomService",
                                                 "AutoRegisterService"};
constexpr std::string_view protocolNames[] = {"TCP", "UDP"};
constexpr Wording orUnknown{.unknown = -1};

constexpr auto mapEntry = []<class Io>(Io& io, auto& r) {
    const auto word = [&](const char* key, auto& field, Names names) {
        if constexpr (Io::reading)
            if (io.json[key].isNull()) return;
        io.word(key, field, names, orUnknown);
    };
    io.flag("Enable", r.Enable);
    io.text("ServiceName", r.ServiceName);
    word("ServiceType", r.ServiceType, serviceTypeNames);
    word("Protocol", r.Protocol, protocolNames);
    io.num("InnerPort", r.InnerPort);
    io.num("OuterPort", r.OuterPort);
};

constexpr auto upnp = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.flag("StartDeviceDiscover", r.StartDeviceDiscover);
    io.word("Mode", r.Mode, modeNames, orUnknown);
    if constexpr (Io::reading) { // into the caller's entries as they are; without an array they are counted
        const json::Value table = io.json["MapTable"];
        r.MapTableCount = static_cast<std::int32_t>(itemsIn(r.MapTableMax, table.size()));
        for (std::int32_t i = 0; r.MapTable && i < r.MapTableCount; ++i) {
            const Reader entry(table[i]);
            mapEntry(entry, r.MapTable[i]);
        }
    } else {
        io.list("MapTable", callers(r.MapTable, r.MapTableCount), r.MapTableCount, mapEntry, Empty::null);
    }
};

constexpr auto dropBox = [](auto& io, auto& r) {
    io.text("Key", r.Key);
    io.flag("KeyValid", r.KeyValid);
};

constexpr Configuration rows[] = {
    {"Https", codec<HttpsConfig>(https), tableOf(anObject), rootOf(Root::one)},
    {"UPnP", codec<UPnPConfig>(upnp), byMember(tableOf(anObject)), rootOf(Root::one)},
    {"DropBoxToken", codec<DropBoxTokenConfig>(dropBox), tableOf(Records::nested), rootOf(Root::perRecord)},
};

} // namespace

extern const Family webAccessTables = {rows};

} // namespace devcodec::config
