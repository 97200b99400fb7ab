; The airfield: what the helicopter sounds like, and whom it meets in the sky.

rotor-hum          = loop 1.6 : tone all 84 triangle | tremolo 10 62 | lowpass 520 + tone all 126 triangle | tremolo 10 50 | lowpass 700 | vol -7 + noise all pink | bandpass 520 0.8q | tremolo 10 85 | vol -9
rotor-toot         = tone 0.13 470>560 triangle | ring 0.012 0.14 + tone 0.24 590>740 triangle | wobble 8 50 | ring 0.012 0.26 @ 0.13 => equalizer 900 1.5q 5 | lowpass 2300 | room 10 | fade t 0 0.5 0.12
balloon-squeak     = tone 0.2 620>1080 triangle | wobble 23 90 | arc 0.35 + tone 0.24 1000>700 triangle | wobble 21 110 | arc 0.4 | vol -2 @ 0.16 => equalizer 1300 1.5q 5 | lowpass 3000 | fade t 0 0.5 0.12
balloon-squeak-low = tone 0.24 360>640 triangle | wobble 19 100 | arc 0.35 + tone 0.3 620>400 triangle | wobble 17 120 | arc 0.4 | vol -2 @ 0.2 => equalizer 900 1.5q 5 | lowpass 2400 | fade t 0 0.6 0.14
pilot-chirp        = tone 0.08 1250>1750 | ring 0.008 0.09 + tone 0.08 1400>1950 | ring 0.008 0.09 @ 0.1 + tone 0.18 1850>1300 | wobble 14 120 | ring 0.01 0.18 @ 0.21 => lowpass 3600 | room 14 | fade t 0 0.55 0.14
cloud-boing        = tone 0.5 150>330 triangle | wobble 9 260 | ring 0.008 0.5 | lowpass 1500 + noise 0.25 pink | bandpass 700 0.8q | ring 0.02 0.22 | vol -6 + note celesta G5,C6 every 0.1 ring 0.5 soft | vol -8 @ 0.12 => lowpass 2800 | room 14 | fade t 0 0.8 0.2
pad-bell           = note glockenspiel E5,G5 every 0.11 ring 0.6 soft + note wood-low C4 soft | vol -4 => lowpass 3600 | room 12 | fade t 0 0.7 0.2
