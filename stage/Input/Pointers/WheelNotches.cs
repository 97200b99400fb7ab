namespace Stage;

/// <summary>Adds a touchpad's fine steps up to whole notches, for what scrolls from item to item.</summary>
public struct WheelNotches
{
    private float _rest;
    private int _direction;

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
        return whole * _direction;
    }
}
