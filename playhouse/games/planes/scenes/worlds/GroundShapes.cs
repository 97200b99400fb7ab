namespace Playhouse.Games.Planes;

/// <summary>
/// Outlines of what lies flat on the ground. Their origin is in the middle of the far end, and y leads there from the near one.
/// </summary>
internal static class GroundShapes
{
    private const int Corners = 72;

    /// <summary>A round shape, never quite regular, and another one for each <paramref name="seed"/>.</summary>
    public static Vector2[] Round(float width, float length, float seed)
    {
        var outline = new Vector2[Corners];
        for (var i = 0; i < Corners; i++)
        {
            var angle = i * MathF.Tau / Corners;
            var (sine, cosine) = MathF.SinCos(angle);
            var bulge = 1 + 0.07f * MathF.Sin(3 * angle + seed) + 0.05f * MathF.Sin(5 * angle + 2 * seed);
            outline[i] = (cosine * bulge * width / 2, (sine * bulge - 1) * length / 2);
        }
        return outline;
    }

    /// <summary>Rows of a field, which lead away from the viewer.</summary>
    public static Vector2[][] Rows(float width, float length, int count)
    {
        var rows = new Vector2[count][];
        var apart = width / (count - 0.5f);
        for (var i = 0; i < count; i++)
        {
            var left = i * apart - width / 2;
            rows[i] = [(left, -length), (left + apart / 2, -length), (left + apart / 2, 0), (left, 0)];
        }
        return rows;
    }

    /// <summary>A way that winds from the viewer into the distance.</summary>
    /// <param name="shift">From its near end to its far one, along x.</param>
    public static Vector2[] Way(float width, float length, float shift, float seed)
    {
        const int half = Corners / 2;
        var outline = new Vector2[Corners];
        for (var i = 0; i < half; i++)
        {
            var share = i / (half - 1f);
            var middle = shift * (Calc.SmoothStep(share) - 1)
                + 0.08f * length * MathF.Sin(MathF.Tau * share + seed) * share * (1 - share) * 4;
            var y = (share - 1) * length;
            outline[i] = (middle - width / 2, y);
            outline[^(i + 1)] = (middle + width / 2, y);
        }
        return outline;
    }
}
