namespace Playhouse.Shell;

/// <summary>Asks the speakers of a type for one phrase of the speech with this key.</summary>
public sealed class PlaySingleSpeechSignal : ASignal<string, SpeechLocalizableData?, SpeakerType, SpeechType>;
