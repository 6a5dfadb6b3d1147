#include "utils/json/reader.h"

#include <algorithm>
#include <atomic>
#include <chrono>
#include <iterator>
#include <mutex>
#include <new>
#include <pthread.h>
#include <shared_mutex>
#include <simdjson.h>

namespace devcodec::json {

namespace {

namespace dom = simdjson::dom;

template <class List>
std::size_t sizeOf(const List& list) noexcept {
    const std::size_t size = list.size();
    constexpr std::size_t saturated = 0xFFFFFF;
    return size < saturated ? size : static_cast<std::size_t>(std::distance(list.begin(), list.end()));
}

void read(dom::element from, Node& to, Nodes& nodes, int depth) {
    switch (from.type()) {
    case dom::element_type::NULL_VALUE: break;
    case dom::element_type::BOOL: to = Node(from.get_bool().value_unsafe()); break;
    case dom::element_type::INT64: to = Node(from.get_int64().value_unsafe()); break;
    case dom::element_type::UINT64: to = Node(from.get_uint64().value_unsafe()); break;
    case dom::element_type::DOUBLE: to = Node(from.get_double().value_unsafe()); break;
    case dom::element_type::STRING: to = Node(nodes.keep(from.get_string().value_unsafe())); break;
    case dom::element_type::ARRAY: {
        const dom::array items = from.get_array().value_unsafe();
        Node* node = nodes.array(to, sizeOf(items), depth);
        for (const dom::element item : items) read(item, *node++, nodes, depth + 1);
        break;
    }
    case dom::element_type::OBJECT: {
        const dom::object object = from.get_object().value_unsafe();
        Member* members = nodes.object(to, sizeOf(object), depth);
        Member* member = members;
        for (const dom::key_value_pair& field : object) {
            member->name = Name(nodes.keep(field.key));
            read(field.value, member++->value, nodes, depth + 1);
        }
        makeFindable(to, members);
        break;
    }
    default: break; // newer engines have more kinds, for those who ask for them
    }
}

thread_local constinit bool keptIsGone = false; // outlives the parser: threads may end with a call
struct Kept {
    dom::parser parser;
    ~Kept() { keptIsGone = true; }
};

// The engine's own objects make the parsers. They are made when the library is loaded, so that they end after
// the application's; threads that nobody joined may call even later, and then the lenient reader does the
// work.
constinit std::shared_timed_mutex engineInUse;
constinit std::atomic<bool> engineIsGone = false;
const struct Engine {
    Engine() {
        [[maybe_unused]] const auto made = dom::parser().allocate(64);
        // The threads that hold it don't exist in a process that is forked.
        pthread_atfork(nullptr, nullptr, [] { new (&engineInUse) std::shared_timed_mutex; });
    }
    ~Engine() {
        engineIsGone = true; // first, so that busy threads let go of it
        // Not for ever: a signal may end the program while this thread holds it.
        const std::unique_lock lock(engineInUse, std::chrono::seconds(1));
    }
} engine;

bool isMade(dom::parser& parser, std::size_t size) {
    if (parser.capacity() > 0) return true; // and grows by itself
    const std::shared_lock lock(engineInUse);
    return !engineIsGone && parser.allocate(std::max<std::size_t>(size, 64)) == simdjson::SUCCESS;
}

} // namespace

const Node* readStrictly(std::string_view text, std::size_t readable, Heap& heap) {
    if (text.empty()) return nullptr;
    // A parser needs up to 14 times the memory of its text. Each thread keeps that for the next one, unless
    // it is more than some megabytes.
    constexpr std::size_t usual = 256 << 10;
    thread_local Kept kept;
    dom::parser large;
    dom::parser& parser = text.size() <= usual && !keptIsGone ? kept.parser : large;
    if (!isMade(parser, text.size())) return nullptr;
    const bool copied = readable - text.size() < simdjson::SIMDJSON_PADDING;
    const auto parsed = parser.parse(text.data(), text.size(), copied);
    if (parsed.error()) return nullptr;

    Nodes nodes(heap, text.size());
    Node* root = nodes.root();
    read(parsed.value_unsafe(), *root, nodes, 0);
    return root;
}

} // namespace devcodec::json
