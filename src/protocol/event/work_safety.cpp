// Safety at work: what people wear, whether enough of them are there, and what they keep away from.

#include "protocol/convert/human.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/work_safety.h>

namespace devcodec {

namespace {

// clang-format off
constexpr std::string_view clothesTypeNames[] = {
    "", "Helmet", "Clothes", "WorkPants", "ProtectiveSuit", "ShoesCover", "SafetyRope", "NormalHat", "Mask",
    "Apron", "Glove", "Boot", "NoHat", "Prohelmet", "FireProofClothes", "Uniform", "Multimeter",
    "BreathingMask", "Glasses", "Vest", "WristGuard", "SafetyShoes", "Hood", "SafeBelt", "Shoes", "Armband",
    "Hair", "DressCode", "EmployeeClothes"};
// clang-format on
static_assert(std::size(clothesTypeNames) == 29);
constexpr std::string_view workActionNames[] = {"", "NoWorker", "SingleWorker", "NoRedVest"};
constexpr std::string_view workStateNames[] = {
    "", "NoWorker", "SingleWorker", "NoWorkLeader", "HandDisinfection", "FootDip", "ShoesChange"};

std::int32_t colorOf(json::Value word) noexcept { return TextToEnum(word, HumanColorNames); }

// Things that are worn come as {"HasMask": 1, "HasLegalMask": 0}. What is known of some is taken as it is,
// and of others only if it makes sense. Each of these tells whether the device said anything of its item.
bool readWorn(json::Value item, const char* has, const char* legal, WornItem& r) noexcept {
    r.nHas = item[has];
    r.nLegal = numberOr(item[legal], 2);
    return item.present();
}
bool readKnownWorn(json::Value item, const char* has, const char* legal, WornItem& r) noexcept {
    if (item.isNull()) return false;
    r.nHas = GetJsonIntInRange(item[has], 1, 2, 0);
    r.nLegal = GetJsonIntInRange(item[legal], 0, 1, 2);
    return true;
}

// The same for things whose colour counts.
bool readColored(json::Value item, const char* has, const char* color, ColoredItem& r) noexcept {
    r.nHas = item[has];
    r.emColor = colorOf(item[color]);
    return item.present();
}
bool readKnownColored(json::Value item, const char* has, const char* color, ColoredItem& r) noexcept {
    r.nHas = GetJsonIntInRange(item[has], 1, 3, 0);
    r.emColor = colorOf(item[color]);
    return item.present();
}

void readLinkGroup(json::Value group, WorkClothesLinkGroupInfo& r) noexcept {
    group["GroupID"].text(r.szGroupID);
    group["FeatureName"].text(r.szFeatureName);
    r.nSimilarity = group["Similarity"];
    r.nSampleAttributes = group["SampleAttributes"];
    group["GroupName"].text(r.szGroupName);
}

void readHelmet(json::Value helmet, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bHelmet = helmet.present();
    if (!e.bHelmet) return;
    e.emHasHelmet = IntUpTo(helmet["HasHelmet"], 3);
    e.emHelmetColor = colorOf(helmet["HelmetColor"]);
    e.nHelmetFlag = helmet["HelmetFlag"];
    e.nReportFlag = numberOr<std::uint32_t>(helmet["ReportFlag"], -1);
    e.nHasLegalHelmet = numberOr<std::uint32_t>(helmet["HasLegalHat"], 2);
    e.nIsCompliant = helmet["IsCompliant"];
}

void readClothes(json::Value clothes, Heap& heap, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bClothes = clothes.present();
    e.emHasClothes = IntUpTo(clothes["HasClothes"], 2);
    e.emClothesColor = colorOf(clothes["ClothesColor"]);
    e.emHasLegalClothes = IntUpTo(clothes["HasLegalClothes"], 2);
    e.emTrousersColor = colorOf(clothes["TrousersColor"]);
    e.nUpClothesType = clothes["UpClothesType"];
    e.nDownClothesType = clothes["DownClothesType"];
    e.nCutoutPolicy = plusOne(clothes["CutoutPolicy"]);
    clothes["LinkGroupName"].text(e.szLinkGroupName);
    clothes["LinkGroupID"].text(e.szLinkGroupID);
    e.pstuLinkGroups = makeList<readLinkGroup>(clothes["LinkGroupInfo"], heap, e.nLinkGroupNum);
}

void readShoesSamples(json::Value shoes, ShoesExInfo& r) noexcept {
    shoes["LinkGroupName"].text(r.szLinkGroupName);
    shoes["LinkGroupID"].text(r.szLinkGroupID);
    r.nCutoutPolicy = plusOne(shoes["CutoutPolicy"]);
}

void readEmployeeClothes(json::Value clothes, Heap& heap, EmployeeClothesInfo& r) noexcept {
    clothes["LinkGroupName"].text(r.szLinkGroupName);
    clothes["LinkGroupID"].text(r.szLinkGroupID);
    r.nCutoutPolicy = clothes["CutoutPolicy"];
    r.nLinkGroupNum = readList<readLinkGroup>(clothes["LinkGroupInfo"], heap, r.stuLinkGroups);
}

void readPants(json::Value pants, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bWorkPants = pants.present();
    e.stuWorkPants = {IntUpTo(pants["HasPants"], 2), colorOf(pants["PantsColor"])};
}

void readGlasses(json::Value glasses, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bGlasses = glasses.present();
    e.emGlassesType = e.bGlasses ? GetJsonIntInRange(glasses["GlassesType"], 0, 6, -1) : 0;
    e.nGlassesLegalMask = numberOr(glasses["GlassesLegalMask"], 2);
}

void readBreathingMask(json::Value mask, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bBreathingMask = mask.present();
    e.nHasBreathingMask = mask["HasBreathingMask"];
    e.nHasLegalBreathingMask = mask["HasLegalBreathingMask"];
}

void readRope(json::Value rope, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bSafetyRope = rope.present();
    e.emHasSafetyRope = GetJsonIntInRange(rope["HasSafeRope"], 1, 2, 0);
    e.nSafetyRopeCompliant = e.bSafetyRope ? rope["CompliantType"].i32() : 2;
}

void readHead(json::Value hair, json::Value hood, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bHair = hair.present();
    e.nHairStyle = hair["HairStyle"];
    e.nHasLegalHair = numberOr(hair["HasLegalHair"], 2);
    e.bHood = hood.present();
    e.nHasHood = hood["HasHood"];
    e.nHasLegalHood = numberOr(hood["HasLegalHood"], 2);
}

void readShoes(json::Value shoes, Heap& heap, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    e.bShoes = shoes.present();
    e.nHasShoes = shoes["HasShoes"];
    e.nHasLegalShoes = e.bShoes ? shoes["HasLegalShoes"].i32() : 2;
    e.nShoesType = shoes["ShoesType"];
    shoes["ShoesColor"].text(e.szShoesColor);
    e.pstuShoesEx = makeSent<readShoesSamples>(shoes, heap);
}

void fillWorkClothes(EventContext& ctx, json::Value data, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectID = data["ObjectID"];
    e.emType = TextToEnum(data["Type"], clothesTypeNames);
    e.nAlarmType = data["AlarmType"];
    e.nLegalAlarmType = plusOne(data["LegalAlarmType"]);
    e.pstuObjects = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, e.nObjectNum);
    ParseImageInfo(data["HumanImage"], e.stuHumanImage);

