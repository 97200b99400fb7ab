namespace Playhouse.Games.Cooking;

/// <summary>
/// Draws which variant of a following state is played. It remembers its draws, so each figure needs a machine of its own.
/// </summary>
public sealed class RandomIntParameterSetter : ParameterBaseSetter
{
    /// <summary>Whether the same value is never drawn twice in a row.</summary>
    internal bool _requiresUnique = true;
    internal IntParameter _parameter;

    private int _previousRandomIndex = -1;

    protected override void UpdateParameter(Animator animator)
    {
        var index = _requiresUnique ? _parameter.DrawOtherThan(_previousRandomIndex) : _parameter.Draw();
        animator.Set(_parameter.Name, index);
        _previousRandomIndex = index;
    }
}
