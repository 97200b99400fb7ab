namespace Playhouse.Games.MagicSchool;

/// <summary>Sets a parameter as its state is entered, so that another of several states follows next time.</summary>
internal sealed class ParameterCycler : StateBehaviour
{
    internal NameId _parameter;
    internal int _next;

    public override void OnEnter(Animator animator) => animator.Set(_parameter, _next);
}
