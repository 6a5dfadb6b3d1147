// Candidates of face databases: the persons, bodies and vehicles that resemble what was seen.
//
//     e.nCandidateNum = readList<ParseFaceCandidateEx>(data["Candidates"], ctx.heap, e.stuCandidates);
//
// Records that are read must arrive zeroed, as the heap hands them out; what they point to lives in the heap.
#pragma once

#include "utils/heap.h"
#include "utils/json/document.h"

#include <devcodec/candidate.h>

namespace devcodec {

void ParseFaceCandidate(json::Value candidate, Heap& heap, FaceCandidate& record) noexcept;
void ParseFaceCandidateEx(json::Value candidate, Heap& heap, FaceCandidateEx& record) noexcept;
void ParseFaceCandidateEx2(json::Value candidate, Heap& heap, FaceCandidateEx2& record) noexcept;

// A candidate's "Human" and "TrafficCar". Their pictures are only read.
void ParseCandidateHuman(json::Value human, CandidateHuman& record) noexcept;
void PacketCandidateHuman(json::Builder human, const CandidateHuman& record);
void ParseCandidateVehicle(json::Value vehicle, CandidateVehicle& record) noexcept;
void PacketCandidateVehicle(json::Builder vehicle, const CandidateVehicle& record);

} // namespace devcodec
