/*
 * Handles one loose piece of the figure, from lying at a spawn point to flying into its recorded
 * place. TakeProperties records that place and must run before the piece is activated or dragged.
 * A drag straightens the piece and lights two hints; PasteObject then marks its point as taken and
 * reports to the PuzzleController, while a miss goes through GoBack to the spawn point.
 * ResetObject undoes all this for the next round. All motions go through _motion, so a new one
 * replaces the one before.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>A piece of the figure. Whichever point accepts it, it lands where it stood when the template was made.</summary>
internal sealed class DragPuzzleObjects : DragToZone
{
    /// <summary>The tag of the points that accept it.</summary>
    internal string tagObject = "";

    /// <summary>Its scale and its turn while it lies loose.</summary>
    internal float magnificationFactor;
    internal float previewAngleZ;

    /// <summary>Lights up while it is held, and so does the first of the false points that is still free.</summary>
    internal SpriteRenderer targetPointSprite = null!;
    internal SpriteRenderer[] falsePointSprites = [];

    private const int OffsetOrder = 100;

    private PuzzleController _puzzleController = null!;
    private PuzzleSetParentDrag _puzzleSetParent = null!;
    private int _initialSortingOrder;
    private Vector3 _targetTakeObjectPosition;
    private Vector3 _initialPosition;
    private Vector3 _initialRotation;
    private Vector3 _initialScale;
    private SpriteRenderer? _choosedFalseSprite;
    private Tween? _motion;

    public override Vector3 Goal => Transform.Parent!.ToWorld(_targetTakeObjectPosition);

    protected override string DropName => tagObject;

    private Vector3 LooseScale => (magnificationFactor, magnificationFactor, 0);

    public void SetObjectController(PuzzleController controller)
    {
        _puzzleController = controller;
        TakeProperties();
    }

    /// <summary>
    /// The order matters: the homes of the travelling parts are noted before SetToPrepareDrag hangs
    /// them on this piece, and the target is read after it, because that call sets the piece's
    /// local position.
    /// </summary>
    public void TakeProperties()
    {
        _puzzleSetParent = Get<PuzzleSetParentDrag>()!;
        _puzzleSetParent.SetInitialPosition();
        _puzzleSetParent.SetToPrepareDrag();
        _targetTakeObjectPosition = Transform.LocalPosition;
        _initialRotation = Transform.LocalAngles;
        _initialScale = Transform.Scale;
        _initialSortingOrder = Order;
    }

    public void ActivateObject(Vector3 position)
    {
        Transform.Position = _initialPosition = position;
        Transform.Angles = (0, 0, previewAngleZ);
        Transform.Scale = LooseScale;
        SceneObject.Active = true;
    }

    protected override void BeginDrag()
    {
        // A piece with order 3 is held at 103, and so stays above loose pieces whose own orders
        // are below that.
        Order = _initialSortingOrder + OffsetOrder;
        Move(new Sequence()
            .Append(Transform.ScaleTo(1, TimeTween))
            .Join(Transform.TurnLocalTo(_initialRotation, TimeTween)));
        targetPointSprite.Enabled = true;
        ShowHint();
    }

    public void ShowHint()
    {
        // With points taken, free, free, the second one lights up. If none is free, Find gives
        // null and no false point is lit.
        _choosedFalseSprite = Array.Find(falsePointSprites, static point => !point.Get<PositionProperty>()!.isTaken);
        _choosedFalseSprite?.Enabled = true;
    }

    protected override void EndDrag() => HideHints();

    protected override void ReturnAction() => ReturnPuzzle();

    public override void PasteObject()
    {
        PuzzleSoundController.instance!.PlayPuzzle();
        // Its own point is marked, whichever point accepted the drop, and ShowHint passes over
        // marked points from then on.
        targetPointSprite.Get<PositionProperty>()!.isTaken = true;
        Collider.Enabled = false;
        Order = _initialSortingOrder;
        // The travelling parts go back to their own parents only on arrival, so they fly along
        // with the piece until then.
        Move(new Sequence()
            .Append(Transform.MoveLocalTo(_targetTakeObjectPosition, TimeTween))
            .Join(Transform.TurnLocalTo(_initialRotation, TimeTween))
            .Join(Transform.ScaleTo(_initialScale, TimeTween))
            .OnDone(_puzzleSetParent.SetPasteToTargetParent));
        _puzzleController.CheckCompletePuzzle();
    }

    public void ReturnPuzzle()
    {
        PuzzleSoundController.instance!.PlayWrong();
        GoBack(ShakeAndReturn);
    }

    /// <summary>
    /// Goes back without the shake and the wrong sound that ReturnPuzzle gives.
    /// </summary>
    protected override void Slip() => GoBack(Return);

    public void ResetObject()
    {
        LetGo();
        HideHints();
        _motion?.Kill();
        SceneObject.Active = false;
        (Transform.Scale, Transform.LocalAngles) = (Vector3.One, _initialRotation);
        Collider.Enabled = true;
        // The parts go to their recorded homes before they are hung on the piece again, so that
        // each round starts from the same arrangement.
        _puzzleSetParent.SetPasteToTargetParent();
        _puzzleSetParent.SetToPrepareDrag();
        Order = _initialSortingOrder;
    }

    private void GoBack(Func<Vector3, Sequence> how) => Move(how(_initialPosition)
        .Join(Transform.ScaleTo(LooseScale, TimeTween))
        .Join(Transform.TurnTo(previewAngleZ, TimeTween))
        .OnDone(() => Order = _initialSortingOrder));

    private void Move(Tween motion)
    {
        _motion?.Kill();
        _motion = motion;
    }

    private void HideHints()
    {
        targetPointSprite.Enabled = false;
        _choosedFalseSprite?.Enabled = false;
    }
}
