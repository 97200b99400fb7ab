namespace Playhouse.Games.MagicSchool;

/// <summary>Magic lifts the raccoon into the air.</summary>
public sealed class AnimatorHeroPlayMagicParticlesOnEnter : StateBehaviour
{
    public override void OnEnter(Animator animator) => Signals.Get<HeroEnableMagicParticlesSignal>().Dispatch();
}
