/*
 * Walks the configured pairs in array order at the base class's moment; a true flag sets the
 * trigger, a false one resets it.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Sets triggers, or takes them back.</summary>
public sealed class TriggerParametersSetter : ParameterBaseSetter
{
    internal BoolParameter[] _parameters = [];

    protected override void UpdateParameter(Animator animator)
    {
        foreach (var (name, isSet) in _parameters)
        {
            if (isSet)
                animator.Set(name);
            else
                animator.Reset(name);
        }
    }
}
