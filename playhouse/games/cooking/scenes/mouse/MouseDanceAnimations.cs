/*
 * Builds the clips that the mouse can dance, with key times written as multiples of one beat. Each
 * dance passes its own movements to Dance, which adds the face and the music and gives the clip
 * the common length. Ears and Kicks produce keys that several parts or beats have in common.
 * Movements return to a resting pose at the end, where whole turns count as rest: the juggled hat
 * stops at 1080 degrees, three full turns.
 */
using static Playhouse.Games.Cooking.MouseAnimations;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>What the mouse dances on the lid of its hatch, to its own music.</summary>
internal static class MouseDanceAnimations
{
    /// <summary>
    /// The speed of all the dances. Key times follow it, but the sound is a recording and must fit
    /// the new beat.
    /// </summary>
    private const float Beat = 0.26f;
    /// <summary>
    /// 8 × 0.26 = 2.08.
    /// </summary>
    private const float Length = 8 * Beat;

    /// <summary>The dances. All have the same length.</summary>
    public static Clip[] All { get; } = [Twirls(), JugglesItsHat(), KicksItsLegs()];

    /// <summary>
    /// A twirl is a flip of the x scale from 1 to -1 and back, as the drawing is flat. There are
    /// two between beats 2 and 4, and one between beats 6 and 7. The tilt is back at 0 half a beat
    /// into each, so that the mouse spins upright.
    /// </summary>
    private static Clip Twirls() => Dance("twirls",
    [
        Lift("mouse", ToAndFro(Length, 8, 0, 0.14f)),
        Scale("mouse", (0, 1, 1), (2 * Beat, 1, 1), (2.5f * Beat, -1, 1.06f), (3 * Beat, 1, 1.06f), (3.5f * Beat, -1, 1.06f),
            (4 * Beat, 1, 1), (6 * Beat, 1, 1), (6.5f * Beat, -1, 1.06f), (7 * Beat, 1, 1), (Length, 1, 1)),
        Turn("mouse", (0, 0), (Beat, 10), (2 * Beat, -10), (2.5f * Beat, 0), (4 * Beat, 0), (5 * Beat, 10), (6 * Beat, -10),
            (6.5f * Beat, 0), (Length, 0)),
        .. Arms((0, 0), (Beat, 85), (2 * Beat, 60), (3 * Beat, 95), (4 * Beat, 95), (5 * Beat, 95), (6 * Beat, 60), (7 * Beat, 105),
            (Length, 0)),
        Turn("tail", ToAndFro(Length, 4, 14, -22)),
        .. Ears(8, 12),
    ]);

    /// <summary>Throws its hat higher and higher, and catches it with its head.</summary>
    private static Clip JugglesItsHat() => Dance("juggles-its-hat",
    [
        Lift("hat", Key.Corner(0, 0), (Beat, 0.4f), Key.Corner(2 * Beat, 0), (3 * Beat, 0.6f), Key.Corner(4 * Beat, 0), (5.5f * Beat, 1.1f),
            Key.Corner(7 * Beat, 0), (Length, 0)),
        Turn("hat", Key.Linear(0, 0), Key.Linear(2 * Beat, 360), Key.Linear(4 * Beat, 0), Key.Linear(7 * Beat, 1080), (Length, 1080)),
        Stretch("mouse", (0, 0.88f), (0.5f * Beat, 1.08f), (1.6f * Beat, 1), (2 * Beat, 0.86f), (2.5f * Beat, 1.08f), (3.6f * Beat, 1),
            (4 * Beat, 0.82f), (4.5f * Beat, 1.12f), (6.6f * Beat, 1.02f), (7 * Beat, 0.82f), (7.5f * Beat, 1.06f), (Length, 1)),
        .. Arms((0, 0), (0.6f * Beat, 105), (1.6f * Beat, 60), (2 * Beat, 20), (2.6f * Beat, 105), (3.6f * Beat, 60), (4 * Beat, 10),
            (4.6f * Beat, 115), (6.6f * Beat, 95), (7 * Beat, 60), (Length, 0)),
        Turn("head", (0, 0), (Beat, 5), (3 * Beat, -5), (5.5f * Beat, 4), (7 * Beat, 0)),
        Turn("tail", ToAndFro(Length, 4, 14, -22)),
        .. Ears(8, 9),
    ]);

    /// <summary>
    /// The legs take turns: left on beats 0, 2, 4 and 6, right on 1, 3, 5 and 7, with opposite
    /// angles so that each flies outwards. Four rounds make a sway of two beats, eight make one of
    /// a single beat.
    /// </summary>
    private static Clip KicksItsLegs() => Dance("kicks-its-legs",
    [
        Lift("mouse", ToAndFro(Length, 8, 0, 0.1f)),
        Turn("mouse", ToAndFro(Length, 4, -9, 9)),
        Turn("leg-left", Kicks(first: 0, angle: -80)), Turn("leg-right", Kicks(first: 1, angle: 80)),
        Turn("head", ToAndFro(Length, 4, 10, -10)),
        .. Arms(ToAndFro(Length, 8, 30, 70)),
        Turn("tail", ToAndFro(Length, 8, 20, -30)),
        .. Ears(8, 14),
    ]);

    /// <summary>
    /// The sound starts twice, at 0 and at beat 4 (1.04), so it has to suit half a dance. Eyes and
    /// mouth are set here, so a dance should not bring lines for them itself.
    /// </summary>
    private static Clip Dance(string name, params ReadOnlySpan<ClipItem> lines) => new(name, Length,
    [
        .. lines,
        Show("lids", (0, "happy"), (4 * Beat, null), (6 * Beat, "happy"), (7.5f * Beat, null)),
        Show("mouth", (0, "open")),
        Sounds(0, "mouse-dance"), Sounds(4 * Beat, "mouse-dance"),
    ]);

    /// <summary>
    /// The right ear gets the negated angle, which mirrors the left one. Eight rounds in eight
    /// beats are one flap a beat.
    /// </summary>
    private static ClipItem[] Ears(int rounds, float angle) =>
        [Turn("ear-left", ToAndFro(Length, rounds, 0, angle)), Turn("ear-right", ToAndFro(Length, rounds, 0, -angle))];

    /// <summary>Every second beat, the leg flies out to its side.</summary>
    private static Key[] Kicks(int first, float angle)
    {
        // Holds the leg at rest until its first kick, which matters for the leg that starts a beat
        // later.
        List<Key> keys = [(0, 0)];
        // The limit must match the eight beats in Length. For first = 1, the first kick has keys
        // at 0.312, 0.39 and 0.494, and the last ends at beat 7.9, just inside the clip. Starting
        // 0.2 into the beat keeps the keys of a kick on beat 0 apart from the resting key at 0.
        for (var beat = first; beat < 8; beat += 2)
            keys.AddRange([((beat + 0.2f) * Beat, 0), ((beat + 0.5f) * Beat, angle), ((beat + 0.9f) * Beat, 0)]);
        return [.. keys];
    }
}
