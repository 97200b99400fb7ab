namespace Playhouse.Shell;

/// <summary>The phrases of a speech in one language.</summary>
public sealed record SpeechLocalizableData(SpeechDataLocaleType SpeechDataLocaleType, params SpeechClipData[] SpeechClipData);
