using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// What the answers to potions share. Angles are degrees to the left, ways are shares of the raccoon's height.
/// </summary>
internal static class PotionPose
{
    public static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, lines) { ForFigures = true };

    /// <summary>Adds a hidden drawing that moves with a part of the raccoon.</summary>
    /// <param name="at">From where the part turns, in units of the raccoon's drawing.</param>
    public static SceneObject Wear(Figure raccoon, string part, string name, string drawing, Vector3 at)
    {
        var worn = raccoon.Part(part).Add(name, at, new SpriteRenderer { Sprite = Content.Art($"magic_school/{drawing}") });
        worn.Active = false;
        return worn;
    }

    /// <summary>Where it looks, from -1 to 1 each way.</summary>
    public static ClipItem Gaze(params ReadOnlySpan<Key> keys) => Move("pupil*", Times(keys, 0.012f, 0.014f));

    /// <summary>Both ears alike: 0 as drawn, 90 flat to the sides.</summary>
    public static ClipItem[] Ears(params ReadOnlySpan<Key> keys) => [Turn("ear-left", keys), Turn("ear-right", Times(keys, -1, -1))];

    /// <summary>Both arms alike: 0 hangs, 90 points outwards, and below 0 the paws meet before the belly.</summary>
    public static ClipItem[] Arms(params ReadOnlySpan<Key> keys) => [Turn("arm-left", Times(keys, -1, -1)), Turn("arm-right", keys)];

    public static ClipItem Lids(params ReadOnlySpan<(float, string?)> keys) => Show("lids", keys);

    public static ClipItem Mouth(params ReadOnlySpan<(float, string?)> keys) => Show("mouth", keys);

    /// <summary>Leaves the floor at one moment and touches it at another; its body gives way in between.</summary>
    public static ClipItem[] Leap(params ReadOnlySpan<(float From, float To, float Height)> leaps)
    {
        var begin = leaps[0].From;
        List<Key> ways = [(begin - 0.16f, 0)], shapes = [(begin - 0.16f, 1), (begin - 0.05f, 0.88f)];
        foreach (var (from, to, height) in leaps)
        {
            ways.AddRange([Key.Corner(from, 0), ((from + to) / 2, height), Key.Corner(to, 0)]);
            shapes.AddRange([(from + 0.04f, 1.08f), ((from + to) / 2, 1), (to - 0.03f, 1.06f), (to + 0.05f, 0.86f)]);
        }
        shapes.AddRange([(leaps[^1].To + 0.16f, 1.04f), (leaps[^1].To + 0.26f, 1)]);
        return [Lift(Whole, [.. ways]), Stretch(Whole, [.. shapes])];
    }

    private static Key[] Times(ReadOnlySpan<Key> keys, float x, float y)
    {
        var changed = keys.ToArray();
        foreach (ref var key in changed.AsSpan())
            key = key with { X = key.X * x, Y = key.Y * y };
        return changed;
    }
}
