; Kitchen and wardrobe.

pantry-munch  = wind 0.11 2200>1100 1400 | ring 0.004 0.12 + wind 0.1 1900>900 1200 | ring 0.004 0.11 @ 0.3 + wind 0.1 2100>1000 1200 | ring 0.004 0.11 | vol -2 @ 0.6 + note wood-low C4,D4,C4 every 0.3 soft | vol -8 => lowpass 4000
pantry-mmm    = tone 0.28 290>420 triangle | arc 0.5 + tone 0.4 430>300 triangle | arc 0.25 @ 0.22 => wobble 6 20 | lowpass 1100
pantry-giggle = tone 0.1 820>980 triangle | arc 0.3 + tone 0.1 780>930 triangle | arc 0.3 @ 0.14 + tone 0.1 730>870 triangle | arc 0.3 @ 0.28 + tone 0.16 690>900 triangle | arc 0.3 @ 0.42 => lowpass 2600
pantry-growl  = tone 0.2 220>360 sawtooth | arc 0.7 | tremolo 28 55 + tone 0.4 360>210 sawtooth | arc 0.2 | tremolo 26 45 @ 0.13 => lowpass 1300 | lowpass 1800
pantry-wicker = wind 0.16 900>1500 500 | arc 0.3 | tremolo 45 80 + tone 0.12 240>120 triangle | ring 0.004 0.14 => lowpass 3000
pantry-hanger = note agogo E5,A5 every 0.09 ring 0.3 soft | lowpass 4000 + wind 0.25 1800>900 900 | arc 0.3 | vol -12
pantry-pan    = note steel-drums G3 ring 0.9 + note agogo G4 ring 0.4 soft | vol -8 => ring 0.001 1.4 | room 20
pantry-lid    = note agogo C5,D5,C5,D5,C5 every 0.08 ring 0.2 soft => ring 0.001 1 | lowpass 3800
