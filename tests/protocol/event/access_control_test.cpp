/*
 * Sends door access events as JSON and checks the structures they are delivered in. expectEvent
 * takes the event's name, its numeric code and the members as text, and hands the finished
 * structure to a function holding the checks. numbers gathers values of different types, so one
 * comparison covers a whole row. The access control event is tried complete, empty and with values
 * at the edges of its tables. expectPass covers what five similar events share, and the remaining
 * tests look at members special to one event.
 */
#include "protocol/event/events.h"

#include <devcodec/event/access_control.h>

using namespace devcodec::test;

namespace {

using Access = DEV_EVENT_ACCESS_CONTROL_INFO;

TEST(AccessControlEvents, TellEverythingOfAPassage) {
    // Several lists are longer than the record on purpose: seven images, seven companion cards and
    // five outside users. Most texts are distinct short marks such as "w1" to "w11", so a text
    // that lands in the wrong member is noticed.
    const std::string members = R"({
        "Object": {"ObjectID": 1}, "Type": "exit", "Status": 0, "CardType": 255, "Method": 17, "CardNo": "c1",
        "Password": "p1", "ReaderID": "r1", "UserID": "u1", "SnapURL": "/s.jpg", "ErrorCode": -2, "RecNo": 3,
        "AttendanceState": 4, "ClassNumber": "7b", "PhoneNumber": "123", "CardName": "Ann", "Similarity": 5,
        "ImageInfo": [{"Type": 1, "Offset": 2, "Length": 3, "Width": 4, "Height": 5, "BoundingBox": [6, 7, 8, 9]},
                      {}, {}, {}, {}, {}, {}],
        "CitizenIDNo": "i1", "EventGroupID": 6, "CompanionCards": ["1", "2", "3", "4", "5", "6", "7"],
        "CompanionUserIDs": ["u2"], "CompanionNames": ["Bob", "Eve"],
        "CustomWorkerInfo": {"Sex": "Female", "Role": "w1", "ProjNo": "w2", "ProjName": "w3",
            "BuilderName": "w4", "BuilderID": "w5", "BuilderType": "w6", "BuilderTypeID": "w7",
            "PictureID": "w8", "ContractID": "w9", "WorkerTypeID": "w10", "WorkerTypeName": "w11",
            "PersonStatus": true},
        "ReadCardState": 1, "SN": "sn", "LiftCaller": 3,
        "ObjectProperties": {"HatInfo": {"HatType": 7, "HatColor": "Brown"}, "RedScarfResult": 0},
        "ManTemperatureInfo": {"CurrentTemperature": 36.5, "TemperatureUnit": 1, "IsOverTemperature": true,
            "TempType": 2},
        "CitizenName": "Ann B", "Mask": 1, "FaceIndex": 8, "SubUserID": "u3", "StudentNum": "s1", "UserType": 5,
        "QRCode": "q1", "CompanyName": "Co", "Score": 9, "FaceCheck": 2, "QRCodeIsExpired": 2,
        "QRCodeState": "Not Cleared", "QRCodeValidTo": "2026-05-06 07:08:09", "BlockId": 10, "Section": "A",
        "WorkClass": "B", "TestItems": 4, "TestResult": {"HandValue": 11, "LeftFootValue": 12,
            "RightFootValue": 13, "ESDResult": 6},
        "DeviceID": "d1", "UserUniqueID": "u4", "HSJCResult": 14,
        "VaccineInfo": {"VaccinateFlag": 15, "VaccineName": "v1", "VaccinateDate": ["2021", "2022"]},
        "TravelInfo": {"TravelCodeColor": "Orange", "PassingCity": ["x", "y", "z"]}, "TrafficPlate": "K 1",
        "QRCodeEx": "q2", "RecordUrl": "/r.dav", "HSJCInfo": {"HSJCReportDate": "h1", "HSJCExpiresIn": 16},
        "AntigenInfo": {"AntigenReportDate": "a1", "AntigenStatus": 17, "AntigenExpiresIn": 18},
        "HealthGreenStatus": "green", "CitizenIDAddress": "Street", "CitizenIDMinzu": 19,
        "CitizenIDBirth": "1990-05-06 00:00:00", "Age": 20, "CheckOutType": "o1", "CheckOutCause": "o2",
        "PlaceInfo": {"LocationName": "l1", "LocationAddress": "l2", "LocationType": "l3"},
        "CallLiftFloor": "7", "RemoteQRCodeType": 21, "ButtonControlInfo": {"Operate": 22, "DoorIndex": 23},
        "PassResult": 24, "CustomerPWDType": 0, "OperatorID": "o3", "AKID": 18000000000000000000,
        "BTCardNo": "b1", "OperationMode": 25, "TransmissionUuid": "t1", "AliveFlag": 26, "ButtonCheck": 27,
        "AttendanceMode": "x1", "GPSInfo": "x2", "UUID": "x3", "ExternUser": ["a", null, "c", "d", "e"],
        "PwdType": 28})";
    expectEvent<Access>("AccessControl", 0x204, members, [](const Access& e) {
        // Codes are not always the numbers sent: "exit" becomes 2 and Method 17 becomes 18, while
        // card type 255 stays 255.
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.emDirection, e.bStatus, e.emCardType, e.emOpenMethod),
                  numbers(1, 2, 0, 255, 18));
        EXPECT_EQ(
            numbers(e.nErrorCode, e.nRecNo, e.nNumbers, e.nAttendanceState, e.nSimilarity, e.nEventGroupID),
            numbers(-2, 3, 1, 4, 5, 6));
        const AccessControlImage& image = e.stuImageInfo[0];
        // numbers spreads the rectangle into its four sides, hence 6, 7, 8, 9. Six of the seven
        // images are kept, and an image without a Type gets -1, since 0 could be a type that was
        // sent.
        EXPECT_EQ(numbers(e.nImageInfoNum, image.nType, image.nOffset, image.nLength, image.nWidth,
                          image.nHeight, image.stuBoundingBox, e.stuImageInfo[1].nType),
                  numbers(6, 1, 2, 3, 4, 5, 6, 7, 8, 9, -1));
        // The plain card array takes six of the seven cards, the companion records take all seven.
        // Their number follows the longest list, as there are only one user ID and two names.
        EXPECT_EQ(numbers(e.nCompanionCardNum, e.nCompanionNum), numbers(6, 7));
        EXPECT_EQ(numbers(e.stuCustomWorkerInfo.emSex, e.stuCustomWorkerInfo.bPersonStatus), numbers(2, 1));
        // RedScarfResult 0 is stored as 1, so that 0 remains for a result that was not sent.
        EXPECT_EQ(numbers(e.emReadCardState, e.emLiftCaller, e.nHatType, e.emHatColor, e.nRedScarfResult),
                  numbers(1, 3, 7, 11, 1));
        const ManTemperatureInfo& temperature = e.stuManTemperature;
        // bManTemperature tells that the temperature object was present. 36.5 has an exact binary
        // form, so comparing it as a float is reliable.
        EXPECT_EQ(numbers(e.bManTemperature, temperature.fCurrentTemperature, temperature.emTemperatureUnit,
                          temperature.bIsOverTemperature, temperature.emTempType),
                  numbers(1, 36.5, 1, 1, 2));
        // Mask 1 is stored as 2, but FaceCheck 2 stays 2, so the shift has to be looked up for
        // each member.
        EXPECT_EQ(numbers(e.emMask, e.nFaceIndex, e.emUserType, e.nScore, e.emFaceCheck),
                  numbers(2, 8, 5, 9, 2));
        EXPECT_EQ(
            numbers(e.emQRCodeIsExpired, e.emQRCodeState, e.stuQRCodeValidTo.second, e.nRemoteQRCodeType),
            numbers(2, 2, 9, 21));
        const AccessTestResult& test = e.stuTestResult;
        EXPECT_EQ(numbers(e.nBlockId, e.emTestItems, test.nHandValue, test.nLeftFootValue,
                          test.nRightFootValue, test.emESDResult),
                  numbers(10, 4, 11, 12, 13, 6));
        // The counts of dates and cities come from the lengths of their lists; the JSON does not
        // send them.
        EXPECT_EQ(numbers(e.nHSJCResult, e.stuVaccineInfo.nVaccinateFlag, e.stuVaccineInfo.nVaccinateDateNum,
                          e.stuTravelInfo.emTravelCodeColor, e.stuTravelInfo.nPassingCityNum),
                  numbers(14, 15, 2, 4, 3));
        // The HSJCInfo object is there but has no result, which gives -1. When the whole object is
        // missing the result stays 0, as the test for an empty event shows.
        EXPECT_EQ(numbers(e.stuHSJCInfo.nHSJCExpiresIn, e.stuHSJCInfo.nHSJCResult,
                          e.stuAntigenInfo.nAntigenStatus, e.stuAntigenInfo.nAntigenExpiresIn),
                  numbers(16, -1, 17, 18));
        EXPECT_EQ(numbers(e.nCitizenIDEthnicity, e.stuCitizenIDBirth.year, e.nAge), numbers(19, 1990, 20));
        // CustomerPWDType 0 is stored as 1, while the other numbers in this row are stored as
        // sent.
        EXPECT_EQ(numbers(e.stuButtonControlInfo.nOperate, e.stuButtonControlInfo.nDoorIndex, e.nPassResult,
                          e.emCustomerPWDType, e.nOperationMode, e.nAliveFlag, e.nButtonCheck),
                  numbers(22, 23, 24, 1, 25, 26, 27));
        // This number is above the largest signed 64-bit value, about 9.22e18, so it must be read
        // and compared as unsigned all the way.
        EXPECT_EQ(e.nAKID, 18000000000000000000U);
        const NET_EVENT_ACCESS_CTL_INFO_EX& ex = *e.pstuInfoEx;
        // Of the five outside users four are kept.
        EXPECT_EQ(numbers(ex.nExternUserNum, ex.nPwdType), numbers(4, 28));

        const CustomWorkerInfo& w = e.stuCustomWorkerInfo;
        // The first entry names std::pair so that the compiler can deduce the element type; the
        // others then need only braces. The pairs hold pointers into the event, not copies.
        // ClassNumber and CardName each fill two members. The last companion card is found only in
        // stuCompanions[6], as szCompanionCards ends at index 5. The null among the outside users
        // becomes an empty text that keeps its place, so "d" is still at index 3.
        for (const auto& [got, expected] : {std::pair{e.szCardNo, "c1"},
                                            {e.szPassword, "p1"},
                                            {e.szReaderID, "r1"},
                                            {e.szUserID, "u1"},
                                            {e.szSnapURL, "/s.jpg"},
                                            {e.szClassNumber, "7b"},
                                            {e.szClassNumberEx, "7b"},
                                            {e.szPhoneNumber, "123"},
                                            {e.szCardName, "Ann"},
                                            {e.szCardNameEx, "Ann"},
                                            {e.szCitizenIDNo, "i1"},
                                            {e.szCompanionCards[5], "6"},
                                            {e.stuCompanions[6].szCardNo, "7"},
                                            {e.stuCompanions[0].szUserID, "u2"},
                                            {e.stuCompanions[1].szName, "Eve"},
                                            {w.szRole, "w1"},
                                            {w.szProjNo, "w2"},
                                            {w.szProjName, "w3"},
                                            {w.szBuilderName, "w4"},
                                            {w.szBuilderID, "w5"},
                                            {w.szBuilderType, "w6"},
                                            {w.szBuilderTypeID, "w7"},
                                            {w.szPictureID, "w8"},
                                            {w.szContractID, "w9"},
                                            {w.szWorkerTypeID, "w10"},
                                            {w.szWorkerTypeName, "w11"},
                                            {e.szSN, "sn"},
                                            {e.szCitizenName, "Ann B"},
                                            {e.szSubUserID, "u3"},
                                            {e.szStudentNum, "s1"},
                                            {e.szQRCode, "q1"},
                                            {e.szCompanyName, "Co"},
                                            {e.szSection, "A"},
                                            {e.szWorkClass, "B"},
                                            {e.szDeviceID, "d1"},
                                            {e.szUserUniqueID, "u4"},
                                            {e.stuVaccineInfo.szVaccineName, "v1"},
                                            {e.stuVaccineInfo.szVaccinateDate[1], "2022"},
                                            {e.stuTravelInfo.szPassingCity[2], "z"},
                                            {e.szTrafficPlate, "K 1"},
                                            {e.szQRCodeEx, "q2"},
                                            {e.szRecordUrl, "/r.dav"},
                                            {e.stuHSJCInfo.szHSJCReportDate, "h1"},
                                            {e.stuAntigenInfo.szAntigenReportDate, "a1"},
                                            {e.szHealthGreenStatus, "green"},
                                            {e.szCitizenIDAddress, "Street"},
                                            {e.szCheckOutType, "o1"},
                                            {e.szCheckOutCause, "o2"},
                                            {e.stuPlaceInfo.szLocationName, "l1"},
                                            {e.stuPlaceInfo.szLocationAddress, "l2"},
                                            {e.stuPlaceInfo.szLocationType, "l3"},
                                            {e.szCallLiftFloor, "7"},
                                            {e.szOperatorID, "o3"},
                                            {e.szBTCardNo, "b1"},
                                            {e.szTransmissionUuid, "t1"},
                                            {ex.szAttendanceMode, "x1"},
                                            {ex.szGPSInfo, "x2"},
                                            {ex.szUUID, "x3"},
                                            {ex.szExternUser[1], ""},
                                            {ex.szExternUser[3], "d"}})
            EXPECT_STREQ(got, expected);
    });
}

