using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The cargo ship's movements. <see cref="ShipContainer"/> calls the reactions by their names.</summary>
internal static class CargoShipAnimations
{
    /// <summary>Answers a touch.</summary>
    public const string PerksUp = "PerksUp";

    private static readonly Clip _floats = new("floats", 6,
        Lift("smoke", ToAndFro(6, 2, 0, 0.1f)),
        Scale("smoke", ToAndFro(6, 2, (1, 1), (1.1f, 1.12f))),
        Turn("flag", ToAndFro(6, 5, -6, 7)),
        Show("lids", (0, "open"), (1.2f, "happy"), (1.34f, "open"), (3.7f, "happy"), (3.84f, "open"), (4.05f, "happy"), (4.19f, "open")))
    { Loops = true };

    private static readonly Clip _toots = new("Hello", 1.5f,
        Call(0, static () => Content.Sound("cargo-toot").PlayOnce()),
        Scale("smoke", (0, 1), (0.12f, 1.8f), (0.3f, 1.2f), (0.5f, 2), (1, 1.4f), (1.5f, 1)),
        Lift("smoke", (0, 0), (0.12f, 0.2f), (0.3f, 0.05f), (0.5f, 0.35f), (1.5f, 0)),
        Stretch("bridge", (0, 1), (0.1f, 1.1f), (0.28f, 0.96f), (0.45f, 1.12f), (1, 1.05f), (1.3f, 1)),
        Turn("flag", ToAndFro(1.5f, 5, -14, 16)),
        Scale("mouth*", (0, 1.25f)),
        Show("mouth", (0, "open"), (1.4f, null)));

    private static readonly Clip _laughs = new("Funny", 1.2f,
        Call(0, static () => Content.Sound("cargo-giggle").PlayOnce()),
        Show("lids", (0, "happy"), (1, "open")),
        Stretch("eyes", ToAndFro(1, 4, 1, 1.2f)),
        Turn("bridge", ToAndFro(1, 4, -1.5f, 1.5f)),
        Turn("flag", ToAndFro(1.2f, 6, -10, 12)),
        Scale("mouth*", ToAndFro(1.1f, 4, 1.1f, 1.35f)),
        Show("mouth", (0, "open"), (1.1f, null)));

    private static readonly Clip _isOverjoyed = new("Overjoyed", 2,
        Call(0, static () => Content.Sound("cargo-toot").PlayOnce()),
        Call(0.7f, static () => Content.Sound("cargo-giggle").PlayOnce()),
        // Its blocks don't rock with it: more than this would show.
        Turn(Whole, ToAndFro(1.8f, 4, -0.8f, 0.8f)),
        Lift("bridge", (0, 0), (0.14f, 0.34f), (0.34f, 0), (0.5f, 0.26f), (0.7f, 0), (0.84f, 0.16f), (1, 0)),
        Scale("eyes", (0, 1), (0.1f, 1.25f), (0.6f, 1.2f), (0.75f, 1), (1, 1.15f), (1.25f, 1), (1.5f, 1.15f), (1.75f, 1)),
        Show("lids", (0, "open"), (0.7f, "happy"), (1.8f, "open")),
        Stretch("bridge", ToAndFro(1.8f, 5, 0.94f, 1.12f)),
        Turn("flag", ToAndFro(2, 10, -18, 20)),
        Scale("smoke", (0, 1), (0.12f, 1.9f), (0.4f, 1.2f), (0.6f, 2.1f), (1.1f, 1.4f), (2, 1)),
        Scale("mouth*", ToAndFro(1.9f, 6, 1.25f, 1.6f)),
        Show("mouth", (0, "open"), (1.9f, null)));

    /// <summary>Wants to leave, since its deck is full.</summary>
    private static readonly Clip _asks = new("Asks", 1.5f,
        Call(0, static () => Content.Sound("cargo-toot").PlayOnce()),
        Turn(Whole, ToAndFro(1.2f, 3, -0.8f, 0.8f)),
        Stretch("bridge", (0, 1), (0.1f, 1.1f), (0.28f, 0.96f), (0.45f, 1.12f), (1, 1)),
        Scale("smoke", (0, 1), (0.12f, 1.8f), (0.3f, 1.2f), (0.5f, 2), (1, 1.4f), (1.5f, 1)),
        Turn("flag", ToAndFro(1.5f, 6, -14, 16)),
        Show("mouth", (0, "open"), (1.4f, null)));

    private static readonly Clip _isSad = new("Sad", 1.6f,
        Call(0, static () => Content.Sound("cargo-sad").PlayOnce()),
        Stretch("eyes", (0, 1), (0.2f, 0.8f), (1.3f, 0.8f), (1.6f, 1)),
        Turn("flag", (0, 0), (0.3f, -50), (1.2f, -46), (1.6f, 0)),
        Scale("smoke", (0, 1), (0.25f, 0.4f), (1.2f, 0.4f), (1.6f, 1)),
        Show("mouth", (0, "sad"), (1.5f, null)));

    private static readonly Clip _perksUp = new(PerksUp, 0.5f,
        Stretch("bridge", (0, 1), (0.07f, 0.92f), (0.2f, 1.07f), (0.34f, 0.98f), (0.5f, 1)),
        Scale("eyes", (0, 1), (0.1f, 1.14f), (0.4f, 1.1f), (0.5f, 1)),
        Turn("flag", ToAndFro(0.5f, 2, 0, 16)));

    public static AnimatorMachine Machine { get; } =
        AnimatorMachine.Reactions(StateOf(_floats), [.. new[] { _perksUp, _toots, _laughs, _isSad, _isOverjoyed, _asks }.Select(StateOf)]);

    private static MachineState StateOf(Clip clip) => new(clip.Name, clip);
}
