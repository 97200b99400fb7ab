namespace Playhouse.Games.Planes;

/// <summary>The starry sky: pieces that lie side by side without end, and come down into the picture as the camera climbs.</summary>
public sealed class StarsManager : Component
{
    /// <summary>The height of the camera from which on the stars twinkle.</summary>
    internal float _cameraMinY = 80;

    /// <summary>The pieces, each with its particles.</summary>
    internal SceneObject[] _listStars = [];

    /// <summary>The width of a piece.</summary>
    internal float _starsLength = 500;

    // Their height while the camera is low, and when it has reached the top.
    internal float _hidePosY = 500;
    internal float _showPosY = 100;

    /// <summary>The share of the camera's way up at which they begin to come down.</summary>
    internal float yToStartMove = 0.25f;

    private PlaneCamera? _planeCamera;
    private bool _isPlaneHigh;

    /// <summary>The number of the piece that lies on the right of the camera.</summary>
    private int _starsCount = -1;
    private int _currentStarsIndex;
    private bool _areStarsEnabled;
    private float _currentPosY;
    private Vector3 _currentPosition;

    protected override void OnWake()
    {
        _currentPosY = _hidePosY;
        Transform.Position = _currentPosition = Transform.Position with { Y = _hidePosY };
        DisableEmission();
    }

    protected override void OnStart() => _planeCamera = PlaneCamera.instance;

    protected override void OnStep()
    {
        if (_planeCamera.Alive() is { } camera)
            _currentPosY = Calc.Lerp(_hidePosY, _showPosY, Calc.InverseLerp(yToStartMove, 1, camera.RatioY));
    }

    protected override void OnFrame()
    {
        if (_planeCamera.Alive() == null)
            return;
        Transform.Position = _currentPosition = _currentPosition with { Y = _currentPosY };
        _isPlaneHigh = IsPlaneWithinRange();
        if (_isPlaneHigh)
            FollowCamera(_planeCamera!.Transform.Position.X);
        if (_isPlaneHigh && !_areStarsEnabled)
            EnableEmission();
        else if (!_isPlaneHigh && _areStarsEnabled)
            DisableEmission();
    }

    public void EnableEmission() => SetEmission(true);

    /// <summary>The stars that are there fade.</summary>
    public void DisableEmission() => SetEmission(false);

    public bool IsPlaneWithinRange() => _planeCamera.Alive()?.Transform.Position.Y >= _cameraMinY;

    /// <summary>Lays the two pieces between which the camera is.</summary>
    public void UpdateStarsPositionX()
    {
        _listStars[_currentStarsIndex].Transform.LocalPosition = (_starsLength * _starsCount, 0);
        _currentStarsIndex = (_currentStarsIndex + 1) % _listStars.Length;
        _listStars[_currentStarsIndex].Transform.LocalPosition = (_starsLength * (_starsCount - 1), 0);
    }

    private void FollowCamera(float x)
    {
        if (x >= _starsLength * _starsCount)
        {
            _starsCount++;
            UpdateStarsPositionX();
        }
        if (x < _starsLength * (_starsCount - 1))
        {
            _starsCount--;
            UpdateStarsPositionX();
        }
    }

    private void SetEmission(bool isOn)
    {
        _areStarsEnabled = isOn;
        foreach (var stars in _listStars)
            stars.GetBelow<ParticleEmitter>(Search.All)?.Emits = isOn;
    }
}
