namespace Playhouse.Gameplay;

/// <summary>Pops when it is touched.</summary>
internal sealed class BalloonPop : Component, IPointerDown
{
    internal string _animatinoTrigger = "Boom";
    internal SoundSource _mainSource = null!;

    /// <summary>Raised when it has burst, and nothing of it is seen any more.</summary>
    internal readonly SceneEvent _popped = new();

    private Animator Animator => Get<Animator>()!;

    protected override void OnWake() => Animator.KeepsState = true;

    public void OnPointerDown(PointerEvent pointer) => Pop();

    public void Pop() => Animator.Set(_animatinoTrigger, true);

    public void PlaySound() => _mainSource.Play();

    public void Rebind() => Animator.Reset();
}
