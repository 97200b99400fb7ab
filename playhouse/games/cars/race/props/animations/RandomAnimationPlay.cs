namespace Playhouse.Games.Cars;

/// <summary>Chooses by chance what follows a state.</summary>
public sealed class RandomAnimationPlay : StateBehaviour
{
    internal string _parameter = "RandomIndex";

    /// <summary>The choices are the numbers from 1 up to, but without, this one.</summary>
    internal int _animationCount = 1;

    public override void OnEnter(Animator animator) => animator.Set(_parameter, Chance.Range(1, _animationCount));
}
