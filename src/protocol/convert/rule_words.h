// The words of video-analyse rules, which analyse settings and tasks know too.
#pragma once

#include "utils/names.h"

namespace devcodec {

extern const Names AnalyseClassNames; // the scene that a rule belongs to
extern const Names RuleVehicleTypeNames;
extern const Names RuleFaceFeatureNames; // what is told of a face
extern const Names RuleFaceTypeNames;
extern const Names TriggerPositionNames; // which points of an object count

} // namespace devcodec
