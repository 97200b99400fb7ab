namespace Stage;

/// <summary>What stays the same when something gets another parent.</summary>
public enum Keep
{
    /// <summary>Where it is seen.</summary>
    World,

    /// <summary>Its numbers relative to the parent.</summary>
    Local,
}
