; The wardrobe: cloth rustles, hangers click, and two who admire the raccoon.

cloth-up        = wind 0.22 700>1900 800 | arc 0.4 + tone 0.12 360>720 triangle | ring 0.006 0.13 | lowpass 2500 | vol -4 @ 0.04 => room 8
cloth-back      = wind 0.3 1700>600 900 | arc 0.35 + note wood-low E4 soft | vol -6 @ 0.42 => room 8
cloth-on        = wind 0.2 600>2100 900 | arc 0.6 | vol -3 + note celesta C5,E5,G5,C6 every 0.06 ring 0.8 soft | vol -1 @ 0.12 => ring 0.001 1.4 | room 18
row-turns       = note wood-high C4 soft | lowpass 3000 | vol -2 + wind 0.24 900>1500 700 | arc 0.4 | vol -3 @ 0.02 + note wood-high G4 soft | lowpass 3000 | vol -5 @ 0.22 => room 8
mirror-laughs   = note celesta E5,G5,B5,E6,B5,G5 every 0.09 ring 0.5 | vol -3 + tone 0.13 620>760 triangle | arc 0.4 | lowpass 2000 @ 0.04 + tone 0.13 680>820 triangle | arc 0.4 | lowpass 2000 @ 0.22 + tone 0.22 760>640 triangle | arc 0.4 | lowpass 2000 @ 0.4 => ring 0.001 1.4 | room 25
tailor-squeaks  = tone 0.08 1100>1450 | arc 0.4 + tone 0.08 1250>1600 | arc 0.4 @ 0.13 + tone 0.15 1500>1150 | arc 0.4 @ 0.26 + note pizzicato G4 soft | vol -6 @ 0.02 => lowpass 3200 | room 12
