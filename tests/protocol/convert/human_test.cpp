#include "protocol/convert/human.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::Each;
using testing::ElementsAre;

namespace {

using Human = Records;

TEST_F(Human, TakesEveryMember) {
    const HumanWithAttributes h = read(ParseHumanWithAttributes, deviceText("human.json"));
    EXPECT_EQ(h.nObjectID, 1U);
    EXPECT_EQ(h.emUniformStyle, 1);
    EXPECT_EQ(std::uint64_t{h.nQueueDuration}, 4294967298U);
    EXPECT_THAT(sides(h.stuBoundingBox), ElementsAre(2, 3, 4, 5));
    EXPECT_THAT(sides(h.stuOriginalBoundingBox), ElementsAre(6, 7, 8, 9));

    ASSERT_TRUE(h.pstuHumanAttributes);
    const HumanAttributesInfo& a = *h.pstuHumanAttributes;
    EXPECT_THAT((std::array{a.emCoatColor, a.emCoatType, a.emTrousersColor, a.emTrousersType}),
                ElementsAre(12, 0, 30, 3));
    EXPECT_EQ(a.byCoatType, 4); // the low byte of what was sent
    EXPECT_THAT((std::array{a.emHasHat, a.emHasBag, a.emSex, a.emHasBadge, a.emHasBabyCarriage}),
                ElementsAre(2, 1, 2, 2, 1));
    EXPECT_THAT(sides(a.stuBoundingBox), ElementsAre(11, 12, 13, 14));
    EXPECT_THAT((std::array{a.nAge, a.nAngle, a.nHasUmbrella, a.nBag, a.nUpperPattern, a.nHairStyle, a.nCap}),
                ElementsAre(15, 16, 17, 18, 19, 20, 21));
    EXPECT_THAT(xy(a.stuCenter), ElementsAre(22, 23));
    EXPECT_EQ(a.nHasVest, 24U);
    EXPECT_THAT((std::array{a.emIsErrorDetect, a.emHasHead, a.emHasDownBody}), ElementsAre(1, -1, 0));
    EXPECT_THAT((std::array{a.nAngleConf, a.nUpColorConf, a.nDownColorConf, a.nGenderConf, a.nAgeConf,
                            a.nHatTypeConf, a.nUpTypeConf, a.nDownTypeConf, a.nHairTypeConf, a.nHasHeadConf,
                            a.nHasDownBodyConf, a.nUniformStyleConf}),
                ElementsAre(31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42));

    ASSERT_TRUE(h.pstuHumanAttributesEx);
    const HumanAttributesInfoEx& x = *h.pstuHumanAttributesEx;
    EXPECT_THAT(
        (std::array{x.emRainCoat, x.emMaskColor, x.emExtRecordSource, x.emCapColor, x.emUniformStyle}),
        ElementsAre(2, 1, -1, 36, 10));
    EXPECT_THAT((std::array{x.nQeScore, x.nIntegrality, x.nHumanClarity, x.nHumanCompleteScore}),
                ElementsAre(51, 52, 53, 54));
    EXPECT_EQ(x.bIsRelatedFace, 1);
    EXPECT_THAT((std::array{x.emCoatStyle, x.emShoesType, x.emShoesColor, x.nAgeSeg, x.nMask}),
                ElementsAre(3, 8, 29, 60, 55));
    EXPECT_THAT((std::array{x.nHumanState, x.nTrunk}), ElementsAre(56, 57));

    ASSERT_TRUE(h.pstuFaceAttributes);
    const FaceAttributesInfo& f = *h.pstuFaceAttributes;
    EXPECT_EQ(f.emSex, 1U);
    EXPECT_EQ(f.nAge, 61);
    EXPECT_EQ(f.nFeatureNum, 3U);
    EXPECT_THAT((std::array{f.emFeatures[0], f.emFeatures[1], f.emFeatures[2]}), ElementsAre(2, 0, 14));
    EXPECT_THAT((std::array{f.emEye, f.emMouth, f.emMask, f.emBeard, f.emGlass}), ElementsAre(1, 2, 3, 0, 2));
    EXPECT_EQ(f.nAttractive, 100U);
    EXPECT_THAT(sides(f.stuBoundingBox), ElementsAre(62, 63, 64, 65));
    EXPECT_THAT(f.nAngle, ElementsAre(66, -67, 0));
    EXPECT_EQ(f.nFaceQuality, 68U);
    EXPECT_THAT((std::array{f.nFaceAlignScore, f.nFaceClarity, f.nFaceDetectConf}), ElementsAre(69, 70, 73));
    EXPECT_THAT(xy(f.stuCenter), ElementsAre(71, 72));
    EXPECT_THAT((std::array{f.nOriginalWidth, f.nOriginalHeight, f.nIlluminationScore, f.nAgeSeg}),
                ElementsAre(74, 75, 79, 2));
    EXPECT_THAT(f.nAngleStatus, ElementsAre(76, 77, 78));
    EXPECT_THAT((std::array{f.byLeftEyeCoverConf, f.byLeftCheekCoverConf, f.byMouthCoverConf,
                            f.byRightEyeCoverConf, f.byRightCheekCoverConf, f.byChinCoverConf,
                            f.byIsCompleteFace, f.bySaturationScore, f.byBrowCoverConf, f.byNoseCoverConf}),
                ElementsAre(80, 81, 82, 83, 84, 85, 86, 87, 88, 89));
}

TEST_F(Human, HasADefaultForWhatIsMissing) {
    const HumanWithAttributes none = read(ParseHumanWithAttributes, deviceJson("[]"));
    EXPECT_FALSE(none.pstuHumanAttributes || none.pstuHumanAttributesEx || none.pstuFaceAttributes);

    const HumanWithAttributes h = read(
        ParseHumanWithAttributes, deviceJson(R"({"HumanAttributes": {}, "FaceAttributes": {"Angle": 30}})"));
    const HumanAttributesInfo& a = *h.pstuHumanAttributes;
    EXPECT_THAT((std::array{a.emIsErrorDetect, a.emHasHead, a.emHasDownBody}), Each(-1));
    EXPECT_EQ(h.pstuHumanAttributesEx->nMask, -1);
    EXPECT_EQ(h.pstuHumanAttributesEx->emExtRecordSource, 0);
    const FaceAttributesInfo& f = *h.pstuFaceAttributes;
    EXPECT_THAT((std::array{f.nAge, f.nFaceAlignScore, f.nFaceClarity}), Each(-1));
    EXPECT_THAT((std::array{f.emEye, f.emMouth, f.emMask, f.emBeard}), Each(0));
    EXPECT_THAT(f.nAngle, Each(999));
    EXPECT_THAT(
        read(ParseHumanWithAttributes, deviceJson(R"({"FaceAttributes": {}})")).pstuFaceAttributes->nAngle,
        Each(0));
}

TEST_F(Human, HasAFaceThatWasRecognised) {
    const auto f =
        read(ParseFaceDataEx, deviceJson(R"({"Sex": "Woman", "Age": 30, "Feature": ["Smile"], "Eye": 0,
        "Mouth": 1, "Mask": 2, "Beard": 3, "Attractive": 4, "Angle": [5, -6, 7], "FaceQuality": 8,
        "FaceAlignScore": 9, "FaceClarity": 10, "Temp": 36.5, "TempUnit": 1, "IsOverTemp": true,
        "IsUnderTemp": 1, "OriginalSize": {"Width": 11, "Height": 12}, "Glass": 4, "MultiFace": 13,
        "Ratio": 1.5, "EyesDist": 14, "PitchAngle": -15, "YawAngle": 16, "RollAngle": 17,
        "IlluminationScore": 21, "LeftEyeCoverConf": 22, "LeftCheekCoverConf": 23, "MouthCoverConf": 24,
        "RightEyeCoverConf": 25, "RightCheekCoverConf": 26, "ChinCoverConf": 27, "BrowCoverConf": 28,
        "NoseCoverConf": 29})"));
    EXPECT_EQ(numbers(f.emSex, f.nAge, f.nFeatureNum, f.emFeatures[0], f.emEye, f.emMouth, f.emMask,
                      f.emBeard, f.nAttractive, f.nAngle),
              numbers(2, 30, 1, 2, 1, 2, 3, 0, 4, 5, -6, 7));
    EXPECT_EQ(numbers(f.nFaceQuality, f.nFaceAlignScore, f.nFaceClarity, f.bTemp, f.dbTemp, f.emTempUnit,
                      f.bIsOverTemp, f.bIsUnderTemp, f.nOriginalWidth, f.nOriginalHeight),
              numbers(8, 9, 10, 1, 36.5, 1, 1, 1, 11, 12));
    EXPECT_EQ(
        numbers(f.emGlass, f.nMultiFace, f.fRatio, f.nEyesDist, f.nPitchAngle, f.nYawAngle, f.nRollAngle),
        numbers(4, 13, 1.5, 14, -15, 16, 17));
    const FaceDataExInfo& ex = *f.pstuFaceDataEx;
    EXPECT_EQ(numbers(ex.nIlluminationScore, ex.nLeftEyeCoverConf, ex.nLeftCheekCoverConf, ex.nMouthCoverConf,
                      ex.nRightEyeCoverConf, ex.nRightCheekCoverConf, ex.nChinCoverConf, ex.nBrowCoverConf,
                      ex.nNoseCoverConf),
              numbers(21, 22, 23, 24, 25, 26, 27, 28, 29));

    const auto none =
        read(ParseFaceDataEx, deviceJson(R"({"Attractive": 101, "Glass": 2.0, "TempUnit": 3})"));
    EXPECT_EQ(numbers(none.nAge, none.nAttractive, none.nFaceClarity, none.emGlass, none.bTemp,
                      none.emTempUnit, none.nAngle),
              numbers(-1, -1, -1, 0, 0, -1, 0, 0, 0));
}

TEST_F(Human, HasAFaceWithABody) {
    const auto face = read(ParseFaceBodyFaceAttributes,
                           deviceJson(R"({"Sex": "Woman", "Age": 30, "Glasses": 2, "Beard": 0, "Emotion": 3,
                                    "Liveness": 4, "SnapTime": "2026-01-02 03:04:05.678"})"));
    EXPECT_EQ(numbers(face.emSex, face.nAge, face.nGlasses, face.emBeard, face.emMask, face.emEmotion,
                      face.nLiveness, face.stuSnapTime.second, face.stuSnapTime.millisecond),
              numbers(2, 30, 2, 1, 0, 4, 4, 5, 678));
    EXPECT_EQ(read(ParseFaceBodyFaceAttributes, deviceJson("{}")).emEmotion, 1);
    EXPECT_EQ(read(ParseFaceBodyFaceAttributes, deviceJson("null")).emEmotion, 0);

    const auto body =
        read(ParseFaceBodyHumanAttributes,
             deviceJson(R"({"Sex": "Man", "AgeGroup": 1, "CoatType": 2, "TrousersType": 3, "Angle": 4,
                                    "UpperPattern": 5, "TrousersColor": "Silver", "Umbrella": 6,
                                    "UmbrellaColor": "White", "Hold": 7, "TrousersPattern": 8, "HatType": 9,
                                    "HatColor": "Orange", "UpperType": 10, "CoatColor": "Pink",
                                    "HairStyle": 11, "HairColor": "Black", "ShoesType": 12,
                                    "ShoesColor": "Red", "Bag": 13, "BagColor": "Brown", "Mask": 14,
                                    "MaskColor": "Other", "SnapTime": "2026-01-02 03:04:05.678"})"));
    EXPECT_EQ(numbers(body.emSex, body.nAgeGroup, body.nCoatType, body.nTrousersType, body.nAngle,
                      body.nUpperPattern, body.nUmbrella, body.nHold, body.nTrousersPattern, body.nHatType,
                      body.nUpperType, body.nHairStyle, body.nShoesType, body.nBag, body.nMask),
              numbers(1, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14));
    EXPECT_EQ(numbers(body.emTrousersColor, body.emUmbrellaColor, body.emHatColor, body.emCoatColor,
                      body.emHairColor, body.emShoesColor, body.emBagColor, body.emMaskColor,
                      body.stuSnapTime.millisecond),
              numbers(0, 1, 2, 3, 4, 5, 11, 12, 678));
}

} // namespace
