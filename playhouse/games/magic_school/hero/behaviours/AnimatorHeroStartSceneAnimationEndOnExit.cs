namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon has arrived when this state is left.</summary>
public sealed class AnimatorHeroStartSceneAnimationEndOnExit : StateBehaviour
{
    public override void OnExit(Animator animator) => Signals.Get<StartSceneAnimationEndSignal>().Dispatch();
}
