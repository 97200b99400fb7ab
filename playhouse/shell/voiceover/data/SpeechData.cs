namespace Playhouse.Shell;

/// <summary>All that a game or a picture has to say. Among the <see cref="Configurations"/>, its name is its key.</summary>
public sealed class SpeechData(string key, params SpeechLocalizableData[] languages) : Configuration
{
    /// <summary>Its play counts are stored under it.</summary>
    public string Key => key;

    public IReadOnlyList<SpeechLocalizableData> SpeechLocalizableData => languages;

    /// <summary>Serves every language: <c>English("garden", (SpeechType.Praise, ["praise-hooray", "praise-great"]))</c>.</summary>
    public static SpeechData English(string key, params (SpeechType Type, string[] Clips)[] phrases) =>
        new(key, new SpeechLocalizableData(SpeechDataLocaleType.en, [.. phrases]));
}
