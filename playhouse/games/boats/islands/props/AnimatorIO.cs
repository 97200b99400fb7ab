namespace Playhouse.Games.Boats;

/// <summary>Lets events switch on what an animator does.</summary>
public sealed class AnimatorIO : Component
{
    private Animator _animator = null!;

    protected override void OnWake() => _animator = Get<Animator>()!;

    public void SetBool(string name) => _animator.Set(name, true);
}
