; What is heard under the school. The notes are those of the room's tune: E, G, A, B and D fit to all of its chords.

crystal-pick   = note glockenspiel E6 ring 0.5 soft + note celesta B5,E6 every 0.04 ring 0.5 | vol -3 + tone 0.09 520>980 | ring 0.004 0.1 | vol -14 => ring 0.002 0.6 | room 18
crystal-drop   = note celesta B5 ring 0.6 + note glockenspiel G6 ring 0.5 soft | vol -5 @ 0.03 + note wood-high C4 ring 0.05 soft | lowpass 1600 | vol -4 => ring 0.002 0.7 | room 20
crystal-back   = note celesta G5,E5 every 0.09 ring 0.4 soft + tone 0.16 700>380 | arc 0.35 | lowpass 2000 | vol -12 => room 12
term-right     = note glockenspiel B5,E6,G6 every 0.07 ring 0.9 + note harp E5,B5 every 0.07 ring 0.8 | vol -4 => ring 0.002 1.1 | room 22
scroll-opens   = wind 0.34 700>1900 900 | arc 0.4 | tremolo 26 45 | vol -9 + note harp E4,B4,E5,G5,B5 every 0.06 ring 1 @ 0.12 => room 20 | fade t 0 1.3 0.5
scroll-term    = tone 0.1 380>900 | ring 0.004 0.11 | lowpass 3000 | vol -6 + note music-box E6 ring 0.6 @ 0.04 => room 16
scroll-away    = wind 0.8 1500>500 700 | arc 0.35 | vol -7 + note harp B5,G5,E5,B4 every 0.11 ring 0.7 soft @ 0.08 => room 18 | fade t 0 1.3 0.4
ready-press    = tone 0.09 300>210 triangle | ring 0.004 0.1 | lowpass 1500 + note marimba E4,B4 every 0.08 ring 0.4 @ 0.05 + note glockenspiel E6 ring 0.5 soft | vol -6 @ 0.14 => room 12
swirl          = wind 1.6 400>2000 600 | arc 0.6 | tremolo 7 45 | vol -7 + note harp E4,G4,A4,B4,D5,E5,G5,A5,B5,D6,E6,G6 every 0.11 ring 0.8 soft + note glockenspiel E5,B5,G5,D6,B5,E6 every 0.22 ring 0.7 soft | vol -7 @ 0.1 => room 26 | fade t 0 2.4 0.7
potion-made    = note celesta E5,G5,B5,E6 every 0.09 ring 1 + note glockenspiel B5+E6 ring 1.4 @ 0.4 + note harp E4+B4+G5 ring 1.6 @ 0.4 + note vibraphone E5+B5 ring 1.5 soft | vol -3 @ 0.4 => room 24 | fade t 0 2.2 0.7
hiccup         = tone 0.05 260>420 sawtooth | equalizer 430 1.5q 11 | lowpass 1500 | arc 0.5 + tone 0.11 420>980 sawtooth | equalizer 950 1.5q 9 | lowpass 2200 | arc 0.25 @ 0.05 + tone 0.07 620>1300 | ring 0.004 0.08 | vol -5 @ 0.18 + tone 0.06 900>1700 | ring 0.004 0.07 | vol -8 @ 0.28 => room 10
cork-pops      = tone 0.08 300>900 | ring 0.003 0.09 + noise 0.06 pink | ring 0.002 0.06 | lowpass 2000 | vol -9 + tone 0.42 900>300 | arc 0.3 | wobble 7 60 | vol -12 @ 0.1 => room 12
giggle         = tone 0.08 520>640 sawtooth | equalizer 430 1.5q 11 | equalizer 1900 2q 6 | lowpass 2200 | arc 0.3 + tone 0.08 560>690 sawtooth | equalizer 430 1.5q 11 | equalizer 1900 2q 6 | lowpass 2200 | arc 0.3 @ 0.13 + tone 0.08 600>740 sawtooth | equalizer 430 1.5q 11 | equalizer 1900 2q 6 | lowpass 2200 | arc 0.3 @ 0.26 + tone 0.18 640>460 sawtooth | equalizer 430 1.5q 11 | equalizer 1900 2q 6 | lowpass 2200 | arc 0.3 @ 0.39 => room 8
chime-low      = note vibraphone E5 ring 1.4 + note glockenspiel B5 ring 1.2 soft | vol -6 @ 0.06 => ring 0.002 1.5 | room 34
chime-middle   = note vibraphone A5 ring 1.3 + note glockenspiel E6 ring 1.1 soft | vol -6 @ 0.06 => ring 0.002 1.4 | room 34
chime-high     = note vibraphone B5 ring 1.2 + note glockenspiel G6 ring 1 soft | vol -6 @ 0.06 => ring 0.002 1.3 | room 34
mole-hello     = tone 0.14 300>420 sawtooth | equalizer 430 1.5q 11 | lowpass 1500 | arc 0.5 + tone 0.2 380>300 sawtooth | equalizer 950 1.5q 10 | lowpass 1900 | arc 0.4 @ 0.18 + note wood-high C4 ring 0.05 soft | lowpass 2200 | vol -3 @ 0.42 => room 8
lamp-flickers  = tone 0.16 380>700 triangle | arc 0.4 | lowpass 1800 | vol -3 + wind 0.4 600>1400 600 | arc 0.3 | tremolo 17 50 | vol -6 + note celesta G5 ring 0.5 soft | vol -4 @ 0.08 => room 14
