; Those who live among the stars.

sleepy-moon    = tone 0.6 294>466 triangle | wobble 4 20 | arc 0.5 | lowpass 1500 + tone 0.7 466>220 triangle | wobble 4 24 | arc 0.3 | lowpass 1300 @ 0.5 + note celesta E5,G5,C6 every 0.13 ring 0.5 soft | vol 20 @ 0.85 => room 30 | fade t 0.02 1.45 0.3
ringed-planet  = tone 0.5 392>659 | wobble 9 40 | arc 0.5 | vol -2 + note vibraphone C5,E5,G5,B5,C6 every 0.07 ring 0.5 soft | vol 28 @ 0.05 => lowpass 3400 | room 30 | fade t 0 0.95 0.3
sea-planet     = tone 0.09 300>700 | ring 0.01 0.1 + tone 0.09 380>860 | ring 0.01 0.1 | vol -2 @ 0.1 + noise 0.6 pink | bandpass 600 0.8q | arc 0.3 | vol 8 @ 0.1 + note marimba G4,C5,E5 every 0.11 ring 0.3 soft | vol 20 @ 0.12 => lowpass 2600 | room 25 | fade t 0 0.85 0.25
planet-friend  = tone 0.12 523>784 triangle | arc 0.4 + tone 0.12 659>988 triangle | arc 0.4 @ 0.16 + tone 0.3 880>587 triangle | wobble 11 60 | arc 0.3 @ 0.34 => lowpass 2400 | room 30 | fade t 0 0.8 0.2
galaxy-turns   = note harp C5,D5,E5,G5,A5,C6,D6,E6 every 0.07 ring 0.5 soft | vol 24 + wind 0.9 400>1200 400 | arc 0.5 | vol 8 => lowpass 3600 | room 35 | fade t 0 1.15 0.35
