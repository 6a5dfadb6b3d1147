#include "protocol/request/split_source.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(SplitSource, GoesBackAsItCame) {
    const char* const sources[] = {
        R"({"Enable": true, "Device": "Local", "VideoChannel": 3, "VideoStream": "Auto", "AudioChannel": 3,
            "AudioStream": "Extra1", "MapChannel": 1})",
        R"({"Enable": true, "Device": "Local/MediaFile/a.dav"})",
        R"({"Enable": true, "Device": "Unique", "UniqueChannel": 12})",
        R"({"Enable": false, "Device": "cam1", "VideoChannel": 0, "VideoStream": "Main", "RemoteChannel": 2,
            "Interval": 30, "SRect": [1, 2, 3, 4], "ControlID": "c1",
            "CascadeAuthenticator": {"UserName": "u", "PassWord": "p", "SerialNo": "1F"}})",
        R"({"Enable": true, "Device": "Remote", "VideoChannel": 1, "DeviceInfo": {"Enable": true,
            "Address": "10.0.0.7", "Port": 37777, "ProtocolType": "Onvif", "UserName": "u", "Name": "n",
            "VideoInputs": [null, {"Enable": true, "Name": "", "ControlID": "", "MainStreamUrl": "rtsp://m",
                "ExtraStreamUrl": "", "Encrypt": {"Level": "IFrame256", "Algorithm": "AES", "Exchange": "PSK",
                    "Unvarnished": false, "PSK": "k"}}]}})",
        R"({"Enable": true, "ConnectingMethod": "UDP-Push", "PushStream": "TS"})",
        "null",
    };
    for (const char* source : sources) expectKept<SplitSourceRecord>(splitSource, source);
}

} // namespace
