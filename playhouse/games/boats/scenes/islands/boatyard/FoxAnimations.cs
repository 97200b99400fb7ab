using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What the boat builder does. His arms stay below his head, which is large.</summary>
internal static class FoxAnimations
{
    private const string Stands = "Stands";
    private const string Sits = "Sits";
    private const string IsOnBoat = "IsOnBoat";
    private const string IsHeld = "IsHeld";

    /// <summary>He blinks whatever else he does.</summary>
    private static readonly Clip _blinks = new("blinks", 5.3f, Scale("eye-*", Blinks.At(0.9f, 3.1f, 3.4f))) { Loops = true };

    private static readonly Clip _stands = Loop("stands", 4,
        Stretch(Whole, ToAndFro(4, 2, 1, 1.018f)),
        Turn("head", (0, 0), (1, -3), (2.2f, 3), (3, 2), (4, 0)),
        Turn("arm-left", ToAndFro(4, 2, 0, -5)), Turn("arm-right", ToAndFro(4, 2, 0, 5)),
        Turn("tail", ToAndFro(4, 3, -5, 9)));

    private static readonly Clip _greets = Act("greets", 1.7f,
    [
        Lift(Whole, Key.Corner(0, 0), (0.14f, 0.05f), Key.Corner(0.28f, 0), (1.7f, 0)),
        Turn("arm-right", (0, 0), (0.16f, 104), (0.38f, 78), (0.6f, 104), (0.82f, 78), (1.04f, 104), (1.3f, 90), (1.7f, 0)),
        Turn("head", (0, 0), (0.3f, 6), (1.2f, 5), (1.6f, 0)),
        Turn("tail", ToAndFro(1.5f, 4, -6, 16)),
        .. Speaks(1.3f, "fox-hello"),
    ]);

    /// <summary>He shows how strong a boat builder is.</summary>
    private static readonly Clip _showsOff = Act("shows-off", 1.9f,
    [
        Turn(Whole, (0, 0), (0.25f, 7), (0.65f, -7), (1.05f, 7), (1.45f, -7), (1.8f, 0)),
        Stretch(Whole, ToAndFro(1.7f, 4, 1, 0.94f)),
        Turn("arm-left", (0, 0), (0.2f, -100), (0.5f, -74), (0.8f, -100), (1.1f, -74), (1.4f, -100), (1.8f, 0)),
        Turn("arm-right", (0, 0), (0.2f, 74), (0.5f, 100), (0.8f, 74), (1.1f, 100), (1.4f, 74), (1.8f, 0)),
        Turn("tail", ToAndFro(1.7f, 4, -12, 20)),
        .. Speaks(1.5f, "fox-laugh"),
    ]);

    private static readonly Clip _isGlad = Act("is-glad", 1.2f,
    [
        Lift(Whole, Key.Corner(0.05f, 0), (0.25f, 0.1f), Key.Corner(0.45f, 0), (0.65f, 0.07f), Key.Corner(0.85f, 0)),
        Stretch(Whole, (0, 1), (0.05f, 0.9f), (0.2f, 1.06f), (0.46f, 0.9f), (0.62f, 1.04f), (0.88f, 0.93f), (1.1f, 1)),
        Turn("arm-left", (0, 0), (0.15f, -98), (0.9f, -90), (1.2f, 0)),
        Turn("arm-right", (0, 0), (0.15f, 98), (0.9f, 90), (1.2f, 0)),
        Turn("tail", ToAndFro(1, 3, -8, 18)),
        .. Speaks(0.9f, "fox-laugh"),
    ]);

    private static readonly Clip _dangles = Loop("dangles", 0.9f,
        Turn("arm-left", ToAndFro(0.9f, 2, -70, -102)), Turn("arm-right", ToAndFro(0.9f, 2, 102, 70)),
        Turn("head", ToAndFro(0.9f, 1, -4, 4)),
        Turn("tail", ToAndFro(0.9f, 2, -14, 22)),
        Stretch(Whole, (0, 1.04f)),
        Show("mouth", (0, "open")));

    private static readonly Clip _jumps = Flight("jumps", HeroDrag.CrouchSeconds, HeroDrag.JumpSeconds);
    private static readonly Clip _lands = Flight("lands", crouch: 0.05f, HeroDrag.DropSeconds);

    private static readonly Clip _sits = Loop("sits", 4,
        Lift("head", ToAndFro(4, 4, 0, 0.01f)),
        Turn("head", ToAndFro(4, 2, -4, 5)),
        Turn("arm-right", (0, 0), (0.2f, 104), (0.45f, 78), (0.7f, 104), (0.95f, 78), (1.2f, 104), (1.6f, 0), (4, 0)),
        Turn("arm-left", (0, 0), (2.2f, 0), (2.4f, -104), (2.7f, -78), (3, -104), (3.5f, 0)),
        Show("mouth", (0, "open"), (1.5f, "smile"), (2.3f, "open"), (3.4f, "smile")));

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            Parameter.Bool(IsOnBoat), Parameter.Bool(IsHeld),
            .. ((string[])["Greet", "Show", "Glad", "Jump", "Land"]).Select(Parameter.Trigger),
        ],
        FromAny = [new("Jump", "Jump"), new("Land", "Land")],
        States =
        [
            new(Stands, _stands)
            {
                Transitions = [new("Held", IsHeld), new("Greet", "Greet"), new("Show", "Show"), new("Glad", "Glad")],
            },
            Once("Greet", _greets), Once("Show", _showsOff), Once("Glad", _isGlad),
            new("Held", _dangles) { Transitions = [new(Stands, $"!{IsHeld}")] },
            new("Jump", _jumps) { Transitions = [new(Sits)] },
            new("Land", _lands) { Transitions = [new(Sits)] },
            new(Sits, _sits) { Transitions = [new("Glad", "Glad"), new(Stands, $"!{IsOnBoat}")] },
        ],
        Above = [new("Eyes", new MachineState("blinks", _blinks))],
    };

    private static MachineState Once(string name, Clip clip) =>
        new(name, clip) { Transitions = [new("Held", IsHeld), new(Sits, IsOnBoat) { ExitTime = 1 }, new(Stands)] };

    private static Clip Flight(string name, float crouch, float seconds)
    {
        var lands = crouch + seconds;
        return Act(name, lands + 0.2f,
            Stretch(Whole,
                (0, 1), (crouch * 0.7f, 0.8f), (crouch, 0.84f), (crouch + 0.12f, 1.12f), (lands - 0.1f, 1.04f), (lands + 0.2f, 1)),
            Turn("arm-left", (0, 0), (crouch * 0.7f, 30), (crouch + 0.12f, -100), (lands, -84), (lands + 0.2f, 0)),
            Turn("arm-right", (0, 0), (crouch * 0.7f, -30), (crouch + 0.12f, 100), (lands, 84), (lands + 0.2f, 0)),
            Turn("tail", (0, 0), (crouch, -14), (crouch + 0.2f, 30), (lands, 8), (lands + 0.2f, 0)),
            Show("mouth", (crouch, "open")),
            Call(crouch, static () => Content.Sound("fox-whee").PlayOnce()));
    }

    private static ClipItem[] Speaks(float seconds, string sound) =>
        [Show("mouth", (0, "open"), (seconds, "smile")), Call(0, () => Content.Sound(sound).PlayOnce())];

    private static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, lines) { ForFigures = true };

    private static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, lines) { ForFigures = true, Loops = true };
}
