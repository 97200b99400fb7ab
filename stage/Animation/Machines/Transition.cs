namespace Stage;

/// <summary>A way from one state to another, taken when all of its conditions hold.</summary>
public sealed class Transition(NameId to, params Condition[] conditions) : ICopiedByReference
{
    public NameId To { get; } = to;

    public Condition[] Conditions { get; } = conditions;

    /// <summary>
    /// The share of the clip that is played before; above 1 for further rounds. Left out, it is all of the clip for a
    /// transition without conditions, and nothing for others.
    /// </summary>
    public float ExitTime { get; init; } = conditions.Length == 0 ? 1 : 0;

    /// <summary>Seconds in which one pose becomes the other.</summary>
    public float Blend { get; init; } = 0.12f;
}
