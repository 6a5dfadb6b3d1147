// Money: the counters, cabinets and cash machines of banks, and the goods that are kept there.

#include "protocol/event/blocks.h"

#include <devcodec/event/finance.h>

namespace devcodec {

namespace {

constexpr std::string_view goodsNames[] = {"", "RMB", "Key", "Seal", "Card"};

template <class Event>
void fillCounter(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nHumanDetectRegionNum = ParsePointArray16(data["HumanDetectRegion"], e.stuHumanDetectRegion);
}

void fillGoods(EventContext& ctx, json::Value data, DEV_EVENT_GOODS_DETECTION_INFO& e) {
    readGrouped(ctx, data, e);
    e.emObjectType = TextToEnum(data["ObjectType"], goodsNames);
}

void readSensor(json::Value sensor, CabinetSensorInfo& r) noexcept {
    r.dbValue = sensor["Value"];
    sensor["Unit"].text(r.szUnit);
}

void fillCabinet(EventContext&, json::Value data, DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO& e) {
    data["UserID"].text(e.szUserID);
    data["AlarmType"].text(e.szAlarmType);
    e.nAlarmLevel = data["AlarmLevel"];
    const json::Value alarm = data["AlarmInfo"], battery = alarm["BatteryLowPower"];
    e.nBatteryVoltage = battery["Voltage"];
    e.nBatteryPercent = battery["Percent"];
    readSensor(alarm["TempSensor"], e.stuTemperature);
    readSensor(alarm["HumiditySensor"], e.stuHumidity);
}

void fillCashBox(EventContext& ctx, json::Value data, DEV_EVENT_CASH_BOX_STATE_INFO& e) {
    readUsual(ctx, data, e);
    e.nState = data["State"];
}

const EventRow rows[] = {
    event<readUsual<DEV_EVENT_INSTALL_CARD_READER_INFO>>("InstallCardReader"),
    event<fillCounter<DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO>>("FinanceContrabandDetect"),
    event<fillCounter<DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO>>("FinanceCashTransaction"),
    event<fillGoods>("GoodsDetection"),
    event<readUsual<DEV_EVENT_PERSONNEL_COEXISTENCE_INFO>>("PersonnelCoexistence"),
    event<fillCashBox>("CashBoxState"),
    event<fillCabinet>("FinancialCabinetAlarmEvent"),
    event<readPlaced<DEV_EVENT_ATM_SMASH_DETECTION_INFO>>("ATMSmashDetection"),
    event<readPlaced<DEV_EVENT_PROXY_CUSTOMER_CUSTODY_DETECTION_INFO>>("ProxyCustomerCustodyDetection"),
};

} // namespace

extern const EventFamily finance = {rows};

} // namespace devcodec
