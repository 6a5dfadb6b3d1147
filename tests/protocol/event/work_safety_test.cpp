/*
 * Checks how JSON events about work clothes, workers, dangers and kitchen clothes fill their
 * structures. The clothes event gets the most attention: one test gives it a full text, the next
 * gives it an empty one and then one with unusable values. Together they pin down that an absent
 * section, a section without a key and a value out of range can give different results, and that
 * these defaults differ from section to section. The later tests cover lists with unknown names,
 * lines made of points, long strings, and pictures that arrive in a task result. Values in the
 * texts are mostly distinct, so a field filled from the wrong key shows up.
 */
#include "protocol/event/tasks.h"

#include <devcodec/event/work_safety.h>

using namespace devcodec::test;

namespace {

using Clothes = DEV_EVENT_WORK_CLOTHES_DETECTION_INFO;

// Fixes the name and code of the event, so that the tests of clothes vary only in the text and the
// expectations.
void expectClothes(const std::string& members, const std::function<void(const Clothes&)>& look) {
    expectEvent<Clothes>("WorkClothesDetection", 0x26e, members, look);
}

// Reduces an item to a pair, has first and legal or colour second, so an expectation reads in the
// same order as the JSON section.
Numbers worn(const WornItem& item) { return numbers(item.nHas, item.nLegal); }
Numbers colored(const ColoredItem& item) { return numbers(item.nHas, item.emColor); }

TEST(WorkSafetyEvents, KnowWhatAWorkerWears) {
    const std::string members = R"({
        "Class": "Traffic", "ObjectID": 1, "Type": "EmployeeClothes", "AlarmType": -2, "LegalAlarmType": 3,
        "HumanImage": {"Offset": 4}, "Objects": [{"ObjectID": 5}, {"ObjectID": 6}],
        "Helmet": {"HasHelmet": 3, "HelmetColor": "Orangered", "HelmetFlag": 7, "ReportFlag": 8, "HasLegalHat": 1,
                   "IsCompliant": 9},
        "Clothes": {"HasClothes": 2, "ClothesColor": "White", "HasLegalClothes": 1, "TrousersColor": "Red",
                    "CutoutPolicy": 0, "UpClothesType": 10, "DownClothesType": 11, "LinkGroupName": "a",
                    "LinkGroupID": "b", "LinkGroupInfo": [{"GroupID": "c", "FeatureName": "d", "Similarity": 12,
                                                           "SampleAttributes": -13, "GroupName": "e"}, {}]},
        "WorkPants": {"HasPants": 1, "PantsColor": "Blue"},
        "NormalHat": {"HasHat": 1, "HasLegalHat": 0}, "Mask": {"HasMask": 2, "HasLegalMask": 1},
        "Apron": {"HasApron": 1, "HasLegalApron": 1}, "Glove": {"HasGlove": 2, "HasLegalGlove": 0},
        "Boot": {"HasBoot": 1}, "ShoesCover": {"HasCover": 2, "HasLegalCover": 1},
        "NoHat": {"HasHat": 2, "HasLegalHat": 0}, "Prohelmet": {"HasHat": 3, "HatColor": "White"},
        "FireProofClothes": {"HasFireProofClothes": 1, "FireProofClothesColor": "Red"},
        "ProtectiveSuit": {"HasProtectiveSuit": 14, "ProtectiveSuitColor": "Blue"},
        "Uniform": {"HasUniform": 15, "UniformColor": "Green"},
        "Glasses": {"GlassesType": 6, "GlassesLegalMask": 16},
        "BreathingMask": {"HasBreathingMask": 17, "HasLegalBreathingMask": 18},
        "SafeBelt": {"HasSafeBelt": 19, "HasLegalSafeBelt": 20}, "Vest": {"HasVest": 21, "HasLegalVest": 22},
        "SafetyShoes": {"HasSafetyShoes": 23, "HasLegalSafetyShoes": 24},
        "WristGuard": {"HasWristGuard": 25, "HasLegalWristGuard": 26},
        "SafetyRope": {"HasSafeRope": 2, "CompliantType": 27},
        "Armband": {"HasArmband": 28, "HasLegalArmband": 29},
        "Shoes": {"HasShoes": 70000, "HasLegalShoes": 30, "ShoesType": 31, "ShoesColor": "Black",
                  "LinkGroupName": "f", "LinkGroupID": "g", "CutoutPolicy": 32},
        "Hair": {"HairStyle": 33, "HasLegalHair": 34}, "Hood": {"HasHood": 35, "HasLegalHood": 36},
        "EmployeeClothes": {"LinkGroupName": "h", "LinkGroupID": "i", "CutoutPolicy": 37,
                            "LinkGroupInfo": [{}, {"FeatureName": "j"}]}})";
    expectClothes(members, [](const Clothes& e) {
        // LegalAlarmType is stored one higher than sent, so 3 becomes 4, while AlarmType keeps its
        // -2 unchanged.
        EXPECT_EQ(numbers(e.emClass, e.nObjectID, e.emType, e.nAlarmType, e.nLegalAlarmType),
                  numbers(6, 1, 28, -2, 4));
        EXPECT_EQ(numbers(e.stuHumanImage.nOffset, e.nObjectNum, e.pstuObjects[1].nObjectID),
                  numbers(4, 2, 6));
        EXPECT_EQ(numbers(e.emHasHelmet, e.emHelmetColor, e.nHelmetFlag, e.nReportFlag, e.nHasLegalHelmet,
                          e.nIsCompliant),
                  numbers(3, 36, 7, 8, 1, 9));

        // CutoutPolicy 0 is stored as 1. The shift leaves 0 to mean that the device sent no
        // policy, which the test with an empty text relies on.
        EXPECT_EQ(numbers(e.emHasClothes, e.emClothesColor, e.emHasLegalClothes, e.emTrousersColor,
                          e.nCutoutPolicy, e.nUpClothesType, e.nDownClothesType),
                  numbers(2, 1, 1, 5, 1, 10, 11));
        EXPECT_STREQ(e.szLinkGroupName, "a");
        EXPECT_STREQ(e.szLinkGroupID, "b");
        const WorkClothesLinkGroupInfo& group = e.pstuLinkGroups[0];
        // The second link group is an empty object and still counts, so the number is 2.
        EXPECT_EQ(numbers(e.nLinkGroupNum, group.nSimilarity, group.nSampleAttributes), numbers(2, 12, -13));
        EXPECT_STREQ(group.szGroupID, "c");
        EXPECT_STREQ(group.szFeatureName, "d");
        EXPECT_STREQ(group.szGroupName, "e");

        EXPECT_EQ(colored(e.stuWorkPants), numbers(1, 8));
        EXPECT_EQ(worn(e.stuNormalHat), numbers(1, 0));
        EXPECT_EQ(worn(e.stuMask), numbers(2, 1));
        EXPECT_EQ(worn(e.stuApron), numbers(1, 1));
        EXPECT_EQ(worn(e.stuGlove), numbers(2, 0));
        // The text gives HasBoot but no legal flag, and the missing flag reads as 2, which keeps
        // it apart from a sent 0.
        EXPECT_EQ(worn(e.stuBoot), numbers(1, 2));
        EXPECT_EQ(worn(e.stuShoesCover), numbers(2, 1));
        EXPECT_EQ(worn(e.stuNoHat), numbers(2, 0));
        EXPECT_EQ(colored(e.stuProhelmet), numbers(3, 1));
        EXPECT_EQ(colored(e.stuFireProofClothes), numbers(1, 5));
        // 14 passes through here, whereas the helmet and Prohelmet sections turn an unexpected 4
        // into 0; not every has field is limited to a range.
        EXPECT_EQ(colored(e.stuProtectiveSuit), numbers(14, 8));
        EXPECT_EQ(colored(e.stuUniform), numbers(15, 9));
        EXPECT_EQ(
            numbers(e.emGlassesType, e.nGlassesLegalMask, e.nHasBreathingMask, e.nHasLegalBreathingMask),
            numbers(6, 16, 17, 18));
        EXPECT_EQ(worn(e.stuSafeBelt), numbers(19, 20));
        EXPECT_EQ(worn(e.stuVest), numbers(21, 22));
        EXPECT_EQ(worn(e.stuSafetyShoes), numbers(23, 24));
        EXPECT_EQ(worn(e.stuWristGuard), numbers(25, 26));
        EXPECT_EQ(numbers(e.emHasSafetyRope, e.nSafetyRopeCompliant), numbers(2, 27));
        EXPECT_EQ(worn(e.stuArmband), numbers(28, 29));
        EXPECT_EQ(numbers(e.nHairStyle, e.nHasLegalHair, e.nHasHood, e.nHasLegalHood),
                  numbers(33, 34, 35, 36));

        // 70000 does not fit and loses its upper bits: 70000 - 65536 = 4464.
        EXPECT_EQ(numbers(e.nHasShoes, e.nHasLegalShoes, e.nShoesType), numbers(4464, 30, 31)); // 16 bits
        EXPECT_STREQ(e.szShoesColor, "Black");
        EXPECT_STREQ(e.pstuShoesEx->szLinkGroupName, "f");
        EXPECT_STREQ(e.pstuShoesEx->szLinkGroupID, "g");
        // Stored one higher again, 32 becoming 33, as with the policy of the clothes section.
        EXPECT_EQ(e.pstuShoesEx->nCutoutPolicy, 33U);
        const EmployeeClothesInfo& employee = *e.pstuEmployeeClothes;
        // The employee clothes take their policy as sent, 37, without the shift used for clothes
        // and shoes.
        EXPECT_EQ(numbers(employee.nCutoutPolicy, employee.nLinkGroupNum), numbers(37, 2));
        EXPECT_STREQ(employee.szLinkGroupName, "h");
        EXPECT_STREQ(employee.szLinkGroupID, "i");
        // The empty first group keeps its slot, so the name is at index 1.
        EXPECT_STREQ(employee.stuLinkGroups[1].szFeatureName, "j");

        // Looks at the flags as raw bytes: 23 of them in a row starting at bHelmet must be 1,
        // matching the 23 sections from Helmet to Shoes in the text. This depends on the layout of
        // the structure, so a member put between those flags breaks the check. Hair and hood are
        // checked by name.
        const auto said = reinterpret_cast<const std::uint8_t*>(&e) + offsetof(Clothes, bHelmet);
        EXPECT_EQ(std::count(said, said + 23, 1), 23);
        EXPECT_EQ(numbers(e.bHair, e.bHood), numbers(1, 1));
    });
}

