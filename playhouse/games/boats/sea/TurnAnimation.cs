using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Lets any one of a group stir.</summary>
public sealed class TurnAnimation : SoleComponent<TurnAnimation>
{
    internal Animator[] _animator = [];

    private static readonly NameId _idle = "Idle";

    protected override void OnWake() => Publish();

    public void NextAnimation()
    {
        if (_animator.Length > 0)
            Chance.Pick(_animator).Set(_idle);
    }
}
