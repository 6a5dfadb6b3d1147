#include "protocol/request/record_finder_traffic.h"

#include "protocol/convert/non_motor.h"
#include "protocol/convert/rule_words.h"
#include "protocol/convert/vehicle_words.h"

namespace devcodec {

namespace {

constexpr std::string_view snapSourceNames[] = {"Video", "Coil", "Manual"};
constexpr Words snapSources{snapSourceNames, {.unknown = -1}};

} // namespace

// Conditions

void writeCondition(const ConditionWriter& io, const TrafficListCondition& c) {
    io.text("PlateNumber", c.szPlateNumber, Empty::left);
    io.text("PlateNumberVague", c.szPlateNumberVague, Empty::left);
    io.num("QueryResultBegin", c.nQueryResultBegin);
    io.flag("RapidQuery", c.bRapidQuery, Flag::one);
    io.text("Province", c.szProvince, Empty::left);
    io.json["PlateType"] = c.emPlateType ? EnumToText(c.emPlateType, PlateTypeNames) : "Unknown";
}

void writeCondition(const ConditionWriter& io, const TrafficFlowCondition& c) {
    if (c.bChannel == 1) io.num("Channel", c.nChannel);
    if (c.bLane == 1) io.num("Lane", c.nLane);
    if (!c.bStatisticsTime) {
        if (c.bStartTime == 1) io.as("StartTime", c.stuStartTime, timeText);
        if (c.bEndTime == 1) io.as("EndTime", c.stuEndTime, timeText);
    } else if (c.bStartTime && c.bEndTime) {
        io.range("StatisticsTime", SecondsOfUtc(c.stuStartTime), SecondsOfUtc(c.stuEndTime));
    }
}

void writeCondition(const ConditionWriter& io, const VehicleTagCondition& c) {
    if (c.bTime64 && io.time64)
        io.range("ThroughTime", DateTimeToSeconds64(c.stuStartTime64), DateTimeToSeconds64(c.stuEndTime64));
    else
        io.range("ThroughTime", SecondsOfUtc(c.stuStartTime), SecondsOfUtc(c.stuEndTime));
    if (c.bDevID == 1) io.num("DevID", c.nDevID);
    if (c.bMatch == 1) io.flag("Match", c.bMatchValue, Flag::number);
    if (c.bPlateNumber == 1) io.text("PlateNumber", c.szPlateNumber);
}

void writeCondition(const ConditionWriter& io, const VehiclePassCondition& c) {
    if (c.bRecNo == 1) io.range("RecNo", c.nRecNoBegin, c.nRecNoEnd);
    if (c.bTime64 == 1 && io.time64)
        io.range("Time", c.nStartTime64, c.nEndTime64);
    else if (c.bTime == 1)
        io.range("Time", c.nStartTime, c.nEndTime);
    io.compare("Event", "==", c.nEvent);
}

// Records

void readRecord(const Reader& io, TrafficFlowStatRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.num("Channel", r.nChannel);
    io.num("Lane", r.nLane);
    io.num("Vehicles", r.nVehicles);
    io.num("AverageSpeed", r.fAverageSpeed);
    io.num("TimeOccupyRatio", r.fTimeOccupyRatio);
    io.num("SpaceOccupyRatio", r.fSpaceOccupyRatio);
    io.num("SpaceHeadway", r.fSpaceHeadway);
    io.num("TimeHeadway", r.fTimeHeadway);
    io.num("LargeVehicles", r.nLargeVehicles);
    io.num("MediumVehicles", r.nMediumVehicles);
    io.num("SmallVehicles", r.nSmallVehicles);
    io.num("BackOfQueue", r.fBackOfQueue);
    io.num("PasserbyVehicles", r.nPasserbyVehicles);
    io.text("VehiclesMulti", r.szVehiclesMulti);
    io.num("VehiclesMultiFlag", r.nVehiclesMultiFlag);
}

void readRecord(const Reader& io, VehicleTagRecord& r) {
    io.num("RecNo", r.nRecNo);
    r.bMatch = io.json["Match"].i32() == 1;
    io.num("DevID", r.nDevID);
    io.text("CardID", r.szCardID);
    io.num("CardType", r.nCardType);
    io.num("CardProvince", r.nCardProvince);
    io.text("PlateNumber", r.szPlateNumber);
    io.text("ProductionDate", r.szProductionDate);
    io.num("CarType", r.nCarType);
    io.num("Power", r.nPower);
    io.num("Displacement", r.nDisplacement);
    io.num("AntennaID", r.nAntennaID);
    io.num("PlateType", r.nPlateType);
    io.text("InspectionValidity", r.szInspectionValidity);
    io.num("InspectionFlag", r.nInspectionFlag);
    io.num("MandatoryRetirement", r.nMandatoryRetirement);
    io.num("CarColor", r.nCarColor);
    io.num("ApprovedCapacity", r.nApprovedCapacity);
    io.num("ApprovedTotalQuality", r.nApprovedTotalQuality);
    io.as("ThroughTime", r.stuThroughTime, utcTime);
    io.num("UseProperty", r.nUseProperty);
    io.text("PlateCode", r.szPlateCode);
    io.text("PlateSN", r.szPlateSN);
    io.as({"ThroughTime", r.bThroughTime64}, r.stuThroughTime64, utcTime);
}

void readRecord(const Reader& io, VehiclePassRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.num("CreateTime", r.nCreateTime);
    io.num("Time", r.nTime);
    io.num("Event", r.nEvent);
    io.num("Lane", r.nLane);
    io.text("PlateNumber", r.szPlateNumber);
    io.text("DetailedAddress", r.szDetailedAddress);
    io.text("Location", r.szLocation);
    io.text("Country", r.szCountry);
    io.text("PlateSize", r.szPlateSize);
    io.text("IP", r.szIP);
    io.as("RedAttribute", r.nRedAttribute, NumberUpTo{1});
    io.as("BlackAttribute", r.nBlackAttribute, NumberUpTo{1});
    io.word("Category", r.emCategory, RuleVehicleTypeNames);
    io.word("PlateColor", r.emPlateColor, ObjectColorNames);
    io.word("VehicleColor", r.emVehicleColor, ObjectColorNames);
    io.as("JunctionDirection", r.emJunctionDirection, NumberUpTo{2, 2});
    if (io.isSent("SnapSource")) io.word("SnapSource", r.emSnapSource, snapSources);
    io.as("Helmet", r.emHelmet, upTo<2>);
    io.num("HumanNum", r.nHumanNum);
    io.num("CreateTime", r.nCreateTime64);
    io.num("Time", r.nTime64);
}

} // namespace devcodec
