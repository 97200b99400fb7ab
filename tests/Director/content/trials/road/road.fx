engine-car = loop 2 : tone all 70 sawtooth | lowpass 600 | tremolo 17.5 35 + tone all 105 triangle | lowpass 700 | vol -6 + noise all brown | lowpass 500 | tremolo 35 50 | vol -6
