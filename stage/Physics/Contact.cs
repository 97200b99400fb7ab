namespace Stage;

/// <summary>How a collider touches another one.</summary>
/// <param name="Other">With its object and body.</param>
/// <param name="Normal">Away from the other one, of length 1.</param>
public readonly record struct Contact(Collider Other, Vector2 Point, Vector2 Normal);
