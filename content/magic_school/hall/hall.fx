; The hall. Each door has a giggle of its own behind it.

hall-door-rattle     = note wood-low C4,E4,C4,D4,C4 every 0.075 | lowpass 2400 + note agogo A4,A4,A4 every 0.11 ring 0.08 soft | vol -14 @ 0.03 + note melodic-tom C3,C3,C3 every 0.15 soft | vol -8
hall-door-open       = tone 0.45 190>320 triangle | arc 0.6 | wobble 9 25 | lowpass 1100 | vol -5 + note celesta C5,E5,G5,C6 every 0.08 ring 1 @ 0.3 => ring 0.001 2 | room 25
hall-giggle-clothes  = tone 0.09 760>940 triangle | arc 0.3 + tone 0.09 720>900 triangle | arc 0.3 @ 0.13 + tone 0.09 760>960 triangle | arc 0.3 @ 0.26 + tone 0.18 820>640 triangle | arc 0.3 @ 0.4 + wind 0.5 1500>2400 1200 | arc 0.4 | vol -14 => lowpass 2600 | room 15
hall-giggle-potions  = tone 0.1 300>620 | arc 0.4 + tone 0.09 360>720 | arc 0.4 @ 0.14 + tone 0.1 330>680 | arc 0.4 @ 0.27 + tone 0.09 420>860 | arc 0.4 @ 0.41 + tone 0.08 560>1200 | ring 0.008 0.09 | vol -4 @ 0.57 + tone 0.07 700>1500 | ring 0.008 0.08 | vol -6 @ 0.68 => lowpass 2400 | room 15
hall-giggle-flight   = tone 0.35 520>1050 triangle | arc 0.55 | wobble 8 40 + tone 0.09 980>1150 triangle | arc 0.3 @ 0.36 + tone 0.09 920>1080 triangle | arc 0.3 @ 0.49 + tone 0.14 960>760 triangle | arc 0.3 @ 0.62 + wind 0.7 500>1700 600 | arc 0.45 | vol -10 => lowpass 2600 | room 15
hall-giggle-crystals = note glockenspiel E6,C6,E6,C6,G6 every 0.1 ring 0.35 | vol -3 + tone 0.08 900>1060 triangle | arc 0.3 + tone 0.08 840>1000 triangle | arc 0.3 @ 0.12 + tone 0.15 900>1150 triangle | arc 0.3 @ 0.24 => lowpass 4200 | ring 0.001 1.6 | room 25
hall-giggle-wands    = tone 0.12 430>560 triangle | arc 0.3 + tone 0.12 400>520 triangle | arc 0.3 @ 0.16 + tone 0.2 430>330 triangle | arc 0.3 @ 0.33 + note celesta D6,F#6,A6,D7 every 0.07 ring 0.7 soft | vol -4 @ 0.5 => lowpass 4200 | ring 0.001 1.9 | room 25

; What lives in it.
hall-clink  = note agogo E5,A5,C6,G5 every 0.075 ring 0.18 soft | lowpass 4200 + note wood-low C4 soft | vol -4 + note celesta G5,C6 every 0.1 ring 0.5 | vol -3 @ 0.28 => ring 0.001 1.2 | room 15
hall-flame  = wind 0.4 380>1300 600 | arc 0.3 + note celesta A5,D6 every 0.08 ring 0.5 soft | vol -4 @ 0.08 => ring 0.001 1.1 | room 15
hall-wink   = note celesta E6 ring 0.4 + tone 0.12 620>820 triangle | arc 0.4 | lowpass 2200 @ 0.1 + tone 0.16 780>640 triangle | arc 0.3 | lowpass 2200 @ 0.24 => ring 0.001 0.9 | room 15
hall-hoot   = tone 0.2 330>390 | arc 0.4 + tone 0.42 400>330 | arc 0.3 | wobble 7 18 @ 0.3 + wind 0.7 500>420 300 | arc 0.5 | vol -16 => lowpass 1300 | room 20
hall-purr   = tone 0.42 520>760 triangle | arc 0.5 | wobble 6 20 | lowpass 2000 | vol -2 + tone 0.9 95>88 sawtooth | arc 0.4 | tremolo 22 95 | lowpass 520 @ 0.4
hall-mouse  = note tubular-bells G4 ring 0.9 soft + tone 0.07 1500>1900 | arc 0.4 @ 0.22 + tone 0.07 1600>2050 | arc 0.4 @ 0.34 + tone 0.12 1850>1450 | arc 0.4 @ 0.47 => lowpass 3600 | ring 0.001 1.4
hall-vision = note glockenspiel B5,E6,G6 every 0.07 ring 0.8 soft + tone 0.5 380>760 | arc 0.5 | wobble 9 40 | vol -8 => ring 0.001 1.5 | room 30
hall-flower = tone 0.22 330>820 triangle | arc 0.6 | lowpass 2200 + tone 0.09 860>1010 triangle | arc 0.3 @ 0.3 + tone 0.13 820>1040 triangle | arc 0.3 @ 0.42 => lowpass 2500 | room 15

; Its magic hums softly for some seconds every now and then.
hall-magic-line = note music-box E5,B5,G#5,E6,B5,F#6,G#5,B5 every 0.5 ring 1.6 soft + note harp E4,G#4,B4,E5,C#5,B4,G#4,F#4 every 0.5 ring 1.8 soft | vol -5 @ 0.25 => ring 0.3 6 | room 45
