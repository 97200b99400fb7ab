namespace Playhouse.Games.Planes;

/// <summary>An exhaust flame, the longer the faster its plane is.</summary>
public sealed class FlameAnimationController : Component
{
    /// <summary>Its width sets the length of the flame.</summary>
    internal Transform _flameControl = null!;
    internal float _maxPlaneSpeed = 24;
    internal float _minControlScale = 0.6f;
    internal float _maxControlScale = 1;

    /// <summary>Whether the plane says when the flame begins.</summary>
    internal bool _manualFlameInit;

    /// <summary>It grows from nothing between these heights of the camera.</summary>
    internal bool _heightDependantFlames;
    internal float _minYThreshold;
    internal float _maxYThreshold;

    private static readonly NameId _initTrigger = "Init";
    private static readonly NameId _isFastBool = "IsFast";
    private static readonly NameId _stopTrigger = "Stop";

    private Animator _flameAnimator = null!;
    private bool _isInit;
    private float _currentFlamePower;
    private float _yPositionMultiplier;

    protected override void OnWake() => _flameAnimator = Get<Animator>()!;

    protected override void OnFrame()
    {
        if (!_isInit || PlaneData.instance?.currentPlaneBehaviour is not { } plane)
            return;
        CalculateFlamePower();
        _flameControl.Scale = _flameControl.Scale with { X = _currentFlamePower };
        _flameAnimator.Set(_isFastBool, plane.Mode is PlaneMode.Turbo or PlaneMode.Manual);
    }

    public void InitFlameManually()
    {
        if (_manualFlameInit)
            InitFlame();
        else
            Log.Error($"You're using manual flame init method. Manual Flame Init must be 'true'. {SceneObject.Path}");
    }

    public void InitFlame()
    {
        if (PlaneData.instance?.currentPlaneBehaviour == null)
            return;
        _flameAnimator.Reset();
        _flameAnimator.Set(_initTrigger);
        _isInit = true;
    }

    public void StopFlame() => _flameAnimator.Set(_stopTrigger);

    public void OnPlanesLoaded()
    {
        if (!_manualFlameInit)
            InitFlame();
    }

    public void OnOutDoorLoaded() => ResetFlame();

    public void OnPaintingSceneLoadStart() => ResetFlame();

    public void ResetFlame()
    {
        _flameAnimator.Reset();
        _isInit = false;
    }

    /// <summary>Sets the flame's length by the plane's speed and, where asked, the camera's height. Without a camera it stays.</summary>
    public void CalculateFlamePower()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane || _heightDependantFlames && PlaneCamera.instance == null)
            return;
        _currentFlamePower = Calc.Lerp(_minControlScale, _maxControlScale, Calc.InverseLerp(0, _maxPlaneSpeed, plane.Velocity));
        if (!_heightDependantFlames)
            return;
        _yPositionMultiplier = Calc.InverseLerp(_minYThreshold, _maxYThreshold, PlaneCamera.instance!.Transform.Position.Y);
        _currentFlamePower *= _yPositionMultiplier;
    }
}
