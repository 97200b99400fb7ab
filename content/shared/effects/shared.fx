; The effects that all games share. "tools/fx --help" tells the words.

; touch
tap            = note wood-block C5 soft | lowpass 3500 + tone 0.09 520>400 | ring 0.002 0.1
button         = note marimba C5 ring 0.4 | ring 0.001 0.35 + note wood-high C4 soft | vol -10
button-back    = note marimba G4,C4 every 0.07 ring 0.3 | ring 0.001 0.5
pop            = tone 0.09 320>1100 | ring 0.004 0.09
pop-small      = tone 0.06 700>1900 | ring 0.003 0.06
bubble         = tone 0.10 380>900 | ring 0.01 0.1 + tone 0.08 600>1300 | ring 0.008 0.08 | vol -4 @ 0.11
pick-up        = tone 0.12 300>620 triangle | ring 0.006 0.13 | lowpass 2500 + note marimba E5 soft | ring 0.001 0.3 @ 0.05
put-down       = tone 0.11 330>140 triangle | ring 0.004 0.14 | lowpass 1500 + note wood-low C4 soft | vol -4 @ 0.02
snap-in        = note wood-high C4 | vol -3 + note marimba C5,G5 every 0.06 ring 0.5 | ring 0.001 0.6 @ 0.03
slide-back     = tone 0.28 620>260 | arc 0.3 | lowpass 2000 + wind 0.28 1500>500 500 | arc 0.3 | vol -8

; movement
swish          = wind 0.38 500>2600 900 | arc 0.55
swish-down     = wind 0.42 2400>400 800 | arc 0.4
whoosh         = wind 0.8 250>1500 450 | arc 0.5 + wind 0.8 700>3200 1200 | arc 0.6 | vol -8
page-turn      = wind 0.30 1800>4200 2600 | arc 0.35 + wind 0.12 3800>2000 2800 | arc 0.2 | vol -4 @ 0.24
boing          = tone 0.75 170>330 triangle | ring 0.004 0.8 | wobble 11 260 | lowpass 2200
hop            = tone 0.20 240>680 triangle | ring 0.01 0.24 | lowpass 2600
bump           = note melodic-tom G2 ring 0.4 | lowpass 900 + tone 0.14 150>70 | ring 0.002 0.14
slide-whistle-up   = tone 0.65 480>1500 | arc 0.5 | wobble 6 25 + wind 0.65 1200>2400 400 | arc 0.5 | vol -22
slide-whistle-down = tone 0.75 1400>420 | arc 0.35 | wobble 6 25 + wind 0.75 2400>1100 400 | arc 0.35 | vol -22
appear         = note harp C4,E4,G4,C5,E5 every 0.05 ring 1.2 | ring 0.001 1.5 => room 25
vanish         = note harp E5,C5,G4,E4,C4 every 0.05 ring 0.8 soft | ring 0.001 1.1 => room 25

; right, wrong, rewards
right          = note glockenspiel G5,C6 every 0.11 ring 0.9 | ring 0.001 1.4 + note marimba G4,C5 every 0.11 ring 0.8 | vol 3 => room 20
right-big      = note glockenspiel C5,E5,G5,C6 every 0.1 ring 1.4 + note harp C4,E4,G4,C5+E5+G5 every 0.1 ring 1.6 => ring 0.001 3.6 | room 25
wrong          = note marimba E4,C4 every 0.17 ring 0.5 | lowpass 1800 + note pizzicato E3,C3 every 0.17 ring 0.4
not-yet        = note bassoon G3,F3 every 0.20 ring 0.16 soft | lowpass 1600
star           = note glockenspiel E6 ring 1.4 + note music-box E5,B5 every 0.07 ring 1.4 | vol 3 => room 30
coin           = note glockenspiel B5,E6 every 0.07 ring 0.9 | ring 0.001 1.0
sparkle        = note glockenspiel G6,D6,B6,E6,A6,D7 every 0.06 ring 1.0 soft + note tinkle-bell G5 ring 1 soft | vol -12 => ring 0.001 2.6 | room 30
magic          = note harp D4,F#4,A4,B4,D5,F#5,A5,B5,D6 every 0.055 ring 1.6 + note glockenspiel D6,F#6,A6,D7 every 0.09 ring 1.3 soft | vol -4 @ 0.45 => ring 0.001 4 | room 30
fanfare        = note trumpet G4,G4,C5+E5 every 0.16 ring 0.15 soft | lowpass 3500 + note french-horn C4+E4+G4 ring 0.7 | vol -2 @ 0.34 + note timpani C3 ring 0.8 soft | vol -3 @ 0.32 => room 30
count          = note xylophone C5 ring 0.4 | lowpass 4000 | ring 0.001 0.35
unlock         = note wood-high C4 + note celesta G4,B4,D5,G5 every 0.08 ring 1.2 | vol 3 @ 0.08 => ring 0.001 2.4 | room 25

