namespace Playhouse.Games.Cars;

/// <summary>Finds the ground for parts of a car that lie on it without being bodies.</summary>
internal sealed class GroundFinder
{
    private readonly ColliderHit[] _hits = new ColliderHit[16];
    private readonly int _layers = ~ObjectLayers.Mask(CarParts.Layer);

    /// <summary>The first scenery between two places; what moves is none.</summary>
    public ColliderHit? Find(Vector2 from, Vector2 to)
    {
        var count = ColliderQuery.Raycast(from, to - from, _hits, Vector2.Distance(from, to), _layers);
        foreach (ref readonly var hit in _hits.AsSpan(0, count))
            if (hit.Collider is { IsTrigger: false, Body: null })
                return hit;
        return null;
    }
}
