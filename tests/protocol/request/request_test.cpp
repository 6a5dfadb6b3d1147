/*
 * Exercises requests the way a caller uses them: fields are set, Serialize gives the JSON text for
 * the device, and Deserialize takes a reply, returns 0 or an error code and hands the reply's
 * params to the request's read. The small requests declared here differ in their options and
 * overrides. Their numeric outputs start at -1, so a test can tell a read that did not run from
 * one that found no value and gave 0. In the subscription tests an attaching request takes its
 * reply first, then notifications, and the detaching request is built from it.
 */
#include "protocol/convert/members.h"
#include "protocol/names/error_codes.h"
#include "protocol/request/request.h"
#include "protocol/request/split.h"
#include "protocol/request/subscription.h"
#include "protocol/request/wall.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

struct GetVolume : Request<"player.getVolume"> {
    std::int32_t volume = -1;

    // Runs even for a reply without params, such as "[]"; the absent volume then converts to 0.
    void read(json::Value params) override { volume = params["volume"]; }
};

// Two conditions guard the reply: it must carry a result, and complete wants Length among the
// params. The file name guards the other direction, as sendable is false while it is empty.
struct OpenFile : Request<"player.open", resultRequired> {
    std::string file;
    std::int32_t length = -1;

    bool sendable() const override { return !file.empty(); }
    bool complete(json::Value params) const override { return params["Length"].present(); }
    void write(json::Builder params) const override { params["File"].text(file); }
    void read(json::Value params) override { length = params["Length"]; }
};

// At 20,000 bytes a record, the two characters of an element "{}" grow ten-thousandfold in memory.
struct Camera {
    char settings[20'000];
};
struct GetCameras : Request<"camera.getAll"> {
    std::vector<Camera> cameras;

    void read(json::Value params) override {
        // The callback takes nothing from an element, so the number of elements alone decides how
        // much memory the list needs.
        Reader(params).list("camera", cameras, [](auto&, auto&) {});
    }
};

// An empty params object is enough for this one, but a missing or null one is refused.
struct GetState : Request<"player.getState", paramsRequired> {};

// The reply's result is the number of the new object, not just a sign of success.
struct CreatePlayer : Request<"player.factory.instance", createsObject> {};
struct DestroyPlayer : Request<"player.destroy", objectAlways> {};

TEST(Request, WritesItsEnvelope) {
    GetVolume volume;
    expectSent(volume, R"({"id": 0, "method": "player.getVolume", "params": null, "session": 0})");

    // The highest 32-bit session must come out as 4294967295, not as -1. Object and target appear
    // in the text only now that they are set.
    volume.session = 0xFFFFFFFF;
    volume.id = 3;
    volume.object = 7;
    volume.target = "here";
    expectSent(volume, R"({"id": 3, "method": "player.getVolume", "object": 7, "params": null,
                           "session": 4294967295, "target": "here"})");

    // Unlike GetVolume above, this request writes its object even when the number is 0.
    expectSent(DestroyPlayer(),
               R"({"id": 0, "method": "player.destroy", "object": 0, "params": null, "session": 0})");

    OpenFile open;
    EXPECT_EQ(open.Serialize(), "");
    open.file = "a.dav";
    expectParams(open, R"({"File": "a.dav"})");
}

