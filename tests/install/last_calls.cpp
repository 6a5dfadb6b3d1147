// A recorder that works to its last moment: when main has returned, its cameras still deliver events, until a
// global object ends their threads and reads a last setting. Notifications have threads of their own, which
// nobody ends: they call until the process is gone.
#include <devcodec/config/basics.h>
#include <devcodec/devcodec.h>

#include <atomic>
#include <cstdlib>
#include <thread>
#include <vector>

static bool readSetting() {
    CFG_GPS_LOCATION_VERSION_INFO version = {};
    const char reply[] = R"({"result": true, "params": {"table": {"Version": 3}}})";
    return CLIENT_ParseData("GPSLocationVersion", reply, &version, sizeof version, nullptr) &&
           version.nVersion == 3;
}

static std::int32_t count(std::uint32_t, void*, std::uint32_t, std::uint32_t, std::uint32_t,
                          std::uintptr_t counter) {
    ++*reinterpret_cast<std::atomic<int>*>(counter);
    return 0;
}

struct Cameras {
    std::atomic<bool> stopped = false;
    std::atomic<int> events = 0;
    std::vector<std::thread> threads;

    void watch() {
        const char event[] =
            R"({"EventList": [{"Code": "CrossLineDetection", "Action": "Start", "Data": {}}]})";
        while (!stopped)
            if (!CLIENT_ParseAnalyzerEventData(event, 0, count, reinterpret_cast<std::uintptr_t>(&events)))
                std::_Exit(1);
    }
    ~Cameras() {
        const int before = events;
        while (events < before + 1000) std::this_thread::yield();
        stopped = true;
        for (std::thread& thread : threads) thread.join();
        if (!readSetting()) std::_Exit(2);
    }
} cameras;

static void notify() {
    const auto read = [] {
        if (!readSetting()) std::_Exit(3);
    };
    for (;;) std::thread(read).join();
}

int main() {
    for (int i = 0; i < 4; ++i) std::thread(notify).detach();
    for (int i = 0; i < 4; ++i) cameras.threads.emplace_back(&Cameras::watch, &cameras);
    while (cameras.events == 0) std::this_thread::yield();
}
