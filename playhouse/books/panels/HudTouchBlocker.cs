namespace Playhouse.Books;

/// <summary>Finds out whether a finger is on the HUD, whose touches never reach the page below.</summary>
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
