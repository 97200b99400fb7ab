namespace Playhouse.Gameplay;

/// <summary>Throws a die for the transitions out of its state: "Random" becomes 1 to <see cref="maxRandom"/>.</summary>
internal sealed class RandomAnim(int maxRandom) : StateBehaviour
{
    public int maxRandom { get; } = maxRandom;

    public override void OnEnter(Animator animator) => animator.Set("Random", Chance.Range(1, maxRandom + 1));
}
