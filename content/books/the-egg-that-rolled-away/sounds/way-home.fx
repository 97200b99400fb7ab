; Igua's picture, the way home and the hatching.

; Igua and his paint
igua-laugh    = tone 0.16 300>360 sawtooth | equalizer 760 1.5q 10 | lowpass 1500 | arc 0.35 + tone 0.16 330>390 sawtooth | equalizer 760 1.5q 10 | lowpass 1500 | arc 0.35 @ 0.18 + tone 0.3 380>270 sawtooth | equalizer 700 1.5q 10 | lowpass 1500 | arc 0.3 @ 0.36 => lowpass 1900 | room 14 | fade t 0 0.8 0.15
igua-hm       = tone 0.3 230>300 sawtooth | equalizer 560 1.5q 10 | lowpass 1100 | arc 0.6 + tone 0.36 300>225 sawtooth | equalizer 560 1.5q 10 | lowpass 1100 | arc 0.4 @ 0.3 => lowpass 1500 | room 14 | fade t 0 0.75 0.15
pot-red       = tone 0.12 300>760 | ring 0.01 0.13 + note marimba F4 ring 0.5 | ring 0.001 0.6 @ 0.08 => lowpass 2600 | room 14 | fade t 0 0.7 0.2
pot-yellow    = tone 0.12 380>900 | ring 0.01 0.13 + note marimba A4 ring 0.5 | ring 0.001 0.6 @ 0.08 => lowpass 2600 | room 14 | fade t 0 0.7 0.2
pot-blue      = tone 0.12 460>1100 | ring 0.01 0.13 + note marimba C5 ring 0.5 | ring 0.001 0.6 @ 0.08 => lowpass 2600 | room 14 | fade t 0 0.7 0.2
paint-drip    = tone 0.1 700>1300 | ring 0.006 0.1 + tone 0.1 560>1050 | ring 0.006 0.1 | vol -2 @ 0.16 + tone 0.12 430>860 | ring 0.006 0.12 | vol -3 @ 0.32 => lowpass 2600 | room 25 | fade t 0 0.65 0.2
flapper       = tone 0.12 900>1300 sawtooth | equalizer 1400 1.5q 8 | lowpass 2300 | arc 0.4 + tone 0.2 1250>800 sawtooth | wobble 14 60 | equalizer 1300 1.5q 8 | lowpass 2300 | arc 0.3 @ 0.14 + wind 0.16 900>1700 900 | arc 0.4 | vol -3 @ 0.34 + wind 0.16 900>1700 900 | arc 0.4 | vol -4 @ 0.52 => lowpass 3000 | room 14 | fade t 0 0.75 0.15
trilobite     = note wood-block E5,D5,C5,A4,G4 every 0.07 soft | lowpass 2600 + tone 0.24 620>260 triangle | arc 0.4 | vol -5 @ 0.24 => room 8 | fade t 0 0.6 0.12
frame-swing   = note wood-low E4,C4,E4 every 0.16 ring 0.08 soft + tone 0.3 240>200 triangle | wobble 6 40 | arc 0.4 | vol -8 => lowpass 1700 | room 10 | fade t 0 0.6 0.15
egg-tumble    = note wood-low G3,C4,G3,C4,E4,C4 every 0.09 ring 0.06 soft | lowpass 1500 + tone 0.6 150>230 triangle | tremolo 11 70 | arc 0.4 | vol -3 => lowpass 1700 | room 10 | fade t 0 0.75 0.15
ovi-puff      = wind 0.18 700>1300 600 | arc 0.5 + wind 0.18 1300>700 600 | arc 0.4 | vol -2 @ 0.2 + wind 0.18 700>1300 600 | arc 0.5 @ 0.4 + tone 0.16 620>860 triangle | wobble 9 50 | arc 0.4 | vol -3 @ 0.56 => equalizer 1000 1.5q 4 | lowpass 2300 | room 8 | fade t 0 0.8 0.15
ovi-cluck     = tone 0.08 520>760 sawtooth | arc 0.4 + tone 0.08 540>780 sawtooth | arc 0.4 @ 0.12 + tone 0.24 600>980 sawtooth | wobble 10 40 | arc 0.6 @ 0.24 => equalizer 950 1.5q 8 | lowpass 2200 | room 10 | fade t 0 0.6 0.12

