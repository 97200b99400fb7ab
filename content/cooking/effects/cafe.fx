; The café and its four rooms.

; the café
trolley-roll     = wind 0.9 300>700 350 | arc 0.5 | tremolo 17 60 | vol -2 + note wood-low E3,E3,E3,E3,E3 every 0.15 soft | vol -9 + note tinkle-bell G5 ring 0.6 soft | vol -12 @ 0.82 => room 10
trolley-unfold   = note wood-high C4,G4 every 0.14 + tone 0.3 260>620 triangle | arc 0.5 | lowpass 2000 | vol -4 @ 0.05 + note marimba C4,E4,G4,C5 every 0.07 ring 0.5 @ 0.25 => ring 0.001 1.3 | room 12
trolley-fold     = note marimba C5,G4,E4,C4 every 0.06 ring 0.4 soft + note wood-high G4,C4 every 0.13 @ 0.24 => ring 0.001 1 | room 12
trolley-jiggle   = note cowbell G4,E4,G4 every 0.09 ring 0.1 soft | lowpass 2600 | vol -4 + tone 0.1 300>420 triangle | ring 0.004 0.12 | lowpass 1800 + tone 0.1 420>300 triangle | ring 0.004 0.12 | lowpass 1800 @ 0.14
wish-pop         = tone 0.07 420>1000 | ring 0.004 0.07 | vol -3 + tone 0.08 560>1250 | ring 0.004 0.08 @ 0.09 + tone 0.12 700>1500 | ring 0.006 0.13 @ 0.19 + note celesta G5 ring 0.6 soft | vol -4 @ 0.27 => room 12
heart-fill       = note glockenspiel E5,B5 every 0.1 ring 1 + note harp E4,G#4,B4 every 0.06 ring 0.9 | vol -3 + tone 0.16 240>420 triangle | ring 0.01 0.18 | lowpass 1500 => ring 0.001 1.6 | room 20

; the guests at table
munch            = noise 0.09 pink | bandpass 1500 1q | ring 0.006 0.09 + tone 0.08 210>150 | ring 0.004 0.09 + noise 0.09 pink | bandpass 1250 1q | ring 0.006 0.09 @ 0.2 + tone 0.08 190>140 | ring 0.004 0.09 @ 0.2 + noise 0.09 pink | bandpass 1650 1q | ring 0.006 0.09 @ 0.4 + tone 0.08 220>150 | ring 0.004 0.09 @ 0.4 + noise 0.1 pink | bandpass 1300 1q | ring 0.006 0.1 @ 0.6 + tone 0.08 180>130 | ring 0.004 0.09 @ 0.6 => lowpass 3200
gulp             = tone 0.1 420>190 | ring 0.01 0.12 + tone 0.1 210>520 | ring 0.01 0.1 @ 0.1 + tone 0.1 380>180 | ring 0.01 0.12 @ 0.3 + tone 0.1 200>480 | ring 0.01 0.1 @ 0.4 => lowpass 1500
slurp            = wind 0.75 700>2300 500 | arc 0.75 | tremolo 27 70 + tone 0.7 210>430 triangle | arc 0.7 | tremolo 27 60 | lowpass 1200 | vol -8 + tone 0.09 360>1000 | ring 0.006 0.1 | vol -2 @ 0.78
sneeze           = wind 0.5 420>1300 600 | arc 0.85 | vol -5 + tone 0.4 300>520 sawtooth | lowpass 900 | arc 0.8 | vol -9 @ 0.1 + wind 0.32 2700>1000 1700 | ring 0.004 0.3 @ 0.56 + tone 0.2 560>260 triangle | ring 0.004 0.22 | lowpass 1700 @ 0.56 => room 10
teeth            = note claves C5,C5,C5,C5,C5,C5,C5,C5,C5,C5,C5,C5 every 0.075 soft | lowpass 3000 + note wood-high C5,C5,C5,C5,C5,C5 every 0.15 soft | vol -6 | lowpass 2600 + note tinkle-bell E6 ring 0.8 soft | vol -12
steam            = noise 0.95 pink | bandpass 2600 1q | arc 0.3 | vol -4 + tone 0.75 700>1250 | arc 0.6 | wobble 7 30 | lowpass 2600 | vol -5 + tone 0.75 880>1560 | arc 0.6 | wobble 7 30 | lowpass 2600 | vol -9 => room 10
sour             = tone 0.22 330>760 triangle | arc 0.6 | lowpass 2000 + tone 0.5 900>640 triangle | arc 0.2 | wobble 15 160 | lowpass 2400 | vol -3 @ 0.2 => room 10
tears            = tone 0.07 900>1700 | ring 0.004 0.08 + tone 0.07 1000>1900 | ring 0.004 0.08 @ 0.16 + tone 0.07 850>1600 | ring 0.004 0.08 @ 0.3 + tone 0.07 950>1800 | ring 0.004 0.08 @ 0.47 + tone 0.07 800>1500 | ring 0.004 0.08 @ 0.6 => lowpass 2800 | room 20
lick             = wind 0.18 900>1900 600 | arc 0.6 | vol -3 + tone 0.16 300>620 triangle | arc 0.6 | lowpass 1500 + tone 0.06 500>1200 | ring 0.004 0.07 | vol -3 @ 0.17

