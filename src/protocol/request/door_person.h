// What an access controller is told about the person in front of it, and what it shall take from them: cards,
// fingerprints, payments and appointments.
//
// object is the door, made with CReqAccessControlInstance.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/request/request.h"

#include <string>

namespace devcodec {

// What became of a payment at a terminal.
struct CReqAccessControlConsumeResult : Request<"accessControl.consumeResult"> {
    std::string userID;
    std::int32_t remainAmount = 0;
    bool consumed = false;
    std::int32_t errorCode = 0;
    std::uint32_t consumptionAmount = 0;
    bool excessConsumption = false;
    std::int32_t remainingTimes = 0;
    std::string transactionSerialNumber;
    std::string displayText;

    void write(json::Builder params) const override {
        const Writer io(params);
        io.text("UserID", userID);
        io.num("RemainAmount", remainAmount);
        io.flag("ConsumeFlag", consumed);
        io.num("ErrorCode", errorCode);
        io.num("ConsumptionAmount", consumptionAmount);
        io.flag("ExcessConsumption", excessConsumption);
        io.num("RemainingTimes", remainingTimes);
        io.text("TransactionSerialNumber", transactionSerialNumber);
        io.text("PlatDisplayText", displayText);
    }
};

struct CReqAccessControlIssueAuthority : Request<"accessControl.authorityIssued"> {
    std::string roomNo;
    std::string citizenID;
    std::int32_t authorityType = 0; // 0: not sent

    void write(json::Builder params) const override {
        const Writer io(params);
        io.text("RoomNo", roomNo);
        io.text("CitizenID", citizenID);
        io.num("AuthorityType", authorityType, Absent{0});
    }
};

struct CReqAccessControlCaptureNewCard : Request<"accessControl.captureNewCard"> {
    std::uint32_t allowTime = 0;

    void write(json::Builder params) const override { params["allowTime"] = allowTime; }
};

struct CReqAccessControlCaptureCmd : Request<"accessControl.captureCmd"> {
    std::int32_t type = 0; // 0: not sent
    std::string userID;

    void write(json::Builder params) const override {
        const Writer io(params);
        io.text("UserID", userID);
        io.num("type", type, Absent{0});
    }
};

struct CReqCaptureFingerPrint : Request<"accessControl.captureFingerprint", resultRequired> {
    std::string readerID;
    std::string userID;

    void write(json::Builder params) const override {
        params["info"]["ReaderID"].text(readerID);
        params["info"]["UserID"].text(userID);
    }
};

struct CReqAccessControlReturnAppointmentInfo : Request<"accessControl.returnAppointmentInfo"> {
    std::int32_t result = 0; // one more than the device's number
    std::string citizenID;
    std::string name;
    std::string intervieweeName;
    std::uint32_t uniqueID = 0;
    std::string visitReason;

    void write(json::Builder params) const override {
        const Writer io(params);
        io.as("Result", result, oneMore);
        io.text("CitizenID", citizenID);
        io.text("Name", name);
        io.text("IntervieweeName", intervieweeName);
        io.num("UniqueID", uniqueID);
        io.text("VisitReason", visitReason, Empty::left);
    }
};

// What became of an identity that somebody typed in.
struct CReqAccessControlInputResult : Request<"accessControl.inputResult"> {
    std::uint32_t result = 0;
    std::string citizenID;
    std::uint32_t showColor = 0; // one more than the device's number; 0: not sent
    std::uint32_t dataType = 0;

    void write(json::Builder params) const override {
        const Writer io(params);
        io.num("Result", result);
        io.text("CitizenID", citizenID);
        io.as({"SpecShowColor", showColor}, showColor, oneMore);
        io.num("DataType", dataType);
    }
};

} // namespace devcodec
