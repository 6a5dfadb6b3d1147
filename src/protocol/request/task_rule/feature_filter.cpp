#include "protocol/request/task_rule/feature_filter.h"

#include "protocol/convert/human.h"
#include "protocol/convert/vehicle_words.h"
#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

namespace {

// Whether the place of a value that says nothing stays empty in the list, or gets an empty text.
enum class None { skipped, empty };

void feature(const Writer& io, const char* key, const Feature& r, Names names, None none = None::skipped) {
    const json::Builder json = io.json[key];
    json["Enable"] = r.enable;
    for (std::size_t i = 0; r.enable && i < r.showList.size(); ++i)
        if (r.showList[i] != 0 || none == None::empty) json["ShowList"][i] = EnumToText(r.showList[i], names);
}

// Numbers of the device's own.
void feature(const Writer& io, const char* key, const Feature& r, std::optional<std::int32_t> none = {}) {
    const json::Builder json = io.json[key];
    json["Enable"] = r.enable;
    for (std::size_t i = 0; r.enable && i < r.showList.size(); ++i)
        if (r.showList[i] != none) json["ShowList"][i] = r.showList[i];
}

constexpr auto ageRange = [](auto& io, auto& r) {
    io.word("Name", r.age, AgeNames);
    io.nums("Range", r.range);
};

constexpr auto human = [](auto& io, auto& r) {
    feature(io, "Age", r.age, AgeNames);
    if (r.age.enable) io.inside("Age", [&](auto& age) { age.list("Desc", r.age.desc, ageRange); });
    feature(io, "Sex", r.sex, SexNames);
    feature(io, "Emotion", r.emotion, EmotionNames);
    feature(io, "Glasses", r.glasses);
    if (r.glasses.enable) io.json["Glasses"]["HasGlasses"] = r.glasses.hasGlasses;
    feature(io, "Mask", r.mask, 0);
    feature(io, "Beard", r.beard, BeardNames);
    feature(io, "CoatType", r.coatType, CoatTypeNames);
    feature(io, "CoatColor", r.coatColor, HumanColorNames, None::empty);
    feature(io, "TrousersType", r.trousersType, TrousersTypeNames);
    feature(io, "TrousersColor", r.trousersColor, HumanColorNames, None::empty);
    feature(io, "HasBag", r.hasBag, BagNames);
    feature(io, "HasUmbrella", r.hasUmbrella, UmbrellaNames);
    feature(io, "RainCoat", r.rainCoat, RainCoatNames);
    feature(io, "HasHat", r.hasHat, HatNames);
    feature(io, "Helmet", r.helmet, HumanColorNames, None::empty);
    if (r.helmet.enable) io.json["Helmet"]["HasHelmet"] = r.helmet.hasHelmet;
    feature(io, "Vest", r.vest, -1);
    feature(io, "HairStyle", r.hairStyle, HairStyleNames);
    feature(io, "Angle", r.angle, AngleNames);
    feature(io, "HoldBaby", r.holdBaby, HoldBabyNames);
};

constexpr auto vehicle = [](auto& io, auto& r) {
    feature(io, "VehicleColor", r.vehicleColor, ObjectColorNames);
    feature(io, "Brand", r.brand);
    feature(io, "VehicleType", r.vehicleType, VehicleTypeNames);
    feature(io, "PlateColor", r.plateColor, PlateColorNames, None::empty);
    feature(io, "Calling", r.calling, CallingNames);
    feature(io, "SafeBelt", r.safeBelt, SafeBeltNames);
    feature(io, "Attachment", r.attachment, AttachmentNames);
};

constexpr auto nonMotor = [](auto& io, auto& r) {
    feature(io, "NonMotorColor", r.nonMotorColor, ObjectColorNames);
    io.inside("NumOfCycling", [&](auto& riders) {
        riders.flag("Enable", r.numOfCyclingEnable);
        if (r.numOfCyclingEnable) riders.num("ShowList", r.numOfCycling);
    });
    feature(io, "Category", r.category, NonMotorCategoryNames);
};

constexpr auto featureFilter = [](auto& io, auto& r) {
    io.object("Human", r.human, human);
    io.object("Vehicle", r.vehicle, vehicle);
    io.object("NonMotor", r.nonMotor, nonMotor);
    io.inside("Boat", [&](auto& boat) { feature(boat, "BoatType", r.boatType, BoatTypeNames); });
};

} // namespace

void PacketCompliantFilter(json::Builder compliant, const CompliantFilter& r) {
    const Writer io(compliant);
    io.num("CompliantType", r.compliantType);
    io.flag("CompliantEnable", r.compliantEnable);
    if (r.compliantEnable) io.object("CompliantFormat", r.format, featureFilter);
}

} // namespace devcodec::rules
