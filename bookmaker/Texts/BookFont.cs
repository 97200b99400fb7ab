using SkiaSharp;

namespace Bookmaker;

/// <summary>The font of everything that a book writes.</summary>
internal static class BookFont
{
    public const string Name = "OpenSans-Bold";

    /// <summary>Not for several threads at once.</summary>
    public static FontFace Open() => new(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", Name + ".ttf")));
}
