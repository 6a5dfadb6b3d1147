// The families of events, by file. A new file adds its line here and in table.cpp.
#pragma once

#include "protocol/event/event.h"

namespace devcodec {

struct EventFamily {
    std::span<const EventRow> rows;
};

extern const EventFamily awaited;
extern const EventFamily behaviour;
extern const EventFamily city;
extern const EventFamily crossing;
extern const EventFamily fireControl;
extern const EventFamily junction;
extern const EventFamily junctionViolation;

} // namespace devcodec
