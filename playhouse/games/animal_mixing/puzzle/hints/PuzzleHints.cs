namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Chooses what the hand shows, and sends it away at a touch. A newcomer is shown each step at once; a child who has
/// done it before, only after a pause.
/// </summary>
internal sealed class PuzzleHints : Component
{
    internal PuzzleController _puzzle = null!;
    internal DragPuzzleObjects[] _pieces = [];
    internal DragAttachments[] _attachments = [];
    internal ScrollView _menu = null!;

    /// <summary>Seconds without a touch, on top of those that the hand waits by itself.</summary>
    internal float _pause = 5;

    private Component? _shown;
    private float _idleTime;
    private bool _hasPlacedPiece;
    private bool _hasScrolled;

    private static PuzzleTurtorial Hand => PuzzleTurtorial.instance!;

    private static PuzzlePhase CurrentPhase => ShowScene.instance!.CurrentPhase;

    private bool KnowsStep =>
        GameWithLoadableAssetInitializer.Instance.IsPassTutorial || _puzzle.IsOnRestart || (_hasPlacedPiece && CurrentPhase == PuzzlePhase.Puzzle);

    protected override void OnWake()
    {
        foreach (var piece in _pieces)
            piece.Pasted.Add(() => _hasPlacedPiece = true);
        // The wheel is no touch, but moves what the hand points at.
        _menu.Moved.Add(_ => _hasScrolled = true);
    }

    protected override void OnFrame()
    {
        _idleTime = Touches.Count > 0 || _hasScrolled ? 0 : _idleTime + Clock.FrameTime;
        _hasScrolled = false;
        var next = _idleTime > (KnowsStep ? _pause : 0) ? NextToTouch() : null;
        if (next == _shown)
            return;
        _shown = next;
        Show(next);
    }

    private Component? NextToTouch() => CurrentPhase switch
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

    private static void Show(Component? thing)
    {
        switch (thing)
        {
            case null:
                Hand.HideFinger();
                break;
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
}
