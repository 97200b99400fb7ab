; Building sites: a bridge for a snail, a rocket for the stars.

; to the game and back
building-site = note wood-low C4,C4 every 0.14 ring 0.06 soft | lowpass 1700 | vol 25 + note marimba G4,C5 every 0.14 ring 0.3 soft | vol 21 + note marimba E5 ring 0.4 soft | vol 21 @ 0.34 => lowpass 2700 | room 15 | fade t 0 0.72 0.2
game-opens    = wind 0.4 500>1200 450 | arc 0.6 | vol 8 + note marimba C4,G4,C5,E5 every 0.09 ring 0.3 soft | vol 21 @ 0.08 + note wood-low C4 ring 0.08 soft | lowpass 1500 | vol 27 @ 0.42 + note celesta G5 ring 0.4 soft | vol 18 @ 0.44 => lowpass 3000 | room 15 | fade t 0 0.8 0.2
game-closes   = wind 0.4 1200>500 450 | arc 0.3 | vol 8 + note marimba E5,C5,G4,C4 every 0.09 ring 0.3 soft | vol 21 + note wood-low C4 ring 0.08 soft | lowpass 1400 | vol 28 @ 0.4 => lowpass 2700 | room 15 | fade t 0 0.7 0.2

; the crane and its parts
crane-lowers    = tone 0.85 330>196 triangle | tremolo 12 50 | arc 0.4 | lowpass 1100 + noise 0.85 pink | bandpass 460 0.8q | lowpass 1100 | tremolo 12 75 | arc 0.4 | vol 8 + note wood-low C4,C4,C4,C4 every 0.2 ring 0.05 soft | lowpass 1400 | vol 29 @ 0.08 + tone 0.14 196>262 triangle | arc 0.4 | lowpass 1100 | vol -1 @ 0.84 => lowpass 1900 | fade t 0.02 1 0.1
part-taken      = tone 0.09 392>587 triangle | ring 0.008 0.1 + note wood-high C4 ring 0.04 soft | lowpass 1900 | vol 21 => lowpass 2300 | fade t 0 0.16 0.06
part-falls      = tone 0.32 659>262 triangle | wobble 9 40 | arc 0.3 | lowpass 1700 + note wood-low C4,C4 every 0.11 ring 0.08 soft | lowpass 1300 | vol 28 @ 0.34 + tone 0.13 165>110 triangle | ring 0.004 0.14 @ 0.34 => lowpass 2000 | room 8 | fade t 0 0.6 0.12
part-fits-a     = note wood-low C4 ring 0.06 | lowpass 1600 | vol 21 + tone 0.1 196>147 triangle | ring 0.004 0.11 + note marimba C5,G5 every 0.08 ring 0.3 soft | vol 22 @ 0.04 => lowpass 2900 | room 12 | fade t 0 0.46 0.15
part-fits-b     = note wood-low C4 ring 0.06 | lowpass 1600 | vol 21 + tone 0.1 220>165 triangle | ring 0.004 0.11 + note marimba D5,A5 every 0.08 ring 0.3 soft | vol 22 @ 0.04 => lowpass 2900 | room 12 | fade t 0 0.46 0.15
part-fits-c     = note wood-low C4 ring 0.06 | lowpass 1600 | vol 20 + tone 0.1 247>185 triangle | ring 0.004 0.11 + note marimba E5,B5 every 0.08 ring 0.3 soft | vol 22 @ 0.04 => lowpass 2900 | room 12 | fade t 0 0.46 0.15
bridge-complete = note marimba C4,E4,G4,C5,E5,G5 every 0.09 ring 0.3 | vol 13 + note wood-low C4,C4,C4 every 0.18 ring 0.06 soft | lowpass 1500 | vol 25 + note french-horn C4+E4+G4 ring 1.2 soft | lowpass 2000 | vol 20 @ 0.56 + note glockenspiel C6,E6,G6 every 0.11 ring 0.6 soft | vol 23 @ 0.58 + note marimba C5+E5 ring 0.4 | vol 12 @ 0.98 => lowpass 3800 | room 20 | fade t 0 1.65 0.6

