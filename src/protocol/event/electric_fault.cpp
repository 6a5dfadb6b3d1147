// What an inspection of power lines and substations finds.

#include "protocol/event/blocks.h"

#include <devcodec/event/electric_fault.h>

namespace devcodec {

namespace {

// clang-format off
constexpr std::string_view ruleNames[] = {
    "", "AirborneDetect", "NestDetect", "DialDetect", "LeakageDetect", "DoorDetect", "RespiratorDetect",
    "SmokingDetect", "InsulatorDetect", "CoverPlateDetect", "PressingPlateDetect", "CorrosionDetect"};
constexpr std::string_view respiratorNames[] = {
    "", "Normal", "SilicaGelColorChange", "SilicaGelBarrelBroken", "AbnormalOilLevel", "NormalOilLevel",
    "OilSealBroken"};
constexpr std::string_view corrosionNames[] = {
    "", "ConductiveJointRusty", "ConductiveLeadRusty", "GroundLeadRusty", "SecJunctionBox"};
// clang-format on
constexpr std::string_view airborneNames[] = {"", "PlasticBag", "Textile", "Kite"};
constexpr std::string_view dialNames[] = {"",           "Normal",      "Dim",
                                          "DialBroken", "ShellBroken", "AbnormalReading"};
constexpr std::string_view doorNames[] = {"", "Open", "Close"};
constexpr std::string_view insulatorNames[] = {"", "Normal", "Broken", "SurfaceDirty"};
constexpr std::string_view coverPlateNames[] = {"", "Normal", "Broken"};
constexpr std::string_view pressingPlateNames[] = {"", "Disconnect", "Close"};
constexpr std::string_view wearNames[] = {"Unknown", "WorkClothes", "Helmet"};
constexpr std::string_view leakageNames[] = {"", "GroundOil", "InterfaceOil"};

void readBox(json::Value item, Rect& box) noexcept { ParseIntArray4(item["BoundingBox"], box); }

// Findings of one kind, whose states have words of their own.
template <const auto& stateNames, class Finding>
std::int32_t readFindings(json::Value list, Finding (&findings)[8],
                          std::string_view state = "State") noexcept {
    const int count = list.isArray() ? list.size(8) : 0;
    for (int i = 0; i < count; ++i) {
        findings[i].emState = TextToEnum(list[i][state], stateNames);
        readBox(list[i], findings[i].stuBoundingBox);
        if constexpr (requires { findings[i].nConfidence; }) findings[i].nConfidence = list[i]["Confidence"];
    }
    return count;
}

void readFaultObject(json::Value object, ElectricFaultObject& r) noexcept {
    object["FaultType"].text(r.szFaultType);
    ParseShortRect(object["BoundingBox"], r.stuBoundingBox);
    r.nObjectID = object["ObjectID"];
}

// What some devices add to three of the lists.
void readExtension(json::Value data, Heap& heap, DEV_EVENT_ELECTRICFAULTDETECT_INFO& e) noexcept {
    constexpr std::uint32_t groundOil = 1;
    const auto extensionFor = [&](json::Value item) {
        const bool needed = item["State"].present() || item["Confidence"].present();
        if (needed && !e.pstuExtendDetectEx) e.pstuExtendDetectEx = heap.make<ElectricDetectEx>();
        return needed ? e.pstuExtendDetectEx : nullptr;
    };
    for (int i = 0; i < 8; ++i) {
        const json::Value leakage = data["LeakageDetect"][i], respirator = data["RespiratorDetect"][i],
                          insulator = data["InsulatorDetect"][i];
        if (auto* r = extensionFor(leakage)) {
            const json::Value state = leakage["State"];
            r->stuLeakageDetectInfoEx[i].emState =
                state.present() ? TextToEnum(state, leakageNames) : groundOil;
            r->stuLeakageDetectInfoEx[i].nConfidence = leakage["Confidence"];
        }
        if (auto* r = extensionFor(respirator))
            r->stuRespiratorDetectInfoEx[i].nConfidence = respirator["Confidence"];
        if (auto* r = extensionFor(insulator))
            r->stuInsulatorDetectInfoEx[i].nConfidence = insulator["Confidence"];
    }
}

void fillFault(EventContext& ctx, json::Value data, DEV_EVENT_ELECTRICFAULTDETECT_INFO& e) {
    readUsual(ctx, data, e);
    e.nEnableRuleNum = readList(data["EnableRules"], e.emEnableRules, ruleNames);
    e.nAirborneNum = readFindings<airborneNames>(data["AirborneDetect"], e.stuAirborne, "Type");
    e.nNestNum = readList<readBox>(data["NestDetect"], ctx.heap, e.stuNest);
    e.nDialNum = readFindings<dialNames>(data["DialDetect"], e.stuDial);
    e.nLeakageNum = readList<readBox>(data["LeakageDetect"], ctx.heap, e.stuLeakage);
    e.nDoorNum = readFindings<doorNames>(data["DoorDetect"], e.stuDoor);
    e.nRespiratorNum = readFindings<respiratorNames>(data["RespiratorDetect"], e.stuRespirator);
    e.nSmokingNum = readList<readBox>(data["SmokingDetect"], ctx.heap, e.stuSmoking);
    e.nInsulatorNum = readFindings<insulatorNames>(data["InsulatorDetect"], e.stuInsulator);
    e.nCoverPlateNum = readFindings<coverPlateNames>(data["CoverPlateDetect"], e.stuCoverPlate);
    e.nPressingPlateNum = readFindings<pressingPlateNames>(data["PressingPlateDetect"], e.stuPressingPlate);
    e.nCorrosionNum = readFindings<corrosionNames>(data["MetalCorrosion"], e.stuCorrosion);
    e.nWearNum = readFindings<wearNames>(data["WearDetect"], e.stuWear);
    readExtension(data, ctx.heap, e);
    e.pstuFaultObjects = makeList<readFaultObject>(data["Objects"], ctx.heap, e.nFaultObjectNum, 10);
}

const EventRow rows[] = {event<fillFault>("ElectricFaultDetect")};

} // namespace

extern const EventFamily electricFault = {rows};

} // namespace devcodec