TEST(AccessControlEvents, TellWhatADeviceLeavesOut) {
    expectEvent<Access>("AccessControl", 0x204, "{}", [](const Access& e) {
        // A missing Status counts as 1, unlike the other members of this row, which fall back to
        // 0.
        EXPECT_EQ(numbers(e.emDirection, e.bStatus, e.emOpenMethod, e.nNumbers, e.emMask, e.emHatColor),
                  numbers(0, 1, 0, 0, 0, 0));
        // These members use -1 for absent. Card type shows why: 0 is a valid type of its own, so
        // it could not also mean that nothing was sent.
        EXPECT_EQ(numbers(e.emCardType, e.emReadCardState, e.emUserType, e.emFaceCheck, e.nHSJCResult,
                          e.nRemoteQRCodeType, e.nOperationMode),
                  numbers(-1, -1, -1, -1, -1, -1, -1));
        // The nested results stay 0 because their objects are missing altogether, and the three
        // flags stay 0 because no class number, card name or temperature came.
        EXPECT_EQ(numbers(e.emTestItems, e.stuHSJCInfo.nHSJCResult, e.stuAntigenInfo.nAntigenStatus,
                          e.nRedScarfResult, e.bClassNumberEx, e.bCardNameEx, e.bManTemperature),
                  numbers(0, 0, 0, 0, 0, 0, 0));
    });
    // Index appears twice, as 3 among the event's members and as 5 in the text passed separately.
    // The channel must be the 5.
    const std::string door = events(event("AccessControl", R"({"Index": 3})", R"(, "Index": 5)"));
    deliver(door,
            [](const Delivery& got) { EXPECT_EQ(static_cast<const Access*>(got.structure)->nChannelID, 5); });
}

