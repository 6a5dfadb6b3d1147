// The two readers behind Document::read. For a text that both take they give the same nodes.
//
// The usual text is read by a strict one, in a tenth of the time. What that refuses is read again by a
// lenient one: other code pages than UTF-8, comments, raw control characters, commas behind the last item,
// numbers of any length, and whatever stands behind the end.
#pragma once

#include "utils/heap.h"
#include "utils/json/node.h"

#include <exception>
#include <new>
#include <string_view>
#include <utility>

namespace devcodec::json {

// The nodes lie in the heap with all their texts. A text that the reader refuses gives a null pointer. The
// strict reader may look at memory behind the text, as far as `readable` bytes from its beginning.
const Node* readStrictly(std::string_view text, std::size_t readable, Heap& heap);
const Node* readLeniently(std::string_view text, Heap& heap);

// Whoever looks into values goes down as deep as they are nested, and threads of applications have small
// stacks. So there are no nodes below this depth: making them throws.
constexpr int deepest = 100;
struct TooDeep : std::exception {};

// Makes the nodes of a text, from the root down; memory that is out is thrown.
class Nodes {
public:
    // All strings together take no more than `textSize` bytes.
    Nodes(Heap& heap, std::size_t textSize) : heap_(heap), strings_(make<char>(textSize)) {}

    Node* root() { return make<Node>(1); }

    // Give the items or members, which are to be filled. `depth` is the number of lists around this one.
    Node* array(Node& to, std::size_t size, int depth) {
        Node* items = begin<Node>(to, Node::array, size, depth);
        to.items = items;
        return items;
    }
    Member* object(Node& to, std::size_t size, int depth) {
        Member* members = begin<Member>(to, Node::object, size, depth);
        to.members = members;
        return members;
    }

    std::string_view keep(std::string_view string) noexcept {
        char* kept = std::exchange(strings_, strings_ + string.size());
        std::memcpy(kept, string.data(), string.size());
        return {kept, string.size()};
    }

private:
    template <class T>
    T* make(std::size_t count) {
        T* made = count ? heap_.make<T>(count) : nullptr;
        return made || count == 0 ? made : throw std::bad_alloc();
    }
    template <class T>
    T* begin(Node& list, Node::Type type, std::size_t size, int depth) {
        if (depth == deepest) throw TooDeep();
        list.type = type;
        list.size = static_cast<std::uint32_t>(size);
        return make<T>(size);
    }

    Heap& heap_;
    char* strings_;
};

} // namespace devcodec::json
