namespace Playhouse.Shell;

/// <summary>Builds the <see cref="Narrator"/>, with the lines that all games share.</summary>
public static class NarratorFactory
{
    private static (SpeechType Type, string[] Clips)[] SharedLines =>
    [
        (SpeechType.Praise, ["praise-well-done", "praise-great", "praise-clever"]),
        (SpeechType.Touch, ["again-almost"]),
        (SpeechType.Ending, ["praise-hooray"]),
        (SpeechType.Replay, ["say-again"]),
    ];

    /// <param name="key">How often a line was heard is stored under it.</param>
    /// <param name="lines">The game's own, which go before the shared ones of the same type.</param>
    public static Narrator AddNarrator(this SceneObject root, string key, params (SpeechType Type, string[] Clips)[] lines) =>
        root.Add(new Narrator { _speech = SpeechData.Of(key, [.. lines, .. SharedLines]) });
}
