; The voices of the animals that look for their homes.

; sky
home-bird-call      = tone 0.09 1900>2900 | arc 0.5 + tone 0.09 1900>2900 | arc 0.5 @ 0.15 + tone 0.34 2700>2000 | arc 0.3 | wobble 18 170 @ 0.33 + tone 0.1 2000>3000 | arc 0.5 @ 0.7 => room 20
home-butterfly-call = note celesta E5,G5,A5,C6,A5,C6,E6 every 0.07 ring 0.6 soft | ring 0.001 2.4 => tremolo 14 30 | room 20
home-parrot-call    = tone 0.16 620>820 sawtooth | arc 0.4 | tremolo 55 50 + tone 0.34 880>560 sawtooth | arc 0.25 | tremolo 55 50 @ 0.2 + tone 0.22 1100>1900 | arc 0.5 | vol -2 @ 0.62 => equalizer 1400 2q 6 | lowpass 2300 | lowpass 3000
home-bee-call       = tone 0.55 175>225 sawtooth | arc 0.5 + tone 0.6 225>165 sawtooth | arc 0.4 @ 0.35 => wobble 7 50 | tremolo 48 30 | highpass 250 | lowpass 1700 | lowpass 2400

; land
home-rabbit-call    = wind 0.07 1900>2400 900 | arc 0.5 | vol -3 + wind 0.07 1900>2400 900 | arc 0.5 | vol -3 @ 0.11 + tone 0.22 280>760 triangle | ring 0.01 0.3 | wobble 16 120 @ 0.22 + tone 0.26 350>950 triangle | ring 0.01 0.34 | wobble 16 120 @ 0.56 => lowpass 3000
home-hedgehog-call  = wind 0.09 900>1400 600 | arc 0.5 + wind 0.09 900>1400 600 | arc 0.5 @ 0.16 + tone 0.3 520>760 triangle | arc 0.7 | vol -9 @ 0.38 + wind 0.12 3000>2200 1400 | arc 0.2 @ 0.76 + tone 0.22 980>560 triangle | arc 0.2 | vol -5 @ 0.82 => lowpass 3800
home-fox-call       = tone 0.11 620>980 sawtooth | arc 0.35 + tone 0.11 660>1040 sawtooth | arc 0.35 @ 0.22 + tone 0.3 1020>640 sawtooth | arc 0.2 @ 0.46 => equalizer 1000 2q 6 | lowpass 1600 | lowpass 2200 | room 15
home-pig-call       = tone 0.2 125>215 sawtooth | arc 0.55 | tremolo 36 75 + tone 0.2 135>235 sawtooth | arc 0.55 | tremolo 36 75 @ 0.32 + tone 0.2 420>640 sawtooth | arc 0.5 | vol -9 @ 0.64 => equalizer 550 2q 8 | equalizer 1250 3q 11 | lowpass 1900 | lowpass 2500

; water
home-fish-call      = tone 0.13 520>260 | ring 0.015 0.2 + tone 0.13 600>300 | ring 0.015 0.2 @ 0.22 + tone 0.1 420>1100 | ring 0.01 0.14 @ 0.46 => room 20
home-whale-call     = tone 0.6 190>390 triangle | arc 0.6 | wobble 5 20 + tone 0.7 400>250 triangle | arc 0.35 | wobble 5 30 @ 0.4 + wind 0.5 2200>1000 1400 | arc 0.25 | vol -10 @ 0.25 => lowpass 2400 | room 30
home-seahorse-call  = note muted-trumpet G4,G4,C5 every 0.15 ring 0.11 soft | lowpass 2400 + tone 0.08 600>1300 | ring 0.008 0.09 | vol -20 @ 0.52 => room 20
home-octopus-call   = tone 0.55 210>420 triangle | arc 0.4 | wobble 10 320 | lowpass 1300 + tone 0.1 380>900 | ring 0.01 0.12 @ 0.5 + tone 0.09 520>1200 | ring 0.01 0.11 @ 0.63 => room 20
