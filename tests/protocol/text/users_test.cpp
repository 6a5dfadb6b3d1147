/*
 * Checks the lists of users, groups and rights that a device sends as text, and the commands that
 * change them. Records are separated by "&&", fields by ":" and rights by ",". ParseUserList fills
 * records of one type, and PacketUserCommand turns a record, together with the one before the
 * change where that is needed, into a command. Templates run the same checks over records of
 * several sizes; where the types behave differently, a test names them.
 */
#include "protocol/text/users.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <memory>

using namespace devcodec;
using testing::ElementsAre;

namespace {

// Turns a refusal into "none", so that one comparison covers both outcomes. Record is deduced from
// record alone, as type_identity_t keeps before out of it; otherwise nullptr could not be passed.
template <class Record>
std::string command(UserCommand command, const Record& record,
                    const std::type_identity_t<Record>* before = nullptr,
                    const UserCommandOptions& options = {}) {
    return PacketUserCommand(command, record, before, options).value_or("none");
}

template <class Record>
std::vector<std::string> namesOf(const UserList<Record>& list) {
    std::vector<std::string> names;
    for (const Record& record : list.records) names.emplace_back(text::field(record.szName));
    return names;
}

// Every record of a kind reads the same list, and what it can send back is what the device sent.
template <class Record>
void expectUsers() {
    SCOPED_TRACE(sizeof(Record));
    // The order is id, name, password, group, rights, memo, flag. The second user's rights and
    // memo are empty but still take their places.
    const auto list = ParseUserList<Record>("7:bob:pw:1:3,4:night:1&&8:eve:secret12:2:::0");
    ASSERT_TRUE(list.valid && list.flag);
    EXPECT_THAT(namesOf(list), ElementsAre("bob", "eve"));
    const Record& bob = list.records[0];
    EXPECT_EQ(bob.nID, 7U);
    EXPECT_EQ(bob.nGroupID, 1U);
    EXPECT_EQ(bob.nRightNum, 2U);
    EXPECT_EQ(bob.nRights[1], 4U);
    EXPECT_EQ(text::field(bob.szPassword), "pw");
    EXPECT_EQ(text::field(list.records[1].szPassword), "secret12");
    EXPECT_EQ(bob.bFlag, 1);
    EXPECT_EQ(list.records[1].bFlag, 0);
    // Some of the record types have no dwSize, and the template has to compile for them too. Where
    // there is one, the parser must fill it in.
    if constexpr (requires { bob.dwSize; }) {
        EXPECT_EQ(bob.dwSize, sizeof bob);
    }
    EXPECT_EQ(command(UserCommand::add, bob, nullptr, {.flag = true}), "7:bob:pw:1:3,4:night:1");
    // The memo has to be there, even if it is empty. The flag may be missing, and list.flag then
    // tells so.
    EXPECT_FALSE(ParseUserList<Record>("7:bob:pw:1:3,4").valid);
    EXPECT_FALSE(ParseUserList<Record>("7:bob:pw:1:3,4:night").flag);

    // Ids have all 32 bits: else a changed user would come into group 0.
    const auto high = ParseUserList<Record>("4294967295:bob:pw:2147483648:-1,4294967295:");
    ASSERT_TRUE(high.valid);
    // The group 2147483648 is 2^31 and must not turn negative. Rights are written with a sign:
    // 4294967295 and -1 are the same 32 bits, so both come out as -1.
    EXPECT_EQ(command(UserCommand::add, high.records[0]), "4294967295:bob:pw:2147483648:-1,-1:");
}

template <class Record>
void expectGroups() {
    SCOPED_TRACE(sizeof(Record));
    // The order is id, name, rights, memo. Empty rights must give a count of 0, not a single right
    // 0.
    const auto list = ParseUserList<Record>("1:ops:5,6,7:day&&2:none::");
    ASSERT_TRUE(list.valid);
    EXPECT_THAT(namesOf(list), ElementsAre("ops", "none"));
    EXPECT_EQ(list.records[0].nRightNum, 3U);
    EXPECT_EQ(list.records[1].nRightNum, 0U);
    EXPECT_STREQ(list.records[0].szMemo, "day");
    EXPECT_FALSE(ParseUserList<Record>("1:ops:5,6,7").valid);
}

template <class Record>
void expectRights() {
    const auto list = ParseUserList<Record>("5:Monitor:see cameras");
    ASSERT_TRUE(list.valid);
    EXPECT_EQ(list.records[0].nID, 5U);
    EXPECT_STREQ(list.records[0].szName, "Monitor");
    EXPECT_STREQ(list.records[0].szMemo, "see cameras");
    EXPECT_FALSE(ParseUserList<Record>("5:Monitor").valid);
    // 33 characters are too many for the name of a right.
    EXPECT_FALSE(ParseUserList<Record>("5:" + std::string(33, 'n') + ":").valid);
}

TEST(UserLists, FillRecordsOfEveryAge) {
    expectUsers<UserItem>();
    expectUsers<UserRecord1620>();
    expectUsers<UserRecord4436>();
    expectUsers<UserRecord12624>();
    expectGroups<GroupItem>();
    expectGroups<GroupRecord1452>();
    expectGroups<GroupRecord4268>();
    expectGroups<GroupRecord12464>();
    expectRights<RightItem>();
    expectRights<RightItemEx>();
}

// Puts count - 1 separators between the items. A count of 0 would still give one item.
std::string repeated(std::size_t count, const std::string& item, const std::string& separator) {
    std::string text = item;
    for (std::size_t i = 1; i < count; ++i) text.append(separator).append(item);
    return text;
}

TEST(UserLists, TakeNoMoreThanAskedFor) {
    const std::string groups = repeated(25, "1:ops:1,2,3,4,5:", "&&");
    // A limit that the caller sets does not make the list invalid: 2 of 25 groups are taken, which
    // leaves 23 beyond, and 3 of the 5 rights.
    const auto some = ParseUserList<GroupRecord12464>(groups, {.items = 2, .rights = 3});
    EXPECT_TRUE(some.valid);
    EXPECT_EQ(some.records.size(), 2U);
    EXPECT_EQ(some.beyond, 23U);
    EXPECT_EQ(some.records[1].nRightNum, 3U);
    EXPECT_EQ(ParseUserList<GroupRecord1452>(groups).records.size(), 20U);

    // This type also stops at 20 groups, but here the five left over make the list invalid. Its
    // rights are as strict: 101 are refused, while GroupRecord1452 keeps the first 320 of 999.
    const auto old = ParseUserList<GroupItem>(groups);
    EXPECT_FALSE(old.valid);
    EXPECT_EQ(old.records.size(), 20U);
    EXPECT_FALSE(ParseUserList<GroupItem>("1:ops:" + repeated(101, "1", ",") + ":").valid);
    EXPECT_EQ(ParseUserList<GroupRecord1452>("1:ops:" + repeated(999, "1", ",") + ":").records[0].nRightNum,
              320U);
}

TEST(UserLists, EndAtTheFirstItemThatDoesNotFit) {
    // A higher limit does not stretch the field: 200 characters are refused although the caller
    // allows 255. The 128 below still fit.
    const std::string list = "1:ann:" + std::string(200, 'p') + ":1::";
    EXPECT_FALSE(ParseUserList<UserRecord4436>(list, {.password = 255}).valid);
    const auto full = ParseUserList<UserRecord4436>("1:ann:" + std::string(128, 'p') + ":1::");
    ASSERT_TRUE(full.valid);
    EXPECT_EQ(text::field(full.records[0].szPassword), std::string(128, 'p'));
    EXPECT_EQ(full.records[0].nRightNum, 0U);

    // "robert" has six characters and the limit is 5. Reading ends there, so ann stays and eve is
    // not taken, although her name would fit.
    const auto two = ParseUserList<UserRecord4436>("1:ann:p:1::&&2:robert:p:1::&&3:eve:p:1::", {.name = 5});
    EXPECT_FALSE(two.valid);
    EXPECT_THAT(namesOf(two), ElementsAre("ann"));
    // Seven fields are the most a user can have; this text has eight.
    EXPECT_FALSE(ParseUserList<UserItem>("1:ann:p:1:::1:more").valid);
    EXPECT_TRUE(ParseUserList<UserItem>("").valid);

    // The "&&" at the end opens no further record. The flag is there but empty, which a UserItem
    // takes as 1 and a UserRecord4436 below as 0.
    const auto ended = ParseUserList<UserItem>("1:ann:p:1:::&&");
    EXPECT_TRUE(ended.valid);
    ASSERT_EQ(ended.records.size(), 1U);
    EXPECT_EQ(ended.records[0].bFlag, 1);
    EXPECT_EQ(ParseUserList<UserRecord4436>("1:ann:p:1:::").records.at(0).bFlag, 0U);
}

template <class Record>
void expectUserCommands() {
    SCOPED_TRACE(sizeof(Record));
    // The two records differ in id, name and password, so a command shows which of them a field
    // was taken from.
    Record before{}, after{};
    if constexpr (requires { before.dwSize; }) before.dwSize = after.dwSize = sizeof before;
    before.nID = 7;
    text::copy("bob", before.szName);
    text::copy("old", before.szPassword);
    after.nID = 9;
    after.nGroupID = 2;
    text::copy("rob", after.szName);
    text::copy("new", after.szPassword);
    after.nRightNum = 1;
    after.nRights[0] = 5;
    EXPECT_EQ(command(UserCommand::remove, before), "bob");
    // The old name comes first and then the id 7 of the old record, not 9. Name, group and rights
    // are the new ones, but the password is still "old": it takes changePassword to change it.
    EXPECT_EQ(command(UserCommand::modify, after, &before), "bob:7:rob:old:2:5:");
    EXPECT_EQ(command(UserCommand::modify, after, &before, {.flag = true}), "bob:7:rob:old:2:5::0");
    EXPECT_EQ(command(UserCommand::changePassword, after, &before), "bob:old:new:new");
    EXPECT_EQ(command(UserCommand::modify, after), "none");
    // "rob" has three characters, one more than the limit.
    EXPECT_EQ(command(UserCommand::add, after, nullptr, {.name = 2}), "none");
    // A count larger than the array is no reason to refuse the command, so the rights written must
    // end with nRights and not with the count.
    after.nRightNum = UINT32_MAX;
    EXPECT_NE(command(UserCommand::add, after), "none");
}

TEST(UserCommands, TellTheDeviceWhatChanges) {
    expectUserCommands<UserItem>();
    expectUserCommands<UserRecord480>();
    expectUserCommands<UserRecord4436>();
    expectUserCommands<UserRecord12624>();

    // Without rights, the field stays empty between its colons. A group has no password, so
    // changePassword is refused.
    GroupRecord456 before{3, "ops", 0, {}, "day"}, after{4, "team", 2, {8, 9}, ""};
    EXPECT_EQ(command(UserCommand::add, before), "3:ops::day");
    EXPECT_EQ(command(UserCommand::modify, after, &before), "ops:3:team:8,9:");
    EXPECT_EQ(command(UserCommand::changePassword, after, &before), "none");
}

// Whoever may choose a name or a password could else set the fields behind it.
TEST(UserCommands, RefuseSeparatorsInTexts) {
    UserRecord12624 user{};
    EXPECT_EQ(command(UserCommand::add, user), "none") << "without its size";
    user.dwSize = sizeof user;
    EXPECT_EQ(command(UserCommand::add, user), "0:::0::");
    // The fields are filled one at a time and emptied again, so a refusal is due to this field
    // alone. A single colon already separates fields here, so one is enough.
    for (char* field : {user.szName, user.szPassword, user.szMemo}) {
        std::strcpy(field, "bob:pw:1:1,2,3");
        EXPECT_EQ(command(UserCommand::add, user), "none");
        *field = '\0';
    }
}

TEST(UserRecords, GrowWithTheirDevices) {
    const auto old = ParseUserList<UserItem>("7:bob:12345678:1:3,4:night:1").records.at(0);
    auto grown = std::make_unique<UserRecord12624>();
    // A mark behind the two rights of the old record. Converting must copy just the rights that
    // are counted and leave this one alone.
    grown->nRights[5] = 6;
    ConvertUserRecord(old, *grown);
    EXPECT_EQ(grown->dwSize, sizeof *grown);
    // The flag has been converted, as seen below, but is not written without the option.
    EXPECT_EQ(command(UserCommand::add, *grown), "7:bob:12345678:1:3,4:night");
    EXPECT_EQ(grown->nRights[5], 6U);
    EXPECT_EQ(grown->bFlag, 1U);

    const GroupRecord4268 group{sizeof group, 3, "ops", 1, {8}, "day"};
    GroupRecord4268 cut{};
    cut.dwSize = 140; // an application that knows no more than the number of rights
    // The span covers the whole record, so it is dwSize that ends the copying after 140 bytes.
    // Name and count arrive, while the right 8 lies behind them and is left out.
    versions::toCaller(group, std::as_writable_bytes(std::span(&cut, 1)));
    EXPECT_STREQ(cut.szName, "ops");
    EXPECT_EQ(cut.nRightNum, 1U);
    EXPECT_EQ(cut.nRights[0], 0U);
}

} // namespace