; the way home
sleepwalker   = tone 0.55 96>120 triangle | tremolo 18 70 | equalizer 300 1.5q 6 | arc 0.6 + wind 0.55 320>620 300 | arc 0.7 | vol -3 + wind 0.5 760>380 320 | arc 0.3 @ 0.62 + tone 0.4 640>420 triangle | wobble 5 30 | arc 0.3 | vol -9 @ 0.62 => lowpass 1200 | room 12 | fade t 0 1.2 0.2
bubble-bursts = tone 0.07 900>2000 | ring 0.003 0.07 + note glockenspiel E6 ring 0.4 soft | vol -8 @ 0.04 => lowpass 3600 | room 15 | fade t 0 0.5 0.2
fern-unrolls  = tone 0.5 330>880 triangle | wobble 7 40 | arc 0.6 + note harp G4,B4,D5 every 0.1 ring 0.6 soft | vol -3 @ 0.15 => lowpass 2400 | room 16 | fade t 0 0.9 0.25
ancient-post  = note marimba C4,E4 every 0.18 ring 0.2 soft + noise 0.3 pink | bandpass 700 0.8q | tremolo 17 60 | arc 0.4 | vol -6 + tone 0.3 430>560 triangle | wobble 6 40 | arc 0.5 | vol -3 @ 0.36 => lowpass 1900 | room 14 | fade t 0 0.75 0.15
hedge-gate    = wind 0.16 1500>2600 1500 | arc 0.4 + wind 0.2 2300>1300 1300 | arc 0.4 | vol -2 @ 0.13 + note harp C4,E4,G4 every 0.08 ring 0.7 @ 0.12 => lowpass 3000 | room 20 | fade t 0 0.9 0.25
evening-sun   = tone 0.6 240>430 triangle | wobble 4 30 | arc 0.7 + tone 0.6 430>200 triangle | wobble 5 40 | arc 0.25 @ 0.5 + note warm-pad C4+E4+G4 ring 0.7 soft | arc 0.4 | vol -6 => equalizer 800 1.5q 5 | lowpass 1700 | room 18 | fade t 0 1.25 0.25

; the hatching
egg-crick     = note wood-high G5,E5,G5 every 0.05 ring 0.04 | lowpass 3600 + noise 0.09 pink | bandpass 2400 0.8q | tremolo 44 70 | arc 0.3 | vol -3 => room 12 | fade t 0 0.3 0.1
egg-crack     = note wood-high C5,E5,C5,G4 every 0.045 ring 0.05 | lowpass 3200 + noise 0.18 pink | bandpass 1700 0.8q | tremolo 38 70 | arc 0.3 + note melodic-tom E4 ring 0.2 soft | vol -4 @ 0.12 => lowpass 3600 | room 14 | fade t 0 0.5 0.12
egg-opens     = tone 0.12 300>1150 | ring 0.004 0.12 + noise 0.16 pink | bandpass 1900 0.8q | arc 0.2 | vol -4 + note harp C4,E4,G4,C5,E5,G5 every 0.06 ring 1 @ 0.1 + note glockenspiel C6,E6 every 0.1 ring 0.8 soft | vol -6 @ 0.4 => lowpass 4200 | room 25 | fade t 0 1.45 0.4
baby-peep     = tone 0.09 1150>1500 triangle | arc 0.4 + tone 0.15 1300>1750 triangle | wobble 13 50 | arc 0.5 @ 0.13 => lowpass 2900 | room 12 | fade t 0 0.4 0.1
baby-giggle   = tone 0.07 1050>1350 triangle | arc 0.4 + tone 0.07 1150>1450 triangle | arc 0.4 @ 0.1 + tone 0.07 1250>1550 triangle | arc 0.4 @ 0.2 + tone 0.2 1500>1050 triangle | wobble 14 60 | arc 0.3 @ 0.3 => lowpass 2900 | room 12 | fade t 0 0.6 0.12
baby-rolls    = tone 0.7 260>520 triangle | tremolo 12 75 | arc 0.5 + note marimba C4,E4,G4,C5,G4,E4 every 0.1 ring 0.1 soft | vol -3 => lowpass 2200 | room 12 | fade t 0 0.85 0.15
all-gasp      = wind 0.4 500>1500 700 | arc 0.8 + tone 0.36 300>420 triangle | arc 0.7 | vol -6 + tone 0.36 450>620 triangle | arc 0.7 | vol -8 => equalizer 900 1.5q 5 | lowpass 2000 | room 16 | fade t 0 0.5 0.1
glowworm      = note celesta E5,G5,B5 every 0.1 ring 0.8 soft => lowpass 3400 | room 28 | fade t 0 1 0.35
