#include "protocol/convert/person.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::HasSubstr;
using testing::Not;

namespace {

// Everything that is sent back to the device as it came.
const std::string stored = R"(
    "Name": "Ann", "Sex": "Female", "Birthday": "1990-5-7", "Country": "CN", "Province": "P", "City": "C",
    "CertificateType": "Passport", "ID": "42", "UID": "7", "Important": 3, "Glasses": 1, "IsCustomType": 0,
    "Type": "Staff", "Comment": "none", "GroupID": "12", "GroupName": "crew", "FeatureValue": "f1f2")";
const std::string storedEx = stored + R"(,
    "HomeAddress": "Way 1", "UUID": "u-1", "FrozenStatus": true, "EffectiveTime": "2026-01-02 03:04:05",
    "CustomPersonInfo": [{"PersonInfo": "left"}, {"PersonInfo": "handed"}], "GlassesType": "SunGlasses",
    "Eye": 0, "Mouth": 1, "Mask": 2, "Beard": 3, "Attractive": 0, "FeatureState": 1,
    "FeatureValueInfo": {"Offset": 1, "Length": 2}, "Image": [{"Offset": 3, "Length": 4, "Width": 5,
    "Height": 6, "IsDetected": true, "PictureID": "p", "PicOperate": 0}],
    "CustomResidentsInfo": {
        "House": [{"HousePayState": 1, "Floor": 2, "HouseNo": "3", "UnitNo": "4", "VillageName": "V",
                   "BuildingNo": "5"}],
        "HouseNew": [{"Floor": 6, "HouseNo": "", "UnitNo": "", "VillageName": "", "BuildingNo": ""},
                     {"Floor": 7, "HouseNo": "", "UnitNo": "", "VillageName": "", "BuildingNo": ""}]},
    "AppointmentStartTime": "2026-01-02 08:00:00", "AppointmentEndTime": "2026-01-02 09:00:00",
    "AllowFloors": "1,2,3", "NameEX": "Ann B.", "IDEX": "42-1", "ModifyTime": "2026-01-03 00:00:00",
    "UIDType": 1, "UID2": "7b")";

template <std::uint32_t flags = 0, class Person>
void packet(json::Builder value, const Person& person) {
    PacketPersonInfo(value, person, flags);
}

using Persons = Records;

TEST_F(Persons, ComeBackAsTheyWere) {
    const auto r = read(ParsePersonInfo, deviceJson("{" + stored + R"(, "Age": 35, "Emotion": "Smile"})"));
    EXPECT_EQ(written(packet, r), normal("{" + stored + "}"));
    EXPECT_EQ(numbers(r.wYear, r.byMonth, r.byDay, r.bySex, r.byIDType, r.byType, r.byAge, r.emEmotion),
              numbers(1990, 5, 7, 2, 2, 6, 35, 2));
    EXPECT_STREQ(r.pszGroupName, "crew");
    EXPECT_EQ(numbers(r.byCommentLen, r.byGroupIDLen, r.byGroupNameLen, r.byFeatureValueLen),
              numbers(100, 64, 128, 128));

    const auto x = read(ParsePersonInfoEx, deviceJson("{" + storedEx + "}"));
    EXPECT_EQ(written(packet, x), normal("{" + storedEx + "}"));
    EXPECT_EQ(numbers(x.emEye, x.emBeard, x.emGlassesType, x.nAttractive, x.nCustomPersonInfoNum,
                      x.wFacePicNum, x.nPersonImageInfoNum, x.stuPersonImageInfo[0].nPicOperate),
              numbers(1, 4, 1, 0, 2, 1, 1, 1));
    EXPECT_EQ(x.pstuCustomResidentsInfo->nRetHouseNewNum, 2);
    EXPECT_EQ(x.nFeatureValueLen, 4U);
}

