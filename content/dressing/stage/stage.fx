; The stage. Its footlights sing a scale from left to right.

lamp-1 = note music-box C5 ring 0.9 + note glockenspiel C5 ring 0.5 soft | vol -6 + tone 0.3 262>262 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15
lamp-2 = note music-box D5 ring 0.9 + note glockenspiel D5 ring 0.5 soft | vol -6 + tone 0.3 294>294 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15
lamp-3 = note music-box E5 ring 0.9 + note glockenspiel E5 ring 0.5 soft | vol -6 + tone 0.3 330>330 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15
lamp-4 = note music-box F5 ring 0.9 + note glockenspiel F5 ring 0.5 soft | vol -6 + tone 0.3 349>349 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15
lamp-5 = note music-box G5 ring 0.9 + note glockenspiel G5 ring 0.5 soft | vol -6 + tone 0.3 392>392 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15
lamp-6 = note music-box A5 ring 0.9 + note glockenspiel A5 ring 0.5 soft | vol -6 + tone 0.3 440>440 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15
lamp-7 = note music-box B5 ring 0.9 + note glockenspiel B5 ring 0.5 soft | vol -6 + tone 0.3 494>494 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15
lamp-8 = note music-box C6 ring 0.9 + note glockenspiel C6 ring 0.5 soft | vol -6 + tone 0.3 523>523 | ring 0.006 0.28 | vol -8 => ring 0.001 1.1 | room 15

stage-curtain = wind 0.55 500>1300 700 | arc 0.4 + wind 0.4 1100>600 600 | arc 0.4 | vol -4 @ 0.3 + note bells A6 soft | vol -14 @ 0.2 => lowpass 3200
