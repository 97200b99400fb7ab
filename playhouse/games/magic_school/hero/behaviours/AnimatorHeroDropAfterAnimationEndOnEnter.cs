namespace Playhouse.Games.MagicSchool;

/// <summary>Let go from now on, the raccoon stays in the air until its answer is over.</summary>
public sealed class AnimatorHeroDropAfterAnimationEndOnEnter : DelayedOnEnter
{
    protected override void Act() => Signals.Get<HeroDropAfterAnimationEndSignal>().Dispatch();
}
