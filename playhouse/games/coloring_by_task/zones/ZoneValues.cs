namespace Playhouse.Games.ColoringByTask;

internal static class ZoneValues
{
    /// <summary>In pixels. Even a sum on the smallest zone can be read.</summary>
    private const float Largest = 100;

    /// <summary>Of digits and capital letters, for a font size of 1.</summary>
    private const float Height = 0.72f;

    /// <summary>Of the circle's diameter, so that no letter touches a line.</summary>
    private const float Share = 0.95f;

    /// <summary>Writes a zone's value as large as its clear circle allows, whose diameter is the size of the label's rectangle.</summary>
    public static void FitValue(this IColoringZone zone)
    {
        var label = zone.ZoneExerciseText;
        label.FontSize = Largest;
        var diagonal = new Vector2(label.PreferredWidth, Height * Largest).Length;
        label.FontSize = MathF.Min(Largest, Largest * Share * label.Rect.Size.X / diagonal);
    }
}
