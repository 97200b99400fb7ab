; Who lives below the water. Bubbles are short tones that rise, and most voices come through some of them.

; single fish
fish-puff       = wind 0.42 500>1100 500 | arc 0.7 | vol -2 + tone 0.3 190>420 triangle | arc 0.8 | vol -3 + tone 0.5 150>95 sawtooth | highpass 140 | tremolo 24 80 | equalizer 520 1.5q 9 | lowpass 1100 | arc 0.3 @ 0.5 + tone 0.08 420>950 | ring 0.01 0.08 | vol -7 @ 0.96 => lowpass 2200 | room 12 | fade t 0 1.15 0.12
fish-fence      = wind 0.16 1700>800 900 | arc 0.3 | vol -3 + note glockenspiel A5 ring 0.25 soft | vol -4 @ 0.1 + wind 0.16 1700>800 900 | arc 0.3 | vol -3 @ 0.28 + note glockenspiel C6 ring 0.3 soft | vol -4 @ 0.38 + tone 0.12 300>640 triangle | ring 0.015 0.14 | vol -2 @ 0.6 => lowpass 3400 | room 15 | fade t 0 0.95 0.15
fish-lamp       = note celesta F5,A5,C6 every 0.09 ring 0.4 soft + tone 0.34 300 triangle | wobble 2.9 300 | trim 0.17 | lowpass 900 | arc 0.4 | vol -3 @ 0.34 + tone 0.08 420>950 | ring 0.01 0.08 | vol -8 @ 0.62 => lowpass 3200 | room 18 | fade t 0 0.95 0.15
fish-away       = tone 0.26 260>880 | arc 0.7 + wind 0.5 600>1800 900 | arc 0.3 | vol -2 @ 0.2 + tone 0.07 520>1150 | ring 0.01 0.08 | vol -6 @ 0.34 + tone 0.07 640>1350 | ring 0.01 0.08 | vol -7 @ 0.46 + tone 0.07 480>1050 | ring 0.01 0.08 | vol -8 @ 0.6 => lowpass 3200 | room 15 | fade t 0 0.85 0.15

; in company
shoal-join      = tone 0.07 520>1150 | ring 0.01 0.08 + tone 0.07 640>1350 | ring 0.01 0.08 | vol -1 @ 0.09 + tone 0.07 560>1250 | ring 0.01 0.08 | vol -2 @ 0.17 + tone 0.07 760>1500 | ring 0.01 0.08 | vol -2 @ 0.26 + tone 0.07 680>1400 | ring 0.01 0.08 | vol -3 @ 0.36 + wind 0.4 900>1500 600 | arc 0.4 | vol -10 => lowpass 3000 | room 15 | fade t 0 0.6 0.12
seahorse-neigh  = tone 0.9 880>520 sawtooth | tremolo 13 60 | wobble 1.1 260 | trim 0.45 | equalizer 900 1.5q 9 | equalizer 1600 2q 5 | lowpass 1900 | arc 0.2 + tone 0.08 420>950 | ring 0.01 0.08 | vol -6 @ 0.5 + tone 0.08 560>1250 | ring 0.01 0.08 | vol -8 @ 0.62 => lowpass 2600 | room 15 | fade t 0 0.85 0.15

