namespace Playhouse.Shell;

/// <summary>What only this app keeps in the same store.</summary>
public abstract class RatePrefsQ7 : RatePrefs
{
    public static bool IsInSettingsRateShown
    {
        get => Store.Get("is_in_settings_rate_shown", false);
        set => Store.Save("is_in_settings_rate_shown", value);
    }
}
