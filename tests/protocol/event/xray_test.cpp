/*
 * Checks how JSON events from package X-ray machines fill their structures: detection, the check
 * after unpacking, and the view by channel. Most tests go through expectEvent with a members text,
 * and one drives a PictureNotification with a binary attachment instead. The detection structure
 * offers its object lists twice, as a fixed array and behind a pointer, and the two differ in
 * length limit and in the default grade. Times and counts are chosen to pass 32 bits or the array
 * sizes, and unknown names and values are mixed in, because their fallbacks differ between events.
 */
#include "protocol/event/events.h"
#include "protocol/event/notification.h"

#include <devcodec/event/xray.h>

using namespace devcodec::test;

namespace {

// A list of so many equal items.
std::string times(int count, const std::string& item) {
    // The separator goes before each item but the first, so times(2, "a") gives "[a, a]" and a
    // count of 0 gives "[]".
    std::string list = "[";
    for (int i = 0; i < count; ++i) list += (i ? ", " : "") + item;
    return list + "]";
}

TEST(XRayEvents, TellWhatIsInAPackage) {
    using Event = DEV_EVENT_XRAY_DETECTION_INFO;
    const std::string members = R"({
        "Class": "XRayDetection", "Packet": {"Grade": 2}, "PackageTag": "tag 1", "PackageModel": 1, "PackageID": 2,
        "JudgeRemotely": 1, "CutInfo": {"TimeMS": 5000000000}, "RelatedChannel": {"InChannel": 3},
        "Position": [[4, 5, 6, 7, 8], [9, -1]], "UnpackingClientType": "station",
        "Inside": [{"Grade": 1, "Type": "Knife", "Similarity": 90, "BoundingBox": [1, 2, 3, 4],
                    "CommonObjectType": 5, "CommonGrade": 0}, {"Type": "Cat"}],
        "SlaveViewInside": [{"Type": "Gun"}],
        "ImageInfo": [{"ViewType": 3, "ImageType": 2, "Offset": 11, "Length": 12}, {"ViewType": 4}],
        "XRayCustomInfo": [{"ViewType": 1, "SerialNumber": "s 13"}],
        "RelatedImageInfo": [{"ImageType": 2, "Offset": 14, "Length": 15}],
        "BarCodeInfo": [{"Code": ["c 16", "c 17"], "Image": {"Offset": 18, "Length": 19}},
                        {"Code": [], "Image": {"Offset": 20}}],
        "WaybillInfo": [{"Number": "w 21"}, {"Number": "w 22"}]})";
    expectEvent<Event>("XRayDetection", 0x223, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.emGrade, e.emPackageModel, e.nPackageID, e.emJudgeRemotely),
                  numbers(31, 2, 1, 2, 1));
        // 5000000000 does not fit in 32 bits, so the time needs a wider field. The channel section
        // names only the incoming channel, and the outgoing one reads as -1.
        EXPECT_EQ(numbers(e.nCutTimeMS, e.nInChannel, e.nOutChannel), numbers(5e9, 3, -1));
        // A rectangle takes the first four numbers, so the 8 is ignored and bottom is 7. In the
        // second one the negative top becomes 0.
        EXPECT_EQ(numbers(e.nPositionNum, e.stuPosition[0].left, e.stuPosition[0].bottom,
                          e.stuPosition[1].left, e.stuPosition[1].top),
                  numbers(2, 4, 7, 9, 0));
        EXPECT_STREQ(e.szPackageTag, "tag 1");
        EXPECT_STREQ(e.szUnpackingClientType, "station");

        // An item without a grade: -1 in the first list alone.
        EXPECT_EQ(numbers(e.nInsideNum, e.nInsideExNum, e.nSlaveViewInsideNum, e.nSlaveViewInsideExNum),
                  numbers(2, 2, 1, 1));
        // Entry 31 lies beyond the two objects sent and still holds -1, so the default covers the
        // unused part of the fixed array too. In the list behind the pointer and in both slave
        // view lists a missing grade is 0.
        EXPECT_EQ(numbers(e.stuInside[1].emGrade, e.stuInside[31].emGrade, e.pstuInside[1].emGrade,
                          e.stuSlaveViewInside[0].emGrade, e.pstuSlaveViewInside[0].emGrade),
                  numbers(-1, -1, 0, 0, 0));
        // The first object must read the same from the array and from behind the pointer.
        // CommonGrade is stored one higher than sent, 0 becoming 1.
        for (const XRayInsideObject& item : {e.stuInside[0], e.pstuInside[0]})
            EXPECT_EQ(numbers(item.emGrade, item.emType, item.nSimilarity, item.stuBoundingBox,
                              item.nCommonObjectType, item.nCommonGrade),
                      numbers(1, 1, 90, 1, 2, 3, 4, 5, 1));
        // A type without a number of its own becomes 0, and its name survives as text, so "Cat" is
        // not lost.
        EXPECT_EQ(e.stuInside[1].emType, 0);
        EXPECT_STREQ(e.stuInside[1].szType, "Cat");
        EXPECT_EQ(e.pstuSlaveViewInside[0].emType, 3);

        const XRayViewImage& image = e.stuViewImages[0];
        // View type 3 is accepted, while 4 is out of range and becomes -1.
        EXPECT_EQ(numbers(e.nViewImageNum, image.emViewType, image.emImageType, image.nOffset, image.nLength,
                          e.stuViewImages[1].emViewType),
                  numbers(2, 3, 2, 11, 12, -1));
        EXPECT_EQ(numbers(e.nCustomInfoNum, e.stuCustomInfo[0].emViewType), numbers(1, 1));
        EXPECT_STREQ(e.stuCustomInfo[0].szSerialNumber, "s 13");
        const XRayRelatedImage& related = e.stuRelatedImages[0];
        EXPECT_EQ(numbers(e.nRelatedImageNum, related.emImageType, related.nOffset, related.nLength),
                  numbers(1, 2, 14, 15));
        const XRayBarCodeInfo& codes = e.stuBarCodeInfo[0];
        EXPECT_EQ(numbers(e.nBarCodeInfoNum, codes.nCodeNum, codes.nImageOffset, codes.nImageLength),
                  numbers(2, 2, 18, 19));
        EXPECT_STREQ(codes.szCodes[1], "c 17");
        // The text does give this picture an offset of 20; the empty code list is what keeps it
        // out.
        EXPECT_EQ(e.stuBarCodeInfo[1].nImageOffset, 0U); // no code, no picture
        EXPECT_EQ(e.nWaybillInfoNum, 2);
        EXPECT_STREQ(e.pstuWaybillInfo[1].szNumber, "w 22");
    });
}

