; The sign of an island whose game is still to come: a friendly little question.
soon = note marimba E4,G4,A4 every 0.14 ring 0.7 soft | lowpass 2600 + tone 0.08 320>700 triangle | ring 0.004 0.08 | lowpass 1800 | vol -10 => room 20
