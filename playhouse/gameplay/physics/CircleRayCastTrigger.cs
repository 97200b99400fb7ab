namespace Playhouse.Gameplay;

/// <summary>
/// Sends a circle out from an origin, along the x and y of this object's own z direction. A flat object has none of these: then it
/// finds what the circle covers.
/// </summary>
public sealed class CircleRayCastTrigger : Component, IRayCastTrigger
{
    internal CircleRayCastData _circleRayCastData = null!;

    private readonly List<Collider> _found = [];
    private readonly Comparison<ColliderHit> _nearestFirst;
    private ColliderHit[] _hits = new ColliderHit[32];
    private Vector2 _origin;

    public CircleRayCastTrigger() => _nearestFirst = CompareDistance;

    public List<Collider> RayCastDetect(Transform origin)
    {
        _origin = origin.Position;
        _found.Clear();
        var hits = Cast();
        hits.Sort(_nearestFirst);
        foreach (ref readonly var hit in hits[..Math.Min(hits.Length, _circleRayCastData.DefaultRaycastHitArraySize)])
            if (hit.Collider.Transform != origin)
                _found.Add(hit.Collider);
        return _found;
    }

    /// <summary>All that it meets: a full buffer may lack the nearest objects, as those that the circle covers are equally far.</summary>
    private Span<ColliderHit> Cast()
    {
        var data = _circleRayCastData;
        while (true)
        {
            var count = ColliderQuery.CircleCast(
                _origin, data.MaxRayRadius, Transform.Forward, _hits, data.MaxRayDistance, data.RaycastHitLayerMask);
            if (count < _hits.Length)
                return _hits.AsSpan(0, count);
            Array.Resize(ref _hits, _hits.Length * 2);
        }
    }

    private int CompareDistance(ColliderHit a, ColliderHit b) => a.Distance != b.Distance
        ? a.Distance.CompareTo(b.Distance)
        : ToOrigin(a).CompareTo(ToOrigin(b));

    private float ToOrigin(in ColliderHit hit) => Vector2.Distance(hit.Collider.Transform.Position, _origin);
}
