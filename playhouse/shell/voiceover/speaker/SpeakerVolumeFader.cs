namespace Playhouse.Shell;

/// <summary>Lets a canceled speech die away. Without one it sounds on to its end.</summary>
public sealed class SpeakerVolumeFader : Component
{
    private const float MinValue = 0;

    internal SpeakerType _speakerType;
    internal SoundVolumeFader _soundVolumeFader = null!;
    internal float _defaultDuration = 0.5f;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<CancelSpeakerSpeechSignal>(), FadeOut);

    private void FadeOut(SpeakerType speakerType)
    {
        if (speakerType == _speakerType)
            _soundVolumeFader.FadeAndStop(MinValue, _defaultDuration);
    }
}
