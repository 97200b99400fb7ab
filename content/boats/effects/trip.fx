; Heard all the way along a trip.

; a propeller that churns the water, with a bubble now and then
propeller = loop 2 : noise all pink | bandpass 460 1q | lowpass 1000 | tremolo 8 80 + noise all brown | lowpass 380 | tremolo 8 70 | vol -4 + tone 0.08 300>620 | ring 0.01 0.09 | vol -10 @ 0.35 + tone 0.07 420>860 | ring 0.01 0.08 | vol -13 @ 0.9 + tone 0.09 260>560 | ring 0.01 0.1 | vol -11 @ 1.5
