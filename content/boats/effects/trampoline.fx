; The trampoline. A boing is a tone that bends up and wobbles out; under it the cloth and its springs.

; eight landings, no two alike
trampoline-1 = tone 0.4 150>330 triangle | wobble 13 90 | ring 0.006 0.4 + tone 0.16 110>70 | ring 0.004 0.16 | vol 2 + wind 0.14 900>500 400 | ring 0.01 0.14 | vol -12 => lowpass 2000 | fade t 0 0.5 0.15
trampoline-2 = tone 0.46 190>420 triangle | wobble 11 110 | ring 0.006 0.46 + tone 0.18 120>75 | ring 0.004 0.18 | vol 2 => lowpass 2100 | fade t 0 0.55 0.15
trampoline-3 = tone 0.2 170>360 triangle | ring 0.006 0.2 + tone 0.2 360>220 triangle | wobble 15 80 | ring 0.01 0.24 | vol -2 @ 0.16 + tone 0.16 115>72 | ring 0.004 0.16 | vol 2 => lowpass 2000 | fade t 0 0.5 0.15
trampoline-4 = tone 0.5 120>260 sawtooth | wobble 9 120 | ring 0.01 0.5 | equalizer 620 1.5q 8 | lowpass 1100 + tone 0.18 100>66 | ring 0.004 0.18 | vol 2 => lowpass 1600 | fade t 0 0.6 0.18
trampoline-5 = tone 0.42 230>500 triangle | wobble 16 70 | ring 0.006 0.4 + note wood-low C4 ring 0.08 soft | lowpass 1400 | vol -2 + tone 0.15 120>75 | ring 0.004 0.15 | vol 1 => lowpass 2300 | fade t 0 0.5 0.15
trampoline-6 = tone 0.13 160>330 triangle | ring 0.005 0.13 + tone 0.13 210>430 triangle | ring 0.005 0.13 | vol -3 @ 0.13 + tone 0.2 270>560 triangle | wobble 17 60 | ring 0.005 0.2 | vol -5 @ 0.26 + tone 0.16 112>70 | ring 0.004 0.16 | vol 2 => lowpass 2300 | fade t 0 0.55 0.15
trampoline-7 = tone 0.5 290>150 triangle | wobble 12 100 | ring 0.006 0.5 + tone 0.18 105>68 | ring 0.004 0.18 | vol 2 + wind 0.2 700>400 300 | ring 0.01 0.2 | vol -10 => lowpass 1900 | fade t 0 0.55 0.15
trampoline-8 = tone 0.34 140>420 sawtooth | wobble 14 90 | ring 0.01 0.34 | equalizer 800 1.5q 8 | lowpass 1300 + tone 0.2 420>380 triangle | wobble 18 90 | ring 0.01 0.22 | vol -6 @ 0.28 + tone 0.16 112>70 | ring 0.004 0.16 | vol 2 => lowpass 2000 | fade t 0 0.58 0.15

; what fingers and stars do
trampoline-tap   = tone 0.13 520>880 triangle | arc 0.5 + note celesta E6 ring 0.2 soft | vol -6 @ 0.05 => lowpass 3000 | room 10 | fade t 0 0.32 0.1
trampoline-star  = note celesta C5 ring 0.9 + note glockenspiel C6 ring 0.7 soft | lowpass 4200 | vol -8 + note harp C5 ring 0.6 soft | vol -4 => ring 0.002 1 | room 20 | fade t 0 1.1 0.3
trampoline-feast = note trumpet G4,C5,E5 every 0.11 ring 0.1 soft | lowpass 3000 @ 0.9 + note trumpet G5+E5 ring 0.4 soft | lowpass 3000 @ 1.23 + note french-horn C4+E4+G4 ring 0.45 | vol -3 @ 1.23 + note timpani C3 ring 0.4 soft | vol -6 @ 1.23 => room 18 | fade t 0 1.9 0.3
trampoline-chick = tone 0.09 1250>1750 triangle | arc 0.5 + tone 0.09 1350>1850 triangle | arc 0.5 @ 0.13 + tone 0.13 1450>1900 triangle | arc 0.4 @ 0.26 => lowpass 3200 | room 10 | fade t 0 0.45 0.1

; the seal: short barks in a good mood, and flippers that clap
seal-hello = tone 0.26 330>260 sawtooth | wobble 3.8 320 | trim 0.13 | tremolo 38 30 | equalizer 820 1.5q 10 | lowpass 1900 | arc 0.3 + tone 0.42 380>300 sawtooth | wobble 2.4 360 | trim 0.21 | tremolo 38 30 | equalizer 880 1.5q 10 | lowpass 1900 | arc 0.3 @ 0.2 => lowpass 2500 | room 12 | fade t 0 0.65 0.12
seal-laugh = tone 0.22 340>270 sawtooth | wobble 4.55 300 | trim 0.11 | tremolo 38 30 | equalizer 820 1.5q 10 | lowpass 1900 | arc 0.3 + tone 0.22 380>300 sawtooth | wobble 4.55 300 | trim 0.11 | tremolo 38 30 | equalizer 860 1.5q 10 | lowpass 1900 | arc 0.3 @ 0.15 + tone 0.22 420>340 sawtooth | wobble 4.55 300 | trim 0.11 | tremolo 38 30 | equalizer 900 1.5q 10 | lowpass 1900 | arc 0.3 @ 0.3 + noise 0.06 pink | bandpass 1100 0.8q | ring 0.003 0.06 | vol 3 @ 0.5 + noise 0.06 pink | bandpass 1200 0.8q | ring 0.003 0.06 | vol 3 @ 0.64 + noise 0.06 pink | bandpass 1100 0.8q | ring 0.003 0.06 | vol 3 @ 0.78 => lowpass 2600 | room 12 | fade t 0 0.95 0.12
