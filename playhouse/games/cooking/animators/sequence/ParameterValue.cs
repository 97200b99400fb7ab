/*
 * Keeps a parameter's default and writes it back into an animator, in the form that fits its kind.
 * A trigger has no value to restore, so it is taken back instead, lest one that is still set open
 * a transition later.
 */
namespace Playhouse.Games.Cooking;

/// <summary>A parameter's kind and default.</summary>
public sealed record ParameterValue(ParameterKind Type, bool BoolValue = false, float FloatValue = 0, int IntValue = 0)
{
    public void ResetValue(string name, Animator animator)
    {
        switch (Type)
        {
            case ParameterKind.Float:
                animator.Set(name, FloatValue);
                break;
            case ParameterKind.Int:
                animator.Set(name, IntValue);
                break;
            case ParameterKind.Bool:
                animator.Set(name, BoolValue);
                break;
            case ParameterKind.Trigger:
                animator.Reset(name);
                break;
        }
    }
}
