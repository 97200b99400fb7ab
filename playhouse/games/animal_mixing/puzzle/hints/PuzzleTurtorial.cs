using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand that shows the four steps of a puzzle. Each takes the place of the one that waits or runs.</summary>
internal sealed class PuzzleTurtorial : SoleComponent<PuzzleTurtorial>
{
    internal HintHand finger = null!;

    /// <summary>The piece to drag, and where in the world it goes.</summary>
    internal Transform legPosition = null!;
    internal Vector2 targetLegPos;

    /// <summary>The attachment to drag, and where in the world it goes.</summary>
    internal Transform attachmentPos = null!;
    internal Vector2 headPosition;

    internal Transform applyButtonPos = null!;
    internal LayoutRect nextButtonPos = null!;

    // Seconds before the hand comes, and before it comes to the next button. 0 where a child has rested long enough by then.
    internal float _delay = 2;
    internal float _nextButtonDelay = 7;

    private Tween? _callFinger;

    protected override void OnWake() => Publish();

    public void TutorialLegRobot() => Begin(_delay, () =>
        finger.BeginGesture(legPosition).Down().FadeIn().Rest(0.5f).MoveTo(targetLegPos, 0.5f).Up().Rest(1.5f).FadeOut().Repeat());

    public void TutorialAttachment() => Begin(_delay, () =>
        finger.BeginGesture(attachmentPos).Down().FadeIn().Rest(1).MoveTo(headPosition, 1).Up().FadeOut().Repeat());

    public void TutorialApplyButton() => Begin(_delay, () => finger.Tap(applyButtonPos));

    public void TutorialNextButton() => Begin(_nextButtonDelay, () => finger.Tap(nextButtonPos));

    public void HideFinger()
    {
        _callFinger?.Kill();
        finger.Hide();
        finger.fingerAnimator.Reset();
    }

    private void Begin(float delay, Action gesture)
    {
        HideFinger();
        _callFinger = Tweens.Call(delay, gesture).InRealTime().BoundTo(this);
    }
}
