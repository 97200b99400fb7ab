/*
 * Sends the reset signal in the same call that enters the state, without delay.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's boredom begins anew.</summary>
public sealed class AnimatorHeroResetTouchTimerOnEnter : StateBehaviour
{
    public override void OnEnter(Animator animator) => Signals.Get<HeroResetTouchTimerSignal>().Dispatch();
}