TEST(AccessControlEvents, KnowWhatIsNoNumberOfTheirs) {
    // Method and card type are kept as text because they are pasted into the JSON unquoted, which
    // also allows null. The expected codes stand next to their inputs.
    const struct {
        std::string method;
        int openMethod;
        std::string cardType;
        int card;
        std::string hat;
        // The rows sit at the edges of the tables. Methods 0, 8, 9 and 11 give 1, 10, 11 and 12,
        // so the shift is not constant, and 10, 16 and -1 give 0. Card types 8 and 19 are kept,
        // while 9 and 20 give -1. Hat colours must match in case, so "brown" gives 0, yet
        // "Transparent" gives -1.
        int color, scarf;
    } cases[] = {{"0", 1, "8", 8, "Transparent", -1, 255}, {"8", 10, "9", -1, "Unknown", 0, 7},
                 {"9", 11, "19", 19, "White", 1, 0},       {"10", 0, "-1", -1, "brown", 0, 1},
                 {"11", 12, "20", -1, "", 0, 2},           {"16", 0, "0", 0, "Gray", 7, 3},
                 {"-1", 0, "null", -1, "Black", 4, 4}};
    for (const auto& c : cases) {
        // The second row, for example, becomes Method 8, CardType 9, UserType 6, scarf result 7
        // and hat colour "Unknown". The closing text ends the quoted colour and then the three
        // nested objects.
        const std::string members = R"({"Method": )" + c.method + R"(, "CardType": )" + c.cardType +
                                    R"(, "UserType": 6, "ObjectProperties": {"RedScarfResult": )" +
                                    std::to_string(c.scarf) + R"(, "HatInfo": {"HatColor": ")" + c.hat +
                                    "\"}}}";
        expectEvent<Access>("AccessControl", 0x204, members, [&](const Access& e) {
            // A scarf result is stored one higher, so 7 becomes 8, except 255, which stays as it
            // is. UserType 6 lies just past the 5 accepted in the complete event and must give -1
            // in every row.
            EXPECT_EQ(numbers(e.emOpenMethod, e.emCardType, e.emHatColor, e.nRedScarfResult, e.emUserType),
                      numbers(c.openMethod, c.card, c.color, c.scarf == 255 ? 255 : c.scarf + 1, -1));
        });
    }
}

