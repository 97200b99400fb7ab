; The flight on the broom.

flight-wind     = loop 8 : wind all 420 500 | tremolo 0.25 45 | lowpass 1600 | vol -4 + wind all 900 500 | tremolo 0.375 80 | lowpass 1600 | vol -11
flight-start    = wind 1.1 300>1500 600 | arc 0.6 + note harp C4,E4,G4,C5,E5,G5 every 0.07 ring 1 | vol -5 @ 0.15 + tone 0.5 320>760 triangle | arc 0.7 | vol -10 @ 0.2 => room 20
flight-collect  = note glockenspiel G5,C6,E6 every 0.06 ring 0.7 + tone 0.14 420>840 | arc 0.4 | vol -3 => room 20
flight-land     = note celesta C6,G6 every 0.07 ring 0.7 + note triangle-closed C5 soft | vol -8 @ 0.06 => ring 0.001 1 | room 20
flight-boing    = tone 0.62 300>130 triangle | ring 0.008 0.6 | wobble 13 240 | lowpass 1800 + tone 0.1 150>90 | ring 0.002 0.1 | vol -2 => room 12
flight-sneeze   = tone 0.34 290>520 triangle | arc 0.8 | wobble 8 25 | lowpass 1700 | vol -5 + wind 0.3 1500>2600 1300 | ring 0.01 0.24 @ 0.4 + tone 0.24 620>260 triangle | ring 0.008 0.22 | lowpass 2200 @ 0.4 => room 12
flight-giggle   = tone 0.1 620>800 triangle | arc 0.35 + tone 0.1 580>760 triangle | arc 0.35 @ 0.13 + tone 0.1 620>820 triangle | arc 0.35 @ 0.26 + tone 0.2 700>520 triangle | arc 0.3 @ 0.4 => lowpass 2400 | room 15
flight-dizzy    = note music-box E6,D6,C6,D6,E6,D6,C6,D6,E6,D6,C6 every 0.14 ring 0.4 soft + tone 1.5 500>380 | arc 0.3 | wobble 4 160 | vol -10 => room 25
flight-fill     = note marimba C4,D4,E4,F4,G4,A4,B4,C5,D5,E5 every 0.09 ring 0.4 + note glockenspiel C6+E6 ring 0.9 | vol -4 @ 0.95
flight-away     = wind 0.9 1400>500 600 | arc 0.35 + note harp G5,E5,C5,G4 every 0.09 ring 0.8 soft | vol -4 => room 20
flight-feast    = note brass C4+E4+G4,C4+E4+G4,F4+A4+C5,G4+B4+D5,C5+E5+G5 every 0.17 ring 0.6 | lowpass 3000 + note glockenspiel C6,G5,C6,E6,G6,C7 every 0.14 ring 0.9 | vol -4 @ 0.1 + note timpani C3,C3,F3,G3,C3 every 0.17 | vol -4 => room 25
flight-to-panel = wind 0.6 500>1500 600 | arc 0.6 | vol -6 + tone 0.5 440>990 triangle | arc 0.7 | lowpass 2400 | vol -4 => room 15
flight-oof      = tone 0.2 520>330 triangle | arc 0.25 | lowpass 2000 + tone 0.16 330>420 triangle | arc 0.4 | lowpass 1800 | vol -4 @ 0.24 => room 10
