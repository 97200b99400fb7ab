; The garden party. Bears and their things sound as the middle size; the game plays them higher and lower.

; bears
party-yay    = tone 0.13 262>330 sawtooth | arc 0.4 + tone 0.36 350>440 sawtooth | arc 0.25 | wobble 7 45 @ 0.15 => equalizer 750 2q 10 | equalizer 1250 2q 6 | lowpass 1700 | lowpass 2400 | room 12
party-no     = tone 0.18 270>290 triangle | arc 0.3 + tone 0.28 245>205 triangle | arc 0.25 @ 0.26 => equalizer 700 2q 8 | lowpass 1200
party-giggle = tone 0.09 440>400 sawtooth | arc 0.3 + tone 0.09 420>380 sawtooth | arc 0.3 @ 0.13 + tone 0.09 392>350 sawtooth | arc 0.3 @ 0.26 + tone 0.09 360>320 sawtooth | arc 0.3 @ 0.39 + tone 0.2 330>400 sawtooth | arc 0.3 @ 0.52 => equalizer 600 2q 9 | equalizer 1100 2q 5 | lowpass 1500 | lowpass 2200 | room 12
party-blow   = wind 0.5 1300>600 700 | arc 0.2

; things
party-toot   = tone 0.38 494>523 sawtooth | arc 0.3 | tremolo 32 35 | lowpass 2200 + note glockenspiel C6 ring 0.7 soft | vol -3 => room 15
party-twang  = tone 0.5 220>262 triangle | ring 0.004 0.55 | wobble 12 200 | lowpass 2200 + note marimba C5 ring 0.6 + note glockenspiel C6 ring 0.7 soft | vol -6 => room 15
party-squeak = tone 0.12 620>980 triangle | arc 0.5 | wobble 40 60 + tone 0.18 760>1046 triangle | arc 0.4 | wobble 40 60 @ 0.14 + note glockenspiel C6 ring 0.7 soft | vol -3 @ 0.14 => lowpass 3500 | room 15
party-candle = wind 0.14 1500>3000 1200 | arc 0.3 | vol -8 + note celesta C5,C6 every 0.09 ring 1 | vol 3 @ 0.1 => ring 0.001 2.2 | room 25

; garden
party-chirp  = tone 0.07 2100>2900 | arc 0.4 + tone 0.07 2200>3000 | arc 0.4 @ 0.11 + tone 0.13 3000>2200 | arc 0.3 @ 0.22
party-tinkle = note music-box G5,E6,C6 every 0.09 ring 0.9 => ring 0.001 2 | room 25

; ending
party-ready  = note marimba C5,E5,G5,E5,G5,C6+E6 every 0.1 ring 0.7 + note glockenspiel C6+G6 ring 0.9 soft @ 0.5 => ring 0.001 3.5 | room 25
party-popper = tone 0.08 240>800 | ring 0.002 0.08 + noise 0.14 pink | ring 0.002 0.1 | lowpass 3000 | vol -4 + tone 0.5 370>392 sawtooth | arc 0.3 | tremolo 30 35 | lowpass 2000 | vol -6 @ 0.08 + tone 0.6 494>523 sawtooth | arc 0.3 | tremolo 34 35 | lowpass 2000 | vol -6 @ 0.22 + tone 0.6 622>659 sawtooth | arc 0.3 | tremolo 36 35 | lowpass 2200 | vol -7 @ 0.36 => room 25
