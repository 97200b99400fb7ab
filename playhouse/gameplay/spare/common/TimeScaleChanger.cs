namespace Playhouse.Gameplay;

/// <summary>Lets game time stand still. It goes on at the latest when this component is switched off or its scene ends.</summary>
public sealed class TimeScaleChanger : Component
{
    public const float DefaultTimeScale = 1;
    public const float StoppedTimeScale = 0;

    private bool _hasStopped;

    protected override void OnDisable()
    {
        if (_hasStopped)
            ResetTime();
    }

    public void StopTime()
    {
        Clock.Scale = StoppedTimeScale;
        _hasStopped = true;
    }

    public void ResetTime()
    {
        Clock.Scale = DefaultTimeScale;
        _hasStopped = false;
    }
}
