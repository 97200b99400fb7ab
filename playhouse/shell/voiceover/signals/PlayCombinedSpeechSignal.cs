namespace Playhouse.Shell;

/// <summary>Asks the speakers of a type for phrases of the speech with this key, one after the other.</summary>
public sealed class PlayCombinedSpeechSignal : ASignal<string, SpeechLocalizableData?, SpeakerType, SpeechType[]>;
