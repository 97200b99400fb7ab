namespace Playhouse.Shell;

/// <summary>All that a game or a picture has to say. Among the <see cref="Configurations"/>, its name is its key.</summary>
public sealed class SpeechData(string key, params SpeechLocalizableData[] languages) : Configuration
{
    /// <summary>Its play counts are stored under it.</summary>
    public string Key => key;

    public IReadOnlyList<SpeechLocalizableData> SpeechLocalizableData => languages;

    /// <summary>
    /// The same phrases for every language: <c>Of("garden", (SpeechType.Praise, ["praise-hooray", "praise-great"]))</c>. They are filed
    /// under English, on which all fall back; a name gives the recording in the language that the app speaks when it is said.
    /// </summary>
    public static SpeechData Of(string key, params (SpeechType Type, string[] Clips)[] phrases) =>
        new(key, new SpeechLocalizableData(SpeechDataLocaleType.en, [.. phrases]));
}
