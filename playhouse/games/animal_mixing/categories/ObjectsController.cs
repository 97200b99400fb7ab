namespace Playhouse.Games.AnimalMixing;

/// <summary>Offers things one at a time in the bubble, until each has been sorted to its side.</summary>
internal sealed class ObjectsController : SceneController
{
    /// <summary>The last thing of the tree is always offered last.</summary>
    internal bool _isFixedFinalObject;

    /// <summary>Set only in a game of vehicles, which go on crossing the picture instead of having endings.</summary>
    internal AnimateEnabledObjects? _animateEnabledObjects;
    internal MoveCloud? _moveCloud;
    internal Transform _draggableObjects = null!;
    internal readonly SceneEvent PlayBegun = new();
    internal readonly SceneEvent GameCompleted = new();

    // Seconds after the last drop.
    private const float EndingsDelay = 0.5f;
    private const float CompletionDelay = 4;

    private const float BetweenEndings = 0.1f;

    private readonly List<DraggableObject> _listObjects = [];
    private DraggableObject[] _arrayObjects = [];
    private EndingTween[] _endTweens = [];
    private Tween? _finale;

    private bool IsTransport => _animateEnabledObjects != null;

    public override void TakeComponentProperties()
    {
        _endTweens = [.. SceneObject.GetAllBelow<EndingTween>(Search.All)];
        _arrayObjects = [.. _draggableObjects.SceneObject.GetAllBelow<DraggableObject>(Search.All)];
        _listObjects.AddRange(_arrayObjects);
        foreach (var ending in _endTweens)
            ending.TakeAnimator();
        foreach (var thing in _arrayObjects)
            thing.SetObjectController(this);
        _animateEnabledObjects?.TakeInitialPositions();
    }

    public override void PlayScene()
    {
        AnimateCircle.instance!.StartAnimate();
        GenerateObject();
        _animateEnabledObjects?.MoveObjects();
        _moveCloud?.FirstMove();
        PlayBegun.Raise();
    }

    public override void ResetScene()
    {
        _finale?.Kill();
        _listObjects.Clear();
        _listObjects.AddRange(_arrayObjects);
        foreach (var thing in _arrayObjects)
            thing.Reset();
        foreach (var ending in _endTweens)
            ending.FinalAnimation(switcher: false, delay: 0);
        _animateEnabledObjects?.ResetTweenPositions();
    }

    /// <summary>A thing has been placed: the next one comes, or the game is won.</summary>
    public void GiveNewObject(bool playSound)
    {
        if (_listObjects.Count == 0)
        {
            Win();
            return;
        }
        GenerateObject();
        if (playSound)
            CategorySoundsController.instance!.rightSound.Play();
    }

    private void GenerateObject()
    {
        var index = Chance.Range(0, _listObjects.Count - (_isFixedFinalObject ? 1 : 0));
        _listObjects[index].ActivateObject(isFirst: _listObjects.Count == _arrayObjects.Length);
        _listObjects.RemoveAt(index);
    }

    private void Win()
    {
        AnimateCircle.instance!.StopAnimate();
        CategorySoundsController.instance!.lastSound.Play();
        _finale = new Sequence()
            .InsertCall(EndingsDelay, PlayEndings)
            .InsertCall(CompletionDelay, GameCompleted.Raise)
            .InRealTime().BoundTo(this);
    }

    private void PlayEndings()
    {
        if (IsTransport)
            return;
        foreach (var (i, ending) in _endTweens.Index())
            ending.FinalAnimation(switcher: true, delay: BetweenEndings * i);
    }
}
