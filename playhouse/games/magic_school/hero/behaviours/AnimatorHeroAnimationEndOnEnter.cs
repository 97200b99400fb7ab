namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's answer to an element ends with this state.</summary>
public sealed class AnimatorHeroAnimationEndOnEnter : DelayedOnEnter
{
    protected override void Act() => Signals.Get<HeroAnimationEndSignal>().Dispatch();
}
