/*
 * Describes a drawer that slides out, offers a toy or some food and slides back, and leaves the
 * running of these three steps to SlidingDispenser.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A cupboard whose drawer is longer than the cupboard is wide.</summary>
internal static class MagicDrawer
{
    /// <summary>
    /// Shared by the three clips and by the way given to the dispenser, so that drawer and thing
    /// travel equally far.
    /// </summary>
    private const float Way = -1.8f;

    /// <summary>
    /// The drawer moves linearly over the dispenser's whole time.
    /// </summary>
    private static readonly Clip _slides = new("slides", SlidingDispenser.Seconds,
        Move("drawer", new Key(0, 0, 0, Interpolation.Linear), new Key(SlidingDispenser.Seconds, Way, 0, Interpolation.Linear)),
        Scale("door", (0, 1, 1), (0.2f, 0.2f, 1), (0.55f, 0.2f, 1), (0.7f, 1, 1)),
        Stretch(Whole, (0, 1), (0.1f, 0.96f), (0.3f, 1.03f), (0.5f, 1)));

    private static readonly Clip _offers = new("offers", 1, Move("drawer", (0, Way, 0)));

    /// <summary>
    /// Starts at Way, where the offer held the drawer.
    /// </summary>
    private static readonly Clip _returns = new("returns", 0.4f, Move("drawer", (0, Way, 0), (0.35f, 0, 0)));

    private static readonly AnimatorMachine _machine = SlidingDispenser.Machine(_slides, _offers, _returns);

    public static SceneObject Make() => SlidingDispenser.Make("magic-drawer", _machine, from: (0, -0.15f), way: (Way, 0),
        "drawer-slide", "knock", [.. LooseThings.Toys, .. LooseThings.Food]);
}
