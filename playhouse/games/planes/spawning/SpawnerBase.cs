using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>What all spawners share: the camera with what it sees, and one switch for the whole game.</summary>
public abstract class SpawnerBase : Component
{
    internal SceneObject _camera = null!;

    /// <summary>Holds all that is spawned.</summary>
    internal SceneObject _spawnContainer = null!;

    /// <summary>The distance from the camera at which a thing counts as gone.</summary>
    internal float _awayDistance = 45;

    /// <summary>Seconds between two things.</summary>
    internal float spawnInterval = 5;

    // The heights of the camera in which it works.
    internal float cameraYMin;
    internal float cameraYMax = float.MaxValue;

    /// <summary>The distance from the camera at which its view is measured.</summary>
    internal float cameraZDepth = PlaneCameraRig.Distance;

    private protected Camera _mainCamera = null!;
    private protected Vector3 cameraCornerUpLeft;
    private protected Vector3 cameraCornerUpRight;
    private protected Vector3 cameraCornerBtmLeft;
    private protected Vector3 cameraCornerBtmRight;

    /// <summary>How much it sees from side to side, before it is widened.</summary>
    private protected float _cameraWidth;

    private static readonly PerRun<bool> _isSpawningAllowed = new();

    private bool _hasBegun;

    private protected PlaneBehaviour? _plane { get => field.Alive(); private set; }

    private protected static bool isSpawningAllowed { get => _isSpawningAllowed.Value; set => _isSpawningAllowed.Value = value; }

    /// <summary>A routine ends as its object is switched off.</summary>
    protected override void OnEnable()
    {
        if (_hasBegun)
            StartCoroutine(Spawning());
    }

    /// <summary>A subclass that overrides it calls it first.</summary>
    protected override void OnStart() => _plane = PlaneData.instance?.currentPlaneBehaviour;

    /// <summary>Brings one after the other, without end.</summary>
    private protected abstract IEnumerator<Wait> Spawning();

    private protected void Begin()
    {
        _hasBegun = true;
        StartCoroutine(Spawning());
    }

    /// <summary>Stops all spawners until one of them, or the plane's start, allows them to go on.</summary>
    public void Init()
    {
        isSpawningAllowed = false;
        _mainCamera = _camera.Get<Camera>()!;
        UpdateCameraPositions(cameraZDepth);
        _cameraWidth = (cameraCornerUpRight - cameraCornerUpLeft).Length;
    }

    /// <param name="depth">From the camera.</param>
    public void UpdateCameraPositions(float depth)
    {
        cameraCornerUpLeft = _mainCamera.FromViewport((0, 1, depth));
        cameraCornerUpRight = _mainCamera.FromViewport((1, 1, depth));
        cameraCornerBtmLeft = _mainCamera.FromViewport((0, 0, depth));
        cameraCornerBtmRight = _mainCamera.FromViewport((1, 0, depth));
    }

    /// <summary>Somewhere beyond the left edge of what is seen.</summary>
    /// <inheritdoc cref="UpdateCameraPositions"/>
    public Vector3 GetRandomLeft(float depth)
    {
        UpdateCameraPositions(depth);
        return Calc.Lerp(cameraCornerUpLeft, cameraCornerBtmLeft, Chance.Share()) - Vector3.Right * _cameraWidth;
    }

    /// <summary>Somewhere beyond the right edge of what is seen.</summary>
    /// <inheritdoc cref="UpdateCameraPositions"/>
    public Vector3 GetRandomRight(float depth)
    {
        UpdateCameraPositions(depth);
        return Calc.Lerp(cameraCornerUpRight, cameraCornerBtmRight, Chance.Share()) + Vector3.Right * _cameraWidth;
    }

    /// <summary>Makes a thing that is switched off until its turn comes.</summary>
    private protected T MakeWaiting<T>(Template template) where T : Component
    {
        var thing = template.Make(_spawnContainer);
        thing.Active = false;
        return thing.Get<T>()!;
    }
}
