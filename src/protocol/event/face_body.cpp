// Persons who were seen with face and body, and the features that were drawn from faces.

#include "protocol/convert/candidate.h"
#include "protocol/convert/human.h"
#include "protocol/convert/listed_object.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/face_body.h>

#include <algorithm>

namespace devcodec {

namespace {

template <class Event>
void fillPerson(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nObjectID = data["ObjectID"];
    ParseFaceBodyFaceAttributes(data["FaceAttributes"], e.stuFaceAttributes);
    ParseFaceBodyHumanAttributes(data["HumanAttributes"], e.stuHumanAttributes);
    ParseImageInfoWithPath(data["BodyImage"], e.stuBodyImage);
    ParseImageInfoWithPath(data["FaceImage"], e.stuFaceImage);
    ParseImageInfoWithPath(data["SceneImage"], e.stuSceneImage);
    ParseFaceBodyObject(data["FaceObject"], e.stuFaceObject);
    ParseFaceBodyObject(data["HumanObject"], e.stuHumanObject);
    if constexpr (requires { e.stuCandidates; })
        e.nCandidateNum = readList<ParseFaceCandidateEx>(data["Candidates"], ctx.heap, e.stuCandidates);
}

void readFeature(json::Value item, FaceFeatureInfo& r) noexcept {
    constexpr std::int32_t cannotTell = 999;
    item["FeatureVersion"].text(r.szFeatureVersion);
    r.emFeatureErrCode = GetJsonIntInRange(item["FeatureErrCode"], 0, 25, 1);
    r.nOffset = item["FeatureVector"]["Offset"];
    r.nLength = item["FeatureVector"]["Length"];
    const json::Value face = item["FaceAttributes"], angle = face["Angle"];
    std::ranges::fill(r.nAngle, cannotTell);
    if (angle.present()) ReadIntArray3(angle, r.nAngle);
    r.nFaceQuality = face["FaceQuality"];
    r.nFaceAlignScore = numberOr(face["FaceAlignScore"], -1);
}

void fillFeatures(EventContext& ctx, json::Value data, DEV_EVENT_FEATURE_ABSTRACT_INFO& e) {
    readUsual(ctx, data, e);
    e.nFeatureVectorNum = readList<readFeature>(data["FeatureVectorList"], ctx.heap, e.stuFeatureVectors);
}

const EventRow rows[] = {
    event<fillPerson<DEV_EVENT_FACE_BODY_DETECT_INFO>>("FaceBodyDetect"),
    event<fillPerson<DEV_EVENT_FACE_BODY_ANALYSE_INFO>>("FaceBodyAnalyse"),
};
const EventRow taskRows[] = {event<fillFeatures>("FeatureAbstract")};

} // namespace

extern const EventFamily faceBody = {rows};
extern const EventFamily faceBodyTasks = {taskRows};

} // namespace devcodec
