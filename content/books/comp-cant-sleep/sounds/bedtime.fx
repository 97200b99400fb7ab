; Everybody in the valley goes to bed. All of it is soft, and softer from page to page.

; Comp
comp-giggle   = tone 0.07 940>1260 triangle | arc 0.4 + tone 0.07 1000>1340 triangle | arc 0.4 @ 0.1 + tone 0.16 1260>940 triangle | wobble 12 60 | arc 0.3 @ 0.2 => equalizer 1150 1.5q 6 | lowpass 2700 | room 14 | fade t 0 0.5 0.15
comp-yawn     = tone 0.34 520>920 triangle | wobble 5 30 | arc 0.7 + tone 0.5 920>480 triangle | wobble 7 40 | arc 0.25 @ 0.3 + wind 0.5 1100>600 500 | arc 0.4 | vol -13 @ 0.3 => equalizer 1000 1.5q 5 | lowpass 2100 | room 14 | fade t 0 0.95 0.2
comp-sigh     = wind 0.5 1200>500 500 | arc 0.25 | vol -2 + tone 0.4 760>420 triangle | wobble 5 30 | arc 0.25 | vol -4 => lowpass 1900 | room 14 | fade t 0 0.65 0.2
comp-runs     = note wood-high C5,E5,C5,E5,C5,E5,C5,E5,C5,E5 every 0.09 ring 0.05 soft | lowpass 2200 + tone 0.8 420>700 triangle | tremolo 11 60 | arc 0.5 | vol -8 => room 10 | fade t 0 1 0.15
tail-tickles  = tone 0.1 620>980 triangle | arc 0.4 + tone 0.1 700>1080 triangle | arc 0.4 @ 0.12 + noise 0.2 pink | bandpass 1300 0.8q | tremolo 30 60 | arc 0.4 | vol -8 => lowpass 2500 | room 10 | fade t 0 0.4 0.12

; the others
velo-snore    = wind 0.4 500>950 300 | arc 0.7 + tone 0.4 300>360 triangle | tremolo 17 50 | arc 0.6 | vol -6 + wind 0.5 950>450 350 | arc 0.3 @ 0.45 + tone 0.3 520>380 triangle | wobble 5 30 | arc 0.3 | vol -8 @ 0.45 => lowpass 1500 | room 12 | fade t 0 1 0.2
plezio-gurgle = tone 0.12 300>620 | ring 0.01 0.12 + tone 0.12 420>820 | ring 0.01 0.12 | vol -1 @ 0.14 + tone 0.12 360>720 | ring 0.01 0.12 @ 0.28 + tone 0.3 480>300 triangle | wobble 9 60 | arc 0.3 | vol -3 @ 0.4 => lowpass 2000 | room 22 | fade t 0 0.85 0.2
pahi-snore    = wind 0.55 300>560 260 | arc 0.7 + tone 0.5 120>145 triangle | tremolo 15 65 | equalizer 360 1.5q 6 | arc 0.6 | vol -2 + wind 0.6 640>320 300 | arc 0.3 @ 0.6 => lowpass 1100 | room 12 | fade t 0 1.25 0.2
soft-bump     = note melodic-tom G3 ring 0.2 soft | lowpass 700 + tone 0.12 190>120 triangle | ring 0.003 0.13 + noise 0.08 pink | bandpass 500 0.8q | arc 0.2 | vol -6 => lowpass 1200 | room 12 | fade t 0 0.35 0.1
glug          = tone 0.16 520>230 triangle | ring 0.01 0.16 + tone 0.1 360>760 | ring 0.006 0.1 | vol -2 @ 0.2 + tone 0.1 460>940 | ring 0.006 0.1 | vol -3 @ 0.36 + tone 0.1 560>1150 | ring 0.006 0.1 | vol -4 @ 0.5 => lowpass 2300 | room 18 | fade t 0 0.75 0.2
stone-shh     = wind 0.55 2600>2000 1500 | arc 0.3 | vol -2 + wind 0.5 1800>1500 700 | arc 0.3 | vol -5 => lowpass 3600 | room 10 | fade t 0 0.6 0.2
judge-cheers  = tone 0.1 700>1000 triangle | arc 0.4 + note marimba G4,C5,E5 every 0.09 ring 0.2 soft | vol -2 @ 0.08 => lowpass 2600 | room 12 | fade t 0 0.6 0.15

; to bed
tuck-in       = wind 0.22 700>1300 700 | arc 0.4 + wind 0.3 1200>600 600 | arc 0.3 | vol -2 @ 0.18 + note harp E4,G4,C5 every 0.1 ring 0.8 soft | vol -2 @ 0.2 => lowpass 2400 | room 20 | fade t 0 1.1 0.35
lamp-out      = wind 0.2 900>400 400 | arc 0.3 | vol -6 + note music-box E5,C5,G4 every 0.13 ring 0.8 soft => lowpass 2500 | room 26 | fade t 0 1.1 0.35
lamp-on       = note music-box G4,C5,E5 every 0.1 ring 0.7 soft => lowpass 2900 | room 22 | fade t 0 0.95 0.3
star-wakes    = note celesta E5,B5 every 0.12 ring 0.9 soft => lowpass 3000 | room 30 | fade t 0 1 0.4
moon-hums     = tone 0.5 262>330 triangle | wobble 5 25 | arc 0.5 + tone 0.7 330>247 triangle | wobble 5 30 | arc 0.3 @ 0.42 + note warm-pad C4+G4 ring 0.8 soft | arc 0.4 | vol -6 => equalizer 500 1.5q 5 | lowpass 1300 | room 26 | fade t 0 1.25 0.3
