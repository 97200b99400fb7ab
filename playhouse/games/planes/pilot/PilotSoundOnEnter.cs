namespace Playhouse.Games.Planes;

/// <summary>As the state begins, the pilot is heard.</summary>
internal sealed class PilotSoundOnEnter(HeroReaction reaction) : StateBehaviour
{
    public override void OnEnter(Animator animator) => animator.SceneObject.GetAbove<CustomHeroSound>()?.PlayRandomAnimation(reaction);
}
