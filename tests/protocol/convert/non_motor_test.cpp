#include "protocol/convert/non_motor.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using NonMotor = Records;

TEST_F(NonMotor, TakesEveryMember) {
    const NonMotorObject o = read(ParseNonMotorObject, deviceText("non_motor.json"));
    EXPECT_EQ(o.nObjectID, 1U);
    EXPECT_EQ(o.emCategory, 2);
    EXPECT_EQ(o.nCategoryConf, 2U);
    EXPECT_THAT(sides(o.stuBoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(sides(o.stuOriginalBoundingBox), ElementsAre(11, 12, 13, 14));
    EXPECT_THAT(xy(o.stuCenter), ElementsAre(4464, 5));
    EXPECT_EQ(o.emColor, 29);
    EXPECT_THAT(o.nMainColor, ElementsAre(1, 2, 3, 4));
    EXPECT_EQ(o.fSpeed, 12.5F);
    EXPECT_EQ(o.emNonMotorAngle, 3);
    EXPECT_EQ(o.emBasket, 2);
    EXPECT_EQ(o.emStoragebox, 4);
    EXPECT_EQ(o.emRainShedType, 4);
    EXPECT_EQ(o.bImage, 1);
    EXPECT_EQ(o.stuImage.nOffset, 21U);
    EXPECT_STREQ(o.stuImage.szFilePath, "/bike.jpg");
    EXPECT_EQ(o.stuImage.nIndexInData, -1);
    EXPECT_EQ(o.stuSceneImage.nLength, 22U);
    EXPECT_EQ(o.stuSceneImage.nIndexInData, 2);
    EXPECT_EQ(o.stuHumanImage.nWidth, 23U);
    EXPECT_EQ(o.stuFaceSceneImage.nHeight, 24U);
    EXPECT_EQ(o.nNumOfFace, 1);
    EXPECT_EQ(o.nNumOfCycling, 2); // as many as there are
    EXPECT_EQ(o.stuFeatureVector.nFeatureOffset, 91U);
    EXPECT_EQ(o.emFeatureVersion, 39);
    EXPECT_STREQ(o.szFeatureVersion, "1003001009002");
    EXPECT_EQ(o.nHumanFeatureExtractSingle, 92U);
    EXPECT_EQ(o.nCompleteScore, 93U);
    EXPECT_EQ(o.nClarityScore, 94U);
    EXPECT_EQ(o.nAbsScore, 95U);
    EXPECT_EQ(o.nStartSequence, 96U);
    EXPECT_EQ(o.nEndSequence, 97U);
    EXPECT_EQ(o.nImageLightType, 98U);
    EXPECT_EQ(o.bIsErrorDetect, 1);
    EXPECT_EQ(o.bVehicleHumanAssociation, 1);
    EXPECT_STREQ(o.szSerialUUID, "0a1b2c");

    const NonMotorPlate& plate = o.stuPlate;
    EXPECT_STREQ(plate.szText, "K 12");
    EXPECT_THAT(sides(plate.stuBoundingBox), ElementsAre(31, 32, 33, 34));
    EXPECT_THAT(sides(plate.stuOriginalBoundingBox), ElementsAre(0, 0, 0, 0));
    EXPECT_EQ(plate.stuPlateImage.nOffset, 35U);
    EXPECT_EQ(plate.emPlateColor, 6);
}

TEST_F(NonMotor, HasRiders) {
    const NonMotorObject o = read(ParseNonMotorObject, deviceText("non_motor.json"));
    const NonMotorRider& r = o.stuRiderList[0];
    EXPECT_EQ(r.bFeatureValid, 1);
    EXPECT_EQ(r.emSex, 2);
    EXPECT_EQ(r.nAge, 41);
    EXPECT_EQ(r.nAgeSeg, 40);
    EXPECT_THAT((std::array{r.nHelmet, r.nCall, r.nBag, r.nCarrierBag}), ElementsAre(42, 43, 44, 45));
    EXPECT_THAT((std::array{r.nShoulderBag, r.nMessengerBag}), ElementsAre(46, 47));
    EXPECT_THAT((std::array{r.nUmbrella, r.nGlasses, r.nMask}), ElementsAre(48, 49, 50));
    EXPECT_EQ(r.emEmotion, 13);
    EXPECT_THAT((std::array{r.emHasHat, r.emCap, r.emHairStyle, r.emCoatStyle}), ElementsAre(2, 3, 6, 3));
    EXPECT_EQ(r.nUpClothes, -51);
    EXPECT_EQ(r.nUpClothesType, 0U);
    EXPECT_EQ(r.nDownClothes, 52);
    EXPECT_THAT((std::array{r.bNewUpClothes, r.nNewUpClothes, r.bNewDownClothes, r.nNewDownClothes}),
                ElementsAre(1, 53, 1, 54));
    EXPECT_THAT((std::array{r.emUpperBodyColor, r.emLowerBodyColor}), ElementsAre(1, 36));
    EXPECT_THAT((std::array{r.nUpperPattern, r.nUniformStyle, r.nRainCoat}), ElementsAre(55, 56, 57));
    EXPECT_THAT((std::array{r.nAgeConf, r.nUpColorConf, r.nDownColorConf, r.nUpTypeConf, r.nDownTypeConf,
                            r.nHatTypeConf, r.nHairTypeConf}),
                ElementsAre(61, 62, 63, 64, 65, 66, 67));
    EXPECT_EQ(r.bFaceImage, 1);
    EXPECT_EQ(r.stuFaceImage.nOffset, 68U);
    EXPECT_EQ(r.stuFaceFeatureVector.nFeatureOffset, 81U);
    EXPECT_EQ(r.stuFaceFeatureVector.nFeatureLength, 82U);
    EXPECT_EQ(r.stuFaceFeatureVector.bFeatureEnc, 1);
    EXPECT_EQ(r.emFaceFeatureVersion, 1);
    EXPECT_EQ(r.stuHumanFeatureVector.nFeatureOffset, 83U);
    EXPECT_EQ(r.emHumanFeatureVersion, 182);
    EXPECT_EQ(r.stuHumanRect.bottom, 84);

    const FaceAttributesLite& face = r.stuFaceAttributes;
    EXPECT_EQ(r.bFaceAttributes, 1);
    EXPECT_EQ(face.emSex, 1U);
    EXPECT_EQ(face.nAge, 71);
    EXPECT_THAT((std::array{face.emEye, face.emMouth, face.emMask, face.emBeard}), ElementsAre(4, 1, 2, 3));
    EXPECT_EQ(face.nAttractive, 72);
    EXPECT_EQ(face.emGlass, 73);
    EXPECT_EQ(face.emEmotion, 2U);
    EXPECT_EQ(face.stuBoundingBox.bottom, 4);
    EXPECT_EQ(face.nStrabismus, 74);
    EXPECT_THAT(face.nAngle, ElementsAre(10, 180, 180));
    EXPECT_THAT(xy(face.stuCenter), ElementsAre(75, 0));
    EXPECT_EQ(face.nComplexion, 76);

    const NonMotorRider& second = o.stuRiderList[1];
    EXPECT_EQ(second.nAge, 9);
    EXPECT_THAT((std::array{second.nAgeSeg, second.emHasHat, second.emCoatStyle}), ElementsAre(0, 0, 0));
    EXPECT_EQ(second.stuFaceImage.nIndexInData, -1);
    EXPECT_EQ(second.stuFaceAttributes.nAngle[0], 0);
}

TEST_F(NonMotor, CountsTheRidersThatItHolds) {
    std::string twenty = R"([{"Age": 1})";
    for (int i = 1; i < 20; ++i) twenty += ", {}";
    twenty += "]";
    const struct {
        std::string members;
        int riders, firstAge;
    } cases[] = {
        {R"("NumOfCycling": 40)", 16, 0},
        {R"("NumOfCycling": 20, "RiderList": )" + twenty, 16, 1},
        {R"("NumOfCycling": -1, "RiderList": )" + twenty, 0, 0},
    };
    for (const auto& c : cases) {
        const NonMotorObject o = read(ParseNonMotorObject, deviceJson("{" + c.members + "}"));
        EXPECT_EQ(o.nNumOfCycling, c.riders) << c.members;
        EXPECT_EQ(o.stuRiderList[0].nAge, c.firstAge) << c.members;
        EXPECT_EQ(o.emRainShedType, -1);
    }
}

} // namespace
