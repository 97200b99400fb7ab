namespace Playhouse.Games.AnimalMixing;

/// <summary>Has the hand show the step that a round has come to: a piece, an attachment, apply, next.</summary>
internal sealed class PuzzleHints : TutorialHints<Component>
{
    internal PuzzleController _puzzle = null!;
    internal DragPuzzleObjects[] _pieces = [];
    internal DragAttachments[] _attachments = [];
    internal ScrollView _menu = null!;

    private bool _hasPlacedPiece;

    private static PuzzleTurtorial Hand => PuzzleTurtorial.instance!;

    private static PuzzlePhase CurrentPhase => ShowScene.instance!.CurrentPhase;

    protected override bool KnowsStep =>
        GameWithLoadableAssetInitializer.Instance.IsPassTutorial || _puzzle.IsOnRestart
            || (_hasPlacedPiece && CurrentPhase == PuzzlePhase.Puzzle);

    protected override void OnWake()
    {
        foreach (var piece in _pieces)
            piece.Pasted.Add(() => _hasPlacedPiece = true);
        foreach (var thing in (DragObject[])[.. _pieces, .. _attachments])
        {
            thing.Pasted.Add(ReportSuccess);
            thing.Missed.Add(ReportMiss);
        }
        // The wheel is no touch, but moves what the hand points at.
        _menu.Moved.Add(_ => ReportActivity());
    }

    protected override Component? NextTarget() => CurrentPhase switch
    {
        PuzzlePhase.Puzzle => Array.Find(_pieces, static piece => piece.IsOnOffer),
        PuzzlePhase.Dressing when Array.Exists(_attachments, static attachment => attachment.IsPasted) => Hand.applyButtonPos,
        PuzzlePhase.Dressing => AttachmentInView(),
        PuzzlePhase.Show => Hand.nextButtonPos,
        _ => null,
    };

    private DragAttachments? AttachmentInView()
    {
        var view = _menu.Viewport!;
        foreach (var attachment in _attachments)
            if (attachment.IsOnOffer && view.Shape.Contains(view.ToLocal(attachment.Transform.Position)))
                return attachment;
        return null;
    }

    protected override void Show(Component thing)
    {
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
