/*
 * Chooses what the tutorial hand points at from the phase ShowScene is in, and starts the matching
 * gesture of PuzzleTurtorial. OnWake turns the events of pieces, attachments, menu and controller
 * into reports; NextTarget then names a component, Show hands its place and goal to the hand, and
 * Hide stops it. Both singletons must be published before their phase or hand is asked for.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Has the hand show the step that a round has come to: a piece, an attachment, apply, next.</summary>
internal sealed class PuzzleHints : Hints<Component>
{
    internal PuzzleController _puzzle = null!;
    internal DragPuzzleObjects[] _pieces = [];
    internal DragAttachments[] _attachments = [];
    internal ScrollView _menu = null!;

    private readonly HashSet<DragAttachments> _triedOn = [];
    /// <summary>
    /// Set by the first piece that lands and kept through a puzzle reset, which empties only
    /// _triedOn.
    /// </summary>
    private bool _hasPlacedPiece;

    private static PuzzleTurtorial Hand => PuzzleTurtorial.instance!;

    private static PuzzlePhase CurrentPhase => ShowScene.instance!.CurrentPhase;

    /// <summary>
    /// Before the tutorial is passed or the puzzle restarted, a placed piece proves knowledge of
    /// the Puzzle phase alone; Dressing and Show still count as unknown.
    /// </summary>
    protected override bool KnowsStep =>
        GameWithLoadableAssetInitializer.Instance.IsPassTutorial || _puzzle.IsOnRestart
            || (_hasPlacedPiece && CurrentPhase == PuzzlePhase.Puzzle);

    protected override void OnWake()
    {
        foreach (var piece in _pieces)
        {
            piece.Pasted.Add(() => _hasPlacedPiece = true);
            piece.Pasted.Add(ReportSuccess);
            piece.Missed.Add(ReportMiss);
        }
        foreach (var attachment in _attachments)
        {
            attachment.Pasted.Add(() => ReportWorn(attachment));
            attachment.Missed.Add(ReportMiss);
        }
        _puzzle.PuzzleReset.Add(_triedOn.Clear);
        // The wheel is no touch, but moves what the hand points at.
        _menu.Moved.Add(_ => ReportActivity());
    }

    /// <summary>
    /// Arms are tried from the top, so a held thing wins over the phase, and one worn attachment is
    /// enough to lead on to the apply button. In Show the result stays null until the next button
    /// is active, six seconds after apply.
    /// </summary>
    protected override Component? NextTarget() => CurrentPhase switch
    {
        // A finger that only touches it doesn't send the hand elsewhere.
        _ when Shown is DragToZone { IsHeld: true } => Shown,
        PuzzlePhase.Puzzle => Array.Find(_pieces, static piece => piece.IsOnOffer),
        PuzzlePhase.Dressing when Array.Exists(_attachments, static attachment => attachment.IsPasted) => Hand.applyButtonPos,
        PuzzlePhase.Dressing => AttachmentInView(),
        PuzzlePhase.Show when Hand.nextButtonPos.SceneObject.Active => Hand.nextButtonPos,
        _ => null,
    };

    /// <summary>A child who puts on the same things again and again may not know how to go on.</summary>
    private void ReportWorn(DragAttachments attachment)
    {
        if (_triedOn.Add(attachment))
            ReportSuccess();
    }

    private DragAttachments? AttachmentInView()
    {
        // Positions are in the world and the shape is in the viewport's own space, hence ToLocal.
        // Just the attachment's position is tested, so one that is scrolled halfway out may still
        // be chosen.
        var view = _menu.Viewport!;
        foreach (var attachment in _attachments)
            if (attachment.IsOnOffer && view.Shape.Contains(view.ToLocal(attachment.Transform.Position)))
                return attachment;
        return null;
    }

    protected override void Show(Component thing)
    {
        // The gestures read the hand's fields when they begin, so place and goal are set first.
        // Whatever no case matches is treated as the next button.
        switch (thing)
        {
            case DragPuzzleObjects piece:
                (Hand.legPosition, Hand.targetLegPos) = (piece.Transform, piece.Goal);
                Hand.TutorialLegRobot();
                break;
            case DragAttachments attachment:
                (Hand.attachmentPos, Hand.headPosition) = (attachment.Transform, attachment.Goal);
                Hand.TutorialAttachment();
                break;
            case var button when button == Hand.applyButtonPos:
                Hand.TutorialApplyButton();
                break;
            default:
                Hand.TutorialNextButton();
                break;
        }
    }

    protected override void Hide() => Hand.HideFinger();
}
