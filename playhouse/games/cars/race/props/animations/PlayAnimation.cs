namespace Playhouse.Games.Cars;

/// <summary>Rests until the car or a finger comes.</summary>
public sealed class PlayAnimation : Component, ITriggerEnter, IPointerDown
{
    private Animator _animator = null!;

    protected override void OnWake() => _animator = Get<Animator>()!;

    protected override void OnDisable() => _animator.Enabled = false;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() == null || _animator.Enabled)
            return;
        _animator.Reset();
        _animator.Enabled = true;
    }

    public void OnPointerDown(PointerEvent pointer) => _animator.Enabled = true;

    /// <summary>Called at the end of its clip.</summary>
    public void DisableAnimator() => _animator.SwitchOff();
}