TEST(WorkSafetyEvents, KnowWhatADeviceDoesNotSay) {
    expectClothes("{}", [](const Clothes& e) {
        // An absent helmet section gives 0 for its legal flag and report flag. A section that is
        // present but lacks these keys gives other values, as the second text shows.
        EXPECT_EQ(numbers(e.bHelmet, e.emHasHelmet, e.nReportFlag, e.nHasLegalHelmet), numbers(0, 0, 0, 0));
        EXPECT_EQ(worn(e.stuMask), numbers(0, 0));
        // Absent sections do not share one default: the legal flag of the mask is 0, that of the
        // vest is 2.
        EXPECT_EQ(worn(e.stuVest), numbers(0, 2));
        EXPECT_EQ(numbers(e.emGlassesType, e.nGlassesLegalMask, e.nSafetyRopeCompliant, e.nHasLegalShoes,
                          e.nHasLegalHair, e.nHasLegalHood),
                  numbers(0, 2, 2, 2, 2, 2));
        EXPECT_EQ(numbers(e.nObjectNum, e.nLinkGroupNum, e.nCutoutPolicy), numbers(0, 0, 0));
        // The pointers stay null when their sections are missing, so a reader has to test them
        // before use.
        EXPECT_FALSE(e.pstuEmployeeClothes || e.pstuShoesEx);
    });
    // Each section is present but holds values that cannot be used: numbers out of range, a colour
    // in the wrong case, a number written as a string, and objects where lists belong.
    const std::string unheard = R"({
        "Helmet": {"HasHelmet": 4, "HelmetColor": "white"}, "NormalHat": {"HasHat": "2", "HasLegalHat": 2},
        "Prohelmet": {"HasHat": 4}, "Glasses": {"GlassesType": 7}, "SafetyRope": {"HasSafeRope": 3}, "Shoes": {},
        "Clothes": {"LinkGroupInfo": {"a": 1}}, "Objects": {"a": 1}})";
    expectClothes(unheard, [](const Clothes& e) {
        // The section counts as present although HasHelmet 4 is out of range and becomes 0.
        // "white" is not "White", so the colour is 0 too. The missing report flag is all ones and
        // the missing legal flag 2, where an absent section gave 0 for both.
        EXPECT_EQ(numbers(e.bHelmet, e.emHasHelmet, e.emHelmetColor, e.nReportFlag, e.nHasLegalHelmet),
                  numbers(1, 0, 0, 0xFFFFFFFF, 2));
        EXPECT_EQ(worn(e.stuNormalHat), numbers(0, 2));
        EXPECT_EQ(colored(e.stuProhelmet), numbers(0, 0));
        // Rope and shoes go the other way round from the helmet: with the section present and the
        // key missing they give 0, while an absent section gave 2. Glasses type 7 becomes -1,
        // though 6 is accepted in the full text.
        EXPECT_EQ(numbers(e.emGlassesType, e.emHasSafetyRope, e.nSafetyRopeCompliant, e.nHasLegalShoes),
                  numbers(-1, 0, 0, 0));
        // An object in place of a list counts as no items.
        EXPECT_EQ(numbers(e.nLinkGroupNum, e.nObjectNum), numbers(0, 0));
        // An empty Shoes section is enough for the extra structure to exist.
        EXPECT_NE(e.pstuShoesEx, nullptr);
    });
}

