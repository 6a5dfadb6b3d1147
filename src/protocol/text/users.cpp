#include "protocol/text/users.h"

#include "protocol/text/fields.h"
#include "utils/log.h"

namespace devcodec {

namespace {

constexpr std::size_t memoSize = 32;

template <class Record>
concept Group = requires(Record r) {
    r.nRights;
};
template <class Record>
concept User = requires(Record r) {
    r.szPassword;
};
template <class Record>
concept FromNewerDevice = requires(Record r) {
    r.dwSize;
};

// Records hold a name as long as devices take it, but for those with 16 bytes: in UTF-8 it may be longer.
template <class Record, class Limits>
std::size_t nameLimit(const Record& r, const Limits& limits) noexcept {
    return std::min(limits.name, sizeof r.szName == 16 ? 128 : sizeof r.szName);
}

// Rights are "1,2,3".
template <class Record>
void rights(FieldReader& fields, Record& r, const UserListLimits& limits) {
    const Tokens sent(fields.next().value_or(""), ",");
    r.nRightNum = static_cast<std::uint32_t>(std::min({sent.size(), limits.rights, std::size(r.nRights)}));
    for (std::uint32_t i = 0; i < r.nRightNum; ++i) r.nRights[i] = leadingId(sent[i]);
    if (!FromNewerDevice<Record> && sent.size() > r.nRightNum) fields.refuse();
}

template <class Record>
void rights(FieldWriter& fields, const Record& r, const UserCommandOptions&) {
    std::string list;
    for (std::size_t i = 0; i < r.nRightNum && i < std::size(r.nRights); ++i)
        list.append(i ? "," : "").append(std::to_string(static_cast<std::int32_t>(r.nRights[i])));
    fields.add(list);
}

// "id:name:memo", "id:name:rights:memo" or "id:name:password:group:rights:memo".
template <class Io, class Record, class Limits>
void item(Io& io, Record& r, const Limits& limits) {
    io.number(r.nID);
    io.text(r.szName, nameLimit(r, limits));
    if constexpr (User<Record>) {
        io.password(r.szPassword, limits.password);
        io.number(r.nGroupID);
    }
    if constexpr (Group<Record>) rights(io, r, limits);
    io.text(r.szMemo, memoSize);
}

template <class Record>
bool parseItem(std::string_view text, const UserListLimits& limits, Record& record, bool& flag) {
    constexpr std::size_t fieldCount = User<Record> ? 6 : Group<Record> ? 4 : 3;
    FieldReader fields(text, ":");
    if (fields.size() < fieldCount) return false;
    if constexpr (FromNewerDevice<Record>) versions::clear(record);
    item(fields, record, limits);
    if constexpr (User<Record>)
        if (const auto sent = fields.next()) {
            record.bFlag =
                FromNewerDevice<Record> ? leadingNumber(*sent) != 0 : *sent != "0"; // older: "" is a yes
            flag = true;
        }
    return fields.valid() && (FromNewerDevice<Record> || fields.left() == 0);
}

// An application that filled a user has also set its size.
template <class Record>
bool isFilled(const Record& r) noexcept {
    if constexpr (User<Record> && FromNewerDevice<Record>) return r.dwSize != 0;
    return true;
}

} // namespace

template <class Record>
UserList<Record> ParseUserList(std::string_view text, const UserListLimits& limits) {
    constexpr std::size_t usual = User<Record> ? 200 : Group<Record> ? 20 : 100;
    const std::size_t most = limits.items ? limits.items : usual;
    text = text.substr(0, text.find('\0'));
    if (!FromNewerDevice<Record> && text.ends_with("&&"))
        text.remove_suffix(2); // older devices may end a list so
    const Tokens items(text, "&&");

    UserList<Record> list;
    for (std::size_t i = 0; i < items.size() && i < most && list.valid; ++i) {
        list.valid = parseItem(items[i], limits, list.records.emplace_back(), list.flag);
        if (list.valid) continue;
        list.records.pop_back();
        log::error()("Item %zu of a list of users, groups or rights is malformed", i);
    }
    if (items.size() > most) list.beyond = items.size() - most;
    if (!FromNewerDevice<Record> && list.beyond) list.valid = false;
    return list;
}

template <class Record>
std::optional<std::string> PacketUserCommand(UserCommand command, const Record& record,
                                             const std::type_identity_t<Record>* before,
                                             const UserCommandOptions& options) {
    const bool changes = command == UserCommand::modify || command == UserCommand::changePassword;
    if (changes && !before) return std::nullopt;
    if (!isFilled(record) || (before && !isFilled(*before))) return std::nullopt;

    FieldWriter fields(":");
    switch (command) {
    case UserCommand::add: item(fields, record, options); break;
    case UserCommand::remove: fields.text(record.szName, nameLimit(record, options)); break;
    case UserCommand::modify: {
        // The device finds the record by its old name, and checks the id and the password that it knows.
        Record changed = record;
        changed.nID = before->nID;
        if constexpr (User<Record>)
            std::memcpy(changed.szPassword, before->szPassword, sizeof changed.szPassword);
        fields.text(before->szName, nameLimit(record, options));
        item(fields, changed, options);
        break;
    }
    case UserCommand::changePassword:
        if constexpr (!User<Record>)
            return std::nullopt;
        else {
            fields.text(before->szName, nameLimit(record, options));
            fields.password(before->szPassword, options.password);
            fields.password(record.szPassword, options.password);
            fields.password(record.szPassword, options.password);
        }
    }
    if constexpr (User<Record>)
        if (options.flag && (command == UserCommand::add || command == UserCommand::modify))
            fields.flag(record.bFlag);

    auto text = std::move(fields).finish();
    if (!text) log::error()("A user or group has a text that the device can't take");
    return text;
}

template UserList<RightItem> ParseUserList(std::string_view, const UserListLimits&);
template UserList<RightItemEx> ParseUserList(std::string_view, const UserListLimits&);
template UserList<GroupItem> ParseUserList(std::string_view, const UserListLimits&);
template UserList<GroupRecord1452> ParseUserList(std::string_view, const UserListLimits&);
template UserList<GroupRecord4156> ParseUserList(std::string_view, const UserListLimits&);
template UserList<GroupRecord4268> ParseUserList(std::string_view, const UserListLimits&);
template UserList<GroupRecord12464> ParseUserList(std::string_view, const UserListLimits&);
template UserList<UserItem> ParseUserList(std::string_view, const UserListLimits&);
template UserList<UserRecord1620> ParseUserList(std::string_view, const UserListLimits&);
template UserList<UserRecord4436> ParseUserList(std::string_view, const UserListLimits&);
template UserList<UserRecord12624> ParseUserList(std::string_view, const UserListLimits&);

template <class Record>
using Packet = std::optional<std::string>(UserCommand, const Record&, const Record*,
                                          const UserCommandOptions&);
template Packet<GroupItem> PacketUserCommand<GroupItem>;
template Packet<GroupRecord456> PacketUserCommand<GroupRecord456>;
template Packet<GroupRecord1452> PacketUserCommand<GroupRecord1452>;
template Packet<GroupRecord4156> PacketUserCommand<GroupRecord4156>;
template Packet<GroupRecord4268> PacketUserCommand<GroupRecord4268>;
template Packet<GroupRecord12464> PacketUserCommand<GroupRecord12464>;
template Packet<UserItem> PacketUserCommand<UserItem>;
template Packet<UserRecord480> PacketUserCommand<UserRecord480>;
template Packet<UserRecord1620> PacketUserCommand<UserRecord1620>;
template Packet<UserRecord4436> PacketUserCommand<UserRecord4436>;
template Packet<UserRecord12624> PacketUserCommand<UserRecord12624>;

} // namespace devcodec
