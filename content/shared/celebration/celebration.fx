; The celebration's sounds.

firework-a  = tone 0.16 190>80 | ring 0.002 0.18 + noise 0.3 pink | ring 0.002 0.25 | lowpass 2200 | vol -6 + note glockenspiel G5,C6,E6 every 0.06 ring 0.7 soft @ 0.08 => room 30
firework-b  = tone 0.16 230>90 | ring 0.002 0.18 + noise 0.3 pink | ring 0.002 0.25 | lowpass 2600 | vol -6 + note glockenspiel E6,C6,G5 every 0.06 ring 0.7 soft @ 0.08 => room 30
balloon-pop = tone 0.07 260>900 | ring 0.002 0.07 + noise 0.12 pink | ring 0.002 0.09 | lowpass 3200 | vol -3