// Whatever the structure has of the device's text.
template <class Event>
void expectPass(const std::string& name, std::uint32_t code) {
    // Event must have the user and image members checked below without a condition; the other
    // members may be missing from it. The citizen number has 25 digits and there are seven images,
    // so both can exceed what a structure holds.
    const std::string members = R"({
        "CardNo": "c1", "SN": "s1", "UserID": "u1", "UserName": "Ann", "Method": "m1", "Direction": "Entry",
        "CitizenIDNo": "1234567890123456789012345", "ReaderID": "r1", "Type": "t1",
        "ImageInfo": [{"Offset": 1, "Length": 2, "Width": 70000, "Height": 3, "Type": 5}, {"Type": 6}, {}, {}, {},
                      {}, {}]})";
    expectEvent<Event>(name, code, members, [](const Event& e) {
        const AccessPassImage& image = e.stuImageInfo[0];
        // The width is kept in 16 bits, so 70000 comes back as 70000 - 65536 = 4464. The second
        // image has only a Type, yet gives -1, as 6 is not accepted.
        EXPECT_EQ(numbers(image.nOffset, image.nLength, image.nWidth, image.nHeight, image.nType,
                          e.stuImageInfo[1].nType),
                  numbers(1, 2, 4464, 3, 5, -1));
        // The seven images must fill the array whatever its size in this structure. An event with
        // room for more than seven would need more images in the JSON above.
        EXPECT_EQ(e.nImageInfoNum, static_cast<int>(std::size(e.stuImageInfo)));
        EXPECT_STREQ(e.szUserID, "u1");
        EXPECT_STREQ(e.szUserName, "Ann");
        // The condition is settled at compile time for each Event, and the check is dropped for a
        // structure without the member. Renaming a member therefore removes its check without any
        // error.
        if constexpr (requires { e.szCardNo; }) {
            EXPECT_STREQ(e.szCardNo, "c1");
        }
        if constexpr (requires { e.szSN; }) {
            EXPECT_STREQ(e.szSN, "s1");
        }
        // szDirection has no condition of its own: a structure with szMethod must have it too, or
        // the test does not compile. The same holds for szReaderID and szType below.
        if constexpr (requires { e.szMethod; }) {
            EXPECT_STREQ(e.szMethod, "m1");
            EXPECT_STREQ(e.szDirection, "Entry");
        }
        if constexpr (requires { e.szCitizenIDNo; }) {
            // Only the first 19 of the 25 digits fit.
            EXPECT_STREQ(e.szCitizenIDNo, "1234567890123456789");
        }
        if constexpr (requires { e.szReaderID; }) {
            EXPECT_STREQ(e.szReaderID, "r1");
            EXPECT_STREQ(e.szType, "t1");
        }
    });
}