; the octopus, the shell and the crab
octopus-tada    = note marimba C4,E4,G4,C5 every 0.09 ring 0.25 + note marimba E5+G5 ring 0.4 soft @ 0.42 + tone 0.08 420>950 | ring 0.01 0.08 | vol -6 @ 0.3 + tone 0.08 560>1250 | ring 0.01 0.08 | vol -6 @ 0.52 => lowpass 3200 | room 15 | fade t 0 1 0.2
shell-creak     = tone 0.34 60>130 sawtooth | highpass 260 | equalizer 620 4q 13 | lowpass 1500 | arc 0.7 + note harp F4,A4,C5,F5 every 0.08 ring 0.4 soft | vol 2 @ 0.3 + tone 0.08 420>950 | ring 0.01 0.08 | vol -7 @ 0.36 => lowpass 3000 | room 18 | fade t 0 1.05 0.2
shell-laugh     = note wood-low C4,C4,E4,C4 every 0.13 ring 0.08 | lowpass 1700 + tone 0.12 300>420 triangle | arc 0.4 | vol -3 + tone 0.12 320>450 triangle | arc 0.4 | vol -3 @ 0.13 + tone 0.12 360>500 triangle | arc 0.4 | vol -3 @ 0.26 + tone 0.2 340>260 triangle | arc 0.3 | vol -3 @ 0.39 => lowpass 2200 | room 12 | fade t 0 0.7 0.12
crab-sticks     = note claves C4 ring 0.05 | speed 0.8 | lowpass 2800 + note claves C4 ring 0.05 soft | speed 0.9 | lowpass 2800 @ 0.14 => fade t 0 0.3 0.08
; The claws come down with these beats.
drum-a          = note conga-low C4,C4 every 0.25 ring 0.2 + note bongo-high C4,C4,C4 every 0.125 ring 0.12 @ 0.5 + note conga-low C4 ring 0.25 loud @ 1 + tone 0.16 150>85 | ring 0.006 0.18 | vol -4 + tone 0.16 150>85 | ring 0.006 0.18 | vol -4 @ 0.25 + tone 0.2 150>75 | ring 0.006 0.22 | vol -3 @ 1 => lowpass 2600 | room 12 | fade t 0 1.3 0.15
drum-b          = note conga-low C4,C4,C4 every 0.6 ring 0.2 + note bongo-high C4,C4 every 0.2 ring 0.12 @ 0.2 + note bongo-high C4,C4 every 0.2 ring 0.12 @ 0.8 + note bongo-low C4 ring 0.2 @ 1.2 + tone 0.16 150>85 | ring 0.006 0.18 | vol -4 + tone 0.16 150>85 | ring 0.006 0.18 | vol -4 @ 0.6 + tone 0.2 150>75 | ring 0.006 0.22 | vol -3 @ 1.2 => lowpass 2600 | room 12 | fade t 0 1.5 0.15
drum-c          = note bongo-low C4,C4,C4,C4,C4,C4,C4,C4 every 0.1 ring 0.1 soft + note conga-low C4 ring 0.25 loud @ 0.95 + note triangle-closed C4 ring 0.2 soft | lowpass 3800 | vol -6 @ 0.95 + tone 0.2 160>75 | ring 0.006 0.22 | vol -2 @ 0.95 => lowpass 2800 | room 12 | fade t 0 1.25 0.15

; the bathing hedgehog
hedgehog-bubbles = loop 3 : noise all pink | highpass 200 | bandpass 620 0.7q | lowpass 1500 | tremolo 3 40 | vol -5 + tone 0.08 380>820 | ring 0.015 0.09 | vol -8 @ 0.1 + tone 0.07 520>1050 | ring 0.012 0.08 | vol -9 @ 0.33 + tone 0.09 330>700 | ring 0.015 0.1 | vol -7 @ 0.52 + tone 0.07 600>1200 | ring 0.012 0.08 | vol -10 @ 0.8 + tone 0.08 420>900 | ring 0.015 0.09 | vol -8 @ 1.02 + tone 0.07 500>1020 | ring 0.012 0.08 | vol -9 @ 1.3 + tone 0.09 350>740 | ring 0.015 0.1 | vol -7 @ 1.5 + tone 0.07 640>1250 | ring 0.012 0.08 | vol -10 @ 1.76 + tone 0.08 400>860 | ring 0.015 0.09 | vol -8 @ 2 + tone 0.07 560>1100 | ring 0.012 0.08 | vol -9 @ 2.27 + tone 0.09 340>720 | ring 0.015 0.1 | vol -7 @ 2.5 + tone 0.07 480>980 | ring 0.012 0.08 | vol -9 @ 2.74
hedgehog-gargle = tone 0.7 260>330 sawtooth | tremolo 17 80 | equalizer 620 1.5q 10 | equalizer 1150 2q 6 | lowpass 1500 | arc 0.4 + tone 0.08 420>950 | ring 0.01 0.08 | vol -4 @ 0.08 + tone 0.08 520>1150 | ring 0.01 0.08 | vol -5 @ 0.22 + tone 0.08 460>1050 | ring 0.01 0.08 | vol -4 @ 0.38 + tone 0.3 340>620 triangle | lowpass 1100 | arc 0.6 | vol -3 @ 0.62 => lowpass 2400 | room 15 | fade t 0 1 0.15

; a bubble that leaves its pipe, and that pops
pipe-bloop      = note ocarina C5 ring 0.22 soft + tone 0.1 300>640 | ring 0.015 0.12 | vol -3 => lowpass 2400 | room 18 | fade t 0 0.5 0.15
pipe-pop        = tone 0.06 620>1300 | ring 0.006 0.07 + wind 0.06 1800>1200 900 | ring 0.006 0.06 | vol -8 => lowpass 3200 | fade t 0 0.16 0.06
