#include "protocol/request/cascade.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(Cascade, SearchesDevices) {
    CReqCascadeSearch search;
    search.object = 5;
    expectSent(
        search,
        R"({"id": 0, "method": "cascade.search", "object": 5, "params": {"condition": null}, "session": 0})");
    search.deviceSerialNo = "1F";
    search.channelName = "Gate";
    search.serialNo = "";
    expectParams(search, "cascade.search",
                 R"({"deviceSerialNo": "1F", "condition": {"channelName": "Gate", "serialNo": ""}})");

    CReqCascadeGetSuperiorList superiors;
    const char* const devices = R"({"devices": [null, {"Address": "10.0.0.7"}, 0]})";
    answer(search, devices);
    answer(superiors, devices);
    for (const auto* found : {&search.devices, &superiors.devices}) {
        ASSERT_EQ(found->size(), 1U);
        EXPECT_EQ(found->front().szAddress, "10.0.0.7");
    }
    answer(search, "{}");
    EXPECT_THAT(search.devices, IsEmpty());
}

TEST(Cascade, HasATree) {
    CReqCascadeGetMatrixTree tree;
    tree.level = 3;
    expectParams(tree, "cascade.getTree", R"({"level": 3})");

    const std::string longNumber(300, 'x');
    answer(tree, R"({"device": {"SerialNo": "A"}, "children": [
        {"device": {"SerialNo": "B"}, "children": [{"device": {}}]},
        {"children": [{"device": {"SerialNo": "D", "Address": "10.0.0.7"}}]},
        {"device": {"SerialNo": ")" +
                     longNumber + R"("}, "children": [{"device": {"SerialNo": "F"}}]}]})");
    std::vector<std::pair<std::int32_t, std::string>> nodes;
    for (const CascadeTreeNode& node : tree.nodes) nodes.emplace_back(node.level, node.path);
    const std::string longPath = ".A." + longNumber.substr(0, 256);
    EXPECT_THAT(nodes, ElementsAre(Pair(0, ".A"), Pair(1, ".A.B"), Pair(2, ".A.B."), Pair(2, ".A.D"),
                                   Pair(1, longPath), Pair(2, longPath)));

    CascadeTreeNodeInfo info;
    versions::clear(info);
    CopyCascadeTreeNode(tree.nodes[3], info);
    EXPECT_EQ(info.nLevel, 2);
    EXPECT_STREQ(info.szPath, ".A.D");
    EXPECT_STREQ(info.stuDevice.szAddress, "10.0.0.7");
}

} // namespace
