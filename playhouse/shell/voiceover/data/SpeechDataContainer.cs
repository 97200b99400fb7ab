namespace Playhouse.Shell;

/// <summary>Holds the speech that players and invokers work with.</summary>
public sealed class SpeechDataContainer : Component
{
    internal SpeechData? speechData;

    /// <summary>When set, its phrases are taken whatever the app's language.</summary>
    internal SpeechLocalizableData? _currentSpeechData;

    /// <summary>Empty without a speech.</summary>
    public string CurrentSpeechDataKey => speechData?.Key ?? "";

    public SpeechLocalizableData? CurrentLocalizableData => _currentSpeechData ?? GetCurrentDataByLocale();

    /// <summary>The phrases in the app's language, else in English.</summary>
    public SpeechLocalizableData? GetCurrentDataByLocale()
    {
        var languages = speechData?.SpeechLocalizableData ?? [];
        return languages.FirstOrDefault(static l => l.SpeechDataLocaleType.ToString() == Languages.Code)
            ?? languages.LastOrDefault(static l => l.SpeechDataLocaleType == SpeechDataLocaleType.en);
    }

    public void SetCurrentSpeechData(SpeechData? data) => speechData = data;
}
