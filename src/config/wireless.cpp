// Wireless networks.

#include "config/configuration.h"

#include <devcodec/config/wireless.h>

namespace devcodec::config {

namespace {

constexpr std::string_view linkModeNames[] = {"Auto", "Ad-hoc", "Infrastructure"};
constexpr std::string_view encryptionNames[] = {
    "Off",           "On",      "WEP-OPEN",    "WEP-SHARED", "WPA-TKIP",     "WPA-PSK-TKIP", "WPA2-TKIP",
    "WPA2-PSK-TKIP", "WPA-AES", "WPA-PSK-AES", "WPA2-AES",   "WPA2-PSK-AES", "AUTO"};
constexpr std::string_view authenticationNames[] = {"UnKnown",
                                                    "OPEN",
                                                    "SHARED",
                                                    "WPA",
                                                    "WPA-PSK",
                                                    "WPA2",
                                                    "WPA2-PSK",
                                                    "WPA-NONE",
                                                    "WPA-PSK/WPA2-PSK",
                                                    "WPA/WPA2",
                                                    "WPA/WPA-PSK",
                                                    "WPA2/WPA2-PSK",
                                                    "WPA/WPA-PSK/WPA2/WPA2-PSK"};
constexpr std::string_view dataEncryptionNames[] = {"", "NONE", "WEP", "TKIP", "AES", "TKIP+AES"};
constexpr std::string_view keyTypeNames[] = {"Hex", "ASCII"};
constexpr std::string_view eapMethodNames[] = {"", "PEAP", "TLS", "TTLS"};
constexpr std::string_view eapAuthTypeNames[] = {"", "NONE", "PAP", "MSCHAP", "MSCHAPV2", "GTC"};

constexpr auto eachText = [](auto& io, auto& text) { io.text(self, text); };

constexpr auto interface = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.text("SSID", r.SSID);
    io.flag("ConnectEnable", r.ConnectEnable);
    io.flag("LinkEnable", r.LinkEnable);
    io.word("LinkMode", r.LinkMode, linkModeNames, {.unknown = std::size(linkModeNames)});
    io.word("Encryption", r.Encryption, encryptionNames, {.unknown = std::size(encryptionNames)});
    io.word("Authentication", r.Authentication, authenticationNames);
    io.word("DataEncryption", r.DataEncryption, dataEncryptionNames);
    io.word("KeyType", r.KeyType, keyTypeNames, {.unknown = std::size(keyTypeNames)});
    io.num("KeyID", r.KeyID);
    io.list("Keys", r.Keys, eachText);
    io.flag("KeyFlag", r.KeyFlag);
    io.inside("EAP", [&](auto& login) {
        login.word("Method", r.EapMethod, eapMethodNames);
        login.word("AuthType", r.EapAuthType, eapAuthTypeNames);
        login.text("Identity", r.Identity);
        login.text("AnonymousID", r.AnonymousID);
        login.text("Password", r.Password);
        login.text("CaCert", r.CaCert);
        login.text("UserCert", r.UserCert);
    });
    io.inside("Network", [&](auto& address) {
        address.text("IPAddress", r.IPAddress);
        address.text("SubnetMask", r.SubnetMask);
        address.text("DefaultGateway", r.DefaultGateway);
        address.flag("DhcpEnable", r.DhcpEnable);
        address.list("DnsServers", r.DnsServers, eachText);
    });
};
constexpr auto interfaces = [](auto& io, auto& r) {
    io.named(self, r.Interfaces, r.Count, &WLanInterfaceConfig::Name, interface);
};

constexpr auto autoChange = [](auto& io, auto& r) { io.flag("Enable", r.Enable); };

constexpr Configuration rows[] = {
    {"WLan", codec<WLanConfig>(interfaces), tableOf(anObject), rootOf(Root::one)},
    {"G3G4AutoChange", codec<G3G4AutoChangeConfig>(autoChange), tableOf(anObject), rootOf(Root::one)},
};

} // namespace

extern const Family wirelessTables = {rows};

} // namespace devcodec::config
