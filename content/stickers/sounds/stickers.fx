; Pip's stickers

; Three pop in, a sixth of a second apart.
sticker-offer = tone 0.09 340>880 | ring 0.004 0.1 | vol -3 + tone 0.09 400>1040 | ring 0.004 0.1 | vol -3 @ 0.16 + tone 0.1 480>1240 | ring 0.004 0.12 | vol -3 @ 0.32 + note marimba C5,E5,G5 every 0.16 ring 0.8 | vol 3 @ 0.03 => room 15
; Peeled off its paper.
sticker-pick  = wind 0.15 900>2800 900 | arc 0.75 | vol -3 + tone 0.1 420>760 triangle | ring 0.004 0.12 | lowpass 2600 | vol -4 @ 0.11
; A soft smack, and a glint.
sticker-stick = tone 0.09 260>110 | ring 0.002 0.1 | vol -3 + wind 0.07 1400>700 900 | ring 0.002 0.07 | vol -8 + note glockenspiel E6,B6 every 0.07 ring 1.1 | ring 0.001 1.2 | vol 3 @ 0.12 => room 20
; All of them hop, from left to right.
sticker-dance = note marimba C5,E5,G5,C6,E6,G6,E6,C6,G5,C6,E6,G6 every 0.12 ring 0.7 | vol 2 + note glockenspiel C6,G6,C7 every 0.44 ring 1.1 | vol -3 @ 0.2 => room 20
sticker-back  = tone 0.24 660>300 triangle | arc 0.3 | lowpass 2200 + note marimba G4 ring 0.4 | vol 2 @ 0.2