TEST(XRayEvents, KeepEveryItemOfACrowdedPackage) {
    using Event = DEV_EVENT_XRAY_DETECTION_INFO;
    // 40 objects exceed the fixed array of 32. The other keys hold an object, a number and an
    // empty list where filled lists are expected.
    const std::string members = R"({"Packet": {"Grade": 3}, "Inside": )" + times(40, R"({"Type": "Gun"})") +
                                R"(, "SlaveViewInside": {"a": {}}, "ImageInfo": 1, "WaybillInfo": []})";
    expectEvent<Event>("XRayDetection", 0x223, members, [](const Event& e) {
        // Both counts are needed: the array reports the 32 it holds, the pointer 40, and index 39
        // proves that the last object arrived.
        EXPECT_EQ(numbers(e.nInsideNum, e.nInsideExNum, e.pstuInside[39].emType), numbers(32, 40, 3));
        // Grade 3 is out of range and becomes -1. Lists of the wrong kind count as empty. With no
        // RelatedChannel at all the channel is 0, not the -1 of a section that lacks the key.
        EXPECT_EQ(numbers(e.emGrade, e.nSlaveViewInsideNum, e.nSlaveViewInsideExNum, e.nViewImageNum,
                          e.nWaybillInfoNum, e.nInChannel),
                  numbers(-1, 0, 0, 0, 0, 0));
    });
}

TEST(XRayEvents, HaveTheWholeAttachmentForAPicture) {
    const std::string attachment(5000, 'x');
    devcodec::PictureNotification notification;
    // Set before read(), since the callback expects the length of the attachment in the structure.
    notification.attachment = attachment;
    // The structure arrives as an untyped pointer, so the cast is right only for the X-ray
    // detection event; the code compared below is the one that belongs to it.
    const auto look = [](std::uint32_t code, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                         std::uintptr_t) -> std::int32_t {
        const auto& e = *static_cast<const DEV_EVENT_XRAY_DETECTION_INFO*>(structure);
        const XRayViewImage& image = e.stuViewImages[0];
        // The event has no ImageInfo, yet one picture is reported: it starts at offset 0 and spans
        // the 5000 bytes of the attachment.
        EXPECT_EQ(
            numbers(code, e.nViewImageNum, image.emViewType, image.emImageType, image.nOffset, image.nLength),
            numbers(0x223, 1, 0, 1, 0, 5000));
        return 0;
    };
    EXPECT_TRUE(notification.read(
        R"({"params": {"info": {"Events": [)" + event("XRayDetection", "{}") + "]}}}", look, 0));
}