; water, air, things
splash         = wind 0.55 2200>800 1800 | ring 0.02 0.6 + wind 0.3 500>250 300 | ring 0.01 0.3 + tone 0.09 350>800 | ring 0.01 0.09 | vol -5 @ 0.2 + tone 0.07 500>1100 | ring 0.01 0.07 | vol -8 @ 0.33
drop           = tone 0.11 500>1500 | ring 0.006 0.11 => room 30
rustle         = wind 0.16 1500>2600 1500 | arc 0.4 + wind 0.2 2300>1300 1300 | arc 0.4 | vol -2 @ 0.13 + wind 0.16 1700>2200 1400 | arc 0.5 | vol -6 @ 0.3
bell           = note tubular-bells C5 ring 1.6 | ring 0.001 1.8
horn           = note clarinet F4+A4 ring 0.16 + note clarinet F4+A4 ring 0.3 @ 0.24
knock          = note wood-low C4,C4,C4 every 0.16 | lowpass 2500 + note melodic-tom C3,C3,C3 every 0.16 soft | vol -6

; animals
baa            = tone 0.62 300>262 sawtooth | arc 0.25 | tremolo 8 55 | lowpass 1500 | equalizer 850 1q 6 + wind 0.12 500>900 400 | arc 0.6 | vol -14
chirp          = tone 0.09 2100>3000 | arc 0.4 + tone 0.08 2500>3300 | arc 0.4 @ 0.13 + tone 0.14 3100>2200 | arc 0.3 @ 0.25 => lowpass 4500 | room 20

; loops
wind           = loop 6 : wind all 480 300 | tremolo 0.33 55 + wind all 1000 400 | tremolo 0.5 80 | vol -6 + noise all pink | lowpass 700 | vol -12
water          = loop 6 : noise all pink | bandpass 600 1q | tremolo 0.33 50 + noise all pink | bandpass 1800 1q | tremolo 0.5 70 | vol -8 + tone 0.09 420>800 | ring 0.02 0.09 | vol -22 @ 0.9 + tone 0.07 600>1000 | ring 0.02 0.08 | vol -24 @ 2.3 + tone 0.1 380>700 | ring 0.02 0.1 | vol -22 @ 3.6 + tone 0.07 520>950 | ring 0.02 0.08 | vol -24 @ 4.9

; painting: loops for as long as a finger draws
brush          = loop 3 : wind 1.1 600>1050 900 | arc 0.45 + wind 1.2 1100>550 800 | arc 0.4 | vol -1 @ 0.75 + wind 1.1 580>1000 900 | arc 0.5 @ 1.5 + wind 1.2 1150>600 800 | arc 0.45 | vol -1 @ 2.25 + noise all pink | highpass 250 | lowpass 900 | vol -12 + tone 0.08 480>760 | ring 0.02 0.08 | vol -16 @ 0.66 + tone 0.08 420>700 | ring 0.02 0.08 | vol -17 @ 2.18
pencil         = loop 2 : noise all pink | bandpass 3000 1.2q | lowpass 4500 | tremolo 5 80 | tremolo 61 40 + wind all 1900 600 | tremolo 2.5 90 | tremolo 5 80 | vol -5
spray          = loop 2 : noise all white | bandpass 3400 0.8q | lowpass 4600 | lowpass 5200 | tremolo 1.5 14
