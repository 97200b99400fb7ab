using URandom = Playhouse.Games.MagicSchool.URandom;

namespace Playhouse.Games.Dressing;

/// <summary>Chooses among the variants of a state each time that it is entered, so that each comes before any comes again.</summary>
/// <param name="animationCount">How many there are.</param>
public sealed class DressingRandomAnimationPlay(int animationCount) : StateBehaviour
{
    private readonly URandom _uRandom = new(0, animationCount - 1);

    public string _parameter { get; init; } = "RandomIndex";

    public override void OnEnter(Animator animator) => animator.Set(_parameter, _uRandom.Next());
}
