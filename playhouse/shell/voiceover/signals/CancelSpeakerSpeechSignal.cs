namespace Playhouse.Shell;

/// <summary>The speakers of this type drop all that they were asked for so far.</summary>
public sealed class CancelSpeakerSpeechSignal : ASignal<SpeakerType>;
