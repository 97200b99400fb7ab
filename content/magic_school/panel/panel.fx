; The school's panel of elements, and the curtain between its rooms.

panel-open    = wind 0.36 450>1900 700 | arc 0.5 | vol -7 + note celesta G4,C5,E5,G5 every 0.06 ring 0.8 soft | ring 0.001 1.1 @ 0.08 => room 20
panel-close   = wind 0.36 1700>400 600 | arc 0.4 | vol -7 + note celesta G5,E5,C5 every 0.06 ring 0.6 soft | ring 0.001 0.8 @ 0.04 + note wood-low C4 soft | vol -6 @ 0.3 => room 15
element-take  = tone 0.11 340>820 | ring 0.006 0.12 | lowpass 2600 + note celesta C5,G5 every 0.06 ring 0.7 | ring 0.001 0.8 @ 0.05 => room 15
element-back  = tone 0.2 760>330 | arc 0.3 | lowpass 2200 + note marimba G4,C4 every 0.08 ring 0.4 soft | ring 0.001 0.5 @ 0.16
element-empty = note marimba E4,D4 every 0.14 ring 0.4 soft | lowpass 1600 + tone 0.16 300>240 | arc 0.3 | vol -10
element-new   = note glockenspiel E6,G6,C7 every 0.07 ring 1 soft + note harp C5,E5,G5,C6 every 0.06 ring 1 | vol -2 => ring 0.001 1.5 | room 30
curtain-close = wind 1 350>1500 500 | arc 0.6 | vol -4 + note harp G5,E5,D5,C5,A4,G4,E4 every 0.08 ring 1 soft | ring 0.001 1.4 => room 30
curtain-open  = wind 1 1500>500 600 | arc 0.3 | vol -5 + note harp E4,G4,A4,C5,D5,E5,G5 every 0.08 ring 1 soft | ring 0.001 1.4 => room 30
