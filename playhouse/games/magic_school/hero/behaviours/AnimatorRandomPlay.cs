namespace Playhouse.Games.MagicSchool;

/// <summary>Sets a parameter to a random number as its state is entered, by which the animator chooses the next state.</summary>
public sealed class AnimatorRandomPlay : StateBehaviour
{
    internal NameId parameter = "RandomIndex";
    internal int animationCount;

    public override void OnEnter(Animator animator) => animator.Set(parameter, Chance.Range(0, animationCount));
}
