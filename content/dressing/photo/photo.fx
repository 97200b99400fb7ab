; The dressing game's photo, from the camera that waits to be tapped to the picture on its cords.

camera-appears = note harp D5,F#5,A5,D6 every 0.06 ring 0.7 soft + tone 0.12 300>760 | ring 0.005 0.14 @ 0.1 + tone 0.1 420>900 | ring 0.005 0.12 @ 0.3 => ring 0.001 1.3 | room 16
photo-ready    = tone 0.34 300>620 triangle | arc 0.4 | lowpass 1800 | vol -6 + note wood-high D4 soft + note wood-high F#4 soft @ 0.2 + note wood-high A4 soft @ 0.4 => lowpass 3600
photo-taken    = note wood-high A4 soft + wind 0.07 2600>1400 1200 | ring 0.003 0.08 | vol -2 + note wood-low D4 soft @ 0.1 + wind 0.3 900>2600 900 | arc 0.3 | vol -9 @ 0.1 + note glockenspiel D6,A6 every 0.07 ring 0.8 soft | vol -7 @ 0.14 => lowpass 4200 | ring 0.001 1.1 | room 10
photo-drops    = wind 0.4 2200>500 900 | arc 0.4 | vol -6 + note wood-low D4 soft @ 0.36 + tone 0.16 300>230 triangle | arc 0.4 | lowpass 1500 | vol -8 @ 0.62 + tone 0.16 230>290 triangle | arc 0.4 | lowpass 1500 | vol -11 @ 0.95 + note harp D5,F#5,A5,D6,F#6 every 0.07 ring 1 @ 0.4 + note glockenspiel A6 ring 0.8 soft | vol -6 @ 0.78 => ring 0.001 2.2 | room 20
photo-leaves   = wind 0.34 600>2400 900 | arc 0.5 | vol -3 + tone 0.26 420>900 | arc 0.4 | vol -8 => lowpass 3600
frame-giggles  = tone 0.09 520>680 triangle | arc 0.4 + tone 0.09 580>760 triangle | arc 0.4 @ 0.13 + tone 0.09 540>700 triangle | arc 0.4 @ 0.26 + tone 0.18 740>500 triangle | arc 0.3 @ 0.39 => lowpass 2600 | room 10