; juice
fruit-jump       = tone 0.22 280>820 triangle | ring 0.01 0.24 | lowpass 2600 + tone 0.12 900>1250 triangle | arc 0.4 | lowpass 2800 | vol -8 @ 0.14
fruit-land       = tone 0.1 260>130 | ring 0.004 0.12 + note wood-low G3 soft | vol -3 + tone 0.07 480>1000 | ring 0.006 0.07 | vol -5 @ 0.1
fruit-back       = tone 0.26 640>300 triangle | arc 0.3 | lowpass 2000 + tone 0.16 250>460 triangle | ring 0.006 0.17 | lowpass 2000 | vol -2 @ 0.3 + note wood-low E4 soft | vol -4 @ 0.46
blend            = tone 1.5 95>150 sawtooth | lowpass 650 | tremolo 19 45 | arc 0.55 + wind 1.5 500>1500 500 | arc 0.6 | tremolo 13 50 | vol -4 + tone 0.09 380>900 | ring 0.006 0.09 | vol -5 @ 0.3 + tone 0.09 460>1050 | ring 0.006 0.09 | vol -5 @ 0.62 + tone 0.09 420>980 | ring 0.006 0.09 | vol -5 @ 0.95 + note glockenspiel C6 ring 0.7 | vol -4 @ 1.5 => lowpass 3400
pour-juice       = wind 1.1 600>1500 500 | arc 0.6 | vol -6 + tone 1.05 260>760 triangle | arc 0.7 | tremolo 13 75 | lowpass 1800 + tone 0.07 560>1200 | ring 0.005 0.07 | vol -6 @ 0.3 + tone 0.07 640>1350 | ring 0.005 0.07 | vol -6 @ 0.6 + tone 0.07 760>1500 | ring 0.005 0.07 | vol -6 @ 0.9 => lowpass 3000
blender-burp     = tone 0.42 150>105 sawtooth | arc 0.3 | tremolo 24 75 | lowpass 620 + tone 0.16 250>820 | ring 0.008 0.18 | vol -2 @ 0.36 => room 12
glass-clink      = note celesta E6 ring 0.7 | vol -2 + note triangle E6 ring 0.5 soft | lowpass 4200 | vol -10 => ring 0.001 0.8 | room 12

