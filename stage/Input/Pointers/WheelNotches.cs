namespace Stage;

/// <summary>
/// Adds a touchpad's fine steps up to whole notches, for what scrolls from item to item. One swipe over it tells dozens, as does a wheel
/// that spins freely: the first few count as quickly as they come, the others only as quickly as a child can follow.
/// </summary>
public struct WheelNotches
{
    /// <summary>How many count at once.</summary>
    private const float Quick = 3;
    private const float PerSecond = 4;

    private float _rest;
    private int _direction;

    /// <summary>Of the quick ones, those that have counted lately.</summary>
    private float _spent;
    private float _time;
    private int _countedDirection;

    /// <summary>The whole notches that are due with this turn; half a notch is enough for the first.</summary>
    public int Add(float turn)
    {
        if (turn == 0)
            return 0;
        // What is left of a turn the other way would swallow this one's start, or make a notch of a tremble.
        if (MathF.Sign(turn) != _direction)
            _rest = 0;
        _direction = MathF.Sign(turn);
        _rest += MathF.Abs(turn);
        var whole = (int)(_rest + 0.5f);
        _rest -= whole;
        return whole == 0 ? 0 : Count(whole) * _direction;
    }

    private int Count(int notches)
    {
        var now = Clock.UnscaledTime;
        _spent = MathF.Max(0, _spent - (now - _time) * PerSecond);
        _time = now;
        var counted = Math.Clamp((int)(Quick - _spent), 0, notches);
        if (counted == 0)
            return 0;
        // Whoever turns back soon waits longer for the next one: what a child drums to and fro would flash.
        if (_spent > 0 && _direction != _countedDirection)
            _spent++;
        _spent += counted;
        _countedDirection = _direction;
        return counted;
    }
}
