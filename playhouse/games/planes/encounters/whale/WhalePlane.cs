namespace Playhouse.Games.Planes;

/// <summary>A whale's fountain: it lifts the plane above its top, or lets one that comes in high up jump.</summary>
public sealed class WhalePlane : Component
{
    /// <summary>The spray below the plane.</summary>
    internal ParticleEmitter _particle = null!;
    internal Transform _topFountain = null!;

    /// <summary>How far above its top it throws the plane, in units.</summary>
    internal float _jumpHeight = 3;

    /// <summary>The share of its remaining way that the plane rises in a sixtieth of a second.</summary>
    internal float _fountainPower = 0.013f;

    private const float JumpSeconds = 0.5f;

    /// <summary>A plane that comes in no farther below the top than this only jumps.</summary>
    private const float JumpZone = 2;

    /// <summary>How far beyond its goal the plane is pulled: it slows down on the way, and would never quite get there.</summary>
    private const float Beyond = 2;

    /// <summary>How much faster it slides to the middle than it rises.</summary>
    private const float Centring = 5;

    /// <summary>How far the nose points up, for each unit ahead.</summary>
    private const float NoseUp = 0.3f;
    private const float SprayDepth = 2;
    private const float SpraySpeed = 4;

    private Coroutine? moveRoutine;
    private Tween? _tween;
    private bool _planeOnFountain;
    private bool _jumping;

    public bool HasPlane => _planeOnFountain;

    /// <summary>Whether the plane rides on its water.</summary>
    public bool IsLifting => _planeOnFountain && !_jumping;

    private static PlaneBehaviour? _plane => PlaneData.instance?.currentPlaneBehaviour;

    protected override void OnStart() => StopParticles();

    protected override void OnDisable()
    {
        KillTweens();
        StopParticles();
        _planeOnFountain = _jumping = false;
        _plane?.Rescue(this);
    }

    /// <summary>Lifts the plane or lets it jump, unless something else has it.</summary>
    public void PlaneEnter()
    {
        if (_planeOnFountain || _plane is not { } plane || !plane.TryHold(this))
            return;
        _planeOnFountain = true;
        plane.DisablePlane(PlaneMode.Slave);
        if (plane.Transform.Position.Y > _topFountain.Position.Y - JumpZone)
            JumpPlane();
        else
            ForcePlane();
    }

    /// <summary>Gives the plane back to the child once it has left the fountain.</summary>
    public void PlaneExit()
    {
        if (_planeOnFountain || _jumping)
            return;
        StopParticles();
        KillTweens();
        EnablePlane();
    }

    public void JumpPlane()
    {
        _jumping = true;
        _tween?.Kill();
        var plane = _plane!.Transform;
        _tween = plane.MoveYTo(plane.Position.Y + _jumpHeight, JumpSeconds).Ease(Ease.OutQuad).OnDone(() =>
        {
            _planeOnFountain = _jumping = false;
            PlaneExit();
        });
    }

    /// <summary>Lets the water rise, and the plane with it.</summary>
    public void ForcePlane()
    {
        if (_jumping || moveRoutine != null)
            return;
        PlayParticles();
        moveRoutine = StartCoroutine(Lift());
    }

    public void EnablePlane()
    {
        if (_plane is { } plane && plane.Release(this))
            plane.EnablePlane(PlaneMode.Autopilot, flightStatusOn: false);
    }

    public void PlayParticles() => _particle.Play();

    public void StopParticles() => _particle.Stop();

    public void KillTweens()
    {
        _tween?.Kill();
        moveRoutine?.Stop();
        moveRoutine = null;
    }

    private IEnumerator<Wait> Lift()
    {
        while (_planeOnFountain && _plane is { } plane)
        {
            Raise(plane);
            if (plane.Transform.Position.Y >= MathF.Min(_topFountain.Position.Y + _jumpHeight, plane.MaxY))
                _planeOnFountain = false;
            else
                yield return Wait.NextFrame;
        }
        moveRoutine = null;
        PlaneExit();
    }

    private void Raise(PlaneBehaviour plane)
    {
        plane.Velocity = 0;
        // Upright, it would hide its pilot.
        plane.DirectionTarget = (plane.GetPlaneDirection(), NoseUp);
        var place = plane.Transform.Position;
        var goal = _topFountain.Position + (0, _jumpHeight + Beyond, 0);
        var power = FrameEasing.ShareOf(Calc.Clamp01(_fountainPower));
        plane.Transform.Position = (Calc.Lerp(place.X, goal.X, Centring * power), Calc.Lerp(place.Y, goal.Y, power), 0);
        _particle.Transform.Position = plane.Transform.Position - (0, SprayDepth, 0);
        _particle.Velocity.X = -SpraySpeed * plane.GetPlaneDirection();
    }
}