TEST(AccessControlEvents, TellWhoIsNotLetThrough) {
    // The four events share one JSON layout and differ in structure, name and code, so each call
    // has to pair the three correctly.
    expectPass<DEV_EVENT_DURESS_INFO>("Duress", 0x4ef);
    expectPass<DEV_EVENT_MALICIOUS_ACCESS_CONTROL_INFO>("MaliciousAccessControl", 0x4f0);
    expectPass<DEV_EVENT_ACCESS_CONTROL_BLACKLIST_INFO>("AccessControlBlacklist", 0x4f1);
    expectPass<DEV_EVENT_REPEAT_ENTER_INFO>("RepeatEnter", 0x4f2);
}

TEST(AccessControlEvents, TellWhoAsks) {
    using Event = NET_DEV_EVENT_REMOTE_APPROVAL_INFO;
    const std::string members =
        R"({"ApprovalNo": 1, "Type": 0, "Timeout": 2, "CabinList": [3, 4], "AccessorID": "a1",
        "AccessorName": "Ann", "ReviewerID": "r1", "ReviewerName": "Rob"})";
    expectEvent<Event>("RemoteApproval", 0x438, members, [](const Event& e) {
        // nCabinNum is the length of CabinList, and the second cabin shows that the list is copied
        // past its first entry. No images were sent, so their count is 0.
        EXPECT_EQ(numbers(e.nApprovalNo, e.nType, e.nTimeout, e.nCabinNum, e.nCabinList[1], e.nImageNum),
                  numbers(1, 0, 2, 2, 4, 0));
        for (const auto& [got, expected] : {std::pair{e.szAccessorID, "a1"},
                                            {e.szAccessorName, "Ann"},
                                            {e.szReviewerID, "r1"},
                                            {e.szReviewerName, "Rob"}})
            EXPECT_STREQ(got, expected);
    });
    // An absent Type gives -1, which keeps it apart from the valid Type 0 sent above.
    expectEvent<Event>("RemoteApproval", 0x438, "{}", [](const Event& e) { EXPECT_EQ(e.nType, -1); });
}

