namespace Playhouse.Games.Cars;

/// <summary>
/// Lets the animator on its object hear commands while that is switched off, and begin anew whenever this component is switched on or off.
/// </summary>
public class AnimationStateKeeper : Component
{
    private Animator? _animator;

    protected override void OnEnable() => Rebind();

    protected override void OnDisable() => Rebind();

    private void Rebind()
    {
        _animator ??= Get<Animator>();
        if (_animator.Alive() is not { } animator)
            return;
        animator.KeepsState = true;
        animator.Reset();
    }
}
