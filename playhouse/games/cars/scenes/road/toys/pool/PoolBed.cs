namespace Playhouse.Games.Cars;

/// <summary>
/// The valley that the road needs for a pool. Its heights, as those of all roads, are of the line on which the wheels roll; here they
/// are counted from the deepest point, where the pool has its origin.
/// </summary>
internal static class PoolBed
{
    /// <summary>How far it is from the deepest point to where the road is level again, on both sides.</summary>
    public const float HalfLength = 30;
    public const float Depth = 2.2f;

    /// <summary>The water's level, which covers the lower half of a wheel.</summary>
    public const float Surface = 1.25f;

    /// <summary>Where the water ends behind the lane.</summary>
    public const float FarShore = Surface + 0.5f;

    // Of the bottom, to both sides of the deepest point.
    private const float LevelHalf = 4;

    // Along which the shore is round at both ends.
    private const float Rounding = 2.5f;
    private const int Sections = 40;

    private static readonly Curve _heights = new(Valley(at: 0, top: Depth));

    /// <summary>Half of the water's length.</summary>
    public static float Reach { get; } = Enumerable.Range(0, 300).Select(static i => i * 0.1f).First(static x => _heights.At(x) >= Surface);

    /// <summary>The valley as a part of a <see cref="RoadPiece"/>'s heights.</summary>
    /// <param name="at">Where its deepest point lies on the road.</param>
    /// <param name="top">How high the road is on both sides.</param>
    public static CurveKey[] Valley(float at, float top = 0) =>
        [(at - HalfLength, top), (at - LevelHalf, top - Depth), (at + LevelHalf, top - Depth), (at + HalfLength, top)];

    /// <summary>The water's outline, seen a little from above: level behind the lane, and along its near edge before it.</summary>
    public static Vector2[] Shore()
    {
        var shore = new Vector2[Sections * 2];
        for (var i = 0; i <= Sections; i++)
        {
            // Denser at the round ends.
            var x = -Reach * MathF.Cos(MathF.PI * i / Sections);
            var fromEnd = Calc.Clamp01((Reach - MathF.Abs(x)) / Rounding);
            var round = MathF.Sqrt(fromEnd * (2 - fromEnd));
            shore[i] = (x, Calc.Lerp(Surface, FarShore, round));
            if (i is > 0 and < Sections)
                shore[^i] = (x, Calc.Lerp(Surface, _heights.At(x) + RoadGround.LaneBottom + 0.2f, round));
        }
        return shore;
    }
}
