namespace Playhouse.Games.ColoringByTask;

internal static class ZoneValues
{
    /// <summary>Color of all values, on zones and on paints.</summary>
    public static Color Ink { get; } = Color.Parse("#3b2a33");

    /// <summary>Largest font size, in pixels.</summary>
    private const float Largest = 100;

    /// <summary>Height of digits and capital letters at a font size of 1.</summary>
    private const float Height = 0.72f;

    /// <summary>Writes a zone's value as large as the ellipse allows that fills the label's rectangle.</summary>
    public static void FitValue(this IColoringZone zone)
    {
        var label = zone.ZoneExerciseText;
        label.FontSize = Largest;
        var room = label.Rect.Size;
        var reach = new Vector2(label.PreferredWidth / room.X, Height * Largest / room.Y).Length;
        label.FontSize = Largest / MathF.Max(1, reach);
    }
}
