// Notifications as the device's connection hands them on: a text and binary data go in, and whoever receives
// the events finds their pictures.

#include "protocol/event/events.h"
#include "protocol/event/notification.h"
#include "utils/base64.h"
#include "utils/cipher/cipher.h"
#include "utils/cipher/openssl.h"
#include "utils/hex.h"
#include "utils/logger.h"

#include <devcodec/event/face.h>
#include <devcodec/event/identity.h>
#include <devcodec/event/junction.h>
#include <devcodec/event/person.h>

#include <filesystem>
#include <fstream>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// The word "hello" as devices send it, and the check text for it.
struct Encrypted {
    const char* algorithm;
    std::string key, iv, bytes;
    const char* check;
};
std::string unhex(std::string_view text) { return hex::decode(text).value(); }
const Encrypted aes = {"AES256-OFB", unhex("2b7e151628aed2a6abf7158809cf4f3c"),
                       unhex("000102030405060708090a0b0c0d0e0f"), unhex("389b0ba0f6"),
                       "5bqAqBJyKArrHZ201iERbqkFfCUo3NTgz27bbXXPl64="};
const Encrypted sm4 = {"SM4-OFB", unhex("0123456789abcdeffedcba9876543210"), std::string(fixedIV),
                       unhex("c9609cfe6e"), "yCXIHuvb+lcxU7zF12Rn/RKApoLTqmRsf4l6kFLDX5E="};

std::string encryption(const Encrypted& picture) {
    return R"("EncryptInfo": {"Algorithm": ")" + std::string(picture.algorithm) + R"(", "Key": ")" +
           base64::encode(picture.key) + R"(", "IV": ")" + base64::encode(picture.iv) + R"("})";
}

std::string image(std::uint32_t offset, std::uint32_t length, const std::string& check, const char* path) {
    return R"({"Type": "FaceImage", "Width": )" + std::to_string(offset) + R"(, "Offset": )" +
           std::to_string(offset) + R"(, "Length": )" + std::to_string(length) + R"(, "HMAC": ")" + check +
           R"(", "Path": ")" + path + "\"}";
}

std::string notification(const std::string& info) { return R"({"params": {"info": {)" + info + "}}}"; }

class Notification : public testing::Test {
protected:
    using Event = DEV_EVENT_TRAFFIC_JUNCTION_INFO;

    // Reads a notification with one event, and looks at it while it lives.
    void deliver(const std::string& info, const std::string& attachment,
                 const std::function<void(const Event&)>& look) {
        read.attachment = attachment;
        const auto callback = [](std::uint32_t, void* structure, std::uint32_t size, std::uint32_t,
                                 std::uint32_t, std::uintptr_t user) -> std::int32_t {
            EXPECT_EQ(size, sizeof(Event));
            (*reinterpret_cast<const std::function<void(const Event&)>*>(user))(
                *static_cast<const Event*>(structure));
            return 0;
        };
        int events = 0;
        const std::function<void(const Event&)> counted = [&](const Event& e) { ++events, look(e); };
        const std::string data = R"({"SceneImage": {"Offset": 8, "Length": 5}})";
        const std::string text =
            notification(info + R"(, "Events": [)" + event("TrafficJunction", data) + "]");
        EXPECT_TRUE(read.read(text, callback, reinterpret_cast<std::uintptr_t>(&counted)));
        EXPECT_EQ(events, 1);
    }

    PictureNotification read;
};

TEST_F(Notification, BringsEncryptedPictures) {
    ASSERT_TRUE(OpensslMgr::GetInstance().Init("libcrypto.so", "libssl.so")); // for SM4
    for (const Encrypted& picture : {aes, sm4}) {
        SCOPED_TRACE(picture.algorithm);
        // Three bytes of something else, a picture with a fault, and a good one.
        const std::string attachment = "..." + std::string("wrong") + picture.bytes;
        std::string otherCheck = picture.check;
        otherCheck[5] = '_';
        const std::string images =
            image(3, 5, picture.check, "/wrong.jpg") + "," + image(8, 5, otherCheck, "/otherwise.jpg") + "," +
            image(8, 5, picture.check, "/good.jpg") + "," + image(9, 5, picture.check, "/beyond.jpg") + "," +
            image(4294967295, 5, picture.check, "/far.jpg");
        deliver(encryption(picture) + R"(, "Image": [)" + images + "]", attachment, [this](const Event& e) {
            ASSERT_EQ(e.nImageNum, 3) << "the good one keeps its place";
            EXPECT_STREQ(e.stuImages[0].szPath, "");
            EXPECT_EQ(read.picture(e.stuImages[1]), "");
            EXPECT_STREQ(e.stuImages[2].szPath, "/good.jpg");
            EXPECT_EQ(read.picture(e.stuImages[2]), "hello");
            ASSERT_EQ(e.nImageInfoNum, 3);
            EXPECT_EQ(read.picture(e.pstuImageInfo[2]), "hello");
            EXPECT_EQ(e.pstuImageInfo[2].nWidth, 8U) << "of the same picture";
            EXPECT_EQ(read.picture(e.stuSceneImage), "hello") << "in the place that the event tells";
            EXPECT_EQ(read.picture(EventImageItem{0, 3, 5, 0, ""}), "") << "what failed is no picture";
        });
    }
    OpensslMgr::GetInstance().Uninit();

    // The check is right, but without OpenSSL nothing decrypts.
    deliver(encryption(sm4) + R"(, "Image": [)" + image(0, 5, sm4.check, "/good.jpg") + "]", sm4.bytes,
            [](const Event& e) {
                EXPECT_EQ(e.nImageNum, 0);
                EXPECT_EQ(e.nImageInfoNum, 0);
            });
}