TEST(WorkSafetyEvents, KnowWhoWorks) {
    using Event = DEV_EVENT_WORK_STAT_DETECTION_INFO;
    const std::string members = R"({"ObjectID": 1, "Type": "ShoesChange", "Objects": [{"ObjectID": 2}],
        "Action": ["SingleWorker", "Dancer", "NoRedVest"], "SceneImage": {"Offset": 3}})";
    expectEvent<Event>("WorkStatDetection", 0x274, members, [](const Event& e) {
        EXPECT_EQ(
            numbers(e.nObjectID, e.emType, e.nObjectNum, e.pstuObjects[0].nObjectID, e.stuSceneImage.nOffset),
            numbers(1, 6, 1, 2, 3));
        // An unknown action keeps its place as 0 and is counted, so "NoRedVest" stays at index 2.
        EXPECT_EQ(numbers(e.nActionNum, e.emActions[0], e.emActions[1], e.emActions[2]), numbers(3, 2, 0, 3));
    });
}

TEST(WorkSafetyEvents, KeepPeopleFromDangers) {
    using Ball = DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO;
    const std::string members = R"({"Object": {"ObjectID": 1}, "SceneImage": {"Offset": 2},
        "DetectRegion": [[1, 2], [3], [4, 5]], "UpstairsLine": [[1, 2, 3], [-6, 7]], "DownstairsLine": [[8, 9]]})";
    expectEvent<Ball>("TouchElectrostaticBall", 0x382, members, [](const Ball& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuSceneImage.nOffset), numbers(1, 2));
        // The region and both lines want exactly two numbers in a point. [3] and [1, 2, 3] become
        // (0, 0) in their slots, and -6 is kept.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                  numbers(3, 0, 0, 4, 5));
        EXPECT_EQ(numbers(e.nUpstairsLineNum, e.stuUpstairsLine[0], e.stuUpstairsLine[1]),
                  numbers(2, 0, 0, -6, 7));
        EXPECT_EQ(numbers(e.nDownstairsLineNum, e.stuDownstairsLine[0]), numbers(1, 8, 9));
    });
    using Cylinder = DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO;
    expectEvent<Cylinder>("OxygenCylinderDetection", 0x383, members, [](const Cylinder& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuSceneImage.nOffset), numbers(1, 2));
    });
    using Transport = DEV_EVENT_PERSON_TRANS_DETECTION_INFO;
    // Eleven items against room for ten: the number 2 is no string, the third text has 34
    // characters, and "j" and "k" sit on either side of the limit.
    const std::string violations = R"({"Violation": ["a", 2, "0123456789012345678901234567890123",
        "", "", "", "", "", "", "j", "k"]})";
    expectEvent<Transport>("PersonTransDetection", 0x410, violations, [](const Transport& e) {
        // The "k" is cut off. The number leaves an empty string in its slot, so later items do not
        // move up, and the long text keeps 31 characters, which with the terminator makes 32
        // bytes.
        EXPECT_EQ(e.nViolationNum, 10);
        EXPECT_STREQ(e.szViolation[0], "a");
        EXPECT_STREQ(e.szViolation[1], "");
        EXPECT_STREQ(e.szViolation[2], "0123456789012345678901234567890");
        EXPECT_STREQ(e.szViolation[9], "j");
    });
}

