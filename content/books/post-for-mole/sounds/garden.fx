; The garden of Snail and Mole through the year. A throat is a sawtooth, a mouth its equalizers: 430 Hz is an "oo", 950 an "ah", 2400 an "ee".

; the friends
snail-giggle  = tone 0.09 620>860 triangle | arc 0.4 + tone 0.09 680>920 triangle | arc 0.4 @ 0.13 + tone 0.1 740>980 triangle | arc 0.4 @ 0.26 + tone 0.22 900>640 triangle | wobble 11 70 | arc 0.3 @ 0.39 => equalizer 950 1.5q 7 | lowpass 2400 | room 12 | fade t 0 0.75 0.15
snail-hum     = tone 0.3 392>440 triangle | wobble 6 30 | arc 0.5 + tone 0.3 494>523 triangle | wobble 6 30 | arc 0.5 @ 0.28 + tone 0.45 440>392 triangle | wobble 6 40 | arc 0.3 @ 0.56 => equalizer 600 1.5q 6 | lowpass 1600 | room 15 | fade t 0 1.1 0.2
mole-laugh    = tone 0.2 190>230 sawtooth | tremolo 21 30 | equalizer 620 1.5q 10 | lowpass 1200 | arc 0.35 + tone 0.2 210>250 sawtooth | equalizer 620 1.5q 10 | lowpass 1200 | arc 0.35 @ 0.22 + tone 0.34 230>170 sawtooth | equalizer 620 1.5q 10 | lowpass 1200 | arc 0.3 @ 0.44 => lowpass 1500 | room 14 | fade t 0 0.9 0.15
mole-who      = tone 0.24 170>190 sawtooth | equalizer 430 1.5q 11 | lowpass 900 | arc 0.5 + tone 0.44 200>330 sawtooth | equalizer 430 1.5q 11 | lowpass 1000 | arc 0.6 @ 0.26 => lowpass 1300 | room 22 | fade t 0 0.85 0.15
croak-a       = tone 0.16 196>262 sawtooth | arc 0.5 | tremolo 42 85 + tone 0.3 262>196 sawtooth | arc 0.4 | tremolo 46 85 @ 0.2 => equalizer 820 1.5q 10 | equalizer 1500 2q 6 | lowpass 2100 | lowpass 2900 | room 15 | fade t 0 0.65 0.12
croak-b       = tone 0.13 220 sawtooth | arc 0.5 | tremolo 42 85 + tone 0.13 262 sawtooth | arc 0.5 | tremolo 44 85 @ 0.16 + tone 0.13 330 sawtooth | arc 0.5 | tremolo 46 85 @ 0.32 + tone 0.34 392>330 sawtooth | arc 0.35 | tremolo 50 85 @ 0.48 => equalizer 820 1.5q 10 | equalizer 1500 2q 6 | lowpass 2100 | lowpass 2900 | room 15 | fade t 0 0.95 0.15
letter-flutter = wind 0.14 1500>2400 1500 | arc 0.4 + wind 0.14 2200>1400 1400 | arc 0.4 | vol -2 @ 0.13 + wind 0.14 1600>2500 1500 | arc 0.4 @ 0.27 + note celesta G5,C6,E6 every 0.1 ring 0.7 | vol -3 @ 0.2 => lowpass 4200 | room 18 | fade t 0 1.2 0.3

