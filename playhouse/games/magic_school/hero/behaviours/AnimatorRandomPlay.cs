namespace Playhouse.Games.MagicSchool;

/// <summary>Lets chance choose among states that ask for a number of this parameter.</summary>
public sealed class AnimatorRandomPlay : StateBehaviour
{
    internal NameId parameter = "RandomIndex";
    internal int animationCount = 1;

    public override void OnEnter(Animator animator) => animator.Set(parameter, Chance.Range(0, animationCount));
}
