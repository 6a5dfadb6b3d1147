/*
 * Checks storage points by reading them and writing them again, and disk health attributes by
 * reading them into a record. The suite name is an alias of the shared fixture Records, which
 * supplies expectSame and read.
 */
#include "protocol/convert/records.h"
#include "protocol/convert/storage.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

using Storage = Records;

TEST_F(Storage, PointsComeBackAsTheyWere) {
    expectSame(ParseStoragePoint, PacketStoragePoint,
               R"({"Local": 1, "FTP": true, "RealtimeCompress": "a", "Redundant": "b", "Remote": "c",
                   "AutoSync": true, "AutoSyncRange": 2, "LocalForEmergency": true, "CompressBefore": 3,
                   "Custom": true, "Order": "Descent", "USB": true})");
    // The flags were true above; as false they must come back too and not be dropped.
    expectSame(
        ParseStoragePoint, PacketStoragePoint,
        R"({"FTP": false, "AutoSync": false, "LocalForEmergency": false, "Custom": false, "USB": false})");
}

TEST_F(Storage, HasDisksThatTellTheirHealth) {
    const auto r =
        read(ParseDiskSmartAttribute,
             deviceJson(R"({"ID": 1, "Current": 2, "Name": "Temperature", "Worst": 3, "Threshold": 4,
                                 "Raw": "5 C", "Predict": 6, "Sync": -2})"));
    // A Sync of -2 is read as -1, while the 3 further down is kept as it is.
    EXPECT_EQ(numbers(r.nID, r.nCurrent, r.nWorst, r.nThreshold, r.nPredict, r.nSync),
              numbers(1, 2, 3, 4, 6, -1));
    EXPECT_STREQ(r.szName, "Temperature");
    EXPECT_STREQ(r.szRaw, "5 C");
    EXPECT_EQ(read(ParseDiskSmartAttribute, deviceJson(R"({"Sync": 3})")).nSync, 3);
}

} // namespace