; who drives over it, and who watches
snail-car    = loop 2 : tone all 165 triangle | lowpass 700 | tremolo 4 85 + tone all 247 triangle | lowpass 800 | tremolo 4 75 | vol -4 + noise all pink | bandpass 480 0.8q | lowpass 1000 | tremolo 4 88 | vol 6 + tone 0.11 300>620 | ring 0.015 0.12 | vol -3 @ 0.37 + tone 0.11 340>700 | ring 0.015 0.12 | vol -6 @ 0.87 + tone 0.11 270>560 | ring 0.015 0.12 | vol -3 @ 1.37 + tone 0.11 390>800 | ring 0.015 0.12 | vol -7 @ 1.62
snail-toots  = note ocarina G4 ring 0.1 soft | lowpass 1900 | vol 18 + note ocarina C5 ring 0.26 soft | wobble 7 40 | lowpass 2000 | vol 18 @ 0.16 + tone 0.1 240>500 | ring 0.015 0.11 | vol -5 @ 0.44 => lowpass 2200 | room 12 | fade t 0 0.6 0.12
badger-hey   = tone 0.13 196>220 sawtooth | equalizer 480 1.5q 10 | lowpass 900 | arc 0.4 + tone 0.8 220 sawtooth | wobble 1.43 320 | trim 0.35 | equalizer 640 1.5q 10 | equalizer 1200 2q 6 | lowpass 1400 | arc 0.35 @ 0.14 => lowpass 1900 | room 14 | fade t 0 0.62 0.15

; the rocket
rocket-part      = tone 0.1 175>131 triangle | ring 0.004 0.11 + note steel-drums C5 ring 0.2 soft | lowpass 1900 | vol 19 @ 0.01 + tone 0.1 330>660 triangle | ring 0.01 0.11 | vol -5 @ 0.1 + note celesta G5 ring 0.3 soft | vol 17 @ 0.16 => lowpass 2800 | room 12 | fade t 0 0.5 0.15
rocket-part-off  = tone 0.08 494>784 triangle | ring 0.006 0.09 + note steel-drums G4 ring 0.15 soft | lowpass 1700 | vol 17 @ 0.02 + tone 0.2 523>330 triangle | arc 0.3 | lowpass 1500 | vol -4 @ 0.09 => lowpass 2300 | room 10 | fade t 0 0.38 0.12
rocket-ready     = note vibraphone G4,C5,E5,G5 every 0.11 ring 0.5 soft | vol 27 + note french-horn C4+G4 ring 0.9 soft | lowpass 1900 | vol 18 @ 0.34 + note glockenspiel C6,G6 every 0.1 ring 0.5 soft | vol 21 @ 0.46 => lowpass 3600 | room 20 | fade t 0 1.15 0.45
rocket-countdown = note wood-low C4 ring 0.06 soft | lowpass 1700 | vol 26 + note marimba C5 ring 0.4 | vol 14 + note celesta C5 ring 0.5 soft | vol 19 => lowpass 3200 | room 15 | fade t 0 0.6 0.2
rocket-flies     = last 4 : tone 0.22 147>92 triangle | ring 0.006 0.24 + noise 2.6 pink | bandpass 300 0.6q | lowpass 800 | tremolo 11 35 | arc 0.12 | vol 9 + wind 3.6 320>1200 500 | arc 0.15 | vol 12 + tone 3.7 147>880 triangle | wobble 5 30 | arc 0.2 | lowpass 1300 | vol -4 + tone 2.4 523>1047 | wobble 5 30 | arc 0.4 | vol -15 @ 1.5 + note celesta C6,E6,G6,D6,E6 every 0.32 ring 0.5 soft | lowpass 2800 | vol 9 @ 2.2 => lowpass 2400 | room 30 | fade t 0.02 4 1.6
stork-waves      = wind 0.28 420>800 380 | arc 0.45 | vol 11 + wind 0.28 420>800 380 | arc 0.45 | vol 10 @ 0.26 + note wood-low C4,C4,C4 every 0.09 ring 0.05 soft | speed 1.2 | lowpass 1900 | vol 19 @ 0.36 + tone 0.2 440>587 triangle | arc 0.45 | lowpass 1500 | vol -5 @ 0.14 => lowpass 2300 | room 12 | fade t 0 0.74 0.15
