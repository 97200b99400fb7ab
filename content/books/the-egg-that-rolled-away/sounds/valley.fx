; The valley of Ovi and her egg. A throat is a sawtooth, a mouth its equalizers.

; the friends
ovi-giggle    = tone 0.08 760>1040 triangle | arc 0.4 + tone 0.08 840>1120 triangle | arc 0.4 @ 0.1 + tone 0.09 900>1180 triangle | arc 0.4 @ 0.2 + tone 0.2 1100>760 triangle | wobble 12 70 | arc 0.3 @ 0.31 => equalizer 1100 1.5q 7 | lowpass 2600 | room 12 | fade t 0 0.65 0.15
