#include "utils/platform/network.h"

#include "utils/log.h"
#include "utils/text.h"

#include <algorithm>
#include <arpa/inet.h>
#include <bit>
#include <ifaddrs.h>
#include <memory>
#include <net/if.h>
#include <netpacket/packet.h>
#include <unistd.h>

namespace devcodec::platform {

namespace {

std::optional<HardwareAddress> hardwareAddress(const ifaddrs& entry) noexcept {
    if (!entry.ifa_addr || entry.ifa_addr->sa_family != AF_PACKET || entry.ifa_flags & IFF_LOOPBACK)
        return {};
    const auto& link = *reinterpret_cast<const sockaddr_ll*>(entry.ifa_addr);
    HardwareAddress address;
    if (link.sll_halen < address.size()) return {};
    std::copy_n(link.sll_addr, address.size(), address.begin());
    return address;
}

bool hasAddress(const ifaddrs& entry, std::string_view ip) noexcept {
    if (!entry.ifa_addr) return false;
    const int family = entry.ifa_addr->sa_family;
    const void* address = nullptr;
    if (family == AF_INET) address = &reinterpret_cast<const sockaddr_in*>(entry.ifa_addr)->sin_addr;
    if (family == AF_INET6) address = &reinterpret_cast<const sockaddr_in6*>(entry.ifa_addr)->sin6_addr;
    char text[INET6_ADDRSTRLEN];
    return address && inet_ntop(family, address, text, sizeof text) && text::equalNoCase(text, ip);
}

// Further addresses of "eth0" may be listed as "eth0:1".
std::string_view adapterOf(const ifaddrs& entry) noexcept {
    const std::string_view name(entry.ifa_name);
    return name.substr(0, name.find(':'));
}

} // namespace

std::optional<HardwareAddress> GetAdapterHardwareAddress(std::string_view ip) noexcept {
    ifaddrs* list = nullptr;
    if (getifaddrs(&list) != 0) {
        log::error()("The network adapters can't be listed");
        return {};
    }
    const std::unique_ptr<ifaddrs, decltype(&freeifaddrs)> owner(list, freeifaddrs);

    // An adapter has one entry for its hardware and one for each of its addresses.
    std::string_view wanted;
    for (const ifaddrs* entry = list; entry && !ip.empty(); entry = entry->ifa_next)
        if (hasAddress(*entry, ip)) wanted = adapterOf(*entry);
    std::optional<HardwareAddress> found;
    for (const ifaddrs* entry = list; entry; entry = entry->ifa_next) {
        const auto address = hardwareAddress(*entry);
        if (address && (!found || adapterOf(*entry) == wanted)) found = address;
    }
    return found;
}

std::optional<std::uint16_t> FindFreeUdpPort(std::uint32_t localAddress, std::uint16_t first,
                                             std::uint16_t last) noexcept {
    static_assert(std::endian::native == std::endian::little,
                  "s_addr has the first number in its first byte");
    sockaddr_in local{};
    local.sin_family = AF_INET;
    local.sin_addr.s_addr = localAddress;
    for (std::uint32_t port = std::max<std::uint32_t>(first, 1); port <= last; ++port) { // 0 is no port
        local.sin_port = htons(static_cast<std::uint16_t>(port));
        const int socket = ::socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0);
        if (socket < 0) break;
        const bool isFree = bind(socket, reinterpret_cast<const sockaddr*>(&local), sizeof local) == 0;
        close(socket);
        if (isFree) return static_cast<std::uint16_t>(port);
    }
    log::info()("No UDP port from %u to %u is free", first, last);
    return {};
}

} // namespace devcodec::platform
