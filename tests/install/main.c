#include <devcodec/config/basics.h>
#include <devcodec/devcodec.h>

#include <string.h>

int main(void) {
    CFG_GPS_LOCATION_VERSION_INFO version = {0};
    char text[64];
    return !(CLIENT_ParseData("GPSLocationVersion", "{\"result\": true, \"params\": {\"table\": {\"Version\": 3}}}",
                              &version, sizeof version, NULL) &&
             version.nVersion == 3 &&
             CLIENT_PacketData("GPSLocationVersion", &version, sizeof version, text, sizeof text) &&
             strcmp(text, "{ \"Version\" : 3 }\n") == 0);
}
