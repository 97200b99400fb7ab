using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Shows and hides the bubble in the middle of a sorting game.</summary>
internal sealed class AnimateCircle : SoleComponent<AnimateCircle>
{
    public const string ShowState = "BeginCircleShow";

    private Animator _animator = null!;

    protected override void OnWake()
    {
        PublishIfFirst();
        _animator = Get<Animator>()!;
    }

    public void StartAnimate()
    {
        _animator.Reset("Hide");
        _animator.Play(ShowState);
    }

    public void StopAnimate() => _animator.Set("Hide");
}
