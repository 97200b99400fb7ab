/*
 * Turns a speech type into a signal that only speakers with the same speaker type act on.
 */
namespace Playhouse.Shell;

/// <summary>Asks for one phrase.</summary>
public sealed class SingleSpeechPlayer : SpeechPlayer
{
    internal SpeechType _defaultSpeechType;

    public override void PlaySpeech() => PlaySpeechByType(_defaultSpeechType);

    /// <summary>
    /// Reads the container at each call, so a changed speech or language counts from the next
    /// phrase.
    /// </summary>
    public void PlaySpeechByType(SpeechType type) =>
        Signals.Get<PlaySingleSpeechSignal>()
            .Dispatch(Container.CurrentSpeechDataKey, Container.CurrentLocalizableData, _speakerType, type);
}
