namespace Playhouse.Shell;

/// <summary>A phrase of the speech with this key was heard to its end, or canceled while it sounded.</summary>
public sealed class SpeechCompletedSignal : ASignal<string, SpeechType>;
