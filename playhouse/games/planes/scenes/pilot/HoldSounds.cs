namespace Playhouse.Games.Planes;

/// <summary>The pilot is heard as he holds on and as he lets go again, unless it was a mere tap, or something else moves him by then.</summary>
internal sealed class HoldSounds : StateBehaviour
{
    /// <summary>Seconds after which it is clear what he does next.</summary>
    private const float Settles = 0.3f;

    private static readonly NameId _holds = PilotStateMachine.Hold;
    private static readonly NameId _flies = PilotStateMachine.Flying;

    public override void OnEnter(Animator animator) => PlayOnceSettled(animator, _holds, HeroReaction.Hold);

    public override void OnExit(Animator animator) => PlayOnceSettled(animator, _flies, HeroReaction.EndHold);

    private static void PlayOnceSettled(Animator animator, NameId state, HeroReaction reaction) => Delay(animator, () =>
    {
        if (animator.IsIn(state))
            animator.SceneObject.GetAbove<CustomHeroSound>()?.PlayRandomAnimation(reaction);
    }, Settles);
}
