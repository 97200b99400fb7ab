using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>
/// Lets fingers through the paint of a vehicle to its driver, and to parts that answer, wherever the body leaves them in sight.
/// </summary>
internal sealed class PaintTouchFilter : Component, IPointerFilter
{
    /// <summary>Whether an object with a collider is one of them.</summary>
    internal Predicate<SceneObject> _answers = null!;

    private readonly Collider[] _found = new Collider[16];

    public bool LetsThrough(Vector3 point)
    {
        if (!Get<MagicPaint>()!.IsClearAt(point))
            return false;
        foreach (var collider in _found.AsSpan(0, ColliderQuery.OverlapPoint(point, _found)))
            if (_answers(collider.SceneObject))
                return true;
        return false;
    }
}
