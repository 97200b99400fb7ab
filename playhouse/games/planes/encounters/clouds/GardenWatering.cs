namespace Playhouse.Games.Planes;

/// <summary>Takes a rain cloud from one end of its bed to the other as the plane comes by. A finger may take it away at any time.</summary>
internal sealed class GardenWatering : Component
{
    internal CloudDrag _cloud = null!;

    /// <summary>How far it goes to either side of the bed's middle, in units.</summary>
    private const float Way = 1.6f;
    private const float Seconds = 1.2f;

    private Vector3 _home;
    private Sequence? _round;

    protected override void OnWake() => _home = Transform.LocalPosition - (Way, 0, 0);

    protected override void OnEnable() => Transform.LocalPosition = _home;

    protected override void OnDisable()
    {
        _round?.Kill();
        _cloud.OnEndDrag();
    }

    public void Water()
    {
        _round?.Kill();
        _cloud.OnBeginDrag();
        var end = Transform.LocalPosition.X < 0 ? Way : -Way;
        _round = new Sequence()
            .Append(Transform.MoveLocalTo(_home with { X = end }, Seconds).Ease(Ease.InOutSine))
            .Interval(0.5f)
            .Call(_cloud.OnEndDrag);
    }

    public void GoWithFinger()
    {
        _round?.Kill();
        _cloud.OnBeginDrag();
    }
}
