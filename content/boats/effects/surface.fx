; Who lives at the water line. A whale is a slow slide with an "oo" in its throat, a squirt is a tone so low that it flutters.

; gulls
gull-flap    = noise 0.14 pink | bandpass 620 0.8q | ring 0.03 0.14 | vol 6 + noise 0.14 pink | bandpass 560 0.8q | ring 0.03 0.14 | vol 5 @ 0.16 + noise 0.15 pink | bandpass 500 0.8q | ring 0.03 0.15 | vol 3 @ 0.33 + noise 0.16 pink | bandpass 440 0.8q | ring 0.03 0.16 | vol 0 @ 0.52 + tone 0.1 240>130 triangle | ring 0.01 0.1 | vol -9 => lowpass 2200 | fade t 0 0.75 0.15
gull-land    = noise 0.12 pink | bandpass 520 0.8q | ring 0.03 0.12 | vol 3 + noise 0.12 pink | bandpass 460 0.8q | ring 0.03 0.12 | vol 1 @ 0.14 + tone 0.07 380>820 | ring 0.01 0.08 | vol -3 @ 0.3 + tone 0.22 620>520 sawtooth | wobble 4.5 260 | trim 0.11 | equalizer 900 1.5q 9 | lowpass 1900 | arc 0.3 | vol -5 @ 0.4 => lowpass 2600 | room 12 | fade t 0 0.65 0.12

; the whale
whale-song   = tone 1.3 150>330 triangle | wobble 3 60 | lowpass 900 | arc 0.6 + tone 1.3 300>660 | wobble 3 60 | arc 0.65 | vol -9 + tone 0.45 360>210 triangle | lowpass 800 | arc 0.3 | vol -2 @ 0.85 => equalizer 420 1.2q 6 | lowpass 1500 | room 45 | fade t 0.03 1.45 0.3
whale-blow   = wind 0.9 500>1300 700 | arc 0.2 + noise 1 pink | bandpass 900 0.6q | highpass 250 | lowpass 2600 | arc 0.25 | vol 6 + tone 0.16 120>320 triangle | ring 0.02 0.16 | vol 0 + tone 0.08 480>1050 | ring 0.01 0.08 | vol -9 @ 0.62 + tone 0.08 560>1200 | ring 0.01 0.08 | vol -10 @ 0.78 + tone 0.09 420>900 | ring 0.01 0.09 | vol -9 @ 0.95 => lowpass 2800 | fade t 0.01 1.2 0.25

; the bubble that carries boats
bubble-rise  = tone 0.1 240>520 | ring 0.01 0.11 + tone 0.1 300>640 | ring 0.01 0.11 | vol -1 @ 0.14 + tone 0.1 360>780 | ring 0.01 0.11 | vol -2 @ 0.28 + tone 0.1 440>960 | ring 0.01 0.11 | vol -3 @ 0.42 + tone 0.3 300>720 | arc 0.6 | vol -5 @ 0.5 => lowpass 2200 | room 15 | fade t 0 0.95 0.15
bubble-catch = tone 0.42 150>620 | wobble 9 90 | arc 0.7 + tone 0.42 300>1240 | arc 0.7 | vol -12 + tone 0.3 700>880 | wobble 12 60 | ring 0.01 0.3 | vol -7 @ 0.42 => lowpass 2200 | room 20 | fade t 0 0.85 0.15
bubble-pop   = tone 0.07 520>1500 | ring 0.002 0.07 + noise 0.07 pink | ring 0.002 0.06 | lowpass 1800 | vol 2 + tone 0.08 600>1250 | ring 0.01 0.08 | vol -7 @ 0.12 + tone 0.08 480>1050 | ring 0.01 0.08 | vol -9 @ 0.22 + tone 0.08 700>1400 | ring 0.01 0.08 | vol -11 @ 0.33 => lowpass 3000 | room 15 | fade t 0 0.6 0.15
bubble-blip  = tone 0.09 420>980 | ring 0.008 0.1 => lowpass 2200 | fade t 0 0.2 0.08

; the hamster with the ketchup
hamster-hey  = tone 0.12 700>1050 sawtooth | equalizer 1500 1.5q 8 | lowpass 2400 | arc 0.6 + tone 0.2 1000>800 sawtooth | wobble 5 260 | trim 0.1 | equalizer 1500 1.5q 8 | lowpass 2400 | arc 0.3 @ 0.14 + tone 0.16 900>1250 sawtooth | equalizer 1600 1.5q 8 | lowpass 2400 | arc 0.5 @ 0.32 => lowpass 2800 | room 10 | fade t 0 0.6 0.12
ketchup-a    = tone 0.5 74>58 sawtooth | tremolo 19 70 | equalizer 420 1.5q 10 | lowpass 900 | arc 0.3 + noise 0.5 pink | bandpass 700 1q | tremolo 19 85 | arc 0.3 | vol 3 + tone 0.08 300>620 | ring 0.01 0.08 | vol -5 @ 0.5 => lowpass 1700 | fade t 0.01 0.68 0.12
ketchup-b    = tone 0.22 88>70 sawtooth | tremolo 23 70 | equalizer 460 1.5q 10 | lowpass 950 | arc 0.4 + noise 0.22 pink | bandpass 760 1q | tremolo 23 85 | arc 0.4 | vol 3 + tone 0.34 70>96 sawtooth | tremolo 21 70 | equalizer 440 1.5q 10 | lowpass 950 | arc 0.5 @ 0.28 + noise 0.34 pink | bandpass 760 1q | tremolo 21 85 | arc 0.5 | vol 3 @ 0.28 => lowpass 1700 | fade t 0.01 0.72 0.12
ketchup-c    = tone 0.62 60>110 sawtooth | tremolo 16 75 | equalizer 400 1.5q 10 | lowpass 900 | arc 0.6 + noise 0.62 pink | bandpass 640 1q | tremolo 16 85 | arc 0.6 | vol 3 + tone 0.1 420>180 | ring 0.01 0.1 | vol -3 @ 0.64 => lowpass 1700 | fade t 0.01 0.82 0.12

; things to eat
cake-splat   = noise 0.2 pink | bandpass 480 0.8q | ring 0.004 0.2 | vol 8 + tone 0.14 260>110 triangle | ring 0.004 0.15 | vol 1 + noise 0.14 pink | bandpass 760 1q | ring 0.01 0.12 | vol 1 @ 0.16 + note glockenspiel C5,E5,G5 every 0.09 ring 0.2 soft | vol -7 @ 0.3 => lowpass 2400 | room 12 | fade t 0 0.95 0.2
ring-squeak  = tone 0.16 420>640 sawtooth | tremolo 37 60 | equalizer 800 1.5q 8 | lowpass 1500 | arc 0.5 + tone 0.22 700>460 sawtooth | tremolo 33 60 | equalizer 800 1.5q 8 | lowpass 1500 | arc 0.3 @ 0.16 => lowpass 2000 | room 8 | fade t 0 0.5 0.1
; while a boat dances on its water: heard at a third to two thirds of its pitch
whale-hum    = loop 3 : tone all 880 triangle | wobble 8 70 | lowpass 1800 | vol -2 + tone all 1320 | wobble 8 70 | tremolo 2 50 | vol -12 + noise all pink | bandpass 1900 0.7q | lowpass 3000 | tremolo 6 60 | vol -2
