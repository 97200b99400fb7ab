namespace Playhouse.Games.MagicSchool;

/// <summary>Of states that ask for a number of a parameter, lets another one follow next time.</summary>
internal sealed class TakesTurns : StateBehaviour
{
    internal NameId _parameter;
    internal int _next;

    public override void OnEnter(Animator animator) => animator.Set(_parameter, _next);
}
