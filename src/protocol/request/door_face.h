// Opens a door for somebody whose face or QR code was recognised elsewhere, and tells the access controller
// what it may show, say and keep of them.
#pragma once

#include "protocol/request/request.h"

#include <devcodec/common.h>

#include <optional>
#include <string>
#include <vector>

namespace devcodec {

struct FaceEducationInfo {
    std::int32_t infoType = 0;
    std::int32_t studentSeatNumber = 0;
    std::string infoContent;
    std::int32_t voiceType = 0; // 0: not sent
};

struct FaceEpidemicArea {
    std::string address;
    DateTime time = {};
};
struct FaceHealthCode {
    std::string citizenID;
    std::string citizenName;
    std::string permanentAddr;
    std::string currentAddr;
    std::uint32_t status = 0; // 1 Red, 2 Green, 3 Yellow, 4 Invalid, 5 Grey, 6 Orange, 7 Purple
    std::string phoneNumber;
    std::string abnormalCodeReason;
    DateTime queryTime = {};
    std::vector<FaceEpidemicArea> epidemicAreas;
};

struct FaceIDCard {
    std::uint32_t type = 0; // one more than the device's number; 0: nothing of the card is sent
    std::string citizenName;
    std::int32_t sex = 0; // 3 is the device's 9
    std::int32_t argFS = 0;
    DateTime birthDay = {};
    std::string address;
    std::string citizenID;
    std::string authority;
    DateTime beginValidTime = {};
    DateTime endValidTime = {};
    std::int32_t eventGroupID = 0;
};

struct FaceBusStation {
    std::string busNumber;
    std::string parkPosition;
    std::int32_t alcoholState = 0;
    std::int32_t repairState = 0;
    std::int32_t oilState = 0;
    std::int32_t washState = 0;
    std::int32_t cashState = 0;
    std::int32_t scheduleState = 0;
};

struct FaceWorker {
    std::string sex;
    std::string role;
    std::string projNo;
    std::string projName;
    std::string builderName;
    std::string builderID;
    std::string builderType;
    std::string builderTypeID;
    std::string pictureID;
    std::string contractID;
    std::string workerTypeID;
    std::string workerTypeName;
    bool personStatus = false;
};

struct FaceNucleicAcidTest {
    std::string reportDate;
    std::int32_t expiresIn = 0;
    std::int32_t result = 0;
    std::string institution;
};

struct FaceVaccine {
    std::int32_t vaccinateFlag = 0;
    std::string name;
    std::vector<std::string> dates;
    std::uint32_t intensifyFlag = 0; // 1 or 2, one more than the device's number; others aren't sent
};

struct FaceTravel {
    std::uint32_t codeColor = 0; // 1 Red, 2 Green, 3 Yellow, 4 Orange
    std::vector<std::string> passingCities;
};

struct FaceVisitor {
    std::string name;
    std::string tel;
    std::string startTime;
    std::string endTime;
    std::string accessFor;
    std::string citizenID;
    std::string respondentName;
    std::string respondentTel;
    std::string respondentCompany;
    std::string respondentSection;
};

struct FaceAntigenTest {
    std::int32_t status = 0;
    std::string reportDate;
    std::int32_t expiresIn = 0;
};
// What newer controllers take besides.
struct FaceExtension {
    std::int32_t medicalVoiceType = 0;
    FaceAntigenTest antigen;
    std::string ttsMessage;
    std::uint32_t checkLocal = 0;
    std::string transmissionUuid; // the texts from here on aren't sent when they are empty
    std::string uniqueID;
    std::string promptInfo;
    std::string voiceMessage;
};

struct CReqOpenDoorFace : Request<"accessControl.openDoorFace", resultRequired> {
    bool newProtocol = false;  // the device knows all of an identity card
    std::int32_t status = 0;   // -1 makes no request
    std::int32_t userType = 0; // -1 makes no request
    std::string userID;
    std::string userName;
    std::string name;
    std::uint32_t matchRate = 0;
    std::uint32_t openDoorType = 0; // 1 RemoteFace, 2 RemoteQRCode
    DateTime activationTime = {};
    DateTime expiryTime = {};
    std::int32_t score = 0;
    std::string companyName;
    std::string companionName;
    std::string companionCompany;
    std::string permissibleArea;
    std::string section;
    std::string roomNo;
    std::int32_t remoteQRCodeType = 0;
    std::string libImage; // pictures, as they are in their files
    std::string snapImage;

    std::optional<FaceEducationInfo> education;
    std::optional<FaceHealthCode> healthCode;
    std::optional<FaceIDCard> idCard;
    std::optional<FaceBusStation> busStation;
    std::optional<FaceWorker> worker;
    std::optional<FaceNucleicAcidTest> nucleicAcidTest;
    std::optional<FaceVaccine> vaccine;
    std::optional<FaceTravel> travel;
    std::optional<FaceVisitor> visitor;
    std::optional<FaceExtension> extension;

    bool sendable() const override { return status != -1 && userType != -1; }
    void write(json::Builder params) const override;
};

} // namespace devcodec
