/* The library's main job on texts as devices send them: a configuration is read into its record, changed and
 * written back, and live events are delivered to a callback.
 *
 *     show FOLDER     with network.json and events.json in it */
#include <devcodec/config/network.h>
#include <devcodec/devcodec.h>
#include <devcodec/event/waste.h>
#include <devcodec/event/junction_violation.h>

#include <stdio.h>
#include <stdlib.h>

static char* readText(const char* folder, const char* name) {
    static char text[1 << 16];
    char path[4096];
    snprintf(path, sizeof path, "%s/%s", folder, name);
    FILE* file = fopen(path, "r");
    if (!file) {
        perror(path);
        exit(1);
    }
    text[fread(text, 1, sizeof text - 1, file)] = '\0';
    fclose(file);
    return text;
}

static int32_t onEvent(uint32_t code, void* data, uint32_t size, uint32_t reserved1, uint32_t reserved2,
                       uintptr_t user) {
    (void)reserved1, (void)reserved2, (void)user;
    printf("event 0x%x (%u bytes): ", code, size);
    if (code == 0x100) {
        const DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO* e = data;
        printf("%s, lane %d: %s ran a red light at %d km/h\n", e->szName, e->nLane, e->stuObject.szText, e->nSpeed);
    } else if (code == 0x25f) {
        const DEV_EVENT_GARBAGE_EXPOSURE_INFO* e = data;
        printf("%s, %s: %u heaps of garbage\n", e->szName, e->szPresetName, e->nObjectNum);
    } else {
        printf("not shown here\n");
    }
    return 0;
}

int main(int argc, char** argv) {
    const char* folder = argc > 1 ? argv[1] : ".";

    static CFG_NETWORK_INFO network;
    if (!CLIENT_ParseData("Network", readText(folder, "network.json"), &network, sizeof network, NULL)) return 1;
    CFG_NETWORK_INTERFACE* eth0 = &network.stuInterfaces[0];
    printf("%s has %d interface(s); %s is at %s\n", network.szHostName, network.nInterfaceNum, eth0->szName, eth0->szIP);

    snprintf(eth0->szIP, sizeof eth0->szIP, "192.0.2.18");
    static char text[1 << 16];
    if (!CLIENT_PacketData("Network", &network, sizeof network, text, sizeof text)) return 1;
    printf("with a new address, the device gets\n%s\n", text);

    return !CLIENT_ParseAnalyzerEventData(readText(folder, "events.json"), 0, onEvent, 0);
}
