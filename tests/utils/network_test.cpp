/*
 * Checks the conversions between network addresses and their text, the test for known vendors and
 * the reading and writing of numbers in a given byte order. IPv4 addresses travel as one 32-bit
 * word, IPv6 addresses as 16 bytes with an optional mask that comes from the prefix length.
 */
#include "utils/network.h"

#include <cstring>
#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Network, Ipv4AddressesAreWords) {
    // The first octet is the lowest byte of the word: 192 is 0xC0, 168 is 0xA8, and the final 10
    // ends up on top as 0x0A.
    EXPECT_EQ(ParseIpv4Text("192.168.1.10"), 0x0A01A8C0U);
    EXPECT_EQ(FormatIpv4Text(0x0A01A8C0), "192.168.1.10");
    // Octets that are absent count as zero and a fifth one is ignored, so these texts aren't
    // rejected.
    EXPECT_EQ(ParseIpv4Text("10.1"), 0x010AU);
    EXPECT_EQ(ParseIpv4Text("1.2.3.4.5"), 0x04030201U);
    EXPECT_EQ(ParseIpv4Text(""), 0U);
}

TEST(Network, Ipv6AddressesAreRead) {
    const Ipv6Address loopback = {0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1};
    Ipv6Address address, mask = {7};
    EXPECT_TRUE(ParseIpv6Text("::1", address, &mask));
    EXPECT_EQ(address, loopback);
    // A text without a prefix length leaves the mask as the caller had it.
    EXPECT_EQ(mask[0], 7);
    EXPECT_TRUE(ParseIpv6Text("FE80::1/63", address, &mask));
    EXPECT_EQ(address[0], 0xFE);
    // 63 bits are seven full bytes and seven bits of the eighth, hence 0xFE; the other eight bytes
    // are zero.
    EXPECT_EQ(mask, (Ipv6Address{0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFE}));

    for (const char* text : {"", "1::2::3", "1:2:3:4:5:6:7:8:9", "1:2", "::ffff:1.2.3.4", "12345::", "g::1",
                             "::1/129", "::1/-1", "fe80:0000:0000:0000:0000:0000:0000:0000:0000:0001"})
        EXPECT_FALSE(ParseIpv6Text(text, address, &mask)) << text;
}

TEST(Network, Ipv6AddressesAreWrittenWithoutTheirFirstZeros) {
    const char* cases[][2] = {
        {"::1", "::0001"},
        {"::", "::"},
        {"fe80::1/64", "fe80::0001/64"},
        {"1:0:2::3/0", "0001::0002:0000:0000:0000:0000:0003/0"},
        {"1:2:3:4:5:6:7:0/9", "0001:0002:0003:0004:0005:0006:0007::/9"},
        {"1:2:3:4:5:6:7:8/128", "0001:0002:0003:0004:0005:0006:0007:0008/128"},
    };
    for (const auto& [text, written] : cases) {
        Ipv6Address address, mask;
        ASSERT_TRUE(ParseIpv6Text(text, address, &mask)) << text;
        // The mask is handed over only when the text had a prefix, because a null mask is what
        // leaves out the slash and the number.
        EXPECT_EQ(FormatIpv6Text(address, std::strchr(text, '/') ? &mask : nullptr), written);
    }
}

TEST(Network, KnowsVendorsByAddressOrNumber) {
    EXPECT_TRUE(IsKnownVendorMac("00:1F:55:01:02:03", 0));
    EXPECT_TRUE(IsKnownVendorMac("", 95));
    EXPECT_FALSE(IsKnownVendorMac("00:1f:5", 94));
}

TEST(Network, NumbersHaveTheirProtocolsOrder) {
    std::uint8_t bytes[4];
    PutNumber(0x11223344U, bytes, std::endian::big);
    EXPECT_EQ(bytes[0], 0x11);
    EXPECT_EQ(GetNumber<std::uint32_t>(bytes, std::endian::little), 0x44332211U);
    EXPECT_EQ(GetNumber<std::uint16_t>(bytes, std::endian::big), 0x1122);
}

} // namespace
