; Three bites, once the treat is at the mouth, and a small gulp.
picnic-munch = wind 0.11 2200>1100 1400 | ring 0.004 0.12 @ 0.25 + wind 0.1 1900>900 1200 | ring 0.004 0.11 @ 0.65 + wind 0.1 2100>1000 1200 | ring 0.004 0.11 | vol -2 @ 1.05 + note wood-low C4,D4,C4 every 0.4 soft | vol -8 @ 0.25 + tone 0.14 260>520 | ring 0.02 0.14 | vol -6 @ 1.5 => lowpass 4000
