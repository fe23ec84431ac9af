#!/usr/bin/env bash
# Cuts the Eastern faces in content/fonts from the full ones: the letters of one language each, as most texts and names need them.
# Only needed to change that choice. Letters that a face lacks come from the others or from the system.
#   apt-get install fonttools fonts-noto-cjk fonts-noto-cjk-extra
set -euo pipefail
cd "$(dirname "$0")/.."

letters() {
    /usr/bin/python3 - "$1" <<'END'
import sys

encoding, last = {"JP": ("shift_jis", None), "KR": ("cp949", None), "SC": ("gb2312", None), "TC": ("big5", b"\xc6\x7e")}[sys.argv[1]]

def is_wanted(letter):
    if "\ue000" <= letter < "\uf900" or encoding == "cp949" and "\u4e00" <= letter < "\ua000":
        return False
    try:
        code = letter.encode(encoding)
    except UnicodeError:
        return False
    return len(code) == 1 or last is None or code <= last

print(",".join(f"{code:X}" for code in range(0x20, 0x10000) if is_wanted(chr(code))))
END
}

number=0
for language in JP KR SC TC; do
    for cut in Regular Bold Black; do
        [ "$language-$cut" = JP-Black ] || # Japanese titles have a face of their own
            pyftsubset "/usr/share/fonts/opentype/noto/NotoSerifCJK-$cut.ttc" --font-number=$number --unicodes="$(letters $language)" \
                --layout-features=ccmp --no-hinting --name-IDs=0,1,2,3,4,5,6,13,14,16,17 --output-file="content/fonts/NotoSerif$language-$cut.otf"
    done
    number=$((number + 1))
done
