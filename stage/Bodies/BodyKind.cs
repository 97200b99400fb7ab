namespace Stage;

/// <summary>What may move a body.</summary>
public enum BodyKind
{
    /// <summary>Forces, contacts and its own speed.</summary>
    Dynamic = 0,

    /// <summary>Its own speed and code; nothing pushes it.</summary>
    Kinematic = 1,

    /// <summary>Code alone; for scenery, as it costs least.</summary>
    Static = 2,
}
