namespace Playhouse.Games.MagicSchool;

/// <summary>What fireworks open into: places evenly spread along lines, about two units from the middle.</summary>
internal static class FireworkShapes
{
    private const float Radius = 2.3f;

    public static Vector2[] Heart { get; } = Around(30, static turn =>
    {
        var (sin, cos) = MathF.SinCos(turn);
        return (sin * sin * sin, (13 * cos - 5 * MathF.Cos(2 * turn) - 2 * MathF.Cos(3 * turn) - MathF.Cos(4 * turn)) / 16 + 0.1f);
    });

    public static Vector2[] Flower { get; } =
    [
        .. Around(45, static turn =>
        {
            // Five round petals, of which each has its middle on the axis of its fifth.
            var fromAxis = Calc.Repeat(turn + MathF.PI / 5, MathF.Tau / 5) - MathF.PI / 5;
            var (sin, cos) = MathF.SinCos(fromAxis);
            return Spoke(turn, 0.66f * cos + MathF.Sqrt(0.4f * 0.4f - 0.66f * 0.66f * sin * sin));
        }),
        .. Around(7, static turn => Spoke(turn, 0.2f)),
    ];

    public static Vector2[] Star { get; } = Around(30, static turn =>
    {
        // The way round goes from a tip to the next hollow and on.
        var corner = turn / MathF.Tau * 10;
        var before = (int)corner;
        return Calc.Lerp(Corner(before), Corner(before + 1), corner - before);

        static Vector2 Corner(int number) => Spoke(number * MathF.Tau / 10, number % 2 == 0 ? 1.08f : 0.5f);
    });

    public static Vector2[] Smile { get; } =
    [
        .. Around(28, static turn => Spoke(turn, 1)),
        .. Around(4, static turn => Spoke(turn, 0.08f) + (-0.36f, 0.28f)),
        .. Around(4, static turn => Spoke(turn, 0.08f) + (0.36f, 0.28f)),
        .. Around(9, static turn => Spoke(MathF.PI * (0.68f + 0.64f * turn / MathF.Tau), 0.58f)),
    ];

    private static Vector2[] Around(int count, Func<float, Vector2> place) =>
        [.. Enumerable.Range(0, count).Select(i => place(MathF.Tau * i / count) * Radius)];

    /// <summary>Clockwise from the top.</summary>
    private static Vector2 Spoke(float turn, float length)
    {
        var (sin, cos) = MathF.SinCos(turn);
        return new Vector2(sin, cos) * length;
    }
}
