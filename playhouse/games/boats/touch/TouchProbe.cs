namespace Playhouse.Games.Boats;

/// <summary>Finds what lies under a finger at sea: a button, or colliders.</summary>
internal static class TouchProbe
{
    private const int MaxHits = 32;

    private static readonly PerRun<List<PointerHit>> _pointerHits = new(static () => []);
    private static readonly PerRun<Collider[]> _buffer = new(static () => new Collider[MaxHits]);

    /// <summary>Whoever presses a button doesn't steer; the one that invites to sail is itself a place to steer by.</summary>
    public static bool IsOnButton(Vector2 screenPosition)
    {
        var hits = _pointerHits.Value;
        Pointers.FindAll(screenPosition, hits);
        var isOnButton = hits is [{ Collider: null, Object: var element }, ..] && element.GetAbove<StartButtonBoats>() == null;
        // The list outlives the scene, and its objects must not.
        hits.Clear();
        return isOnButton;
    }

    /// <summary>All colliders of these layers below the finger, the nearest first.</summary>
    public static void FindColliders(Vector2 screenPosition, int layers, List<Collider> found)
    {
        found.Clear();
        if (Camera.Main is not { } camera)
            return;
        Span<Collider> hits = _buffer.Value;
        hits = hits[..ColliderQuery.OverlapPoint(camera.ToWorld(screenPosition), hits, layers)];
        foreach (var hit in hits)
        {
            var place = found.FindIndex(other => other.Transform.Position.Z > hit.Transform.Position.Z);
            found.Insert(place < 0 ? found.Count : place, hit);
        }
    }
}
