namespace Playhouse.Core;

/// <summary>Sets a yes or no when its state is entered.</summary>
public sealed class AnimatorSetBool : StateBehaviour
{
    internal string parameter = "";
    internal bool value;

    public override void OnEnter(Animator animator) => animator.Set(parameter, value);
}