TEST_F(Notification, BringsPicturesAsTheyAre) {
    const std::string images =
        R"("Image": [)" + image(2, 5, "", "/a.jpg") + "," + image(3, 5, "", "/b.jpg") + "]";
    deliver(images, "..hello", [this](const Event& e) {
        ASSERT_EQ(e.nImageNum, 2);
        EXPECT_EQ(read.picture(e.stuImages[0]), "hello");
        EXPECT_EQ(read.picture(e.stuImages[1]), "") << "it lies beyond the data";
    });
    // Encrypted ones that didn't come along can still be fetched from the device.
    deliver(encryption(aes) + "," + images, "", [this](const Event& e) {
        ASSERT_EQ(e.nImageNum, 2);
        EXPECT_STREQ(e.stuImages[1].szPath, "/b.jpg");
        EXPECT_EQ(read.picture(e.stuImages[0]), "");
    });
}

TEST_F(Notification, TellsWhereEventsComeFrom) {
    const std::string info = R"("Transfer": "offline", "Channel": 3, "CountInGroup": 2, "IndexInGroup": 1,
        "PictureType": 4, "GroupID": -1294967296, "Tag": "atmafterpaste", "Time": "2026-05-06 07:08:09", "Ack": true,
        "PicID": [5, 6], "EventUUID": "uuid-1", "Resolution": [1920, 1080],
        "Flags": ["timing", "Event", "Timing"], "FilePath": "/a.jpg", "FTPPath": "ftp:/a.jpg",
        "VideoPath": "/a.dav", "RecordFile": "/r.dav", "Repeat": 3)";
    deliver(info, "", [this](const Event& e) {
        EXPECT_EQ(e.nTransferMode, 1);
        EXPECT_EQ(e.nChannelID, 3);
        EXPECT_EQ(e.stuFileInfo.byCountInGroup, 2);
        EXPECT_EQ(e.stuFileInfo.byIndexInGroup, 1);
        EXPECT_EQ(e.stuFileInfo.byPictureType, 4);
        EXPECT_EQ(e.stuFileInfo.nGroupID, 3000000000U);
        EXPECT_EQ(e.stuFileInfo.byFileTag, 2);
        EXPECT_EQ(e.stuFileInfo.stuFileTime.second, 9U);
        EXPECT_EQ(e.stuResolution.nHeight, 1080);
        EXPECT_EQ(e.dwSnapFlags, 18U);
        EXPECT_EQ(e.byRepeat, 3);
        EXPECT_STREQ(e.szRecordFile, "/r.dav");
        EXPECT_STREQ(e.szEventUUID, "uuid-1");
        EXPECT_STREQ(e.stuCommInfo.szFilePath, "/a.jpg");
        EXPECT_STREQ(e.stuCommInfo.szFTPPath, "ftp:/a.jpg");
        EXPECT_STREQ(e.stuCommInfo.szVideoPath, "/a.dav");
        EXPECT_TRUE(read.bAck);
        EXPECT_THAT(read.nPicID, ElementsAre(5, 6));
        EXPECT_STREQ(read.szEventUUID, "uuid-1");
    });
    deliver(R"("Transfer": "?", "PicID": [1, 2, 3])", "", [this](const Event& e) {
        EXPECT_EQ(e.nTransferMode, -1);
        EXPECT_EQ(e.nChannelID, -1);
        EXPECT_EQ(e.stuFileInfo.byCountInGroup, 1);
        EXPECT_EQ(e.dwSnapFlags, 1U);
        EXPECT_EQ(e.stuCommInfo.szFilePath, nullptr);
        EXPECT_THAT(read.nPicID, ElementsAre(0, 0)); // of the text before, nothing is left
        EXPECT_FALSE(read.bAck);
        EXPECT_STREQ(read.szEventUUID, "");
    });
}

