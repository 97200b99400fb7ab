; What is heard while the raccoon eats. It has no words: a sawtooth is the throat, the equalizers are the mouth: 430 Hz is an "oo",
; 950 an "ah", 2400 an "ee".

; a bite; four times "nyam"; a gulp, and "aah!"
flight-chewing-start = tone 0.1 420>560 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.3 | vol 0 + wind 0.07 2600>1400 1700 | ring 0.003 0.07 | vol 4 @ 0.08 + wind 0.06 2000>1100 1500 | ring 0.003 0.06 | vol 1 @ 0.13 + tone 0.09 260>120 triangle | ring 0.002 0.09 @ 0.09 => lowpass 3600 | lowpass 4600 | room 8
flight-chewing = tone 0.17 360>295.2 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.3 | vol 0 @ 0.02 + wind 0.08 900>1500 700 | arc 0.4 | vol -8 @ 0.04 + tone 0.17 400>328 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.3 | vol 0 @ 0.28 + wind 0.08 900>1500 700 | arc 0.4 | vol -8 @ 0.3 + tone 0.17 350>287 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.3 | vol 0 @ 0.54 + wind 0.08 900>1500 700 | arc 0.4 | vol -8 @ 0.56 + tone 0.17 390>319.8 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.3 | vol 0 @ 0.8 + wind 0.08 900>1500 700 | arc 0.4 | vol -8 @ 0.82 => lowpass 3600 | lowpass 4600 | room 8
flight-chewing-finish = tone 0.09 300>560 | arc 0.5 | vol 0 + tone 0.13 520>170 | ring 0.01 0.13 | vol 1 @ 0.1 + tone 0.5 440>600 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.35 | vol 1 @ 0.28 + note glockenspiel G6 ring 0.6 soft | vol -8 @ 0.5 => lowpass 3600 | lowpass 4600 | room 8

; delight
flight-fun = tone 0.3 520>860 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.6 | vol 0 + wind 0.05 1400>1700 700 | arc 0.4 | vol -14 @ 0.34 + tone 0.1 620>706.8 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.35 | vol 0 @ 0.37 + wind 0.05 1400>1700 700 | arc 0.4 | vol -14 @ 0.45 + tone 0.1 675.8>770.412 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.35 | vol 0 @ 0.48 + wind 0.05 1400>1700 700 | arc 0.4 | vol -14 @ 0.56 + tone 0.1 644.8>735.072 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.35 | vol 0 @ 0.59 => lowpass 3600 | lowpass 4600 | room 8

; the cheese snaps, and is sucked in
food-twang = tone 0.42 240>210 triangle | wobble 14 240 | ring 0.003 0.42 + tone 0.05 500>1300 | ring 0.003 0.05 | vol -3 + tone 0.16 520>430 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.3 | vol -2 @ 0.1 + tone 0.2 420>1100 | arc 0.7 | vol -4 @ 0.2 => lowpass 3600 | lowpass 4600 | room 8

; a tongue
food-slurp = wind 0.3 700>1900 800 | tremolo 22 60 | arc 0.6 | vol 2 + tone 0.26 380>820 | tremolo 22 60 | arc 0.7 | vol -4 @ 0.05 + tone 0.07 500>1500 | ring 0.003 0.07 | vol -4 @ 0.34 => lowpass 3600 | lowpass 4600 | room 8

; a candle, and how it goes out
food-candle-light = wind 0.16 600>1900 900 | arc 0.6 | vol -2 + note glockenspiel E6,B6 every 0.07 ring 0.7 soft | ring 0.001 1 @ 0.04 + tone 0.26 430>640 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.4 | vol 0 @ 0.14 => lowpass 3600 | lowpass 4600 | room 8
food-candle-blow = wind 0.42 500>1500 800 | arc 0.85 | vol -3 + wind 0.4 1500>600 1100 | ring 0.01 0.4 | vol 4 @ 0.5 => lowpass 3600 | lowpass 4600 | room 8

; so much, and so fast
food-burp = tone 0.2 150>105 sawtooth | wobble 16 120 | equalizer 430 1.5q 9 | lowpass 900 | arc 0.35 | vol 3 + tone 0.06 300>700 | ring 0.003 0.06 | vol -6 @ 0.17 + wind 0.05 1400>1700 700 | arc 0.4 | vol -14 @ 0.42 + tone 0.1 600>684 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.35 | vol -3 @ 0.45 + wind 0.05 1400>1700 700 | arc 0.4 | vol -14 @ 0.53 + tone 0.1 654>745.56 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.35 | vol -3 @ 0.56 + wind 0.05 1400>1700 700 | arc 0.4 | vol -14 @ 0.64 + tone 0.1 624>711.36 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.35 | vol -3 @ 0.67 => lowpass 3600 | lowpass 4600 | room 8

