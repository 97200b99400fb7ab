namespace Playhouse.Games.Vehicles;

/// <summary>How much of a constellation's figure is seen, and what it does.</summary>
internal sealed record ConstellationLook
{
    private AnimatorMachine? _machine;

    /// <summary>How clearly the figure is seen while nobody touches it, from 0 to 1.</summary>
    public float Alpha { get; init; }

    /// <summary>The width of the lines in units, for a figure at a scale of 1.</summary>
    public float LineWidth { get; init; } = 0.045f;

    /// <summary>What it does while nobody touches it, in rounds of <see cref="Constellation.RestSeconds"/>.</summary>
    public ClipItem[] Rests { get; init; } = [];

    /// <summary>What it does when it is touched.</summary>
    public ClipItem[] Reactions { get; init; } = [];

    /// <summary>Made once for all constellations with this look.</summary>
    public AnimatorMachine Machine => _machine ??= Constellation.MakeMachine(this);
}
