namespace Playhouse.Shell;

/// <summary>One phrase.</summary>
/// <param name="ClipsReferences">Its alternatives by their content names: "praise-hooray", "animal_mixing/say-sizes".</param>
public sealed record SpeechClipData(SpeechType SpeechType, string[] ClipsReferences)
{
    public static implicit operator SpeechClipData((SpeechType Type, string[] Clips) phrase) => new(phrase.Type, phrase.Clips);
}