; the cherry: up, on the nose, and up again
food-boop = tone 0.4 380>1300 | arc 0.6 | vol -8 + tone 0.12 700>380 | ring 0.003 0.12 @ 0.68 + tone 0.3 620>1000 | arc 0.5 | vol -8 @ 0.7 => lowpass 3600 | lowpass 4600 | room 8

; the cold goes to its head; "more?"
food-cold = tone 0.2 600>900 sawtooth | equalizer 420 1.5q 9 | equalizer 2400 2q 13 | lowpass 2900 | arc 0.6 | vol 0 + tone 1.2 330>380 sawtooth | tremolo 14 85 | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.5 | vol 2 @ 0.28 + note wood-high C4,C4,C4,C4,C4,C4,C4,C4,C4,C4,C4,C4,C4,C4 every 0.08 soft | vol -8 @ 0.3 + note glockenspiel C6,E6,G6,B6,E7 every 0.035 ring 0.6 | vol -2 => lowpass 3600 | lowpass 4600 | room 8
food-more = tone 0.16 480>620 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.4 | vol 0 + tone 0.32 560>820 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.5 | vol 1 @ 0.24 => lowpass 3600 | lowpass 4600 | room 8

; broccoli: "hmm", and "oh!"
food-yuck = tone 0.5 340>280 sawtooth | equalizer 430 1.5q 11 | lowpass 800 | lowpass 1500 | arc 0.3 | vol 2 + tone 0.2 400>360 sawtooth | equalizer 620 1.5q 8 | equalizer 2000 2q 10 | lowpass 2500 | arc 0.4 | vol 0 @ 0.62 => lowpass 3600 | lowpass 4600 | room 8
food-wonder = tone 0.34 440>840 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.6 | vol 1 + note harp G4,C5,E5,G5,C6 every 0.04 ring 0.6 | ring 0.001 1 @ 0.06 + note glockenspiel E6,G6 every 0.08 ring 0.8 soft | vol -4 @ 0.2 => lowpass 3600 | lowpass 4600 | room 8

; hot! Then a small cloud, and relief
food-hot = tone 0.2 500>1500 | arc 0.7 | vol -4 + tone 0.3 560>900 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.4 | vol 1 @ 0.08 + tone 0.13 620>560 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.35 | vol -1 @ 0.45 + wind 0.1 1500>900 900 | arc 0.4 | vol -4 @ 0.54 + tone 0.13 620>560 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.35 | vol -1 @ 0.65 + wind 0.1 1500>900 900 | arc 0.4 | vol -4 @ 0.74 + tone 0.13 620>560 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.35 | vol -1 @ 0.85 + wind 0.1 1500>900 900 | arc 0.4 | vol -4 @ 0.94 + tone 0.13 620>560 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.35 | vol -1 @ 1.05 + wind 0.1 1500>900 900 | arc 0.4 | vol -4 @ 1.14 + tone 0.13 620>560 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.35 | vol -1 @ 1.25 + wind 0.1 1500>900 900 | arc 0.4 | vol -4 @ 1.34 => lowpass 3600 | lowpass 4600 | room 8
food-rain = tone 0.07 420>1100 | ring 0.003 0.07 + wind 0.2 700>1300 700 | arc 0.4 | vol -4 @ 0.02 + noise 1.1 pink | highpass 700 | lowpass 3200 | arc 0.4 | vol -4 @ 0.45 + tone 0.07 600>1500 | ring 0.003 0.07 | vol -9 @ 0.5 + tone 0.07 737>1711 | ring 0.003 0.07 | vol -9 @ 0.63 + tone 0.07 874>1922 | ring 0.003 0.07 | vol -9 @ 0.76 + tone 0.07 1011>2133 | ring 0.003 0.07 | vol -9 @ 0.89 + tone 0.07 648>1644 | ring 0.003 0.07 | vol -9 @ 1.02 + tone 0.07 785>1855 | ring 0.003 0.07 | vol -9 @ 1.15 + tone 0.07 922>2066 | ring 0.003 0.07 | vol -9 @ 1.28 + tone 0.07 1059>1577 | ring 0.003 0.07 | vol -9 @ 1.41 + wind 0.35 2600>1200 1500 | ring 0.01 0.35 | vol -2 @ 0.62 + tone 0.7 560>400 sawtooth | equalizer 950 1.5q 11 | equalizer 1500 2q 7 | lowpass 2000 | arc 0.3 | vol 0 @ 0.85 => lowpass 3600 | lowpass 4600 | room 8
