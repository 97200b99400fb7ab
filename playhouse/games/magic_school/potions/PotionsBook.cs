namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the potion that was picked, and the pattern of its fruits. Its clips call the operations at the end.</summary>
public sealed class PotionsBook : Component
{
    private static readonly NameId _reset = "reset";
    private static readonly NameId _blink = "blink";

    internal Animator _animator = null!;

    internal SceneObject _yellowFill = null!;
    internal SceneObject _redFill = null!;
    internal SceneObject _blueFill = null!;
    internal SceneObject _greenFill = null!;
    internal SceneObject _pinkFill = null!;
    internal SceneObject _purpleFill = null!;
    internal SceneObject _mixColorFill = null!;
    internal SceneObject _orangeFill = null!;

    internal SceneObject _peasPattern = null!;
    internal SceneObject _stripsHorizontalPattern = null!;
    internal SceneObject _zigZagPattern = null!;
    internal SceneObject _stripsVerticalPattern = null!;
    internal SceneObject _wavesDiagonalPattern = null!;
    internal SceneObject _trianglesPattern = null!;
    internal SceneObject _speckPattern = null!;
    internal SceneObject _meshesPattern = null!;

    internal readonly SceneEvent BookShow = new();
    internal readonly SceneEvent BookMoveOnTable = new();
    internal readonly SceneEvent FruitsAnimate = new();

    private SceneObject _currentPattern = null!;
    private SceneObject _currentFill = null!;
    private Vector3 _ownScale;

    protected override void OnWake()
    {
        _currentPattern = _peasPattern;
        _currentFill = _greenFill;
        _ownScale = Transform.Scale;
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<PotionsResetTheGameSignal>(), ResetTheBook);
        ListenUntilDisabled(Signals.Get<SetTargetPatternSignal>(), GetTargetPattern);
        ListenUntilDisabled(Signals.Get<PotionsTargetPotionColorSignal>(), GetPotionColor);
        ListenUntilDisabled(Signals.Get<PotionsStartTheGameSignal>(), BookPopups);
    }

    protected override void OnStart() => ResetTheBook();

    /// <summary>Hides the book until the next potion.</summary>
    public void ResetTheBook()
    {
        _animator.Set(_reset);
        Transform.Position = Transform.Angles = Transform.Scale = Vector3.Zero;
        _currentPattern.Active = _currentFill.Active = false;
    }

    public void GetTargetPattern(PatternType pattern, int count)
    {
        _currentPattern = pattern switch
        {
            PatternType.peasPattern => _peasPattern,
            PatternType.stripsHorizontalPattern => _stripsHorizontalPattern,
            PatternType.zigZagPattern => _zigZagPattern,
            PatternType.stripsVerticalPattern => _stripsVerticalPattern,
            PatternType.wavesDiagonalPattern => _wavesDiagonalPattern,
            PatternType.trianglesPattern => _trianglesPattern,
            PatternType.speckPattern => _speckPattern,
            PatternType.meshesPattern => _meshesPattern,
            _ => _currentPattern,
        };
        _currentPattern.Active = true;
    }

    public void GetPotionColor(PotionColor color, bool isMix)
    {
        _currentFill = color switch
        {
            PotionColor.Orange => _orangeFill,
            PotionColor.Blue => _blueFill,
            PotionColor.Yellow => _yellowFill,
            PotionColor.MixColor => _mixColorFill,
            PotionColor.Green => _greenFill,
            PotionColor.Pink => _pinkFill,
            PotionColor.Purple => _purpleFill,
            PotionColor.Red => _redFill,
            _ => _currentFill,
        };
        _currentFill.Active = true;
    }

    /// <summary>Shows the book in its own size again: its clip lets it grow out of nothing.</summary>
    public void BookPopups()
    {
        Transform.Scale = _ownScale;
        _animator.Reset(_reset);
        _animator.Set(_blink);
    }

    public void PlaySound() => BookShow.Raise();

    public void PlayBookMoveSound() => BookMoveOnTable.Raise();

    public void PlayFruitsAnimationSound() => FruitsAnimate.Raise();

    /// <summary>The book lies on the table, and the child may begin.</summary>
    public void MoveBookOnToTable()
    {
        Signals.Get<DragEnabledSignal>().Dispatch(true);
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
    }
}
