; The school's panel of elements, and the curtain between its rooms.

panel-open    = wind 0.36 450>1900 700 | arc 0.5 | vol -16 + note celesta G4,C5,E5,G5 every 0.07 ring 0.9 => ring 0.004 1.3 | room 20
panel-close   = wind 0.36 1700>400 600 | arc 0.4 | vol -16 + note celesta G5,E5,C5 every 0.08 ring 0.5 + note wood-low C4 | vol -6 @ 0.27 => ring 0.004 0.9 | room 15
element-take  = tone 0.11 340>820 | ring 0.006 0.12 | lowpass 2600 | vol -11 + note celesta C5,G5 every 0.07 ring 0.8 @ 0.04 => ring 0.004 1 | room 15
element-back  = tone 0.2 760>330 | arc 0.3 | lowpass 2200 | vol -12 + note marimba G4,C4 every 0.09 ring 0.5 @ 0.15 => ring 0.004 1
element-empty = note marimba E4,C#4 every 0.16 ring 0.5 | lowpass 1600 + note pizzicato E3,C#3 every 0.16 ring 0.4 soft | vol -8 => ring 0.004 0.9
element-new   = note glockenspiel E6,G6,C7 every 0.08 ring 1.1 soft + note music-box C6,E6,G6 every 0.08 ring 1.1 | vol -2 @ 0.04 => ring 0.002 1.6 | room 30
curtain-close = wind 0.95 350>1500 500 | arc 0.7 | vol -14 + note harp G5,E5,D5,C5,A4,G4,E4,C4 every 0.09 ring 1.1 + note glockenspiel C6,G6 every 0.08 ring 1 soft | vol -8 @ 0.78 => room 30 | fade 0 1.7 0.8
curtain-open  = wind 0.95 1500>450 600 | arc 0.25 | vol -14 + note harp C4,E4,G4,A4,C5,D5,E5,G5 every 0.09 ring 1.1 + note glockenspiel G6,C7 every 0.08 ring 1 soft | vol -8 @ 0.7 => room 30 | fade 0 1.7 0.8
