namespace Playhouse.Games.Cars;

/// <summary>A wheel whose spring grows soft and stiff by turns in races, so that the car bounces. It stands below the spring's picture.</summary>
public sealed class MonkeyWheelAnimation : Component
{
    /// <summary>The spring between wheel and body, which is stretched; null draws none.</summary>
    internal SpriteRenderer? WheelSpring;

    /// <summary>Of the car's wheels.</summary>
    internal int wheelIndex;

    /// <summary>How stiff the spring is after each bounce.</summary>
    internal float _upFrequency = 6;

    private const float DownDefaultFrequency = 2;
    private const float DownAccFrequency = 5;
    private const float UpDefaultFrequency = 6;
    private const float DecreaseTime = 0.5f;
    private const float IncreaseTime = 0.1f;
    private const float SpeedThreshold = 15;

    private CarWheel _car = null!;
    private CarState _carState;
    private float _startFrequency;
    private float _downFrequency;
    private float _time;
    private float _lastYPos;
    private bool _isRightScene;
    private bool _isPlayingAnimation;

    public bool IsAccelerating => MathF.Abs(_car.rb2d.Velocity.X) >= SpeedThreshold;

    private WheelJoint Wheel => _car.wheels[wheelIndex];

    protected override void OnWake()
    {
        _car = SceneObject.GetAbove<CarWheel>()!;
        ScenesManager.OnTrackLoaded += Begin;
        ScenesManager.OnGarageLoaded += ResetWheelAnimation;
    }

    protected override void OnStart() => _lastYPos = Transform.LocalPosition.Y;

    protected override void OnFrame()
    {
        StretchSpring();
        if (!_isRightScene)
            return;
        var state = IsAccelerating ? CarState.Accelerating : CarState.NotAccelerating;
        if (_car.isDragging || !_isPlayingAnimation || state != _carState)
            PlayAnimation(state == CarState.Accelerating ? DownAccFrequency : DownDefaultFrequency);
        _carState = state;
        Bounce();
    }

    protected override void OnDestroy()
    {
        ScenesManager.OnTrackLoaded -= Begin;
        ScenesManager.OnGarageLoaded -= ResetWheelAnimation;
    }

    /// <summary>From the spring's present stiffness down to this one, up again, and so on.</summary>
    public void PlayAnimation(float newDownFrequency)
    {
        _isPlayingAnimation = true;
        (_startFrequency, _downFrequency, _time) = (Wheel.Suspension.Frequency, newDownFrequency, 0);
    }

    public void StopAnimation() => _isPlayingAnimation = false;

    public void ResetWheelAnimation()
    {
        _isRightScene = false;
        SetFrequency(UpDefaultFrequency);
        StopAnimation();
    }

    private void Begin() => _isRightScene = true;

    private void Bounce()
    {
        const float round = DecreaseTime + IncreaseTime;
        _time = (_time + Clock.FrameTime) % round;
        // The way down takes most of the time; both are one swing together.
        var at = (1 - MathF.Cos(MathF.PI * _time / round)) / 2 * round;
        SetFrequency(at < DecreaseTime
            ? Calc.Lerp(_startFrequency, _downFrequency, at / DecreaseTime)
            : Calc.Lerp(_downFrequency, _upFrequency, (at - DecreaseTime) / IncreaseTime));
    }

    private void SetFrequency(float frequency) => Wheel.Suspension = Wheel.Suspension with { Frequency = frequency };

    /// <summary>Its lower end goes with the wheel.</summary>
    private void StretchSpring()
    {
        var way = Transform.LocalPosition.Y - _lastYPos;
        _lastYPos += way;
        if (WheelSpring is not { } spring || way == 0)
            return;
        spring.Size -= (0, way);
        spring.Transform.LocalPosition += new Vector3(0, way / 2);
    }
}
