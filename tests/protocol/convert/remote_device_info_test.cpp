/*
 * Checks the conversion between the device record read from JSON and the C structures that
 * applications hold, whose dwSize says how much of them the application knows. Most tests go the
 * full way: text to RemoteDeviceRecord, to the old structure, back into a record and to text
 * again. The target of the way back matters. A fresh record shows what the structure itself
 * carries, while the earlier device record shows that things which the application can't see are
 * left alone.
 */
#include "protocol/convert/remote_device_info.h"
#include "protocol/request/requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

// Address, login and caption are longer than the older text fields, so cutting shows. The first
// input is null and must keep its place, which makes the filled one index 1 and the count 2.
const char* const camera = R"({
    "Enable": true, "Address": "camera-17.north.example.org", "Port": 37777, "ProtocolType": "Onvif-2",
    "UserName": "a-login-name-of-more-than-31-letters", "Password": "and-a-password-of-more-than-31-letters",
    "SerialNo": "1F00", "Name": "Gate", "DeviceClass": "IPC", "DeviceType": "IPC-1", "MachineAddress": "North",
    "Definition": "High", "VideoInputChannels": 3, "AudioInputChannels": 1, "RtspPort": 554, "HttpPort": 80,
    "HttpsPort": 443, "Vendor": "Sony", "VendorAbbr": "SO", "Mac": "00:11:22:33:44:55",
    "SoftwareVersion": "3.2", "ActivationTime": "2024-05-06 07:08:09", "Hint": "Alarm",
    "VideoInputs": [null, {"Name": "Left", "Enable": true, "ControlID": "c1", "MainStreamUrl": "rtsp://m",
        "ExtraStreamUrl": "rtsp://e", "ServiceType": "MCAST", "OptionalMainUrls": ["rtsp://m2", "rtsp://m3"],
        "OptionalExtraUrls": ["rtsp://e2"], "Caption": "A caption of more than 31 letters", "SdpData": "v=0",
        "Encrypt": {"Level": "IAXFrame", "Algorithm": "AES", "Exchange": "PSK", "Unvarnished": true,
            "PSK": "k"}}]})";

// The memory as an application might hand it over, with room for three inputs and an extension
// that a test may attach.
struct Application {
    RemoteDeviceVideoInputInfo inputs[3];
    RemoteDeviceInfoExt more;
    RemoteDeviceInfo info;

    Application() {
        // The fill has to come first, since it also overwrites the sizes and pointers set below.
        // It leaves no helpful zeros: whatever a conversion fails to write stays as x and spoils
        // the comparison.
        std::memset(static_cast<void*>(this), 'x', sizeof *this);
        for (auto& input : inputs) input.dwSize = sizeof input;
        inputs[1].dwSize = 0; // forgotten
        versions::clear(info);
        // info points into its own Application. A copy of the object would still point to the
        // inputs of the first one, so tests create it in place and use it there.
        info.pstuVideoInputs = inputs;
        info.nMaxVideoInputs = 3;
    }
};

// The JSON document ends with this function, so the record must not refer to its text.
RemoteDeviceRecord deviceOf(const char* text) {
    const json::Document read = json::Document::read(text);
    RemoteDeviceRecord device;
    Reader(read.root()).object(self, device, remoteDevice);
    return device;
}
std::string textOf(const RemoteDeviceRecord& device) {
    json::Document sent;
    Writer(sent.build()).object(self, device, remoteDevice);
    return json::write(sent.root());
}

TEST(RemoteDeviceInfo, AppliesToTheSameDevice) {
    // Without the extension the long address and login still have to come back whole, so they must
    // fit into info itself.
    for (const bool extended : {false, true}) {
        const auto application = std::make_unique<Application>();
        RemoteDeviceInfo& info = application->info;
        if (extended) info.pstuExt = &application->more;
        ConvertRemoteDeviceToOld(deviceOf(camera), info);
        // The short fields hold cut copies: 15 characters of the address and 7 of the user name.
        // The comparison of the full text below shows that the long forms travel beside them.
        EXPECT_STREQ(info.szAddress, "camera-17.north");
        EXPECT_STREQ(info.szUserName, "a-login");
        EXPECT_EQ(info.nRetVideoInputs, 2);
        EXPECT_EQ(info.stuActivationTime.year, 2024U);
        // This is the entry whose size was left at 0, and it is filled nevertheless.
        EXPECT_EQ(application->inputs[1].emServiceType, 3);

        RemoteDeviceRecord back;
        ConvertRemoteDeviceFromOld(info, back);
        EXPECT_EQ(textOf(back), normal(camera));
    }
}

