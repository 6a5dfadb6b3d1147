// For diagnostics: records as JSON objects whose members are called like their fields.
//
//     json::Document document;
//     DumpMsgObject(&e.stuObject, document.build());
//     log::trace()("%s", json::write(document.root()).c_str());
//
// A null record gives false, and nothing is written. Lists end at their count and at their array.
#pragma once

#include "utils/json/document.h"

#include <devcodec/event/elevator.h>
#include <devcodec/face_capture.h>
#include <devcodec/request/media_file.h>

namespace devcodec {

bool DumpRect(const Rect* record, json::Builder target);
bool DumpPoint(const Point* record, json::Builder target);
bool DumpPicInfo(const PicInfo* record, json::Builder target);
bool DumpImageBrief(const HumanImageBrief* record, json::Builder target);
bool DumpMsgObject(const KZ_MSG_OBJECT* record, json::Builder target);

bool DumpPersonRecord(const PersonInfoEx* record, json::Builder target);
bool DumpCandidate(const FaceCandidate* record, json::Builder target); // says only that there is one
bool DumpCandidateEx(const FaceCandidateEx* record, json::Builder target);

bool DumpFileRecord(const MediaFilePicture* record, json::Builder target);
bool DumpFileList(const MediaFilePictures* record, json::Builder target);
bool DumpFaceInfoObject(const FaceInfoObject* record, json::Builder target);
bool DumpFaceRecognition(const MediaFileFaceRecognition* record, json::Builder target);
bool DumpMediaFileResult(const MediaFileResult* record, json::Builder target);

bool DumpEventInfoEx(const EventInfoExtension* record, json::Builder target);
bool DumpElevatorEvent(const DEV_EVENT_ELEVATOR_WORK_INFO* record, json::Builder target);
bool DumpElevatorMotionEvent(const DEV_EVENT_ELEVATOR_ALARM_INFO* record, json::Builder target);
bool DumpOpenDoorSchedule(const OpenDoorAbnormalInfo* record, json::Builder target);
bool DumpOpenDoorAbnormalEvent(const DEV_EVENT_DOOR_STATE_DETECTION_INFO* record, json::Builder target);
bool DumpFaceCaptureAngle(const CapturedFace* record, json::Builder target);
bool DumpFaceCaptureEvent(const FaceCaptureEvent* record, json::Builder target);

} // namespace devcodec
