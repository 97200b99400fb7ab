namespace Playhouse.Games.Cooking;

/// <summary>
/// Draws which variant of a following state is played, and lets one come only so many times in a row. It remembers its draws, so
/// each figure needs a machine of its own.
/// </summary>
public sealed class NonRepeatableIntParameterSetter : ParameterBaseSetter
{
    /// <summary>How often a value may come in a row. 0 and 1 both mean that none comes twice.</summary>
    internal int _maxRepeatCount;
    internal IntParameter _parameter;

    private int _currentRepeatCount;
    private int _previousRandomIndex = -1;

    protected override void UpdateParameter(Animator animator)
    {
        var index = _parameter.Draw();
        _currentRepeatCount = index == _previousRandomIndex ? _currentRepeatCount + 1 : 0;
        if (_currentRepeatCount >= _maxRepeatCount)
        {
            if (index == _previousRandomIndex)
                index = _parameter.DrawOtherThan(_previousRandomIndex);
            _currentRepeatCount = 0;
        }
        animator.Set(_parameter.Name, index);
        _previousRandomIndex = index;
    }
}
