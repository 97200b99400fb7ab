namespace Playhouse.Games.Boats;

/// <summary>Finds what lies under a finger at sea: a button, or colliders.</summary>
internal static class TouchProbe
{
    private const int MaxHits = 32;

    private static readonly PerRun<List<PointerHit>> _pointerHits = new(static () => []);
    private static readonly PerRun<Collider[]> _buffer = new(static () => new Collider[MaxHits]);

    /// <summary>Things behind an interface element feel nothing.</summary>
    public static bool IsOnElement(Vector2 screenPosition) => ElementAt(screenPosition) != null;

    /// <summary>Whoever presses a button doesn't steer, but for <see cref="IsOnHelm"/>.</summary>
    public static bool IsOnButton(Vector2 screenPosition) => ElementAt(screenPosition) is { } element && !IsHelm(element);

    /// <summary>The button that invites to sail is itself a place to steer by.</summary>
    public static bool IsOnHelm(Vector2 screenPosition) => ElementAt(screenPosition) is { } element && IsHelm(element);

    /// <summary>Something other than the water answers there.</summary>
    public static bool IsOnThing(Vector2 screenPosition)
    {
        var hits = FindHits(screenPosition);
        var isOnThing = hits.Exists(static hit => Pointers.FindHandler<IPointerDown>(hit.Object) != null);
        hits.Clear();
        return isOnThing;
    }

    private static bool IsHelm(SceneObject element) => element.GetAbove<StartButtonBoats>() != null;

    private static SceneObject? ElementAt(Vector2 screenPosition)
    {
        var hits = FindHits(screenPosition);
        var element = hits is [{ Collider: null, Object: var top }, ..] ? top : null;
        hits.Clear();
        return element;
    }

    /// <summary>To be cleared after use: the list outlives the scene, and its objects must not.</summary>
    private static List<PointerHit> FindHits(Vector2 screenPosition)
    {
        var hits = _pointerHits.Value;
        Pointers.FindAll(screenPosition, hits);
        return hits;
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
