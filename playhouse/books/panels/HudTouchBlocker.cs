namespace Playhouse.Books;

/// <summary>Keeps from the page what fingers do on the HUD over it, also when that has no use for it.</summary>
internal static class HudTouchBlocker
{
    /// <summary>Whether something of the HUD or the interface lies at a point of the picture.</summary>
    public static bool IsAt(Vector2 point)
    {
        var hits = new List<PointerHit>();
        Pointers.FindAll(point, hits);
        return hits.Exists(static hit => hit.Blocks && (hit.Collider == null || hit.Object.Layer == Layers.HUD));
    }
}
