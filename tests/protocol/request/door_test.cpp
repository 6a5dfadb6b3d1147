#include "protocol/request/card.h"
#include "protocol/request/door.h"
#include "protocol/request/door_person.h"
#include "protocol/request/password_reset.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(Door, IsAnObjectOfTheController) {
    CReqAccessControlInstance instance;
    instance.channel = 2;
    expectParams(instance, "accessControl.factory.instance", R"({"Channel": 2})");
    EXPECT_NE(instance.Deserialize(R"({"result": 0})"), 0u);
    EXPECT_EQ(instance.Deserialize(R"({"result": 17})"), 0u);
    EXPECT_EQ(instance.object, 17u);
}

TEST(Door, IsOpened) {
    CReqAccessControlOpenDoor open;
    open.direction = 3;
    expectParams(open, "accessControl.openDoor",
                 R"({"DoorIndex": 0, "UserID": "", "Type": "", "ShortNumber": "", "OperatorID": ""})");
    open.userID = "7";
    open.type = 3;
    open.direction = 2;
    open.remoteCheckCode = 0;
    expectParams(open,
                 R"({"DoorIndex": 0, "UserID": "7", "Type": "Card", "Direction": 2, "RemoteCheckCode": 0,
                           "ShortNumber": "", "OperatorID": ""})");
    EXPECT_NE(open.Deserialize(R"({"params": {}})"), 0u);
    EXPECT_EQ(open.Deserialize(R"({"result": true})"), 0u);
}

TEST(Door, TellsItsStatus) {
    CReqAccessControlGetDoorStatus door;
    answer(door, R"({"Info": {"status": "closealways", "DoorAlwaysStatus": "OpenAlways"}})");
    EXPECT_EQ(door.status.emStatus, 4u);
    EXPECT_EQ(door.status.emAlwaysStatus, 2u);
    answer(door, R"({"Info": {}})");
    EXPECT_EQ(door.status.emStatus, 0u);

    CReqGetASGState gate;
    answer(gate,
           R"({"InfraredStateMask": [1, 2, 3, 4, 5, 6, 7], "DoorWingState": 3, "CanState": 2, "EnterNum": 8,
                     "LeaveNum": 9, "BatteryState": 0, "MotorExceptionNum": 10, "MotorRotationNum": 11})");
    const TurnstileState& state = gate.state;
    EXPECT_EQ(state.nInfraredStateNum, 6);
    EXPECT_THAT(state.nInfraredStateMask, ElementsAre(1, 2, 3, 4, 5, 6));
    EXPECT_EQ(state.emDoorWingState, 3u);
    EXPECT_EQ(state.emBatteryState, 1u);
    EXPECT_THAT((std::vector{state.emCanState, state.nEnterNum, state.nLeaveNum}), ElementsAre(-1, 8, 9));
    EXPECT_EQ(state.nMotorRotationNum, 11u);
}

TEST(Door, PasswordsAndModes) {
    CReqAccessControlResetPassword reset;
    EXPECT_EQ(reset.Serialize(), "");
    reset.type = 2;
    reset.user = "guard";
    reset.newPassword = "new";
    expectParams(reset, "accessControl.resetPassword",
                 R"({"user": "guard", "newPassword": "new", "type": "Alarm"})");

    CReqAccessControlSetDoorWorkMode mode;
    expectParams(mode, "accessControl.setDoorWorkMode", "null");
    mode.mode = 4;
    expectParams(mode, R"({"mode": "OpenDoorContinue"})");

    ReqAccessCTLManagerSetQRDecodeInfo qr;
    qr.key = "k";
    expectParams(qr, "accessControlManager.setQRCodeDecodeInfo", R"({"cipher": "", "key": "k"})");
    qr.cipher = 1;
    expectParams(qr, R"({"cipher": "AES-256", "key": "k"})");

    CReqGetContactForResetPasswd get;
    answer(get, R"({"mode": 1, "contact": "guard@example.org"})");
    expectRefused(get, "{}"); // set again, it would delete the contact
    CReqSetContactForResetPasswd set;
    set.contact = get.contact;
    expectParams(set, "PasswdFind.setContact", R"({"mode": 1, "contact": "guard@example.org"})");
}

TEST(Door, Lifts) {
    CReqAccessControlCallLift call;
    call.srcFloor = "1";
    call.floors = {"3", "4"};
    call.action = -1;
    expectParams(call, "accessControl.callLift", R"({"SrcFloor": "1", "DestFloor": "", "CallLiftCmd": 0,
                           "MultiFloor": [{"Floors": "3"}, {"Floors": "4"}]})");

    CReqAccessControlCallLiftEx callEx;
    callEx.userID = "7";
    callEx.lifts = {2, 5};
    expectParams(callEx, "accessControl.callLiftEx",
                 R"({"SrcFloor": "", "DestFloor": "", "CallLiftCmd": 0, "CallLiftAction": 0, "UserID": "7",
                             "CallLiftNo": [2, 5], "LiftCaller": 0})");
}

TEST(Door, PeopleInFrontOfIt) {
    CReqAccessControlConsumeResult consume;
    consume.userID = "7";
    consume.consumed = true;
    consume.consumptionAmount = UINT32_MAX;
    expectParams(consume, "accessControl.consumeResult",
                 R"({"UserID": "7", "RemainAmount": 0, "ConsumeFlag": true, "ErrorCode": 0,
        "ConsumptionAmount": 4294967295, "ExcessConsumption": false, "RemainingTimes": 0,
        "TransactionSerialNumber": "", "PlatDisplayText": ""})");

    CReqAccessControlReturnAppointmentInfo appointment;
    expectParams(appointment, "accessControl.returnAppointmentInfo",
                 R"({"Result": -1, "CitizenID": "", "Name": "", "IntervieweeName": "", "UniqueID": 0})");

    CReqAccessControlInputResult input;
    expectParams(input, "accessControl.inputResult", R"({"Result": 0, "CitizenID": "", "DataType": 0})");
    input.showColor = 3;
    expectParams(input, R"({"Result": 0, "CitizenID": "", "SpecShowColor": 2, "DataType": 0})");

    CReqAccessControlCaptureCmd capture;
    capture.userID = "7";
    expectParams(capture, "accessControl.captureCmd", R"({"UserID": "7"})");
}

} // namespace
