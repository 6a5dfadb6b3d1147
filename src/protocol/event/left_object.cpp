// Things that were left, put down, dropped, taken away, watched over or pasted on.

#include "protocol/convert/rule_words.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/left_object.h>

namespace devcodec {

namespace {

// The place is the value: Highlight is 1 and IrregularBlink 3, with 0 left for the empty word.
constexpr std::string_view specialRegionNames[] = {"", "Highlight", "RegularBlink", "IrregularBlink"};

// What is there or gone where it shouldn't be.
template <class Event>
void readMissing(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nPresetID = data["PresetID"].i32();
}

void fillPaste(EventContext& ctx, json::Value data, DEV_EVENT_PASTE_INFO& e) {
    readUsual(ctx, data, e);
    e.emSpecialRegion = TextToEnum(data["SpecialRegion"], specialRegionNames);
}

void fillLeft(EventContext& ctx, json::Value data, DEV_EVENT_LEFT_DETECTION_INFO& e) {
    readMissing(ctx, data, e);
    ParseGpsInfo(data["GPS"], e.stuGPS);
}

// The last step of a chain: fillRemoval calls fillPlacement, which calls this, which calls
// readUsual. A change here reaches all three events.
template <class Event>
void fillWatched(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    // Assigns the whole record, so the first four members become 0 and the fifth takes the
    // picture's index. It has to follow readUsual, or that call could write over it.
    e.stuSceneImage = {0, 0, 0, 0, indexInData(data["SceneImage"])};
}

void fillPlacement(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO& e) {
    fillWatched(ctx, data, e);
    e.nPreRecord = data["PreRecord"];
}

// Placement and removal share one struct. Class is read for removals alone, so emClass means
// nothing new in a placement event.
void fillRemoval(EventContext& ctx, json::Value data, DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO& e) {
    fillPlacement(ctx, data, e);
    e.emClass = TextToEnum(data["Class"], AnalyseClassNames);
}

// Takes nothing from the context and calls no shared reader: the text in Content is all that it
// stores.
void fillPickedUp(EventContext&, json::Value data, DEV_EVENT_AI_PICK_DETECT_INFO& e) {
    data["Content"].text(e.szContent);
}

const EventRow rows[] = {
    event<fillPaste>("PasteDetection"),
    event<fillLeft>("LeftDetection"),
    event<fillWatched<DEV_EVENT_PRESERVATION_INFO>>("Preservation"),
    event<readMissing<DEV_EVENT_TAKENAWAYDETECTION_INFO>>("TakenAwayDetection"),
    event<fillPlacement>("ObjectPlacementDetection"),
    event<fillRemoval>("ObjectRemovalDetection"),
    event<fillPickedUp>("AIPickDetect"),
    event<readUsual<DEV_EVENT_DROP_DETECTION_INFO>>("DropDetection"),
};

} // namespace

extern const EventFamily leftObject = {rows};

} // namespace devcodec
