; The five worlds below, each with its friends and things, and the airfield.

; the farm
farm-moo       = tone 0.36 147 sawtooth | wobble 2.78 160 | trim 0.12 | equalizer 320 1.5q 10 | lowpass 600 | arc 0.5 | vol -2 + tone 0.9 165 sawtooth | wobble 1.11 240 | trim 0.3 | equalizer 520 1.5q 11 | equalizer 900 2q 5 | lowpass 1200 | arc 0.4 @ 0.1 => lowpass 1700 | room 15 | fade t 0 0.78 0.15
farm-tractor   = tone 0.7 82>98 sawtooth | lowpass 600 | tremolo 9 85 | arc 0.5 + tone 0.7 165>196 triangle | lowpass 700 | tremolo 9 70 | arc 0.5 | vol -3 + noise 0.7 pink | bandpass 620 0.9q | tremolo 9 92 | arc 0.5 | vol 3 + tone 0.09 330>700 | ring 0.008 0.1 | vol -3 @ 0.62 => lowpass 1700 | fade t 0.01 0.78 0.12
farm-windmill  = tone 0.26 196>247 sawtooth | tremolo 27 85 | equalizer 700 1.5q 8 | lowpass 1200 | arc 0.5 | vol -4 + wind 0.3 350>650 300 | arc 0.5 | vol 11 + wind 0.3 350>650 300 | arc 0.5 | vol 11 @ 0.32 + tone 0.26 247>196 sawtooth | tremolo 27 85 | equalizer 700 1.5q 8 | lowpass 1200 | arc 0.5 | vol -5 @ 0.34 => lowpass 1800 | fade t 0.01 0.72 0.12

; the ice
ice-bear-snore = tone 0.4 82>98 sawtooth | tremolo 23 75 | equalizer 420 1.5q 9 | lowpass 900 | arc 0.6 + noise 0.36 pink | bandpass 520 0.8q | tremolo 23 70 | arc 0.6 | vol 6 + wind 0.32 700>420 260 | arc 0.3 | vol 12 @ 0.44 + tone 0.26 523>392 | arc 0.3 | vol -10 @ 0.46 => lowpass 1500 | fade t 0.02 0.8 0.12
ice-penguin    = tone 0.2 392>523 sawtooth | tremolo 34 35 | equalizer 760 1.5q 10 | lowpass 1500 | arc 0.4 + tone 0.24 523>440 sawtooth | tremolo 34 35 | equalizer 820 1.5q 10 | lowpass 1600 | arc 0.3 @ 0.2 => lowpass 2000 | room 15 | fade t 0 0.5 0.1
ice-lift       = tone 0.5 196>330 triangle | tremolo 12 45 | arc 0.6 | lowpass 1000 + noise 0.5 pink | bandpass 500 0.8q | tremolo 12 70 | arc 0.5 | vol 3 + note tinkle-bell C5 ring 0.3 soft | lowpass 3000 | vol 24 @ 0.46 + note celesta G5 ring 0.3 soft | vol 23 @ 0.46 => lowpass 3200 | room 15 | fade t 0 0.8 0.2

; the city
city-robot     = tone 0.1 392 triangle | ring 0.01 0.12 + tone 0.1 587 triangle | ring 0.01 0.12 @ 0.12 + tone 0.1 440 triangle | ring 0.01 0.12 @ 0.24 + tone 0.24 523>784 triangle | wobble 14 50 | arc 0.5 @ 0.36 => lowpass 2000 | room 10 | fade t 0 0.62 0.1
city-train     = note french-horn E4+G4+C5 ring 0.08 | lowpass 1800 | vol 11 + note french-horn E4+G4+C5 ring 0.24 | lowpass 1800 | vol 10 @ 0.27 + noise 0.65 pink | bandpass 480 0.9q | tremolo 8 92 | arc 0.5 | vol 0 => lowpass 2200 | room 12 | fade t 0 0.78 0.15
city-fountain  = noise 0.65 pink | bandpass 1000 0.6q | lowpass 1900 | arc 0.4 | vol -1 + tone 0.07 520>1150 | ring 0.006 0.08 @ 0.08 + tone 0.07 660>1400 | ring 0.006 0.08 | vol -1 @ 0.2 + tone 0.08 440>980 | ring 0.006 0.09 @ 0.33 + tone 0.07 780>1600 | ring 0.006 0.08 | vol -3 @ 0.46 => lowpass 2600 | room 12 | fade t 0.01 0.7 0.15

