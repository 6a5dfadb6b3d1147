// The families of rule types, by file. A new file adds its line here and in table.cpp.
#pragma once

#include "config/rule/type.h"

namespace devcodec::config {

extern const RuleFamily awaitedRules;
extern const RuleFamily crossingRules;
extern const RuleFamily faceRules;
extern const RuleFamily fireRules;
extern const RuleFamily guardRules;
extern const RuleFamily movementRules;
extern const RuleFamily objectRules;
extern const RuleFamily streetRules;
extern const RuleFamily waterRules;

} // namespace devcodec::config
