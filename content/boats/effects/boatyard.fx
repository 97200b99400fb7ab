; The boatyard of the fox.

; the fox
fox-hello   = tone 0.13 560>760 triangle | arc 0.4 + tone 0.34 720>1020 triangle | wobble 9 70 | arc 0.5 @ 0.17 + tone 0.14 980>760 triangle | arc 0.3 | vol -4 @ 0.5 => equalizer 1000 1.5q 7 | lowpass 2600 | room 12 | fade t 0 0.8 0.15
fox-laugh   = tone 0.1 700>940 triangle | arc 0.4 + tone 0.1 760>1000 triangle | arc 0.4 @ 0.13 + tone 0.1 820>1080 triangle | arc 0.4 @ 0.26 + tone 0.26 1000>640 triangle | wobble 12 80 | arc 0.3 @ 0.4 => equalizer 1000 1.5q 7 | lowpass 2600 | room 12 | fade t 0 0.8 0.15
fox-yip     = tone 0.1 620>1050 triangle | arc 0.4 => equalizer 1000 1.5q 7 | lowpass 2600 | room 8 | fade t 0 0.3 0.1
fox-whee    = tone 0.75 480>1250 triangle | wobble 11 60 | arc 0.5 => equalizer 1000 1.5q 7 | lowpass 2600 | room 12 | fade t 0 0.95 0.15

; the rail
yard-roll   = noise 1 pink | bandpass 700 0.8q | tremolo 14 75 | arc 0.5 | vol -2 + tone 0.16 900>1150 triangle | arc 0.5 | vol -12 @ 0.2 + tone 0.16 950>1200 triangle | arc 0.5 | vol -12 @ 0.55 + note wood-low G3 soft | vol -4 @ 1 => lowpass 2200 | room 8 | fade t 0 1.3 0.2
yard-pick-a = note wood-low E4 ring 0.1 soft + tone 0.1 420>640 triangle | arc 0.4 | vol -4 @ 0.03 => lowpass 2600 | room 8 | fade t 0 0.35 0.1
yard-pick-b = note wood-low G4 ring 0.1 soft + tone 0.1 480>720 triangle | arc 0.4 | vol -4 @ 0.03 => lowpass 2600 | room 8 | fade t 0 0.35 0.1
yard-pick-c = note wood-low A4 ring 0.1 soft + tone 0.1 540>800 triangle | arc 0.4 | vol -4 @ 0.03 => lowpass 2600 | room 8 | fade t 0 0.35 0.1

; parts at work
yard-fan    = noise 0.9 pink | bandpass 500 0.8q | tremolo 13 80 | arc 0.4 + tone 0.9 150>230 triangle | tremolo 13 60 | arc 0.4 | vol -3 => lowpass 1800 | room 8 | fade t 0 1 0.2
yard-screw  = tone 0.7 220>420 triangle | tremolo 17 70 | arc 0.5 + tone 0.08 500>900 | ring 0.01 0.1 | vol -6 @ 0.3 + tone 0.08 600>1000 | ring 0.01 0.1 | vol -6 @ 0.5 => lowpass 2000 | room 8 | fade t 0 0.85 0.15
yard-paddle = noise 0.16 pink | bandpass 800 0.8q | arc 0.3 + noise 0.16 pink | bandpass 950 0.8q | arc 0.3 @ 0.2 + noise 0.16 pink | bandpass 800 0.8q | arc 0.3 @ 0.4 + noise 0.2 pink | bandpass 950 0.8q | arc 0.3 @ 0.6 + note wood-low C4,E4,C4,E4 every 0.2 ring 0.08 soft | vol -4 => lowpass 2200 | room 8 | fade t 0 1 0.2
yard-siren  = tone 0.22 520 triangle | arc 0.2 + tone 0.22 690 triangle | arc 0.2 @ 0.23 + tone 0.22 520 triangle | arc 0.2 @ 0.46 + tone 0.24 690 triangle | arc 0.2 @ 0.69 => equalizer 900 1.5q 5 | lowpass 2000 | room 12 | fade t 0 1.05 0.15
