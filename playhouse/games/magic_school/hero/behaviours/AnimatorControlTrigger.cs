namespace Playhouse.Games.MagicSchool;

/// <summary>Sets triggers, or takes them back, as its state is entered.</summary>
public sealed class AnimatorControlTrigger : StateBehaviour
{
    internal AnimatorTrigger[] _triggers = [];

    public override void OnEnter(Animator animator)
    {
        foreach (var (param, isSet) in _triggers)
        {
            if (isSet)
                animator.Set(param);
            else
                animator.Reset(param);
        }
    }
}
