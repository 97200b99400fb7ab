using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>What leads from one of the jumper's moves to the next.</summary>
internal static class JumperStateMachine
{
    private const string Stands = "Stands";
    private const string Squashes = "Squashes";
    private const string Falls = "Falls";
    private const string Braces = "Braces";

    /// <summary>The poses of a jumper who is held: in the air, and in four steps down into the cloth.</summary>
    private const int Pulls = 5;

    /// <summary>He jumps once a second, and the trampoline is heard each time: so he calls only once in so many jumps.</summary>
    private const int JumpsPerCall = 3;

    /// <summary>Each is for a power from its own up to that of the next.</summary>
    private static readonly (string Name, int From, Clip Clip, Action<HeroSound> Say)[] _jumps =
    [
        ("Hops", 0, JumperAnimations.Hops, static voice => voice.PlayRandomJump()),
        ("Spreads", 4, JumperAnimations.Spreads, static voice => voice.PlayRandomJoy()),
        ("Somersaults", 8, JumperAnimations.Somersaults, static voice => voice.PlayRandomLaught()),
    ];

    private static readonly Transition _lands = new(Squashes, "!IsFalling", "!IsJumping", "!IsDragging") { Blend = 0.04f };

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            Parameter.Int("JumpPower"), Parameter.Int("DragPower"), Parameter.Trigger("Landing"),
            Parameter.Bool("IsJumping"), Parameter.Bool("IsFalling"), Parameter.Bool("IsDragging"),
        ],
        FromAny =
        [
            .. Enumerable.Range(0, Pulls).Select(power => new Transition(NameOf(power), "IsDragging", $"DragPower == {power}")),
            .. _jumps.Select((jump, i) => new Transition(jump.Name, "IsJumping",
                new Condition("JumpPower", Comparison.Greater, jump.From - 1),
                new Condition("JumpPower", Comparison.Less, i + 1 < _jumps.Length ? _jumps[i + 1].From : int.MaxValue)) { Blend = 0.05f }),
        ],
        States =
        [
            new(Stands, JumperAnimations.Stands) { Transitions = [new(Falls, "IsFalling")] },
            new(Squashes, JumperAnimations.Squashes) { Transitions = [new(Stands)] },
            .. _jumps.Select(static jump => new MachineState(jump.Name, jump.Clip)
            {
                Behaviours = [new HeroSoundOnEnter(voice => SayNowAndThen(voice, jump.Say))],
                // A somersault is finished first.
                Transitions = [new(Falls, "IsFalling") { ExitTime = jump.Clip == JumperAnimations.Somersaults ? 1 : 0 }, _lands],
            }),
            new(Falls, JumperAnimations.Falls) { Transitions = [new(Braces, "Landing"), _lands] },
            new(Braces, JumperAnimations.Braces) { Transitions = [_lands] },
            .. Enumerable.Range(0, Pulls).Select(static power => new MachineState(NameOf(power), JumperAnimations.Held(power))
            {
                Transitions = [new(Falls, "IsFalling"), _lands],
            }),
        ],
    };

    private static void SayNowAndThen(HeroSound voice, Action<HeroSound> what)
    {
        if (Chance.Range(0, JumpsPerCall) == 0)
            what(voice);
    }

    private static string NameOf(int power) => $"Pulled-{power}";
}
