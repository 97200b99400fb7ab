namespace Playhouse.Games.Planes;

/// <summary>Stardust near the plane: it comes into the picture as the camera climbs, and streams by against the plane's way.</summary>
public sealed class StarsParticlesController : Component
{
    internal PlaneCamera planeCamera = null!;
    internal ParticleEmitter particle = null!;

    /// <summary>The share of the camera's way up at which the dust begins to move into the picture.</summary>
    internal float yToStartMove = 0.25f;

    // Of the dust, while the camera is low and when it has reached the top.
    internal Vector3 hidePosition;
    internal Vector3 showPosition;

    /// <summary>How fast it streams, for each unit a second of the plane.</summary>
    internal float starsHorizontalSpeed = 5;

    private PlaneBehaviour? _plane;
    private MotionOverLife velocity = null!;
    private Vector3 currentPosition;
    private Color _particleColor;
    private float _planeLastDirection;
    private float _speed;

    /// <summary>The share of the camera's way up from which on there is any dust.</summary>
    private float showHideParticlesThreshold;

    protected override void OnWake()
    {
        showHideParticlesThreshold = 1 - 2 * yToStartMove;
        particle.SceneObject.Active = false;
        currentPosition = hidePosition;
        particle.Velocity = velocity = new MotionOverLife();
        _particleColor = particle.Color;
    }

    protected override void OnStart() => _plane = PlaneData.instance?.currentPlaneBehaviour;

    protected override void OnStep()
    {
        var height = planeCamera.RatioY;
        currentPosition = Calc.Lerp(hidePosition, showPosition, Calc.InverseLerp(yToStartMove, 1, height));
        _particleColor.A = height;
        particle.SceneObject.Active = height > showHideParticlesThreshold;
    }

    protected override void OnFrame()
    {
        particle.Transform.LocalPosition = currentPosition;
        particle.Color = _particleColor;
        if (_plane.Alive() is not { } plane)
            return;
        var direction = plane.Direction.X < 0 ? -1 : 1;
        // When the plane turns round, the dust stands still for a moment.
        _speed = direction == _planeLastDirection ? Calc.Lerp(_speed, plane.Velocity * starsHorizontalSpeed, Clock.FrameTime) : 0;
        _planeLastDirection = direction;
        velocity.X = -plane.Direction.X * _speed;
    }
}
