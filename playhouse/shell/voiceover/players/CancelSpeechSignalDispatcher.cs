namespace Playhouse.Shell;

/// <summary>Silences the speakers of a type.</summary>
public sealed class CancelSpeechSignalDispatcher : Component
{
    internal SpeakerType _speakerType;

    public void Dispatch() => Signals.Get<CancelSpeakerSpeechSignal>().Dispatch(_speakerType);
}