; the desert
desert-camel   = tone 0.44 147>131 sawtooth | wobble 5 80 | tremolo 27 40 | equalizer 480 1.5q 11 | lowpass 1000 | arc 0.3 + tone 0.5 196 sawtooth | wobble 2 260 | trim 0.25 | tremolo 25 35 | equalizer 620 1.5q 11 | lowpass 1200 | arc 0.4 | vol -1 @ 0.38 => lowpass 1700 | room 12 | fade t 0 0.7 0.12
desert-snake   = wind 0.3 1500>2200 900 | arc 0.4 | vol 9 + tone 0.16 392>523 triangle | arc 0.4 @ 0.22 + tone 0.2 523>440 triangle | wobble 11 60 | arc 0.4 @ 0.36 + note maracas C4,C4,C4 every 0.08 ring 0.05 soft | lowpass 2600 | vol 13 @ 0.3 => lowpass 2800 | room 10 | fade t 0 0.6 0.1
desert-flute   = note recorder A4,C5,D5 every 0.11 ring 0.1 soft | vol 22 + note recorder E5 ring 0.3 soft | vol 22 @ 0.33 => lowpass 2800 | room 25 | fade t 0 0.78 0.2

; the sweets
candy-boing    = tone 0.55 175>350 triangle | wobble 11 240 | ring 0.006 0.6 | lowpass 1900 + noise 0.08 pink | bandpass 500 0.7q | ring 0.006 0.08 | vol 3 => lowpass 2200 | fade t 0 0.58 0.15
candy-cupcake  = tone 0.12 523>659 triangle | arc 0.4 + tone 0.12 587>784 triangle | arc 0.4 @ 0.13 + tone 0.22 784>659 triangle | wobble 10 50 | arc 0.4 @ 0.26 + note celesta C6 ring 0.3 soft | vol 16 @ 0.36 => equalizer 900 1.5q 5 | lowpass 2600 | room 12 | fade t 0 0.62 0.15
candy-pop      = tone 0.09 300>950 triangle | ring 0.005 0.1 + noise 0.08 pink | bandpass 800 0.7q | ring 0.004 0.08 | vol 6 + note marimba E5,A5 every 0.08 ring 0.2 soft | vol 19 @ 0.07 => lowpass 3000 | fade t 0 0.36 0.12

; the airfield
tower-owl      = tone 0.2 330>392 triangle | wobble 7 20 | arc 0.4 | lowpass 1000 + tone 0.34 392>330 triangle | wobble 7 30 | arc 0.35 | lowpass 1000 @ 0.24 + wind 0.5 600 250 | arc 0.4 | vol -1 => equalizer 420 1.5q 5 | room 22 | fade t 0 0.72 0.18
windsock       = noise 0.5 pink | bandpass 560 0.7q | tremolo 11 85 | arc 0.3 | vol 10 + wind 0.55 380>800 350 | arc 0.4 | vol 11 + tone 0.3 392>587 triangle | wobble 8 40 | arc 0.5 | vol -7 @ 0.15 => lowpass 2000 | fade t 0.01 0.6 0.15
luggage-mole   = tone 0.16 247>330 sawtooth | equalizer 520 1.5q 10 | lowpass 1000 | arc 0.4 + tone 0.2 330>262 sawtooth | wobble 8 30 | equalizer 560 1.5q 10 | lowpass 1100 | arc 0.4 @ 0.17 + noise 0.12 pink | bandpass 480 0.7q | ring 0.005 0.12 | vol 9 @ 0.4 + tone 0.12 160>90 triangle | ring 0.004 0.13 | vol -1 @ 0.4 => lowpass 1700 | fade t 0 0.6 0.1
fuel-snail     = tone 0.12 200>420 | ring 0.015 0.13 + tone 0.12 240>500 | ring 0.015 0.13 @ 0.15 + tone 0.12 280>580 | ring 0.015 0.13 @ 0.3 + tone 0.24 392>523 triangle | wobble 7 30 | arc 0.5 | lowpass 1300 | vol -1 @ 0.44 => lowpass 1900 | room 10 | fade t 0 0.72 0.12
mouse-cheer    = tone 0.1 880>1175 triangle | arc 0.4 + tone 0.26 1047>1397 triangle | wobble 9 50 | arc 0.45 @ 0.12 + tone 0.24 784>1175 triangle | wobble 10 50 | arc 0.45 | vol -4 @ 0.18 + tone 0.2 988>1319 triangle | wobble 11 50 | arc 0.4 | vol -5 @ 0.3 => lowpass 2700 | room 15 | fade t 0 0.6 0.12
trolley-rolls  = noise 0.75 pink | bandpass 340 0.7q | lowpass 900 | tremolo 11 65 | arc 0.4 | vol 9 + noise 0.75 pink | bandpass 800 0.8q | tremolo 11 80 | arc 0.4 | vol 1 + tone 0.12 620>760 triangle | wobble 27 50 | arc 0.4 | vol -7 @ 0.15 + tone 0.12 760>620 triangle | wobble 27 50 | arc 0.4 | vol -8 @ 0.42 => lowpass 1900 | fade t 0.02 0.75 0.25
