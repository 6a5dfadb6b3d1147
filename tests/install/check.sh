#!/bin/bash
# What `cmake --install` brings: the library with its seven functions and no other, headers, a pkg-config file and
# a CMake package, each good for building a program.   check.sh BUILD_FOLDER
set -euo pipefail
here=$(cd "$(dirname "$0")" && pwd)
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT

cmake --install "$1" --prefix "$work/usr" > /dev/null
library=$(find "$work/usr" -name libdevcodec.so)

visible=$(nm -D --defined-only "$library" | awk '{ print $3 }' | sort | tr '\n' ' ')
expected="CLIENT_PacketData CLIENT_PacketIntelliSchemeData CLIENT_ParseAnalyzerEventData CLIENT_ParseData "
expected+="CLIENT_ParseDataByCallback CLIENT_ParseIntelliSchemeData CLIENT_ParseVideoInAnalyse "
if [ "$visible" != "$expected" ]; then
    echo "the library shows: $visible"
    exit 1
fi

cmake -S "$here" -B "$work/build" -G Ninja -DCMAKE_PREFIX_PATH="$work/usr" > /dev/null
cmake --build "$work/build" > /dev/null
"$work/build/consumer"
for _ in {1..50}; do "$work/build/last_calls"; done # what goes wrong at the end does so now and then

export PKG_CONFIG_PATH="$(dirname "$library")/pkgconfig"
flags=$(pkg-config --cflags --libs devcodec)
cc -std=c11 "$here/main.c" $flags -Wl,-rpath,"$(dirname "$library")" -o "$work/consumer"
"$work/consumer"
