using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>What an egg does whose dinosaur has no name yet, and how it opens once it has one.</summary>
internal static class EggAnimations
{
    /// <summary>Somebody lifts the lid and looks out.</summary>
    public static Clip Peeps { get; } = new("peeps", 1.5f,
        Turn(Whole, (0, 0), (0.06f, 7), (0.16f, -6), (0.26f, 0)),
        Lift("top", (0.1f, 0), (0.26f, 0.34f), (0.36f, 0.3f), (1, 0.3f), (1.16f, 0)),
        Turn("top", (0.1f, 0), (0.26f, -9), (1, -7), (1.16f, 0)),
        Lift("eyes", (0.14f, 0), (0.3f, 0.2f), (0.96f, 0.2f), (1.1f, 0)),
        Move("eyes", (0.3f, 0, 0.2f), (0.42f, -0.05f, 0.2f), (0.6f, -0.05f, 0.2f), (0.7f, 0.05f, 0.2f), (0.9f, 0.05f, 0.2f), (1.05f, 0, 0)),
        Scale("eyes", (0.48f, 1, 1), (0.54f, 1, 0.1f), (0.6f, 1, 1)),
        Stretch(Whole, (1.14f, 1), (1.22f, 0.93f), (1.36f, 1.02f), (1.5f, 1)));

    public static Clip Rocks { get; } = new("rocks", 1.2f,
        Turn(Whole, (0, 0), (0.12f, 13), (0.32f, -12), (0.52f, 9), (0.72f, -6), (0.92f, 3), (1.1f, 0)),
        Stretch(Whole, (0, 1), (0.08f, 0.95f), (0.2f, 1)));

    public static Clip Hops { get; } = new("hops", 1,
        Lift(Whole, (0.12f, 0), (0.32f, 0.4f), (0.52f, 0), (0.64f, 0.12f), (0.76f, 0)),
        Turn(Whole, (0.12f, 0), (0.32f, -8), (0.52f, 0)),
        Stretch(Whole, (0, 1), (0.12f, 0.85f), (0.22f, 1.1f), (0.5f, 0.86f), (0.64f, 1.04f), (0.78f, 0.95f), (0.95f, 1)));

    /// <summary>Stirs a little, as it does now and then by itself.</summary>
    public static Clip Stirs { get; } = new("stirs", 0.7f, Turn(Whole, (0, 0), (0.12f, 4), (0.28f, -4), (0.44f, 2), (0.6f, 0)));

    /// <summary>It shakes more and more, and its lid jumps, until it flies off.</summary>
    public static Clip Hatches { get; } = new("hatches", HatchSeconds + 0.4f,
        Turn(Whole, (0, 0), (0.12f, 8), (0.26f, -8), (0.4f, 5), (0.52f, 0), (0.8f, 0),
            (0.9f, 11), (1.02f, -11), (1.14f, 9), (1.26f, -9), (1.38f, 0),
            (1.6f, 7), (1.68f, -7), (1.76f, 7), (1.84f, -7), (1.92f, 0)),
        Lift("top", (0.9f, 0), (1, 0.14f), (1.12f, 0), (1.5f, 0), (1.6f, 0.2f), (1.74f, 0.05f),
            (HatchSeconds - 0.1f, 0.1f), (HatchSeconds + 0.25f, 3)),
        Turn("top", (HatchSeconds - 0.1f, 0), (HatchSeconds + 0.25f, -70)),
        Lift("eyes", (1.5f, 0), (1.66f, 0.12f)),
        Stretch(Whole, (1.84f, 1), (HatchSeconds - 0.12f, 0.82f), (HatchSeconds, 1.12f), (HatchSeconds + 0.2f, 1)));

    /// <summary>Seconds from the first stir until the dinosaur is out.</summary>
    public const float HatchSeconds = 2.1f;
}
