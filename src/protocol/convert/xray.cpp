#include "protocol/convert/xray.h"

#include "protocol/convert/members.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/scene.h"

#include <iterator>

namespace devcodec {
namespace {

std::int32_t gradeOf(json::Value object) noexcept { return GetJsonIntInRange(object["Grade"], 0, 2, -1); }

constexpr auto insideObject = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        r.emGrade = gradeOf(io.json);
    else
        io.num("Grade", r.emGrade, Absent{-1});
    io.text("Type", r.szType);
    if (Io::reading || r.emType != 0) io.word("Type", r.emType, XRayItemNames);
    io.num("Similarity", r.nSimilarity);
    io.as("BoundingBox", r.stuBoundingBox, intArray4);
    io.num("CommonObjectType", r.nCommonObjectType);
    io.as({"CommonGrade", r.nCommonGrade}, r.nCommonGrade, oneMore);
};

constexpr auto picture = [](auto& io, auto& r) {
    io.num("Offset", r.nOffset);
    io.num("Length", r.nLength);
};

// Reading fills the arrays in the record and those in the heap; the application chooses which are written.
constexpr auto package = []<class Io>(Io& io, auto& r) {
    io.text("PackageTag", r.szPackageTag);
    if (Io::reading || !r.bUseInsideEx) {
        io.list("MainViewInside", r.stuMainViewInside, r.nMainViewInsideNum, insideObject);
        io.list("SlaveViewInside", r.stuSlaveViewInside, r.nSlaveViewInsideNum, insideObject);
    }
    if (Io::reading || r.bUseInsideEx) {
        io.list("MainViewInside", callers(r.pstuMainViewInsideEx, r.nMainViewInsideExNum),
                r.nMainViewInsideExNum, insideObject);
        io.list("SlaveViewInside", callers(r.pstuSlaveViewInsideEx, r.nSlaveViewInsideExNum),
                r.nSlaveViewInsideExNum, insideObject);
    }
    io.list("ImageInfo", r.stuImageInfo, r.nImageInfoNum, picture);
    io.text("InspectorID", r.szInspectorID, Empty::left);
    io.text("ClientType", r.szClientType, Empty::left);
};

void readView(json::Value view, XRayViewInfo& r) noexcept {
    r.emViewType = IntUpTo(view["ViewType"], 3);
    r.nEnergyLength = view["EnergyLength"];
    view["EnergyPath"].text(r.szEnergyPath);
    r.nColorLength = view["ColorLength"];
    view["ColorPath"].text(r.szColorPath);
    r.nColorOverlayLength = view["ColorOverlayLength"];
    view["ColorOverlayPath"].text(r.szColorOverlayPath);
    r.nVisibleLightLength = view["VisibleLightLength"];
    view["VisibleLightPath"].text(r.szVisibleLightPath);

    const json::Value objects = view["Object"];
    r.nObjectNum = objects.isArray() ? objects.size(std::size(r.stuObjects)) : 0;
    for (std::int32_t i = 0; i < r.nObjectNum; ++i) {
        const json::Value object = objects[i], type = object["Type"], grade = object["CommonGrade"];
        XRayViewObject& o = r.stuObjects[i];
        o.emType = GetXRayItemType(type);
        if (o.emType == 0) type.text(o.szType);
        o.emGrade = gradeOf(object);
        o.nSimilarity = object["Similarity"];
        o.nCommonObjectType = object["CommonObjectType"];
        o.nCommonGrade = grade.present() ? static_cast<std::int32_t>(grade.u32()) : -1;
    }
}

constexpr auto waybillImage = [](auto& io, auto& r) {
    io.num("Type", r.nType, Absent{-1});
    picture(io, r);
};

constexpr auto idCard = [](auto& io, auto& r) {
    io.text("Number", r.szNumber, Empty::left);
    io.text("Name", r.szName, Empty::left);
    io.num("Gender", r.nGender, Absent{-1});
    io.text("Nation", r.szNation, Empty::left);
    io.text("BirthDate", r.szBirthDate, Empty::left);
    io.text("Address", r.szAddress, Empty::left);
    io.list("Image", r.stuImages, r.nImageNum, waybillImage);
};

constexpr auto goods = [](auto& io, auto& r) {
    waybillImage(io, r);
    io.num("Quantity", r.nQuantity);
    io.text("Agent", r.szAgent, Empty::left);
    io.text("GoodsName", r.szGoodsName, Empty::left);
    io.text("GoodsType", r.szGoodsType, Empty::left);
    io.text("FlightNumber", r.szFlightNumber, Empty::left);
    io.text("Departure", r.szDeparture, Empty::left);
    io.text("Arrival", r.szArrival, Empty::left);
    io.text("FlightDate", r.szFlightDate, Empty::left);
    io.num("Weight", r.fWeight);
};

constexpr auto waybillMembers = [](auto& io, auto& r) {
    io.text("Number", r.szNumber, Empty::left);
    io.list("IDCardInfo", r.stuIdCards, r.nIdCardNum, idCard);
    io.list("ImageInfo", r.stuGoods, r.nGoodsNum, goods);
};

} // namespace

void ParseXRayInsideObject(json::Value item, XRayInsideObject& r) noexcept {
    Reader io(item);
    insideObject(io, r);
}

void ParseXRayPackage(json::Value object, Heap& heap, XRayPackageInfo& r) noexcept {
    const auto roomFor = [&](json::Value list, std::int32_t& count) {
        count = list.isArray() ? list.size() : 0;
        return heap.make<XRayInsideObject>(count);
    };
    r.pstuMainViewInsideEx = roomFor(object["MainViewInside"], r.nMainViewInsideExNum);
    r.pstuSlaveViewInsideEx = roomFor(object["SlaveViewInside"], r.nSlaveViewInsideExNum);
    Reader io(object);
    package(io, r);
}

void PacketXRayPackage(json::Builder object, const XRayPackageInfo& r) {
    Writer io(object);
    package(io, r);
}

void ParseXRayViewRecord(json::Value inspection, XRayViewRecord& r) noexcept {
    ParseTimeText(inspection["Time"], r.stuTime);
    r.nChannelIn = inspection["ChannelIn"];
    r.nChannelOut = inspection["ChannelOut"];
    inspection["User"].text(r.szUser);
    const json::Value views = inspection["ViewInfo"];
    for (std::size_t i = 0; i < std::size(r.stuViewInfo) && views[i].present(); ++i)
        readView(views[i], r.stuViewInfo[i]);
}

void ParseWaybillInfo(json::Value waybill, WaybillInfo& r) noexcept {
    Reader io(waybill);
    waybillMembers(io, r);
}

void PacketWaybillInfo(json::Builder waybill, const WaybillInfo& r) {
    Writer io(waybill);
    waybillMembers(io, r);
}

} // namespace devcodec
