/*
 * Reads a text with the JSON library and copies the result into Nodes on the caller's heap.
 * readLeniently first parses the text as it is; if that fails, or engineReadsReals denies it, it
 * parses a copy in which reals are marked as strings. read then walks the library's tree, turns
 * marked strings back into numbers and has makeFindable prepare each object for lookups. The tree
 * is gone on return, so texts and names have to go through keep.
 */
#include "utils/json/reader.h"
#include "utils/json/reals.h"

#include <algorithm>
#include <cmath>
#include <json/json.h>
#include <memory>
#include <string>

namespace devcodec::json {

namespace {

// Where reals are marked, they come as strings.
void read(const ::Json::Value& from, Node& to, Nodes& nodes, bool marked, int depth) {
    switch (from.type()) {
    // Nothing is written for a null, so the target has to be a null node already.
    case ::Json::nullValue: break;
    case ::Json::booleanValue: to = Node(from.asBool()); break;
    case ::Json::intValue: to = Node(std::int64_t{from.asLargestInt()}); break;
    case ::Json::uintValue: to = Node(std::uint64_t{from.asLargestUInt()}); break;
    case ::Json::realValue: // some versions read a number that no double holds as infinity
        to = Node(std::isfinite(from.asDouble()) ? from.asDouble() : 0.0);
        break;
    case ::Json::stringValue: {
        const char *begin = nullptr, *end = nullptr;
        from.getString(&begin, &end);
        const std::string_view text(begin, static_cast<std::size_t>(end - begin));
        const auto real = marked ? markedReal(text) : std::nullopt;
        to = real ? Node(*real) : Node(nodes.keep(text));
        break;
    }
    case ::Json::arrayValue: {
        Node* node = nodes.array(to, from.size(), depth);
        for (const ::Json::Value& item : from) read(item, *node++, nodes, marked, depth + 1);
        break;
    }
    case ::Json::objectValue: {
        Member* members = nodes.object(to, from.size(), depth);
        Member* member = members;
        for (auto field = from.begin(); field != from.end(); ++field) {
            const char* end = nullptr;
            const char* name = field.memberName(&end);
            member->name = Name(nodes.keep({name, static_cast<std::size_t>(end - name)}));
            read(*field, member++->value, nodes, marked, depth + 1);
        }
        // Only now, as makeFindable needs the finished names and may move the members along with
        // their values.
        makeFindable(to, members);
        break;
    }
    }
}

bool parse(std::string_view text, ::Json::Value& root) {
    static const auto& settings = *new const ::Json::CharReaderBuilder([] { // never destroyed: see catalogue()
        ::Json::CharReaderBuilder builder;
        builder["collectComments"] = false;
        builder["stackLimit"] = deepest + 1; // a value in the deepest list
        return builder;
    }());
    const std::unique_ptr<::Json::CharReader> reader(settings.newCharReader());
    try {
        return reader->parse(text.data(), text.data() + text.size(), &root, nullptr);
    } catch (const ::Json::Exception&) {
        return false; // nested too deep
    }
}

} // namespace

const Node* readLeniently(std::string_view text, Heap& heap) {
    // The engine takes over a hundred bytes for each value, however short it is.
    constexpr auto mostValues = 8 << 20;
    // Each value but the outermost follows a comma or an opening bracket, so this bounds their
    // number before anything is built: [1,2] counts 2. Characters inside strings count as well, so
    // it may be too high.
    if (std::ranges::count_if(text, [](char c) { return c == ',' || c == '[' || c == '{'; }) > mostValues)
        throw std::bad_alloc();
    ::Json::Value values;
    std::string marked;
    if (!engineReadsReals() || !parse(text, values)) {
        marked = markReals(text);
        text = marked;
        if (!parse(text, values)) return nullptr;
    }
    Nodes nodes(heap, text.size());
    Node* root = nodes.root();
    // Where nothing was marked, a string that merely looks like a mark stays a string.
    read(values, *root, nodes, !marked.empty(), 0);
    return root;
}

} // namespace devcodec::json
