// The families of configurations about video analyse and video diagnosis.

#include "config/analyse/families.h"

namespace devcodec::config::analyse {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"VideoAnalyseSource"},
    {"TrafficSnapshot"},
    {"TrafficGlobal"},
    {"General"},
    {"SnapSource"},
    {"netApp.getRemoteDeviceStatus"},
    {"intelli.getVideoAnalyseDeviceChannels"},
    {"devVideoAnalyse.factory.getCollect"},
    {"TrafficSnapshotNew"},
    {"videoDiagnosisServer.getCaps"},
    {"VideoDiagnosisProfile"},
    {"VideoDiagnosisTask"},
    {"VideoDiagnosisTask.x"},
    {"VideoDiagnosisProject"},
    {"VideoDiagnosisGlobal"},
    {"videoDiagnosisServer.factory.getCollect"},
    {"videoDiagnosisServer.getState"},
    {"IntelliTrackScene"},
    {"system.listService"},
    {"capsManager.get&EventManagerEventHandler"},
    {"VideoAnalyseWhole"},
    {"TrafficTransferOffline"},
    {"ParkingSpaceLightState"},
    {"VideoInAnalyseRule"},
    {"VideoDiagnosisRealProject"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &calibrationTables, &caps, &modules, &rules, &scenes, &trafficFlow, &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::analyse
