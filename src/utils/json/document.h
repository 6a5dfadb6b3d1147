// Owners of JSON: a text that was read, a value that is being built, and the compact text that goes out.
#pragma once

#include "utils/heap.h"
#include "utils/json/value.h"

#include <string>

namespace devcodec::json {

struct Draft;

// A word of the protocol: a literal, or what a table of names gives. Texts of the application don't pass for
// one, be they strings or fields: they end elsewhere and are in another code page. Builder::text takes them.
struct Word {
    consteval Word(const char* literal) noexcept : utf8(literal) {}
    template <std::same_as<std::string_view> Utf8>
    constexpr Word(Utf8 word) noexcept : utf8(word) {}

    std::string_view utf8;
};

// Writes into a value inside a Document. Like Value it is a view, cheap to copy.
//
// Write access makes what it needs: a member of anything but an object turns the value into an empty object
// first, an item of anything but an array into an empty array.
class Builder {
public:
    Builder(Draft& draft, Heap& heap) noexcept : draft_(&draft), heap_(&heap) {}

    Builder operator[](std::string_view name) const;
    template <std::integral Index>
    Builder operator[](Index index) const {
        return at(static_cast<std::uint32_t>(index));
    }
    Builder append() const;                       // a new item at the end of an array
    void shorten(std::size_t size) const;         // an array: the items from there on go
    void remove(std::string_view name) const;     // a member, if it is there
    void removeNull(std::string_view name) const; // a member that nothing was written to

    void operator=(std::int32_t number) const { *this = std::int64_t{number}; }
    void operator=(std::uint32_t number) const { *this = std::int64_t{number}; }
    void operator=(std::int64_t number) const;
    void operator=(std::uint64_t number) const;
    void operator=(double number) const;
    void operator=(Word word) const;
    template <std::same_as<bool> Flag> // a pointer is no flag
    void operator=(Flag flag) const {
        set(flag);
    }
    void operator=(Value copied) const;

    // A caller's text in the local code page: it ends at its first NUL or at the end of its field.
    void text(const char* field, std::size_t size) const;
    template <std::size_t N>
    void text(const char (&field)[N]) const {
        text(field, N);
    }
    void text(std::string_view local) const { text(local.data(), local.size()); }

    void makeObject() const; // an empty object, whatever stood here
    void makeArray() const;

    Value built() const; // what stands here now, as Document::root gives all of it

private:
    Builder at(std::uint32_t index) const;
    void set(bool flag) const;

    Draft* draft_;
    Heap* heap_;
};

class Document {
public:
    Document(); // a null value, to be built
    Document(Document&& other) noexcept : store_(other.store_) { other.store_ = nullptr; }
    Document& operator=(Document&& other) noexcept;
    ~Document();

    // Reads a device's text up to its first NUL. Comments, other code pages than UTF-8 and what stands behind
    // the end are no hindrance; a text that is not JSON, or has lists more than 100 deep in each other, gives
    // a document that is not valid().
    static Document read(std::string_view text);

    static Document invalid() noexcept { return Document(nullptr); }
    bool valid() const noexcept { return store_ != nullptr; }

    // What was read, or what has been built so far. After building on, ask again: values seen before are
    // over.
    Value root() const;
    Value operator[](std::string_view name) const { return root()[name]; }

    Builder build();

private:
    struct Store;
    explicit Document(Store* store) noexcept : store_(store) {}

    Store* store_; // owned; null when invalid
};

// The compact text that devices read: "{ "A" : 1, "B" : [ 1, 2 ] }" and a line feed.
std::string write(Value value);
// The same without blanks and needless digits: {"A":1,"B":[1,2]}
std::string writeShort(Value value);

// The first item of a text that holds a list, written like that, or all of another text; empty when it isn't
// JSON.
std::string writeFirstItem(std::string_view text);

} // namespace devcodec::json
