using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The voice that guides through a scene, ready-made.</summary>
public static class VoiceOver
{
    /// <summary>Seconds. The next line often follows a cancel at once, and its first word must be understood.</summary>
    private const float CancelFade = 0.15f;

    /// <summary>
    /// One object with a <see cref="SingleSpeechPlayer"/>, which says the game's name unless it is asked for another type, and a
    /// <see cref="CancelSpeechSignalDispatcher"/>. The music steps back while it speaks. The scene adds its triggers.
    /// </summary>
    public static SceneObject Make(SpeechData? data = null)
    {
        var source = new SoundSource();
        var sounds = new SoundsPlayer();
        var fader = new SoundVolumeFader { _audioSource = source };
        var container = new SpeechDataContainer { speechData = data };
        return new SceneObject("VoiceOver", source, sounds, fader, container,
            new VoiceOverSpeechSpeaker { _soundPlayer = sounds },
            new SpeakerVolumeFader { _soundVolumeFader = fader, _defaultDuration = CancelFade },
            new SingleSpeechPlayer { _speechDataContainer = container, _defaultSpeechType = SpeechType.MiniGameName },
            new CancelSpeechSignalDispatcher(),
            new MusicDucker());
    }
}
