namespace Playhouse.Games.Cars;

/// <summary>Its animator begins anew whenever this is switched on or off, and at no other time.</summary>
public sealed class AnimationStateKeeper : Component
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
