// Hands log lines to a function of the application, on a thread of its own.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <thread>

namespace devcodec::log {

// Gets the lines' running numbers and whole texts, "\r\n" included. A gap in the numbers tells of lines that
// were dropped because 100 were waiting. The function may use the log, close it and end the process; it must
// not throw.
using Listener = std::function<void(std::uint32_t number, const std::string& line)>;

class ListenerThread {
public:
    explicit ListenerThread(Listener listener);
    ~ListenerThread(); // waits for a call that is under way; lines that still wait are dropped
    ListenerThread(const ListenerThread&) = delete;
    ListenerThread& operator=(const ListenerThread&) = delete;

    void push(std::string_view line);

private:
    struct Queue;
    static void deliver(const std::shared_ptr<Queue>& queue);

    std::shared_ptr<Queue> queue_;
    std::thread thread_;
};

} // namespace devcodec::log
