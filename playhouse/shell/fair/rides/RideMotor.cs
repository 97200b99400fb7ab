namespace Playhouse.Shell;

/// <summary>
/// Lets something go round while a part of its ride is switched on: it sets off gently, and afterwards rolls on to its next halt.
/// </summary>
internal abstract class RideMotor : Component
{
    /// <summary>Seconds in which it gathers speed, and loses it.</summary>
    private const float Easing = 0.8f;

    /// <summary>The least share of its full speed, so that it arrives.</summary>
    private const float Slowest = 0.05f;

    internal Animator _part = null!;
    internal float _secondsPerRound;

    /// <summary>The number of places, evenly spread over a round, at which it may stop.</summary>
    internal int _halts;

    private float _speed;
    private float _share;

    protected virtual bool IsOn => _part.Enabled;

    protected override void OnStart() => Place(_share);

    protected override void OnFrame()
    {
        if (IsOn)
            Go(MathF.Min(_speed + Clock.FrameTime / Easing, 1));
        else if (_speed > 0)
            RollOn();
    }

    /// <param name="share">The share of the way round, from 0 to 1.</param>
    protected abstract void Place(float share);

    protected virtual void OnHalt() { }

    private void RollOn()
    {
        var secondsLeft = (1 - _share * _halts % 1) * _secondsPerRound / _halts;
        Go(MathF.Min(_speed, MathF.Max(secondsLeft / Easing, Slowest)));
        if (_speed * Clock.FrameTime < secondsLeft)
            return;
        _speed = 0;
        OnHalt();
    }

    private void Go(float speed)
    {
        _speed = speed;
        _share = (_share + speed * Clock.FrameTime / _secondsPerRound) % 1;
        Place(_share);
    }
}
