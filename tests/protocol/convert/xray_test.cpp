/*
 * Checks the conversion of x-ray packages, inspection records and waybills between JSON and
 * structures. For packages and waybills the text is parsed, packed again and compared with the
 * same text brought into written form by normal, so a lost or an invented member fails the test.
 * Objects of the main view are held twice, in a fixed array and in a longer one behind a pointer,
 * and bUseInsideEx decides which one is packed. The remaining checks cover cut lists, absent
 * members and negative counts.
 */
#include "protocol/convert/records.h"
#include "protocol/convert/xray.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

using XRay = Records;

// The second object has no grades and a type in lower case that is not a known word. Both must
// survive the way there and back: the word as text, the grades as absent.
const std::string package = R"({
    "PackageTag": "t", "InspectorID": "i", "ClientType": "c", "ImageInfo": [{"Offset": 1, "Length": 2}],
    "MainViewInside": [{"Grade": 2, "Type": "Knife", "Similarity": 3, "BoundingBox": [4, 5, 6, 7],
                        "CommonObjectType": 8, "CommonGrade": 0},
                       {"Type": "knife", "Similarity": 9, "BoundingBox": [0, 0, 0, 0], "CommonObjectType": 0}],
    "SlaveViewInside": [{"Grade": 0, "Type": "Gun", "Similarity": 0, "BoundingBox": [0, 0, 0, 0],
                         "CommonObjectType": 0}]})";

TEST_F(XRay, PackagesComeBackAsTheyWere) {
    auto r = read(ParseXRayPackage, deviceJson(package));
    EXPECT_EQ(written(PacketXRayPackage, r), normal(package));
    const XRayInsideObject &knife = r.stuMainViewInside[0], &unknown = r.pstuMainViewInsideEx[1];
    // CommonGrade is stored one higher, so the knife's 0 becomes 1 and 0 is left to mean absent.
    // Grade marks absence with -1 instead.
    EXPECT_EQ(numbers(r.nMainViewInsideNum, r.nMainViewInsideExNum, r.nSlaveViewInsideExNum, knife.emType,
                      knife.nCommonGrade, unknown.emType, unknown.emGrade, unknown.nCommonGrade),
              numbers(2, 2, 1, 1, 1, 0, -1, 0));
    EXPECT_STREQ(knife.szType, "Knife");
    EXPECT_STREQ(unknown.szType, "knife");

    // With the flag set the longer array is packed, so a changed type in the fixed array must not
    // show in the output.
    r.bUseInsideEx = 1;
    r.stuMainViewInside[0].emType = 5;
    EXPECT_EQ(written(PacketXRayPackage, r), normal(package));
}

TEST_F(XRay, PackagesHoldAllTheirItems) {
    // The first object has Grade 3, which is not valid and must read as -1; the other 39 have
    // Grade 1.
    std::string items = R"({"Grade": 3})";
    for (int i = 1; i < 40; ++i) items += R"(, {"Grade": 1})";
    auto r = read(ParseXRayPackage, deviceJson(R"({"MainViewInside": [)" + items + "]}"));
    // The fixed array stops at 32 objects while the longer one takes all 40, so index 39 is its
    // last.
    EXPECT_EQ(numbers(r.nMainViewInsideNum, r.nMainViewInsideExNum, r.stuMainViewInside[0].emGrade,
                      r.pstuMainViewInsideEx[39].emGrade),
              numbers(32, 40, -1, 1));
    EXPECT_FALSE(r.pstuSlaveViewInsideEx);
    r.bUseInsideEx = 1;
    EXPECT_EQ(deviceJson(written(PacketXRayPackage, r))["MainViewInside"].size(), 40);
    r = {};
    // Negative counts must be treated as empty lists. The package tag is the one member written
    // even when empty.
    r.nMainViewInsideNum = r.nImageInfoNum = -1;
    EXPECT_EQ(written(PacketXRayPackage, r), "{ \"PackageTag\" : \"\" }\n");
}

TEST_F(XRay, InspectionsHaveTwoViews) {
    const auto r = read(ParseXRayViewRecord, deviceJson(R"({
        "Time": "2026-01-02 03:04:05", "ChannelIn": 1, "ChannelOut": 2, "User": "u", "ViewInfo": [{
            "ViewType": 3, "EnergyLength": 4, "EnergyPath": "e", "ColorLength": 5, "ColorPath": "c",
            "ColorOverlayLength": 6, "ColorOverlayPath": "o", "VisibleLightLength": 7, "VisibleLightPath": "v",
            "Object": [{"Type": "Gun", "Grade": 1, "Similarity": 8, "CommonObjectType": 9, "CommonGrade": 0},
                       {"Type": "toy"}]}]})"));
    const XRayViewInfo& view = r.stuViewInfo[0];
    const XRayViewObject &gun = view.stuObjects[0], &toy = view.stuObjects[1];
    EXPECT_EQ(numbers(r.stuTime.second, r.nChannelIn, r.nChannelOut, view.emViewType, view.nEnergyLength,
                      view.nColorLength, view.nColorOverlayLength, view.nVisibleLightLength, view.nObjectNum),
              numbers(5, 1, 2, 3, 4, 5, 6, 7, 2));
    for (const char* path :
         {r.szUser, view.szEnergyPath, view.szColorPath, view.szColorOverlayPath, view.szVisibleLightPath})
        EXPECT_EQ(std::strlen(path), 1U);
    EXPECT_EQ(numbers(gun.emType, gun.emGrade, gun.nSimilarity, gun.nCommonObjectType, gun.nCommonGrade),
              numbers(3, 1, 8, 9, 0));
    // Here -1 means absent for both grades, and the gun's CommonGrade 0 above is stored as 0,
    // without the shift used for packages.
    EXPECT_EQ(numbers(toy.emType, toy.emGrade, toy.nCommonGrade), numbers(0, -1, -1));
    // A known type leaves the text empty, and only an unknown word is kept in it. Package objects
    // differ, as they keep the text "Knife" too.
    EXPECT_STREQ(gun.szType, "");
    EXPECT_STREQ(toy.szType, "toy");
    EXPECT_EQ(r.stuViewInfo[1].nObjectNum, 0);
}

TEST_F(XRay, WaybillsComeBackAsTheyWere) {
    const std::string waybill = R"({
        "Number": "n", "IDCardInfo": [{"Number": "1", "Name": "Ann", "Gender": 1, "Nation": "N",
            "BirthDate": "1990", "Address": "A", "Image": [{"Type": 2, "Offset": 3, "Length": 4}]},
            {"Image": [{"Offset": 5, "Length": 6}]}],
        "ImageInfo": [{"Type": 7, "Offset": 8, "Length": 9, "Quantity": 10, "Agent": "a", "GoodsName": "g",
            "GoodsType": "t", "FlightNumber": "f", "Departure": "d", "Arrival": "r", "FlightDate": "2026",
            "Weight": 1.5}]})";
    auto r = read(ParseWaybillInfo, deviceJson(waybill));
    EXPECT_EQ(written(PacketWaybillInfo, r), normal(waybill));
    const WaybillIdCard& second = r.stuIdCards[1];
    // The second card has neither gender nor image type, and -1 keeps these from being written as
    // 0 when it is packed.
    EXPECT_EQ(numbers(r.nIdCardNum, second.nGender, second.stuImages[0].nType, second.stuImages[0].nLength),
              numbers(2, -1, -1, 6));
    r = {};
    r.nIdCardNum = r.nGoodsNum = -3;
    // With nothing to write the document stays null and does not become an empty object.
    EXPECT_EQ(written(PacketWaybillInfo, r), "null\n");
}

} // namespace
