namespace Bookmaker;

/// <summary>The lower end of a drawing that stands on the paper.</summary>
internal static class Foot
{
    /// <summary>The height of a foot, in pixels above the drawing's point.</summary>
    private const float Height = 16;

    /// <summary>The ends of the foot on the ground, in units of 100 pixels from the drawing's own point.</summary>
    public static (float Left, float Right) Of(Shape shape)
    {
        var (picture, pivot, _) = shape;
        var ground = Math.Clamp((int)((pivot.Y - Height - picture.Corner.Y) * picture.Scale), 0, picture.Height - 1);
        var columns = Enumerable.Range(0, picture.Width).Where(x =>
        {
            for (var y = ground; y < picture.Height; y++)
                if (picture.Pixels[(y * picture.Width + x) * 4 + 3] >= 128)
                    return true;
            return false;
        }).DefaultIfEmpty().ToArray();
        return (At(columns[0]), At(columns[^1] + 1));

        float At(int column) => (column / picture.Scale + picture.Corner.X - pivot.X) / 100;
    }
}
