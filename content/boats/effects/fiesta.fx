; The island of the paper star, and what lives around the islands and on the ground of the sea.

; the star is hit: paper that thumps, and sweets that rattle in it
pinata-hit-a = tone 0.14 190>90 | ring 0.003 0.16 + noise 0.12 pink | lowpass 1400 | ring 0.002 0.1 | vol 0 + note maracas C4,C4,C4 every 0.07 ring 0.06 | lowpass 3600 | vol -4 @ 0.05 + tone 0.16 420>760 triangle | ring 0.01 0.14 | vol -9 @ 0.06 => lowpass 3200 | room 12
pinata-hit-b = tone 0.14 230>110 | ring 0.003 0.15 + noise 0.12 pink | lowpass 1600 | ring 0.002 0.1 | vol 0 + note maracas C4,C4 every 0.09 ring 0.07 | lowpass 3600 | vol -4 @ 0.04 + tone 0.16 520>940 triangle | ring 0.01 0.14 | vol -9 @ 0.06 => lowpass 3200 | room 12
pinata-hit-c = tone 0.16 160>80 | ring 0.003 0.18 + noise 0.13 pink | lowpass 1200 | ring 0.002 0.12 | vol 0 + note maracas C4,C4,C4,C4 every 0.055 ring 0.05 | lowpass 3600 | vol -4 @ 0.06 + tone 0.18 340>620 triangle | ring 0.01 0.16 | vol -9 @ 0.07 => lowpass 3200 | room 12
pinata-feast = tone 0.2 200>70 | ring 0.003 0.24 | vol 1 + noise 0.2 pink | lowpass 1500 | ring 0.002 0.18 + note trumpet G4,C5,E5 every 0.1 ring 0.1 | lowpass 2600 | vol -3 @ 0.12 + note trumpet G5+C5 ring 0.45 | lowpass 2600 | vol -2 @ 0.44 + note maracas C4,C4,C4,C4,C4,C4,C4,C4 every 0.1 ring 0.07 | lowpass 3600 | vol -6 @ 0.14 + note marimba C5,E5,G5,C6 every 0.1 ring 0.3 | vol -4 @ 0.12 => lowpass 3400 | room 20

; the large island, and the painter
goat-bleat  = tone 0.62 430>350 sawtooth | tremolo 13 75 | equalizer 900 1q 6 | lowpass 1600 | arc 0.3 => lowpass 1900 | room 15
turtle-yawn = tone 0.55 210>330 triangle | wobble 4 40 | arc 0.7 + tone 0.7 330>170 triangle | wobble 5 50 | arc 0.25 @ 0.5 + wind 0.8 700>400 500 | arc 0.4 | vol -12 @ 0.4 => lowpass 1300
waterfall   = loop 4 : noise all pink | lowpass 1500 | highpass 200 | tremolo 0.75 20 + wind all 700 500 | tremolo 1.25 30 | vol -4 + noise all brown | lowpass 420 | vol -3
paint-hello = tone 0.16 520>820 triangle | wobble 20 50 | arc 0.5 + tone 0.24 760>980 triangle | wobble 16 60 | arc 0.4 @ 0.18 + noise 0.3 pink | bandpass 900 1q | tremolo 9 80 | arc 0.4 | vol -9 @ 0.45 => lowpass 2600

; the ground of the sea, heard through water
wreck-bell   = note tubular-bells G4 ring 0.5 | lowpass 1800 + note tubular-bells D5 ring 0.8 | lowpass 1800 | vol -2 @ 0.3 + tone 0.1 340>760 | ring 0.01 0.1 | vol -8 @ 0.15 + tone 0.1 420>900 | ring 0.01 0.1 | vol -9 @ 0.5 => lowpass 1700 | room 40 | fade t 0 1.4 0.3
castle-gate  = note harp C5,E5,G5,B5,C6 every 0.09 ring 0.5 | lowpass 2400 + tone 0.3 110>170 sawtooth | tremolo 22 90 | lowpass 600 | arc 0.5 | vol -9 => lowpass 2400 | room 35 | fade t 0 1.5 0.5
coral-chimes = note marimba C5,E5,G5,A5 every 0.22 ring 0.4 | lowpass 2200 + note harp C6,A5 every 0.2 ring 0.4 | vol -6 | lowpass 2400 @ 0.7 => lowpass 2300 | room 35 | fade t 0 1.5 0.4
snail-horn   = tone 0.16 300>320 sawtooth | lowpass 900 | arc 0.4 + tone 0.34 300>290 sawtooth | lowpass 900 | arc 0.3 @ 0.24 + tone 0.1 420>980 | ring 0.01 0.1 | vol -5 @ 0.5 + tone 0.1 520>1150 | ring 0.01 0.1 | vol -7 @ 0.62 => lowpass 1300 | room 25
statue-blub  = tone 0.2 190>420 triangle | ring 0.02 0.2 + tone 0.2 240>520 triangle | ring 0.02 0.2 @ 0.22 + tone 0.34 330>170 triangle | wobble 9 60 | arc 0.3 @ 0.46 => lowpass 1400 | room 35
coral-organ  = note church-organ C4 ring 0.22 | lowpass 1600 + note church-organ G4 ring 0.22 | lowpass 1600 @ 0.22 + note church-organ E4 ring 0.22 | lowpass 1600 @ 0.44 + note church-organ A4 ring 0.22 | lowpass 1600 @ 0.66 + note church-organ C5+G4 ring 0.55 | lowpass 1600 @ 0.88 + tone 0.09 420>950 | ring 0.01 0.1 | vol -10 @ 0.1 + tone 0.09 520>1100 | ring 0.01 0.1 | vol -11 @ 0.55 + tone 0.09 460>1000 | ring 0.01 0.1 | vol -11 @ 0.98 => lowpass 1700 | room 35 | fade t 0 1.6 0.4
