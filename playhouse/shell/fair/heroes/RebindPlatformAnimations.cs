namespace Playhouse.Shell;

/// <summary>Lets animators begin anew whenever its object is switched on.</summary>
public sealed class RebindPlatformAnimations : Component
{
    internal Animator?[] animations = [];

    protected override void OnEnable()
    {
        foreach (var animator in animations)
            animator?.Reset();
    }
}