; soup
plop             = tone 0.12 280>120 | ring 0.004 0.14 + tone 0.1 400>1050 | ring 0.006 0.11 @ 0.09 + wind 0.25 1600>700 1000 | ring 0.01 0.25 | vol -10
stir             = wind 0.8 500>1100 400 | arc 0.5 | tremolo 4 60 | vol -4 + note wood-low C4,E4,C4 every 0.26 soft | vol -4 + tone 0.08 300>620 | ring 0.01 0.08 | vol -6 @ 0.2 + tone 0.08 360>700 | ring 0.01 0.08 | vol -6 @ 0.5 => lowpass 2600
ladle-fill       = tone 0.14 230>420 | ring 0.01 0.14 + wind 0.5 1300>700 700 | arc 0.3 | vol -6 + tone 0.3 330>620 triangle | arc 0.6 | tremolo 14 70 | lowpass 1500 | vol -3 @ 0.22 + tone 0.08 520>1100 | ring 0.006 0.08 | vol -4 @ 0.54
pepper-shake     = note maracas C4,C4,C4 every 0.11 soft | lowpass 4000 + note wood-high E4,C4 every 0.12 soft | vol -8
pot-burp         = tone 0.4 135>95 sawtooth | arc 0.3 | tremolo 22 75 | lowpass 560 + tone 0.12 300>760 | ring 0.008 0.13 | vol -3 @ 0.34 + tone 0.1 380>900 | ring 0.008 0.1 | vol -6 @ 0.48 => room 15

; ice cream
scoop            = wind 0.26 1100>2100 600 | arc 0.6 | vol -5 + tone 0.22 260>560 triangle | arc 0.6 | lowpass 1600 + tone 0.08 420>1100 | ring 0.004 0.09 @ 0.25
ball-land        = tone 0.12 230>120 | ring 0.004 0.14 | lowpass 900 + tone 0.1 500>760 triangle | ring 0.006 0.12 | lowpass 2200 | vol -3 @ 0.06
ball-splat       = noise 0.16 pink | bandpass 700 1q | ring 0.004 0.18 + tone 0.14 210>90 | ring 0.004 0.16 + tone 0.08 320>700 | ring 0.006 0.09 | vol -4 @ 0.16
ball-slide       = tone 0.5 900>330 | arc 0.3 | wobble 7 40 | lowpass 2000 + tone 0.12 240>110 | ring 0.004 0.14 @ 0.52
bucket-refill    = tone 0.3 300>700 triangle | arc 0.6 | lowpass 1900 + tone 0.08 480>1150 | ring 0.004 0.09 @ 0.26 + note celesta G5,C6 every 0.08 ring 0.5 soft | vol -3 @ 0.3 => room 12

; pancakes
pancake-flip     = wind 0.4 500>1700 700 | arc 0.4 | vol -4 + tone 0.34 280>820 triangle | arc 0.5 | lowpass 2400 + note wood-low G3 soft | vol -5
pancake-land     = noise 0.1 pink | bandpass 480 1q | ring 0.004 0.11 + tone 0.12 190>95 | ring 0.004 0.14
squirt           = wind 0.42 700>1500 400 | arc 0.4 | tremolo 19 50 | vol -3 + tone 0.36 180>330 triangle | arc 0.5 | tremolo 19 60 | lowpass 1100 + tone 0.07 360>820 | ring 0.005 0.07 | vol -4 @ 0.4
sprinkles        = note maracas C4,C4,C4,C4 every 0.08 soft | lowpass 3800 | vol -5 + note tinkle-bell C6,E6,G6,D6,A6 every 0.06 ring 0.5 soft | vol -6 => ring 0.001 0.9 | room 12
plate-down       = note celesta C5 ring 0.3 soft | vol -4 + note wood-low E4 + tone 0.1 260>140 | ring 0.003 0.11

; the mouse in the counter
mouse-squeak     = tone 0.07 1300>1750 | arc 0.4 + tone 0.08 1500>1950 | arc 0.4 @ 0.11 + tone 0.14 1800>1350 | arc 0.4 @ 0.24 => lowpass 3400 | room 12
mouse-hatch      = note wood-high G4,C5 every 0.1 soft + tone 0.16 500>900 triangle | arc 0.5 | lowpass 2400 | vol -6
mouse-dance      = note xylophone C5,E5,G5,E5,C5,E5,G5,C6 every 0.13 ring 0.2 soft | lowpass 4200 + note wood-high C4,G4,C4,G4 every 0.26 soft | vol -6 + note pizzicato C3,G3,C3,G3 every 0.26 ring 0.2 => ring 0.001 1.5 | room 12
