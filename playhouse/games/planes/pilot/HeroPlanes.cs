using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The pilot, whose moods follow the flight.</summary>
public sealed class HeroPlanes : SoleComponent<HeroPlanes>
{
    internal float _heroScale = 1.4f;

    /// <summary>The height at which he lands beside the plane.</summary>
    internal float finishJumpEndHeight = -5.4f;

    public Animator heroAnimator { get; set; } = null!;

    protected override void OnWake() => Publish();

    public void SetHeroTrigger(string trigger) => heroAnimator.Set(trigger);

    public void ResetTransform()
    {
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.Scale = (_heroScale, _heroScale, 1);
    }

    public void StartHoldCycle() { }

    public void ExitHoldCycle() { }

    public void PlayTapAnimation() { }

    public void PlayHappyAnimation() { }

    public void ShowFinishStars() { }

    public void ShowSticker() { }

    public void ExitFromColoring() { }
}
