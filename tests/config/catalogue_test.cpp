// What holds for every configuration, the ones to come included.
#include "config/catalogue.h"
#include "support.h"

#include <algorithm>
#include <set>
#include <string>
#include <vector>

using namespace devcodec;
using namespace devcodec::config;

namespace {

TEST(Catalogue, HoldsEveryNameOnce) {
    const auto all = catalogue();
    EXPECT_EQ(std::adjacent_find(all.begin(), all.end(),
                                 [](auto* a, auto* b) { return text::equalNoCase(a->name, b->name); }),
              all.end());
    for (const Configuration* configuration : all) EXPECT_EQ(find(configuration->name), configuration);
}

TEST(Catalogue, FindsNamesInAnyCaseAndOnlyWhole) {
    ASSERT_NE(find("GPS"), nullptr);
    EXPECT_EQ(find("gps"), find("GPS"));
    for (const char* name : {"", " GPS", "GPS ", "GPSx", "GP"}) EXPECT_EQ(find(name), nullptr) << name;
}

// Whether reading a reply gives records.
bool brings(const Configuration& configuration, const std::string& reply) {
    const std::uint32_t size = configuration.record.size ? configuration.record.size : 1 << 16;
    std::vector<std::uint64_t> record(size / 8 + 1);
    versions::clear(record.data(), configuration.record.layout);
    std::uint32_t returned = 0;
    return configuration.parse(configuration, reply.c_str(), record.data(), size, &returned) && returned > 0;
}
std::string replyWith(const Configuration& configuration, const std::string& table) {
    const char* source = configuration.reading.source;
    return source == ownName
               ? R"({"result": true, ")" + std::string(configuration.name) + "\": " + table + "}"
               : R"({"result": true, "params": {")" + std::string(source) + "\": " + table + "}}";
}

// A blank record in place of what wasn't understood resets the device when it is written back.
TEST(Catalogue, RefusesTablesOfAnotherForm) {
    const std::set<std::string_view> exceptions = {"AudioInControl",
                                                   "AudioInputVolume",
                                                   "AudioMatrixSilence",
                                                   "AudioMixVolume",
                                                   "AudioOutEqualizer",
                                                   "AudioOutSuppression",
                                                   "AudioOutputVolume",
                                                   "DevRecordGroup",
                                                   "DeviceStatus",
                                                   "Encode",
                                                   "EncodeEncrypt",
                                                   "FreeCombination",
                                                   "IVSFramRule",
                                                   "Language",
                                                   "Lighting_V2",
                                                   "MonitorCollection",
                                                   "Network",
                                                   "PoliceMap",
                                                   "PtzAutoMovement",
                                                   "RTSP",
                                                   "RecordFinder.getCaps",
                                                   "RemoteEventManager.getCaps",
                                                   "ShortcutCall",
                                                   "ThermometryRule",
                                                   "TrafficFlowStat",
                                                   "VideoInDevGroup",
                                                   "capsManager.get&MasterSlaveTracker",
                                                   "devAudioAnalyse.getCaps",
                                                   "devVideoAnalyse.factory.getCollect",
                                                   "encode.getNAACaps",
                                                   "intelli.getVideoAnalyseDeviceChannels",
                                                   "magicBox.getDeviceClass",
                                                   "masterSlaveTracker.factory.getCollect",
                                                   "ptz.factory.instance",
                                                   "system.listService",
                                                   "userManager.getActiveUserInfoAll",
                                                   "videoDiagnosisServer.factory.getCollect",
                                                   "videoStatServer.getSummary"};
    for (const char* table : {R"("text")", "7", R"(["text", "text"])"}) {
        for (const Configuration* configuration : catalogue()) {
            if (exceptions.contains(configuration->name)) continue;
            EXPECT_FALSE(brings(*configuration, replyWith(*configuration, table)))
                << configuration->name << " of " << table;
        }
    }
}

TEST(Catalogue, TakesNoRefusalForASuccess) {
    const std::string refusal = R"({"result": false, "error": {"code": 1, "message": "no"}})";
    const std::set<std::string_view> exceptions = {
        "DevRecordGroup",       "devVideoAnalyse.factory.getCollect",
        "DspEncodeCap",         "FlashLight",
        "HolidaySchedule",      "intelli.getVideoAnalyseDeviceChannels",
        "ptz.factory.instance", "SplitTour",
        "SpotMatrix",           "VideoInDevGroup"};
    for (const Configuration* configuration : catalogue()) {
        if (exceptions.contains(configuration->name)) continue;
        const std::uint32_t size = configuration->record.size ? configuration->record.size : 1 << 16;
        std::vector<std::uint64_t> record(size / 8 + 1);
        versions::clear(record.data(), configuration->record.layout);
        std::uint32_t returned = 0;
        EXPECT_EQ(configuration->parse(*configuration, refusal.c_str(), record.data(), size, &returned), 0)
            << configuration->name;
    }
}

} // namespace
