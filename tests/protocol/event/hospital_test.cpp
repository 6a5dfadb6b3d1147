#include "protocol/event/events.h"

#include <devcodec/event/hospital.h>

using namespace devcodec::test;

namespace {

TEST(HospitalEvents, TellWhoWantsToTalk) {
    using Event = NET_DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO;
    const std::string members =
        R"({"UTC": 1700000000, "UTCMS": 250, "CitizenName": "Ann", "CitizenIDNo": "i1", "PatientIdentity": "p1", "Mode": 1,
        "Status": 2, "CardType": 3, "ImageInfo": [{"Type": 5.0}, {"Offset": 4, "Width": 65537, "Type": 5}]})";
    deliver(events(event("HospitalTalkControl", members)), [](const Delivery& got) {
        const auto& e = *static_cast<const Event*>(got.structure);
        EXPECT_EQ(numbers(got.code, got.size), numbers(0x452, sizeof(Event)));
        EXPECT_EQ(numbers(e.stuUTC.utc, e.stuUTC.millisecond), numbers(1700000000, 0));
        const AccessPassImage& image = e.stuImageInfo[1];
        EXPECT_EQ(numbers(e.nMode, e.nStatus, e.nCardType, e.nImageInfoNum, e.stuImageInfo[0].nType),
                  numbers(1, 2, 3, 2, -1));
        EXPECT_EQ(numbers(image.nOffset, image.nWidth, image.nType), numbers(4, 1, 5));
        EXPECT_STREQ(e.szCitizenName, "Ann");
        EXPECT_STREQ(e.szCitizenIDNo, "i1");
        EXPECT_STREQ(e.szPatientIdentity, "p1");
    });
}

TEST(HospitalEvents, WatchInfusions) {
    using Event = DEV_EVENT_INFUSION_DETECTION_INFO;
    const std::string members = R"({"Class": "Ward", "RuleID": -1, "Objects": [{"BoundingBox": [1, 2, 3]},
        {"ObjectID": 2, "RelativeID": 3, "ObjectType": "Infusion", "Category": "Bag", "CategoryType": -4,
         "RemainPercent": 5, "BoundingBox": [6, 7, 8, 9], "Image": {"IndexInData": 10}}]})";
    expectEvent<Event>("InfusionDetection", 0x4bd, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nObjectNum), numbers(-1, 2));
        EXPECT_EQ(numbers(e.stuObjects[0].stuBoundingBox.left, e.stuObjects[0].nImageIndexInData),
                  numbers(0, -1));
        const InfusionObject& object = e.stuObjects[1];
        EXPECT_EQ(numbers(object.nObjectID, object.nRelativeID, object.nCategoryType, object.nRemainPercent,
                          object.stuBoundingBox.bottom, object.nImageIndexInData),
                  numbers(2, 3, -4, 5, 9, 10));
        EXPECT_STREQ(object.szObjectType, "Infusion");
        EXPECT_STREQ(object.szCategory, "Bag");
    });
}

TEST(HospitalEvents, TellWhatPatientsThink) {
    using Event = DEV_EVENT_HOSPITAL_APPRAISE_INFO;
    const std::string members = R"({"Status": 0, "DevID": "d1", "AppraiseRequestID": "r2", "TemplateID": "t3",
        "AppraiseUTC": 1700000000, "DeliveryUTC": 1700000001,
        "AppraiseLists": [0, {"AppraiseID": "a4", "AppraiseQuestion": "Was it warm?", "TotalScore": 5, "EvaluationScore": 4}]})";
    expectEvent<Event>("HospitalAppraise", 0x483, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nStatus, e.stuAppraiseUTC.second, e.stuDeliveryUTC.second), numbers(1, 20, 21));
        EXPECT_STREQ(e.szDevID, "d1");
        EXPECT_STREQ(e.szAppraiseRequestID, "r2");
        EXPECT_STREQ(e.szTemplateID, "t3");
        const HospitalAppraisal& appraisal = e.stuAppraiseLists[1];
        EXPECT_EQ(numbers(e.nAppraiseNum, appraisal.nTotalScore, appraisal.nEvaluationScore),
                  numbers(2, 5, 4));
        EXPECT_STREQ(appraisal.szAppraiseID, "a4");
        EXPECT_STREQ(appraisal.szAppraiseQuestion, "Was it warm?");
    });
    expectEvent<Event>("HospitalAppraise", 0x483, "{}", [](const Event& e) {
        EXPECT_EQ(numbers(e.nStatus, e.stuAppraiseUTC.year), numbers(0, 1970));
    });
}

} // namespace
