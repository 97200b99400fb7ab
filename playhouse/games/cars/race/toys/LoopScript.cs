using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>
/// A loop that the car drives round by its own swing, and with a little help. Its two halves are solid one after the other, so that
/// the car comes in and out.
/// </summary>
public sealed class LoopScript : Component
{
    /// <summary>The inside from the entry to the top.</summary>
    internal Collider firstPc = null!;

    /// <summary>The inside from the top to the exit.</summary>
    internal Collider secondPc = null!;

    private const float Slow = 5;

    /// <summary>How far the camera is from a car in the loop.</summary>
    private const float CameraDistance = 26;
    private const float CameraShare = 4;

    // As of the rotation's z: about 23 degrees.
    private const float Tilted = 0.2f;

    // Twice what holds a car at the top. Below it, the loop pushes a car on that would fall down.
    private const float Enough = 28;
    private const float Help = 2000;

    // Of its lean, each second.
    private const float LevelShare = 8;

    private const float Still = 1;
    private const float LongestStill = 3;

    private static readonly Vector2 _push = (50, -100);

    private CarWheel? _car;
    private float _stillSeconds;

    /// <summary>The car drives round by itself.</summary>
    public bool _inLoop { get; private set; }

    protected override void OnWake() => firstPc.Enabled = secondPc.Enabled = false;

    protected override void OnEnable()
    {
        ListenUntilDisabled(GlobalSceneManager.Instance?.AnySceneLoadStarted, ExitLoop);
        ListenUntilDisabled(EndOfRace.DisableComponents, ExitLoop);
    }

    protected override void OnStep()
    {
        if (!_inLoop || _car.Alive() is not { } car)
            return;
        var velocity = car.rb2d.Velocity;
        _stillSeconds = velocity.Length > Still ? 0 : _stillSeconds + Clock.FrameTime;
        if (_stillSeconds > LongestStill)
            ExitLoop();
        else if (Vector2.Dot(velocity, car.Transform.Rotation * Vector3.Right) is > 0 and < Enough)
            car.rb2d.AddRelativeForce((Help, 0));
        if (secondPc.Enabled && velocity.X > 0 && car.Transform.Position.X > Transform.Position.X)
            Level(car);
    }

    protected override void OnLateFrame()
    {
        if (!_inLoop || _car.Alive() is not { } car || Camera.Main is not { } camera)
            return;
        var place = car.Transform.Position with { Z = -CameraDistance };
        camera.Transform.Position = Calc.Lerp(camera.Transform.Position, place, Clock.FrameTime * CameraShare);
    }

    protected override void OnDisable() => ExitLoop();

    /// <summary>Takes over a car that drives in forward by itself.</summary>
    public void EnterLoop()
    {
        if (firstPc.Enabled || DraggableObjects.instance is { isDragging: true }
            || CarWheel.instance is not { isDragging: false } car || car.rb2d.Velocity.X < 0)
            return;
        _car = car;
        _inLoop = true;
        _stillSeconds = 0;
        car.onCarInLoop.Raise();
        // The corners of a long car would scrape along the ring, and hold it up.
        firstPc.IgnoreBody();
        secondPc.IgnoreBody();
        TakeOver(car);
        (firstPc.Enabled, secondPc.Enabled) = (true, false);
        car.cameraTrack?.Enabled = false;
    }

    /// <summary>Makes the second half solid in place of the first. Call it when the car is at the top.</summary>
    public void ChangeCollider()
    {
        if (firstPc.Enabled)
            (firstPc.Enabled, secondPc.Enabled) = (false, true);
    }

    /// <summary>Gives the car back to the child, or to the autopilot behind the finish line.</summary>
    public void ExitLoop()
    {
        if (!_inLoop)
            return;
        _inLoop = firstPc.Enabled = secondPc.Enabled = false;
        if (_car.Alive() is not { } car)
            return;
        car.accelerate = false;
        car.Enabled = EndOfRace.instance is not { isFinished: true };
        car.cameraTrack.Alive()?.Enabled = true;
    }

    public void PlayHeroSound()
    {
        if (_car.Alive() is { } car && MathF.Abs(car.Transform.Rotation.Z) >= Tilted)
            Get<Sound>()?.PlaySoundClip(Chance.Range(0, 2));
    }

    /// <summary>Turns the car level on the way out, as the swing of the ride would keep its nose up for long.</summary>
    private static void Level(CarWheel car)
    {
        var ahead = car.Transform.Right;
        car.rb2d.AngularVelocity = -LevelShare * Calc.ToDegrees * MathF.Atan2(ahead.Y, ahead.X);
    }

    private static void TakeOver(CarWheel car)
    {
        car.StopDragCar();
        foreach (var wheel in car.wheels)
            wheel.UsesMotor = false;
        car.WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
        (car.accelerate, car.breaks) = (true, false);
        car.Enabled = false;
        var body = car.rb2d;
        (body.Angle, body.AngularVelocity) = (0, 0);
        if (body.Velocity.X >= Slow)
            return;
        body.Velocity = Vector2.Zero;
        body.AddImpulse(_push);
    }
}