TEST_F(Persons, BringWhatTheDeviceKnowsOfThem) {
    const auto r = read(ParsePersonInfoEx, deviceJson(R"({
        "GroupAttribute": "VIP", "FeatureErrCode": 1, "FrequencyInfo": {"AlarmType": 1, "Times": 2},
        "RecordId": "r", "CustomPersonInfo": ["text alone"],
        "CustomPasserbyInfo": {"StorageAddrChannel": 3, "StoragePresetID": 4, "OccurrenceNumber": 5,
            "StorageTime": "2026-01-02 03:04:06", "LastAppearTime": "2026-01-02 03:04:07",
            "LastAppearAddrChannel": 8, "LastAppearPresetID": 9},
        "CustomExamineeInfo": {"ExamineeNumber": "a", "ExamineeRoomNumber": "b", "ExamineeSeatNumber": "c"},
        "CustomResidentsInfo": {"HouseNew": [{"Floor": 10}]}})"));
    EXPECT_EQ(numbers(r.emGroupAttribute, r.nFeatureErrCode, r.emFrequencyAlarmType, r.nFrequencyTimes),
              numbers(4, 1, 1, 2));
    EXPECT_STREQ(r.szRecordId, "r");
    EXPECT_STREQ(r.stuCustomPersonInfo[0].szPersonInfo, "text alone");
    const CustomPasserbyInfo& p = *r.pstuCustomPasserbyInfo;
    EXPECT_EQ(numbers(p.nStorageAddrChannel, p.nStoragePresetID, p.nOccurrenceNumber, p.stuStorageTime.second,
                      p.stuLastAppearTime.second, p.nLastAppearAddrChannel, p.nLastAppearPresetID),
              numbers(3, 4, 5, 6, 7, 8, 9));
    EXPECT_STREQ(r.pstuCustomExamineeInfo->szExamineeSeatNumber, "c");
    EXPECT_EQ(r.pstuCustomResidentsInfo->pstuHouseNew[0].nFloor, 10U);
}

TEST_F(Persons, MayBeMissingOrHalfKnown) {
    const auto none = read(ParsePersonInfo, deviceJson("null"));
    EXPECT_STREQ(none.pszComment, "");
    EXPECT_EQ(none.byCommentLen, 100);
    EXPECT_TRUE(read(ParsePersonInfoEx, deviceJson("null")).pstuPersonInfoEx2);

    const auto r = read(ParsePersonInfoEx, deviceJson(R"({"Birthday": "1990-05", "Sex": "male", "Type": "new",
                                                    "FrequencyInfo": {"AlarmType": "1"}})"));
    EXPECT_EQ(numbers(r.wYear, r.byMonth, r.byDay, r.bySex, r.byType, r.nAttractive, r.emFrequencyAlarmType),
              numbers(1990, 5, 0, 1, 0, -1, -1));
    EXPECT_FALSE(r.pstuCustomPasserbyInfo || r.pstuCustomExamineeInfo || r.pstuCustomResidentsInfo ||
                 r.pszFeatureValue);
    EXPECT_THAT(written(packet, r), Not(HasSubstr("Birthday")));

    std::string images = "{}";
    for (int i = 1; i < 50; ++i) images += ", {}";
    const auto many = read(ParsePersonInfoEx, deviceJson(R"({"Image": [)" + images + "]}"));
    EXPECT_EQ(numbers(many.wFacePicNum, many.nPersonImageInfoNum), numbers(48, 6));
    const auto longer =
        read(ParsePersonInfo, deviceJson(R"({"Comment": ")" + std::string(300, 'c') + R"("})"));
    EXPECT_EQ(std::string(longer.pszComment), std::string(99, 'c'));
}

TEST_F(Persons, KeepWhatIsChangedInTheShorterOfTwoFields) {
    auto r = read(ParsePersonInfoEx, deviceJson(R"({"Comment": "old", "AllowFloors": "1"})"));
    std::strcpy(r.szComment, "new");
    std::strcpy(r.pstuPersonInfoEx2->szAllowFloors, "2");
    const json::Document changed = deviceJson(written(packet, r));
    EXPECT_EQ(changed["Comment"].str(), "new");
    EXPECT_EQ(changed["AllowFloors"].str(), "2");

    const std::string comment(100, 'c'), floors(40, '1');
    const auto longer = read(ParsePersonInfoEx, deviceJson(R"({"Comment": ")" + comment +
                                                           R"(", "AllowFloors": ")" + floors + R"("})"));
    const json::Document whole = deviceJson(written(packet, longer));
    EXPECT_EQ(whole["Comment"].str(), comment);
    EXPECT_EQ(whole["AllowFloors"].str(), floors);
}

