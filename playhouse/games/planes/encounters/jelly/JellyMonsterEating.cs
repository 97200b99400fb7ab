namespace Playhouse.Games.Planes;

/// <summary>Pulls the plane into the monster. From then on the monster's belly is seen before it.</summary>
public sealed class JellyMonsterEating : JellyMonsterBehaviour, IJellyMonsterReceiver
{
    internal Transform _mouth = null!;

    /// <summary>Seconds. It must be over before the stalk is down, or taps don't count.</summary>
    internal float _duration = 0.6f;
    internal SortingGroup _bodyFrontSortingGroup = null!;
    internal SortingGroup _cloudSortingGroup = null!;

    private Tween? _catchTweener;

    protected override void OnDisable() => _catchTweener?.Kill();

    public void Notify()
    {
        if (Mediator?.PlaneHitTrigger.Alive()?.planeBehaviour.Alive() is not { } plane)
            return;
        plane.DisablePlane(PlaneMode.Slave, 0);
        plane.LevelOut(plane.Direction.X < 0 ? -1 : 1);
        PlaneCamera.instance?.FollowSoftly(_duration * 3);
        _catchTweener?.Kill();
        _catchTweener = plane.Transform.MoveTo(_mouth.Position, _duration).Ease(Ease.InOutQuart).OnDone(() =>
        {
            Send(JellyMonsterAction.Timer_On);
            _bodyFrontSortingGroup.SortingLayer = _cloudSortingGroup.SortingLayer = ConstantsPlanes.layerForegroundObjects;
        });
    }
}
