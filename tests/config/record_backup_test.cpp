/*
 * Reads a table of backup devices into an array that the caller owns and writes it back. One info
 * record goes through the whole test, so each step starts from what the last one left: two
 * devices, then one added by hand, then none, then a record of a shorter size.
 */
#include "support.h"

#include <devcodec/config/record_backup.h>

#include <cstddef>

using namespace devcodec::test;

namespace {

TEST(RecordBackup, DevicesLieInTheCallersArray) {
    RemoteDeviceConfigInfo devices[3] = {};
    devices[0].dwSize = sizeof devices[0]; // those of the others were forgotten
    CFG_RECORD_BACKUP_RESTORE_INFO info = {sizeof info, 0, devices, 3, 0};
    // Devices are sorted by name, so "a" comes first; null and the number 2 are no devices and
    // aren't counted.
    const std::string table =
        R"({"BitrateLimit": 4000000000, "BackupDevices": {"b": {"Address": "x"}, "a": {"Port": 5}, "c": null, "Version": 2}})";
    ASSERT_EQ(CLIENT_ParseData("RecordBackupRestore", reply(table).c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(info.nRetDeviceCount, 2);
    EXPECT_STREQ(devices[0].szID, "a");
    EXPECT_STREQ(devices[1].szAddress, "x");
    const devcodec::json::Document written =
        devcodec::json::Document::read(pack("RecordBackupRestore", &info));
    EXPECT_EQ(written["BitrateLimit"].u32(), 4000000000U);
    EXPECT_EQ(written["BackupDevices"].size(), 2);
    EXPECT_EQ(written["BackupDevices"]["a"]["Port"].i32(), 5);
    // nRetDeviceCount is still 2, so the writer has to find this device by its szID.
    std::strcpy(devices[2].szID, "new");
    EXPECT_THAT(pack("RecordBackupRestore", &info), testing::HasSubstr("\"new\""));

    const std::string none = reply(R"({"BitrateLimit": 1})");
    ASSERT_EQ(CLIENT_ParseData("RecordBackupRestore", none.c_str(), &info, sizeof info, nullptr), 1);
    EXPECT_EQ(normal(pack("RecordBackupRestore", &info)), normal(R"({"BitrateLimit": 1})"))
        << "all were deleted";

    // Fields from bPoE on lie past this size and aren't written.
    devices[0].dwSize = offsetof(RemoteDeviceConfigInfo, bPoE); // of an earlier version
    info.nMaxDeviceCount = 1;
    ASSERT_EQ(CLIENT_ParseData("RecordBackupRestore", reply(table).c_str(), &info, sizeof info, nullptr), 1);
    const std::string known = pack("RecordBackupRestore", &info);
    EXPECT_THAT(known, testing::HasSubstr("Version"));
    EXPECT_THAT(known, testing::Not(testing::HasSubstr("PoE")));
}

} // namespace
