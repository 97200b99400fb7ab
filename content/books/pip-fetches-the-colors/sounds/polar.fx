; Pip and his neighbors in the ice. A throat is a sawtooth, a mouth its equalizers.

; the friends
pip-giggle    = tone 0.08 760>980 triangle | arc 0.4 + tone 0.08 820>1060 triangle | arc 0.4 @ 0.12 + tone 0.08 880>1120 triangle | arc 0.4 @ 0.24 + tone 0.2 1080>760 triangle | wobble 12 70 | arc 0.3 @ 0.36 => equalizer 1050 1.5q 7 | lowpass 2500 | room 12 | fade t 0 0.7 0.15
pip-hurray    = tone 0.14 520>700 triangle | equalizer 900 1.5q 6 | arc 0.4 + tone 0.42 700>1150 triangle | wobble 9 60 | equalizer 1100 1.5q 6 | arc 0.4 @ 0.15 => lowpass 2500 | room 16 | fade t 0 0.75 0.18
seal-hatchoo  = wind 0.5 500>1200 500 | arc 0.8 | vol -6 + tone 0.34 230>380 triangle | wobble 7 40 | arc 0.8 @ 0.1 + noise 0.2 pink | bandpass 1700 0.7q | arc 0.15 | vol 1 @ 0.6 + tone 0.34 420>170 sawtooth | equalizer 620 1.5q 9 | lowpass 1100 | arc 0.15 @ 0.61 => lowpass 2800 | room 14 | fade t 0 1.1 0.2
seal-chuckle  = tone 0.16 210>250 sawtooth | equalizer 700 1.5q 9 | lowpass 1100 | arc 0.35 + tone 0.16 230>270 sawtooth | equalizer 700 1.5q 9 | lowpass 1100 | arc 0.35 @ 0.19 + tone 0.34 260>180 sawtooth | wobble 8 40 | equalizer 620 1.5q 9 | lowpass 1000 | arc 0.3 @ 0.38 => lowpass 1500 | room 14 | fade t 0 0.85 0.15
gull-cry      = tone 0.2 900>1350 triangle | arc 0.4 + tone 0.24 1350>950 triangle | wobble 14 60 | arc 0.3 @ 0.18 + tone 0.2 1000>1250 triangle | wobble 12 50 | arc 0.3 | vol -3 @ 0.46 => equalizer 1300 1.5q 6 | lowpass 2800 | room 25 | fade t 0 0.85 0.2
sleeper-c     = wind 0.45 450>800 300 | arc 0.7 + tone 0.5 520>360 triangle | wobble 5 30 | arc 0.3 | vol -7 @ 0.46 + wind 0.5 800>450 300 | arc 0.3 @ 0.46 => lowpass 1400 | room 12 | fade t 0 1 0.2

; the ice
snow-crunch   = noise 0.16 pink | bandpass 1100 0.8q | tremolo 38 60 | arc 0.3 + noise 0.18 pink | bandpass 900 0.8q | tremolo 33 60 | arc 0.3 | vol -2 @ 0.24 => lowpass 2200 | fade t 0 0.5 0.12
jar-clink     = note glockenspiel E6,B5 every 0.07 ring 0.4 soft + tone 0.16 1250 | ring 0.002 0.18 | vol -5 => lowpass 4200 | room 14 | fade t 0 0.6 0.2
lemming       = tone 0.07 1100>1450 triangle | arc 0.4 + tone 0.07 1180>1500 triangle | arc 0.4 @ 0.1 + tone 0.13 1500>1150 triangle | wobble 14 60 | arc 0.3 @ 0.2 => equalizer 1300 1.5q 6 | lowpass 2800 | room 10 | fade t 0 0.42 0.1
fire          = noise 0.4 pink | bandpass 700 0.8q | tremolo 17 60 | arc 0.3 + noise 0.3 pink | bandpass 1300 0.8q | tremolo 23 70 | arc 0.4 | vol -5 @ 0.1 => lowpass 1900 | fade t 0 0.55 0.2
