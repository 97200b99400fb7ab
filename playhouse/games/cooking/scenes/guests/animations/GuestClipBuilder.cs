using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>
/// What the movements of all guests are written with. They are named like the states that play them. Angles are degrees to the left, ways
/// are shares of a guest's height, and a guest is seen from its hips up.
/// </summary>
internal static class GuestClipBuilder
{
    public static Clip Act(string state, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(state, length, lines) { ForFigures = true };

    public static Clip Loop(string state, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(state, length, lines) { ForFigures = true, Loops = true };

    /// <summary>Mirrors a part several times, at equal distances.</summary>
    public static ClipItem Flip(string part, float from, float to, int times)
    {
        var keys = new Key[times + 1];
        for (var i = 0; i < times; i++)
            keys[i] = new(from + (to - from) * i / times, i % 2 == 0 ? 1 : -1, 1, Interpolation.Stepped);
        keys[times] = (to, 1, 1);
        return Scale(part, keys);
    }

    /// <summary>Keys for one turn about the vertical axis. They skip the moment in which a flat drawing would vanish.</summary>
    public static Key[] Pirouette(float from, float to, float height)
    {
        var (quarter, narrow) = ((to - from) / 4, 0.5f);
        return
        [
            (from, 1, height),
            new(from + quarter * 0.9f, narrow, height, Interpolation.Stepped), (from + quarter, -narrow, height),
            (from + quarter * 2, -1, height),
            new(from + quarter * 2.9f, -narrow, height, Interpolation.Stepped), (from + quarter * 3, narrow, height),
            (to, 1, height),
        ];
    }
}