TEST(AccessControlEvents, TellTheDoorsOfACabinet) {
    using Event = NET_DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO;
    // The empty first entry still counts and takes up a place, so the door with data must be found
    // at index 1.
    expectEvent<Event>("DoorStatusForBox", 0x45a, R"({"DoorStatus": [{}, {"Number": 1, "Status": 2}]})",
                       [](const Event& e) {
                           const BoxDoorStatus& door = e.stuDoorStatus[1];
                           EXPECT_EQ(numbers(e.nDoorStatusNum, door.nNumber, door.nStatus), numbers(2, 1, 2));
                       });
}

TEST(AccessControlEvents, TellWhichUsersChanged) {
    using Event = DEV_EVENT_USER_MANAGER_FOR_QMSDK_INFO;
    // Covers the members this event shares with the others; the second document below is for those
    // that only it has.
    expectPass<Event>("UserManagerForQmSDK", 0x441);
    // The user ID has ten letters, more than the shorter of its two members can hold.
    const std::string members = R"({
        "UserID": "ABCDEFGHIJ", "UseTime": 1, "Authority": 2, "TimeSections": [3, 4], "Type": 5,
        "SpecialDaysSchedule": [6], "ValidFrom": "2026-05-06 07:08:09", "ValidTo": "2027-05-06 07:08:10",
        "Password": "123456", "FaceList": ["f1", "f2"], "CardList": ["c1", "c2", "c3"], "FingerList": ["g1"],
        "DelAllUser": "no", "UserCount": 7, "FingerCount": 8, "FaceCount": 9, "CardCount": 10})";
    expectEvent<Event>("UserManagerForQmSDK", 0x441, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nUserType, e.nUseTime, e.nAuthority, e.nType, e.bDelAllUser),
                  numbers(-1, 1, 2, 5, 1));
        // Each count follows the length of its list, and the value checked is the last one sent.
        EXPECT_EQ(numbers(e.nTimeSectionNum, e.nTimeSections[1], e.nSpecialDaysScheduleNum,
                          e.nSpecialDaysSchedule[0]),
                  numbers(2, 4, 1, 6));
        EXPECT_EQ(numbers(e.stuValidFrom.year, e.stuValidTo.second), numbers(2026, 10));
        // These are the lengths of the lists sent, whereas the next line has the totals the device
        // states itself. The numbers differ, 2 faces listed against a FaceCount of 9, so the two
        // kinds cannot be confused unnoticed.
        EXPECT_EQ(numbers(e.nFaceNum, e.nCardNum, e.nFingerNum), numbers(2, 3, 1));
        EXPECT_EQ(numbers(e.nUserCount, e.nFingerCount, e.nFaceCount, e.nCardCount), numbers(7, 8, 9, 10));
        // The older member keeps the first eight letters of the user ID, and szUserIDEx holds all
        // ten. For the face and card lists the last entry is compared, which shows that the whole
        // list arrived.
        for (const auto& [got, expected] : {std::pair{e.szUserID, "ABCDEFGH"},
                                            {e.szUserIDEx, "ABCDEFGHIJ"},
                                            {e.szPassword, "123456"},
                                            {e.szFaceList[1], "f2"},
                                            {e.szCardList[2], "c3"},
                                            {e.szFingerList[0], "g1"}})
            EXPECT_STREQ(got, expected);
    });
}

} // namespace
