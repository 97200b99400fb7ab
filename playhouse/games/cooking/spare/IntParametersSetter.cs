/*
 * Writes its list of named ints into the animator it is given.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Sets ints.</summary>
public sealed class IntParametersSetter : ParameterBaseSetter
{
    internal IntParameter[] _parameters = [];

    protected override void UpdateParameter(Animator animator)
    {
        // Goes in list order; an empty list sets nothing.
        foreach (var (name, value) in _parameters)
            animator.Set(name, value);
    }
}
