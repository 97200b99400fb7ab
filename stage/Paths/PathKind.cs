namespace Stage;

/// <summary>How points describe a way.</summary>
public enum PathKind
{
    /// <summary>It runs through all of them without a corner.</summary>
    Smooth,

    /// <summary>Between two points stand two handles, which pull the way towards them: one for leaving, one for arriving.</summary>
    Bezier,
}
