/* The library's main job on texts as devices send them: a configuration is read into its record, checked,
 * changed and written back, and live events are delivered to a callback.
 *
 *     show FOLDER     with network.json and events.json in it */
#include <devcodec/config/network.h>
#include <devcodec/devcodec.h>
#include <devcodec/event/access_control.h>
#include <devcodec/event/crossing.h>
#include <devcodec/event/fire_control.h>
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

/* Gives the device's first interface another address. */
static int changeAddress(const char* reply, const char* address) {
    static CFG_NETWORK_INFO network; /* records are large: never on the stack */
    if (!CLIENT_ParseData("Network", reply, &network, sizeof network, NULL)) {
        fprintf(stderr, "the reply can't be read; devcodec.h tells what to check\n");
        return 0;
    }
    if (network.nInterfaceNum == 0) { /* written back, it would blank the device's names */
        fprintf(stderr, "the device tells no interface\n");
        return 0;
    }
    CFG_NETWORK_INTERFACE* first = &network.stuInterfaces[0];
    printf("%s: %s is at %s\n", network.szHostName, first->szName, first->szIP);
    snprintf(first->szIP, sizeof first->szIP, "%s", address);

    static char table[1 << 16];
    if (!CLIENT_PacketData("Network", &network, sizeof network, table, sizeof table)) return 0;
    printf("with a new address, the device gets\n%s\n", table);
    return 1;
}

/* One line an event: when, which camera, its rule, who did what, and where the picture is. */
static void tell(uintptr_t camera, const DateTimeUtc* when, const char* rule, const char* who,
                 const char* what, const SCENE_IMAGE_INFO_EX* picture) {
    printf("%02u:%02u:%02u camera %u, %s: %s %s", when->hour, when->minute, when->second, (unsigned)camera,
           rule, who, what);
    if (picture && picture->szFilePath[0])
        printf("; picture: %s on the device", picture->szFilePath);
    else if (picture && picture->nLength)
        printf("; picture: %u bytes from %u on of the event's data", picture->nLength, picture->nOffset);
    printf("\n");
}

static int32_t onEvent(uint32_t code, void* data, uint32_t size, uint32_t reserved1, uint32_t reserved2,
                       uintptr_t camera) {
    (void)reserved1, (void)reserved2;
    switch (code) { /* the headers in devcodec/event/ tell the codes and their structures */
    case 0x2: {
        const DEV_EVENT_CROSSLINE_INFO* e = data;
        tell(camera, &e->stuUTC, e->szName, e->stuObject.szObjectType, "crossed the line", &e->stuSceneImage);
        break;
    }
    case 0x151: { /* the same, from a device that tells more of who crossed it */
        const DEV_EVENT_CROSSLINE_INFO_EX* e = data;
        const MsgObjectEx* first = e->nObjectNum ? e->pstuObjects : &e->stuObject;
        tell(camera, &e->stuUTC, e->szName, first->szObjectType, "crossed the line", &e->stuSceneImage);
        break;
    }
    case 0xc: {
        const DEV_EVENT_FIRE_INFO* e = data;
        if (e->byEventAction == 2) break; /* 1 when it begins, 2 when it is over */
        tell(camera, &e->stuUTC, e->szName, "something", "burns", &e->stuSceneImage);
        break;
    }
    case 0x100: {
        const DEV_EVENT_TRAFFIC_RUNREDLIGHT_INFO* e = data;
        tell(camera, &e->stuUTC, e->szName, e->stuTrafficCar.szPlateNumber, "ran a red light",
             e->pstuSceneImage);
        break;
    }
    case 0x204: {
        const DEV_EVENT_ACCESS_CONTROL_INFO* e = data;
        tell(camera, &e->stuUTC, e->szName, e->szUserID, e->bStatus ? "came in" : "was not let in", NULL);
        break;
    }
    default: printf("event 0x%x (%u bytes) isn't shown here\n", code, size);
    }
    return 0; /* the structure is gone now: copy what you keep */
}

int main(int argc, char** argv) {
    const char* folder = argc > 1 ? argv[1] : ".";
    if (!changeAddress(readText(folder, "network.json"), "192.0.2.18")) return 1;

    const uintptr_t camera = 3; /* live texts don't tell it, but the application knows whom it asked */
    return !CLIENT_ParseAnalyzerEventData(readText(folder, "events.json"), 0, onEvent, camera);
}
