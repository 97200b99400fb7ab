namespace Playhouse.Core;

/// <summary>What a publisher may change without a new build, in "shipped/settings.txt" beside the program.</summary>
public static class AppSettings
{
    private static readonly PerRun<Dictionary<string, string>> _all = new(Read);

    // Not https: a network that asks for a password first could not answer in its place.
    public static string ConnectivityCheck => Page("http", "connectivity-check", "/generate_204");
    public static string TermsOfUse => Secure("legal-pages", "/terms.html");
    public static string PrivacyPolicy => Secure("legal-pages", "/privacy.html");
    public static string AnalyticsEvents => Secure("analytics-service", "/api/events");
    public static string AnalyticsGroups => Secure("analytics-service", "/api/device_groups");

    /// <summary>Ends with "/", as a version of the interface follows.</summary>
    public static string Server => Secure("server", "/");
    public static string ServerVersion => Get("server-version");
    public static string StoreKey => Get("store-key");
    public static string StoreVersion => Get("store-version");
    public static string ClientCertificate => Get("client-certificate");
    public static string ClientCertificatePassword => Get("client-certificate-password");
    public static string Promotions => Secure("promotions");
    public static string CurrencyRates => Get("currency-rates");
    public static string StorePage => Secure("store-page");
    public static string ContactMail => Get("contact-mail");
    public static string TimeServer => Get("time-server");
    public static string CompanyPage => Secure("company-page");
    public static string LevelServer => Secure("level-server", "");
    public static bool IsForDevelopers => Get("developer") == "yes";
    public static string AutoSavePassword => Get("auto-save-password");
    public static string AutoSaveSalt => Get("auto-save-salt");

    /// <param name="set">Such as "colors"; "" without a server.</param>
    public static string LevelFile(string set) => Secure("level-server", $"/shapes/{set}.xml");

    /// <summary>For this run only.</summary>
    internal static void Set(string name, string value) => _all.Value[name] = value;

    /// <summary>What is neither an https address nor one of a server on this device counts as empty, and the log says so once.</summary>
    /// <param name="page">On the site that the setting names. Null when the setting is the whole address.</param>
    private static string Secure(string setting, string? page = null)
    {
        var address = page == null ? Get(setting) : Page("https", setting, page);
        if (address == "" || TrustedLocations.IsSecure(address) || TrustedLocations.IsOnThisDevice(address))
            return address;
        Set(setting, "");
        Log.Warn($"\"{setting}\" in settings.txt counts as empty, since {address} is no https address");
        return "";
    }

    /// <param name="scheme">For a site that is named without one.</param>
    private static string Page(string scheme, string setting, string path) => Get(setting).TrimEnd('/') switch
    {
        "" => "",
        var site when site.Contains("://") => site + path,
        var site => $"{scheme}://{site}{path}",
    };

    private static string Get(string name) => _all.Value.GetValueOrDefault(name, "");

    private static Dictionary<string, string> Read()
    {
        var settings = new Dictionary<string, string>();
        TextTable.Read(ShippedFile.ReadText(Path.Combine(Folders.Shipped, "settings.txt")) ?? "", settings);
        return settings;
    }
}
