#include "protocol/convert/dump.h"

#include "protocol/convert/members.h"

namespace devcodec {
namespace {

constexpr Both timeTextMs{ParseTimeTextMs, PacketTimeTextMs};

constexpr auto rectangle = [](Writer& io, const Rect& r) {
    io.num("left", r.left);
    io.num("top", r.top);
    io.num("right", r.right);
    io.num("bottom", r.bottom);
};

constexpr auto point = [](Writer& io, const Point& r) {
    io.num("nx", r.nx);
    io.num("ny", r.ny);
};

constexpr auto picInfo = [](Writer& io, const PicInfo& r) {
    io.num("dwOffSet", r.dwOffSet);
    io.num("dwFileLenth", r.dwFileLenth);
    io.num("wWidth", r.wWidth);
    io.num("wHeight", r.wHeight);
    io.num("bIsDetected", r.bIsDetected);
    io.num("byQulityScore", r.byQulityScore);
    io.num("nIndexInData", r.nIndexInData);
    io.object("stuPoint", r.stuPoint, point);
};

constexpr auto imageBrief = [](Writer& io, const HumanImageBrief& r) {
    io.num("nLength", r.nLength);
    io.num("nWidth", r.nWidth);
    io.num("nHeight", r.nHeight);
    io.text("szFilePath", r.szFilePath);
};

constexpr auto msgObject = [](Writer& io, const KZ_MSG_OBJECT& r) {
    io.num("nObjectID", r.nObjectID);
    io.text("szObjectType", r.szObjectType);
    io.num("nConfidence", r.nConfidence);
    io.num("nAction", r.nAction);
    io.object("BoundingBox", r.BoundingBox, rectangle);
    io.object("Center", r.Center, point);
    io.num("nPolygonNum", r.nPolygonNum);
    io.list("Contour", r.Contour, r.nPolygonNum, point);
    io.num("rgbaMainColor", r.rgbaMainColor);
    io.text("szText", r.szText);
    io.text("szObjectSubType", r.szObjectSubType);
    io.num("wColorLogoIndex", r.wColorLogoIndex);
    io.num("wSubBrand", r.wSubBrand);
    io.flag("bPicEnble", r.bPicEnble);
    io.object("stPicInfo", r.stPicInfo, picInfo);
    io.flag("bShotFrame", r.bShotFrame);
    io.flag("bColor", r.bColor);
    io.num("byTimeType", r.byTimeType);
    io.as("stuCurrentTime", r.stuCurrentTime, timeTextMs);
    io.as("stuStartTime", r.stuStartTime, timeTextMs);
    io.as("stuEndTime", r.stuEndTime, timeTextMs);
    io.object("stuOriginalBoundingBox", r.stuOriginalBoundingBox, rectangle);
    io.object("stuSignBoundingBox", r.stuSignBoundingBox, rectangle);
    io.num("dwCurrentSequence", r.dwCurrentSequence);
    io.num("dwBeginSequence", r.dwBeginSequence);
    io.num("dwEndSequence", r.dwEndSequence);
    io.num("nEndFileOffset", unaligned(r, &KZ_MSG_OBJECT::nEndFileOffset));
    io.nums("byColorSimilar", r.byColorSimilar);
    io.nums("byUpperBodyColorSimilar", r.byUpperBodyColorSimilar);
    io.nums("byLowerBodyColorSimilar", r.byLowerBodyColorSimilar);
    io.num("nRelativeID", r.nRelativeID);
    io.num("wBrandYear", r.wBrandYear);
};

constexpr auto person = [](Writer& io, const PersonInfoEx& r) {
    io.text("szPersonName", r.szPersonName);
    io.num("wYear", r.wYear);
    io.num("byMonth", r.byMonth);
    io.num("byDay", r.byDay);
    io.num("bImportantRank", r.bImportantRank);
    io.num("bySex", r.bySex);
    io.text("szID", r.szID);
    io.num("wFacePicNum", r.wFacePicNum);
    io.num("byType", r.byType);
    io.num("byIDType", r.byIDType);
    io.num("byGlasses", r.byGlasses);
    io.num("byAge", r.byAge);
    io.text("szProvince", r.szProvince);
    io.text("szCity", r.szCity);
    io.text("szUID", r.szUID);
    io.text("szCountry", r.szCountry);
    io.num("byIsCustomType", r.byIsCustomType);
    io.text("szCustomType", r.szCustomType);
    io.text("szComment", r.szComment);
    io.text("szGroupID", r.szGroupID);
    io.text("szUUID", r.szUUID);
    io.num("emEmotion", r.emEmotion);
    io.num("emEye", r.emEye);
    io.num("emMouth", r.emMouth);
    io.num("emMask", r.emMask);
    io.num("emBeard", r.emBeard);
    io.num("nAttractive", r.nAttractive);
};

constexpr auto candidate = [](Writer& io, const FaceCandidate&) { io.json["stPersonInfo"] = json::Value(); };

constexpr auto candidateEx = [](Writer& io, const FaceCandidateEx& r) {
    io.object("stPersonInfo", r.stPersonInfo, person);
    io.num("bySimilarity", r.bySimilarity);
    io.num("byRange", r.byRange);
    io.as("stTime", r.stTime, timeText);
    io.text("szAddress", r.szAddress);
    io.num("nChannelID", r.nChannelID);
};

constexpr auto picture = [](Writer& io, const MediaFilePicture& r) {
    io.num("dwFileLenth", r.dwFileLenth);
    io.text("szFilePath", r.szFilePath);
};

constexpr auto pictures = [](Writer& io, const MediaFilePictures& r) {
    io.num("nFileCount", r.nFileCount);
    io.list("stFiles", r.stFiles, r.nFileCount, picture);
};

constexpr auto faceInfo = [](Writer& io, const FaceInfoObject& r) {
    io.object("stuImageInfo", r.stuImageInfo, imageBrief);
    io.num("emSex", r.emSex);
    io.num("nAge", r.nAge);
    io.num("emEmotion", r.emEmotion);
    io.num("emEye", r.emEye);
    io.num("emMouth", r.emMouth);
    io.num("emMask", r.emMask);
    io.num("emBeard", r.emBeard);
    io.num("nAttractive", r.nAttractive);
};

constexpr auto faceRecognition = [](Writer& io, const MediaFileFaceRecognition& r) {
    io.flag("bGlobalScenePic", r.bGlobalScenePic);
    io.object("stGlobalScenePic", r.stGlobalScenePic, picture);
    io.object("stObjectPic", r.stObjectPic, picture);
    io.object("stuObject", r.stuObject, msgObject);
    io.num("nCandidateNum", r.nCandidateNum);
    io.object("stuFaceInfoObject", r.stuFaceInfoObject, faceInfo);
    io.flag("bUseCandidatesEx", r.bUseCandidatesEx);
    io.list("stuCandidates", r.stuCandidates, r.nCandidateNum, candidate);
    io.list("stuCandidatesPic", r.stuCandidatesPic, r.nCandidateNum, pictures);
    io.list("stuCandidatesEx", r.stuCandidatesEx, r.nCandidateNum, candidateEx);
    io.as("stTime", r.stTime, timeText);
    io.text("szAddress", r.szAddress);
    io.num("nChannelId", r.nChannelId);
    io.object("stuFaceCenter", r.stuFaceCenter, point);
    io.flag("bRealUTC", r.bRealUTC);
    io.num("nRecNo", r.nRecNo);
    io.as("stuStartTimeRealUTC", r.stuStartTimeRealUTC, timeText);
    io.as("stuEndTimeRealUTC", r.stuEndTimeRealUTC, timeText);
};

constexpr auto mediaFiles = [](Writer& io, const MediaFileResult& r) {
    io.num("nRetNum", r.nRetNum);
    io.list("pstuMediaFileInfo", callers(r.pstuMediaFileInfo, r.nRetNum), r.nRetNum, faceRecognition);
};

constexpr auto extension = [](Writer& io, const EventInfoExtension& r) {
    io.num("bRealUTC", r.bRealUTC);
    io.as("stuRealUTC", r.stuRealUTC, timeTextMs);
    io.num("bIsEventsTypeValid", r.bIsEventsTypeValid);
    io.num("szEventsType", r.szEventsType);
};

constexpr auto elevatorWork = [](Writer& io, const DEV_EVENT_ELEVATOR_WORK_INFO& r) {
    io.num("nChannelID", r.nChannelID);
    io.num("nAction", r.nAction);
    io.as("stuUTC", r.stuUTC, timeTextMs);
    io.num("nCurrentNumber", r.nCurrentNumber);
    io.num("dbPTS", unaligned(r, &DEV_EVENT_ELEVATOR_WORK_INFO::dbPTS));
    io.text("szElevatorFloor", r.szElevatorFloor);
    io.num("nElevatorWorkState", r.nElevatorWorkState);
    io.num("nElevatorWorkSpeed", r.nElevatorWorkSpeed);
    io.num("bIsCheckFloor", r.bIsCheckFloor);
    io.num("nDoorState", r.nDoorState);
    io.text("szTemperatureUnit", r.szTemperatureUnit);
    io.text("szBrightness", r.szBrightness);
    io.num("fTemperature", r.fTemperature);
    io.object("stuEventInfoEx", r.stuExtension, extension);
};

constexpr auto elevatorAlarm = [](Writer& io, const DEV_EVENT_ELEVATOR_ALARM_INFO& r) {
    using Alarm = DEV_EVENT_ELEVATOR_ALARM_INFO;
    io.num("nChannelID", r.nChannelID);
    io.num("nAction", r.nAction);
    io.as("stuUTC", r.stuUTC, timeTextMs);
    io.num("nEventID", r.nEventID);
    io.text("szName", r.szName);
    io.text("szAlarmType", r.szAlarmType);
    io.num("dbPTS", unaligned(r, &Alarm::dbPTS));
    io.num("dbMaxAccel", unaligned(r, &Alarm::dbMaxAccel));
    io.num("dbMaxSpeed", unaligned(r, &Alarm::dbMaxSpeed));
    io.num("dbSpeed", unaligned(r, &Alarm::dbSpeed));
    io.num("dbAccel", unaligned(r, &Alarm::dbAccel));
    io.text("szUnderFloor", r.szUnderFloor);
    io.text("szUpFloor", r.szUpFloor);
    io.num("nCurrentTemperature", r.nCurrentTemperature);
    io.num("nPresetID", r.nPresetID);
    io.object("stuEventInfoEx", r.stuExtension, extension);
};

constexpr auto openDoor = [](Writer& io, const OpenDoorAbnormalInfo& r) {
    io.as("stuODTimeSection", r.stuODTimeSection, weekSchedule);
    io.num("nLongTime", r.nLongTime);
};

constexpr auto doorState = [](Writer& io, const DEV_EVENT_DOOR_STATE_DETECTION_INFO& r) {
    io.num("nChannelID", r.nChannelID);
    io.num("nAction", r.nAction);
    io.as("stuUTC", r.stuUTC, timeTextMs);
    io.num("dbPTS", unaligned(r, &DEV_EVENT_DOOR_STATE_DETECTION_INFO::dbPTS));
    io.object("stuOpenDoorAbnormal", r.stuOpenDoorAbnormal, openDoor);
};

constexpr auto capturedFace = [](Writer& io, const CapturedFace& r) {
    io.inside("stuFaceCaptureAngle", [&r](Writer& angle) {
        angle.num("nPitch", r.stuFaceCaptureAngle.nPitch);
        angle.num("nYaw", r.stuFaceCaptureAngle.nYaw);
        angle.num("nRoll", r.stuFaceCaptureAngle.nRoll);
    });
    io.list("stuAngelRange", r.stuAngelRange, 3, [](Writer& range, const FaceAngleRange& angle) {
        range.num("nMin", angle.nMin);
        range.num("nMax", angle.nMax);
    });
};

constexpr auto faceCapture = [](Writer& io, const FaceCaptureEvent& r) {
    io.num("dwSize", r.dwSize);
    io.num("nChannelID", r.nChannelID);
    io.num("PTS", unaligned(r, &FaceCaptureEvent::PTS));
    io.as("UTC", r.UTC, timeTextMs);
    io.num("nEventID", r.nEventID);
    io.num("nEventAction", r.nEventAction);
    io.num("nFaceCount", r.nFaceCount);
    io.num("nPresetID", r.nPresetID);
    io.list("stuFaces", r.stuFaces, r.nFaceCount, capturedFace);
    io.object("stuEventInfoEx", r.stuEventInfoEx, extension);
};

template <class Record, class Members>
bool dump(const Record* record, json::Builder target, const Members& members) {
    if (!record) return false;
    Writer io(target);
    members(io, *record);
    return true;
}

} // namespace

bool DumpRect(const Rect* r, json::Builder target) { return dump(r, target, rectangle); }
bool DumpPoint(const Point* r, json::Builder target) { return dump(r, target, point); }
bool DumpPicInfo(const PicInfo* r, json::Builder target) { return dump(r, target, picInfo); }
bool DumpImageBrief(const HumanImageBrief* r, json::Builder target) { return dump(r, target, imageBrief); }
bool DumpMsgObject(const KZ_MSG_OBJECT* r, json::Builder target) { return dump(r, target, msgObject); }

bool DumpPersonRecord(const PersonInfoEx* r, json::Builder target) { return dump(r, target, person); }
bool DumpCandidate(const FaceCandidate* r, json::Builder target) { return dump(r, target, candidate); }
bool DumpCandidateEx(const FaceCandidateEx* r, json::Builder target) { return dump(r, target, candidateEx); }

bool DumpFileRecord(const MediaFilePicture* r, json::Builder target) { return dump(r, target, picture); }
bool DumpFileList(const MediaFilePictures* r, json::Builder target) { return dump(r, target, pictures); }
bool DumpFaceInfoObject(const FaceInfoObject* r, json::Builder target) { return dump(r, target, faceInfo); }
bool DumpFaceRecognition(const MediaFileFaceRecognition* r, json::Builder target) {
    return dump(r, target, faceRecognition);
}
bool DumpMediaFileResult(const MediaFileResult* r, json::Builder target) {
    return dump(r, target, mediaFiles);
}

bool DumpEventInfoEx(const EventInfoExtension* r, json::Builder target) { return dump(r, target, extension); }
bool DumpElevatorEvent(const DEV_EVENT_ELEVATOR_WORK_INFO* r, json::Builder target) {
    return dump(r, target, elevatorWork);
}
bool DumpElevatorMotionEvent(const DEV_EVENT_ELEVATOR_ALARM_INFO* r, json::Builder target) {
    return dump(r, target, elevatorAlarm);
}
bool DumpOpenDoorSchedule(const OpenDoorAbnormalInfo* r, json::Builder target) {
    return dump(r, target, openDoor);
}
bool DumpOpenDoorAbnormalEvent(const DEV_EVENT_DOOR_STATE_DETECTION_INFO* r, json::Builder target) {
    return dump(r, target, doorState);
}
bool DumpFaceCaptureAngle(const CapturedFace* r, json::Builder target) {
    return dump(r, target, capturedFace);
}
bool DumpFaceCaptureEvent(const FaceCaptureEvent* r, json::Builder target) {
    return dump(r, target, faceCapture);
}

} // namespace devcodec
