namespace Playhouse.Games.Boats;

/// <summary>Chooses the next rhythm of a drumming crab.</summary>
public sealed class CrabDrummerRandom : StateBehaviour
{
    /// <summary>One more than there are rhythms; they count from 1.</summary>
    internal int animationCount = 3;

    private static readonly NameId parameter = "RandomAnimation";

    public override void OnEnter(Animator animator) => animator.Set(parameter, Chance.Range(1, animationCount));
}
