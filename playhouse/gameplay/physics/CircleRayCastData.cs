namespace Playhouse.Gameplay;

/// <summary>A circle that is sent out to find colliders.</summary>
public class CircleRayCastData : Asset
{
    internal float _maxRayDistance = 10;
    internal float _maxRayRadius = 5;

    /// <summary>How many colliders it finds at most, the origin's own among them.</summary>
    internal int _defaultRaycastHitArraySize = 10;

    /// <summary>See <see cref="ObjectLayers.Mask"/>.</summary>
    internal int _raycastHitLayerMask = ObjectLayers.Everything;

    public float MaxRayDistance => _maxRayDistance;

    public float MaxRayRadius => _maxRayRadius;

    public int DefaultRaycastHitArraySize => _defaultRaycastHitArraySize;

    public int RaycastHitLayerMask => _raycastHitLayerMask;
}
