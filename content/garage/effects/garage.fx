; The garage, where cars, boats and planes are made fine.

; the board of parts
belt     = tone 1 123>139 sawtooth | lowpass 500 | arc 0.4 | vol -7 + tone 1 247>278 triangle | lowpass 600 | arc 0.4 | vol -11 + noise 1 pink | bandpass 560 1q | tremolo 12 70 | arc 0.4 | vol 5 + note wood-low C4,D4,C4,D4,C4,D4,C4,D4,C4,D4 every 0.085 ring 0.1 soft | lowpass 1800 | vol -5 @ 0.05
pin-drop = wind 0.16 1500>600 600 | arc 0.6 | vol -6 + tone 0.13 620>330 triangle | arc 0.7 | lowpass 1800 | vol -9 @ 0.02 + note wood-high C4 soft | lowpass 3000 @ 0.15 + tone 0.22 1175 | ring 0.001 0.26 | vol -6 @ 0.15 + tone 0.14 1175>1245 | ring 0.002 0.16 | vol -14 @ 0.24 + note wood-low C4 soft | lowpass 2000 | vol -8 @ 0.25 => lowpass 3800

; the sponge
wash     = loop 2 : wind 0.46 620>1250 900 | arc 0.45 + wind 0.46 1300>680 900 | arc 0.45 | vol -1 @ 0.5 + wind 0.46 660>1350 900 | arc 0.5 @ 1 + wind 0.46 1200>620 900 | arc 0.4 | vol -1 @ 1.5 + noise all pink | bandpass 2300 1q | lowpass 3400 | tremolo 4 60 | vol -10 + tone 0.07 420>800 | ring 0.015 0.08 | vol -13 @ 0.22 + tone 0.06 620>1150 | ring 0.012 0.06 | vol -16 @ 0.41 + tone 0.08 360>720 | ring 0.015 0.08 | vol -14 @ 0.83 + tone 0.06 540>1000 | ring 0.012 0.06 | vol -15 @ 1.17 + tone 0.07 460>900 | ring 0.015 0.08 | vol -14 @ 1.46 + tone 0.06 700>1250 | ring 0.012 0.06 | vol -17 @ 1.78
rinse    = wind 0.5 1900>800 1500 | ring 0.03 0.55 + tone 0.08 420>950 | ring 0.01 0.08 | vol -8 @ 0.14 + tone 0.07 560>1200 | ring 0.01 0.07 | vol -9 @ 0.25 + note glockenspiel C6,E6,G6,C7 every 0.08 ring 0.6 soft | vol 2 @ 0.2 => fade t 0 0.85 0.35

; stickers and the photo
stick    = wind 0.07 1100>500 700 | ring 0.003 0.08 + tone 0.1 300>150 triangle | ring 0.003 0.11 | lowpass 1300 | vol -1 + tone 0.2 523>784 triangle | arc 0.35 | lowpass 2200 | vol -6 @ 0.06 + tone 0.16 1046>1568 | arc 0.4 | vol -17 @ 0.08
shutter  = note wood-high C5 ring 0.04 soft | lowpass 3200 + noise 0.07 pink | bandpass 2300 1q | ring 0.002 0.06 | vol 2 @ 0.02 + note wood-high G4 ring 0.06 soft | lowpass 2600 | vol -1 @ 0.12 + noise 0.09 pink | bandpass 1700 1q | ring 0.002 0.08 | vol 0 @ 0.13
