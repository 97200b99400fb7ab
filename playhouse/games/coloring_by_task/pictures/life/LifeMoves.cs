using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The words that the pictures' lives are written in. Angles are degrees to the left, ways are units.</summary>
internal static class LifeMoves
{
    public static Clip Call(float seconds, params ReadOnlySpan<ClipItem> items) => new("call", seconds, items);

    public static Clip Life(float seconds, params ReadOnlySpan<ClipItem> items) => new("life", seconds, items) { Loops = true };

    /// <summary>The mouth is open from one time to the other, for each of its sounds.</summary>
    public static ClipItem Says(params ReadOnlySpan<(float From, float To)> sounds)
    {
        var keys = new List<(float, string?)>();
        foreach (var (from, to) in sounds)
            keys.AddRange([(from, "open"), (to, null)]);
        return Show("mouth", [.. keys]);
    }

    /// <summary>Hops that begin and end on the ground.</summary>
    public static ClipItem Hops(string part, float height, int count, float at) => Lift(part,
    [
        Key.Corner(at, 0),
        .. Enumerable.Range(0, count).SelectMany(i => (Key[])[(at + HopTime * (i + 0.5f), height), Key.Corner(at + HopTime * (i + 1), 0)]),
    ]);

    public const float HopTime = 0.28f;

    /// <summary>Goes its way, fades and begins anew, like smoke or a drop.</summary>
    /// <param name="share">Of its way that it has behind it at the start. Those that follow each other differ in it.</param>
    public static ClipItem[] Streams(string part, float seconds, int rounds, float share, Vector2 way, float grownTo = 1)
    {
        const int Steps = 12;
        return
        [
            Move(part, Keys(done => way * done)),
            Scale(part, Keys(done => Vector2.One * Calc.Lerp(1, grownTo, done))),
            // Unseen when it goes back.
            Fade(part, Keys(done => Vector2.One * Calc.Clamp01(MathF.Min(6 * done, 4 * (1 - done) - 4f / Steps)))),
        ];

        Key[] Keys(Func<float, Vector2> value) => [.. Enumerable.Range(0, rounds * Steps + 1).Select(step =>
        {
            var (x, y) = value((step / (float)Steps + share) % 1);
            return Key.Linear(seconds * step / (rounds * Steps), x) with { Y = y };
        })];
    }
}
