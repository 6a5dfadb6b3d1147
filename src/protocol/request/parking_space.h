// Parking spaces: what stands on them, pictures of them, and the lights above them. The object is that of
// CReqTrafficSnapInstance.
#pragma once

#include "protocol/request/traffic_snap.h"

#include <devcodec/request/parking_space.h>

#include <string_view>
#include <vector>

namespace devcodec {

struct CGetParkingSpaceStatus : Request<"trafficSnap.getParkingSpaceStatus", objectAlways | resultRequired> {
    std::vector<std::int32_t> lanes; // none: all
    std::uint32_t most = 256;        // spaces that are wanted

    std::vector<ParkingSpaceStatusInfo> spaces; // the reply; what they point to belongs to the request

    void write(json::Builder params) const override;
    void read(json::Value params) override;

private:
    Heap heap_;
};

class ParkingPictureTarget : public IREQ {
public:
    std::uint32_t pictureId = 0;

protected:
    explicit ParkingPictureTarget(std::string_view method) noexcept : IREQ(method, objectAlways) {}

    void write(json::Builder params) const override {
        params["pictureId"] = pictureId;
        params["proc"];
    }
};
struct CAttachParkingSpaceData : Attach<"trafficSnap.attachParkingSpaceData", "client.notifySnapData",
                                        NamedBy::nothing, ParkingPictureTarget> {
    std::uint32_t dataOffset = 0; // where data begin behind the text that is read next; 0: there are none

    std::string_view data; // of the last notification: a part of what was received

    std::uint32_t Deserialize(std::string_view received) override;
    void read(json::Value params) override { length_ = params["length"]; }

private:
    std::uint32_t length_ = 0;
};
using CDetachParkingSpaceData = DetachSnap<"trafficSnap.detachParkingSpaceData", CAttachParkingSpaceData>;

// The lights above a space, which are set as they were read.
struct CReqGetCarPortLightStatus
    : Request<"trafficSnap.getParkingSpaceLightStatus", objectAlways | resultRequired> {
    CarPortLightStatus status = {}; // the reply

    bool complete(json::Value params) const override { return params["status"].present(); }
    void read(json::Value params) override;
};
struct CReqSetCarPortLightStatus
    : Request<"trafficSnap.setParkingSpaceLightStatus", objectAlways | resultRequired> {
    CarPortLightStatus status = {};

    void write(json::Builder params) const override;
};

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field parkingSpaceStatus[] = {2 * u32, trafficCar};
inline constexpr Field carPortLight[] = {2 * u32};
inline constexpr Field carPortLightStatus[] = {u32, array(4, record(carPortLight)), 2 * u32};

template <>
inline constexpr Layout layoutOf<ParkingSpaceStatusInfo> = parkingSpaceStatus;
template <>
inline constexpr Layout layoutOf<CarPortLightInfo> = carPortLight;
template <>
inline constexpr Layout layoutOf<CarPortLightStatus> = carPortLightStatus;

} // namespace devcodec::versions
