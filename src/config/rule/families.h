// The families of rule types, by file. A new file adds its line here and in table.cpp.
#pragma once

#include "config/rule/type.h"

namespace devcodec::config {

extern const RuleFamily awaitedRules;
extern const RuleFamily crossingRules;
extern const RuleFamily movementRules;

} // namespace devcodec::config
