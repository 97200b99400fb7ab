namespace Playhouse.Games.MagicSchool;

/// <summary>Sets parameters as its state is entered. Of two for one parameter, the later counts.</summary>
public sealed class AnimatorControlBool : StateBehaviour
{
    internal AnimatorBool[] _booleans = [];

    public override void OnEnter(Animator animator)
    {
        foreach (var (param, state) in _booleans)
            animator.Set(param, state);
    }
}