; spring
yawn-a        = tone 0.42 260>520 triangle | wobble 5 30 | arc 0.7 + tone 0.55 520>240 triangle | wobble 6 40 | arc 0.25 @ 0.38 + wind 0.6 900>500 500 | arc 0.4 | vol -14 @ 0.35 => equalizer 900 1.5q 6 | lowpass 1700 | room 12 | fade t 0 1.05 0.2
yawn-b        = tone 0.36 330>680 triangle | wobble 5 30 | arc 0.7 + tone 0.5 680>330 triangle | wobble 7 40 | arc 0.25 @ 0.32 + wind 0.5 1000>600 500 | arc 0.4 | vol -14 @ 0.3 => equalizer 1000 1.5q 6 | lowpass 2000 | room 12 | fade t 0 0.95 0.2
yawn-c        = tone 0.5 200>390 triangle | wobble 4 30 | arc 0.7 + tone 0.6 390>180 triangle | wobble 5 40 | arc 0.25 @ 0.46 + wind 0.7 700>400 500 | arc 0.4 | vol -13 @ 0.4 => equalizer 800 1.5q 6 | lowpass 1500 | room 12 | fade t 0 1.2 0.2
flower-giggle = tone 0.08 880>1180 triangle | arc 0.4 + tone 0.08 960>1260 triangle | arc 0.4 @ 0.11 + tone 0.18 1240>900 triangle | wobble 12 60 | arc 0.3 @ 0.22 => equalizer 1200 1.5q 6 | lowpass 2800 | room 14 | fade t 0 0.55 0.15
pen-scratch   = wind 0.12 1500>2300 900 | tremolo 47 50 | arc 0.4 + wind 0.1 2200>1500 900 | tremolo 43 50 | arc 0.4 | vol -1 @ 0.15 + wind 0.2 1400>2400 900 | tremolo 45 50 | arc 0.5 | vol -1 @ 0.28 => lowpass 3200 | fade t 0 0.55 0.12
bee-buzz      = tone 0.55 205>245 sawtooth | tremolo 31 55 | lowpass 950 | arc 0.4 + tone 0.5 240>190 sawtooth | tremolo 29 55 | lowpass 900 | arc 0.4 @ 0.48 => highpass 180 | lowpass 1400 | room 6 | fade t 0 1 0.15
beetle-steps  = note wood-block C5,E5,C5,E5,G5 every 0.08 soft | lowpass 2600 + tone 0.1 700>1100 triangle | arc 0.4 | vol -5 @ 0.44 => room 8 | fade t 0 0.65 0.12
sun-warm      = note harp C4,G4,C5,E5 every 0.09 ring 1 soft + note warm-pad C4+E4+G4 ring 0.9 soft | arc 0.4 | vol -2 => lowpass 3000 | room 22 | fade t 0 1.4 0.4

; rain
rain-falling  = loop 6 : noise all pink | highpass 500 | bandpass 1900 0.6q | lowpass 4200 | tremolo 0.5 18 | vol -4 + tone 0.06 900>1500 | ring 0.004 0.06 | vol -17 @ 0.3 + tone 0.06 700>1250 | ring 0.004 0.06 | vol -16 @ 0.95 + tone 0.06 1000>1650 | ring 0.004 0.06 | vol -18 @ 1.5 + tone 0.07 620>1100 | ring 0.004 0.07 | vol -15 @ 2.2 + tone 0.06 900>1500 | ring 0.004 0.06 | vol -17 @ 2.9 + tone 0.06 780>1350 | ring 0.004 0.06 | vol -16 @ 3.4 + tone 0.06 1050>1700 | ring 0.004 0.06 | vol -18 @ 4.1 + tone 0.07 660>1150 | ring 0.004 0.07 | vol -15 @ 4.7 + tone 0.06 850>1450 | ring 0.004 0.06 | vol -17 @ 5.4
pot-hollow    = note melodic-tom G3 ring 0.3 soft | lowpass 900 + tone 0.22 330>300 triangle | ring 0.004 0.24 | vol -3 + note wood-low E4 ring 0.1 soft | vol -3 => lowpass 1900 | room 20 | fade t 0 0.5 0.15
can-pour      = wind 0.8 900>1500 900 | arc 0.35 + tone 0.08 500>1000 | ring 0.01 0.08 | vol -5 @ 0.12 + tone 0.08 620>1200 | ring 0.01 0.08 | vol -6 @ 0.28 + tone 0.08 540>1050 | ring 0.01 0.08 | vol -5 @ 0.43 + tone 0.08 700>1350 | ring 0.01 0.08 | vol -6 @ 0.58 + tone 0.1 420>900 | ring 0.01 0.1 | vol -5 @ 0.74 => lowpass 3400 | room 12 | fade t 0 1 0.2
leaf-drips    = note marimba G5,E5,C6 every 0.12 ring 0.2 soft + tone 0.08 800>1500 | ring 0.005 0.08 | vol -4 @ 0.06 + tone 0.08 700>1300 | ring 0.005 0.08 | vol -4 @ 0.2 + tone 0.08 950>1700 | ring 0.005 0.08 | vol -4 @ 0.33 => lowpass 3400 | room 20 | fade t 0 0.75 0.2

