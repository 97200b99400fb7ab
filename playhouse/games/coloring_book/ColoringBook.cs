namespace Playhouse.Games.ColoringBook;

/// <summary>Sheets to color, in chapters. Each is found again as it was left.</summary>
internal static class ColoringBook
{
    public const string Pack = "coloring_book";
}
