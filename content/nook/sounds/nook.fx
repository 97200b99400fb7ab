; The reading nook. Whoever lives there has a voice for the first touch, and another for the next.

nook-owl       = tone 0.16 410>470 | arc 0.4 + tone 0.3 480>400 | arc 0.3 | wobble 7 18 @ 0.22 + wind 0.5 600>480 300 | arc 0.5 | vol -16 => lowpass 1500 | room 20
nook-owl-hop   = tone 0.1 430>640 triangle | arc 0.4 + tone 0.1 560>800 triangle | arc 0.4 @ 0.15 + tone 0.24 720>520 | arc 0.3 | wobble 8 25 @ 0.32 => lowpass 1900 | room 20
nook-cat       = tone 0.5 560>820 triangle | arc 0.35 | wobble 6 25 | lowpass 2100 + tone 0.24 820>600 triangle | arc 0.2 | lowpass 1900 | vol -3 @ 0.4 => room 12
nook-purr      = tone 1.3 98>88 sawtooth | arc 0.45 | tremolo 21 95 | lowpass 560 + tone 0.3 620>760 triangle | arc 0.5 | lowpass 1800 | vol -8 @ 0.9
nook-lamp-off  = note wood-low C5 soft + tone 0.3 620>330 triangle | ring 0.01 0.3 | lowpass 1500 | vol -6 @ 0.05 + note celesta B5,E6,G6 every 0.13 ring 0.7 soft | vol -6 @ 0.28 => ring 0.001 1.4 | room 25
nook-lamp-on   = note wood-low E5 soft + tone 0.28 340>660 triangle | ring 0.01 0.3 | lowpass 1700 | vol -6 @ 0.05 + note celesta C6 ring 0.5 soft | vol -6 @ 0.16 => ring 0.001 1 | room 20
nook-teddy     = tone 0.1 420>620 triangle | arc 0.4 + tone 0.09 600>760 triangle | arc 0.3 @ 0.2 + tone 0.09 580>740 triangle | arc 0.3 @ 0.32 + tone 0.17 680>500 triangle | arc 0.3 @ 0.44 => lowpass 2300 | room 12
nook-page      = wind 0.35 900>2600 1400 | arc 0.4 + note wood-low G4 soft | vol -10 @ 0.3 + tone 0.22 380>470 triangle | arc 0.5 | wobble 5 20 | lowpass 1300 | vol -4 @ 0.35 => lowpass 3600 | room 12
nook-kettle    = tone 0.75 780>1180 | arc 0.6 | wobble 11 30 | vol -3 + wind 0.8 1400>2400 900 | arc 0.6 | vol -10 + note agogo E5,A5,E5 every 0.09 ring 0.1 soft | vol -6 @ 0.72 => lowpass 3200 | room 12
nook-kettle-lid = note agogo A5,E5,C6,E5 every 0.1 ring 0.12 soft + tone 0.1 520>700 triangle | arc 0.4 | lowpass 2000 | vol -4 @ 0.42 => ring 0.001 0.9 | room 12
nook-frog      = tone 0.14 210>330 sawtooth | arc 0.4 | tremolo 38 70 | lowpass 1300 + tone 0.2 230>390 sawtooth | arc 0.5 | tremolo 38 70 | lowpass 1300 @ 0.2 => room 15
nook-duck      = tone 0.12 620>470 sawtooth | arc 0.3 + tone 0.18 600>400 sawtooth | arc 0.3 | vol -2 @ 0.2 + note wood-low C6,G5,C6,G5 every 0.1 soft | vol -14 @ 0.1 => bandpass 1300 1.1q | lowpass 2800 | room 15
nook-unwrap    = wind 0.5 1100>2600 1600 | arc 0.3 | tremolo 17 60 | vol -3 + note harp G4,B4,D5,G5,B5 every 0.06 ring 1 soft @ 0.2 + note celesta D6,G6,B6 every 0.07 ring 0.6 soft | vol -4 @ 0.5 => lowpass 4200 | ring 0.001 1.5 | room 25
