using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand that shows, again and again, how a thing is dragged.</summary>
internal sealed class TutorialDrag : SoleComponent<TutorialDrag>
{
    internal Transform finger = null!;
    internal Figure fingerSprite = null!;
    internal Animator fingerAnimator = null!;

    /// <summary>Where the hand comes from, counted from the thing.</summary>
    internal Vector2 beginOffset;

    /// <summary>Where in the world it drags to.</summary>
    internal Vector2 end;

    private const float Patience = 2;
    private const float FadeTime = 0.3f;

    private Tween? _delayedStart;
    private Tween? _motion;

    protected override void OnWake() => Publish();

    /// <summary>In place of a hint that waits or runs.</summary>
    public void PlayFingerAnimation(Transform target)
    {
        StopFingerTutorial();
        _delayedStart = Tweens.Call(Patience, () => Show(target.Position)).InRealTime().BoundTo(this);
    }

    public void StopFingerTutorial()
    {
        _delayedStart?.Kill();
        _motion?.Kill();
        _motion = fingerSprite.FadeTo(0, FadeTime);
    }

    private void Show(Vector2 target)
    {
        finger.Position = target + beginOffset;
        fingerSprite.Alpha = 0;
        fingerAnimator.Reset();
        _motion = new Sequence()
            .Append(fingerSprite.FadeTo(1, FadeTime))
            .Append(finger.MoveTo(target, 0.5f).Ease(Ease.OutSine))
            .Call(() => fingerAnimator.Set("down"))
            .Interval(0.5f)
            .Append(finger.MoveTo(end, 1.5f).Ease(Ease.OutSine))
            .Call(() => fingerAnimator.Set("up"))
            .Append(fingerSprite.FadeTo(0, FadeTime))
            .Endless();
    }
}
