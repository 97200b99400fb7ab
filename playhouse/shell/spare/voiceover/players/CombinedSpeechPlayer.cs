/*
 * Playing means dispatching one signal with the container's key and data, the speaker and the
 * phrases; subclasses pass Play another list.
 */
namespace Playhouse.Shell;

/// <summary>Asks for several phrases, one after the other.</summary>
public class CombinedSpeechPlayer : SpeechPlayer
{
    internal SpeechType[] _speechTypes = [];

    public override void PlaySpeech() => Play(_speechTypes);

    protected void Play(SpeechType[] types) =>
        Signals.Get<PlayCombinedSpeechSignal>()
            .Dispatch(Container.CurrentSpeechDataKey, Container.CurrentLocalizableData, _speakerType, types);
}
