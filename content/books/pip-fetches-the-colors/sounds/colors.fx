; Where Pip finds his colors, and where he brings them.

; the sea: voices under water are round, and end in a bubble
fish-blub     = tone 0.12 300>520 triangle | arc 0.5 + tone 0.16 520>380 triangle | wobble 9 60 | arc 0.4 @ 0.12 + tone 0.07 520>1150 | ring 0.008 0.08 | vol -3 @ 0.27 + tone 0.06 680>1400 | ring 0.008 0.07 | vol -5 @ 0.36 => equalizer 620 1.5q 7 | lowpass 1900 | room 22 | fade t 0 0.65 0.15
color-found  = note harp C5,E5,G5,C6,E6 every 0.06 ring 1.2 + tone 0.09 420>980 | ring 0.008 0.1 | vol -6 @ 0.04 + tone 0.08 560>1250 | ring 0.008 0.09 | vol -7 @ 0.17 + note celesta G5,C6 every 0.12 ring 1 | vol -3 @ 0.3 => lowpass 3800 | room 28 | fade t 0 1.4 0.4
swim          = wind 0.5 500>1000 600 | arc 0.35 + tone 0.08 400>880 | ring 0.01 0.09 | vol -7 @ 0.16 + tone 0.07 520>1100 | ring 0.01 0.08 | vol -9 @ 0.3 => lowpass 1700 | room 18 | fade t 0 0.6 0.15
jelly-glow    = note celesta E5,G5,B5 every 0.14 ring 1.1 soft + note warm-pad E4+G4 ring 0.9 soft | arc 0.5 | vol -5 + tone 0.5 660>740 | wobble 5 40 | arc 0.5 | vol -12 => lowpass 2800 | room 30 | fade t 0 1.4 0.4
clam-open     = tone 0.3 140>230 sawtooth | highpass 180 | equalizer 520 3q 10 | lowpass 1100 | arc 0.5 + note celesta C6,E6 every 0.1 ring 0.8 soft @ 0.28 => lowpass 3000 | room 24 | fade t 0 1.1 0.3
crab-clack    = note wood-high C5,C5 every 0.09 ring 0.06 + note wood-block E5,G5 every 0.1 ring 0.06 @ 0.26 + note glockenspiel C6 ring 0.5 soft | vol -6 @ 0.02 => lowpass 2900 | room 18 | fade t 0 0.7 0.15
octopus-knit  = note wood-high G4,C5,G4,C5,G4,C5,G4,C5 every 0.075 ring 0.05 soft | lowpass 2600 + tone 0.26 330>392 triangle | wobble 6 30 | arc 0.5 | vol -3 + tone 0.34 440>349 triangle | wobble 6 40 | arc 0.3 | vol -3 @ 0.28 => equalizer 600 1.5q 5 | lowpass 2400 | room 16 | fade t 0 0.8 0.15
star-clap     = noise 0.06 pink | bandpass 1100 0.8q | arc 0.2 + noise 0.06 pink | bandpass 1200 0.8q | arc 0.2 @ 0.14 + noise 0.06 pink | bandpass 1300 0.8q | arc 0.2 @ 0.28 + tone 0.2 900>1300 triangle | wobble 10 50 | arc 0.4 | vol -5 @ 0.3 => lowpass 2500 | room 16 | fade t 0 0.6 0.12
bottle-clink  = note glockenspiel A5,E6 every 0.1 ring 0.7 | lowpass 3600 + tone 0.3 520>500 | ring 0.004 0.3 | vol -5 => room 24 | fade t 0 0.95 0.3