TEST(Request, BoundsWhatAReplyTakesOfMemory) {
    std::string list = "{}";
    // With the first element this makes 10,000: about 30 KB of text that would need 200,000,000
    // bytes of records, twice the bound checked below.
    for (int i = 1; i < 10'000; ++i) list += ",{}";
    GetCameras cameras;
    EXPECT_EQ(cameras.Deserialize(R"({"result": true, "params": {"camera": [)" + list + "]}}"),
              error::outOfMemory);
    EXPECT_LT(cameras.cameras.size() * sizeof(Camera), 100'000'000U);
    // The request stays usable after the failure, and the short list replaces whatever the first
    // reply left.
    EXPECT_EQ(cameras.Deserialize(R"({"result": true, "params": {"camera": [{}, {}]}})"), 0U);
    EXPECT_EQ(cameras.cameras.size(), 2U);

    struct : Request<"camera.getAll"> { // as where memory is short
        void read(json::Value) override { throw std::bad_alloc(); }
    } withoutMemory;
    // The exception thrown in read comes back as an error code instead of leaving Deserialize.
    EXPECT_EQ(withoutMemory.Deserialize(R"({"result": true})"), error::outOfMemory);
}

TEST(Request, TellsWhatWentWrong) {
    const std::string deviceCode = R"("error": {"code": 285409284})"; // 0x11030004
    struct Case {
        std::string reply;
        std::uint32_t error;          // of a request that takes a reply without "result"
        std::int32_t volume;          // what it has read
        std::uint32_t resultRequired; // the error of one that needs it
    };
    // The dereference needs a code that the mapping knows.
    const std::uint32_t mapped = *MapDeviceErrorCode(285409284);
    // The first two replies differ only in "result": GetVolume accepts both, OpenFile just the
    // first. In the third, a false result is an error, yet GetVolume has already read 5. A null
    // error counts as none, and a result of 1 as success; that reply has no volume, so 0 is read.
    const Case cases[] = {
        {R"({"result": true, "params": {"volume": 5, "Length": 5}})", 0, 5, 0},
        {R"({"params": {"volume": 5, "Length": 5}})", 0, 5, error::badReply},
        {R"({"result": false, "params": {"volume": 5, "Length": 5}})", error::badReply, 5, error::badReply},
        {R"({"result": false, )" + deviceCode + "}", mapped, 0, mapped},
        {"{" + deviceCode + "}", mapped, 0, mapped},
        {R"({"error": null, "params": {"volume": 5}})", 0, 5, error::badReply},
        {R"({"result": 1, "params": {"Length": 5}})", 0, 0, 0},
        {R"({"result": true, "params": {}})", 0, 0, error::badReply}, // nothing of what was asked for
        {"[]", 0, 0, error::badReply},
        {R"({"result": tr)", error::badReply, -1, error::badReply},
        {"", error::badReply, -1, error::badReply},
    };
    for (const Case& c : cases) {
        // New requests for each reply keep the -1 meaningful; a reused one would still hold the
        // value of an earlier case.
        GetVolume volume;
        EXPECT_EQ(volume.Deserialize(c.reply), c.error) << c.reply;
        EXPECT_EQ(volume.volume, c.volume) << c.reply;
        OpenFile open;
        EXPECT_EQ(open.Deserialize(c.reply), c.resultRequired) << c.reply;
        // OpenFile reads only what it accepts: length is 5 after the two good replies and still -1
        // after the others.
        EXPECT_EQ(open.length == -1, c.resultRequired != 0) << c.reply;
    }
}

TEST(Request, MayNeedParams) {
    GetState state;
    EXPECT_EQ(state.Deserialize(R"({"result": true, "params": {}})"), 0u);
    for (const char* reply : {R"({"result": true})", R"({"result": true, "params": null})"})
        EXPECT_EQ(state.Deserialize(reply), error::badReply) << reply;
}

TEST(Request, NamesItsWall) {
    WallRequest<"monitorWall.powerOn", WallOutputs> power;
    power.channel = -1;
    power.compositeID = "Left";
    expectParams(power, R"({"channel": -1, "compositeID": "Left", "output": -1})");
    // An object takes the place of the channel, while compositeID is still sent beside it.
    power.object = 5;
    power.output = 2;
    expectParams(power, R"({"compositeID": "Left", "output": 2})");
    WallRequest<"monitorWall.getStatus"> status;
    expectParams(status, R"({"channel": 0})");
    status.object = 5;
    // The channel was the only parameter, so with an object nothing is left and params become
    // null.
    expectParams(status, "null");
}

TEST(Request, KeepsTheObjectThatItMade) {
    // Each result is pasted into the reply as JSON text, which is why the string carries its own
    // quotes. True counts as object 1; zero, negative numbers, false, null and strings give 0,
    // which is no object and makes the reply bad.
    const std::pair<const char*, std::uint32_t> cases[] = {
        {"7", 7},     {"4294967295", 4294967295}, {"true", 1}, {"0", 0}, {"-3", 0}, {"false", 0}, {"null", 0},
        {R"("7")", 0}};
    for (const auto& [result, object] : cases) {
        CreatePlayer create;
        EXPECT_EQ(create.Deserialize(std::string(R"({"result": )") + result + "}"),
                  object ? 0 : error::badReply);
        EXPECT_EQ(create.object, object) << result;
        // The new object is stored for the caller but not written, so the creating request keeps
        // the same text.
        expectSent(create, R"({"id": 0, "method": "player.factory.instance", "params": null, "session": 0})");
    }
}

struct GetPicture : Request<"snap.getPicture"> {
    std::string data;

    std::uint32_t Deserialize(std::string_view received) override {
        // Copies what follows the first NUL before the base class parses the text. If there is no
        // NUL, npos + 1 wraps to 0 and data becomes the whole input.
        data = received.substr(received.find('\0') + 1);
        return IREQ::Deserialize(received);
    }
};

TEST(Request, LeavesDataBehindTheTextAlone) {
    GetPicture picture;
    // The length is explicit because a plain C string would end at the NUL: 16 characters of JSON,
    // the NUL and 3 bytes of data make 20. The last brace would spoil the JSON if it were parsed
    // along.
    EXPECT_EQ(picture.Deserialize(std::string_view("{\"result\": true}\0\xFF\xD8{", 20)), 0u);
    EXPECT_EQ(picture.data, "\xFF\xD8{");
}

struct AttachState : Attach<"intelli.attachState", "client.notifyState"> {
    std::int32_t load = -1;

    void read(json::Value params) override { load = params["Load"]; }
};
using DetachState = Detach<"intelli.detachState", AttachState>;

// A split screen's; the detaching request must mean the same screen.
using AttachTour =
    Attach<"split.attachTour", "client.notifyTour", NamedBy::sessionXorId, SplitTarget<std::uint32_t>>;
using DetachTour = Detach<"split.detachTour", AttachTour>;

using AttachLane = Attach<"trafficSnap.attachLane", "client.notifyLane", NamedBy::nothing>;
using DetachLane = Detach<"trafficSnap.detachLane", AttachLane>;

TEST(Subscription, ReadsItsReplyAndItsNotifications) {
    AttachState attach;
    answer(attach, R"({"SID": 5, "Load": 1})");
    // The reply to the attaching request yields the SID only. Its Load of 1 is not passed to read,
    // which is kept for notifications.
    EXPECT_FALSE(attach.notified);
    EXPECT_EQ(attach.SID, 5);
    EXPECT_EQ(attach.load, -1);

    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyState", "params": {"SID": 5, "Load": 2}})"), 0u);
    EXPECT_TRUE(attach.notified);
    EXPECT_EQ(attach.load, 2);

    // A message with another method, or with neither method nor result, is refused before read can
    // change load.
    for (const char* other :
         {R"({"method": "client.notifyStates", "params": {"Load": 3}})", R"({"params": {"Load": 3}})"})
        EXPECT_EQ(attach.Deserialize(other), error::badReply);
    EXPECT_EQ(attach.load, 2);
    // A refused reply must not rename a running subscription, so its SID of 6 is dropped.
    for (const char* refusal : {"false", "0"})
        EXPECT_EQ(attach.Deserialize(std::string(R"({"params": {"SID": 6}, "result": )") + refusal + "}"),
                  error::badReply);
    EXPECT_EQ(attach.SID, 5);
}

