using System.Runtime.CompilerServices;
using URandom = Playhouse.Games.MagicSchool.URandom;

namespace Playhouse.Games.Dressing;

/// <summary>Chooses among the variants of a state each time that it is entered, so that each comes before any comes again.</summary>
/// <param name="animationCount">How many there are.</param>
public sealed class DressingRandomAnimationPlay(int animationCount) : StateBehaviour
{
    /// <summary>Each hero has an order of its own.</summary>
    private readonly ConditionalWeakTable<Animator, URandom> _uRandoms = [];

    public string _parameter { get; init; } = "RandomIndex";

    public override void OnEnter(Animator animator)
    {
        if (!_uRandoms.TryGetValue(animator, out var random))
            _uRandoms.Add(animator, random = new URandom(0, animationCount - 1));
        animator.Set(_parameter, random.Next());
    }
}
