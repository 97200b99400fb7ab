; The coloring book's own effects. Brush, pencil and spray are those of all games.

; tools: the first two are loops for as long as a finger draws
crayon      = loop 2 : wind 0.24 620>1150 900 | arc 0.45 | tremolo 46 60 + wind 0.2 1250>700 900 | arc 0.4 | tremolo 52 60 | vol -1 @ 0.25 + wind 0.25 600>1100 900 | arc 0.5 | tremolo 44 60 @ 0.49 + wind 0.21 1200>680 900 | arc 0.4 | tremolo 54 60 | vol -1 @ 0.76 + wind 0.22 640>1200 900 | arc 0.45 | tremolo 48 60 @ 1 + wind 0.2 1300>720 900 | arc 0.4 | tremolo 50 60 | vol -1 @ 1.24 + wind 0.26 580>1080 900 | arc 0.5 | tremolo 45 60 @ 1.48 + wind 0.2 1180>660 900 | arc 0.4 | tremolo 53 60 | vol -1 @ 1.77 + wind all 850 900 | tremolo 46 60 | vol -12
roller      = loop 2 : noise all brown | lowpass 600 | highpass 180 | highpass 180 | tremolo 5 45 + noise all pink | bandpass 620 1q | tremolo 10 55 | vol -14 + tone 0.22 900>1120 triangle | arc 0.5 | wobble 14 40 | lowpass 1800 | vol -17 @ 0.35 + tone 0.18 1060>860 triangle | arc 0.5 | wobble 14 40 | lowpass 1800 | vol -19 @ 1.4
magic-stick = note celesta G5,B5,D6,G6,B6,D7 every 0.05 ring 0.3 soft + note glockenspiel D6,G6,B6,D7,G7 every 0.055 ring 0.25 soft | vol -6 @ 0.06 + wind 0.45 1400>3800 900 | arc 0.6 | vol -22 => fade 0 0.6 0.25
sticker     = wind 0.2 1300>3600 1300 | arc 0.8 | tremolo 58 60 | vol 3 + tone 0.12 330>160 triangle | ring 0.004 0.13 | lowpass 1200 | vol -7 @ 0.24 + wind 0.09 900>450 600 | ring 0.003 0.09 | vol -2 @ 0.24

; around the paper
undo        = tone 0.2 700>420 triangle | arc 0.4 | lowpass 2200 + wind 0.2 2200>1100 800 | arc 0.4 | vol -3
redo        = tone 0.2 420>700 triangle | arc 0.6 | lowpass 2200 + wind 0.2 1100>2200 800 | arc 0.6 | vol -3
camera      = note wood-high C4 soft | lowpass 3800 + wind 0.14 2200>3200 1500 | arc 0.4 | vol -5 @ 0.03 + note wood-low E4 soft | lowpass 3500 @ 0.17 + note glockenspiel E6 ring 0.3 soft | ring 0.002 0.4 | vol -12 @ 0.18

; the menu
swipe-short = wind 0.22 1300>2500 1300 | arc 0.45 + wind 0.22 500>700 400 | arc 0.45 | vol -6
swipe-long  = wind 0.46 1100>2600 1200 | arc 0.35 + wind 0.46 450>700 400 | arc 0.4 | vol -6 + wind 0.12 2800>1700 1500 | arc 0.3 | vol -7 @ 0.4
page-tap    = wind 0.08 1500>2600 1300 | ring 0.004 0.09 | vol -9 + wind 0.24 1600>3300 1500 | arc 0.5 @ 0.05 + tone 0.1 300>470 triangle | ring 0.01 0.11 | lowpass 1500 | vol -16
