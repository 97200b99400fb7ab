namespace Playhouse.Games.MagicSchool;

/// <summary>Gives the raccoon its own colors back.</summary>
public sealed class AnimatorHeroChangeDefaultColorOnExit : DelayedBehaviour
{
    public override void OnExit(Animator animator) => ActLater(animator);

    protected override void Act() => Signals.Get<HeroChangeToDefaultColorSignal>().Dispatch();
}
