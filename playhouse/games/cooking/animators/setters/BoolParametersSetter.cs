/*
 * Writes its bools into the animator in the order of the array, so the last of several entries
 * with one name stands.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Sets bools.</summary>
public sealed class BoolParametersSetter : ParameterBaseSetter
{
    internal BoolParameter[] _parameters = [];

    protected override void UpdateParameter(Animator animator)
    {
        foreach (var (name, value) in _parameters)
            animator.Set(name, value);
    }
}
