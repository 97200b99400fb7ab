namespace Stage;

/// <summary>A way from one state to another, taken when all of its conditions hold.</summary>
public sealed class Transition(string to, params Condition[] conditions) : IShared
{
    public string To { get; } = to;

    public IReadOnlyList<Condition> Conditions => conditions;

    /// <summary>Not before this share of the clip was played; above 1 for further rounds. Without conditions the whole clip is played, else it may go at once.</summary>
    public float After { get; init; } = conditions.Length == 0 ? 1 : 0;

    /// <summary>Seconds in which one pose becomes the other.</summary>
    public float Blend { get; init; } = 0.12f;

    internal Condition[] ConditionArray => conditions;

    internal NameId Target { get; } = to;
}
