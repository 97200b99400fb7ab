namespace Playhouse.Games.Cars;

/// <summary>Lets something else on the road start an animation.</summary>
public sealed class AnimationPlay : Component
{
    public void PlayAnimation() => Get<Animator>()?.Enabled = true;
}
