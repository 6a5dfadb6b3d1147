// What it costs to deliver a text of 16 events, beside what the JSON engine alone needs to read it: at most a
// quarter more. Compare the medians of one run:
//
//     bench/bench_events --benchmark_repetitions=20 --benchmark_enable_random_interleaving=true

#include <devcodec/devcodec.h>

#include <benchmark/benchmark.h>
#include <fstream>
#include <iterator>
#include <json/json.h>
#include <memory>
#include <string>

namespace {

const std::string& text() {
    static const std::string text = [] {
        std::ifstream file(BENCH_DATA_DIR "/events.json");
        return std::string(std::istreambuf_iterator<char>(file), {});
    }();
    return text;
}

void engineAlone(benchmark::State& state) {
    ::Json::CharReaderBuilder settings;
    settings["collectComments"] = false;
    for (auto _ : state) {
        const std::unique_ptr<::Json::CharReader> reader(settings.newCharReader());
        ::Json::Value root;
        if (!reader->parse(text().data(), text().data() + text().size(), &root, nullptr))
            state.SkipWithError("the text can't be read");
    }
    state.SetBytesProcessed(static_cast<std::int64_t>(state.iterations() * text().size()));
}
BENCHMARK(engineAlone);

void deliverEvents(benchmark::State& state) {
    std::uint32_t events = 0;
    const auto count = [](std::uint32_t, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                          std::uintptr_t user) -> std::int32_t {
        benchmark::DoNotOptimize(structure);
        return static_cast<std::int32_t>(++*reinterpret_cast<std::uint32_t*>(user));
    };
    for (auto _ : state) {
        events = 0;
        CLIENT_ParseAnalyzerEventData(text().c_str(), static_cast<std::uint32_t>(text().size()), count,
                                      reinterpret_cast<std::uintptr_t>(&events));
    }
    if (events != 16) state.SkipWithError("not all events were delivered");
    state.SetBytesProcessed(static_cast<std::int64_t>(state.iterations() * text().size()));
}
BENCHMARK(deliverEvents);

} // namespace
