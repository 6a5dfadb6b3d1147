// What it costs to deliver a text of 16 events, beside what the JSON engine alone needs to read it: at most a
// fifth. Compare the medians of one run:
//
//     bench/devcodec_bench --benchmark_repetitions=20 --benchmark_enable_random_interleaving=true

#include "engine.h"

#include <devcodec/devcodec.h>

namespace {

const std::string text = bench::file(BENCH_DATA_DIR "/events.json");

void engineAlone(benchmark::State& state) {
    for (auto _ : state) benchmark::DoNotOptimize(bench::engineReads(text));
    state.SetBytesProcessed(static_cast<std::int64_t>(state.iterations() * text.size()));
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
        CLIENT_ParseAnalyzerEventData(text.c_str(), static_cast<std::uint32_t>(text.size()), count,
                                      reinterpret_cast<std::uintptr_t>(&events));
    }
    if (events != 16) state.SkipWithError("not all events were delivered");
    state.SetBytesProcessed(static_cast<std::int64_t>(state.iterations() * text.size()));
}
BENCHMARK(deliverEvents);

} // namespace
