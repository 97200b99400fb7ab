namespace Playhouse.Games.Cars;

/// <summary>Burns as strongly as the car is fast, but not while it brakes, and turns round when it drives back.</summary>
public sealed class Rockets : Component
{
    /// <summary>The car's speed as a share of <see cref="maxSpeed"/>, from -1 for full speed backwards to 1.</summary>
    internal float power;

    /// <summary>The car's speed at which they burn fully.</summary>
    internal float maxSpeed = 30;

    /// <summary>The number of its animator that is set to the power.</summary>
    internal string animatorStateName = "Value";
    internal bool shouldRotateOnMove;

    /// <summary>The sound of the flame. It is the louder, the more they burn.</summary>
    internal SoundSource? burning;

    /// <summary>The volume of the sound at full power.</summary>
    internal float volume = 0.4f;

    /// <summary>The rockets of a car whose motor is slower burn fully at a lower speed.</summary>
    private const float SlowMotor = 1400;
    private const float MaxSpeedOfSlowCar = 12;

    // The share of the way to its other side that a physics step takes.
    private const float Swing = 0.03f;
    private const float DrivesBack = -0.1f;

    private CarWheel? _carWheel;
    private Animator? _animator;
    private NameId _value;
    private bool _canSpread;

    protected override void OnStart()
    {
        Init();
        ListenUntilDestroyed(ScenesManager.OnGarageLoaded, SetSpreadDisable);
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, SetSpreadEnable);
    }

    protected override void OnStep()
    {
        if (!_canSpread || _carWheel.Alive() is not { } car)
            return;
        Burn(car.breaks ? 0 : Calc.Clamp(car.rb2d.Velocity.X / maxSpeed, -1, 1));
        if (shouldRotateOnMove)
            Transform.Angle = Calc.LerpAngle(Transform.Angle, power < DrivesBack ? 180 : 0, Swing);
    }

    public void Init()
    {
        _carWheel = CarWheel.instance;
        _animator = Get<Animator>();
        _value = animatorStateName;
        if (_carWheel is { maxSpeed: < SlowMotor })
            maxSpeed = MaxSpeedOfSlowCar;
    }

    private void SetSpreadEnable() => _canSpread = true;

    private void SetSpreadDisable()
    {
        Init();
        _canSpread = false;
        Burn(0);
        if (shouldRotateOnMove)
            Transform.Angle = 0;
    }

    private void Burn(float strength)
    {
        power = strength;
        _animator?.Set(_value, MathF.Abs(power));
        burning?.Volume = MathF.Abs(power) * volume;
    }
}
