namespace Playhouse.Games.Vehicles;

/// <summary>How much of a constellation's figure is seen, and what it does.</summary>
internal sealed record ConstellationLook
{
    /// <summary>Of the figure, while nobody touches it.</summary>
    public float Alpha { get; init; }

    /// <summary>In units, where the figure has a scale of 1.</summary>
    public float LineWidth { get; init; } = 0.045f;

    /// <summary>All the time, in rounds of <see cref="Constellation.RestSeconds"/>.</summary>
    public ClipItem[] Rests { get; init; } = [];

    /// <summary>When it is touched.</summary>
    public ClipItem[] Answers { get; init; } = [];
}