TEST(XRayEvents, TellWhatWasFoundWhenAPackageWasOpened) {
    using Event = DEV_EVENT_XRAY_UNPACKING_CHECK_INFO;
    const std::string members = R"({"Class": "XRayDetection", "CheckInfo": {
        "UTC": 1, "UTCMS": 2, "PackageTag": "tag 3", "AlarmTime": 4, "ProcessMode": 5, "Checker": "Ann",
        "AlarmLocation": "Gate 6", "ClientType": "station", "OfflineMark": 7,
        "RelatedImage": [{"ImageType": 8, "Offset": 9, "Length": 10}],
        "IdentityInfo": {"CitizenName": "Bob", "Sex": "Male", "CitizenIDNo": "11", "Age": 12},
        "ContrabandClass": ["Knife", "Cat", "Unknow"],
        "UnpackingResult": [{"ContrabandClass": "Gun", "ContrabandNumber": 13, "ProcessMode": 14}, {}]}})";
    expectEvent<Event>("XRayUnpackingCheck", 0x384, members, [](const Event& e) {
        EXPECT_STREQ(e.szClass, "XRayDetection");
        const XRayCheckInfo& check = e.stuCheckInfo;
        EXPECT_EQ(
            numbers(check.nUTC, check.nUTCMS, check.nAlarmTime, check.emProcessMode, check.nOfflineMark),
            numbers(1, 2, 4, 5, 7));
        EXPECT_STREQ(check.szPackageTag, "tag 3");
        EXPECT_STREQ(check.szChecker, "Ann");
        EXPECT_STREQ(check.szAlarmLocation, "Gate 6");
        EXPECT_STREQ(check.szClientType, "station");
        const XRayCheckImage& image = check.stuRelatedImages[0];
        EXPECT_EQ(numbers(check.nRelatedImageNum, image.nImageType, image.nOffset, image.nLength),
                  numbers(1, 8, 9, 10));
        EXPECT_EQ(numbers(check.emSex, check.nAge), numbers(1, 12));
        EXPECT_STREQ(check.szCitizenName, "Bob");
        EXPECT_STREQ(check.szCitizenIDNo, "11");
        // Unknown classes keep their slot as 0, so the numbers and the custom names can be read
        // side by side by index.
        EXPECT_EQ(numbers(check.nContrabandClassNum, check.emContrabandClass[0], check.emContrabandClass[1]),
                  numbers(3, 1, 0));
        // A known class leaves its custom name empty; "Cat" and "Unknow" keep their text at their
        // own index.
        EXPECT_STREQ(check.stuCustomContrabandClass[0].szName, "");
        EXPECT_STREQ(check.stuCustomContrabandClass[1].szName, "Cat");
        EXPECT_STREQ(check.stuCustomContrabandClass[2].szName, "Unknow");
        const XRayUnpackingResult* results = check.pstuUnpackingResult;
        // An empty result is counted, and its missing process mode is -1 rather than 0.
        EXPECT_EQ(numbers(check.nUnpackingResultNum, results->emContrabandClass, results->nContrabandNumber,
                          results->nProcessMode, results[1].nProcessMode),
                  numbers(2, 3, 13, 14, -1));
        EXPECT_STREQ(results->szContrabandClass, "Gun");
    });

    // The first pair fixes the element type and the second converts to it. A null CheckInfo leaves
    // both fields 0, whereas a present one gives -1 twice: process mode 6 is out of range, 5 being
    // accepted above, and OfflineMark is missing.
    for (const auto& [check, unknown] : {std::pair{"null", 0}, {R"({"ProcessMode": 6})", -1}})
        expectEvent<Event>("XRayUnpackingCheck", 0x384, std::string(R"({"CheckInfo": )") + check + "}",
                           [unknown = unknown](const Event& e) {
                               EXPECT_EQ(numbers(e.stuCheckInfo.emProcessMode, e.stuCheckInfo.nOfflineMark),
                                         numbers(unknown, unknown));
                           });
}

