namespace Playhouse.Games.MagicSchool;

/// <summary>Gives the raccoon one of its magic colors.</summary>
public sealed class AnimatorHeroChangeRandomColorOnEnter : DelayedOnEnter
{
    protected override void Act() => Signals.Get<HeroChangeToRandomColorSignal>().Dispatch();
}
