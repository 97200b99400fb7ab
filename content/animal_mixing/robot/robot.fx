; The robot's voice.
robot-beep    = tone 0.16 523 square | ring 0.006 0.3 | lowpass 1600
robot-giggle  = tone 0.09 700>900 triangle | arc 0.3 + tone 0.09 640>840 triangle | arc 0.3 @ 0.11 + tone 0.09 760>980 triangle | arc 0.3 @ 0.22 + tone 0.16 680>1100 triangle | arc 0.3 @ 0.33 => lowpass 2800
robot-wake    = tone 0.5 130>520 triangle | arc 0.7 | vol -5 + note square-lead C5,E5,G5 every 0.16 ring 0.13 @ 0.4 + note square-lead C6 ring 0.35 @ 0.88 => lowpass 2600 | room 15
robot-whee    = tone 0.8 330>1100 triangle | arc 0.5 | wobble 9 90 | lowpass 2600
robot-boogie  = note square-lead G4,C5,G4,E5,C5,G5 every 0.125 ring 0.1 => lowpass 2400

; What it wears.
robot-whirr   = tone 0.7 180>420 sawtooth | arc 0.4 | tremolo 24 90 | lowpass 1400
robot-flutter = wind 0.7 600>1300 500 | arc 0.4 | tremolo 11 95
robot-squeak  = tone 0.12 900>1400 | arc 0.4 + tone 0.16 1100>1650 | arc 0.4 | wobble 30 40 @ 0.14

; The workshop.
robot-ratchet = note wood-high C4,D4,C4,D4,C4,D4,C4,D4 every 0.085 soft => lowpass 3000
robot-tick    = note wood-block G5,C5,G5,C5 every 0.22 => lowpass 3200
