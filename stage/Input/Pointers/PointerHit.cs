namespace Stage;

/// <summary>Something under a pointer.</summary>
/// <param name="Camera">Sees it; null for what lies over everything.</param>
/// <param name="Blocks">Keeps the pointer from what is drawn below it, with or without a handler.</param>
public readonly record struct PointerHit(SceneObject Object, Camera? Camera, Vector3 WorldPoint, bool Blocks)
{
    /// <summary>Null for interface elements.</summary>
    public Collider? Collider { get; init; }

    /// <summary>For pickers that know better than the order of drawing: of what one camera sees, higher ones lie on top.</summary>
    public int Order { get; init; }

    /// <summary>The distance from the camera, which decides between parts of one thing.</summary>
    public float Distance { get; init; }
}
