/*
 * Makes the members of an object findable by name, and finds them. makeFindable links them into a
 * hash table that lies in the members themselves; where names repeat or crowd one slot, it sorts
 * them instead and drops repeated names. It then sets sorted, by which member chooses between
 * following a slot's chain and a binary search.
 */
#include "utils/json/node.h"

#include <algorithm>
#include <utility>

namespace devcodec::json {

namespace {

// Scales the upper half of the hashed head to 0 up to size - 1 without a division: a half of
// 0x80000000 with size 6 gives slot 3.
std::uint32_t slotOf(std::uint64_t head, std::uint32_t size) noexcept {
    return static_cast<std::uint32_t>((head * 0x9E3779B97F4A7C15 >> 32) * size >> 32);
}

// Gives false when a name stands twice, or when so many share a slot that it would take long to find them:
// names with equal beginnings do, and a hostile text has as many as it likes.
bool fillTable(Member* members, std::uint32_t size) noexcept {
    constexpr int mostInSlot = 12;
    for (std::uint32_t i = 0; i < size; ++i) {
        Member& added = members[i];
        std::uint32_t& first = members[slotOf(added.name.head, size)].first;
        int others = 0;
        for (std::uint32_t other = first; other != 0; other = members[other - 1].next)
            if (members[other - 1].name == added.name || ++others == mostInSlot) return false;
        // The new member goes to the front of its slot's chain, where 0 marks the end.
        added.next = std::exchange(first, i + 1);
    }
    return true;
}

} // namespace

void makeFindable(Node& object, Member* members) {
    if (fillTable(members, object.size)) return;
    // std::sort may swap equals, so next, no longer needed for the table, keeps their order.
    for (std::uint32_t i = 0; i < object.size; ++i) members[i].next = i; // the order of the text
    Member* end = members + object.size;
    std::sort(members, end, [](const Member& a, const Member& b) {
        return a.name < b.name || (a.name == b.name && a.next < b.next);
    });
    Member* last = members;
    // Of equal neighbours the later overwrites the earlier: a:1, a:3, b:2 becomes a:3, b:2.
    for (const Member* member = members + 1; member < end; ++member)
        *(last->name == member->name ? last : ++last) = *member;
    object.size = static_cast<std::uint32_t>(last + 1 - members);
    object.sorted = true;
}

namespace {

[[gnu::noinline]] const Node& memberInOrder(const Node& object, std::string_view name) noexcept {
    const Member* end = object.members + object.size;
    const Name sought(name);
    const Member* found =
        std::partition_point(object.members, end, [&](const Member& member) { return member.name < sought; });
    return found != end && found->name == sought ? found->value : nullNode;
}

} // namespace

// The head has to be headOf(name), or the search starts in the wrong slot.
const Node& member(const Node& object, std::string_view name, std::uint64_t head) noexcept {
    if (object.type != Node::object || object.size == 0) return nullNode;
    if (object.sorted) return memberInOrder(object, name);
    const Member* const members = object.members;
    for (std::uint32_t i = members[slotOf(head, object.size)].first; i != 0; i = members[i - 1].next) {
        const Member& member = members[i - 1];
        if (member.name.head == head && member.name.text.size() == name.size() &&
            (name.size() <= sizeof head || member.name.text == name))
            return member.value;
    }
    return nullNode;
}

} // namespace devcodec::json
