namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon can be picked up again when its state is left, or can't any more.</summary>
public sealed class AnimatorHeroToggleCanDragStateOnExit : StateBehaviour
{
    internal bool _canDrag = true;

    public override void OnExit(Animator animator) => Signals.Get<HeroToggleCanDragStateSignal>().Dispatch(_canDrag);
}
