namespace Stage;

/// <summary>Short swings about the place, size or turn that something has, which it keeps afterwards.</summary>
public static class SwingTweens
{
    /// <summary>Trembles, in the units of its parent.</summary>
    /// <param name="swings">A second.</param>
    /// <param name="randomness">Degrees by which a swing may miss the way back; 0 stays on one line.</param>
    /// <param name="fades">The swings become smaller up to the end.</param>
    public static Tween Shake(
        this Transform transform, Vector3 strength, float seconds, float swings = 10, float randomness = 90, bool fades = true) =>
        Swing(transform, ShakeWays(strength, seconds * swings, randomness, fades), seconds);

    /// <inheritdoc cref="Shake(Transform, Vector3, float, float, float, bool)"/>
    public static Tween Shake(
        this Transform transform, float strength, float seconds, float swings = 10, float randomness = 90, bool fades = true) =>
        transform.Shake(new Vector3(strength, strength), seconds, swings, randomness, fades);

    /// <inheritdoc cref="Shake(Transform, Vector3, float, float, float, bool)"/>
    public static Tween ShakeScale(
        this Transform transform, float strength, float seconds, float swings = 10, float randomness = 90, bool fades = true) =>
        SwingScale(transform, ShakeWays(new Vector3(strength, strength), seconds * swings, randomness, fades), seconds);

    /// <summary>Trembles about its pivot, by this many degrees.</summary>
    /// <inheritdoc cref="Shake(Transform, Vector3, float, float, float, bool)"/>
    public static Tween ShakeTurn(
        this Transform transform, float strength, float seconds, float swings = 10, float randomness = 90, bool fades = true) =>
        SwingTurn(transform, ShakeWays(new Vector3(0, 0, strength), seconds * swings, randomness, fades), seconds);

    /// <summary>Gets a push this far and swings out.</summary>
    /// <param name="swings">A second; at least one is made.</param>
    /// <param name="elasticity">How far it swings to the other side, 0 to 1.</param>
    public static Tween Punch(this Transform transform, Vector3 way, float seconds, float swings = 10, float elasticity = 1) =>
        Swing(transform, PunchWays(way, seconds * swings, elasticity), seconds);

    /// <inheritdoc cref="Punch"/>
    public static Tween PunchScale(this Transform transform, Vector3 way, float seconds, float swings = 10, float elasticity = 1) =>
        SwingScale(transform, PunchWays(way, seconds * swings, elasticity), seconds);

    /// <inheritdoc cref="Punch"/>
    public static Tween PunchTurn(this Transform transform, float degrees, float seconds, float swings = 10, float elasticity = 1) =>
        SwingTurn(transform, PunchWays(new Vector3(0, 0, degrees), seconds * swings, elasticity), seconds);

    private static SwingTween Swing(Transform transform, Vector3[] ways, float seconds) =>
        new(transform, static t => t.LocalPosition, static (t, v) => t.LocalPosition = v, ways, seconds);

    private static SwingTween SwingScale(Transform transform, Vector3[] ways, float seconds) =>
        new(transform, static t => t.Scale, static (t, v) => t.Scale = v, ways, seconds);

    private static SwingTween SwingTurn(Transform transform, Vector3[] ways, float seconds) =>
        new(transform, static t => t.LocalAngles, static (t, v) => t.LocalAngles = v, ways, seconds);

    private static Vector3[] ShakeWays(Vector3 strength, float count, float randomness, bool fades)
    {
        var ways = new Vector3[Count(count)];
        // One that goes only sideways, or only up and down, must not begin across its line.
        var angle = strength.Y == 0 ? 0 : strength.X == 0 ? 90 : Chance.Range(0, 360f);
        for (var i = 0; i < ways.Length; i++)
        {
            var miss = Chance.Range(-randomness, randomness);
            angle += 180 + miss;
            var (sin, cos) = MathF.SinCos(angle * Calc.ToRadians);
            var turn = (i % 2 == 0 ? 1 : -1) * (1 - MathF.Abs(miss) / 180);
            ways[i] = Vector3.Scale(strength, new Vector3(cos, sin, turn)) * (fades ? Left(i, ways.Length) : 1);
        }
        return ways;
    }

    private static Vector3[] PunchWays(Vector3 way, float count, float elasticity)
    {
        var ways = new Vector3[Count(count)];
        for (var i = 0; i < ways.Length; i++)
            ways[i] = way * ((i % 2 == 0 ? 1 : -elasticity) * Left(i, ways.Length));
        return ways;
    }

    private static int Count(float swings) => Math.Max(1, (int)MathF.Round(swings));

    private static float Left(int swing, int count) => 1 - swing / (float)count;
}
