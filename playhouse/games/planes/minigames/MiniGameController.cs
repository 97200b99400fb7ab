namespace Playhouse.Games.Planes;

/// <summary>A place in the sky at which the child can leave the flight for another game, and come back.</summary>
public sealed class MiniGameController : Component, ITriggerEnter, ITriggerExit
{
    /// <summary>What the camera looks at during the game. It may move.</summary>
    internal SceneObject _cameraTarget = null!;

    /// <summary>The camera's view during the game, in degrees.</summary>
    internal float _minigameFov;
    internal float _zoomDuration = 0.1f;

    /// <summary>Where the plane waits and comes back, from the middle of this place.</summary>
    internal Vector2 _planeExitOffset;

    internal SceneObject _buttonEnterObject = null!;
    internal SceneObject _buttonExitObject = null!;
    internal readonly SceneEvent _onMinigameInit = new();
    internal readonly SceneEvent _onMinigameExit = new();

    /// <summary>Seconds from one way in to the next. Each way flashes, and a child may drum on both in turn.</summary>
    private const float Rest = 1;

    /// <summary>The plane's animators that keep their states only for the time of the game.</summary>
    private readonly List<Animator> _keepingAnimators = [];

    private Button _minigameEnterButton = null!;
    private Button _minigameExitButton = null!;
    private Collider _mainCollider = null!;
    private SceneObject? _planeObject;
    private bool _isInMinigame;
    private float _entryTime = float.NegativeInfinity;

    /// <summary>Whether the child plays here.</summary>
    internal bool IsPlayed => _isInMinigame;

    protected override void OnWake() => _mainCollider = Get<Collider>()!;

    protected override void OnStart()
    {
        _planeObject = PlaneData.instance?.currentPlaneBehaviour?.SceneObject;
        GetButtonComponents();
    }

    protected override void OnLateFrame()
    {
        if (_isInMinigame)
            PlaneCamera.instance?.UpdatePositions();
    }

    /// <summary>A scene that ends during the game leaves the plane as the game found it.</summary>
    protected override void OnDisable()
    {
        if (!_isInMinigame)
            return;
        _isInMinigame = false;
        if (_planeObject.Alive() is not { } plane)
            return;
        StopKeepingStates();
        plane.Get<PlaneBehaviour>()!.Rescue(this);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!_isInMinigame && other.IsPlane())
            EnableEnterButton();
    }

    public void OnTriggerExit(Collider other)
    {
        if (!_isInMinigame && other.IsPlane())
            DisableEnterButton();
    }

    /// <summary>Takes the child from the flight into the game, unless something else has the plane.</summary>
    public void Init()
    {
        if (_isInMinigame || Clock.Time < _entryTime + Rest)
            return;
        if (_planeObject.Alive() is not { } plane || !plane.Get<PlaneBehaviour>()!.TryHold(this))
            return;
        Vehicles.Photograph.instance?.Flash();
        if (PlaneCamera.instance is { } camera)
            LookAtGame(camera);
        _mainCollider.Enabled = false;
        Park(plane);
        DisableEnterButton();
        EnableExitButton();
        Log.Info("Minigame init");
        _isInMinigame = true;
        _entryTime = Clock.Time;
        _onMinigameInit.Raise();
    }

    /// <summary>Gives the child the plane again.</summary>
    public void Exit()
    {
        if (!_isInMinigame)
            return;
        _mainCollider.Enabled = true;
        if (_planeObject.Alive() is { } plane)
            Return(plane);
        if (PlaneCamera.instance is { } camera)
            camera.FollowsPlane = camera.CanUpdate = true;
        DisableExitButton();
        _isInMinigame = false;
        _onMinigameExit.Raise();
        Vehicles.Photograph.instance?.Flash();
        Log.Info("Minigame exit");
    }

    public void GetButtonComponents()
    {
        _minigameEnterButton = _buttonEnterObject.Get<Button>()!;
        _minigameExitButton = _buttonExitObject.Get<Button>()!;
    }

    public void EnableEnterButton() => Enable(_minigameEnterButton, Init);

    public void DisableEnterButton() => _buttonEnterObject.Active = false;

    public void EnableExitButton() => Enable(_minigameExitButton, Exit);

    public void DisableExitButton()
    {
        _minigameExitButton.Clicked.Clear();
        _buttonExitObject.Active = false;
    }

    private static void Enable(Button button, Action click)
    {
        button.SceneObject.Active = true;
        button.Clicked.Clear();
        button.Clicked.Add(click);
    }

    private void LookAtGame(PlaneCamera camera)
    {
        camera.FollowsPlane = camera.CanUpdate = false;
        camera.SetPosition(_cameraTarget.Transform.Position.WithZ(-PlaneCameraRig.Distance));
        camera.Zoom(_minigameFov, _zoomDuration);
        camera.Target = _cameraTarget;
    }

    /// <summary>Steering ends first: a plane that is switched off doesn't hear that the finger is lifted.</summary>
    private void Park(SceneObject plane)
    {
        plane.Get<PlaneManualModeController>()?.SetModeAutopilot();
        KeepStates(plane);
        plane.Active = false;
        plane.Transform.Position = Transform.Position + (Vector3)_planeExitOffset;
    }

    private void Return(SceneObject plane)
    {
        var behaviour = plane.Get<PlaneBehaviour>()!;
        behaviour.Release(this);
        plane.Active = true;
        StopKeepingStates();
        // The engine has fallen silent, and starts with the next state that it hears of.
        behaviour.ForgetFlyingState();
    }

    /// <summary>Lets the plane remember, while it is switched off, that it flies and to which side.</summary>
    private void KeepStates(SceneObject plane)
    {
        foreach (var animator in plane.GetAllBelow<Animator>(Search.All))
        {
            if (animator.KeepsState)
                continue;
            animator.KeepsState = true;
            _keepingAnimators.Add(animator);
        }
    }

    private void StopKeepingStates()
    {
        foreach (var animator in _keepingAnimators)
            animator.KeepsState = false;
        _keepingAnimators.Clear();
    }
}
