namespace Bookmaker;

/// <summary>Where and how a text is set.</summary>
/// <param name="Middle">On the page, in units of 100 pixels.</param>
/// <param name="Size">Of the letters, in pixels.</param>
internal readonly record struct TextBox(Vector2 Middle, float Width, float Size, Color Color)
{
    /// <summary>On the paper, which is the lowest quarter of every page.</summary>
    public static TextBox OnPaper(Page page) =>
        new((0, -4.05f), Width: 15.2f, Size: 48, Color.Parse(page.IsNight ? "#fff6e3" : "#5b4048"));
}
