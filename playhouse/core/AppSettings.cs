namespace Playhouse.Core;

/// <summary>What a publisher may change without a new build, in "shipped/settings.txt" beside the program.</summary>
public static class AppSettings
{
    private static readonly PerRun<Dictionary<string, string>> _all = new(Read);

    public static string ConnectivityCheck => Get("connectivity-check");
    public static string LegalPages => Get("legal-pages");
    public static string CurrencyRates => Get("currency-rates");
    public static string ContactMail => Get("contact-mail");
    public static string AutoSavePassword => Get("auto-save-password");
    public static string AutoSaveSalt => Get("auto-save-salt");

    /// <summary>For this run only.</summary>
    internal static void Set(string name, string value) => _all.Value[name] = value;

    private static string Get(string name) => _all.Value.GetValueOrDefault(name, "");

    private static Dictionary<string, string> Read()
    {
        var settings = new Dictionary<string, string>();
        TextTable.Read(SafeFile.ReadText(Path.Combine(Folders.Shipped, "settings.txt")) ?? "", settings);
        return settings;
    }
}
