/*
 * Gives a toy shooter the look of a snowman. One clip loops while he waits and the other plays for
 * a shot; the machine joins them, and Make adds the place, the sound and the things to throw. Both
 * clips move the hat through one helper, which gives its front and rear halves the same keys so
 * that they stay together.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A snowman who throws things out of his hat.</summary>
internal static class Snowman
{
    /// <summary>
    /// The hat hops twice between 3 and 3.5 seconds and lies still otherwise, and the eyes close
    /// briefly at about 1.3 and 4, so that the two never fall together.
    /// </summary>
    private static readonly Clip _waits = new("waits", 5,
    [
        Stretch("body", ToAndFro(5, 2, 1, 1.02f)),
        Turn("head", ToAndFro(5, 1, -3, 3)),
        Turn("arm-left", ToAndFro(5, 3, -4, 8)),
        Turn("arm-right", ToAndFro(5, 3, 4, -8)),
        // Something is in there.
        .. Hat((3, 0), (3.12f, 0.16f), (3.26f, 0), (3.38f, 0.12f), (3.5f, 0)),
        Scale("eyes", (1.2f, 1, 1), (1.27f, 1, 0.1f), (1.36f, 1, 1), (3.9f, 1, 1), (3.97f, 1, 0.1f), (4.06f, 1, 1)),
    ])
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// He ducks to 0.84 of his height at 0.12 seconds and is stretched to 1.12 at 0.24. The shot's
    /// 0.16 lies between them, on his way up, and must move along if these keys do.
    /// </summary>
    private static readonly Clip _shoots = new("shoots", 0.95f,
    [
        Stretch(Whole, (0, 1), (0.12f, 0.84f), (0.24f, 1.12f), (0.42f, 0.96f), (0.6f, 1)),
        Turn("arm-left", (0, 0), (0.12f, 20), (0.26f, -50), (0.6f, -40), (0.9f, 0)),
        Turn("arm-right", (0, 0), (0.12f, -20), (0.26f, 50), (0.6f, 40), (0.9f, 0)),
        .. Hat((0, 0), (0.12f, -0.08f), (0.26f, 0.4f), (0.5f, 0), (0.6f, 0.06f), (0.7f, 0)),
        Scale("eyes", (0, 1, 1), (0.1f, 1, 0.15f), (0.22f, 1.15f, 1.15f), (0.9f, 1, 1)),
        Show("mouth", (0.12f, "open"), (0.85f, null)),
        .. ToyShooter.Shot(0.16f),
    ]);

    private static readonly AnimatorMachine _machine = ToyShooter.Machine(_waits, _shoots);

    /// <summary>
    /// Both lists are poured into one, so food and toys can come out of the same hat.
    /// </summary>
    public static SceneObject Make() => ToyShooter.Make("snow-cannon", _machine, mouth: (0, 0.8f), "snowman-pop",
        [.. LooseThings.Food, .. LooseThings.Toys]);

    /// <summary>Its rear half lies behind what comes out.</summary>
    private static ClipItem[] Hat(params ReadOnlySpan<Key> keys) => [Lift("hat", keys), Lift("hat-back", keys)];
}