    readHelmet(data["Helmet"], e);
    readClothes(data["Clothes"], ctx.heap, e);
    readPants(data["WorkPants"], e);
    readGlasses(data["Glasses"], e);
    readBreathingMask(data["BreathingMask"], e);
    readRope(data["SafetyRope"], e);
    readHead(data["Hair"], data["Hood"], e);
    readShoes(data["Shoes"], ctx.heap, e);
    e.pstuEmployeeClothes = makeSent<readEmployeeClothes>(data["EmployeeClothes"], ctx.heap);

    e.bNormalHat = readKnownWorn(data["NormalHat"], "HasHat", "HasLegalHat", e.stuNormalHat);
    e.bNoHat = readKnownWorn(data["NoHat"], "HasHat", "HasLegalHat", e.stuNoHat);
    e.bMask = readKnownWorn(data["Mask"], "HasMask", "HasLegalMask", e.stuMask);
    e.bApron = readKnownWorn(data["Apron"], "HasApron", "HasLegalApron", e.stuApron);
    e.bGlove = readKnownWorn(data["Glove"], "HasGlove", "HasLegalGlove", e.stuGlove);
    e.bBoot = readKnownWorn(data["Boot"], "HasBoot", "HasLegalBoot", e.stuBoot);
    e.bShoesCover = readKnownWorn(data["ShoesCover"], "HasCover", "HasLegalCover", e.stuShoesCover);
    e.bSafeBelt = readWorn(data["SafeBelt"], "HasSafeBelt", "HasLegalSafeBelt", e.stuSafeBelt);
    e.bVest = readWorn(data["Vest"], "HasVest", "HasLegalVest", e.stuVest);
    e.bSafetyShoes = readWorn(data["SafetyShoes"], "HasSafetyShoes", "HasLegalSafetyShoes", e.stuSafetyShoes);
    e.bWristGuard = readWorn(data["WristGuard"], "HasWristGuard", "HasLegalWristGuard", e.stuWristGuard);
    e.bArmband = readWorn(data["Armband"], "HasArmband", "HasLegalArmband", e.stuArmband);

