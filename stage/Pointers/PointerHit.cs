namespace Stage;

/// <summary>Something under a pointer.</summary>
/// <param name="Camera">Sees it; null for what lies over everything.</param>
/// <param name="Blocks">Keeps the pointer from what is drawn below it, with or without a handler.</param>
public readonly record struct PointerHit(SceneObject Object, Camera? Camera, Vector3 WorldPoint, bool Blocks);
