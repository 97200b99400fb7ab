namespace Playhouse.Shell;

/// <summary>Starts animators one after another, so that like things don't move in step.</summary>
public sealed class DelayStartAnimations : Component
{
    /// <summary>
    /// Real seconds before the next animator starts. It grows with each of them, and the next enabling goes on from there.
    /// </summary>
    internal float delayBeforeStart;
    internal float delayBetweenLoop;
    internal Animator[] _animators = [];

    protected override void OnEnable()
    {
        foreach (var animator in _animators)
        {
            Tweens.Call(delayBeforeStart, () => animator.Enabled = true).InRealTime().BoundTo(animator);
            delayBeforeStart += delayBetweenLoop;
        }
    }
}