TEST(XRayEvents, ShowAPackageOnEveryChannel) {
    using Event = DEV_EVENT_XRAY_DETECT_PACKAGE_INFO;
    // Reused as text for both image lists below, so a difference between their results comes from
    // the reading and not from the input.
    const std::string image = R"({"Type": "ColorOverLay", "Offset": 1, "Length": 2, "WorkDirID": 3,
        "Path": "/a.jpg", "FileID": 4, "Width": 5, "Height": 6, "XOffset": 7, "YOffset": 8})";
    const std::string members = R"({
        "Class": "XRayDetection", "PackageID": 1, "ModelName": "model 2",
        "RelatedImageInfo": [{"ImageType": 1, "Offset": 3, "Length": 4}, {"ImageType": 2}],
        "AllChannelInfoList": {"ImageList": )" +
                                times(20, image) + R"(},
        "ChannelInfoList": [{}, {"Channel": 5, "PartFlag": 0, "ImageList": [)" +
                                image + R"(],
            "Background": {"Offset": 6, "Length": 7, "Width": 8, "Height": 9},
            "AppearInfo": {"Rect": [1, 2, 3, 4], "TimeMS": 5000000001, "UTCTimeMS": 5000000002},
            "Inside": [{"ID": 10, "BoundingBox": [5, 6, 7, 8], "Grade": 2, "Similarity": 11, "Type": "Knife",
                        "SubType": "SharpKnife", "GroupType": "Gun"}]}, {"PartFlag": 255}]})";
    expectEvent<Event>("XRayDetectPackage", 0x44b, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPackageID), numbers(31, 1));
        EXPECT_STREQ(e.szModelName, "model 2");
        const XRayRelatedImage* related = e.stuRelatedImages;
        // Image type 2 becomes -1 in this event, although the detection event keeps a 2 in the
        // same structure type.
        EXPECT_EQ(numbers(e.nRelatedImageNum, related[0].emImageType, related[0].nOffset, related[0].nLength,
                          related[1].emImageType),
                  numbers(2, 1, 3, 4, -1));
        // Compares the path itself and returns the numbers, leaving the caller to state them,
        // because the two lists differ in their offsets.
        const auto look = [](const XRayPackageImage& i) {
            EXPECT_STREQ(i.szPath, "/a.jpg");
            return numbers(i.emType, i.nOffset, i.nLength, i.nWorkDirID, i.nFileID, i.nWidth, i.nHeight,
                           i.nXOffset, i.nYOffset);
        };
        // 20 pictures were sent and the array holds 16, so index 15 is the last one.
        EXPECT_EQ(e.nAllChannelImageNum, 16U);
        // XOffset and YOffset are 7 and 8 in the text but stay 0 in the list for all channels; the
        // list of a single channel below does fill them.
        EXPECT_EQ(look(e.stuAllChannelImages[15]), numbers(3, 1, 2, 3, 4, 5, 6, 0, 0));

        const XRayChannelInfo& channel = e.stuChannelInfo[1];
        // The part flag is stored one higher, so a sent 0 becomes 1 and a missing flag stays 0. A
        // sent 255 also ends up as 0.
        EXPECT_EQ(numbers(e.nChannelInfoNum, channel.nChannel, channel.byPartFlag,
                          e.stuChannelInfo[0].byPartFlag, e.stuChannelInfo[2].byPartFlag),
                  numbers(3, 5, 1, 0, 0));
        EXPECT_EQ(channel.nImageNum, 1U);
        EXPECT_EQ(look(channel.stuImageList[0]), numbers(3, 1, 2, 3, 4, 5, 6, 7, 8));
        const XRayBackground& back = channel.stuBackground;
        EXPECT_EQ(numbers(back.nOffset, back.nLength, back.nWidth, back.nHeight), numbers(6, 7, 8, 9));
        // Both times exceed 32 bits and differ by one, so a cut value or a swap of the two would
        // show.
        EXPECT_EQ(numbers(channel.stuAppearRect, channel.nAppearTimeMS, channel.nAppearUTCTimeMS),
                  numbers(1, 2, 3, 4, 5000000001, 5000000002));
        const XRayPackageObject& item = channel.stuInside[0];
        // "Gun" as a group type gives 3, the same number it has as a type in the detection event.
        EXPECT_EQ(numbers(channel.nInsideNum, item.nID, item.stuBoundingBox, item.emGrade, item.nSimilarity,
                          item.emType, item.emSubType, item.emGroupType),
                  numbers(1, 10, 5, 6, 7, 8, 2, 11, 1, 37, 3));
    });
}

} // namespace
