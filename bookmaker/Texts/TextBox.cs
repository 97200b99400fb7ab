namespace Bookmaker;

/// <summary>Where and how a text is set.</summary>
/// <param name="Middle">On the page, in units of 100 pixels.</param>
/// <param name="Size">Of the letters, in pixels.</param>
/// <param name="Lines">At most.</param>
internal readonly record struct TextBox(Vector2 Middle, float Width, float Size, Color Color, int Lines)
{
    private const int LinesOnPaper = 4;

    /// <summary>Pixels of its picture for one of the page.</summary>
    public float Sharpness { get; init; } = Typesetter.Sharpness;

    /// <summary>On the paper, which is the lowest quarter of every page and can be shared by several parts of a text.</summary>
    public static TextBox OnPaper(Page page, int part = 0, int parts = 1)
    {
        var (size, lines) = (48, LinesOnPaper / parts);
        var above = ((parts - 1) / 2f - part) * lines * Typesetter.LineHeight * size / 100;
        return new((0, (page.Kind == PageKind.Page3D ? Page.BannerTextY : -4.05f) + above), Width: 14.4f, size, Ink(page), lines);
    }

    public static Color Ink(Page page) => Color.Parse(page.IsNight ? "#fff6e3" : "#5b4048");
}
