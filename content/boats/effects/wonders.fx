; What there is to play with on the islands of the fjord, the dinosaurs and the wizards.

; the fjord
igloo-sledge    = wind 0.75 600>1700 700 | arc 0.5 + note tinkle-bell C5,C5,C5 every 0.16 ring 0.3 soft | vol -5 @ 0.1 + note marimba G5 ring 0.4 soft | vol -6 @ 0.74 => lowpass 4200 | fade t 0 1 0.15
snowman-pop     = tone 0.14 190>640 triangle | ring 0.006 0.16 | lowpass 2600 + wind 0.3 1400>500 700 | ring 0.01 0.3 | vol -6 @ 0.03 + note glockenspiel C6,G6 every 0.07 ring 0.5 soft | vol -8 @ 0.12 => fade t 0 0.75 0.15

; the dinosaurs
plant-grow      = tone 0.55 210>520 triangle | wobble 7 70 | arc 0.6 | lowpass 1800 | vol -2 + note marimba C4,E4,G4,C5 every 0.1 ring 0.4 soft @ 0.08 + tone 0.09 420>1100 | ring 0.006 0.1 | vol -3 @ 0.52 => fade t 0 1.05 0.15
egg-pop         = note wood-low C4,E4 every 0.05 ring 0.08 + tone 0.16 170>560 triangle | ring 0.006 0.18 | lowpass 2200 @ 0.08 + note xylophone G4,C5 every 0.07 ring 0.3 soft | vol -5 @ 0.16 => lowpass 3600 | fade t 0 0.7 0.15
egg-nest        = note wood-low C4 soft | lowpass 1400 + note marimba G4,E4 every 0.12 ring 0.5 soft @ 0.04 => lowpass 2400 | fade t 0 0.7 0.15
egg-hatch       = note wood-high C4,E4,C4 every 0.06 ring 0.05 soft | lowpass 2600 + tone 0.16 620>980 | wobble 14 120 | ring 0.015 0.18 @ 0.22 + tone 0.2 700>1180 | wobble 14 120 | ring 0.015 0.22 @ 0.42 + note glockenspiel C6,E6 every 0.08 ring 0.7 soft | vol -9 @ 0.5 => lowpass 3600 | room 12 | fade t 0 1.1 0.2

; the wizards
drawer-slide    = tone 0.5 130>190 sawtooth | tremolo 23 90 | lowpass 700 | arc 0.5 | vol -9 + wind 0.7 500>1300 600 | arc 0.5 | vol -3 + note celesta D5,F#5,A5,D6 every 0.12 ring 0.5 soft | vol 1 @ 0.2 => lowpass 4200 | room 15 | fade t 0 1.1 0.2
well-wish       = note wood-low C4,D4,E4,F4,G4 every 0.12 ring 0.08 soft | lowpass 1700 | vol -3 + tone 0.1 340>820 | ring 0.01 0.1 | vol -3 @ 0.4 + tone 0.08 480>1050 | ring 0.01 0.1 | vol -5 @ 0.52 + note harp G4,B4,D5,G5 every 0.07 ring 0.8 soft @ 0.5 => lowpass 4000 | room 18 | fade t 0 1.3 0.25
pedestal-hum    = tone 0.8 220>440 triangle | wobble 7 60 | arc 0.75 | lowpass 1500 | vol -3 + note celesta A4,D5,A4,D5,A5 every 0.14 ring 0.4 soft @ 0.05 => lowpass 3600 | room 18 | fade t 0 1 0.2
pedestal-change = note harp D5,F#5,A5,D6 every 0.045 ring 0.9 + note glockenspiel A6,D7 every 0.09 ring 0.8 soft | vol -7 @ 0.16 + tone 0.1 500>1300 | ring 0.006 0.1 | vol -6 => lowpass 5000 | room 25 | fade t 0 1.2 0.3

; who lives there
bear-hello      = tone 0.5 170 sawtooth | wobble 2 360 | trim 0.25 | equalizer 520 1.5q 11 | equalizer 1100 2q 6 | lowpass 1500 | arc 0.4 + tone 0.7 190 sawtooth | wobble 1.43 420 | trim 0.35 | equalizer 560 1.5q 11 | equalizer 1150 2q 6 | lowpass 1600 | arc 0.35 @ 0.26 => lowpass 2000 | room 12 | fade t 0 0.75 0.15
bear-laugh      = tone 0.26 165 sawtooth | wobble 3.85 300 | trim 0.13 | equalizer 560 1.5q 11 | lowpass 1500 | arc 0.3 + tone 0.26 180 sawtooth | wobble 3.85 300 | trim 0.13 | equalizer 560 1.5q 11 | lowpass 1500 | arc 0.3 @ 0.17 + tone 0.26 195 sawtooth | wobble 3.85 300 | trim 0.13 | equalizer 560 1.5q 11 | lowpass 1500 | arc 0.3 @ 0.34 + tone 0.4 210 sawtooth | wobble 2.5 380 | trim 0.2 | equalizer 600 1.5q 11 | lowpass 1600 | arc 0.3 @ 0.5 => lowpass 2000 | room 12 | fade t 0 0.85 0.15
dino-hello      = tone 0.3 420>620 triangle | wobble 9 60 | arc 0.4 | lowpass 1900 + tone 0.42 560>820 triangle | wobble 9 90 | arc 0.5 | lowpass 2200 @ 0.26 => equalizer 900 1.5q 6 | room 12 | fade t 0 0.8 0.15
dino-laugh      = tone 0.11 520>700 triangle | arc 0.4 + tone 0.11 580>780 triangle | arc 0.4 @ 0.14 + tone 0.11 640>860 triangle | arc 0.4 @ 0.28 + tone 0.3 760>540 triangle | wobble 11 90 | arc 0.3 @ 0.43 => equalizer 900 1.5q 6 | lowpass 2400 | room 12 | fade t 0 0.85 0.15
rabbit-hello    = tone 0.12 760>980 triangle | arc 0.4 + tone 0.3 860>1240 triangle | wobble 8 60 | arc 0.5 @ 0.16 + note celesta D6,A6 every 0.08 ring 0.5 soft | vol -6 @ 0.36 => lowpass 3000 | room 15 | fade t 0 0.9 0.2
rabbit-laugh    = tone 0.08 900>1180 triangle | arc 0.4 + tone 0.08 960>1240 triangle | arc 0.4 @ 0.11 + tone 0.08 1020>1320 triangle | arc 0.4 @ 0.22 + tone 0.08 960>1240 triangle | arc 0.4 @ 0.33 + tone 0.2 1100>820 triangle | wobble 12 80 | arc 0.3 @ 0.45 => lowpass 2800 | room 12 | fade t 0 0.75 0.15
