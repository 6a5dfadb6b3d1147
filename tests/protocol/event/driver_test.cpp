#include "protocol/event/events.h"

#include <devcodec/event/driver.h>

using namespace devcodec::test;

namespace {

template <class Event>
void expectDriver(const std::string& name, std::uint32_t code) {
    expectEvent<Event>(name, code, R"({"DriverID": "d1", "GPS": {"Mileage": 7}})", [](const Event& e) {
        EXPECT_STREQ(e.szDriverID, "d1");
        EXPECT_EQ(e.stuGPS.nMileage, 7);
    });
    expectEvent<Event>(name, code, R"({"DriverID": 1})", [](const Event& e) {
        EXPECT_STREQ(e.szDriverID, "");
        EXPECT_EQ(e.stuGPS.emAntennasStatus, 2); // unknown
    });
}

TEST(DriverEvents, TellWhoDrivesAndWhere) {
    expectDriver<DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO>("TiredPhysiological", 0x207);
    expectDriver<DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO>("TrafficDriverLowerHead", 0x20a);
    expectDriver<DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO>("TrafficDriverLookAround", 0x20b);
    expectDriver<DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO>("TrafficDriverLeavePost", 0x20c);
    expectDriver<DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO>("TrafficDriverYawn", 0x210);
    expectDriver<DEV_EVENT_TRAFFIC_DRIVER_ABNORMAL_INFO>("TrafficDriverAbnormal", 0x26c);
    expectDriver<DEV_EVENT_INFRARED_BLOCK_INFO>("InfraredBlock", 0x275);
    expectDriver<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>("TrafficDriverNobelt", 0x400);

    using Identified = DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO;
    expectEvent<Identified>("TrafficDriverIdentified", 0x43b,
                            R"({"DriverID": "a driver's name of 33 characters", "GPS": {"Mileage": 7}})",
                            [](const Identified& e) {
                                EXPECT_STREQ(e.szDriverID, "a driver's name of 33 character");
                                EXPECT_EQ(e.stuGPS.nMileage, 7);
                            });
    using Change = DEV_EVENT_TRAFFIC_DRIVER_CHANGE_INFO;
    expectEvent<Change>("TrafficDriverChange", 0x26d, R"({"PrevDriverID": "d1", "CurDriverID": "d2"})",
                        [](const Change& e) {
                            EXPECT_STREQ(e.szPrevDriverID, "d1");
                            EXPECT_STREQ(e.szCurDriverID, "d2");
                            EXPECT_EQ(e.stuGPS.emAntennasStatus, 2);
                        });
}

TEST(DriverEvents, KnowWhatTheHandsDo) {
    using Event = DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO;
    const std::string members = R"({
        "Class": "Traffic", "HandsOffState": 1, "AlarmFlag": 2, "ReportFlag": 3, "PhoneAlarmFlag": 4,
        "PhoneReportFlag": 5, "NobeltFlag": 6, "NobeltReportFlag": 7, "PhoneLocalFlag": 8,
        "Image": {"Offset": 9, "IndexInData": 10}, "ImageOther": [{"Offset": 11}, {"Offset": 12}],
        "GPS": {"Mileage": 13}})";
    expectEvent<Event>("HandsOffSteeringWheelDetection", 0x343, members, [](const Event& e) {
        EXPECT_STREQ(e.szClass, "Traffic");
        EXPECT_EQ(numbers(e.nHandsOffState, e.nAlarmFlag, e.nReportFlag, e.nPhoneAlarmFlag,
                          e.nPhoneReportFlag, e.nNobeltFlag, e.nNobeltReportFlag, e.nPhoneLocalFlag),
                  numbers(1, 2, 3, 4, 5, 6, 7, 8));
        EXPECT_EQ(numbers(e.stuImage.nOffset, e.stuImage.nIndexInData), numbers(9, 10));
        EXPECT_EQ(numbers(e.nOtherImageNum, e.stuOtherImages[1].nOffset, e.stuOtherImages[1].nIndexInData),
                  numbers(2, 12, -1));
        EXPECT_EQ(e.pstuGPS->nMileage, 13);
    });
    expectEvent<Event>("HandsOffSteeringWheelDetection", 0x343, "{}", [](const Event& e) {
        EXPECT_EQ(numbers(e.stuImage.nIndexInData, e.nOtherImageNum), numbers(-1, 0));
        EXPECT_EQ(e.pstuGPS->emAntennasStatus, 0); // there for every event, and empty then
    });
}

TEST(DriverEvents, KnowWhatDoesNotBelongTogether) {
    const std::string members = R"({
        "DriverInfo": {"FaceID": "f1", "Organization": "o1"}, "CardInfo": {"CardID": "c2", "Organization": "o2"},
        "VehicleInfo": {"Organization": "o3"}, "GPS": {"Mileage": 7}})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(e.stuGPS.nMileage, 7);
        if constexpr (requires { e.stuDriverInfo; }) {
            EXPECT_STREQ(e.stuDriverInfo.szFaceID, "f1");
            EXPECT_STREQ(e.stuDriverInfo.szOrganization, "o1");
        }
        if constexpr (requires { e.stuCardInfo; }) {
            EXPECT_STREQ(e.stuCardInfo.szCardID, "c2");
            EXPECT_STREQ(e.stuCardInfo.szOrganization, "o2");
        }
        if constexpr (requires { e.stuVehicleInfo; }) {
            EXPECT_STREQ(e.stuVehicleInfo.szOrganization, "o3");
        }
    };
    expectEvent<NET_DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO>("DriverMismatchCertificate", 0x448, members,
                                                                look);
    expectEvent<NET_DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO>("DriverMismatchVehicle", 0x449, members, look);
    expectEvent<NET_DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO>("CertificateMismatchVehicle", 0x44a, members,
                                                                 look);
}

} // namespace
