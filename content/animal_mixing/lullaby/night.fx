; The sounds of bedtime.

night-giggle = tone 0.09 440>560 triangle | arc 0.35 + tone 0.09 490>610 triangle | arc 0.35 @ 0.12 + tone 0.15 560>430 triangle | arc 0.3 @ 0.24 => lowpass 2200 | room 10
night-cover  = wind 0.5 500>1700 900 | arc 0.5 | tremolo 14 30 + note celesta F5,A5,C6 every 0.09 ring 0.8 | vol 2 @ 0.3 => ring 0.001 2.6 | room 20
night-click  = note wood-high C4 | lowpass 3800 + note wood-low C4 | vol -3 @ 0.07 + note celesta C6,A5,F5 every 0.12 ring 0.8 soft @ 0.18 => ring 0.001 2.4 | room 20
night-yawn   = tone 0.5 290>470 triangle | arc 0.75 + tone 1.0 470>210 triangle | arc 0.2 | wobble 5 20 @ 0.36 + wind 1.3 1100>500 500 | arc 0.4 | vol -12 => lowpass 1800 | equalizer 900 1q 5
night-snore  = tone 0.75 105>130 sawtooth | arc 0.6 | tremolo 24 80 | lowpass 650 + wind 0.6 1100>650 400 | arc 0.35 | vol -10 @ 0.85
night-baa    = tone 0.5 390>335 sawtooth | arc 0.2 | tremolo 10 60 | wobble 10 35 | lowpass 1900 | equalizer 950 1q 7 + tone 0.06 320>900 | ring 0.004 0.06 | vol -4
night-quack  = tone 0.13 520>400 sawtooth | arc 0.25 + tone 0.16 500>360 sawtooth | arc 0.25 @ 0.18 => bandpass 1200 1.2q | lowpass 2600
night-chimes = note music-box F5,A5,C6,A5,F6 every 0.13 ring 0.8 => ring 0.001 2.6 | room 25
