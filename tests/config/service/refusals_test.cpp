// What holds for every configuration of the area.

#include "config/service/families.h"
#include "support.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(ServiceConfigurations, RefuseWhatIsNoReply) {
    for (const config::Family* family : config::service::area.families)
        for (const config::Configuration& configuration : family->configurations) {
            // Elements of eight bytes give the record a fitting alignment. The division rounds
            // down, hence the extra element: a record of 20 bytes gets 20 / 8 + 1 = 3 elements,
            // which are 24 bytes.
            std::vector<std::uint64_t> output(configuration.record.size / 8 + 1);
            const auto read = [&](const std::string& text, std::uint32_t size) {
                return CLIENT_ParseData(std::string(configuration.name).c_str(), text.c_str(), output.data(),
                                        size, nullptr);
            };
            const std::uint32_t size = configuration.record.size;
            // The fifth text lacks nothing but a result and is refused too, so a missing result
            // counts like a false one for these configurations. RTSP takes such a reply.
            for (const char* text : {"", "{", "[]", "null", R"({"params": {"table": {}, "caps": {}}})",
                                     R"({"result": false, "params": {"table": {}, "caps": {}}})"})
                EXPECT_EQ(read(text, size), 0) << configuration.name << text;
            // A null table is still a reply. The exact size of the record is enough for it, and
            // one byte less is not.
            EXPECT_EQ(read(R"({"result": true, "params": {"table": null, "caps": {}}})", size), 1)
                << configuration.name;
            EXPECT_EQ(read(R"({"result": true, "params": {"table": null, "caps": {}}})", size - 1), 0)
                << configuration.name;
        }
}

// Written back, a blank record would switch everything off.
TEST(ServiceConfigurations, ReadNoBlankRecordFromATableOfAnotherType) {
    // 65536 elements of 8 bytes make the 1 << 19 = 524288 bytes that the call below names as its
    // room.
    std::vector<std::uint64_t> output(1 << 16);
    const auto read = [&](const char* name, const char* table) {
        return CLIENT_ParseData(name, reply(table).c_str(), output.data(), 1 << 19, nullptr);
    };
    for (const char* name :
         {"WLan", "ParkSpaceOutLight", "VTOCallInfo", "Https", "HeatImagingThermometry", "CustomAudio"})
        for (const char* table : {"[]", R"([{"Enable": true}])", "5"})
            EXPECT_EQ(read(name, table), 0) << name << table;
    // This table is an object, as it should be; the wrong type lies one level deeper, where eth2
    // holds a list.
    EXPECT_EQ(read("WLan", R"({"eth2": [{"Enable": true, "SSID": "home"}]})"), 0);
    for (const char* name : {"PoliceMap", "SceneSnapShotWithRule", "AudioMixChannel"})
        EXPECT_EQ(read(name, "{}"), 0) << name;
}

} // namespace
