# Sourced by ./play and ./test: brings a machine to where the game can be built and run.

PACKAGES=(ca-certificates openssl libgl1 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 libasound2
    libfontconfig1)
VIRTUAL_SCREEN=(xvfb xauth)

# Installs those that a Debian machine lacks. Other systems have them under other names, and mostly have them.
need_packages() {
    command -v apt-get >/dev/null || return 0
    local present missing=()
    # A package may also stand in for another one, as in "libasound2t64, libasound2 (= 1.2.14)".
    present=$(dpkg-query -W -f='${db:Status-Abbrev}${Package}, ${Provides}\n' | sed -n 's/^ii *//p' | sed 's/ ([^)]*)//g; s/, */\n/g')
    for package in "$@"; do
        grep -qx "$package" <<<"$present" || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    echo "Installing ${missing[*]} ..." >&2
    as_root "apt-get update -qq >&2 && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends ${missing[*]}" >/dev/null ||
        echo "That failed; going on without them. To install them yourself: apt-get install ${missing[*]}" >&2
}

# Debian has sudo only where root has no password.
as_root() {
    if [ "$(id -u)" -eq 0 ]; then
        sh -c "$1"
    elif command -v sudo >/dev/null; then
        sudo sh -c "$1"
    else
        echo "This needs the password of root." >&2
        su --login --command "$1"
    fi
}

# Builds a project or the solution, or ends the script. Of two builds at once, the second waits.
build() {
    mkdir -p build && {
        flock --nonblock 9 || { echo "Waiting for another build to end ..." >&2; flock 9; }
        dotnet msbuild "$1" -restore -maxCpuCount -property:Configuration=Release -verbosity:minimal -nologo 2>&1 | tell_progress >&2
    } 9>build/turn || { echo "The build failed." >&2; exit 1; }
}

# Passes on what is wrong with a build. How far it is counts on one line of a terminal; elsewhere some lines tell of the longest part.
tell_progress() {
    local line news clear='' is_offline=false
    [ ! -t 1 ] || clear=$'\r\033[K'
    while IFS= read -r line; do
        case $line in
            "  Restored "*) news="  packages for ${line##*/}" ;;
            *" -> /"*) news=${line%% -> *} ;;
            *" pictures and sounds"*) news=$line ;;
            "  Determining projects to restore"* | *" up-to-date for restore."* | "  Failed to restore "*) continue ;;
            *"error NU1301"*) is_offline=true; continue ;;
            *) echo "$clear$line"; continue ;;
        esac
        if [ -n "$clear" ]; then
            printf '%s' "$clear$news"
        elif [[ $news == *"00 of "* ]]; then
            echo "$news"
        fi
    done
    printf '%s' "$clear"
    ! $is_offline || echo "The packages that the game is built with can't be loaded: is there a connection to the network?"
}

# Puts the words of a command that gives programs a virtual screen where there is no real one into "screen".
need_screen() {
    screen=()
    [ -z "${DISPLAY:-}" ] || return 0
    need_packages "${VIRTUAL_SCREEN[@]}"
    command -v xvfb-run >/dev/null || { echo "Without a display, this needs xvfb-run." >&2; exit 1; }
    screen=(xvfb-run -a -s "-screen 0 3840x2160x24 -noreset")
}

if ! command -v dotnet >/dev/null; then
    echo "Emberline needs the .NET SDK 10 (https://dotnet.microsoft.com)." >&2
    exit 1
fi
# The SDK itself then needs no language data, and leaves no helpers of the build behind.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 MSBUILDDISABLENODEREUSE=1 UseSharedCompilation=false
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
