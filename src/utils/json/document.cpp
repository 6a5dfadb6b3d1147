// Reads texts, and holds what is being built.

#include "utils/json/document.h"

#include "utils/json/reader.h"
#include "utils/text.h"

#include <map>
#include <stdexcept>
#include <vector>

namespace devcodec::json {

namespace {

// Memory for the library's containers, which goes with its heap.
template <class T>
struct InHeap {
    using value_type = T;

    InHeap(Heap& memory) noexcept : heap(&memory) {}
    template <class Other>
    InHeap(const InHeap<Other>& other) noexcept : heap(other.heap) {}

    T* allocate(std::size_t count) {
        void* memory = heap->bytes(count * sizeof(T));
        return memory ? static_cast<T*>(memory) : throw std::bad_alloc();
    }
    void deallocate(T*, std::size_t) noexcept {}
    bool operator==(const InHeap&) const = default;

    Heap* heap;
};

} // namespace

// A value that is being built. Items and members stay where they are while others come and go, since Builders
// look at them.
struct Draft {
    using Items = std::vector<Draft*, InHeap<Draft*>>; // null: null
    using Members = std::map<Name, Draft, std::less<>, InHeap<std::pair<const Name, Draft>>>;

    Node node; // of a list only the type
    union {
        Items* items = nullptr;
        Members* members;
    };
};

namespace {

template <class T, class... Arguments>
T* make(Heap& heap, Arguments&... arguments) {
    return new (InHeap<T>(heap).allocate(1)) T(arguments...);
}

std::string_view keep(std::string_view text, Heap& heap) {
    if (text.empty()) return "";
    char* copy = InHeap<char>(heap).allocate(text.size());
    std::memcpy(copy, text.data(), text.size());
    return {copy, text.size()};
}

} // namespace

Builder Builder::operator[](std::string_view name) const {
    if (draft_->node.type != Node::object) makeObject();
    Draft::Members& members = *draft_->members;
    const Name key(name);
    auto member = members.lower_bound(key);
    if (member == members.end() || key < member->first)
        member = members.emplace_hint(member, Name(keep(name, *heap_)), Draft());
    return {member->second, *heap_};
}

Builder Builder::at(std::uint32_t index) const {
    constexpr std::uint32_t widestGap = 1 << 16; // an index that came from outside can't take all memory
    if (draft_->node.type != Node::array) makeArray();
    Draft::Items& items = *draft_->items;
    if (index >= items.size()) {
        if (index - items.size() > widestGap) throw std::length_error("an item far behind the end");
        items.resize(index + 1);
    }
    if (!items[index]) items[index] = make<Draft>(*heap_);
    return {*items[index], *heap_};
}

Builder Builder::append() const {
    return at(draft_->node.type == Node::array ? static_cast<std::uint32_t>(draft_->items->size()) : 0);
}

void Builder::shorten(std::size_t size) const {
    if (draft_->node.type == Node::array && size < draft_->items->size()) draft_->items->resize(size);
}

void Builder::remove(std::string_view name) const {
    if (draft_->node.type == Node::object) draft_->members->erase(Name(name));
}

void Builder::removeNull(std::string_view name) const {
    if (draft_->node.type != Node::object) return;
    const auto member = draft_->members->find(Name(name));
    if (member != draft_->members->end() && member->second.node.type == Node::null)
        draft_->members->erase(member);
}

void Builder::operator=(std::int64_t number) const { draft_->node = Node(number); }
void Builder::operator=(std::uint64_t number) const { draft_->node = Node(number); }
void Builder::operator=(double number) const { draft_->node = Node(number); }
void Builder::set(bool flag) const { draft_->node = Node(flag); }
void Builder::operator=(Word word) const { draft_->node = Node(keep(word.utf8, *heap_)); }
void Builder::operator=(Value copied) const {
    if (copied.node_->type == Node::object) {
        makeObject();
        copied.members([this](std::string_view name, Value member) { (*this)[name] = member; });
    } else if (copied.node_->type == Node::array) {
        makeArray();
        for (const Value item : copied) append() = item;
    } else if (copied.isString()) {
        *this = copied.str();
    } else {
        draft_->node = *copied.node_;
    }
}

void Builder::text(const char* field, std::size_t size) const {
    *this = std::string_view(text::toUtf8(text::field(field, size)));
}

void Builder::makeObject() const {
    draft_->node.type = Node::object;
    draft_->members = make<Draft::Members>(*heap_, *heap_);
}
void Builder::makeArray() const {
    draft_->node.type = Node::array;
    draft_->items = make<Draft::Items>(*heap_, *heap_);
}

namespace {

// What has been built as nodes. Texts and names stay where they are.
void lay(const Draft& from, Node& to, Nodes& nodes, int depth) {
    if (from.node.type == Node::array) {
        Node* node = nodes.array(to, from.items->size(), depth);
        for (const Draft* item : *from.items) {
            if (item) lay(*item, *node, nodes, depth + 1);
            ++node;
        }
    } else if (from.node.type == Node::object) {
        Member* member = nodes.object(to, from.members->size(), depth);
        to.sorted = true;
        for (const auto& [name, value] : *from.members) {
            member->name = name;
            lay(value, member++->value, nodes, depth + 1);
        }
    } else {
        to = from.node;
    }
}

} // namespace

Value Builder::built() const {
    Nodes nodes(*heap_, 0);
    Node* root = nodes.root();
    lay(*draft_, *root, nodes, 0);
    return Value(*root);
}

struct Document::Store {
    Heap heap;
    const Node* root = &nullNode; // of what was read
    Draft* built = nullptr;
};

Document::Document() : store_(new Store) {}
Document::~Document() { delete store_; }
Document& Document::operator=(Document&& other) noexcept {
    std::swap(store_, other.store_);
    return *this;
}

Value Document::root() const {
    if (!store_) return {};
    return store_->built ? Builder(*store_->built, store_->heap).built() : Value(*store_->root);
}

Builder Document::build() {
    if (!store_) *this = Document();
    if (!store_->built) {
        Draft* draft = make<Draft>(store_->heap);
        const Builder copy(*draft, store_->heap);
        copy = Value(*store_->root);
        store_->built = draft;
    }
    return {*store_->built, store_->heap};
}

namespace {

// The C library gives memory that is free at the end of its own back to the system, and fetches it again for
// the next text. For a text of events that takes a quarter of the whole time. It keeps twice as much as the
// largest block that was ever freed, so the first text is preceded by such a block.
void keepMemoryForTheNextText() noexcept {
    [[maybe_unused]] static const bool freed = Heap().make<char>(1 << 20) != nullptr;
}

} // namespace

Document Document::read(std::string_view received) {
    keepMemoryForTheNextText();
    const std::string_view text = received.substr(0, received.find('\0'));
    Document document;
    Store& store = *document.store_;
    try {
        store.root = readStrictly(text, received.size(), store.heap);
        if (!store.root) store.root = readLeniently(text, store.heap);
    } catch (const TooDeep&) {
        return invalid();
    }
    return store.root ? std::move(document) : invalid();
}

} // namespace devcodec::json
