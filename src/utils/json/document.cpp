// The only file that knows the JSON engine: it reads texts, and holds what is being built.

#include "utils/json/document.h"

#include "utils/json/node.h"
#include "utils/json/reals.h"
#include "utils/text.h"

#include <json/json.h>
#include <new>
#include <utility>

namespace devcodec::json {

Builder Builder::operator[](std::string_view name) const {
    if (node_->type() != ::Json::objectValue) makeObject();
    return Builder(*node_->demand(name.data(), name.data() + name.size()));
}

Builder Builder::at(std::uint32_t index) const {
    if (node_->type() != ::Json::arrayValue) makeArray();
    if (index > node_->size()) node_->resize(index); // the engine leaves gaps otherwise
    return Builder((*node_)[index]);
}

void Builder::shorten(std::size_t size) const {
    if (node_->type() == ::Json::arrayValue && size < node_->size())
        node_->resize(static_cast<::Json::ArrayIndex>(size));
}

void Builder::remove(std::string_view name) const {
    if (node_->type() == ::Json::objectValue)
        node_->removeMember(name.data(), name.data() + name.size(), nullptr);
}

void Builder::removeNull(std::string_view name) const {
    if (node_->type() != ::Json::objectValue) return;
    const char* end = name.data() + name.size();
    if (const ::Json::Value* member = node_->find(name.data(), end); member && member->isNull())
        node_->removeMember(name.data(), end, nullptr);
}

Builder Builder::append() const { return at(node_->type() == ::Json::arrayValue ? node_->size() : 0); }

void Builder::operator=(std::int32_t number) const { *node_ = ::Json::Value(number); }
void Builder::operator=(std::uint32_t number) const { *node_ = ::Json::Value(number); }
void Builder::operator=(std::int64_t number) const { *node_ = ::Json::Value(::Json::Int64{number}); }
void Builder::operator=(std::uint64_t number) const { *node_ = ::Json::Value(::Json::UInt64{number}); }
void Builder::operator=(double number) const { *node_ = ::Json::Value(number); }
void Builder::set(bool flag) const { *node_ = ::Json::Value(flag); }
void Builder::operator=(Word word) const {
    const std::string_view utf8 = word.utf8;
    *node_ = utf8.empty() ? ::Json::Value("") : ::Json::Value(utf8.data(), utf8.data() + utf8.size());
}
void Builder::operator=(Value copied) const {
    *node_ = ::Json::Value();
    if (copied.isNull()) return;
    if (copied.isObject()) {
        makeObject();
        copied.members([this](std::string_view name, Value member) { (*this)[name] = member; });
    } else if (copied.isArray()) {
        makeArray();
        for (const Value item : copied) append() = item;
    } else if (copied.isString()) {
        *this = copied.str();
    } else if (copied.isBool()) {
        *this = copied.flag();
    } else if (copied.isReal()) {
        *this = copied.real();
    } else if (copied.isSigned()) {
        *this = copied.i64();
    } else {
        *this = copied.u64();
    }
}

void Builder::text(const char* field, std::size_t size) const {
    *this = std::string_view(text::toUtf8(text::field(field, size)));
}

void Builder::makeObject() const { *node_ = ::Json::Value(::Json::objectValue); }
void Builder::makeArray() const { *node_ = ::Json::Value(::Json::arrayValue); }

// The engine's tree as flat nodes. Texts and names stay where the engine has them.
namespace {

template <class T>
T* make(Heap& heap, std::uint32_t count) {
    T* items = count ? heap.make<T>(count) : nullptr;
    if (count && !items) throw std::bad_alloc();
    return items;
}

void flattenList(const ::Json::Value& from, Node& to, Heap& heap);

[[gnu::always_inline]] inline void flatten(const ::Json::Value& from, Node& to, Heap& heap) {
    switch (from.type()) {
    case ::Json::nullValue: break;
    case ::Json::booleanValue:
        to.type = Node::boolean;
        to.integer = from.asBool();
        break;
    case ::Json::intValue:
        to.type = Node::signedInteger;
        to.integer = from.asLargestInt();
        break;
    case ::Json::uintValue:
        to.type = Node::unsignedInteger;
        to.natural = from.asLargestUInt();
        break;
    case ::Json::realValue:
        to.type = Node::real;
        to.number = from.asDouble();
        break;
    case ::Json::stringValue: {
        const char* end = nullptr;
        to.type = Node::string;
        from.getString(&to.text, &end);
        to.size = static_cast<std::uint32_t>(end - to.text);
        if (const auto real = markedReal({to.text, to.size})) {
            to.type = Node::real;
            to.number = *real;
        }
        break;
    }
    case ::Json::arrayValue:
        to.type = Node::array;
        flattenList(from, to, heap);
        break;
    case ::Json::objectValue:
        to.type = Node::object;
        flattenList(from, to, heap);
        break;
    }
}

void flattenList(const ::Json::Value& from, Node& to, Heap& heap) {
    to.size = from.size();
    auto item = from.begin();
    if (to.type == Node::array) {
        Node* items = make<Node>(heap, to.size);
        to.items = items;
        for (std::uint32_t i = 0; i < to.size; ++i, ++item) flatten(*item, items[i], heap);
    } else {
        Member* members = make<Member>(heap, to.size);
        to.members = members;
        for (std::uint32_t i = 0; i < to.size; ++i, ++item) {
            const char* nameEnd = nullptr;
            const char* name = item.memberName(&nameEnd);
            Member& member = members[i];
            member.name = {name, static_cast<std::size_t>(nameEnd - name)};
            member.head = headOf(member.name);
            Member& slot = members[slotOf(member.head, to.size)];
            member.next = std::exchange(slot.first, i + 1);
            flatten(*item, member.value, heap);
        }
    }
}

} // namespace

Document::Document() : engine_(std::make_unique<::Json::Value>()) {}
Document::Document(std::nullptr_t) noexcept {}
Document::Document(Document&&) noexcept = default;
Document& Document::operator=(Document&&) noexcept = default;
Document::~Document() = default;

Document Document::invalid() noexcept { return Document(nullptr); }

Value Document::root() const {
    if (!engine_) return {};
    if (!root_ || building_) {
        Node* root = make<Node>(nodes_, 1);
        flatten(*engine_, *root, nodes_);
        root_ = root;
    }
    return Value(*root_);
}

Builder Document::build() noexcept {
    building_ = true;
    return Builder(*engine_);
}

namespace {

// The C library gives memory that is free at the end of its own back to the system, and fetches it again for
// the next text. For a text of events that takes a tenth of the whole time. It keeps twice as much as the
// largest block that was ever freed, so the first text is preceded by such a block.
void keepMemoryForTheNextText() noexcept {
    [[maybe_unused]] static const bool freed = Heap().make<char>(1 << 20) != nullptr;
}

} // namespace

Document Document::read(std::string_view text) {
    keepMemoryForTheNextText();
    static const ::Json::CharReaderBuilder settings = [] {
        ::Json::CharReaderBuilder builder;
        builder["collectComments"] = false;
        return builder;
    }();
    const std::unique_ptr<::Json::CharReader> reader(settings.newCharReader());
    Document document;
    const auto reads = [&](std::string_view json) {
        try {
            return reader->parse(json.data(), json.data() + json.size(), document.engine_.get(), nullptr);
        } catch (const ::Json::Exception&) {
            return false; // nested deeper than the reader takes
        }
    };
    if (!(engineReadsReals() && reads(text)) && !reads(markReals(text))) return invalid();
    document.root();
    return document;
}

} // namespace devcodec::json
