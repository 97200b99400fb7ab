namespace Playhouse.Games.AnimalMixing;

/// <summary>Offers set after set, each of three things in any order, until all are in the places of their sizes.</summary>
internal sealed class SizesController : SceneController
{
    internal StackSize[] _stackSize = [];
    internal Transform[] _spawnPosition = [];
    internal float[] _spawnPositionXOnNarrowScreen = [];
    internal bool _useClouds;

    /// <summary>From the third set on, each set replaces the one before, except the first, which stays.</summary>
    internal bool _useHide;

    /// <summary>Seconds from the last drop to <see cref="GameCompleted"/>.</summary>
    internal float _delayBeforeShowRaccoon;
    internal SoundClip _sceneMusic = null!;
    internal SoundClip? _finalSound;
    internal Animator[] _animatorsToRebind = [];
    internal readonly SceneEvent GameCompleted = new();

    private const int SetSize = 3;
    private const int FirstSetThatHides = 3;
    private const float NarrowAspect = 1.4f;

    private Animator _finalScene = null!;
    private List<DragObjectSize> _listObjects = [];
    private DragObjectSize[] _previousObjects = [];

    // How many sets were taken, the one on offer included.
    private int _currentStack;
    private int _pastedObjects;

    private static SizesSoundsController Sounds => SizesSoundsController.instance!;

    public override void TakeComponentProperties()
    {
        _finalScene = Get<Animator>()!;
        foreach (var set in _stackSize)
            set.SetController(this);
    }

    public override void PlayScene()
    {
        Sounds.PlayMusic(_sceneMusic);
        Sounds.StopFinalSound();
        FitToScreen();
        if (_useClouds)
            MoveCloud.instance!.FirstMove();
        else
            MoveCloud.instance?.SceneObject.Active = false;

        _currentStack = 0;
        DisableDragableObjects();
        FillList();
        GenerateObject();
    }

    public override void ResetScene()
    {
        _finalScene.Reset();
        _finalScene.Enabled = false;
        foreach (var animator in _animatorsToRebind)
            animator.Reset();
    }

    public void GenerateObject()
    {
        for (var i = 0; i < SetSize; i++)
        {
            var thing = Chance.Pick(_listObjects);
            _listObjects.Remove(thing);
            thing.ActivateObject(_spawnPosition[i].Position, isFirst: _pastedObjects == 0);
        }
    }

    public void DisableDragableObjects()
    {
        foreach (var thing in _stackSize.SelectMany(set => set._objectSize))
            thing.Withdraw();
        _pastedObjects = 0;
    }

    /// <summary>Called as a drag begins: the set before may have to make room.</summary>
    public void CheckFlowerObjectAnimating()
    {
        if (!_useHide || _pastedObjects > 0 || _currentStack < FirstSetThatHides)
            return;
        foreach (var thing in _previousObjects)
            thing.Hide();
    }

    public void PastedObjects()
    {
        if (++_pastedObjects < SetSize)
            return;
        if (_currentStack >= _stackSize.Length)
        {
            Win();
            return;
        }
        FillList();
        // Before the count begins anew: that is how these things know that theirs is not the first turn.
        GenerateObject();
        _pastedObjects = 0;
    }

    private void FitToScreen()
    {
        if (Camera.Main!.Aspect >= NarrowAspect)
            return;
        foreach (var (point, x) in _spawnPosition.Zip(_spawnPositionXOnNarrowScreen))
            point.LocalPosition = (x, 0, 0);
    }

    private void FillList()
    {
        if (_currentStack > 0)
            _previousObjects = _stackSize[_currentStack - 1]._objectSize;
        _listObjects = [.. _stackSize[_currentStack++]._objectSize];
    }

    private void Win()
    {
        Tweens.Call(_delayBeforeShowRaccoon, GameCompleted.Raise).InRealTime().BoundTo(this);
        if (_finalSound != null)
            Sounds.PlayFinalSound(_finalSound);
        _finalScene.Enabled = true;
    }
}
