/*
 * Runs one puzzle round: the pieces are scattered, counted as they are placed, and followed by the
 * attachments menu and the show. TakeComponentProperties must come before PlayScene, since it
 * collects the pieces and points that the round works on. Each placed piece calls
 * CheckCompletePuzzle, and the last one opens the menu. The ShowCase event of ShowScene then leads
 * to ChangeToShow. ResetScene clears the count, the taken points and _isGenerated, and only then
 * can PlayScene start another round.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>A figure lies in pieces. Put together, it is dressed with attachments, and then it has its show.</summary>
internal sealed class PuzzleController : SceneController
{
    /// <summary>Its children are where the pieces start: at least one for each.</summary>
    internal Transform _spawnPoints = null!;

    /// <summary>Its children are the places of the pieces, each with a <see cref="PositionProperty"/>.</summary>
    internal Transform _targetPoints = null!;

    /// <summary>Animator of the whole figure. Its entry state is the show.</summary>
    internal Animator _targetAnimator = null!;
    internal SceneObject _stackObjects = null!;
    internal AttachmentsController _attachmentsController = null!;
    internal SoundClip _playClip = null!;
    internal bool _isChangeAnimationByTap;
    internal ChangeAimationByTap _changeAnimationByTap = null!;
    internal readonly SceneEvent PuzzleCompleted = new();
    internal readonly SceneEvent PuzzleReset = new();

    private DragPuzzleObjects[] _listObjects = [];
    private List<PositionProperty> _positionsList = [];
    private int _pastedPuzzleObjects;
    private bool _isGenerated;

    protected override void OnEnable() => ShowScene.instance!.ShowCase += ChangeToShow;

    /// <summary>
    /// The ShowScene may already be gone when this is disabled, so a missing one is passed over
    /// here, though OnEnable requires it.
    /// </summary>
    protected override void OnDisable() => ShowScene.instance?.ShowCase -= ChangeToShow;

    public override void TakeComponentProperties()
    {
        _listObjects = [.. _stackObjects.GetAllBelow<DragPuzzleObjects>()];
        _positionsList = [.. _targetPoints.Children.Select(point => point.Get<PositionProperty>()!)];
        foreach (var piece in _listObjects)
            piece.SetObjectController(this);
    }

    public override void PlayScene()
    {
        if (_isGenerated)
            return;
        _isGenerated = true;
        // The animator's entry state is the show, so it stays off while the figure is in pieces,
        // until ChangeToShow turns it on.
        _targetAnimator.Enabled = false;
        ShowScene.instance!.ResetShowScene();
        Scatter();
        PuzzleSoundController.instance!.PlayCollectMusic();
    }

    public void CheckCompletePuzzle()
    {
        // With three pieces, counts 1 and 2 return here and 3 goes on. This relies on each piece
        // reporting once a round, and PasteObject turns the piece's collider off. The last piece
        // is still flying when the menu opens.
        if (++_pastedPuzzleObjects != _listObjects.Length)
            return;
        _attachmentsController.ActivateObjectToViewport();
        ShowScene.instance!.ShowAttachmentMenu();
        PuzzleCompleted.Raise();
    }

    public void ChangeToShow()
    {
        _targetAnimator.Reset();
        _targetAnimator.Enabled = true;
        _attachmentsController.PlayAnimations();
        PuzzleSoundController.instance!.PlayPuzzleSpecialMusic(_playClip);
        if (_isChangeAnimationByTap)
            _changeAnimationByTap.EnableTap(_targetAnimator);
    }

    public override void ResetScene()
    {
        _targetAnimator.Reset();
        _pastedPuzzleObjects = 0;
        foreach (var piece in _listObjects)
            piece.ResetObject();
        // A point left as taken would be skipped by ShowHint in the next round.
        foreach (var point in _positionsList)
            point.isTaken = false;
        _attachmentsController.ResetAttachments();
        BackgroundSwitcher.instance!.SwitchToPuzzle();
        if (_isChangeAnimationByTap)
            _changeAnimationByTap.DisableTap();
        _isGenerated = false;
        PuzzleReset.Raise();
    }

    private void Scatter()
    {
        List<Vector3> spots = [.. _spawnPoints.Children.Select(point => point.Position)];
        Chance.Shuffle(spots);
        // Piece i takes shuffled spot i. Four spots for three pieces leave one empty, while fewer
        // spots than pieces would throw here.
        foreach (var (i, piece) in _listObjects.Index())
            piece.ActivateObject(spots[i]);
    }
}
