; What flies and what floats.

harbor-plane      = tone 1.1 105>175 sawtooth | lowpass 900 | tremolo 24 45 | arc 0.4 + wind 1.1 700>1400 600 | arc 0.5 | vol -12
harbor-helicopter = noise 1.1 pink | bandpass 500 1q | tremolo 11 95 | arc 0.35 + tone 1.1 90>110 sawtooth | lowpass 500 | tremolo 11 90 | arc 0.35 | vol -4
harbor-balloon    = wind 0.6 350>900 600 | arc 0.3 | vol -3 + tone 0.2 620>900 triangle | arc 0.7 @ 0.45 + tone 0.34 900>600 triangle | arc 0.2 @ 0.58 => lowpass 2800
harbor-sailboat   = note tubular-bells G5,G5 every 0.22 ring 0.9 | ring 0.001 1.8 + wind 0.5 900>600 600 | tremolo 12 80 | arc 0.4 | vol -14 => lowpass 4500
harbor-tug        = note clarinet D3+A3+D4 ring 0.22 + note clarinet D3+A3+D4 ring 0.55 @ 0.36 => lowpass 2000 | room 25
harbor-rowboat    = tone 0.2 300>420 sawtooth | tremolo 38 80 | lowpass 1200 | arc 0.5 | vol -8 + wind 0.45 1800>700 1400 | ring 0.03 0.5 @ 0.2 + tone 0.09 380>850 | ring 0.01 0.09 | vol -4 @ 0.42
harbor-gull       = tone 0.26 1500>1050 triangle | arc 0.2 + tone 0.17 1400>1050 triangle | arc 0.2 @ 0.32 + tone 0.17 1350>1000 triangle | arc 0.2 @ 0.53 => wobble 22 30 | lowpass 3500 | room 25