; Grandma Seal's bedroom, all of it soft
paint-fill    = wind 0.3 600>1300 900 | arc 0.4 + tone 0.12 360>760 | ring 0.01 0.13 | vol -4 @ 0.1 + note marimba G4,C5 every 0.09 ring 0.4 soft | vol -4 @ 0.14 => lowpass 2600 | room 14 | fade t 0 0.7 0.15
pot-plop      = tone 0.12 260>620 | ring 0.006 0.13 + tone 0.08 420>900 | ring 0.006 0.09 | vol -5 @ 0.12 + note wood-low E4 ring 0.1 soft | vol -8 => lowpass 2000 | room 12 | fade t 0 0.4 0.1
brush-pick    = wind 0.12 900>1800 900 | arc 0.5 | vol -4 + note wood-block G4,C5 every 0.08 ring 0.1 soft @ 0.05 => lowpass 2600 | room 10 | fade t 0 0.4 0.1
seal-snore    = tone 0.7 92>118 sawtooth | tremolo 23 70 | equalizer 420 2q 9 | lowpass 650 | arc 0.7 + wind 0.7 700>380 320 | arc 0.3 | vol -3 @ 0.72 + tone 0.4 560>380 triangle | wobble 5 40 | arc 0.3 | vol -9 @ 0.76 => lowpass 1200 | room 14 | fade t 0 1.45 0.2
goldfish-choo = tone 0.14 700>1000 triangle | arc 0.8 + noise 0.09 pink | bandpass 2000 0.8q | arc 0.15 | vol -2 @ 0.22 + tone 0.06 700>1500 | ring 0.006 0.07 | vol -3 @ 0.3 + tone 0.06 800>1700 | ring 0.006 0.07 | vol -5 @ 0.4 + tone 0.06 640>1350 | ring 0.006 0.07 | vol -6 @ 0.5 => lowpass 2800 | room 18 | fade t 0 0.7 0.12
herring-call  = note wood-low C4 ring 0.1 soft + tone 0.16 659 triangle | ring 0.01 0.2 @ 0.1 + tone 0.26 523 triangle | ring 0.01 0.3 @ 0.32 + tone 0.07 520>1100 | ring 0.008 0.08 | vol -5 @ 0.62 => equalizer 800 1.5q 5 | lowpass 2000 | room 20 | fade t 0 0.85 0.15
great-days    = note clarinet C5,E5,G5,E5 every 0.12 ring 0.12 | lowpass 2400 + note melodic-tom C3,G3 every 0.24 ring 0.2 soft | vol -4 + note glockenspiel C6 ring 0.8 soft | vol -5 @ 0.5 => room 20 | fade t 0 1.1 0.3
slipper       = tone 0.14 380>300 triangle | wobble 8 40 | arc 0.4 + tone 0.22 330>240 triangle | wobble 6 40 | arc 0.3 @ 0.16 => equalizer 700 1.5q 6 | lowpass 1500 | room 8 | fade t 0 0.45 0.12

; nightfall
wheel-creak   = tone 0.12 300>380 triangle | arc 0.4 | vol -4 + note wood-block C4,D4,C4 every 0.13 ring 0.08 soft => equalizer 700 2q 6 | lowpass 1700 | room 10 | fade t 0 0.5 0.12
sun-giggle    = note harp G4,C5,E5 every 0.08 ring 0.8 soft + tone 0.1 520>680 triangle | arc 0.4 + tone 0.1 580>760 triangle | arc 0.4 @ 0.14 + tone 0.22 720>520 triangle | wobble 10 60 | arc 0.3 @ 0.28 => equalizer 850 1.5q 6 | lowpass 2300 | room 18 | fade t 0 0.9 0.25
owl-hoot      = tone 0.2 400>370 triangle | wobble 5 20 | arc 0.4 + tone 0.46 392>350 triangle | wobble 6 40 | arc 0.3 @ 0.3 => equalizer 430 1.5q 8 | lowpass 1000 | room 30 | fade t 0 1 0.25
tooth-brush   = noise 0.1 pink | bandpass 1800 1q | arc 0.5 + noise 0.1 pink | bandpass 1400 1q | arc 0.5 @ 0.13 + noise 0.1 pink | bandpass 1800 1q | arc 0.5 @ 0.26 + noise 0.1 pink | bandpass 1400 1q | arc 0.5 @ 0.39 + tone 0.3 160>190 sawtooth | equalizer 500 1.5q 9 | lowpass 800 | wobble 9 40 | arc 0.5 | vol -3 @ 0.5 => lowpass 2400 | room 10 | fade t 0 0.9 0.15
fox-sigh      = wind 0.3 600>1000 350 | arc 0.7 | vol -3 + tone 0.4 620>430 triangle | wobble 6 40 | arc 0.3 @ 0.3 => equalizer 800 1.5q 5 | lowpass 1700 | room 16 | fade t 0 0.75 0.2
moon-hush     = wind 0.5 1400>900 700 | arc 0.3 | vol -4 + note music-box E5,C5 every 0.16 ring 1 soft @ 0.12 => lowpass 2500 | room 28 | fade t 0 1.2 0.4

; the lights
light-sing    = note warm-pad C5+G5 ring 1 soft | arc 0.5 + note celesta C6,G5,E6 every 0.15 ring 1.2 soft | vol -2 + tone 0.9 784>880 | wobble 4 30 | arc 0.5 | vol -12 => lowpass 3000 | room 36 | fade t 0 1.45 0.5
lantern-light = note wood-high C5 ring 0.05 soft + note music-box G4,C5,E5 every 0.1 ring 1 soft @ 0.06 + note warm-pad C4+G4 ring 0.8 soft | arc 0.5 | vol -5 => lowpass 2600 | room 26 | fade t 0 1.2 0.4
