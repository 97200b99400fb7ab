namespace Playhouse.Shell;

/// <summary>Lets fingers through to the trolleys that are seen behind the edges of a ride. Sits beside its collider.</summary>
internal sealed class RideEdgeFilter : Component, IPointerFilter
{
    /// <summary>The distance from the middle of the ride within which it hides a trolley behind it.</summary>
    private const float Hidden = 2.4f;

    private AttractionRails Rails => field ??= SceneObject.GetBelow<AttractionRails>()!;

    public bool LetsThrough(Vector3 point)
    {
        if (MathF.Abs(Transform.ToLocal(point).X) < Hidden)
            return false;
        foreach (var trolley in Rails._sprites)
            if (trolley.Get<Collider>()!.Contains(point))
                return true;
        return false;
    }
}
