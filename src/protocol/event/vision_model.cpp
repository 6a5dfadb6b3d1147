// What models find in a picture: things that they have learnt, or that were described to them in words.

#include "protocol/convert/listed_object.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/vision_model.h>

namespace devcodec {

namespace {

void fillAnything(EventContext& ctx, json::Value data, DEV_EVENT_ANYTHING_DETECT_INFO& e) {
    readGrouped(ctx, data, e);
    e.pstuObjects = makeList<ParseAnythingObject>(data["Objects"], ctx.heap, e.nObjectNum);
}

// What the models that know words share.
template <class Event>
void readModel(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    data["AlgId"].text(e.szAlgId);
    data["AlgName"].text(e.szAlgName);
    ParseShortRect(data["OriginalBoundingBox"], e.stuOriginalBoundingBox);
}

void readFeatures(json::Value vector, NET_FEATURE_VECTOR_INFO& r) noexcept {
    r.nOffset = vector["Offset"];
    r.nLength = vector["Length"];
    vector["FeatureVersion"].text(r.szFeatureVersion);
    r.bFeatureEnc = vector["FeatureEnc"].flag();
}

void readDetected(json::Value object, Heap& heap, NET_VISION_LANG_MODEL_OBJECT& r) noexcept {
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    object["ObjectType"].text(r.szObjectType);
    r.nObjectId = object["ObjectId"];
    r.nSimilarity = object["Similarity"];
    r.nAlarmStatus = numberOr(object["AlarmStatus"], -1);
    // Devices have two names for the list.
    const json::Value own = object["ObjFeatureVectors"], features = object["FeatureVectors"];
    r.nFeatureVectorNum = readList<readFeatures>(own.size() ? own : features, heap, r.stuFeatureVectors);
}

void fillDetection(EventContext& ctx, json::Value data, DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO& e) {
    readModel(ctx, data, e);
    data["AlgName"].text(e.szAlgNameEx);
    e.nFeatureVectorNum = readList<readFeatures>(data["FeatureVectors"], ctx.heap, e.stuFeatureVectors);
    const json::Value image = data["Image"];
    e.stuImage = {image["Offset"], image["Length"], image["Width"], image["Height"], {}, indexInData(image)};
    e.pstuObjects = makeList<readDetected>(data["Objects"], ctx.heap, e.nObjectsNum);
}

void readAttribute(json::Value attribute, NET_VISION_OBJECT_ATTRIBUTE& r) noexcept {
    attribute["Key"].text(r.szKey);
    attribute["Value"].text(r.szValue);
}

void readUnderstood(json::Value object, NET_VISION_UNDERSTANDING_OBJECT& r) noexcept {
    object["Name"].text(r.szName);
    r.nAttributeNum = readList<readAttribute>(object["Attributes"], r.stuAttributes);
}

void fillUnderstanding(EventContext& ctx, json::Value data, DEV_EVENT_VISION_UNDERSTANDING_INFO& e) {
    readModel(ctx, data, e);
    data["AlgResult"].text(e.szAlgResult);
    e.nImageIndexInData = indexInData(data["Image"]);
    e.pstuObjects = makeList<readUnderstood>(data["Objects"], ctx.heap, e.nObjectsNum, 32);
}

const EventRow rows[] = {
    event<fillAnything>("AnythingDetect"),
    event<fillDetection>("VisionLangModelDetection"),
    event<fillUnderstanding>("VisionUnderstanding"),
};

} // namespace

extern const EventFamily visionModel = {rows};

} // namespace devcodec
