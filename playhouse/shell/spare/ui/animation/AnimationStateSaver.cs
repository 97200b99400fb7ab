namespace Playhouse.Shell;

/// <summary>Switches an animator with itself, which then goes on where it stopped.</summary>
public sealed class AnimationStateSaver : Component
{
    internal Animator _animator = null!;

    protected override void OnEnable() => SwitchAnimatorState(true);

    protected override void OnStart() => _animator.KeepsState = true;

    protected override void OnDisable() => SwitchAnimatorState(false);

    public void SwitchAnimatorState(bool isOn) => _animator.Alive()?.Enabled = isOn;
}
