namespace Playhouse.Core;

/// <summary>Forgets a trigger when its state is entered, so that a tap from before doesn't count any more.</summary>
public sealed class AnimatorResetTrigger : StateBehaviour
{
    internal string parameter = "";

    public override void OnEnter(Animator animator) => animator.Reset(parameter);
}
