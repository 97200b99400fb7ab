; The voices of the meadow of blocks.

croak-short = tone 0.17 170>215 sawtooth | arc 0.5 | tremolo 40 95 => equalizer 900 2q 11 | lowpass 1900
croak-long  = tone 0.15 150>185 sawtooth | arc 0.5 | tremolo 40 95 + tone 0.24 225>300 sawtooth | arc 0.35 | tremolo 52 95 @ 0.18 => equalizer 850 2q 11 | lowpass 1900
