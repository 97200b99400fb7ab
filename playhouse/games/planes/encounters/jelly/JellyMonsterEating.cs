namespace Playhouse.Games.Planes;

/// <summary>Pulls the plane into the monster. From then on the monster's belly is seen before it.</summary>
public sealed class JellyMonsterEating : JellyMonsterBehaviour, IJellyMonsterReceiver
{
    internal Transform _mouth = null!;

    /// <summary>Seconds. It must be over before the stalk is down, or taps don't count.</summary>
    internal float _duration = 0.5f;
    internal SortingGroup _bodyFrontSortingGroup = null!;
    internal SortingGroup _cloudSortingGroup = null!;

    private Tween? _catchTweener;
    private Tween? _trailTweener;

    protected override void OnDisable()
    {
        _catchTweener?.Kill();
        _trailTweener?.Kill();
    }

    public void Notify()
    {
        if (Mediator?.Plane is not { } plane)
            return;
        plane.DisablePlane(PlaneMode.Slave, 0);
        plane.LevelOut(plane.Direction.X < 0 ? -1 : 1);
        _catchTweener?.Kill();
        var place = plane.Transform.Position;
        // The stalk sinks meanwhile, and the mouth with it.
        _catchTweener = Tweens.Between(0, 1, _duration, share => plane.Transform.Position = Calc.Lerp(place, _mouth.Position, share))
            .Ease(Ease.InOutQuart).OnDone(Hold);
        SlurpTrails(plane);
    }

    /// <summary>Shortens the plane's trails, which would stay behind in the air.</summary>
    private void SlurpTrails(PlaneBehaviour plane)
    {
        _trailTweener?.Kill();
        var trails = plane.SceneObject.GetAllBelow<TrailRenderer>(Search.All).Select(static renderer => (Line: renderer, renderer.Life))
            .ToArray();
        _trailTweener = Tweens.Between(1, 0, _duration, Shorten).OnKill(() => Shorten(1));

        void Shorten(float share)
        {
            foreach (var (renderer, life) in trails)
                renderer.Life = life * share;
        }
    }

    private void Hold()
    {
        Send(JellyMonsterAction.Timer_On);
        _bodyFrontSortingGroup.SortingLayer = _cloudSortingGroup.SortingLayer = ConstantsPlanes.layerForegroundObjects;
    }
}