; summer
; the mushrooms sing the notes of Snail's melody
mushroom-f    = note marimba F4 ring 0.5 | ring 0.001 0.6 + tone 0.2 349 triangle | wobble 7 30 | arc 0.3 | vol -5 => equalizer 900 1.5q 4 | lowpass 2600 | room 14 | fade t 0 0.7 0.2
mushroom-a    = note marimba A4 ring 0.5 | ring 0.001 0.6 + tone 0.2 440 triangle | wobble 7 30 | arc 0.3 | vol -5 => equalizer 900 1.5q 4 | lowpass 2600 | room 14 | fade t 0 0.7 0.2
mushroom-c    = note marimba C5 ring 0.5 | ring 0.001 0.6 + tone 0.2 523 triangle | wobble 7 30 | arc 0.3 | vol -5 => equalizer 900 1.5q 4 | lowpass 2600 | room 14 | fade t 0 0.7 0.2
mushroom-d    = note marimba D5 ring 0.5 | ring 0.001 0.6 + tone 0.2 587 triangle | wobble 7 30 | arc 0.3 | vol -5 => equalizer 900 1.5q 4 | lowpass 2600 | room 14 | fade t 0 0.7 0.2
mouse-peep    = tone 0.08 1350>1750 triangle | arc 0.4 + tone 0.12 1450>1900 triangle | wobble 15 50 | arc 0.4 @ 0.13 => lowpass 3000 | room 10 | fade t 0 0.35 0.1
ant-hurry     = tone 0.08 950>1250 triangle | arc 0.4 + tone 0.08 1050>1350 triangle | arc 0.4 @ 0.11 + tone 0.16 1300>1000 triangle | wobble 16 60 | arc 0.3 @ 0.22 => equalizer 1300 1.5q 6 | lowpass 2600 | room 8 | fade t 0 0.45 0.1
wood-peck     = note wood-low C5,C5,C5,C5,C5,C5,C5 every 0.065 ring 0.06 | lowpass 2300 + note melodic-tom E4,E4,E4,E4,E4,E4,E4 every 0.065 ring 0.06 soft | vol -5 + tone 0.14 900>1400 triangle | arc 0.4 | vol -6 @ 0.56 => room 14 | fade t 0 0.8 0.12
berry-munch   = noise 0.11 pink | bandpass 900 0.8q | arc 0.3 + tone 0.1 300>180 triangle | ring 0.005 0.1 | vol -4 + noise 0.1 pink | bandpass 760 0.8q | arc 0.3 | vol -1 @ 0.2 + noise 0.1 pink | bandpass 820 0.8q | arc 0.3 | vol -2 @ 0.38 + tone 0.26 330>440 triangle | wobble 6 30 | arc 0.5 | vol -4 @ 0.54 => lowpass 2000 | fade t 0 0.85 0.12
blackbird     = tone 0.14 1250>1500 | arc 0.4 + tone 0.12 1900>1650 | arc 0.4 @ 0.17 + tone 0.12 1500>1900 | arc 0.4 @ 0.32 + tone 0.2 2100>1700 | wobble 12 80 | arc 0.3 @ 0.47 + tone 0.16 1400>2000 | arc 0.5 | vol -3 @ 0.72 => lowpass 3600 | room 25 | fade t 0 1.15 0.25
wasp-snore    = tone 0.5 150>175 sawtooth | tremolo 26 75 | lowpass 750 | arc 0.6 + tone 0.5 420>260 triangle | wobble 7 40 | arc 0.3 | vol -5 @ 0.56 => highpass 130 | lowpass 1300 | room 8 | fade t 0 1.1 0.15

