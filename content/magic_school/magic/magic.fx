; What the wands fill the hall with.

frog-chirrup    = tone 0.1 190>240 sawtooth | arc 0.4 | tremolo 42 85 + tone 0.17 250>360 sawtooth | arc 0.35 | tremolo 42 85 @ 0.12 => equalizer 700 2q 8 | lowpass 1500 | lowpass 2000 | room 12
frog-leap       = tone 0.16 330>230 triangle | arc 0.3 | lowpass 1600 + tone 0.62 210>620 triangle | ring 0.01 0.6 | wobble 10 190 | lowpass 2300 @ 0.3 + wind 0.5 600>1900 700 | arc 0.4 | vol -12 @ 0.36 => room 12
butterfly-off   = wind 0.7 900>1900 700 | arc 0.35 | tremolo 15 88 | vol -5 + note glockenspiel E6,G6,C7 every 0.09 ring 0.8 soft | vol -3 @ 0.04 + note harp C5,E5,G5 every 0.09 ring 0.8 soft @ 0.04 => room 25
balloon-burst   = tone 0.08 240>950 | ring 0.002 0.08 + noise 0.14 pink | ring 0.002 0.1 | lowpass 3000 | vol -4 + note xylophone G5,C6,E6 every 0.05 ring 0.4 soft | vol -5 @ 0.07 => room 18
bubble-burst    = tone 0.07 520>1250 | ring 0.004 0.07 + tone 0.06 900>1900 | ring 0.004 0.07 | vol -5 @ 0.05 + tone 0.05 1300>2300 | ring 0.003 0.06 | vol -9 @ 0.11 => lowpass 4200 | room 22
ghost-peep      = tone 0.34 520>700 | arc 0.4 | wobble 6 40 + tone 0.5 700>560 | arc 0.3 | wobble 6 50 @ 0.36 => lowpass 2200 | room 40
ghost-titter    = tone 0.08 760>900 triangle | arc 0.3 + tone 0.08 820>980 triangle | arc 0.3 @ 0.11 + tone 0.08 880>1040 triangle | arc 0.3 @ 0.22 + tone 0.08 820>960 triangle | arc 0.3 @ 0.33 + tone 0.2 980>700 triangle | arc 0.25 @ 0.44 + note glockenspiel E6,A6,C7,E7 every 0.08 ring 0.9 soft | vol -8 @ 0.1 => lowpass 3600 | room 12
firework-bloom  = tone 0.16 180>80 | ring 0.002 0.18 + noise 0.26 pink | ring 0.002 0.22 | lowpass 1900 | vol -8 + note glockenspiel C5,G5,E6,C6 every 0.07 ring 0.9 soft @ 0.06 + note harp C4,G4,C5 every 0.07 ring 0.9 soft @ 0.06 => room 32
whirlwind-comes = wind 2.6 300>1300 420 | arc 0.45 | tremolo 2.6 45 + wind 2.6 900>2400 800 | arc 0.5 | tremolo 2.6 60 | vol -9 + tone 0.5 330>520 | arc 0.4 | wobble 5 60 | vol -12 @ 0.9 + tone 0.6 520>390 | arc 0.3 | wobble 5 60 | vol -12 @ 1.4 => room 18
whirlwind-laugh = tone 0.13 300>390 triangle | arc 0.3 + tone 0.13 330>430 triangle | arc 0.3 @ 0.18 + tone 0.13 360>470 triangle | arc 0.3 @ 0.36 + tone 0.13 330>430 triangle | arc 0.3 @ 0.54 + tone 0.3 430>280 triangle | arc 0.25 @ 0.72 + wind 1.1 500>1700 600 | arc 0.5 | tremolo 5.5 70 | vol -10 => lowpass 2200 | room 10
magic-line      = note harp D5,F#5,A5,D6,A5,F#5,B5,E6,B5,G5 every 0.14 ring 1.4 soft + note glockenspiel A5,D6,F#6,E6,B6 every 0.28 ring 1.6 soft | vol -5 @ 0.07 => ring 0.2 3.6 | room 40
line-begins     = note glockenspiel D6,A6,D7 every 0.06 ring 0.8 soft + note harp D5,A5,D6 every 0.06 ring 0.8 soft => ring 0.001 1.2 | room 22
