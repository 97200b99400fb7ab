using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

/// <summary>A white sheet with the fingers of a test on it.</summary>
internal sealed class Paper
{
    public static readonly Color32 White = new(255, 255, 255);
    public static readonly Color Yellow = Color.Parse("#ffd24a");

    /// <param name="areas">How many upright stripes of equal width the page has.</param>
    public Paper(int width = 400, int height = 300, int areas = 1)
    {
        var map = new byte[width * height];
        for (var i = 0; i < map.Length; i++)
            map[i] = (byte)(i % width * areas / width);
        var paint = new Bitmap(width, height) { IsOpaque = true };
        paint.Fill(White);
        Sheet = new Sheet(paint, new PageAreas(width, height, map));
    }

    public Sheet Sheet { get; }

    public Bitmap Paint => Sheet.Paint;

    public Color32[] Picture => Paint.Pixels.ToArray();

    /// <summary>A yellow disc with a soft edge.</summary>
    public static Bitmap Sticker()
    {
        var sticker = new Bitmap(80, 80);
        for (var y = 0; y < 80; y++)
            for (var x = 0; x < 80; x++)
                sticker[x, y] = Yellow.WithAlpha(Calc.Clamp01(38.5f - Vector2.Distance((x, y), (39.5f, 39.5f))));
        return sticker;
    }

    public static Vector2 Way(float angle) => (MathF.Cos(angle), MathF.Sin(angle));

    /// <summary>The places of a finger that goes round once in twelve frames.</summary>
    public static Vector2[] Circle(Vector2 middle, float radius, float start = 0) =>
        [.. Enumerable.Range(0, 13).Select(i => middle + Way(start + i * MathF.Tau / 12) * radius)];

    /// <summary>One finger from its press to its lift, with a place in each frame, until nothing spreads any more.</summary>
    public void Draw(LineConfig line, params ReadOnlySpan<Vector2> places)
    {
        var stroke = Sheet.Begin(line, places[0]);
        foreach (var place in places[1..])
            stroke.Continue(place, HostClock.SteadyFrame);
        stroke.Lift();
        while (!stroke.IsOver)
            stroke.Continue(places[^1], HostClock.SteadyFrame);
    }
}
