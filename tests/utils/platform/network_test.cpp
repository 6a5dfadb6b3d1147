/*
 * Checks the search for a free UDP port and for the hardware address of a network adapter against
 * the running system. Real sockets occupy a port, and the system's own list of interfaces supplies
 * the addresses to compare, so the results depend on the machine.
 */
#include "utils/network.h"
#include "utils/platform/network.h"

#include <arpa/inet.h>
#include <fstream>
#include <gtest/gtest.h>
#include <ifaddrs.h>
#include <net/if.h>
#include <sys/socket.h>
#include <unistd.h>

using namespace devcodec;

namespace {

TEST(PlatformNetwork, PassesOverPortsInUse) {
    const std::uint32_t loopback = ParseIpv4Text("127.0.0.1");
    const auto port = platform::FindFreeUdpPort(loopback, 40000, 65535);
    ASSERT_TRUE(port);

    const int taken = socket(AF_INET, SOCK_DGRAM, 0);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_port = htons(*port);
    // The address was zero-initialised, so the socket takes the port on every local address and
    // thereby on loopback too.
    ASSERT_EQ(bind(taken, reinterpret_cast<sockaddr*>(&address), sizeof address), 0); // at any address
    EXPECT_EQ(platform::FindFreeUdpPort(loopback, *port, *port), std::nullopt);
    EXPECT_NE(platform::FindFreeUdpPort(loopback, *port, 65535), port);
    close(taken);
    // Closing the socket frees the port at once, so a range of just this port finds it again.
    EXPECT_EQ(platform::FindFreeUdpPort(loopback, *port, *port), port);
    // A range whose first port is above its last is empty and gives no port.
    EXPECT_EQ(platform::FindFreeUdpPort(loopback, 2, 1), std::nullopt);
}

// What the system says in another place; a machine without a network has nothing to compare.
TEST(PlatformNetwork, FindsTheAdapterOfAnAddress) {
    ifaddrs* list = nullptr;
    ASSERT_EQ(getifaddrs(&list), 0);
    for (const ifaddrs* entry = list; entry; entry = entry->ifa_next) {
        // An interface may have no address at all, so the pointer is tested before its family is
        // read.
        if (!entry->ifa_addr || entry->ifa_addr->sa_family != AF_INET || entry->ifa_flags & IFF_LOOPBACK)
            continue;
        std::string expected;
        std::ifstream("/sys/class/net/" + std::string(entry->ifa_name) + "/address") >> expected;
        const auto& ip = reinterpret_cast<const sockaddr_in*>(entry->ifa_addr)->sin_addr;
        const auto found = platform::GetAdapterHardwareAddress(FormatIpv4Text(ip.s_addr));
        // Six pairs of hex digits and five colons make 17 characters; any other length isn't a
        // hardware address of that form.
        if (expected.size() != 17) continue; // no card, but a tunnel
        ASSERT_TRUE(found);
        char text[18];
        std::snprintf(text, sizeof text, "%02x:%02x:%02x:%02x:%02x:%02x", (*found)[0], (*found)[1],
                      (*found)[2], (*found)[3], (*found)[4], (*found)[5]);
        EXPECT_EQ(text, expected);
    }
    freeifaddrs(list);
    // An address that belongs to no adapter gives the same result as a call without an address.
    EXPECT_EQ(platform::GetAdapterHardwareAddress("192.0.2.1"), platform::GetAdapterHardwareAddress());
}

} // namespace