TEST_F(Persons, HaveATypeOfTheListOrTheirOwn) {
    struct Case {
        const char* read;
        int type;
        const char* custom;
        const char* written;
        const char* writtenWithFlag;
    };
    for (const Case& c : {Case{R"({"Type": "thief"})", 3, "", "Thief", "ArgXT"},
                          Case{R"({"Type": "ArgXT"})", 3, "", "Thief", "ArgXT"},
                          Case{R"({"Type": "VIP", "IsCustomType": 1})", 4, "VIP", "VIP", "VIP"},
                          Case{R"({"Type": "guest", "IsCustomType": 1})", 0, "guest", "guest", "guest"},
                          Case{R"({"Type": "guest"})", 0, "", "", ""}}) {
        const auto r = read(ParsePersonInfo, deviceJson(c.read));
        EXPECT_EQ(r.byType, c.type) << c.read;
        EXPECT_STREQ(r.szCustomType, c.custom) << c.read;
        EXPECT_EQ(deviceJson(written(packet, r))["Type"].str(), c.written) << c.read;
        EXPECT_EQ(deviceJson(written(packet<1>, r))["Type"].str(), c.writtenWithFlag) << c.read;
    }
}

TEST_F(Persons, AreSearchedWithPicturesAndVehicles) {
    auto r = record<PersonWithImages>();
    r->stuPersonInfo.bAgeRange = 1;
    r->stuPersonInfo.nAgeRange[0] = 20;
    r->stuPersonInfo.nAgeRange[1] = 30;
    r->stuPersonInfo.nEmotionNum = 2;
    r->stuPersonInfo.emEmotions[1] = 2;
    r->stuPersonInfo.wFacePicNum = 60;
    r->nImageNum = 1;
    r->stuImages[0].nPicOperate = 3;
    r->nBoundingBoxNum = 1;
    r->stuBoundingBoxes[0] = {1, 2, 3, 4};
    r->nTrafficCarAttributeNum = 1;
    VehicleAttribute& car = r->stuTrafficCarAttributes[0];
    car.nVehicleColorNum = 2;
    car.emVehicleColors[0] = 12;
    car.nCategoryNum = 1;
    car.emCategories[0] = 36;
    car.nSunShade = -1;
    const std::string attributes =
        R"({"VehicleColorArray": ["Silver", ""], "CategoryArray": ["Passerby"], "VehicleSign": "", "SubBrand": 0,
            "BrandYear": 0, "Furniture": 0, "Pendant": 0, "AnnualInspection": 0, "SunShade": -1})";
    EXPECT_EQ(written(PacketVehicleAttribute, car), normal(attributes));

    const auto packWithImages = [](json::Builder value, const PersonWithImages& person) {
        PacketPersonWithImages(value, person, 0);
    };
    EXPECT_EQ(written<PersonWithImages>(packWithImages, *r),
              normal(R"({"Image": [{"Offset": 0, "Length": 0, "Width": 0, "Height": 0, "IsDetected": false,
                                    "PictureID": "", "PicOperate": 2}],
                         "BoundingBox": [[1, 2, 3, 4]], "TrafficCarAttribute": [)" +
                     attributes + "]}"));

    r->bPersonInfo = 1;
    r->nImageNum = 0;
    const json::Document person = deviceJson(written<PersonWithImages>(packWithImages, *r));
    EXPECT_EQ(json::write(person["Age"]), "[ 20, 30 ]\n");
    EXPECT_EQ(json::write(person["Emotion"]), "[ \"*\", \"Smile\" ]\n");
    EXPECT_EQ(person["Image"].size(), 48);
}

TEST_F(Persons, Travel) {
    const auto r = read(ParsePassengerInfo,
                        deviceJson(R"({"Flag": 1, "Name": "Ann", "CitizenID": "42", "Destination": "North",
                                 "ScheduleID": "N1", "DepartureTime": "2026/01/02 03:04:05"})"));
    EXPECT_EQ(numbers(r.nFlag, r.stuDepartureTime.year, r.stuDepartureTime.second), numbers(1, 2026, 5));
    EXPECT_STREQ(r.szName, "Ann");
    EXPECT_STREQ(r.szCitizenID, "42");
    EXPECT_STREQ(r.szDestination, "North");
    EXPECT_STREQ(r.szScheduleID, "N1");
}

} // namespace