TEST(Subscription, MayTakeAnyNotification) {
    Attach<"videoDiagnosis.attach", ""> attach;
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyWhatever", "params": {}})"), 0u);
    EXPECT_TRUE(attach.notified);
    // Params alone, without a method or a result, are still no notification.
    EXPECT_EQ(attach.Deserialize(R"({"params": {}})"), error::badReply);
}

// The device must find the subscription again, whatever sign or size its number has.
TEST(Subscription, EndsUnderTheNameThatItHas) {
    // In a signed 32-bit number, 3000000000 would turn into -1294967296 and the device would be
    // sent a name it never gave.
    for (const std::string sid : {"5", "3000000000", "-5", "0"}) {
        AttachState attach;
        attach.session = 8;
        attach.id = 9;
        attach.object = 10;
        answer(attach, R"({"SID": )" + sid + "}");
        // Session and object are taken over from the attaching request, but its id of 9 is not.
        expectSent(DetachState(attach), R"({"id": 0, "method": "intelli.detachState", "object": 10,
                                            "params": {"SID": )" +
                                            sid + R"(}, "session": 8})");
    }

    AttachTour tour;
    // The name is session XOR id: 0xF0000010 ^ 3 = 0xF0000013 = 4026531859. The detaching request
    // must keep the attaching one's id for this; an id of 0 would give 4026531856.
    tour.session = 0xF0000010;
    tour.id = 3;
    tour.channel = 1;
    expectParams(tour, R"({"channel": 1, "proc": 4026531859})");
    expectParams(DetachTour(tour), R"({"channel": 1, "proc": 4026531859})");

    AttachLane lane;
    answer(lane, R"({"SID": 5})");
    // This kind of subscription has no name to send, so the SID in the answer is left out.
    expectParams(DetachLane(lane), "null");
}

} // namespace
