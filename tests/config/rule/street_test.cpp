// Rules that keep streets and shops in order.

#include "config/rule/rules.h"

#include <devcodec/rule/street.h>

using namespace devcodec::test;

namespace {

// Sends the rules for streets and shops through expectRules, which parses each config, packs it
// again and compares the texts, without a look at the fields.
TEST(StreetRules, ComeBackAsTheyWereSent) {
    // The object stays open for the members that a type adds, so each use has to close it. The
    // region number 4000000000 is too large for a signed 32-bit field and must not turn negative.
    const std::string place = R"({"DetectRegion": [[1, 2], [3, 4]], "Sensitivity": 5, "MinDuration": 6,
                                  "TrackDuration": 7, "DetectRegionNumber": 4000000000)";
    // IntelliShelf has no region at all, which is null in the text, and 65535 is the largest
    // number that 16 bits hold.
    expectRules({
        {"BannerDetection",
         R"({"DetectRegion": [[1, 2]], "MinDuration": 3, "ReportInterval": 4, "Sensitivity": 5})"},
        {"ShopPresence", R"({"DetectRegion": [[1, 2]], "Sensitivity": 5, "MinDuration": 6, "TrackDuration": 7,
                             "ShopAddress": "Elm Street 1"})"},
        {"FlowBusiness",
         R"({"DetectRegion": [[1, 2]], "Sensitivity": 5, "MinDuration": 6, "TrackDuration": 7})"},
        {"GarbageExposure", place + "}"},
        {"DustbinOverflow", place + "}"},
        {"DoorFrontDirty", place + R"(, "ShopAddress": "Elm Street 1"})"},
        {"IntelliShelf", R"({"DetectRegion": null, "Threshold": 65535, "AreaID": 3})"},
        {"ShopWindowPost", place + R"(, "ShopAddress": "Elm Street 1"})"},
        {"ShopSignAbnormal", place + R"(, "ShopAddress": ""})"},
        {"DregsUncoveredDetection", R"({"DetectRegion": [[1, 2]]})"},
        {"StreetSuncure", place + R"(, "ReportInterval": 8})"},
        {"OutdoorAD", place + R"(, "ReportInterval": 8})"},
        {"HuddleMaterial", place + R"(, "ReportInterval": 8})"},
    });
}

} // namespace
