namespace Playhouse.Core;

/// <summary>Small helpers for colors, times and texts.</summary>
public static class Misc
{
    /// <summary>Like "FF8000"; without alpha.</summary>
    public static string ColorToHex(Color32 color) => $"{color.R:X2}{color.G:X2}{color.B:X2}";

    /// <summary>Reads the first six characters.</summary>
    public static Color HexToColor(string hex) => Color.Parse(hex[..Math.Min(hex.Length, 6)]);

    /// <summary>Whole seconds since 1970, by the date's own clock whatever its time zone.</summary>
    public static int UnixTime(DateTime date) => (int)(date - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>Like "3 days".</summary>
    /// <param name="size">Of the number, in pixels; below 1 it is as large as the text.</param>
    public static string GetDaysString(int days, int size)
    {
        var term = days switch { 1 => "days_1", 2 or 3 or 4 => "days_234", _ => "days_4" };
        return Languages.Format(term, size < 1 ? days : $"<size={size}>{days}</size>");
    }

    /// <summary>The device's language in codes of its own; "en" for those that have none.</summary>
    public static string GetSystemLanguage() => ThisDevice.Language switch
    {
        "zh" => "ch",
        "cs" => "cz",
        "ja" => "jp",
        "nl" or "fr" or "de" or "it" or "pl" or "ru" or "es" => ThisDevice.Language,
        _ => "en",
    };

    /// <summary>The major version of Android; 0 on other systems.</summary>
    public static int GetSDKInt() => OperatingSystem.IsAndroid() ? Environment.OSVersion.Version.Major : 0;

    /// <summary>What the system calls itself, without what it adds behind " / ".</summary>
    public static string GetOperationSystemInfo() => BeforeSlash(ThisDevice.SystemText);

    internal static string BeforeSlash(string text) =>
        text.IndexOf(" / ", StringComparison.Ordinal) is > 0 and var end ? text[..end] : text;
}