// An application changes the name of a camera through the record that it knows, and no more.
TEST(RemoteDeviceInfo, LeavesWhatAnEarlierApplicationDoesNotKnow) {
    std::string text = camera;
    // Replaces the first occurrence only. The text looked for must be there, or replace throws for
    // a position past the end.
    const auto change = [&text](std::string_view from, std::string_view to) {
        text.replace(text.find(from), from.size(), to);
    };
    change("Onvif-2", "NewProtocol");
    change("High", "Ultra");
    RemoteDeviceRecord device = deviceOf(text.c_str());

    // These entries end where szCaption begins and lie that many bytes apart, not sizeof. Indexing
    // them as the full type would miss the second one, so the converter has to step by the size
    // that each entry starts with.
    constexpr std::uint32_t known = offsetof(RemoteDeviceVideoInputInfo, szCaption);
    alignas(RemoteDeviceVideoInputInfo) static std::byte inputs[2][known];
    for (auto& input : inputs) std::memcpy(input, &known, sizeof known);
    // Hands the record over as a call of the application would, then sets the array and its
    // counts, so that they don't depend on what fromCaller took.
    const auto read = [](const RemoteDeviceInfo& from) {
        RemoteDeviceInfo info;
        EXPECT_TRUE(versions::fromCaller(std::as_bytes(std::span(&from, 1)), info));
        info.pstuVideoInputs = reinterpret_cast<RemoteDeviceVideoInputInfo*>(inputs);
        info.nMaxVideoInputs = info.nRetVideoInputs = 2;
        return info;
    };
    RemoteDeviceInfo info = {};
    info.dwSize = 736;
    info = read(info);
    ConvertRemoteDeviceToOld(device, info);
    std::strcpy(info.szName, "Yard");
    // The size is set again before the second hand-over, as info has since been replaced by the
    // result of the first.
    info.dwSize = 736;
    info = read(info);
    // device still holds the new protocol and definition that were read from the text. The
    // conversion goes into this same record, so that only the changed name may differ afterwards.
    ConvertRemoteDeviceFromOld(info, device);
    change("Gate", "Yard");
    EXPECT_EQ(textOf(device), normal(text));

    // An input that it removes is gone, however.
    std::ranges::fill(std::span(inputs[1]).subspan(sizeof known), std::byte{});
    // Both entries are blank now: the first came as null, and the second was just zeroed behind
    // its size. The count is still 2, yet no input remains.
    ConvertRemoteDeviceFromOld(info, device);
    EXPECT_TRUE(device.videoInputs.empty());
}

// Each version of the application's record ends behind another field. What lies behind it isn't taken away.
TEST(RemoteDeviceInfo, KeepsWhatLaterVersionsHave) {
    for (const std::uint32_t size : {612U, 680U, 704U, 720U, 728U}) {
        RemoteDeviceRecord device = deviceOf(camera);
        RemoteDeviceInfo filled, caller = {}, info;
        caller.dwSize = size;
        versions::clear(filled);
        ConvertRemoteDeviceToOld(device, filled);
        // Only the first size bytes of caller take part, both in writing and in reading back. With
        // 612, for example, whatever lies from byte 612 on has to come from device again.
        const std::span memory = std::as_writable_bytes(std::span(&caller, 1)).first(size);
        ASSERT_TRUE(versions::toCaller(filled, memory));
        ASSERT_TRUE(versions::fromCaller(memory, info));
        ConvertRemoteDeviceFromOld(info, device);
        EXPECT_EQ(textOf(device), normal(camera)) << size;
    }
}

