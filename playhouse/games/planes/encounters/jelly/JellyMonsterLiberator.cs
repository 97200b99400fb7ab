namespace Playhouse.Games.Planes;

/// <summary>Frees the plane after a while, or at once when it is asked a second time.</summary>
public sealed class JellyMonsterLiberator : JellyMonsterBehaviour, IJellyMonsterReceiver
{
    /// <summary>Seconds for which the plane is flung.</summary>
    internal float _delayToSetPlaneMode = 1;
    internal SortingGroup _bodyFrontSortingGroup = null!;
    internal SortingGroup _cloudSortingGroup = null!;

    /// <summary>Seconds that the plane is inside, unless it is freed earlier.</summary>
    private const float neededTimeForSpitting = 3.5f;

    /// <summary>Has no effect: the speed is <c>Fling</c> in <see cref="PlaneBehaviour"/>.</summary>
    private const float Speed = 20;

    private bool _isTimerLaunched;

    protected override void OnEnable() => _isTimerLaunched = false;

    protected override void OnDisable()
    {
        CancelDelays();
        _bodyFrontSortingGroup.SortingLayer = _cloudSortingGroup.SortingLayer = ConstantsPlanes.layerDefault;
    }

    public void Notify()
    {
        if (_isTimerLaunched)
        {
            Release();
            return;
        }
        _isTimerLaunched = true;
        Delay(Release, neededTimeForSpitting);
    }

    private void Release()
    {
        CancelDelays();
        _isTimerLaunched = false;
        var mediator = Mediator!;
        Send(JellyMonsterAction.Release);
        if (mediator.Plane is { } plane && plane.Release(mediator))
            plane.EnablePlane(PlaneMode.Turbo, Speed, PlaneMode.Autopilot, _delayToSetPlaneMode);
    }
}
