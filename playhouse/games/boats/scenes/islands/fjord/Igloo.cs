/*
 * Gives a sliding dispenser the look of an igloo with a sledge and a door flap. Its three clips
 * must join without a jump: the first ends with the sledge at Way and the flap narrowed, the
 * second holds that pose in a loop, and the third starts from it and leads back to rest.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>An igloo out of whose door a sled brings toys.</summary>
internal static class Igloo
{
    /// <summary>
    /// Clips and dispenser both take this distance, so that the drawn sledge stops where the
    /// dispenser reckons with it.
    /// </summary>
    private const float Way = -2;

    /// <summary>What is seen of the door's width when it stands open, and how far to its side.</summary>
    private const float DoorOpen = 0.14f;
    private const float DoorSide = 0.36f;

    /// <summary>
    /// The sledge keeps a steady pace through all of the dispenser's seconds, while the flap is out
    /// of its way after 0.15.
    /// </summary>
    private static readonly Clip _slides = new("slides", SlidingDispenser.Seconds,
        Move("sledge", new Key(0, 0, 0, Interpolation.Linear), new Key(SlidingDispenser.Seconds, Way, 0, Interpolation.Linear)),
        Scale("flap", (0, 1, 1), (0.15f, DoorOpen, 1)),
        Move("flap", (0, 0, 0), (0.15f, DoorSide, 0)));

    /// <summary>
    /// The flap breathes between 0.14 and 0.21 of its width while the toy waits.
    /// </summary>
    private static readonly Clip _offers = new("offers", 3,
        Move("sledge", (0, Way, 0)),
        Scale("flap", ToAndFro(3, 1, (DoorOpen, 1), (DoorOpen * 1.5f, 1))),
        Move("flap", (0, DoorSide, 0)))
    { Loops = true };

    /// <summary>
    /// The flap holds until 0.28 seconds, when the sledge is nearly home, and only then shuts;
    /// sooner, it would close over the sledge.
    /// </summary>
    private static readonly Clip _returns = new("returns", 0.4f,
        Move("sledge", (0, Way, 0), (0.3f, 0, 0)),
        Scale("flap", (0, DoorOpen, 1), (0.28f, DoorOpen, 1), (0.4f, 1, 1)),
        Move("flap", (0, DoorSide, 0), (0.28f, DoorSide, 0), (0.4f, 0, 0)));

    private static readonly AnimatorMachine _machine = SlidingDispenser.Machine(_slides, _offers, _returns);

    public static SceneObject Make() =>
        SlidingDispenser.Make("sledge-slide", _machine, from: (0, -0.15f), way: (Way, 0), "igloo-sledge", "knock", LooseThings.Toys);
}