// The same for its inputs, and where it forgot to say how many it has room for.
TEST(RemoteDeviceInfo, KeepsTheInputsThatItCantHold) {
    for (const std::size_t size :
         {offsetof(RemoteDeviceVideoInputInfo, nOptionalMainUrlNum),
          offsetof(RemoteDeviceVideoInputInfo, nOptionalExtraUrlNum), sizeof(RemoteDeviceVideoInputInfo)}) {
        const auto memory = std::make_unique<RemoteDeviceVideoInputInfo[]>(3);
        auto* bytes = reinterpret_cast<std::byte*>(memory.get());
        // The entries are packed at a distance of size bytes, each beginning with its own size.
        // The first four bytes of a size_t hold its value on little-endian machines only.
        for (std::size_t i = 0; i < 3; ++i)
            std::ranges::copy(std::as_bytes(std::span(&size, 1)).first(4), bytes + i * size);
        // With room for 0 inputs none can be handed over, and the device's own list has to survive
        // the way back.
        for (const std::int32_t room : {3, 0}) {
            RemoteDeviceRecord device = deviceOf(camera);
            RemoteDeviceInfo info;
            versions::clear(info);
            info.pstuVideoInputs = memory.get();
            info.nMaxVideoInputs = room;
            ConvertRemoteDeviceToOld(device, info);
            ConvertRemoteDeviceFromOld(info, device);
            EXPECT_EQ(textOf(device), normal(camera)) << size << " " << room;
        }
    }
}

// What an application knows, it can take away.
TEST(RemoteDeviceInfo, IsEmptiedByTheApplication) {
    const auto application = std::make_unique<Application>();
    RemoteDeviceInfo& info = application->info;
    info.pstuExt = &application->more;
    RemoteDeviceRecord device = deviceOf(camera);
    device.szAutoRegisteID = "id";
    ConvertRemoteDeviceToOld(device, info);
    // device still has the values from before, so each blank here must replace something. This is
    // the opposite of a field behind the end of the application's record, which is kept.
    info.nHttpsPort = 0;
    application->inputs[1].nOptionalMainUrlNum = 0;
    for (char* text : {info.szVendor, info.szHint, info.szMac, info.szSoftwareVersion,
                       application->more.szAutoRegisteID, application->inputs[1].szSdpData})
        *text = '\0';
    ConvertRemoteDeviceFromOld(info, device);
    EXPECT_EQ(device.nHttpsPort, 0);
    for (const auto& text : {device.szVendor, device.szHint, device.szMac, device.szSoftwareVersion,
                             device.szAutoRegisteID, device.videoInputs.at(1).szSdpData})
        EXPECT_EQ(text, "");
    const json::Document sent = json::Document::read(textOf(device));
    // The emptied list is sent as [] instead of being left out, because a missing key would not
    // tell the device to clear it.
    EXPECT_EQ(json::write(sent["VideoInputs"][1]["OptionalMainUrls"]), normal("[]"));

    // An extension that it made itself, for a new address or a new password, takes nothing away.
    const std::string address = device.szAddress, password = *device.szPassword;
    // An empty text stands for a part that the application doesn't set. The last two pairs repeat
    // the present password or address, so one of the two flags is set without a change.
    const std::pair<std::string, std::string> logins[] = {
        {"new", ""}, {"", "new"}, {"new", "new"}, {"new", password}, {address, "new"}};
    for (const auto& [newAddress, newPassword] : logins) {
        device = deviceOf(camera);
        device.szAutoRegisteID = "id";
        // Zeroing comes first because copy writes no terminator. It also blanks the registration
        // id, which must not wipe the one on the device.
        application->more = {};
        newAddress.copy(application->more.szAddress, 63);
        newPassword.copy(application->more.szPassword, 127);
        application->more.bAddress = !newAddress.empty();
        application->more.bPassword = !newPassword.empty();
        ConvertRemoteDeviceFromOld(info, device);
        EXPECT_EQ(device.szAddress, newAddress.empty() ? address : newAddress);
        EXPECT_EQ(device.szPassword, newPassword.empty() ? password : newPassword);
        EXPECT_EQ(device.szAutoRegisteID, "id");
    }
}

TEST(RemoteDeviceInfo, HasAnEncryptedLogin) {
    const auto application = std::make_unique<Application>();
    application->info.pstuExt = &application->more;
    ConvertRemoteDeviceToOld(deviceOf(R"({"EncryptedUserName": "eu", "TagUserName": "tu",
        "EncrypedPassword": "ep", "TagPassword": "tp", "AutoRegisteID": "id"})"),
                             application->info);
    // Starting from an empty record, these values can only have come through the application's
    // structures.
    RemoteDeviceRecord back;
    ConvertRemoteDeviceFromOld(application->info, back);
    EXPECT_EQ(back.szEncryptedUserName, "eu");
    EXPECT_EQ(back.szTagUserName, "tu");
    EXPECT_EQ(back.szEncrypedPassword, "ep");
    EXPECT_EQ(back.szTagPassword, "tp");
    EXPECT_EQ(back.szAutoRegisteID, "id");
}

