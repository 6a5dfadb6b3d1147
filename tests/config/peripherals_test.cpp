#include "support.h"

#include <devcodec/config/peripherals.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Peripherals, ComeBackAsTheyWereSent) {
    for (const char before : {'\0', 'x'}) {
        expectRoundTrip<CFG_COMMGROUP_INFO>("Comm", R"([
            {"ProtocolName": "P1", "Attribute": [115200, 5, "Space", "2"], "Address": 1},
            {"ProtocolName": "P\u00fc2", "Attribute": [300, 7, "Odd", "1"], "Address": -2}])",
                                            before);
        expectRoundTrip<CFG_INFRARED_BOARD_GROUP>("InfraredBoard", R"([
            {"ID": 4000000000, "Name": "Fernseher", "Category": "TV", "CommPort": -1, "TemplateID": 5},
            {"ID": 2, "Name": "b", "Category": "DVR", "CommPort": 3, "TemplateID": 6}])",
                                                  before);
        expectRoundTrip<CFG_INFRARED_BOARD_TEMPLATE_GROUP>("InfraredBoardTemplate", R"([
            {"ID": 7, "Name": "a", "Category": "TV", "Keys": [{"Name": "Up", "Text": "\u00dcp"}, {"Name": "x", "Text": ""}]},
            {"ID": 8, "Name": "b", "Category": "DVR"}])",
                                                           before);
    }
}

TEST(Peripherals, SerialLinesOutsideTheListsReadAsTheFirst) {
    std::string ports = R"([{"Attribute": [14400, 9, "none", "1.5"]}, {"Attribute": [9600]})";
    for (int i = 2; i < 20; ++i) ports += ", {}";
    const auto r = parse<CFG_COMMGROUP_INFO>("Comm", ports + "]");
    const auto line = [&](int port) {
        const CommAttribute& a = r->stuComms[port].stuAttribute;
        return std::array<int, 4>{a.byBaudRate, a.byDataBit, a.byParity, a.byStopBit};
    };
    EXPECT_EQ(r->nCommNum, 16U);
    EXPECT_THAT(line(0), ElementsAre(0, 0, 0, 1));
    EXPECT_THAT(line(1), ElementsAre(5, 0, 0, 0));

    std::uint32_t returned = 0;
    EXPECT_EQ(CLIENT_ParseData("Comm", R"({"result": true})", r.get(), sizeof *r, &returned), 1);
    EXPECT_EQ(returned, sizeof *r);
    EXPECT_EQ(r->nCommNum, 0U);
    EXPECT_EQ(pack("Comm", r.get()), "null\n");
    for (const char* refused :
         {R"({"params": {"table": []}})", R"({"result": true, "params": {"table": {}}})"})
        EXPECT_EQ(CLIENT_ParseData("Comm", refused, r.get(), sizeof *r, nullptr), 0) << refused;
}

// Both the filters and their identifiers have the room that the caller gives them, and the counts beside tell
// what the device has.
TEST(CanFilters, FillTheCallersArrays) {
    const std::string table = R"([
        {"ResponseTimeout": 10, "RequestTimeout": 20, "Filter": {"PID": [100, -1, 3], "Policy": "Black"}},
        {"ResponseTimeout": 11, "RequestTimeout": 21, "Filter": {"PID": [4], "Policy": "White"}})";
    std::int32_t ids[2][3] = {{7, 7, 7}, {7, 7, 7}};
    const auto list = record<CFG_CANFILTER_LIST>();
    std::memset(list.get(), 'x', sizeof *list);
    list->nFilterNum = 2;
    for (int i = 0; i < 2; ++i) {
        list->stuFilters[i].pnPID = ids[i];
        list->stuFilters[i].nPIDNum = 3;
    }
    const auto read = [&](const std::string& text) {
        return CLIENT_ParseData("CANFilter", reply(text).c_str(), list.get(), sizeof *list, nullptr);
    };
    ASSERT_EQ(read(table + ", {}]"), 1);
    EXPECT_EQ(list->nRetFilterNum, 3U);
    EXPECT_EQ(list->stuFilters[0].nRetPIDNum, 3U);
    EXPECT_EQ(list->stuFilters[1].nRetPIDNum, 1U);
    EXPECT_THAT(ids[1], ElementsAre(4, 0, 0));
    EXPECT_EQ(normal(pack("CANFilter", list.get())), normal(table + "]"));

    list->stuFilters[0].nPIDNum = 2;
    ids[0][2] = 7;
    ASSERT_EQ(read(R"([{"Filter": {"PID": [1, 2, 3], "Policy": "black"}}])"), 1);
    EXPECT_EQ(list->stuFilters[0].nRetPIDNum, 3U);
    EXPECT_THAT(ids[0], ElementsAre(1, 2, 7));
    EXPECT_EQ(list->stuFilters[0].nResponseTimeout, 0) << "left by the other reading";
    EXPECT_EQ(list->stuFilters[0].emPolicy, 0);
    const auto written = [&] { return devcodec::json::Document::read(pack("CANFilter", list.get())); };
    EXPECT_EQ(written().root().size(), 1) << "the second one was left by it, too";
    ids[1][1] = 5;
    EXPECT_EQ(written().root()[1]["Filter"]["PID"].size(), 3) << "a list of the application's own";

    EXPECT_EQ(read(R"([[{"ResponseTimeout": 5}], []])"), 0) << "filters aren't lists";
    list->stuFilters[1].pnPID = nullptr;
    EXPECT_EQ(read("[{}, {}]"), 0);
    char text[1000];
    EXPECT_EQ(CLIENT_PacketData("CANFilter", list.get(), sizeof *list, text, sizeof text), 0);
}

} // namespace
