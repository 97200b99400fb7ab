; What flings boats at sea, and the friend in the tub.

; the palm
palm-creak         = tone 0.5 130>210 sawtooth | tremolo 21 85 | equalizer 560 1.5q 9 | lowpass 1200 | arc 0.6 + noise 0.5 pink | bandpass 640 1q | tremolo 25 80 | arc 0.6 | vol -3 => lowpass 1800 | room 8 | fade t 0.01 0.62 0.12
palm-boing         = tone 0.7 170>250 triangle | wobble 11 260 | ring 0.005 0.7 + tone 0.7 340>500 | wobble 11 260 | ring 0.005 0.5 | vol -9 + noise 0.35 pink | bandpass 1400 0.7q | ring 0.02 0.3 | vol -3 + tone 0.3 500>1100 | arc 0.5 | vol -8 @ 0.1 => lowpass 2600 | room 12 | fade t 0 0.95 0.2
palm-giggle        = noise 0.3 pink | bandpass 1500 0.7q | tremolo 13 80 | ring 0.02 0.3 | vol 0 + tone 0.1 560>760 triangle | arc 0.5 | wobble 12 60 @ 0.1 + tone 0.1 640>860 triangle | arc 0.5 | wobble 12 60 @ 0.24 + tone 0.18 780>560 triangle | arc 0.3 | wobble 11 80 @ 0.38 => lowpass 2600 | room 10 | fade t 0 0.75 0.15

; the catapult
catapult-twang     = tone 0.8 120>95 sawtooth | wobble 14 180 | equalizer 420 1.5q 8 | lowpass 1100 | ring 0.003 0.7 + tone 0.5 260>900 | arc 0.5 | vol -5 + wind 0.5 700>1900 600 | arc 0.4 | vol -10 => lowpass 2400 | room 12 | fade t 0 0.95 0.2
cushion-squeak     = tone 0.14 520>780 triangle | arc 0.4 | wobble 27 60 + tone 0.2 800>520 triangle | arc 0.3 | wobble 23 70 @ 0.13 => equalizer 800 2q 5 | lowpass 2200 | fade t 0 0.42 0.1

; the springboard
springboard-whoosh = wind 0.7 400>1900 700 | arc 0.6 + tone 0.5 240>760 triangle | arc 0.7 | vol -5 + note glockenspiel C5,E5,G5,C6 every 0.1 ring 0.25 soft | vol -8 @ 0.15 => lowpass 3000 | room 14 | fade t 0 1 0.2
springboard-squeak = tone 0.12 300>460 triangle | arc 0.5 | wobble 19 60 + tone 0.12 400>600 triangle | arc 0.5 | wobble 19 60 @ 0.14 + tone 0.14 520>800 triangle | arc 0.5 | wobble 19 60 @ 0.28 => lowpass 2200 | room 8 | fade t 0 0.52 0.1

; the friend
hippo-hello        = tone 0.34 170>260 sawtooth | equalizer 480 1.5q 10 | lowpass 1100 | wobble 5 60 | arc 0.5 + tone 0.5 290>200 sawtooth | equalizer 620 1.5q 10 | lowpass 1300 | wobble 5 70 | arc 0.35 @ 0.38 => lowpass 1700 | room 10 | fade t 0.01 0.95 0.15
hippo-laugh        = tone 0.14 220>280 sawtooth | equalizer 560 1.5q 10 | lowpass 1200 | arc 0.4 + tone 0.14 240>300 sawtooth | equalizer 600 1.5q 10 | lowpass 1200 | arc 0.4 @ 0.19 + tone 0.14 260>320 sawtooth | equalizer 620 1.5q 10 | lowpass 1300 | arc 0.4 @ 0.38 + tone 0.3 290>190 sawtooth | equalizer 560 1.5q 10 | lowpass 1200 | arc 0.3 @ 0.57 => lowpass 1800 | room 10 | fade t 0.01 0.95 0.12
