using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand that shows the four steps of a puzzle. Each takes the place of the one before.</summary>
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

    protected override void OnWake() => Publish();

    public void TutorialLegRobot() =>
        finger.BeginGesture(legPosition).Down().FadeIn().Rest(0.5f).MoveTo(targetLegPos, 0.5f).Up().Rest(1.5f).FadeOut().Repeat();

    public void TutorialAttachment() =>
        finger.BeginGesture(attachmentPos).Down().FadeIn().Rest(1).MoveTo(headPosition, 1).Up().FadeOut().Repeat();

    public void TutorialApplyButton() => finger.Tap(applyButtonPos);

    public void TutorialNextButton() => finger.Tap(nextButtonPos);

    public void HideFinger()
    {
        finger.Hide();
        finger.fingerAnimator.Reset();
    }
}
