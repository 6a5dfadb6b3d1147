// What it costs to read and to write the tables of 16 channels, beside what the JSON engine alone needs for
// the same text. Reading may cost the quarter of the engine, writing the half. Compare the medians of one
// run:
//
//     bench/devcodec_bench --benchmark_repetitions=20 --benchmark_enable_random_interleaving=true

#include "engine.h"

#include <devcodec/config/encode.h>
#include <devcodec/config/video_input.h>
#include <devcodec/devcodec.h>

#include <vector>

namespace {

template <class Record>
struct Configuration {
    const char* name;
    const char* file;

    // The table of 16 channels, each as the file shows it.
    std::string table() const {
        const std::string channel = bench::file(std::string(TEST_DATA_DIR "/config/") + file);
        std::string table = "[" + channel;
        for (int i = 1; i < 16; ++i) table += "," + channel;
        return table + "]";
    }
    std::string reply() const { return R"({"result": true, "params": {"table": )" + table() + "}}"; }

    bool read(const std::string& text, std::vector<Record>& records) const {
        return CLIENT_ParseData(name, text.c_str(), records.data(), sizeof(Record) * 16, nullptr);
    }
};

constexpr Configuration<CFG_ENCODE_CHANNEL> encode{"Encode", "encode.json"};
constexpr Configuration<CFG_VIDEOIN_OPTIONS_INFO> videoInOptions{"VideoInOptions", "video_in_options.json"};

template <class Record>
void read(benchmark::State& state, Configuration<Record> configuration) {
    const std::string text = configuration.reply();
    std::vector<Record> records(16);
    for (auto _ : state)
        if (!configuration.read(text, records)) state.SkipWithError("the text can't be read");
}

void engineReads(benchmark::State& state, const std::string& text) {
    for (auto _ : state) benchmark::DoNotOptimize(bench::engineReads(text));
}

template <class Record>
void write(benchmark::State& state, Configuration<Record> configuration) {
    std::vector<Record> records(16);
    configuration.read(configuration.reply(), records);
    std::vector<char> text(64 << 10);
    for (auto _ : state)
        if (!CLIENT_PacketData(configuration.name, records.data(), sizeof(Record) * 16, text.data(),
                               text.size()))
            state.SkipWithError("the records can't be written");
}

// Builds the same values and makes a text of them.
void engineWrites(benchmark::State& state, const std::string& table) {
    const ::Json::Value values = bench::engineReads(table);
    ::Json::StreamWriterBuilder settings;
    settings["indentation"] = "";
    for (auto _ : state) {
        const ::Json::Value built = values;
        benchmark::DoNotOptimize(::Json::writeString(settings, built));
    }
}

BENCHMARK_CAPTURE(engineReads, Encode, encode.reply());
BENCHMARK_CAPTURE(read, Encode, encode);
BENCHMARK_CAPTURE(engineReads, VideoInOptions, videoInOptions.reply());
BENCHMARK_CAPTURE(read, VideoInOptions, videoInOptions);
BENCHMARK_CAPTURE(engineWrites, Encode, encode.table());
BENCHMARK_CAPTURE(write, Encode, encode);
BENCHMARK_CAPTURE(engineWrites, VideoInOptions, videoInOptions.table());
BENCHMARK_CAPTURE(write, VideoInOptions, videoInOptions);

} // namespace
