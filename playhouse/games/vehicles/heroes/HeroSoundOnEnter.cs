namespace Playhouse.Games.Vehicles;

/// <summary>As the state begins, the hero is heard.</summary>
public sealed class HeroSoundOnEnter(Action<HeroSound> what) : StateBehaviour
{
    public override void OnEnter(Animator animator)
    {
        if (animator.Get<HeroSound>() is { } voice)
            what(voice);
    }
}
