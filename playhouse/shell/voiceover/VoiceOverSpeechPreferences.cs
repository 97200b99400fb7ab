namespace Playhouse.Shell;

/// <summary>What the child has heard already. Each change is saved at once.</summary>
public static class VoiceOverSpeechPreferences
{
    private const int IncrementValue = 1;
    private const string CurrentSpeechKey = "current_speech";

    private static Prefs.Data Store => Prefs.Load(nameof(VoiceOverSpeechPreferences));

    /// <summary>The key of the speech that was chosen last; empty at first.</summary>
    public static string GetCurrentSpeechData() => Store.Get(CurrentSpeechKey, "");

    public static void SetCurrentSpeechData(string dataKey) => Store.Save(CurrentSpeechKey, dataKey);

    public static int GetSpeechPlayCount(string key, SpeechType type) => Store.Get(CountKey(key, type), 0);

    public static void SetSpeechPlayCount(string key, SpeechType type, int value) => Store.Save(CountKey(key, type), value);

    public static void IncrementSpeechPlayCount(string key, SpeechType type) =>
        SetSpeechPlayCount(key, type, GetSpeechPlayCount(key, type) + IncrementValue);

    /// <param name="name">The name of the object that was introduced.</param>
    public static bool GetPlayedIntroductionSpeechState(string name) => Store.Get(IntroductionKey(name), false);

    public static void SetPlayedIntroductionSpeechState(string name, bool value) => Store.Save(IntroductionKey(name), value);

    private static string CountKey(string key, SpeechType type) => $"speech_played{key}{type}";

    private static string IntroductionKey(string name) => $"played_asset_introduction_speech_state{name}";
}
