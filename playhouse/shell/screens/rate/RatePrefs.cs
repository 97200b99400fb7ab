namespace Playhouse.Shell;

/// <summary>How often grown-ups were asked for a rating. Each change is saved at once.</summary>
public abstract class RatePrefs
{
    /// <summary>How many games were entered, in all runs together.</summary>
    public static int GameEnterCount { get => Store.Get("mini_game_enter_count", 0); set => Store.Save("mini_game_enter_count", value); }

    /// <summary>How many popups may still be shown. Certain sessions earn one.</summary>
    public static int ShowQueue { get => Store.Get("show_queue", 0); set => Store.Save("show_queue", value); }

    public static bool IsStarDiscarded { get => Store.Get("is_star_discarded", false); set => Store.Save("is_star_discarded", value); }

    public static bool IsStarShown { get => Store.Get("is_star_shown", false); set => Store.Save("is_star_shown", value); }

    public static bool IsRateShownFirstTime
    {
        get => Store.Get("is_rate_shown_first_time", false);
        set => Store.Save("is_rate_shown_first_time", value);
    }

    public static bool IsRateShownSecondTime
    {
        get => Store.Get("is_rate_shown_second_time", false);
        set => Store.Save("is_rate_shown_second_time", value);
    }

    public static bool IsRateShownThirdTime
    {
        get => Store.Get("is_rate_shown_third_time", false);
        set => Store.Save("is_rate_shown_third_time", value);
    }

    public static int NativeRateShowCount { get => Store.Get(NativeRateKey, 0); set => Store.Save(NativeRateKey, value); }

    protected static Prefs.Data Store => Prefs.Load("user-prefs-rates");

    private static string NativeRateKey => "native_rate_show_count" + GetPrefsUniquePostfix();

    /// <summary>What the key of <see cref="NativeRateShowCount"/> ends in. A new ending would start that count anew.</summary>
    public static string GetPrefsUniquePostfix() => "";
}
