using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>How a guest moves. All guests have the same clips, each at its own pace and weight.</summary>
/// <param name="Pace">Speed of its movements; below 1 it is slower than others.</param>
/// <param name="Start">Seconds to blend into a movement.</param>
/// <param name="Weight">How far its body gives way; 1 for an ordinary guest.</param>
/// <param name="Spring">Height of its jumps; 1 for an ordinary guest.</param>
/// <param name="Ears">How far the ears swing after a movement, in degrees.</param>
/// <param name="Tail">How far the tail swings after a movement, in degrees.</param>
/// <param name="Shoulder">The right one as drawn, in units from the middle of its hips.</param>
/// <param name="Paw">The right one.</param>
/// <param name="Mouth">Height of the mouth, for its paws.</param>
/// <param name="Eyes">Height of the eyes, for its paws.</param>
internal sealed record GuestMotionStyle(
    float Pace, float Start, float Weight, float Spring, float Ears, float Tail,
    Vector2 Shoulder, Vector2 Paw, float Mouth, float Eyes)
{
    private const float ShortestArm = 0.7f;
    private const float LongestArm = 1.6f;

    /// <summary>Angle in degrees from where a paw rests; a paw that is turned farther reaches the guest's own face.</summary>
    private const float FaceAngle = 150;

    public static GuestMotionStyle Of(CafeId guest) => guest switch
    {
        // Sly, and proud of its tail.
        CafeId.Fox => new(Pace: 1, Start: 0.12f, Weight: 0.9f, Spring: 1, Ears: 12, Tail: 26,
            Shoulder: (0.63f, 1.12f), Paw: (1.11f, 0.2f), Mouth: 2.32f, Eyes: 3.02f),
        CafeId.Raccoon => new(Pace: 1.06f, Start: 0.1f, Weight: 1, Spring: 1, Ears: 10, Tail: 16,
            Shoulder: (0.66f, 1.12f), Paw: (1.13f, 0.2f), Mouth: 2.2f, Eyes: 2.84f),
        // Heavy, and slow to start.
        CafeId.Hippo => new(Pace: 0.9f, Start: 0.24f, Weight: 1.7f, Spring: 0.6f, Ears: 24, Tail: 10,
            Shoulder: (0.87f, 1.02f), Paw: (1.29f, 0.22f), Mouth: 2.14f, Eyes: 3.26f),
        _ => new(Pace: 1.12f, Start: 0.08f, Weight: 0.8f, Spring: 1.35f, Ears: 20, Tail: 12,
            Shoulder: (0.57f, 1.08f), Paw: (1.03f, 0.19f), Mouth: 2.18f, Eyes: 2.82f),
    };

    /// <summary>What hangs loosely on it comes later: 1 is after a start upwards, -1 after a stop.</summary>
    public ClipItem[] Follow(params ReadOnlySpan<Key> swing) =>
    [
        Turn("ear-left", Times(swing, Ears, later: 0.06f)),
        Turn("ear-right", Times(swing, -Ears, later: 0.09f)),
        Turn("tail", Times(swing, -Tail, later: 0.12f)),
        Lift("hat", Times(swing, -0.01f, later: 0.05f)),
        Turn("hat", Times(swing, 5, later: 0.08f)),
    ];

    /// <summary>Leaves its seat at one moment and comes down at another, as often as there are leaps.</summary>
    public ClipItem[] Leap(params ReadOnlySpan<(float From, float To, float Height)> leaps)
    {
        var (low, high) = (1 - 0.1f * Weight, 1 + 0.06f * Spring);
        var begin = leaps[0].From;
        List<Key> ways = [(begin - 0.14f, 0)], shapes = [(begin - 0.14f, 1), (begin - 0.05f, low)];
        foreach (var (from, to, height) in leaps)
        {
            ways.AddRange([Key.Corner(from, 0), ((from + to) / 2, height * Spring), Key.Corner(to, 0)]);
            shapes.AddRange([(from + 0.04f, high), ((from + to) / 2, 1), (to - 0.03f, high), (to + 0.05f, low)]);
        }
        shapes.AddRange([(leaps[^1].To + 0.16f, 1.03f), (leaps[^1].To + 0.26f, 1)]);
        return [Lift(Whole, [.. ways]), Stretch(Whole, [.. shapes])];
    }

    /// <summary>
    /// Both paws alike. X is how far out from its middle, y how high above its hips, in units of the drawing; 0, 0 is where they rest.
    /// </summary>
    public ClipItem[] Paws(params ReadOnlySpan<Key> places) => [.. LeftPaw(places), .. RightPaw(places)];

    public ClipItem[] LeftPaw(params ReadOnlySpan<Key> places) => Reach("arm-left", -1, places);

    public ClipItem[] RightPaw(params ReadOnlySpan<Key> places) => Reach("arm-right", 1, places);

    private ClipItem[] Reach(string arm, float side, ReadOnlySpan<Key> places)
    {
        var drawn = Paw - Shoulder;
        var (turns, sizes) = (new Key[places.Length], new Key[places.Length]);
        var angle = 0f;
        for (var i = 0; i < places.Length; i++)
        {
            var (time, x, y, interpolation) = places[i];
            var way = (x, y) == (0, 0) ? drawn : new Vector2(x, y) - Shoulder;
            angle = Turned(angle, Calc.SignedAngle(drawn, way));
            turns[i] = new(time, side * angle, 0, interpolation);
            var size = Calc.Clamp(way.Length / drawn.Length, ShortestArm, LongestArm);
            sizes[i] = new(time, size, size, interpolation);
        }
        return [Turn(arm, turns), Scale(arm, sizes)];
    }

    /// <summary>The shorter way round; but from its rest, a paw gets to the face over the chest, and so it gets back.</summary>
    private static float Turned(float from, float to)
    {
        if (from == 0 && to > FaceAngle)
            return to - 360;
        if (to == 0 && from >= FaceAngle - 360)
            return 0;
        return from + Calc.AngleBetween(from, to);
    }
}
