namespace Playhouse.Core;

/// <summary>What the attribution service has to remember between runs.</summary>
public static class AppsFlyerPrefs
{
    private const string SentKey = "IsSendAppsFlyerConversionData";

    private static Prefs.Data Store => Prefs.Load("user-apps-flyer");

    public static bool IsSendAppsFlyerConversionData
    {
        get => Store.Get(SentKey, false);
        set => Store.Save(SentKey, value);
    }
}
