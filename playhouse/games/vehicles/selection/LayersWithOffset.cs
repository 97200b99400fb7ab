namespace Playhouse.Games.Vehicles;

/// <summary>Moves the layers of a landscape along with a row, each by its own share of the way.</summary>
public sealed class LayersWithOffset : Component
{
    internal OffsetLayers[] _offsetLayers = [];

    private Transform? _targetTransform;
    private float _startTargetPos;

    protected override void OnStart()
    {
        foreach (var layer in _offsetLayers)
            layer.startPosition = layer.transform.Position.X;
    }

    /// <param name="target">What is scrolled; its way counts from here.</param>
    public void SetupTarget(Transform target)
    {
        _targetTransform = target;
        _startTargetPos = target.Position.X;
        Get<MoveScrollTarget>()?.MoveToLastPressedObject(target);
    }

    public void Move()
    {
        if (_targetTransform != null)
            UpdateLayersOffset(_targetTransform.Position.X - _startTargetPos);
    }

    public void UpdateLayersOffset(float offset)
    {
        foreach (var layer in _offsetLayers)
            layer.transform.SetPositionX(layer.startPosition + layer.power * offset);
    }

    /// <param name="power">Its share of the way.</param>
    internal sealed record OffsetLayers(Transform transform, float power)
    {
        public float startPosition { get; set; }
    }
}
