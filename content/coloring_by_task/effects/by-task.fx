; Coloring by numbers, letters and sums.

; painting
fill        = wind 0.27 650>1600 900 | arc 0.35 | vol 3 + wind 0.2 380>620 300 | arc 0.35 + tone 0.24 392>587 triangle | arc 0.55 | lowpass 1600 | vol -5 @ 0.04 + tone 0.05 620>1050 | ring 0.008 0.05 | vol -12 @ 0.24
pot         = tone 0.16 1568 | ring 0.001 0.2 + tone 0.1 3680 | ring 0.001 0.1 | vol -12 + tone 0.14 2093 | ring 0.001 0.17 | vol -2 @ 0.05 + note wood-high C4 soft | lowpass 2500 | vol -10 => room 10
lid         = wind 0.09 500>900 350 | arc 0.7 | tremolo 60 50 | vol -7 + tone 0.09 330>150 triangle | ring 0.004 0.11 | lowpass 1300 @ 0.08 + note wood-low C4 soft | lowpass 1500 | vol -6 @ 0.08

; the finished pictures: farm
end-chick      = tone 0.08 2000>2750 | arc 0.6 + tone 0.08 2000>2750 | arc 0.6 @ 0.14 + tone 0.15 2850>2100 | arc 0.25 @ 0.28 + tone 0.08 2100>2850 | arc 0.6 @ 0.54 + tone 0.17 2950>2200 | arc 0.25 @ 0.67 + wind 0.35 500>800 400 | tremolo 17 90 | arc 0.5 | vol 4 @ 0.78 => room 10
end-pig        = tone 0.17 130>220 sawtooth | arc 0.55 | tremolo 36 75 + tone 0.17 140>235 sawtooth | arc 0.55 | tremolo 36 75 @ 0.24 + tone 0.26 430>760 sawtooth | arc 0.6 | wobble 12 40 | vol -8 @ 0.48 + wind 0.4 2200>900 1400 | ring 0.02 0.5 | vol 7 @ 0.74 + tone 0.08 380>850 | ring 0.01 0.08 | vol -4 @ 0.9 + tone 0.07 520>1100 | ring 0.01 0.07 | vol -6 @ 1.02 => equalizer 550 2q 8 | equalizer 1250 3q 10 | lowpass 2000 | lowpass 2600
end-cow        = tone 0.35 118>158 sawtooth | arc 0.8 | lowpass 350 + tone 0.8 160>124 sawtooth | arc 0.3 | wobble 5 15 | equalizer 420 2q 9 | equalizer 800 3q 7 | lowpass 1000 | lowpass 1400 @ 0.15 + note cowbell C4,C4,C4 every 0.14 | lowpass 2600 | vol 24 @ 0.88
end-barn       = tone 0.1 560>700 sawtooth | arc 0.4 + tone 0.1 700>760 sawtooth | arc 0.4 @ 0.13 + tone 0.11 740>820 sawtooth | arc 0.4 @ 0.26 + tone 0.5 980>640 sawtooth | arc 0.2 | wobble 7 30 @ 0.4 + wind 0.4 700>450 500 | tremolo 23 90 | arc 0.25 | vol 17 @ 0.9 => equalizer 1050 1.5q 8 | lowpass 1900 | lowpass 2600 | room 12

; jungle
end-frog       = tone 0.16 150>190 sawtooth | arc 0.5 | tremolo 42 95 + tone 0.16 235>300 sawtooth | arc 0.4 | tremolo 55 95 @ 0.18 + tone 0.16 150>190 sawtooth | arc 0.5 | tremolo 42 95 @ 0.46 + tone 0.16 235>300 sawtooth | arc 0.4 | tremolo 55 95 @ 0.64 + tone 0.09 420>1000 | ring 0.006 0.1 | vol -7 @ 0.92 => equalizer 900 2q 11 | lowpass 1900 | lowpass 2500 | room 12
end-parrot     = tone 0.14 640>860 sawtooth | arc 0.4 | tremolo 55 50 + tone 0.3 920>580 sawtooth | arc 0.25 | tremolo 55 50 @ 0.17 + tone 0.16 1050>1750 | arc 0.6 | vol -4 @ 0.55 + tone 0.3 2000>1150 | arc 0.25 | vol -4 @ 0.72 => equalizer 1400 2q 6 | lowpass 2400 | lowpass 3000
end-elephant   = tone 0.16 370>520 sawtooth | arc 0.6 + tone 0.55 500>650 sawtooth | arc 0.25 | wobble 8 45 @ 0.15 + tone 0.55 506>660 triangle | arc 0.3 | vol -5 @ 0.15 + wind 0.65 1400>2500 1400 | arc 0.25 | tremolo 19 35 | vol 9 @ 0.66 => equalizer 1300 1.5q 6 | lowpass 2600 | lowpass 3200 | room 12
end-monkey     = tone 0.14 330>470 triangle | arc 0.5 + tone 0.14 350>500 triangle | arc 0.5 @ 0.19 + tone 0.14 370>540 triangle | arc 0.5 @ 0.38 + tone 0.13 640>840 sawtooth | arc 0.4 | vol -5 @ 0.6 + tone 0.13 680>900 sawtooth | arc 0.4 | vol -5 @ 0.77 + tone 0.2 900>620 sawtooth | arc 0.25 | vol -5 @ 0.94 => equalizer 950 1.5q 6 | lowpass 1900 | lowpass 2600 | room 12

; things that go
end-sailboat   = note tubular-bells G5,G5 every 0.2 ring 0.7 | ring 0.001 1.2 | vol 4 + wind 0.75 500>850 500 | arc 0.4 | vol -6 + wind 0.45 1600>700 1100 | arc 0.25 | vol -5 @ 0.65 + tone 0.08 400>800 | ring 0.01 0.08 | vol -12 @ 0.95 => lowpass 4000
end-car        = note clarinet F4+A4 ring 0.12 | vol 4 + note clarinet F4+A4 ring 0.26 | vol 4 @ 0.2 + tone 0.85 85>165 sawtooth | tremolo 21 45 | lowpass 900 | arc 0.4 | vol -4 @ 0.45 => lowpass 2600
end-helicopter = noise 1.3 pink | bandpass 650 1q | tremolo 12 95 | arc 0.4 | vol 8 + tone 1.3 88>118 sawtooth | lowpass 700 | tremolo 12 90 | arc 0.4 | vol -5 + tone 1.3 420>640 triangle | arc 0.45 | vol -18 => lowpass 3500
end-digger     = tone 0.45 170>330 sawtooth | arc 0.6 | tremolo 26 40 | lowpass 1100 + tone 0.3 330>240 sawtooth | arc 0.25 | tremolo 26 40 | lowpass 1000 @ 0.42 + noise 0.6 pink | bandpass 1300 0.8q | tremolo 31 60 | ring 0.05 0.8 | vol 15 @ 0.68 + tone 0.16 170>80 triangle | ring 0.004 0.18 @ 0.66 => lowpass 3200
