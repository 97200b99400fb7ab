; The potions' room.

book-show       = wind 0.4 400>2200 900 | arc 0.5 | vol -6 + note harp G4,B4,D5,G5 every 0.06 ring 1 | vol -2 @ 0.08 + note glockenspiel D6 ring 0.9 soft @ 0.72 + note glockenspiel G6 ring 1 soft @ 1.16 => ring 0.001 2.4 | room 25
book-move       = wind 0.5 1700>500 900 | arc 0.45 + note wood-low C4 | vol -2 @ 0.5 => room 10
fruits-come     = tone 0.07 420>900 | ring 0.004 0.07 + tone 0.07 480>1000 | ring 0.004 0.07 @ 0.08 + tone 0.07 540>1150 | ring 0.004 0.07 @ 0.16 + tone 0.07 610>1300 | ring 0.004 0.07 @ 0.24 + tone 0.07 680>1450 | ring 0.004 0.07 @ 0.32 + tone 0.08 760>1600 | ring 0.004 0.08 @ 0.4
fruit-touch     = tone 0.1 360>300 triangle | ring 0.003 0.1 + note wood-high E4 soft | vol -8 => lowpass 2600
fruit-up        = tone 0.13 330>700 triangle | ring 0.006 0.14 | lowpass 2500 + note marimba G5 soft | ring 0.001 0.3 @ 0.05
fruit-back      = tone 0.3 640>280 | arc 0.3 | lowpass 2000 + note wood-low E4 soft | vol -4 @ 0.42
fruit-drop      = tone 0.12 300>130 | ring 0.004 0.14 + wind 0.35 1800>700 1300 | ring 0.01 0.35 | vol -5 + tone 0.1 420>1000 | ring 0.006 0.1 | vol -2 @ 0.13 + tone 0.08 560>1300 | ring 0.006 0.08 | vol -6 @ 0.24
soup-boil       = tone 0.11 240>430 | ring 0.02 0.11 + tone 0.09 320>620 | ring 0.02 0.09 | vol -3 @ 0.21 + tone 0.12 200>380 | ring 0.02 0.12 | vol -1 @ 0.5 + tone 0.08 420>760 | ring 0.02 0.08 | vol -5 @ 0.68 + tone 0.1 270>500 | ring 0.02 0.1 | vol -3 @ 0.98 + tone 0.09 350>650 | ring 0.02 0.09 | vol -5 @ 1.3 => lowpass 1500 | room 15
soup-ready      = tone 1.15 180>620 triangle | arc 0.8 | tremolo 14 50 | lowpass 1600 | vol -4 + note glockenspiel C5,E5,G5,C6 every 0.26 ring 0.5 soft | vol -2 => room 20
potion-magic    = tone 0.14 260>1100 | ring 0.004 0.16 | vol -9 + note harp C4,E4,G4,C5,E5,G5,C6 every 0.05 ring 1.7 + note glockenspiel C6,E6,G6,C7 every 0.09 ring 1.4 soft | vol -3 @ 0.35 + note french-horn C4+E4+G4 ring 0.9 soft | vol -6 @ 0.4 => ring 0.001 4.6 | room 30
hiccups         = tone 0.1 330>760 triangle | ring 0.004 0.11 | lowpass 1900 + tone 0.05 700>520 triangle | ring 0.004 0.06 | lowpass 1900 | vol -6 @ 0.11 + tone 0.1 360>820 triangle | ring 0.004 0.11 | lowpass 1900 @ 0.70 + tone 0.05 760>560 triangle | ring 0.004 0.06 | lowpass 1900 | vol -6 @ 0.81 + tone 0.12 390>980 triangle | ring 0.004 0.13 | lowpass 2100 @ 1.40 + tone 0.06 880>600 triangle | ring 0.004 0.07 | lowpass 1900 | vol -6 @ 1.52 + tone 0.5 150>260 triangle | arc 0.8 | wobble 9 90 | lowpass 900 | vol -4 @ 1.86
burp            = tone 0.36 170>120 sawtooth | arc 0.3 | tremolo 26 75 | lowpass 620 + tone 0.18 260>760 | ring 0.01 0.2 | vol -3 @ 0.3 => room 12
burp-pop        = tone 0.08 420>1500 | ring 0.003 0.08 + tone 0.5 900>300 | arc 0.3 | lowpass 1900 | vol -8 @ 0.12 + tone 0.13 300>130 | ring 0.004 0.15 @ 0.58 + wind 0.35 1800>700 1300 | ring 0.01 0.35 | vol -6 @ 0.58 + tone 0.09 420>1000 | ring 0.006 0.1 | vol -3 @ 0.72
cauldron-giggle = tone 0.11 230>400 triangle | arc 0.4 + tone 0.1 260>440 triangle | arc 0.4 @ 0.15 + tone 0.1 240>420 triangle | arc 0.4 @ 0.29 + tone 0.11 280>480 triangle | arc 0.4 @ 0.43 + tone 0.2 420>250 triangle | arc 0.3 @ 0.58 + tone 0.09 400>800 | ring 0.01 0.09 | vol -8 @ 0.75 => lowpass 1500 | room 15
mouse-squeak    = tone 0.07 1300>1700 | arc 0.4 + tone 0.07 1400>1850 | arc 0.4 @ 0.12 + tone 0.12 1650>1250 | arc 0.4 @ 0.25 + tone 0.2 500>900 | arc 0.5 | vol -10 @ 0.05 => lowpass 3400 | room 15
bottles-clink   = note agogo C6,E5,G5 every 0.08 ring 0.2 soft | lowpass 4200 + note celesta E6,C6 every 0.12 ring 0.6 | vol -3 @ 0.1 => ring 0.001 1 | room 15
candle-flare    = wind 0.4 380>1300 600 | arc 0.3 + note celesta F5,A5 every 0.08 ring 0.5 soft | vol -4 @ 0.08 => ring 0.001 1.1 | room 15
