; The harbor crane and the ship that it lades.

; a small motor that winds the rope, and the magnet that catches
crane-motor   = tone 0.42 88>120 sawtooth | tremolo 17 60 | lowpass 620 | arc 0.4 | vol -2 + tone 0.42 176>240 triangle | tremolo 17 40 | lowpass 900 | arc 0.4 | vol -7 => lowpass 1100 | fade t 0.02 0.42 0.12
crane-magnet  = note claves C4 ring 0.05 soft | speed 0.7 | lowpass 2000 + tone 0.16 300>640 triangle | ring 0.006 0.16 | vol -4 @ 0.03 + note glockenspiel G5 ring 0.25 soft | lowpass 3200 | vol -6 @ 0.06 => room 10 | fade t 0 0.5 0.15
crane-box     = note wood-low E3,A3 every 0.07 ring 0.08 soft + tone 0.14 260>620 | ring 0.01 0.14 | vol -3 @ 0.1 => lowpass 2600 | room 8 | fade t 0 0.5 0.12

; blocks that land
crane-block-a = note wood-low G3 ring 0.1 + tone 0.14 150>90 triangle | ring 0.004 0.16 | vol -2 => lowpass 2200 | room 8 | fade t 0 0.45 0.12
crane-block-b = note wood-low A3,E3 every 0.06 ring 0.08 + tone 0.14 165>95 triangle | ring 0.004 0.16 | vol -2 => lowpass 2200 | room 8 | fade t 0 0.45 0.12
crane-block-c = note wood-low C4 ring 0.1 + tone 0.14 180>105 triangle | ring 0.004 0.16 | vol -2 => lowpass 2200 | room 8 | fade t 0 0.45 0.12

; the ship: a merry horn, a giggle deep in its belly, and a sigh
cargo-toot    = note tuba C3+G3 ring 0.16 + note french-horn C4+E4 ring 0.16 | vol -2 + note tuba C3+G3 ring 0.16 @ 0.26 + note french-horn D4+F4 ring 0.16 | vol -2 @ 0.26 + note tuba C3+G3 ring 0.5 @ 0.52 + note french-horn E4+G4 ring 0.5 | vol -2 @ 0.52 => lowpass 2200 | room 20 | fade t 0 1.35 0.3
cargo-giggle  = tone 0.22 230 sawtooth | wobble 4.55 300 | trim 0.11 | equalizer 430 1.5q 10 | lowpass 1100 | arc 0.3 + tone 0.22 260 sawtooth | wobble 4.55 300 | trim 0.11 | equalizer 430 1.5q 10 | lowpass 1100 | arc 0.3 @ 0.15 + tone 0.22 290 sawtooth | wobble 4.55 300 | trim 0.11 | equalizer 430 1.5q 10 | lowpass 1100 | arc 0.3 @ 0.3 + tone 0.4 330>260 sawtooth | wobble 2.5 380 | trim 0.2 | equalizer 430 1.5q 10 | lowpass 1200 | arc 0.3 @ 0.46 => lowpass 1700 | room 14 | fade t 0 0.9 0.15
cargo-sad     = tone 1 250>150 sawtooth | equalizer 430 1.5q 10 | lowpass 900 | arc 0.35 + tone 1 500>300 triangle | lowpass 900 | arc 0.35 | vol -8 => lowpass 1400 | room 15 | fade t 0 1 0.2
cargo-backs   = note marimba E5 ring 0.1 soft + note marimba E5 ring 0.1 soft @ 0.3 + note marimba E5 ring 0.1 soft @ 0.6 => lowpass 2600 | room 8 | fade t 0 0.95 0.15
hull-knock    = tone 0.22 140>105 triangle | ring 0.004 0.24 + note wood-low C3 ring 0.12 soft | vol -2 => lowpass 1500 | room 18 | fade t 0 0.5 0.15
