namespace Stage;

/// <summary>Which objects a search looks at.</summary>
public enum Search
{
    /// <summary>Those that are switched on, with all ancestors up to where the search begins.</summary>
    Active,

    All,
}
