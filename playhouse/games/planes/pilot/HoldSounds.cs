namespace Playhouse.Games.Planes;

/// <summary>The pilot is heard as he holds on and as he lets go again, unless he was only tapped or does something else by then.</summary>
internal sealed class HoldSounds : StateBehaviour
{
    /// <summary>Seconds after which a finger that lifts is no tap any more, to which he answers in another way.</summary>
    private const float HoldDelay = 0.7f;

    /// <summary>Seconds after which it is clear what he does next.</summary>
    private const float EndDelay = 0.3f;

    private static readonly NameId _holds = PilotStateMachine.Hold;
    private static readonly NameId _flies = PilotStateMachine.Flying;

    public override void OnEnter(Animator animator) => PlayIfStill(animator, _holds, HeroReaction.Hold, HoldDelay);

    public override void OnExit(Animator animator) => PlayIfStill(animator, _flies, HeroReaction.EndHold, EndDelay);

    private static void PlayIfStill(Animator animator, NameId state, HeroReaction reaction, float delay) => Delay(animator, () =>
    {
        if (animator.IsIn(state))
            animator.SceneObject.GetAbove<CustomHeroSound>()?.PlayRandomAnimation(reaction);
    }, delay);
}
