using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand that shows the four steps of a puzzle. Each takes the place of the one that waits or runs.</summary>
internal sealed class PuzzleTurtorial : SoleComponent<PuzzleTurtorial>
{
    internal Figure fingerSprite = null!;
    internal Animator fingerAnimator = null!;

    /// <summary>The piece to drag, and where in the world it goes.</summary>
    internal Transform legPosition = null!;
    internal Vector2 targetLegPos;

    /// <summary>The attachment to drag, and where in the world it goes.</summary>
    internal Transform attachmentPos = null!;
    internal Vector2 headPosition;

    internal Transform applyButtonPos = null!;
    internal LayoutRect nextButtonPos = null!;

    private const float Patience = 2;
    private const float NextButtonPatience = 7;
    private const float FadeTime = 0.3f;

    private Tween? _callFinger;
    private Tween? _fingerTween;

    private Transform Finger => fingerSprite.Transform;

    protected override void OnWake() => Publish();

    public void TutorialLegRobot() => Begin(Patience, legPosition, () => Grab()
        .Append(Finger.MoveTo(targetLegPos, 0.5f).Ease(Ease.OutSine))
        .Call(() => fingerAnimator.Set("up"))
        .Interval(1.5f)
        .Append(fingerSprite.FadeTo(0, FadeTime))
        .Endless());

    public void TutorialAttachment() => Begin(Patience, attachmentPos, () => Grab()
        .Interval(0.5f)
        .Append(Finger.MoveTo(headPosition, 1).Ease(Ease.OutSine))
        .Call(() => fingerAnimator.Set("up"))
        .Append(fingerSprite.FadeTo(0, FadeTime))
        .Endless());

    public void TutorialApplyButton() => Begin(Patience, applyButtonPos, Press);

    public void TutorialNextButton() => Begin(NextButtonPatience, nextButtonPos, Press);

    public void HideFinger()
    {
        _callFinger?.Kill();
        _fingerTween?.Kill();
        _fingerTween = fingerSprite.FadeTo(0, FadeTime);
        fingerAnimator.Reset();
    }

    private void Begin(float delay, Transform at, Func<Tween> gesture)
    {
        HideFinger();
        _callFinger = Tweens.Call(delay, () =>
        {
            Finger.Position = at.Position;
            _fingerTween = gesture().BoundTo(this);
        }).InRealTime().BoundTo(this);
    }

    private Sequence Grab() => new Sequence()
        .Call(() => fingerAnimator.Set("down"))
        .Append(fingerSprite.FadeTo(1, FadeTime))
        .Interval(0.5f);

    private Tween Press()
    {
        fingerAnimator.Set("press");
        return fingerSprite.FadeTo(1, FadeTime);
    }
}
