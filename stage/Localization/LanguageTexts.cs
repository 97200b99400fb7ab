namespace Stage;

/// <summary>All texts of one language by their terms.</summary>
internal sealed class LanguageTexts(string code)
{
    public LanguageInfo Info { get; } = LanguageInfo.Of(code);

    public Dictionary<string, string> Texts { get; } = [];

    /// <summary>Terms that were asked for in vain, so that each is reported once.</summary>
    public HashSet<string> Missing { get; } = [];
}
