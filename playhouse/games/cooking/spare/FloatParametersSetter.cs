/*
 * Writes its list of named floats into the animator it is given.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Sets floats.</summary>
public sealed class FloatParametersSetter : ParameterBaseSetter
{
    internal FloatParameter[] _parameters = [];

    protected override void UpdateParameter(Animator animator)
    {
        // If a name occurs twice, the later value stays.
        foreach (var (name, value) in _parameters)
            animator.Set(name, value);
    }
}
