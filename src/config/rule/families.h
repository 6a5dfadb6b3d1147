// The families of rule types, by file. A new file adds its line here and in table.cpp.
#pragma once

#include "config/rule/type.h"

namespace devcodec::config {

extern const RuleFamily animalRules;
extern const RuleFamily cityParkingRules;
extern const RuleFamily conductRules;
extern const RuleFamily countingRules;
extern const RuleFamily crossingRules;
extern const RuleFamily crowdRules;
extern const RuleFamily custodyRules;
extern const RuleFamily dangerRules;
extern const RuleFamily driverRules;
extern const RuleFamily driverViolationRules;
extern const RuleFamily faceRules;
extern const RuleFamily fireRules;
extern const RuleFamily guardRules;
extern const RuleFamily junctionRules;
extern const RuleFamily laneRules;
extern const RuleFamily movementRules;
extern const RuleFamily nonMotorRules;
extern const RuleFamily objectRules;
extern const RuleFamily parkingRules;
extern const RuleFamily postureRules;
extern const RuleFamily roadIncidentRules;
extern const RuleFamily roadSceneRules;
extern const RuleFamily stereoRules;
extern const RuleFamily streetRules;
extern const RuleFamily vehicleRules;
extern const RuleFamily waterRules;
extern const RuleFamily workSafetyRules;

} // namespace devcodec::config
