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
        _catchTweener?.Kill();
        var place = plane.Transform.Position;
        // The stalk sinks meanwhile, and the mouth with it.
        _catchTweener = Tweens.Between(0, 1, _duration, share => plane.Transform.Position = Calc.Lerp(place, _mouth.Position, share))
            .Ease(Ease.InOutQuart).OnDone(Hold);
    }

    private void Hold()
    {
        Send(JellyMonsterAction.Timer_On);
        _bodyFrontSortingGroup.SortingLayer = _cloudSortingGroup.SortingLayer = ConstantsPlanes.layerForegroundObjects;
    }
}
