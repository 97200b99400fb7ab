namespace Playhouse.Books;

public sealed class ChangeLocaleAction : BaseAction
{
    private static readonly PerRun<string?> _locale = new();

    /// <summary>The language that the next page is to have; null for no other.</summary>
    public static string? Locale
    {
        get => _locale.Value;
        set => _locale.Value = value;
    }
}
