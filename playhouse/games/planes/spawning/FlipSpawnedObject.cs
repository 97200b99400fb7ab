namespace Playhouse.Games.Planes;

/// <summary>Mirrors a thing that comes before a plane which flies to the left.</summary>
public sealed class FlipSpawnedObject : Component
{
    /// <summary>By default its own object.</summary>
    internal SceneObject? _flippingObject;

    private Vector3 _startScale;

    protected override void OnWake()
    {
        _flippingObject ??= SceneObject;
        _startScale = _flippingObject.Transform.Scale;
    }

    protected override void OnEnable()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is { Direction.X: < 0 })
            _flippingObject!.Transform.Scale = Vector3.Scale(_startScale, (-1, 1, 1));
    }

    protected override void OnDisable() => _flippingObject.Alive()?.Transform.Scale = _startScale;
}
