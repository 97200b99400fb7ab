namespace Playhouse.Games.Cars;

/// <summary>
/// Belongs on a wheel: its spring grows soft and stiff by turns in races, so that the car bounces. In garages it is still.
/// </summary>
public sealed class MonkeyWheelAnimation : Component
{
    /// <summary>The spring between wheel and body, which is stretched; null draws none.</summary>
    internal SpriteRenderer? WheelSpring;

    /// <summary>Its place among the car's wheels, counted from front to rear.</summary>
    internal int wheelIndex;

    /// <summary>How stiff the spring is after each bounce.</summary>
    internal float _upFrequency = 6;

    /// <summary>It bounces: a race is on.</summary>
    internal bool _isRightScene;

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
    private float _springTop;
    private bool _isPlayingAnimation;

    public bool IsAccelerating => MathF.Abs(_car.rb2d.Velocity.X) >= SpeedThreshold;

    private WheelJoint Wheel => _car.wheels[wheelIndex];

    protected override void OnWake()
    {
        _car = SceneObject.GetAbove<CarWheel>()!;
        if (WheelSpring is { } spring)
            _springTop = spring.Transform.LocalPosition.Y + spring.Size.Y / 2;
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, Begin);
        ListenUntilDestroyed(ScenesManager.OnGarageLoaded, ResetWheelAnimation);
    }

    protected override void OnFrame()
    {
        if (!_isRightScene)
            return;
        // On the finger it is held stiff, and begins anew.
        if (_car.isDragging)
        {
            StopAnimation();
            return;
        }
        var state = IsAccelerating ? CarState.Accelerating : CarState.NotAccelerating;
        if (!_isPlayingAnimation || state != _carState)
            PlayAnimation(state == CarState.Accelerating ? DownAccFrequency : DownDefaultFrequency);
        _carState = state;
        Bounce();
    }

    protected override void OnLateFrame() => StretchSpring();

    /// <summary>Swings the stiffness from its present value down to this one, up again, and so on.</summary>
    public void PlayAnimation(float newDownFrequency)
    {
        _isPlayingAnimation = true;
        _startFrequency = Wheel.Suspension.Frequency;
        _downFrequency = newDownFrequency;
        _time = 0;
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
        if (WheelSpring is not { } spring)
            return;
        var foot = Transform.LocalPosition.Y;
        spring.Size = spring.Size with { Y = _springTop - foot };
        spring.Transform.LocalPosition = spring.Transform.LocalPosition with { Y = (_springTop + foot) / 2 };
    }
}
