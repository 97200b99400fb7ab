; Bodo and those who find his button. A throat is a sawtooth, a mouth its equalizers: 430 Hz is an "oo", 950 an "ah", 2400 an "ee".

; the giant, who is careful
giant-steps   = tone 0.16 120>85 triangle | ring 0.01 0.17 + noise 0.1 pink | bandpass 500 0.8q | arc 0.3 | vol -9 + tone 0.16 130>90 triangle | ring 0.01 0.17 @ 0.34 + noise 0.1 pink | bandpass 560 0.8q | arc 0.3 | vol -9 @ 0.34 + tone 0.18 110>80 triangle | ring 0.01 0.2 @ 0.7 => equalizer 240 1q 6 | lowpass 1300 | room 12 | fade t 0 1 0.15
giant-hm      = tone 0.36 118>138 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | arc 0.5 + tone 0.4 138>185 sawtooth | equalizer 430 1.5q 11 | lowpass 900 | arc 0.6 @ 0.4 => lowpass 1100 | room 16 | fade t 0 0.9 0.15
giant-laugh   = tone 0.2 130>155 sawtooth | equalizer 700 1.5q 10 | lowpass 1100 | arc 0.35 + tone 0.2 140>165 sawtooth | equalizer 700 1.5q 10 | lowpass 1100 | arc 0.35 @ 0.24 + tone 0.34 155>115 sawtooth | equalizer 700 1.5q 10 | lowpass 1100 | arc 0.3 @ 0.48 => lowpass 1400 | room 14 | fade t 0 0.95 0.15

snail-squeak  = tone 0.12 620>860 triangle | arc 0.4 + tone 0.2 900>640 triangle | wobble 11 70 | arc 0.3 @ 0.13 => equalizer 950 1.5q 7 | lowpass 2400 | room 12 | fade t 0 0.45 0.12
pancakes      = noise 0.1 pink | bandpass 700 0.8q | arc 0.3 + tone 0.16 260>200 triangle | ring 0.005 0.16 | vol -3 + noise 0.1 pink | bandpass 640 0.8q | arc 0.3 @ 0.2 + tone 0.2 240>330 triangle | wobble 6 30 | arc 0.5 | vol -4 @ 0.36 => lowpass 1800 | fade t 0 0.6 0.12

; the button
button-off    = tone 0.12 330>900 triangle | ring 0.003 0.12 + note wood-block C5 ring 0.08 soft | lowpass 2400 + tone 0.7 500>1300 triangle | wobble 9 40 | arc 0.25 | vol -7 @ 0.12 => lowpass 2800 | room 12 | fade t 0 0.95 0.2
button-spins  = note wood-block G4,A4,B4,C5,D5,E5,F5,G5 every 0.06 ring 0.05 soft | lowpass 2600 + tone 0.5 400>800 triangle | arc 0.4 | vol -9 => room 12 | fade t 0 0.75 0.15
thread        = tone 0.4 260>1050 triangle | tremolo 38 50 | arc 0.6 + note pizzicato G4 ring 0.3 @ 0.42 => lowpass 2400 | room 12 | fade t 0 0.8 0.15

; the mice
mouse-peep    = tone 0.08 1250>1650 triangle | arc 0.4 + tone 0.13 1350>1800 triangle | wobble 15 50 | arc 0.4 @ 0.13 => lowpass 2900 | room 10 | fade t 0 0.36 0.1
mouse-giggle  = tone 0.07 1200>1500 triangle | arc 0.4 + tone 0.07 1280>1580 triangle | arc 0.4 @ 0.1 + tone 0.07 1360>1660 triangle | arc 0.4 @ 0.2 + tone 0.16 1650>1250 triangle | wobble 14 50 | arc 0.3 @ 0.3 => lowpass 2900 | room 10 | fade t 0 0.55 0.12
mice-cheer    = tone 0.3 900>1500 triangle | wobble 9 40 | arc 0.6 + tone 0.32 1000>1700 triangle | wobble 11 40 | arc 0.6 | vol -2 @ 0.08 + tone 0.34 800>1350 triangle | wobble 10 40 | arc 0.6 | vol -1 @ 0.15 + tone 0.3 1500>1100 triangle | arc 0.3 | vol -2 @ 0.5 + tone 0.3 1350>950 triangle | arc 0.3 | vol -2 @ 0.56 => equalizer 1200 1.5q 5 | lowpass 2700 | room 16 | fade t 0 1 0.2
cup-down      = note celesta E5 ring 0.4 soft + note wood-low G4 ring 0.08 soft | vol -4 => lowpass 3000 | room 12 | fade t 0 0.5 0.15
spoons        = note glockenspiel E6,G6,E6,C6 every 0.09 ring 0.4 soft | lowpass 3800 => room 14 | fade t 0 0.8 0.25

; the pond
frog-croak    = tone 0.16 180>240 sawtooth | arc 0.5 | tremolo 42 85 + tone 0.3 240>180 sawtooth | arc 0.4 | tremolo 46 85 @ 0.2 => equalizer 820 1.5q 10 | equalizer 1500 2q 6 | lowpass 2100 | room 15 | fade t 0 0.65 0.12
duck          = tone 0.15 330>300 sawtooth | tremolo 52 55 | equalizer 1100 1.5q 10 | arc 0.35 + tone 0.13 320>290 sawtooth | tremolo 50 55 | equalizer 1100 1.5q 10 | arc 0.35 @ 0.22 + tone 0.2 340>270 sawtooth | tremolo 48 55 | equalizer 1100 1.5q 10 | arc 0.3 @ 0.42 => lowpass 2000 | room 10 | fade t 0 0.75 0.12
dragonfly     = tone 0.5 260>330 sawtooth | tremolo 36 60 | lowpass 1000 | arc 0.4 + tone 0.4 330>240 sawtooth | tremolo 34 60 | lowpass 950 | arc 0.4 @ 0.42 => highpass 200 | lowpass 1500 | room 8 | fade t 0 0.9 0.15
sail-up       = wind 0.6 500>1500 700 | arc 0.6 + note wood-low C4,D4,E4,F4,G4 every 0.1 ring 0.08 soft | vol -5 + note harp C5,E5,G5 every 0.07 ring 0.7 @ 0.55 => lowpass 2800 | room 14 | fade t 0 1.25 0.3

; the night, all of it soft
owlet-hoot    = tone 0.2 520>580 triangle | arc 0.5 + tone 0.42 540>480 triangle | wobble 7 25 | arc 0.4 @ 0.28 => equalizer 560 1.5q 5 | lowpass 1500 | room 24 | fade t 0 0.9 0.2
owlet-yawn    = tone 0.42 380>640 triangle | wobble 5 30 | arc 0.7 + tone 0.6 640>330 triangle | wobble 6 40 | arc 0.25 @ 0.38 => equalizer 800 1.5q 6 | lowpass 1600 | room 16 | fade t 0 1.1 0.25
sleeping      = wind 0.6 400>700 300 | arc 0.7 + tone 0.45 700>520 triangle | wobble 5 30 | arc 0.3 | vol -9 @ 0.6 + wind 0.6 800>420 350 | arc 0.3 @ 0.65 => lowpass 1300 | room 12 | fade t 0 1.35 0.25
fireflies     = note music-box G5,C6,E6,G6,E6,C6 every 0.1 ring 0.9 soft => lowpass 3400 | room 28 | fade t 0 1.45 0.45
moon-lit      = note music-box C5,E5,G5,C6 every 0.14 ring 1 soft + note warm-pad C4+G4 ring 0.9 soft | arc 0.5 | vol -4 => lowpass 2800 | room 28 | fade t 0 1.45 0.45