    e.bProhelmet = readKnownColored(data["Prohelmet"], "HasHat", "HatColor", e.stuProhelmet);
    e.bFireProofClothes = readKnownColored(data["FireProofClothes"], "HasFireProofClothes",
                                           "FireProofClothesColor", e.stuFireProofClothes);
    e.bProtectiveSuit =
        readColored(data["ProtectiveSuit"], "HasProtectiveSuit", "ProtectiveSuitColor", e.stuProtectiveSuit);
    e.bUniform = readColored(data["Uniform"], "HasUniform", "UniformColor", e.stuUniform);
}

void fillWorkState(EventContext& ctx, json::Value data, DEV_EVENT_WORK_STAT_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nObjectID = data["ObjectID"];
    e.emType = TextToEnum(data["Type"], workStateNames);
    e.nActionNum = readList(data["Action"], e.emActions, workActionNames);
    e.pstuObjects = makeList<ParseMsgObjectEx2>(data["Objects"], ctx.heap, e.nObjectNum);
}

void fillKitchenClothes(EventContext& ctx, json::Value data,
                        DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    data["ClassAlias"].text(e.szClassAlias);
    ParseImageInfo(data["HumanImage"], e.stuHumanImage);
    ParseImageInfo(data["FaceImage"], e.stuFaceImage);
    e.nObjectID = data["ObjectID"];
    e.emHasMask = GetJsonIntInRange(data["HasMask"], 0, 2, 0);
    e.emHasChefHat = GetJsonIntInRange(data["HasChefHat"], 0, 2, 0);
    e.emHasChefClothes = GetJsonIntInRange(data["HasChefClothes"], 0, 2, 0);
    e.emChefClothesColor = TextToEnum(data["ChefClothesColor"], ObjectColorNames); // not those of workers
}

// The result of an analysis task lists its pictures itself.
void fillKitchenResult(EventContext& ctx, json::Value data,
                       DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO& e) {
    fillKitchenClothes(ctx, data, e);
    e.nImageNum = readList<readImageItem>(data["Image"], ctx.heap, e.stuImages);
}

void fillElectrostaticBall(EventContext& ctx, json::Value data, DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.nUpstairsLineNum = readList<ExactPoint>(data["UpstairsLine"], ctx.heap, e.stuUpstairsLine);
    e.nDownstairsLineNum = readList<ExactPoint>(data["DownstairsLine"], ctx.heap, e.stuDownstairsLine);
}

void fillPersonTransport(EventContext& ctx, json::Value data, DEV_EVENT_PERSON_TRANS_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nViolationNum = readList(data["Violation"], e.szViolation);
}

const EventRow rows[] = {
    event<fillWorkClothes>("WorkClothesDetection"),
    event<fillWorkState>("WorkStatDetection"),
    event<fillKitchenClothes>("SmartKitchenClothesDetection"),
    event<fillElectrostaticBall>("TouchElectrostaticBall"),
    event<readUsual<DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO>>("OxygenCylinderDetection"),
    event<fillPersonTransport>("PersonTransDetection"),
};
const EventRow taskRows[] = {event<fillKitchenResult>("SmartKitchenClothesDetection")};

} // namespace

extern const EventFamily workSafety = {rows};
extern const EventFamily workSafetyTasks = {taskRows};

} // namespace devcodec