// What an application changes counts, in whatever field it knows.
TEST(RemoteDeviceInfo, HasItsLoginAndAddressInSeveralFields) {
    struct Case {
        void (*change)(RemoteDeviceInfo&);
        const char* address;
        const char* user;
        const char* password;
    };
    const char* const address = "camera-17.north.example.org";
    const char* const user = "a-login-name-of-more-than-31-letters";
    const char* const password = "and-a-password-of-more-than-31-letters";
    // One field is changed while its longer or shorter twins keep the old value, and the change
    // has to win: "camera-17" in the short address replaces the full one, and a new long user name
    // counts beside the old short one. A password is removed only by clearing both of its fields
    // here.
    const Case cases[] = {
        {[](RemoteDeviceInfo&) {}, address, user, password},
        {[](RemoteDeviceInfo& r) { std::strcpy(r.szAddress, "camera-17"); }, "camera-17", user, password},
        {[](RemoteDeviceInfo& r) { std::strcpy(r.szLongUserName, "new"); }, address, "new", password},
        {[](RemoteDeviceInfo& r) { r.szLongPassword[0] = r.szPassword[0] = '\0'; }, address, user, ""},
        {[](RemoteDeviceInfo& r) {
             // Static, because info keeps the pointer after this function has returned.
             static RemoteDeviceInfoExt more;
             more.bPassword = 1;
             std::strcpy(more.szPassword, "p2");
             r.pstuExt = &more;
         },
         address, user, "p2"},
        {[](RemoteDeviceInfo& r) { r.dwSize = 580; }, "camera-17.north", "a-login-name-of-more-than-31-le",
         "and-a-password-of-more-than-31-"},
    };
    for (const Case& c : cases) {
        RemoteDeviceInfo info;
        versions::clear(info);
        ConvertRemoteDeviceToOld(deviceOf(camera), info);
        c.change(info);
        RemoteDeviceInfo received;
        ASSERT_TRUE(versions::fromCaller(std::as_bytes(std::span(&info, 1)), received));
        // A fresh record on purpose: the earlier device would fill in what the size cuts off.
        RemoteDeviceRecord device;
        ConvertRemoteDeviceFromOld(received, device);
        EXPECT_EQ(device.szAddress, c.address);
        EXPECT_EQ(device.szUserName, c.user);
        EXPECT_EQ(device.szPassword, c.password);
    }
}

TEST(RemoteDeviceInfo, FillsTheArrayThatItIsGiven) {
    // Entries of an application that knows no service types, and room for one of them.
    constexpr std::size_t known = offsetof(RemoteDeviceVideoInputInfo, szCaption);
    const auto application = std::make_unique<Application>();
    application->info.nMaxVideoInputs = 1;
    application->inputs[0].dwSize = known;
    // This field lies behind the size that the entry states, so 77 must still be there after the
    // conversion.
    application->inputs[0].emServiceType = 77;
    ConvertRemoteDeviceToOld(deviceOf(R"({"VideoInputs": [{"Name": "a"}, {"Name": "b"}]})"),
                             application->info);
    EXPECT_EQ(application->info.nRetVideoInputs, 1);
    EXPECT_STREQ(application->inputs[0].szName, "a");
    EXPECT_EQ(application->inputs[0].emServiceType, 77);

    RemoteDeviceRecord device;
    ConvertRemoteDeviceFromOld(application->info, device);
    // The entry can't tell its service type and the new record has none to keep, so the default is
    // used, not the 77 in memory.
    EXPECT_EQ(device.videoInputs.at(0).szServiceType, "TCP");

    // Nothing of the device before shows in one that has no inputs, nor is it sent.
    ConvertRemoteDeviceToOld({}, application->info);
    EXPECT_EQ(application->info.nRetVideoInputs, 0);
    RemoteDeviceRecord without;
    ConvertRemoteDeviceFromOld(application->info, without);
    EXPECT_TRUE(without.videoInputs.empty());

    // The count still promises room for one input and device has one, but without an array none
    // may be written or counted.
    application->info.pstuVideoInputs = nullptr;
    ConvertRemoteDeviceToOld(device, application->info);
    EXPECT_EQ(application->info.nRetVideoInputs, 0);
}

} // namespace
