"""Who speaks each language.

A voice is a module with RATE, "speak", which returns the sound of a sentence and the second at which each of its
words starts, and "prepare", which raises a kit.Fault where this machine lacks what the voice needs.
"""
import functools

import english
import german
import kit

VOICES = {'en': english, 'de': german}


@functools.cache
def voice_of(language):
    if language not in VOICES:
        raise kit.Fault(f'no voice speaks "{language}"; there are {" and ".join(VOICES)} (tools/lib/voices.py)')
    VOICES[language].prepare()
    return VOICES[language]
