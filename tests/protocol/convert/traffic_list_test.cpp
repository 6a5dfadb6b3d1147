/*
 * Checks the records of cars that a gate lets in and of cars that are wanted. Both lists share one
 * record type, and the TrafficList argument decides which of the members are read and written. The
 * texts below serve the round trip and the field checks alike, so a change to them affects both.
 */
#include "protocol/convert/records.h"
#include "protocol/convert/traffic_list.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

// The members common to both lists, without braces so that each list can add its own.
const std::string entry =
    R"("RecNo": 7, "MasterOfCar": "Ada King of Lovelace", "PlateNumber": "K 12345", "PlateType": "DoubleYellow",
    "PlateColor": "Black", "VehicleType": "SaloonCar", "VehicleColor": "Brown", "Province": "Kent",
    "BeginTime": "2026-05-06 07:08:09", "CancelTime": "2027-05-06 07:08:09", "OwnerRemark": "none")";
const std::string allowed =
    "{" + entry + R"(, "AuthorityList": [{"OpenGate": true}, {"OpenGate": false}], "Location": 2,
    "CustomParkNo": "P 3", "DepartMent": "Sales", "CardID": "4711", "TelephoneNumber": "555 0100"})";
const std::string wanted = "{" + entry + R"(, "ControlledType": "Stolen", "ControlledRouteID": 4000000000})";

TrafficListRecord read(const std::string& json, TrafficList list = TrafficList::allowed) {
    TrafficListRecord record = {};
    ParseTrafficListRecord(deviceJson(json).root(), list, record);
    return record;
}

TEST(TrafficListRecords, AreReadAsTheyAreWritten) {
    for (const auto& [json, list] :
         {std::pair{allowed, TrafficList::allowed}, {wanted, TrafficList::wanted}}) {
        json::Document document;
        PacketTrafficListRecord(document.build(), list, read(json, list));
        // normal() brings the source text into a form that can be compared with the written one.
        EXPECT_EQ(json::write(document.root()), normal(json));
    }
}

TEST(TrafficListRecords, HaveWhatTheirListKnows) {
    TrafficListRecord r = read(allowed);
    EXPECT_EQ(numbers(r.dwSize, r.nRecNo, r.emPlateType, r.emPlateColor, r.emVehicleType, r.emVehicleColor,
                      r.stuBeginTime.year, r.stuCancelTime.year),
              numbers(804, 7, 3, 4, 32, 10, 2026, 2027));
    // The short field keeps 15 characters of the name, and the Ex field has all of it.
    EXPECT_STREQ(r.szMasterOfCar, "Ada King of Lov");
    EXPECT_STREQ(r.szMasterOfCarEx, "Ada King of Lovelace");
    EXPECT_EQ(numbers(r.bLocation, r.nLocation), numbers(1, 2));

    r = read(wanted, TrafficList::wanted);
    EXPECT_EQ(numbers(r.emControlledType, r.nControlledRouteID), numbers(13, 4000000000));
    // Read as an allowed car, the same text must not fill what belongs to the wanted list.
    EXPECT_EQ(read(wanted).nControlledRouteID, 0U);
    // Names are matched with their case: "stolen" isn't "Stolen" and gives 0.
    EXPECT_EQ(read(R"({"ControlledType": "stolen"})", TrafficList::wanted).emControlledType, 0);
    // A value that is no object leaves the record untouched, even its size.
    EXPECT_EQ(read("null").dwSize, 0U);
}

TEST(TrafficListRecords, TellWhoseGateOpens) {
    const auto authorities = [](const std::string& list) {
        const TrafficListRecord r = read(R"({"AuthorityList": )" + list + "}");
        Numbers all = numbers(r.nAuthorityNum);
        // Packs each slot in use into one number: 11 is type 1 with the gate open, 10 is type 1
        // with it closed. A size of 0 marks a slot that was not filled.
        for (const TrafficListAuthority& a : r.stuAuthorityList)
            if (a.dwSize != 0) append(all, 10 * a.emType + a.bEnable);
        return all;
    };
    // The empty item keeps its slot but isn't counted, so the count of 2 goes with three filled
    // slots.
    EXPECT_EQ(authorities(R"([{"OpenGate": true}, {}, {"OpenGate": false}])"), numbers(2, 11, 0, 10));
    EXPECT_EQ(authorities(R"([{"OpenGate": true}])"), numbers(1, 11));
    EXPECT_EQ(authorities(R"({"OpenGate": true})"), numbers(1, 11));
    EXPECT_EQ(authorities("7"), numbers(0));

    std::string many = R"([{"OpenGate": true})";
    // With the first one this makes 21 authorities, of which 16 are kept.
    for (int i = 0; i < 20; ++i) many += R"(, {"OpenGate": true})";
    EXPECT_EQ(read(R"({"AuthorityList": )" + many + "]}").nAuthorityNum, 16);
}

} // namespace
