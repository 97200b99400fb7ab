namespace Playhouse.Shell;

/// <summary>Crawls while its book comes.</summary>
internal sealed class Bookworm : Component
{
    /// <summary>Switched on while the book comes.</summary>
    internal SceneObject _progress = null!;

    private Animator _animator = null!;

    protected override void OnWake() => _animator = SceneObject.GetBelow<Animator>()!;

    protected override void OnFrame() => _animator.Set(BookwormAnimations.IsCrawling, _progress.Active);
}
