namespace Stage;

/// <summary>Which objects a search looks at.</summary>
public enum Search
{
    /// <summary>Objects that are switched on, with all ancestors up to where the search begins.</summary>
    Active,

    All,
}
