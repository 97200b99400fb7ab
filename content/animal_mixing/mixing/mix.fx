; The voices of the creatures' parts. A sawtooth is the throat, the equalizers are the mouth.

; heads
mix-lion-head-call      = tone 0.25 120>190 sawtooth | arc 0.8 + tone 0.8 195>105 sawtooth | arc 0.2 @ 0.12 + wind 0.85 650>330 380 | arc 0.3 | vol -3 @ 0.05 => tremolo 27 60 | equalizer 650 2q 9 | lowpass 1300 | lowpass 1800 | room 15
mix-elephant-head-call  = tone 0.2 370>520 sawtooth | arc 0.6 + tone 0.7 500>640 sawtooth | arc 0.25 | wobble 8 45 @ 0.2 + tone 0.7 506>650 triangle | arc 0.3 | vol -5 @ 0.2 => tremolo 32 30 | equalizer 1300 1.5q 7 | lowpass 2400 | lowpass 3000 | room 25
mix-giraffe-head-call   = tone 0.2 240>205 sawtooth | arc 0.3 + tone 0.2 240>205 sawtooth | arc 0.3 @ 0.24 + tone 0.5 215>330 sawtooth | arc 0.45 | wobble 6 30 @ 0.5 => equalizer 320 2q 8 | lowpass 700 | lowpass 1100
mix-cow-head-call       = tone 0.4 118>158 sawtooth | arc 0.8 | lowpass 350 + tone 0.85 160>122 sawtooth | arc 0.3 | wobble 5 15 | equalizer 420 2q 9 | equalizer 800 3q 7 | lowpass 1000 | lowpass 1400 @ 0.18 + note cowbell C4,C4 every 0.2 soft | lowpass 3000 | vol 2 @ 0.9

; bodies
mix-penguin-body-call   = tone 0.14 430>360 sawtooth | arc 0.25 + tone 0.14 450>370 sawtooth | arc 0.25 @ 0.2 + tone 0.36 520>380 sawtooth | arc 0.25 @ 0.4 => tremolo 45 45 | equalizer 1150 2q 10 | highpass 400 | lowpass 2200 | lowpass 2800
mix-ladybird-body-call  = tone 0.45 230>310 sawtooth | arc 0.5 + tone 0.5 310>250 sawtooth | arc 0.4 @ 0.3 => wobble 13 60 | tremolo 38 40 | lowpass 1500 | lowpass 2200
mix-sheep-body-call     = tone 0.9 330>285 sawtooth | arc 0.2 | wobble 9 70 => tremolo 9 65 | equalizer 780 2q 9 | equalizer 1650 3q 9 | lowpass 2300 | lowpass 3000
mix-zebra-body-call     = tone 0.16 520>900 sawtooth | arc 0.7 | lowpass 2000 | vol -6 + tone 0.7 920>430 sawtooth | arc 0.2 | wobble 12 150 | tremolo 12 55 | lowpass 2000 | lowpass 2600 | vol -4 @ 0.08 + note wood-block G4,C4,G4,C4 every 0.14 | lowpass 3000 @ 0.72

; legs
mix-frog-legs-call      = tone 0.16 150>190 sawtooth | arc 0.5 | tremolo 42 95 + tone 0.14 230>290 sawtooth | arc 0.4 | tremolo 55 95 @ 0.19 + tone 0.16 150>190 sawtooth | arc 0.5 | tremolo 42 95 @ 0.52 + tone 0.14 230>290 sawtooth | arc 0.4 | tremolo 55 95 @ 0.71 => equalizer 900 2q 11 | lowpass 1800 | lowpass 2400
mix-flamingo-legs-call  = tone 0.2 310>385 square | arc 0.35 + tone 0.28 330>420 square | arc 0.35 @ 0.3 => equalizer 1050 2q 8 | lowpass 1700 | lowpass 2400 | room 15
mix-octopus-legs-call   = tone 0.12 220>520 | ring 0.01 0.16 + tone 0.11 300>680 | ring 0.01 0.15 @ 0.13 + tone 0.12 250>580 | ring 0.01 0.16 @ 0.27 + tone 0.1 380>860 | ring 0.01 0.14 @ 0.39 + tone 0.1 460>1050 | ring 0.01 0.13 @ 0.52 + tone 0.09 600>1350 | ring 0.01 0.12 @ 0.64 => room 20
mix-crocodile-legs-call = note melodic-tom A2,E2 every 0.3 ring 0.3 | lowpass 900 + note tuba C3,G2 every 0.3 ring 0.16 | lowpass 1200 + note wood-high C4,C4 every 0.13 | lowpass 3500 @ 0.66
