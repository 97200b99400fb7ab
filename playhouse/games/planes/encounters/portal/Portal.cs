using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Two gates, one far above the other: what is spun away in one is spun out of the other.</summary>
public sealed class Portal : Component
{
    internal Collider portalA = null!;
    internal Collider portalB = null!;
    internal PortalTrigger triggerA = null!;
    internal PortalTrigger triggerB = null!;

    /// <summary>Seconds from a catch until the far gate catches again.</summary>
    internal float _delayBtwCatches = 6.5f;

    /// <summary>The plane tumbles in it from gate to gate.</summary>
    internal ParticleEmitter? _comet;

    // As shares of the plane's greatest height: from below the middle the second gate is so far above the first, else below it.
    private const float Middle = 0.5f;
    private const float Between = 0.3f;

    // Seconds.
    private const float Pull = 0.3f;
    private const float Spin = 1;
    private const float Pause = 0.5f;
    private const float Travel = 1.5f;

    private const float Turns = 720;

    /// <summary>The size of the plane on its way between the gates, where the child still sees its pilot.</summary>
    private const float TravelScale = 0.5f;

    private PlaneLineRenderer? _planeLineRenderer;
    private Sequence? _journey;

    private bool _planeHasLine => _planeLineRenderer.Alive() != null;

    protected override void OnEnable()
    {
        portalA.IsTrigger = portalB.IsTrigger = true;
        if (PlaneData.instance?.currentPlaneBehaviour is { } plane)
            SetRightPortalBPosition(plane);
    }

    protected override void OnDisable()
    {
        CancelDelays();
        _journey?.Kill();
        _comet?.Stop();
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane || !plane.Rescue(this))
            return;
        SetPlaneParticles(plane, true);
        _planeLineRenderer.Alive()?.ResetLineRenderer();
        Signals.Get<TrailParticlesScaleSignal>().Dispatch(1);
    }

    public void SetRightPortalBPosition(PlaneBehaviour plane)
    {
        var first = portalA.Transform.Position;
        var side = first.Y < plane.MaxY * Middle ? 1 : -1;
        portalB.Transform.Position = first + Vector3.Up * (side * Between * plane.MaxY);
    }

    /// <summary>Sends the plane that comes to one gate on to the other, unless something else has it.</summary>
    public void Catch(PortalTrigger portal, PlaneBehaviour plane)
    {
        var isFirst = portal.portalTag.Contains('A');
        if (!isFirst && !portal.portalTag.Contains('B') || !plane.TryHold(this))
            return;
        CheckPlaneForLineRenderer(plane);
        DisablePlane(plane);
        // Else the plane would be caught again as it comes out.
        (isFirst ? portalB : portalA).IsTrigger = false;
        Action activate = isFirst ? ActivatePortalB : ActivatePortalA;
        CancelDelays(activate);
        Delay(activate, _delayBtwCatches);
        Send(plane, portal, isFirst ? triggerB : triggerA);
    }

    public void ActivatePortalA() => portalA.IsTrigger = true;

    public void ActivatePortalB() => portalB.IsTrigger = true;

    public void CheckPlaneForLineRenderer(PlaneBehaviour plane) => _planeLineRenderer = plane.Get<PlaneLineRenderer>();

    public void DisablePlane(PlaneBehaviour plane)
    {
        plane.DisablePlane(PlaneMode.None, 0);
        plane.animator?.Enabled = false;
        SetPlaneParticles(plane, false);
        Signals.Get<TrailParticlesScaleSignal>().Dispatch(0);
    }

    public void EnablePlane(PlaneBehaviour plane)
    {
        plane.Release(this);
        plane.EnablePlane(PlaneMode.Autopilot, flightStatusOn: false);
        Signals.Get<TrailParticlesScaleSignal>().Dispatch(1);
    }

    public static void SetPlaneParticles(PlaneBehaviour plane, bool state) =>
        plane.SceneObject.GetBelow<PlayParticles>(Search.All)?.SceneObject.Active = state;

    private void Send(PlaneBehaviour plane, PortalTrigger entry, PortalTrigger exit)
    {
        var way = plane.Transform;
        _journey?.Kill();
        _journey = new Sequence()
            .Append(way.MoveTo(entry.Transform.Position, Pull).Ease(Ease.OutQuad))
            .Call(() =>
            {
                entry.SetTriggerHit();
                exit.SetTriggerOut();
                if (_planeHasLine)
                    _planeLineRenderer!.TweenWidth(0, Spin);
            })
            .Append(way.ScaleTo(0, Spin).Ease(Ease.InBack))
            .Join(way.TurnBy(Turns, Spin).Ease(Ease.InQuad))
            .Call(() =>
            {
                exit.SetTriggerOut();
                FaceRight(plane);
                _comet?.Play();
                PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
            })
            .Append(way.ScaleTo(TravelScale, Pause).Ease(Ease.OutBack))
            .Append(way.MoveTo(exit.Transform.Position, Travel).Ease(Ease.InOutSine).OnUpdate(() => LeadComet(way)))
            .Join(way.TurnBy(Turns, Travel).Ease(Ease.Linear))
            .Call(() =>
            {
                _comet?.Stop();
                entry.SetTriggerOut();
                if (_planeHasLine)
                    _planeLineRenderer!.TweenResetWidth(Spin);
            })
            .Append(way.ScaleTo(1, Spin).Ease(Ease.OutBack))
            .Join(way.TurnBy(Turns, Spin).Ease(Ease.OutQuad))
            .Call(() => EnablePlane(plane));
    }

    private void LeadComet(Transform plane) => _comet?.Transform.Position = plane.Position;

    /// <summary>Turns the plane to the right while nobody sees it, wherever it came from.</summary>
    private static void FaceRight(PlaneBehaviour plane)
    {
        plane.animator?.Enabled = true;
        SetPlaneParticles(plane, true);
        plane.SetOrientation(1);
        plane.PlayDirectionAnimation(1);
        plane.Direction = Vector2.Right;
    }
}
