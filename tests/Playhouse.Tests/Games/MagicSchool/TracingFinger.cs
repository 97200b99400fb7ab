using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Where a hasty finger goes that traces a shape of the wands. Places are in pixels.</summary>
internal static class TracingFinger
{
    /// <summary>How far it strays to both sides.</summary>
    public const float Wobble = 40;

    private const float PixelsPerUnit = 90;
    private const float PixelsPerFrame = 1500 * HostClock.SteadyFrame;

    public static Vector2 PlaceAt(CurvedPath path, float share, float aside = 0)
    {
        var place = ScreenAt(path, share);
        return place + (ScreenAt(path, share + 0.002f) - place).Normalized.Perpendicular * aside;
    }

    /// <summary>One place for each frame.</summary>
    /// <param name="share">Of the whole path, and below 0 against its direction.</param>
    public static Vector2[] Trace(CurvedPath path, float start, float share, float wobble = Wobble)
    {
        var steps = (int)MathF.Ceiling(path.Length * MathF.Abs(share) * PixelsPerUnit / PixelsPerFrame);
        return [.. Enumerable.Range(0, steps + 1)
            .Select(step => PlaceAt(path, start + share * step / steps, aside: wobble * MathF.Sin(step * 0.4f)))];
    }

    private static Vector2 ScreenAt(CurvedPath path, float share) => Camera.Main!.ToScreen(path.At(share, PathEnd.Loop));
}
