namespace Bookmaker;

/// <summary>The font of everything that a book writes.</summary>
internal static class BookFont
{
    public const string Name = "OpenSans-Bold";
}
