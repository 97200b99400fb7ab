; The wands' room. What is heard while a line is drawn lasts longer than any stroke.

line-sings      = note music-box D5,E5,F#5,B5,E6,D6,B5,A5,D6,D6,B5,F#5,D5,F#5,E5,D5,E5,A5,D6,E6,D6,D6,A5,F#5,E5,E5,F#5,A5,B5,D6,E6,D6,A5,F#5,E5,D5,E5,F#5,A5,E5,F#5,A5,E5,E5,A5,B5,D6,E6,B5,A5,F#5,D5,E5,D5,E5,E5,F#5,A5,E5,D5,E5,F#5,A5,B5,D6,E6,D6,B5,E6,D6,B5,F#5,A5,F#5,E5,E5,F#5,B5,E6,B5,A5,E5,E5,F#5,A5,B5,D6,E6,D6,B5,D6,E6,D6,B5,A5,F#5 every 0.17 ring 0.9 soft + note choir-pad D4+A4,D4+F#4,E4+A4,D4+B4 every 4 ring 4.3 soft | vol -9 => lowpass 4600 | room 30

shape-comes     = note harp D4,F#4,A4,D5,F#5,A5 every 0.055 ring 1 soft + note glockenspiel D6,A6 every 0.14 ring 0.8 soft | vol -4 @ 0.35 => ring 0.001 1.5 | room 30
shape-done      = note celesta D5,F#5,A5,D6 every 0.08 ring 1 soft + tone 0.12 620>860 triangle | arc 0.3 | vol -3 @ 0.42 + tone 0.12 700>960 triangle | arc 0.3 | vol -3 @ 0.57 + tone 0.2 760>1080 triangle | arc 0.3 | vol -3 @ 0.72 => lowpass 4200 | ring 0.001 1.7 | room 25
shapes-fly      = note harp A4,D5,F#5,A5 every 0.07 ring 1 soft + note harp B4,E5,G5,B5 every 0.07 ring 1 soft @ 1 + note harp C#5,E5,A5,C#6 every 0.07 ring 1.2 soft @ 2 + wind 0.7 500>1700 700 | arc 0.4 | vol -9 + wind 0.7 600>1900 700 | arc 0.4 | vol -9 @ 1 + wind 0.7 700>2100 700 | arc 0.4 | vol -9 @ 2 => room 25
shapes-meet     = wind 3.6 300>2200 700 | arc 0.85 | tremolo 6 45 | vol -2 + note glockenspiel A4,B4,C#5,D5,E5,F#5,G5,A5,B5,C#6,D6,E6,F#6 every 0.26 ring 0.7 soft + note harp A3,E4,A4,C#5,E4,A4,C#5,E5,A4,C#5,E5,A5 every 0.27 ring 0.9 soft | vol -3 => lowpass 4600 | room 35
wand-comes      = tone 0.3 190>90 | ring 0.003 0.3 | vol -5 + note french-horn D4+F#4+A4 ring 0.5 + note french-horn D4+F#4+A4 ring 0.3 @ 0.32 + note french-horn F#4+A4+D5 ring 1.3 @ 0.5 + note glockenspiel D6,F#6,A6,D7,A6,D7 every 0.09 ring 1 soft @ 0.5 => ring 0.002 2.6 | room 35
wand-goes       = tone 0.6 900>300 triangle | arc 0.4 | wobble 9 40 | lowpass 2200 | vol -6 + note celesta A6,F#6,D6,A5,F#5,D5 every 0.09 ring 0.7 soft => ring 0.001 1.4 | room 25

; Those who live in it.
owl-hoots       = tone 0.2 400>470 | arc 0.4 + tone 0.14 470>430 | arc 0.3 @ 0.27 + tone 0.4 500>410 | arc 0.3 | wobble 7 20 @ 0.46 + note celesta A5,D6 every 0.1 ring 0.6 soft | vol -8 @ 0.5 => lowpass 1700 | room 25
moon-laughs     = tone 0.1 430>520 triangle | arc 0.3 + tone 0.1 470>570 triangle | arc 0.3 @ 0.14 + tone 0.1 510>620 triangle | arc 0.3 @ 0.28 + tone 0.28 620>440 triangle | arc 0.25 | wobble 7 25 @ 0.42 + note music-box D6,F#6 every 0.2 ring 0.8 soft | vol -6 @ 0.2 => lowpass 2600 | room 35
telescope-turns = note wood-low C4,D4,E4,D4,E4,F4 every 0.09 soft | lowpass 2200 | vol -6 + tone 0.5 300>480 triangle | arc 0.5 | lowpass 1200 | vol -10 + note glockenspiel E6,B6 every 0.12 ring 0.8 soft | vol -2 @ 0.6 => ring 0.001 1.5 | room 20
