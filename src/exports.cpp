// The seven functions that applications call. They check their arguments, keep exceptions inside, and hand
// the work on.

#include "callback.h"
#include "config/video_in_analyse.h"
#include "config/configuration.h"
#include "config/rule/schemes.h"
#include "protocol/event/walk.h"
#include "utils/json/document.h"

#include <devcodec/devcodec.h>

#include <cxxabi.h>

using namespace devcodec;

namespace {

// Nothing may leave the library but a result: memory that runs out on the way is a failure like any other,
// and so is whatever a callback throws. Only a thread that is being cancelled unwinds on.
template <class Work>
std::int32_t guarded(const Work& work) {
    try {
        return work();
    } catch (const abi::__forced_unwind&) {
        throw;
    } catch (...) {
        return 0;
    }
}

} // namespace

std::int32_t CLIENT_ParseData(const char* name, const char* json, void* records, std::uint32_t size,
                              std::uint32_t* returned) {
    if (!name || !json || !records || size == 0) return 0;
    return guarded([&] {
        const config::Configuration* configuration = config::find(name);
        return configuration ? configuration->parse(*configuration, json, records, size, returned) : 0;
    });
}

std::int32_t CLIENT_PacketData(const char* name, const void* records, std::uint32_t size, char* json,
                               std::uint32_t jsonSize) {
    if (!name || !records || !json) return 0;
    return guarded([&] {
        const config::Configuration* configuration = config::find(name);
        return configuration ? configuration->pack(*configuration, records, size, json, jsonSize) : 0;
    });
}

std::int32_t CLIENT_ParseAnalyzerEventData(const char* json, std::uint32_t, AnalyzerEventCallback callback,
                                           std::uintptr_t user) {
    if (!json || !callback) return 0;
    return guarded([&] {
        DispatchAnalyzerEvents(json::Document::read(json).root(), callback, user);
        return 1;
    });
}

std::int32_t CLIENT_ParseDataByCallback(const char* json, std::uint32_t, AnalyzerEventCallback callback,
                                        std::uintptr_t user) {
    if (!json || !callback) return 0;
    return guarded([&] { return ParseDataByCallback(json::Document::read(json).root(), callback, user); });
}

std::int32_t CLIENT_ParseVideoInAnalyse(const char* method, std::uint32_t kind, const char* json,
                                        std::uint32_t length, void* output, std::uint32_t size) {
    if (!method || !json || !output || length == 0 || size == 0) return 0;
    return guarded([&] { return config::ParseVideoInAnalyse(method, kind, json, output, size); });
}

std::int32_t CLIENT_PacketIntelliSchemeData(const char* name, const void* schemes, std::uint32_t size,
                                            char* json, std::uint32_t jsonSize) {
    if (!name || !schemes || !json) return 0;
    return guarded([&] { return config::PacketIntelliScheme(name, schemes, size, json, jsonSize); });
}

std::int32_t CLIENT_ParseIntelliSchemeData(const char* name, const char* json, void* schemes,
                                           std::uint32_t size, std::uint32_t* returned) {
    if (!name || !json || !schemes || size == 0) return 0;
    return guarded([&] { return config::ParseIntelliScheme(name, json, schemes, size, returned); });
}