; autumn
gust          = wind 1.3 350>1500 500 | arc 0.4 + wind 1.3 900>2800 1200 | arc 0.5 | vol -7 + wind 0.5 1600>2600 1500 | arc 0.4 | vol -6 @ 0.7 + wind 0.4 2300>1300 1300 | arc 0.4 | vol -8 @ 0.95 => lowpass 3800 | fade t 0 1.45 0.3
squirrel      = tone 0.07 1100>1500 triangle | arc 0.4 + tone 0.07 1150>1550 triangle | arc 0.4 @ 0.1 + tone 0.07 1200>1600 triangle | arc 0.4 @ 0.2 + note wood-high C5,C5 every 0.09 ring 0.06 soft | vol -3 @ 0.34 => lowpass 2900 | room 8 | fade t 0 0.6 0.1
hedgehog-sniff = wind 0.12 700>1100 500 | arc 0.6 + wind 0.12 750>1200 500 | arc 0.6 @ 0.17 + wind 0.16 700>1300 600 | arc 0.6 @ 0.34 + tone 0.18 420>620 triangle | arc 0.5 | vol -4 @ 0.56 => lowpass 2000 | fade t 0 0.8 0.12

; winter, all of it soft
snow-crunch   = noise 0.16 pink | bandpass 1100 0.8q | tremolo 38 60 | arc 0.3 + noise 0.18 pink | bandpass 900 0.8q | tremolo 33 60 | arc 0.3 | vol -2 @ 0.24 => lowpass 2200 | fade t 0 0.5 0.12
sleeper-a     = wind 0.6 350>650 300 | arc 0.7 + tone 0.5 110>130 triangle | tremolo 19 60 | arc 0.6 | vol -6 + wind 0.6 800>400 350 | arc 0.3 @ 0.7 => lowpass 1100 | fade t 0 1.35 0.2
sleeper-b     = wind 0.45 500>900 300 | arc 0.7 + tone 0.5 700>480 triangle | wobble 5 30 | arc 0.3 | vol -8 @ 0.5 + wind 0.5 900>500 350 | arc 0.3 @ 0.5 => lowpass 1400 | fade t 0 1.05 0.2
lantern-glow  = note music-box G4,C5,E5,G5 every 0.12 ring 1 soft + note warm-pad C4+G4 ring 0.9 soft | arc 0.5 | vol -4 => lowpass 2800 | room 28 | fade t 0 1.45 0.45

; Mole's door
door-knock    = note wood-low G3 ring 0.12 | lowpass 1800 + tone 0.14 165>110 triangle | ring 0.003 0.16 | vol -1 => lowpass 1800 | room 22 | fade t 0 0.4 0.12
door-open     = tone 0.5 52>95 sawtooth | highpass 260 | equalizer 620 3q 14 | equalizer 1050 3q 9 | lowpass 1700 | arc 0.6 + note harp C4,E4,G4,C5 every 0.08 ring 0.8 | vol 1 @ 0.5 => lowpass 2600 | room 20 | fade t 0 1.4 0.35
chimney-puff  = wind 0.3 600>300 350 | arc 0.3 + tone 0.14 210>420 | ring 0.02 0.15 | vol -2 => lowpass 1400 | fade t 0 0.4 0.12

; the party
candles-out   = wind 0.7 700>1300 700 | arc 0.25 + wind 0.3 500>350 250 | arc 0.4 | vol -6 @ 0.55 => lowpass 2400 | fade t 0 0.9 0.2
candle-lit    = wind 0.16 900>2200 1200 | arc 0.3 | vol -5 + note glockenspiel C6 ring 0.6 soft | lowpass 3800 @ 0.08 => room 20 | fade t 0 0.75 0.25
balloon-rub   = tone 0.16 420>760 triangle | tremolo 34 40 | arc 0.5 + tone 0.14 640>480 triangle | tremolo 30 40 | arc 0.5 @ 0.18 + tone 0.16 500>880 triangle | arc 0.4 | vol -2 @ 0.34 => lowpass 1900 | fade t 0 0.6 0.12
friends-cheer = note trumpet C5,E5 every 0.11 ring 0.1 soft | lowpass 2600 | vol -3 + note trumpet G5 ring 0.4 soft | lowpass 2600 | vol -3 @ 0.22 + tone 0.4 520>900 triangle | wobble 8 60 | arc 0.4 @ 0.1 + tone 0.4 330>560 triangle | wobble 7 60 | arc 0.4 @ 0.16 + note maracas C4,C4,C4,C4 every 0.1 ring 0.06 | lowpass 3600 | vol -8 @ 0.2 => room 18 | fade t 0 1 0.2
