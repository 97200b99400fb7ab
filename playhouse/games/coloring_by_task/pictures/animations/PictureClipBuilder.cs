using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Helpers for the clips of finished pictures. Angles are degrees to the left, ways are units.</summary>
internal static class PictureClipBuilder
{
    public const float HopTime = 0.28f;

    public static Clip Call(float seconds, params ReadOnlySpan<ClipItem> items) => new("call", seconds, items);

    public static Clip Idle(float seconds, params ReadOnlySpan<ClipItem> items) => new("idle", seconds, items) { Loops = true };

    /// <summary>The mouth is open from one time to the other, for each of its sounds.</summary>
    public static ClipItem Says(params ReadOnlySpan<(float From, float To)> sounds)
    {
        var keys = new List<(float, string?)>();
        foreach (var (from, to) in sounds)
            keys.AddRange([(from, "open"), (to, null)]);
        return Show("mouth", [.. keys]);
    }

    /// <summary>The head seems to turn to where its face goes, with the cheeks.</summary>
    public static ClipItem Looks(params ReadOnlySpan<Key> ways) => Move("face*", ways);

    /// <summary>Hops that begin and end on the ground.</summary>
    public static ClipItem Hops(string part, float height, int count, float at) => Lift(part,
    [
        Key.Corner(at, 0),
        .. Enumerable.Range(0, count).SelectMany(i => (Key[])[(at + HopTime * (i + 0.5f), height), Key.Corner(at + HopTime * (i + 1), 0)]),
    ]);

    /// <summary>Goes its way, fades and begins anew, like a drop or a bubble.</summary>
    /// <param name="start">The share of the way that it begins with. Those that follow each other differ in it.</param>
    public static ClipItem[] Streams(string part, float seconds, int rounds, float start, Vector2 way)
    {
        const int Steps = 12;
        return
        [
            Move(part, Keys(share => way * share)),
            // Unseen from the last step on, in which it goes back.
            Fade(part, Keys(share => Vector2.One * Calc.Clamp01(MathF.Min(6 * share, 4 * (1 - share - 1f / Steps))))),
        ];

        Key[] Keys(Func<float, Vector2> valueAt) => [.. Enumerable.Range(0, rounds * Steps + 1).Select(step =>
        {
            var value = valueAt((start + step / (float)Steps) % 1);
            return new Key(seconds * step / (rounds * Steps), value.X, value.Y, Interpolation.Linear);
        })];
    }
}
