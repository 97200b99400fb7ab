namespace Playhouse.Shell;

/// <summary>Asks the speakers of a type for phrases of its container's speech.</summary>
public abstract class SpeechPlayer : Component
{
    /// <summary>The speech to take phrases from; by default that of its own object.</summary>
    internal SpeechDataContainer? _speechDataContainer;
    internal SpeakerType _speakerType;

    public SpeechDataContainer Container => _speechDataContainer ??= Get<SpeechDataContainer>()!;

    public abstract void PlaySpeech();

    public void SetCurrentSpeechData(SpeechData? data) => Container.SetCurrentSpeechData(data);
}
