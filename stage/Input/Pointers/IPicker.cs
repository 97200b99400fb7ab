namespace Stage;

/// <summary>Finds what lies under a pointer: one for interface elements, one for colliders, more where needed.</summary>
public interface IPicker
{
    /// <summary>Adds everything under this point of the picture, in any order.</summary>
    void Pick(Vector2 screen, List<PointerHit> hits);
}
