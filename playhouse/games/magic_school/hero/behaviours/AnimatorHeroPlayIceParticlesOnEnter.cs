/*
 * Sends the ice signal in the call that enters the state, without delay.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Ice splinters fly.</summary>
public sealed class AnimatorHeroPlayIceParticlesOnEnter : StateBehaviour
{
    public override void OnEnter(Animator animator) => Signals.Get<HeroPlayIceParticlesSignal>().Dispatch();
}
