namespace Stage;

/// <summary>A place on the middle of a ribbon.</summary>
/// <param name="Share">Where it lies between start (0) and end (1), for widths and colors.</param>
/// <param name="Way">Units from the start, for the picture.</param>
internal readonly record struct RibbonPoint(Vector3 Place, float Share, float Way)
{
    public static RibbonPoint Between(in RibbonPoint a, in RibbonPoint b, float share) => new(
        a.Place + (b.Place - a.Place) * share,
        Calc.LerpUnclamped(a.Share, b.Share, share),
        Calc.LerpUnclamped(a.Way, b.Way, share));
}
