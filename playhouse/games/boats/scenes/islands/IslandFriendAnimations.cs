using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What those who live on the islands do, each in its own body.</summary>
internal static class IslandFriendAnimations
{
    public const string Greets = "wave";
    public const string IsGlad = "cheer";

    /// <summary>Answers to a touch.</summary>
    public static string[] Plays { get; } = ["laugh", "clap", "hop"];

    private const string Eyes = "eye*";

    private static readonly AnimatorMachine _reactions = AnimatorMachine.Reactions("idle", [Greets, IsGlad, .. Plays]);

    /// <summary>They blink whatever else they do.</summary>
    private static readonly Clip _blinks = new("blinks", 6.4f,
        Scale(Eyes, Blinks.At(1.1f, 3.9f, 4.25f)))
    { Loops = true, StaggersStart = true };

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = _reactions.Parameters,
        States = _reactions.States,
        FromAny = _reactions.FromAny,
        Above = [new("Eyes", new MachineState("blinks", _blinks))],
    };
}
