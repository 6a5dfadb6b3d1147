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
        ADD(access);
        ADD(accessPassage);
        ADD(accessTerminal);
        ADD(alarm);
        ADD(alarmCentre);
        ADD(alarmEquipment);
        ADD(alarmIo);
        ADD(alarmPanel);
        ADD(alarmResponse);
        ADD(analyseCaps);
        ADD(analyseGlobal);
        ADD(analyseModule);
        ADD(analyseSource);
        ADD(audio);
        ADD(audioControl);
        ADD(basics);
        ADD(burning);
        ADD(calibration);
        ADD(capabilities);
        ADD(composition);
        ADD(deviceInfo);
        ADD(diagnosis);
        ADD(disks);
        ADD(disksPlaces);
        ADD(doorStation);
        ADD(enclosure);
        ADD(encode);
        ADD(encodeCaps);
        ADD(equipment);
        ADD(eventSnapshot);
        ADD(general);
        ADD(image);
        ADD(intercom);
        ADD(lens);
        ADD(lightingV2);
        ADD(lights);
        ADD(localDisplay);
        ADD(locales);
        ADD(location);
        ADD(maintenance);
        ADD(masterSlave);
        ADD(messages);
        ADD(mobileTerminal);
        ADD(monitorWall);
        ADD(motionDetect);
        ADD(nas);
        ADD(network);
        ADD(networkServices);
        ADD(overlay);
        ADD(panTilt);
        ADD(parkingSpace);
        ADD(peripherals);
        ADD(ptz);
        ADD(ptzCaps);
        ADD(radar);
        ADD(radiometry);
        ADD(record);
        ADD(recordBackup);
        ADD(registration);
        ADD(remoteCamera);
        ADD(remoteDevice);
        ADD(remoteInputs);
        ADD(ruleSchemes);
        ADD(smartHome);
        ADD(sound);
        ADD(splitTour);
        ADD(statistics);
        ADD(streaming);
        ADD(streamSettings);
        ADD(thermography);
        ADD(tracking);
        ADD(trafficControl);
        ADD(trafficFlow);
        ADD(trafficGlobal);
        ADD(trafficSnapshot);
        ADD(videoAdaptation);
        ADD(videoInAnalyse);
        ADD(videoInput);
        ADD(videoOutput);
        ADD(videoWidget);
        ADD(webAccess);
        ADD(wireless);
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
