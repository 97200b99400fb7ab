namespace Playhouse.Games.Cars;

/// <summary>A balloon that floats on its string above the car.</summary>
public sealed class BalloonScript : Component
{
    /// <summary>How quickly it leans the way that its string pulls; 0 keeps it upright.</summary>
    internal float _rotationSpeed;

    /// <summary>The end of its string on the car.</summary>
    internal Transform _carConnect = null!;
    internal Transform _balloonConnect = null!;

    private const string Rising = "B5";
    private const float Upright = 0.01f;

    // Until the car stands in its place.
    private const float HiddenSeconds = 0.1f;

    private CableComponent? _cableComponent;

    protected override void OnWake() => _cableComponent = SceneObject.GetBelow<CableComponent>(Search.All);

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnGarageLoaded, ResetRotation);
        ListenUntilDisabled(ScenesManager.OnGarageLoaded, InitCableComponent);
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, InitCableComponent);
    }

    protected override void OnStart()
    {
        var balloon = _balloonConnect.Get<Body>()!;
        _carConnect.Get<Body>()?.Kind = BodyKind.Kinematic;
        if (SceneObject.Name.Contains(Rising, StringComparison.Ordinal))
            balloon.GravityFactor = -0.5f;
        if (_rotationSpeed <= Upright)
            balloon.Frozen = BodyAxes.Rotation;
    }

    protected override void OnFrame()
    {
        if (_rotationSpeed <= Upright)
        {
            _balloonConnect.Rotation = Quaternion.Identity;
            return;
        }
        var pull = Calc.SignedAngle(Vector2.Down, _carConnect.Position - _balloonConnect.Position);
        _balloonConnect.Rotation = Quaternion.Slerp(_balloonConnect.Rotation, Quaternion.AboutZ(pull), Clock.FrameTime * _rotationSpeed);
    }

    private void ResetRotation() => _balloonConnect.Rotation = Quaternion.Identity;

    /// <summary>Lays the string anew, unseen for a moment: on a car that was put elsewhere, it would cross the picture.</summary>
    private void InitCableComponent()
    {
        if (_cableComponent is not { line: { } line } cable
            || !string.Equals(SceneObject.Parent?.Parent?.Tag, ConstantsCars.Car, StringComparison.OrdinalIgnoreCase))
            return;
        line.Enabled = false;
        cable.InitCableParticles();
        Delay(EnableLineRenderer, HiddenSeconds);
    }

    private void EnableLineRenderer() => _cableComponent?.line?.Enabled = true;
}
