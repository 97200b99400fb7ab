; What the shared effects lack for shapes and holes.

; a wooden piece drops into felt, while the voice says what it is
shape-fits     = tone 0.1 430>170 | ring 0.003 0.12 | lowpass 1800 | vol -14 + note wood-low C4 | lowpass 2200 + note marimba G4,C5 every 0.07 ring 0.5 | ring 0.001 0.6 @ 0.04

; one that nobody caught lands in the pillows
pillow         = noise 0.34 brown | ring 0.02 0.3 | lowpass 700 + tone 0.2 140>80 | ring 0.012 0.2 | vol -4 + wind 0.4 900>350 500 | arc 0.3 | vol -10 @ 0.08

; stars half a second apart, and what plays from the first of them on
star-1         = note glockenspiel C6 ring 1.2 + note music-box C5,G5 every 0.07 ring 1.2 | vol 2 => ring 0.001 1.8 | room 25
star-2         = note glockenspiel E6 ring 1.2 + note music-box E5,C6 every 0.07 ring 1.2 | vol 2 => ring 0.001 1.8 | room 25
star-3         = note glockenspiel G6 ring 1.2 + note music-box G5,E6 every 0.07 ring 1.2 | vol 2 => ring 0.001 1.8 | room 25
stars-fanfare  = note harp C3+G3,E4,G4,C5 every 0.12 ring 1 soft | vol 3 + note harp A3+E4,A4,C5,E5 every 0.12 ring 1 soft | vol 4 @ 0.5 + note harp G3+D4,B4,D5,G5 every 0.12 ring 1 soft | vol 5 @ 1 + note trumpet G4,G4,C5+E5 every 0.14 ring 0.13 soft | lowpass 3200 @ 1.5 + note french-horn C4+E4+G4 ring 0.7 | vol -2 @ 1.78 + note timpani C3 ring 0.7 soft | vol -4 @ 1.78 => room 25 | fade t 0 3.1 1
