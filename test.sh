#!/bin/bash
# Builds everything and runs all tests: plainly, then under the address and undefined-behaviour sanitizers.
set -euo pipefail
cd "$(dirname "$0")"
./setup.sh

say() { printf '%d:%02d  %s\n' $((SECONDS / 60)) $((SECONDS % 60)) "$1"; }
build() { # FOLDER WHAT OPTIONS...
    say "building $2"
    cmake -S . -B "build/$1" -G Ninja -DDEVCODEC_FROM_SCRATCH=ON -DDEVCODEC_STRICT=ON "${@:3}" > /dev/null
    ninja -C "build/$1" --quiet
    say "testing"
    ctest --test-dir "build/$1" --output-on-failure -j "$(nproc)"
}
echo "This takes five minutes on 8 cores, and a quarter of an hour on two."
build test "the library, its tests and benchmarks" -DDEVCODEC_BENCH=ON
build sanitize "the same under the sanitizers" -DDEVCODEC_SANITIZE=ON -DCMAKE_BUILD_TYPE=Debug
say "all tests pass"
