namespace Playhouse.Gameplay;

/// <summary>Permits only when its last permission is long enough ago.</summary>
public sealed class ByTimeRestriction : Component, IFilterBehaviour
{
    /// <summary>Seconds of game time.</summary>
    internal float _delay = 0.5f;

    private float _lastTime;

    public bool IsPermitted()
    {
        if (Clock.Time <= _lastTime + _delay)
            return false;
        _lastTime = Clock.Time;
        return true;
    }
}