TEST_F(Notification, ComesAfterAReply) {
    const auto noEvents = [](std::uint32_t, void*, std::uint32_t, std::uint32_t, std::uint32_t,
                             std::uintptr_t) -> std::int32_t {
        ADD_FAILURE();
        return 0;
    };
    EXPECT_FALSE(read.read("{", noEvents, 0));
    EXPECT_TRUE(read.read(R"({"result": true})", noEvents, 0));
    EXPECT_EQ(read.result, true);
    EXPECT_TRUE(read.read(R"({"result": false, "params": {"info": {"Events": [{}]}}})", noEvents, 0));
    EXPECT_EQ(read.result, false);
    EXPECT_TRUE(read.read(R"({"info": 7})", noEvents, 0));
    EXPECT_EQ(read.result, std::nullopt);
}

TEST_F(Notification, KeepsSecretsOutOfTheLog) {
    const std::string path = testing::TempDir() + "devcodec-notification.log";
    std::filesystem::remove(path);
    log::open({.path = path, .level = log::Level::trace});
    std::string check = aes.check;
    check[5] = '_';
    deliver(encryption(aes) + R"(, "Image": [)" + image(0, 5, check, "/a.jpg") + "]", aes.bytes,
            [](const Event&) {});
    log::close();
    std::ifstream file(path);
    const std::string lines{std::istreambuf_iterator<char>(file), {}};
    std::filesystem::remove(path);
    EXPECT_THAT(lines, testing::HasSubstr("Picture 0"));
    for (const std::string& secret : {std::string(aes.check), base64::encode(aes.key), hex::encode(aes.key)})
        EXPECT_THAT(lines, testing::Not(testing::HasSubstr(secret)));
}

// These events have places of their own for what the notification says.
TEST(NotifiedPersons, HaveTheirPicturesWithThem) {
    const std::string info =
        R"("FilePath": "/f.jpg", "CameraID": "camera", "EventUUID": "uuid", "Repeat": 258,
        "Time": "2026-05-06 07:08:09", "Image": [{"Type": "FaceImage", "Offset": 1, "Path": "/i.jpg"}],
        "Events": [)" +
        event("FaceDetection", "{}") + "," + event("FaceRecognition", "{}") + "," +
        event("PersonFeature", "{}") + "," + event("HumanTrait", "{}") + "," + event("NetPlayCheck", "{}") +
        "]";
    const auto look = [](std::uint32_t code, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                         std::uintptr_t count) -> std::int32_t {
        ++*reinterpret_cast<int*>(count);
        if (code == 0x1a) {
            const auto& e = *static_cast<const DEV_EVENT_FACE_DETECTION_INFO*>(structure);
            EXPECT_STREQ(e.szCameraID, "camera");
            EXPECT_STREQ(e.pstuExtInfo->szFilePath, "/f.jpg");
            EXPECT_STREQ(e.pstuExtInfo->szEventUUID, "uuid");
        } else if (code == 0x117) {
            EXPECT_STREQ(static_cast<const DEV_EVENT_FACE_RECOGNITION_INFO*>(structure)->szCameraID,
                         "camera");
        } else if (code == 0x175) {
            const auto& e = *static_cast<const DEV_EVENT_PERSON_FEATURE_INFO*>(structure);
            EXPECT_STREQ(e.szFilePath, "/f.jpg");
            EXPECT_EQ(e.nRepeat, 258);
        } else if (code == 0x215) {
            const auto& e = *static_cast<const DEV_EVENT_HUMAN_TRAIT_INFO*>(structure);
            EXPECT_EQ(numbers(e.nImageNum, e.pstuImagesEx->nOffset), numbers(1, 1));
            EXPECT_STREQ(e.pstuImagesEx->szPath, "/i.jpg");
        } else {
            const auto& e = *static_cast<const DEV_EVENT_NET_PLAY_CHECK_INFO*>(structure);
            EXPECT_EQ(e.stuFileTime.second, 9U);
        }
        return 0;
    };
    int count = 0;
    EXPECT_TRUE(
        PictureNotification().read(notification(info), look, reinterpret_cast<std::uintptr_t>(&count)));
    EXPECT_EQ(count, 5);
}

} // namespace
