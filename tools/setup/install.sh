#!/usr/bin/env bash
# Installs what the game needs on Debian and Ubuntu beside the .NET SDK, and only what is missing.
set -euo pipefail

[[ $(dotnet --list-sdks 2>/dev/null) == *10.0.* ]] || {
    echo "The .NET 10 SDK is missing: https://dotnet.microsoft.com/download/dotnet/10.0" >&2
    exit 1
}
command -v apt-get >/dev/null || exit 0

missing=()
need() { dpkg-query -W -f='${Status}' "$1" 2>/dev/null | grep -q 'ok installed' || missing+=("$1"); }
need_library() { [[ $(PATH=$PATH:/sbin ldconfig -p) == *"$1"* ]] || missing+=("$2"); }

need ca-certificates
need tzdata
need_library libssl.so.3 libssl3
# The SDK doesn't start without it. Its own package has another number in each release.
need_library libicuuc.so libicu-dev
need_library libasound.so.2 libasound2
need xvfb
need xauth
need libgl1
need libgl1-mesa-dri
need libx11-6
need libxcursor1
need libxi6
need libxinerama1
need libxrandr2
need libxrender1
need fontconfig
need fonts-noto-core
need fonts-noto-cjk
[ ${#missing[@]} -eq 0 ] && exit 0

as_root=()
if [ "$(id -u)" -ne 0 ]; then
    command -v sudo >/dev/null || {
        echo "Please install these packages: ${missing[*]}" >&2
        exit 1
    }
    as_root=(sudo)
fi
echo "Installing ${missing[*]}"
# A source that is gone, as of another program, is no reason to stop.
"${as_root[@]}" apt-get update -qq || true
# Newer releases have another name for some of them.
for i in "${!missing[@]}"; do
    ! apt-cache show "${missing[i]}t64" >/dev/null 2>&1 || missing[i]+=t64
done
"${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
