namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's answer to an element is over when this state is left.</summary>
public sealed class AnimatorHeroAnimationEndOnExit : StateBehaviour
{
    public override void OnExit(Animator animator) => Signals.Get<HeroAnimationEndSignal>().Dispatch();
}
