# Sourced by ./play and ./test: installs what a Debian machine lacks and says so. Quick when nothing is missing.

need_packages() {
    local missing=()
    for package in "$@"; do
        dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return
    if ! command -v apt-get >/dev/null; then
        echo "Please install these packages, or what your system calls them: ${missing[*]}" >&2
        return
    fi
    local root=()
    [ "$(id -u)" -eq 0 ] || root=(sudo)
    echo "Installing ${missing[*]} ..." >&2
    "${root[@]}" apt-get update -qq >&2 &&
        DEBIAN_FRONTEND=noninteractive "${root[@]}" apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null ||
        echo "Could not install ${missing[*]}: the program goes on without." >&2
}

GAME_PACKAGES=(libgl1 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 libasound2 libfontconfig1
    fontconfig fonts-urw-base35 fonts-noto-cjk)
SCREEN_PACKAGES=(xvfb xauth)

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
if ! command -v dotnet >/dev/null; then
    echo "Emberline needs the .NET SDK 10 (https://dotnet.microsoft.com)." >&2
    exit 1
fi
