/*
 * Makes the conditions of a transition true by writing values into the animator. SetParameters
 * first puts each parameter in the container back to its default, then lets Fulfil choose a value
 * for each condition from the parameter's kind and the comparison. Without an animator nothing
 * happens, and conditions on parameters that the container lacks are passed over.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Sets the parameters of its animator so that a transition is taken, and all others back to their defaults.</summary>
public class AnimatorParametersConfigurator : Component, IParametersConfigurator
{
    internal Animator? _animator;

    /// <summary>How far a value goes beyond the threshold that it is to pass.</summary>
    private const float ThresholdCrossValue = 1;

    public virtual void SetParameters(List<AnimatorCondition> conditions, AnimatorParametersContainer container)
    {
        if (_animator == null)
            return;
        // This has to come before the conditions: values left from an earlier step could open
        // another transition, and a reset afterwards would undo what the conditions have set.
        foreach (var (name, value) in container.Parameters)
            value.ResetValue(name, _animator);
        foreach (var condition in conditions)
            if (HasParameter(condition.ParameterName, container))
                Fulfil(_animator, condition, container.Parameters[condition.ParameterName].Type);
    }

    public virtual bool HasParameter(string? parameterName, AnimatorParametersContainer container) =>
        !string.IsNullOrEmpty(parameterName) && container.Parameters.ContainsKey(parameterName);

    private static void Fulfil(Animator animator, AnimatorCondition condition, ParameterKind kind)
    {
        var (mode, name, threshold) = condition;
        // For Greater with a threshold of 2.5, a float gets 3.5, while an int gets 3, since the
        // threshold is cut to 2 before 1 is added. Pairs without a case leave the parameter at its
        // default.
        switch (kind, mode)
        {
            case (ParameterKind.Float, AnimatorTransitionConditionType.Greater):
                animator.Set(name, threshold + ThresholdCrossValue);
                break;
            case (ParameterKind.Float, AnimatorTransitionConditionType.Less):
                animator.Set(name, threshold - ThresholdCrossValue);
                break;
            case (ParameterKind.Int, AnimatorTransitionConditionType.Equals):
                animator.Set(name, (int)threshold);
                break;
            // One above the threshold is both greater and unequal, so the same value serves both
            // comparisons.
            case (ParameterKind.Int, AnimatorTransitionConditionType.Greater or AnimatorTransitionConditionType.NotEqual):
                animator.Set(name, (int)threshold + 1);
                break;
            case (ParameterKind.Int, AnimatorTransitionConditionType.Less):
                animator.Set(name, (int)threshold - 1);
                break;
            case (ParameterKind.Bool, AnimatorTransitionConditionType.If or AnimatorTransitionConditionType.IfNot):
                animator.Set(name, mode == AnimatorTransitionConditionType.If);
                break;
            case (ParameterKind.Trigger, AnimatorTransitionConditionType.If):
                animator.Set(name);
                break;
        }
    }
}
