namespace Stage;

/// <summary>What is known of a language beside its texts.</summary>
/// <param name="Code">Two letters, as its table is named.</param>
/// <param name="Name">In English.</param>
internal sealed record LanguageFacts(string Code, string Name)
{
    private static readonly LanguageFacts[] _known =
    [
        new("ar", "Arabic"),
        new("cs", "Czech"),
        new("da", "Danish"),
        new("de", "German"),
        new("en", "English"),
        new("es", "Spanish"),
        new("fi", "Finnish"),
        new("fr", "French"),
        new("he", "Hebrew"),
        new("it", "Italian"),
        new("ja", "Japanese"),
        new("ko", "Korean"),
        new("nl", "Dutch"),
        new("no", "Norwegian"),
        new("pl", "Polish"),
        new("pt", "Portuguese"),
        new("ru", "Russian"),
        new("sv", "Swedish"),
        new("tr", "Turkish"),
        new("uk", "Ukrainian"),
        new("zh", "Chinese"),
    ];

    /// <summary>One that is not in the list goes by its code.</summary>
    public static LanguageFacts Of(string code) => Array.Find(_known, l => l.Code == code) ?? new LanguageFacts(code, code);

    public bool IsCalled(string codeOrName) => codeOrName == Code || codeOrName == Name;
}
