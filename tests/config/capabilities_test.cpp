/*
 * Checks how the answers to capability requests are read into records. The event manager answers
 * under two names with the same settings, once as a table and once as the first entry of a list,
 * so one loop runs the same checks on both. Within a round the record is read twice, and the
 * second, empty answer shows which fields go back to a default and which stay.
 */
#include "support.h"

#include <devcodec/config/capabilities.h>

#include <array>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Takes the members of params without their braces, so an empty string stands for an answer that
// has no capabilities in it.
template <class Record>
std::int32_t readCaps(const char* name, const std::string& params, Record& caps) {
    const std::string text = R"({"result": true, "params": {)" + params + "}}";
    return CLIENT_ParseData(name, text.c_str(), &caps, sizeof caps, nullptr);
}

TEST(EventManagerCaps, TellEverySetting) {
    const std::string device = R"({"TimeSectionEnable": true, "LogEnable": true, "RecordLatch": [10, 600],
        "AlarmOutLatch": [20, 700], "DejitterRange": {"Min": 0, "Max": 800}, "SupportDisableLinkage": [1, 3, 40, -1],
        "SupportDisableLinkageTimeSection": [31], "SupportDelayUploadSeqFileEvents": ["VideoMotion", "CrossLine"],
        "TransferOffline": {"SupportTransferOfflineACK": true}, "SupportReEnableLinkage": true,
        "SupportLightControl": false, "VoicePlayTimesRange": [1, 4000000000], "LinkLightBrightRange": [-5, 100, 7]})";
    for (const auto& [name, params] :
         {std::pair{"eventManager.getCaps", R"("caps": )" + device},
          std::pair{"RemoteEventManager.getCaps", R"("Caps": [)" + device + ", {}]"}}) {
        auto caps = usedRecords<CFG_EVENTMANAGER_CAPS>()[0];
        ASSERT_EQ(readCaps(name, params, caps), 1) << name;
        EXPECT_THAT((std::array{caps.bTimeSectionEnable, caps.bRecordEnable, caps.bVoiceEnable,
                                caps.bLogEnable, caps.bSupportTransferOfflineACK,
                                caps.bSupportReEnableLinkage, caps.bSupportLightControl}),
                    ElementsAre(1, 0, 0, 1, 1, 1, 0));
        // Walks over nine 32-bit fields as one array: a switch, a minimum and a maximum for the
        // record latch, the alarm output latch and the dejitter range. Their order and type in the
        // struct must stay as they are.
        const std::int32_t* ranges = &caps.bSupportRecordLatch;
        EXPECT_THAT(std::vector(ranges, ranges + 9), ElementsAre(1, 10, 600, 1, 20, 700, 1, 0, 800));
        // Each number sets the bit of its place: 1 and 3 give binary 1010. 40 and -1 have no bit
        // in 32 and are passed over.
        EXPECT_EQ(caps.dwSupportDisableLinkage, 0b1010U);
        EXPECT_EQ(caps.dwSupportDisableLinkageTimeSection, 1U << 31);
        EXPECT_EQ(caps.nDelayUploadSeqFileEventsNum, 2);
        EXPECT_STREQ(caps.szDelayUploadSeqFileEvents[1], "CrossLine");
        EXPECT_EQ(caps.nVoicePlayTimesRangeNum, 2);
        EXPECT_EQ(caps.nVoicePlayTimesRange[1], 4000000000);
        // Three numbers were sent, but the range holds two, so the 7 is dropped.
        EXPECT_EQ(caps.nLinkLightBrightRangeNum, 2);
        EXPECT_THAT(caps.nLinkLightBrightRange, ElementsAre(-5, 100));

        // Both spellings are in the text, so either name finds its own and the other is ignored.
        ASSERT_EQ(readCaps(name, R"("caps": {}, "Caps": [{}])", caps), 1) << name;
        // A range that isn't told gets its switch off and the limits 1 to 300, not the numbers of
        // the first read.
        EXPECT_THAT(std::vector(ranges, ranges + 9), ElementsAre(0, 1, 300, 0, 1, 300, 0, 1, 300));
        // The acknowledgement stays 1 from the first read, while the other three are cleared.
        EXPECT_THAT((std::array{caps.bTimeSectionEnable, caps.nDelayUploadSeqFileEventsNum,
                                caps.nVoicePlayTimesRangeNum, caps.bSupportTransferOfflineACK}),
                    ElementsAre(0, 0, 0, 1));
        EXPECT_EQ(caps.dwSupportDisableLinkage, 0U);
    }
    CFG_EVENTMANAGER_CAPS caps;
    // Empty capabilities were fine above, but missing ones fail, and so do a table in place of the
    // list and a list without entries.
    EXPECT_EQ(readCaps("eventManager.getCaps", "", caps), 0);
    EXPECT_EQ(readCaps("RemoteEventManager.getCaps", R"("Caps": {})", caps), 0);
    EXPECT_EQ(readCaps("RemoteEventManager.getCaps", R"("Caps": [])", caps), 0);
}

TEST(NetAppCaps, PassOverNetworksWithoutAName) {
    auto caps = usedRecords<NET_NETAPP_CAPS>()[0];
    ASSERT_EQ(
        readCaps("netApp.getCaps",
                 R"("caps": {"NetAccessPriority": {"NetCardCount": 3, "NetTypes": ["Wired", null, "4G"]}})",
                 caps),
        1);
    EXPECT_EQ(caps.nNetCardCount, 3);
    // The null leaves no gap: "4G" moves up to index 1, and the place behind the last name is
    // empty.
    EXPECT_EQ(caps.nNetTypesNum, 2);
    EXPECT_STREQ(caps.szNetTypes[1], "4G");
    EXPECT_STREQ(caps.szNetTypes[2], "");
}

} // namespace
