namespace Stage;

/// <summary>What may move a body.</summary>
public enum BodyKind
{
    /// <summary>Forces, contacts and its own speed.</summary>
    Dynamic = 0,

    /// <summary>Its own speed, code, and the body above it; nothing pushes it.</summary>
    Kinematic = 1,

    /// <summary>Code and the body above it; for scenery, as it costs least.</summary>
    Static = 2,
}
