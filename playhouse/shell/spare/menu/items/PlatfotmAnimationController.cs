namespace Playhouse.Shell;

/// <summary>Switches single animators of an island on and off.</summary>
public sealed class PlatfotmAnimationController : Component
{
    internal Animator[] Animators = [];

    public void EnableAnimator(int index) => Animators[index].Enabled = true;

    public void DisableAnimator(int index) => Animators[index].Enabled = false;
}
