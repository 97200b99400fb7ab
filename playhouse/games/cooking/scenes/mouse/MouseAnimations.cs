using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>How the mouse gets out of its hatch and in again, in units of the drawing.</summary>
internal static class MouseAnimations
{
    /// <summary>Local y at which the mouse can't be seen.</summary>
    private const float Inside = -1.5f;

    /// <summary>The lid rattles now and then while the mouse is inside.</summary>
    public static Clip Home { get; } = new("home", 7,
        Lift("mouse", (0, Inside)),
        Turn("hatch", (4, 0), (4.1f, -9), (4.2f, 0), (4.3f, -6), (4.4f, 0), (5.2f, 0), (5.3f, -7), (5.42f, 0)))
    { Loops = true };

    /// <summary>Lifts the lid, and looks to both sides.</summary>
    public static Clip Peeks { get; } = new("peeks", 1,
        Lift("mouse", (0, Inside), (0.18f, -0.52f), (0.28f, -0.6f), (1, -0.6f)),
        Turn("hatch", (0, 0), (0.16f, -58), (0.28f, -50), (0.5f, -51), (0.62f, -48), (0.8f, -50), (1, -50)),
        Turn("mouse", (0.28f, 0), (0.4f, 6), (0.58f, 6), (0.7f, -6), (0.9f, -6), (1, 0)),
        Turn("ears", (0.2f, 0), (0.44f, -5), (0.6f, -5), (0.76f, 5), (1, 0)),
        Show("lids", (0.6f, "shut"), (0.68f, null)),
        Show("mouth", (0, "oh")),
        Sounds(0, "mouse-hatch"));

    /// <summary>Off flies the lid, up flies the mouse, and it lands on the closed hatch: that is its stage.</summary>
    public static Clip ClimbsOut { get; } = new("climbs-out", 0.9f,
    [
        Lift("mouse", (0, -0.6f), (0.12f, -0.85f), Key.Corner(0.2f, -0.5f), (0.4f, 0.62f), Key.Corner(0.6f, 0), (0.9f, 0)),
        Stretch("mouse", (0, 1), (0.12f, 0.86f), (0.24f, 1.18f), (0.4f, 1), (0.56f, 1.12f), (0.66f, 0.78f), (0.78f, 1.06f), (0.9f, 1)),
        Turn("hatch", (0, -50), (0.12f, -44), (0.26f, -128), (0.36f, -130), (0.5f, 0), (0.56f, -5), (0.62f, 0)),
        .. Arms((0.12f, 0), (0.3f, 95), (0.56f, 105), (0.7f, 30), (0.9f, 0)),
        .. Follow((0.12f, 0), (0.24f, 1), (0.44f, 0), (0.58f, -1.2f), (0.72f, 0.6f), (0.9f, 0)),
        Show("mouth", (0, "oh"), (0.2f, "open")),
    ]);

    /// <summary>Waves, and hops back in.</summary>
    public static Clip ClimbsIn { get; } = new("climbs-in", 1.3f,
    [
        Turn("arm-right", (0, 0), (0.12f, 105), (0.24f, 95), (0.36f, 105), (0.48f, 95), (0.6f, 95), (0.9f, 105)),
        Turn("arm-left", (0.5f, 0), (0.7f, -95), (0.9f, -105)),
        Turn("head", (0, 0), (0.14f, 8), (0.45f, 5), (0.6f, 0)),
        Lift("mouse", (0, 0), (0.5f, 0), Key.Corner(0.6f, 0), (0.8f, 0.6f), (1.06f, Inside), (1.3f, Inside)),
        Stretch("mouse", (0, 1), (0.42f, 1), (0.56f, 0.8f), (0.66f, 1.15f), (0.8f, 1), (1, 1.15f), (1.1f, 1)),
        Turn("hatch", (0.64f, 0), (0.78f, -125), (1, -125), (1.12f, 0), (1.18f, -7), (1.26f, 0)),
        .. Follow((0.5f, 0), (0.68f, 1), (0.86f, -1), (1.06f, -1)),
        Show("lids", (0.06f, "happy"), (0.5f, null)),
        Show("mouth", (0, "open")),
        Sounds(1.08f, "mouse-hatch"),
    ]);

    /// <summary>Turns both arms alike: 0 hangs, 90 points outwards.</summary>
    public static ClipItem[] Arms(params ReadOnlySpan<Key> keys) =>
        [Turn("arm-left", Times(keys, -1)), Turn("arm-right", keys)];

    public static ClipItem Sounds(float time, string name) => Call<CounterMouse>(time, mouse => mouse.Sound(name));

    /// <summary>Lets ears, hat and tail follow late: 1 is after a start upwards, -1 after a stop.</summary>
    private static ClipItem[] Follow(params ReadOnlySpan<Key> swing) =>
    [
        Turn("ear-left", Times(swing, 18, later: 0.04f)), Turn("ear-right", Times(swing, -18, later: 0.04f)),
        Lift("hat", Times(swing, -0.08f, later: 0.04f)), Turn("tail", Times(swing, -30, later: 0.07f)),
    ];
}
