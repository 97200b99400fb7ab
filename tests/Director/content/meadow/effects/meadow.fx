; The meadow's own voices.

flutter  = wind 0.7 900>1700 700 | arc 0.4 | tremolo 17 85 + tone 0.6 1200>1700 | arc 0.5 | tremolo 17 70 | vol -20
apple    = tone 0.16 360>130 | ring 0.004 0.16 | lowpass 1400 + wind 0.22 900>500 600 | ring 0.01 0.22 | vol -8 @ 0.03
giggle   = tone 0.09 520>640 triangle | arc 0.35 + tone 0.09 560>690 triangle | arc 0.35 @ 0.13 + tone 0.09 600>740 triangle | arc 0.35 @ 0.26 + tone 0.16 660>520 triangle | arc 0.3 @ 0.39 => lowpass 2400 | room 10
flower   = tone 0.5 784 | ring 0.006 0.5 + tone 0.35 1568 | ring 0.004 0.3 | vol -7 + tone 0.08 3136 | ring 0.002 0.08 | vol -16 => lowpass 4500 | room 15
