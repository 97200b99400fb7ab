namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the potion that was picked, and the pattern of its fruits. Its clips call the operations at the end.</summary>
public sealed class PotionsBook : Component
{
    private static readonly NameId _reset = "reset";
    private static readonly NameId _blink = "blink";

    internal Animator _animator = null!;

    /// <summary>The bottle's fills, by their potion.</summary>
    internal Dictionary<PotionColor, SceneObject> _fills = [];

    internal Dictionary<PatternType, SceneObject> _patterns = [];

    internal readonly SceneEvent BookShow = new();
    internal readonly SceneEvent BookMoveOnTable = new();
    internal readonly SceneEvent FruitsAnimate = new();

    private SceneObject? _currentPattern;
    private SceneObject? _currentFill;
    private Vector3 _ownScale;

    protected override void OnWake() => _ownScale = Transform.Scale;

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
        _currentPattern?.Active = false;
        _currentFill?.Active = false;
    }

    public void GetTargetPattern(PatternType pattern, int count)
    {
        _currentPattern = _patterns.GetValueOrDefault(pattern) ?? _currentPattern;
        _currentPattern?.Active = true;
    }

    public void GetPotionColor(PotionColor color, bool isMix)
    {
        _currentFill = _fills.GetValueOrDefault(color) ?? _currentFill;
        _currentFill?.Active = true;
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
