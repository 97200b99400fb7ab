using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Painting;

namespace Playhouse.Games.Cars;

/// <summary>Gives the car its paint, wheels and upgrades, and readies its bodies for each scene that it comes into.</summary>
public sealed partial class CarView : SoleComponent<CarView>, IPaintedVehicle
{
    internal bool isHeroLoaded;

    /// <summary>It stands on skis, which are boxes, instead of wheels.</summary>
    internal bool isSkiingCar;
    internal Animator? carAnimator;

    /// <summary>The pending freeze of the wheels after one was changed.</summary>
    internal Tween? delay;

    private CarWheel _drive = null!;
    private Body _body = null!;
    private PolygonCollider _collider = null!;

    /// <summary>The body's outline in races.</summary>
    public Vector2[] carColliderPoints { get; internal set; } = [];

    protected override void OnWake()
    {
        Publish();
        _drive = Get<CarWheel>()!;
        _body = Get<Body>()!;
        _collider = Get<PolygonCollider>()!;
        carAnimator = Get<Animator>();
        if (_drive.centerOfMass is { } low)
            _body.CenterOfMass = low.LocalPosition;

        ListenUntilDestroyed(ScenesManager.OnLoadingDone, DisableMotor);
        ListenUntilDestroyed(ScenesManager.OnGarageLoaded, PrepareForGarage);
        ListenUntilDestroyed(ScenesManager.OnMapLoaded, DisablePhysics);
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, PrepareForRace);
    }

    protected override void OnDestroy() => DisposePaint();

    public void EnablePhysics() => SetKind(BodyKind.Dynamic);

    public void DisablePhysics() => SetKind(BodyKind.Static);

    public void FreezeWheelsByX()
    {
        foreach (var joint in _drive.wheels)
            joint.Connected!.Frozen = BodyAxes.X;
    }

    public void FreezeRigidbodyPositionX(BodyAxes constraints) => _body.Frozen = constraints;

    public void FreezeRigidbodyRotationZ(bool isFrozen) =>
        _body.Frozen = isFrozen ? _body.Frozen | BodyAxes.Rotation : _body.Frozen & ~BodyAxes.Rotation;

    /// <summary>Switches the animators of everything on the car, its driver included.</summary>
    public void ChangeEnableAnimator(bool isEnabled)
    {
        foreach (var animator in SceneObject.GetAllBelow<Animator>())
            animator.Enabled = isEnabled;
    }

    /// <summary>Of the two looks that some wheels have, shows the one for the race or the one for the garage.</summary>
    public void WheelParticleEnable(bool enable)
    {
        foreach (var joint in _drive.wheels)
        {
            var wheel = joint.Connected!.SceneObject;
            if (wheel.Transform.Children.Count < 2 || wheel.Child(0).Get<ParticleEmitter>() == null)
                continue;
            wheel.Child(0).Active = !enable;
            wheel.Child(1).Active = enable;
        }
    }

    private void PrepareForGarage()
    {
        carAnimator?.SwitchOff();
        SetParticles(false);
        _body.Frozen = BodyAxes.X;
        // The outline of the picture.
        _collider.Paths = null;
        ShowPaintToWorkOn();
    }

    private void PrepareForRace()
    {
        carAnimator?.Enabled = true;
        SetParticles(true);
        _body.Frozen = BodyAxes.None;
        if (carColliderPoints.Length > 0)
            _collider.Points = carColliderPoints;
        EnablePhysics();
        ShowPaintFromAfar();
    }

    /// <summary>A car that comes into the garage stands still.</summary>
    private void DisableMotor()
    {
        if (ScenesManager.instance?.CurrentSceneName.Contains(ConstantsCars.GarageScene) != true)
            return;
        foreach (var joint in _drive.wheels)
        {
            joint.UsesMotor = false;
            if (joint.Connected is not { Kind: not BodyKind.Static } wheel)
                return;
            wheel.Stop();
        }
    }

    /// <summary>Exhaust and the like. Those of the wheels have looks of their own, and those of a painter are no part of the car.</summary>
    private void SetParticles(bool isActive)
    {
        foreach (var emitter in SceneObject.GetAllBelow<ParticleEmitter>(Search.All))
            if (!emitter.SceneObject.Parent!.IsWheel() && emitter.SceneObject.GetAbove<MagicPaint>() == null)
                emitter.SceneObject.Active = isActive;
    }

    private void SetKind(BodyKind kind)
    {
        _body.Kind = kind;
        foreach (var joint in _drive.wheels)
            joint.Connected!.Kind = kind;
    }
}
