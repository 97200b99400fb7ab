; The island where the raccoon fishes.

fishing-reel     = loop 0.6 : note claves C4 ring 0.03 soft | speed 1.25 | lowpass 2600 + note claves C4 ring 0.03 soft | speed 1.15 | lowpass 2600 | vol -2 @ 0.1 + note claves C4 ring 0.03 soft | speed 1.25 | lowpass 2600 @ 0.2 + note claves C4 ring 0.03 soft | speed 1.15 | lowpass 2600 | vol -2 @ 0.3 + note claves C4 ring 0.03 soft | speed 1.25 | lowpass 2600 @ 0.4 + note claves C4 ring 0.03 soft | speed 1.15 | lowpass 2600 | vol -2 @ 0.5
fishing-splash-a = tone 0.1 260>620 | ring 0.01 0.12 + wind 0.3 1400>600 900 | ring 0.02 0.3 | vol -4 @ 0.03 + tone 0.07 520>1150 | ring 0.01 0.08 | vol -6 @ 0.2 => lowpass 2600 | room 12 | fade t 0 0.5 0.12
fishing-splash-b = tone 0.1 300>720 | ring 0.01 0.12 + wind 0.3 1600>700 900 | ring 0.02 0.3 | vol -4 @ 0.03 + tone 0.07 460>1000 | ring 0.01 0.08 | vol -6 @ 0.16 + tone 0.07 640>1300 | ring 0.01 0.08 | vol -8 @ 0.26 => lowpass 2600 | room 12 | fade t 0 0.5 0.12
fishing-bite     = tone 0.12 240>720 triangle | arc 0.6 + note marimba C5,G5 every 0.07 ring 0.25 @ 0.06 => lowpass 3000 | room 12 | fade t 0 0.5 0.12
fishing-home     = note wood-low G3 ring 0.1 soft | lowpass 2400 + note celesta G5 ring 0.3 soft | vol -6 @ 0.04 => room 10 | fade t 0 0.45 0.12
