; The penguins' iceberg.

; each has a voice of its own
penguin-honk   = tone 0.2 250>330 sawtooth | equalizer 700 1.5q 9 | lowpass 1500 | arc 0.4 + tone 0.3 330>240 sawtooth | wobble 9 60 | equalizer 700 1.5q 9 | lowpass 1500 | arc 0.3 @ 0.2 => lowpass 1900 | room 15 | fade t 0 0.6 0.12
penguin-hoot   = tone 0.22 300>480 triangle | arc 0.6 + tone 0.36 520>360 triangle | wobble 7 70 | arc 0.25 @ 0.22 + wind 0.5 900>600 400 | arc 0.4 | vol -16 => lowpass 2200 | room 18 | fade t 0 0.75 0.15
penguin-squeak = tone 0.12 620>900 sawtooth | equalizer 1200 1.5q 8 | lowpass 2400 | arc 0.5 + tone 0.2 900>700 sawtooth | wobble 14 60 | equalizer 1200 1.5q 8 | lowpass 2400 | arc 0.3 @ 0.13 => lowpass 2700 | room 12 | fade t 0 0.5 0.1
penguin-peep   = tone 0.09 1100>1500 triangle | arc 0.5 + tone 0.09 1200>1650 triangle | arc 0.5 @ 0.14 + tone 0.14 1300>1800 triangle | arc 0.4 @ 0.28 => lowpass 3200 | room 12 | fade t 0 0.55 0.1

; the places call, and the concert begins and ends
penguins-cheer = tone 0.3 300>460 sawtooth | wobble 8 60 | equalizer 800 1.5q 8 | lowpass 1600 | arc 0.4 + tone 0.3 660>900 sawtooth | wobble 11 60 | equalizer 1200 1.5q 8 | lowpass 2300 | arc 0.4 | vol -4 @ 0.08 + tone 0.1 1200>1700 triangle | arc 0.5 | vol -4 @ 0.2 + tone 0.1 1300>1800 triangle | arc 0.5 | vol -4 @ 0.34 + note glockenspiel C5,E5,G5,C6 every 0.09 ring 0.7 soft | vol -3 @ 0.1 => lowpass 3200 | room 20 | fade t 0 1.2 0.3
penguins-burst = wind 0.5 300>900 400 | arc 0.85 | vol -3 + tone 0.1 300>900 | ring 0.004 0.12 | vol 3 @ 0.5 + noise 0.12 pink | bandpass 1200 0.8q | ring 0.003 0.12 @ 0.5 + tone 0.16 420>620 triangle | arc 0.4 | vol -4 @ 0.68 + tone 0.16 480>700 triangle | arc 0.4 | vol -4 @ 0.84 + tone 0.3 640>420 triangle | wobble 9 60 | arc 0.3 | vol -4 @ 1 => lowpass 2800 | room 18 | fade t 0 1.4 0.2
penguins-sneeze = wind 0.35 300>650 400 | arc 0.8 | vol -4 + tone 0.25 200>280 triangle | arc 0.6 | vol -8 @ 0.05 + wind 0.4 400>1000 400 | arc 0.85 | vol -2 @ 0.4 + tone 0.3 240>380 triangle | arc 0.7 | vol -6 @ 0.45 + noise 0.28 pink | bandpass 1500 0.8q | ring 0.004 0.26 | vol 4 @ 0.9 + tone 0.35 460>190 triangle | ring 0.01 0.34 | vol 2 @ 0.91 => lowpass 2600 | room 18 | fade t 0 1.6 0.2

; a penguin lands in its place
place-drum  = tone 0.22 150>80 triangle | ring 0.004 0.28 | vol 4 + noise 0.1 pink | lowpass 1200 | ring 0.003 0.1 + tone 0.16 210>120 triangle | ring 0.004 0.18 @ 0.2 + tone 0.16 260>150 triangle | ring 0.004 0.2 @ 0.34 => lowpass 1900 | room 14 | fade t 0 0.7 0.15
place-bath  = noise 0.4 pink | bandpass 1000 0.7q | ring 0.01 0.35 | vol 2 + tone 0.1 300>760 | ring 0.01 0.1 | vol -3 @ 0.12 + tone 0.09 380>950 | ring 0.01 0.1 | vol -4 @ 0.26 + tone 0.08 460>1200 | ring 0.01 0.1 | vol -5 @ 0.38 => lowpass 2800 | room 12 | fade t 0 0.75 0.15
place-sofa  = noise 0.3 pink | lowpass 900 | arc 0.25 | vol 2 + tone 0.2 170>100 triangle | arc 0.2 + wind 0.8 900>420 500 | arc 0.25 | vol 2 @ 0.22 + tone 0.6 420>250 triangle | arc 0.25 | vol -9 @ 0.25 => lowpass 2000 | room 10 | fade t 0 1.05 0.2
place-swing = tone 0.18 330>390 sawtooth | tremolo 30 60 | lowpass 900 | arc 0.5 | vol -6 + tone 0.5 420>980 triangle | arc 0.55 | vol 0 @ 0.1 + note bells C5,C5,C5 every 0.12 ring 0.2 soft | vol -8 @ 0.15 => lowpass 2600 | room 15 | fade t 0 0.8 0.2
