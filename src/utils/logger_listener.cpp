#include "utils/logger_listener.h"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <utility>

namespace devcodec::log {

namespace {

constexpr std::size_t mostWaiting = 100;

struct Entry {
    std::uint32_t number;
    std::string line;
};

} // namespace

struct ListenerThread::Queue {
    explicit Queue(Listener&& function) : listener(std::move(function)) {}

    const Listener listener;
    std::mutex lock;
    std::condition_variable changed;
    std::deque<Entry> waiting;
    std::uint32_t lastNumber = 0;
    bool ended = false;
};

ListenerThread::ListenerThread(Listener listener)
    : queue_(std::make_shared<Queue>(std::move(listener))), thread_(deliver, queue_) {}

ListenerThread::~ListenerThread() {
    {
        const std::lock_guard hold(queue_->lock);
        queue_->ended = true;
    }
    queue_->changed.notify_one();
    if (thread_.get_id() == std::this_thread::get_id())
        thread_.detach(); // the listener closes the log: the thread ends after this call
    else
        thread_.join();
}

void ListenerThread::push(std::string_view line) {
    {
        const std::lock_guard hold(queue_->lock);
        const std::uint32_t number = ++queue_->lastNumber;
        if (queue_->waiting.size() == mostWaiting) return;
        queue_->waiting.push_back({number, std::string(line)});
    }
    queue_->changed.notify_one();
}

void ListenerThread::deliver(const std::shared_ptr<Queue>& queue) {
    std::unique_lock hold(queue->lock);
    for (;;) {
        queue->changed.wait(hold, [&] { return queue->ended || !queue->waiting.empty(); });
        if (queue->ended) return;
        const Entry next = std::move(queue->waiting.front());
        queue->waiting.pop_front();
        hold.unlock();
        queue->listener(next.number, next.line);
        hold.lock();
    }
}

} // namespace devcodec::log
