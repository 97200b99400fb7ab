; The valley of Ovi and her egg. A throat is a sawtooth, a mouth its equalizers.

; the friends
ovi-giggle    = tone 0.08 760>1040 triangle | arc 0.4 + tone 0.08 840>1120 triangle | arc 0.4 @ 0.1 + tone 0.09 900>1180 triangle | arc 0.4 @ 0.2 + tone 0.2 1100>760 triangle | wobble 12 70 | arc 0.3 @ 0.31 => equalizer 1100 1.5q 7 | lowpass 2600 | room 12 | fade t 0 0.65 0.15
brahio-hum    = tone 0.5 130>165 sawtooth | wobble 5 25 | arc 0.5 + tone 0.6 165>123 sawtooth | wobble 5 30 | arc 0.35 @ 0.45 => equalizer 420 1.5q 9 | equalizer 900 2q 5 | lowpass 1100 | room 20 | fade t 0 1.15 0.2
stego-plates  = note marimba C5,E5,G5,C6,G5,E5 every 0.07 ring 0.25 | lowpass 3200 => room 16 | fade t 0 0.9 0.2
twin-giggle   = tone 0.07 900>1240 triangle | arc 0.4 + tone 0.07 1000>1300 triangle | arc 0.4 @ 0.09 + tone 0.07 980>1280 triangle | arc 0.4 @ 0.18 + tone 0.15 1240>960 triangle | wobble 13 70 | arc 0.3 @ 0.27 => equalizer 1250 1.5q 7 | lowpass 2900 | room 12 | fade t 0 0.55 0.12

; the egg
egg-roll      = note wood-low C4,G3,C4,G3,C4,G3,C4,G3 every 0.15 ring 0.12 soft | lowpass 1200 + tone 1.2 70>90 triangle | tremolo 7 70 | arc 0.4 | vol -8 => room 8 | fade t 0 1.3 0.2
egg-hop       = tone 0.16 420>880 triangle | ring 0.01 0.16 + note wood-block G5 soft | lowpass 2400 | vol -4 @ 0.24 => room 10 | fade t 0 0.5 0.12

; the valley
volcano-hiccup = tone 0.09 180>420 sawtooth | equalizer 600 1.5q 9 | lowpass 1300 | arc 0.4 + wind 0.25 700>1400 700 | arc 0.3 | vol -9 @ 0.07 => room 24 | fade t 0 0.45 0.15
coconut       = note wood-block E5 soft | lowpass 2200 + note wood-low G4 ring 0.12 soft @ 0.42 + note wood-low E4 ring 0.12 soft | vol -5 @ 0.62 + note wood-low G4 ring 0.1 soft | vol -9 @ 0.74 => room 14 | fade t 0 0.95 0.15
river-frog    = tone 0.13 230>270 sawtooth | arc 0.5 | tremolo 42 85 + tone 0.2 330>262 sawtooth | arc 0.4 | tremolo 46 85 @ 0.17 => equalizer 820 1.5q 10 | equalizer 1500 2q 6 | lowpass 2300 | room 15 | fade t 0 0.5 0.12
stone-steps   = note wood-low C4,A3,C4,A3,C4,A3 every 0.22 ring 0.12 soft | lowpass 900 => room 12 | fade t 0 1.4 0.15
dragonfly-whirr = tone 0.5 240>330 sawtooth | tremolo 38 60 | lowpass 1300 | arc 0.4 + tone 0.3 330>280 sawtooth | tremolo 36 60 | lowpass 1200 | arc 0.4 @ 0.45 => highpass 200 | lowpass 1600 | room 8 | fade t 0 0.8 0.12
flyer-peep    = tone 0.12 1100>820 triangle | arc 0.4 + tone 0.2 900>1250 triangle | wobble 9 60 | arc 0.4 @ 0.18 => equalizer 1100 1.5q 6 | lowpass 2900 | room 18 | fade t 0 0.5 0.12
mushroom-note = note marimba G4 ring 0.3 | lowpass 2200 + tone 0.1 500>900 triangle | arc 0.4 | vol -8 => room 12 | fade t 0 0.5 0.15

; the games
tile-turn     = note wood-low G3 ring 0.12 soft + wind 0.16 900>1500 700 | arc 0.4 | vol -9 + note wood-block D5 soft | lowpass 2000 | vol -4 @ 0.16 => room 10 | fade t 0 0.35 0.1
card-turn     = wind 0.14 1300>2300 1200 | arc 0.4 + note wood-block G5 soft | lowpass 2600 | vol -6 @ 0.14 => room 8 | fade t 0 0.32 0.08
