; The fair's night watchman, and the sun that goes to sleep.
fair-owl   = tone 0.14 520>700 triangle | arc 0.4 + tone 0.12 640>860 triangle | arc 0.35 @ 0.17 + tone 0.3 760>560 | arc 0.3 | wobble 7 24 @ 0.32 => lowpass 2000 | room 18
fair-night = note celesta C6,G5,E5,C5 every 0.12 ring 0.9 soft + note harp C4+G4+E5 ring 1.2 soft | vol -5 @ 0.34 + wind 0.8 1800>600 900 | arc 0.35 | vol -16 => lowpass 3800 | ring 0.001 1.5 | room 28
