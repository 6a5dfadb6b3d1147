#include "config/catalogue.h"

#include "utils/text.h"

#include <algorithm>
#include <vector>

namespace devcodec::config {

std::span<const Configuration* const> catalogue() {
    // Never destroyed, like all objects of the library: applications call it from destructors of their own
    // global objects.
    static const auto& sorted = *new const std::vector<const Configuration*>([] {
        std::vector<const Configuration*> all;
        const auto add = [&](const Family& family) {
            for (const Configuration& configuration : family.configurations) all.push_back(&configuration);
        };
#define ADD(family)                                                                                          \
    extern const Family family;                                                                              \
    add(family)

        // A new file has its line here.
        ADD(accessTables);
        ADD(accessPassageTables);
        ADD(accessTerminalTables);
        ADD(alarmTables);
        ADD(alarmCentreTables);
        ADD(alarmEquipmentTables);
        ADD(alarmIoTables);
        ADD(alarmPanelTables);
        ADD(alarmResponseTables);
        ADD(analyseCapsTables);
        ADD(analyseGlobalTables);
        ADD(analyseModuleTables);
        ADD(analyseSourceTables);
        ADD(audioTables);
        ADD(audioControlTables);
        ADD(basicsTables);
        ADD(burningTables);
        ADD(calibrationTables);
        ADD(capabilitiesTables);
        ADD(compositionTables);
        ADD(deviceInfoTables);
        ADD(diagnosisTables);
        ADD(disksTables);
        ADD(disksPlacesTables);
        ADD(doorStationTables);
        ADD(enclosureTables);
        ADD(encodeTables);
        ADD(encodeCapsTables);
        ADD(equipmentTables);
        ADD(eventSnapshotTables);
        ADD(generalTables);
        ADD(imageTables);
        ADD(intercomTables);
        ADD(lensTables);
        ADD(lightingV2Tables);
        ADD(lightsTables);
        ADD(localDisplayTables);
        ADD(localesTables);
        ADD(locationTables);
        ADD(maintenanceTables);
        ADD(masterSlaveTables);
        ADD(messagesTables);
        ADD(mobileTerminalTables);
        ADD(monitorWallTables);
        ADD(motionDetectTables);
        ADD(nasTables);
        ADD(networkTables);
        ADD(networkServicesTables);
        ADD(overlayTables);
        ADD(panTiltTables);
        ADD(parkingSpaceTables);
        ADD(peripheralsTables);
        ADD(ptzTables);
        ADD(ptzCapsTables);
        ADD(radarTables);
        ADD(radiometryTables);
        ADD(recordTables);
        ADD(recordBackupTables);
        ADD(registrationTables);
        ADD(remoteCameraTables);
        ADD(remoteDeviceTables);
        ADD(remoteInputsTables);
        ADD(ruleSchemesTables);
        ADD(smartHomeTables);
        ADD(soundTables);
        ADD(splitTourTables);
        ADD(statisticsTables);
        ADD(streamingTables);
        ADD(streamSettingsTables);
        ADD(thermographyTables);
        ADD(trackingTables);
        ADD(trafficControlTables);
        ADD(trafficFlowTables);
        ADD(trafficGlobalTables);
        ADD(trafficSnapshotTables);
        ADD(videoAdaptationTables);
        ADD(videoInAnalyseTables);
        ADD(videoInputTables);
        ADD(videoOutputTables);
        ADD(videoWidgetTables);
        ADD(webAccessTables);
        ADD(wirelessTables);
#undef ADD
        std::sort(all.begin(), all.end(),
                  [](const auto* a, const auto* b) { return text::lessNoCase(a->name, b->name); });
        return all;
    }());
    return sorted;
}

const Configuration* find(std::string_view name) {
    const auto all = catalogue();
    const auto found = std::lower_bound(all.begin(), all.end(), name,
                                        [](const Configuration* configuration, std::string_view wanted) {
                                            return text::lessNoCase(configuration->name, wanted);
                                        });
    return found != all.end() && text::equalNoCase((*found)->name, name) ? *found : nullptr;
}

} // namespace devcodec::config
