namespace Playhouse.Games.Boats;

/// <summary>What a touch of the sea may be, and what lies below it.</summary>
internal static class Press
{
    private const int MostHits = 32;

    private static readonly PerRun<List<PointerHit>> _pointerHits = new(static () => []);
    private static readonly PerRun<Collider[]> _buffer = new(static () => new Collider[MostHits]);

    /// <summary>Whoever presses a button doesn't steer; the one that invites to sail is itself a place to steer by.</summary>
    public static bool IsOnButton(Vector2 screenPosition)
    {
        var hits = _pointerHits.Value;
        Pointers.FindAll(screenPosition, hits);
        var isOnButton = hits is [{ Collider: null, Object: var element }, ..] && element.GetAbove<StartButtonBoats>() == null;
        // Kept for the next press, it must not keep what it has found.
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
        hits = hits[..Probe.At(camera.ToWorld(screenPosition), hits, layers)];
        foreach (var hit in hits)
        {
            var place = found.FindIndex(other => other.Transform.Position.Z > hit.Transform.Position.Z);
            found.Insert(place < 0 ? found.Count : place, hit);
        }
    }
}