TEST(WorkSafetyEvents, KnowWhatACookWears) {
    using Event = DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO;
    const std::string members = R"({
        "RuleID": 1, "Class": "Normal", "ClassAlias": "kitchen", "HumanImage": {"Offset": 2},
        "SceneImage": {"Offset": 3}, "FaceImage": {"Offset": 4}, "ObjectID": 5, "HasMask": 3, "HasChefHat": 1,
        "HasChefClothes": 2, "ChefClothesColor": "Silver"})";
    expectEvent<Event>("SmartKitchenClothesDetection", 0x29d, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.emClass, e.nObjectID), numbers(1, 7, 5));
        EXPECT_EQ(numbers(e.stuHumanImage.nOffset, e.stuSceneImage.nOffset, e.stuFaceImage.nOffset),
                  numbers(2, 3, 4));
        // HasMask 3 is out of range here and becomes 0, although HasHelmet takes a 3 in the
        // clothes event.
        EXPECT_EQ(numbers(e.emHasMask, e.emHasChefHat, e.emHasChefClothes, e.emChefClothesColor),
                  numbers(0, 1, 2, 12));
        EXPECT_STREQ(e.szClassAlias, "kitchen");
    });
}

TEST(WorkSafetyEvents, ListTheirPicturesInATask) {
    using Event = DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO;
    const std::string members =
        R"({"HasMask": 2, "Image": [{}, {"Type": "HeatMap", "Offset": 1, "Path": "/a.jpg"}]})";
    expectTaskResult<Event>("SmartKitchenClothesDetection", 0x29d, members, [](const Event& e) {
        const EventImageItem& image = e.stuImages[1];
        // The empty first picture is counted and keeps its slot. The type "HeatMap" arrives as the
        // index 20.
        EXPECT_EQ(numbers(e.emHasMask, e.nImageNum, image.nTypeIndex, image.nOffset), numbers(2, 2, 20, 1));
        EXPECT_STREQ(image.szPath, "/a.jpg");
    });
}

} // namespace
