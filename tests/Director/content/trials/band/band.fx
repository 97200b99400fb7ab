; The instruments on the bandstand. All play the notes C D E G A at 100 beats a minute, so that any of them sound well together.

; the drum: four strokes, of which a new one cuts the old
band-drum-1 = note taiko C4 ring 1 | lowpass 1200 + tone 1.1 262>131 | ring 0.004 0.9 | vol -5 + tone 1.1 131>65 | ring 0.004 1.3 | vol -5
band-drum-2 = note conga-low C4 | vol 15 + note conga-high C4 | vol 15 @ 0.3 + note conga-low C4 | vol 14 @ 0.45 + note taiko C4 ring 0.8 | lowpass 1200 | vol -1 @ 0.6 + tone 0.8 262>131 | ring 0.004 0.8 | vol -7 @ 0.6 => lowpass 3500
band-drum-3 = note snare C4,C4,C4,C4,C4,C4,C4,C4 every 0.075 soft | lowpass 3000 | fade h 0.35 | vol 20 + note taiko C4 ring 0.8 | lowpass 1200 | vol -1 @ 0.6 + tone 0.8 262>131 | ring 0.004 0.8 | vol -7 @ 0.6
band-drum-4 = note bongo-high C4,C4 every 0.15 | lowpass 2600 + note bongo-low C4,C4 every 0.15 | lowpass 2600 @ 0.3 + note wood-high C4 soft | vol 8 @ 0.6 + note wood-low C4 soft | vol 9 @ 0.9 => lowpass 3000

; the bells: five notes that ring on over each other
band-bell-1 = note glockenspiel C5 ring 2 + note celesta C5 ring 2 | vol 4 + tone 2.6 523.25 | ring 0.003 3.4 | vol -9 + tone 1.6 1046.5 | ring 0.002 2 | vol -17 => lowpass 4500 | room 20
band-bell-2 = note glockenspiel D5 ring 2 + note celesta D5 ring 2 | vol 4 + tone 2.6 587.33 | ring 0.003 3.4 | vol -9 + tone 1.6 1174.66 | ring 0.002 2 | vol -17 => lowpass 4500 | room 20
band-bell-3 = note glockenspiel E5 ring 2 + note celesta E5 ring 2 | vol 4 + tone 2.6 659.26 | ring 0.003 3.4 | vol -9 + tone 1.6 1318.52 | ring 0.002 2 | vol -17 => lowpass 4500 | room 20
band-bell-4 = note glockenspiel G5 ring 2 + note celesta G5 ring 2 | vol 4 + tone 2.6 783.99 | ring 0.003 3.4 | vol -9 + tone 1.6 1567.98 | ring 0.002 2 | vol -17 => lowpass 4500 | room 20
band-bell-5 = note glockenspiel A5 ring 2 + note celesta A5 ring 2 | vol 4 + tone 2.6 880 | ring 0.003 3.4 | vol -9 + tone 1.6 1760 | ring 0.002 2 | vol -17 => lowpass 4500 | room 20

; the gong: long enough that a second tap comes while it sounds
band-gong = tone 5 130.8 | ring 0.03 9 + tone 5 131.5 | ring 0.05 8 | vol -5 + tone 5 196 | ring 0.08 7 | vol -4 + tone 5 262.2 | ring 0.2 7 | vol -4 + tone 4.5 392.5 | ring 0.3 6 | tremolo 2.5 40 | vol -8 + tone 3 659 | ring 0.3 3 | tremolo 4 40 | vol -17 + wind 1.2 700>400 500 | ring 0.01 1 | vol -14 + note taiko C4 ring 0.5 soft | lowpass 700 | vol -9 => room 30 | fade h 0.005 5 1.6

; and what each stroke on it adds
band-gong-stroke = tone 1.1 262.2 | ring 0.004 1.3 + tone 1.1 392.5 | ring 0.01 1 | vol -6 + tone 0.8 659 | ring 0.01 0.7 | vol -13 + note taiko C4 ring 0.4 soft | lowpass 700 | vol -6 => room 20

; the marimba: eight pieces of two beats, one after the other a little song; they join in any order
band-marimba-1 = last 1.2 : note marimba C4+C5,E5,G5 every 0.3 ring 0.6
band-marimba-2 = last 1.2 : note marimba A4+A5,G5 every 0.6 ring 0.6
band-marimba-3 = last 1.2 : note marimba C4+E5,G5,A5 every 0.3 ring 0.6
band-marimba-4 = last 1.2 : note marimba E4+G5,E5 every 0.6 ring 0.6
band-marimba-5 = last 1.2 : note marimba A3+C5,D5,E5 every 0.3 ring 0.6
band-marimba-6 = last 1.2 : note marimba G4+G5,E5 every 0.6 ring 0.6
band-marimba-7 = last 1.2 : note marimba G3+D5,E5,D5 every 0.3 ring 0.6
band-marimba-8 = last 1.2 : note marimba C4+C5,G4+C5 every 0.6 ring 0.6

; its bars, of which the song above uses those from the third on
band-bar-1 = note marimba G4 ring 0.7 + note xylophone G4 ring 0.4 soft | vol -6 => lowpass 4500
band-bar-2 = note marimba A4 ring 0.7 + note xylophone A4 ring 0.4 soft | vol -6 => lowpass 4500
band-bar-3 = note marimba C5 ring 0.7 + note xylophone C5 ring 0.4 soft | vol -6 => lowpass 4500
band-bar-4 = note marimba D5 ring 0.7 + note xylophone D5 ring 0.4 soft | vol -6 => lowpass 4500
band-bar-5 = note marimba E5 ring 0.7 + note xylophone E5 ring 0.4 soft | vol -6 => lowpass 4500
band-bar-6 = note marimba G5 ring 0.7 + note xylophone G5 ring 0.4 soft | vol -6 => lowpass 4500
band-bar-7 = note marimba A5 ring 0.7 + note xylophone A5 ring 0.4 soft | vol -6 => lowpass 4500
band-bar-8 = note marimba C6 ring 0.7 + note xylophone C6 ring 0.4 soft | vol -6 => lowpass 4500

; flourishes over what a player plays
band-ripple = note marimba C5,D5,E5,G5,A5,C6 every 0.07 ring 0.5 => lowpass 4500
band-twirl = note celesta C6,E6,G6,E6,C6 every 0.09 ring 0.6 => lowpass 4500 | room 20
band-trill = note accordion G4,C5,E5,C5,E5,G5 every 0.09 ring 0.25 => lowpass 4000
band-squawk = tone 0.16 620>1250 triangle | ring 0.015 0.35 | wobble 32 90 + tone 0.26 1300>700 triangle | ring 0.015 0.5 | wobble 32 120 @ 0.2 => lowpass 3200

; the owl on the buttons
band-hush = wind 0.55 3000>2500 1800 | arc 0.3
