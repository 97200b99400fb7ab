using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>What the sailor does as long as there is a reason for it.</summary>
/// <param name="Reason">A parameter of his machine.</param>
/// <param name="Say">What he says as it begins.</param>
internal sealed record Mood(string Name, string Reason, Clip Clip, Action<HeroSound>? Say = null)
{
    /// <summary>The number in "random" that chooses it among moods of the same reason. Null for the last of them.</summary>
    public int? Choice { get; init; }

    /// <summary>Rounds of its clip that are seen, however soon its reason ends.</summary>
    public float AtLeast { get; init; }

    /// <summary>A tap may interrupt it.</summary>
    public bool IsIdle { get; init; }

    /// <summary>Where it leads while its reason lasts.</summary>
    public Transition[] Next { get; init; } = [];

    public Transition Begin => new(Name, Choice is { } choice ? [Reason, $"random == {choice}"] : [Reason]) { Blend = 0.2f };
}
