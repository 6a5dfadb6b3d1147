// The user management of devices that speak in texts (protocol/text/fields.h): lists of rights, groups and
// users, and the commands that change them.
//
//     const auto list = ParseUserList<UserRecord12624>(reply, {.items = 200, .name = 31});
//     UserRecord12624 changed = list.records[0];
//     text::copy("Night shift", changed.szMemo);
//     const UserCommandOptions options{.name = 31, .flag = list.flag};
//     if (const auto command = PacketUserCommand(UserCommand::modify, changed, &list.records[0], options))
//         send(*command);
//
// Lists and commands hold passwords: they must not reach a log, and nothing here writes them there.
#pragma once

#include "utils/text.h"
#include "utils/versions.h"

#include <devcodec/request/user.h>

#include <algorithm>
#include <cstdint>
#include <cstring>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

namespace devcodec {

// What is taken of a list; no more than a record holds in any case. Texts in bytes, as they are sent.
struct UserListLimits {
    std::size_t items = 0; // 0: 100 rights, 20 groups, 200 users
    std::size_t name = SIZE_MAX;
    std::size_t password = SIZE_MAX;
    std::size_t rights = SIZE_MAX; // of a group or a user
};

template <class Record>
struct UserList {
    std::vector<Record> records; // up to the first malformed item
    bool valid = true;           // there was none
    std::size_t beyond = 0;      // items that the limit left out
    bool flag = false;           // users came with their flag, and the device wants it back
};

// For every record of user.h that begins with dwSize, and for RightItem, GroupItem and UserItem. These three
// are of a time when a device had no more than they hold: there a list beyond its limits is malformed.
template <class Record>
UserList<Record> ParseUserList(std::string_view text, const UserListLimits& limits = {});

enum class UserCommand { add, remove, modify, changePassword };

struct UserCommandOptions {
    std::size_t name = SIZE_MAX; // the longest that the device takes, in bytes
    std::size_t password = SIZE_MAX;
    bool flag = false; // the device knows the user's flag
};

// The text of a command for any group or user of user.h. Modifying, and changing a password, needs the record
// as it was. Nothing when that is missing or a text is too long or has a ":" in it.
template <class Record>
std::optional<std::string> PacketUserCommand(UserCommand command, const Record& record,
                                             const std::type_identity_t<Record>* before = nullptr,
                                             const UserCommandOptions& options = {});

// Copies a group or a user into a newer record. What only the newer one has stays as it is.
template <class Older, class Newer>
void ConvertUserRecord(const Older& older, Newer& newer) noexcept {
    newer.dwSize = sizeof newer;
    newer.nID = older.nID;
    text::copy(text::field(older.szName), newer.szName);
    newer.nRightNum = std::min<std::uint32_t>(older.nRightNum, std::size(older.nRights));
    std::copy_n(older.nRights, newer.nRightNum, newer.nRights);
    text::copy(text::field(older.szMemo), newer.szMemo);
    if constexpr (requires { older.nGroupID; }) {
        newer.nGroupID = older.nGroupID;
        std::memset(newer.szPassword, 0, sizeof newer.szPassword);
        std::memcpy(newer.szPassword, older.szPassword, sizeof older.szPassword);
        newer.bFlag = older.bFlag;
    }
}

namespace versions {

// A password may fill its field, so it is no text.
template <std::uint32_t name, std::uint32_t rights, std::uint32_t reserved = 0>
inline constexpr Field group[] = {u32, text(name), u32, array(rights, u32), text(32), reserved* u8};
template <std::uint32_t rights, std::uint32_t reserved>
inline constexpr Field user[] = {2 * u32,  text(128), array(128, u8), u32, array(rights, u32),
                                 text(32), u32,       reserved* u8};
inline constexpr Field right[] = {u32, text(32), text(32)};

template <>
inline constexpr Layout layoutOf<RightItemEx> = right;
template <>
inline constexpr Layout layoutOf<GroupRecord1452> = group<128, 320>;
template <>
inline constexpr Layout layoutOf<GroupRecord4156> = group<16, 1024>;
template <>
inline constexpr Layout layoutOf<GroupRecord4268> = group<128, 1024>;
template <>
inline constexpr Layout layoutOf<GroupRecord12464> = group<128, 3072, 4>;
template <>
inline constexpr Layout layoutOf<UserRecord1620> = user<320, 32>;
template <>
inline constexpr Layout layoutOf<UserRecord4436> = user<1024, 32>;
template <>
inline constexpr Layout layoutOf<UserRecord12624> = user<3072, 28>;

} // namespace versions

} // namespace devcodec
