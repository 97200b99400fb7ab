using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Drives the car by the finger: the picture's right half goes forward, its left half back or brakes, and the car itself can be carried.</summary>
public sealed class CarWheel : SoleComponent<CarWheel>
{
    internal DriveUnit driveUnit;
    internal WheelJoint[] wheels = [];
    internal float maxSpeed = 2000;
    internal float motorTorque = 500;
    internal float breakTorque = 250;
    internal float speedUp = 10;

    /// <summary>The motor's speed, with its sign.</summary>
    internal float curSpeed;
    internal Transform? centerOfMass;
    internal Body rb2d = null!;
    internal ParticleEmitter[] smokeParticles = [];
    internal CameraTrack? cameraTrack;

    /// <summary>How far the finger is from the picture's middle: 1 at its edge, 0 without one.</summary>
    internal float currentTouchPosition;
    internal HeroAnimation? heroAnimation;
    internal bool accelerate;
    internal bool breaks;
    internal bool isSkiing;
    internal bool canDragCar = true;
    internal bool isInteractive = true;

    /// <summary>What clings to the car lets go.</summary>
    internal readonly SceneEvent onCarInLoop = new();

    public bool isDragging => false;

    protected override void OnWake()
    {
        Publish();
        rb2d = Get<Body>()!;
    }

    public bool CheckWheelOnRoad() => throw new NotImplementedException();

    /// <summary>Again whenever the car stands on another road.</summary>
    public void SetUp() => throw new NotImplementedException();

    public void StopDragCar() => throw new NotImplementedException();

    public void WheelParticleControl(float rateOverTime, float rateOverDistance, DriveUnit unit) => throw new NotImplementedException();
}
