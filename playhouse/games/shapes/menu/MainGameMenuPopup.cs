namespace Playhouse.Games.Shapes;

/// <summary>The menu of the games with levels, in a pause and after each level.</summary>
public sealed class MainGameMenuPopup : GameMenuPopup<GameMenuResult>
{
    public const string TypeName = "MainGameMenu";

    private const int SortingOrder = 50;

    internal Button? mPrevLevelButton;
    internal Button? mNextLevelButton;
    internal Label? mLevelText;
    internal Button? mReplayButton;
    internal Button? mPlayButton;
    internal Button? mPlayNextButton;
    internal Button? mCloseButton;

    /// <summary>The child's way back into the level, as large as any other way to play.</summary>
    internal Button? _continueButton;

    internal Canvas? _canvas;

    private int _levelId;
    private int _currentLevelId;
    private int _maxLevelId;
    private bool _isLevelComplete;
    private bool _isLevelChanged;

    /// <summary>The chosen one, from 1 to <see cref="MaxLevelId"/>.</summary>
    public int LevelId
    {
        get => _levelId;
        set => Change(ref _levelId, Math.Max(1, Math.Min(value, _maxLevelId)));
    }

    public int MaxLevelId
    {
        get => _maxLevelId;
        set => Change(ref _maxLevelId, value);
    }

    /// <summary>The number of the level on the field.</summary>
    public int CurrentLevelId
    {
        get => _currentLevelId;
        set => Change(ref _currentLevelId, value);
    }

    /// <summary>It was opened because the level is done.</summary>
    public bool IsLevelComplete
    {
        get => _isLevelComplete;
        set => Change(ref _isLevelComplete, value);
    }

    private bool OffersNext => _isLevelComplete && !_isLevelChanged && _levelId < _maxLevelId;

    protected override void OnExpose()
    {
        base.OnExpose();
        _levelId = 0;
        _currentLevelId = 0;
        _maxLevelId = 0;
        (_isLevelComplete, _isLevelChanged) = (false, false);
    }

    protected override void OnActivate()
    {
        _canvas?.Order = SortingOrder;
        base.OnActivate();
    }

    public override void GotTop()
    {
        base.GotTop();
        InvalidateState();
    }

    protected override void OnAppear()
    {
        base.OnAppear();
        if (_isLevelComplete)
            _starsView?.ShowStars();
    }

    protected override void OnUpdateState()
    {
        base.OnUpdateState();
        mPrevLevelButton?.Interactable = _levelId > 1 && _maxLevelId > 1;
        mNextLevelButton?.Interactable = _levelId < _maxLevelId;
        mCloseButton?.Interactable = !_isLevelComplete;
        mCloseButton?.SceneObject.Active = !_isLevelComplete;
        mLevelText?.Text = $"{_levelId}";
        _continueButton?.SceneObject.Active = !_isLevelComplete && _levelId == _currentLevelId;
        mPlayNextButton?.SceneObject.Active = OffersNext;
        mReplayButton?.SceneObject.Active = !OffersNext && _levelId == _currentLevelId;
        mPlayButton?.SceneObject.Active = !OffersNext && _levelId != _currentLevelId;
    }

    public void OnNextLevelButton() => Choose(_levelId + 1);

    public void OnPrevLevelButton() => Choose(_levelId - 1);

    public void OnHomeButton() => Leave(GameMenuResult.Home);

    /// <summary>Plays the chosen level, from its start if it is the one on the field.</summary>
    public void OnPlayButton() => Leave(GameMenuResult.Start);

    public void OnPlayNextButton()
    {
        if (IsOpen)
            _levelId++;
        Leave(GameMenuResult.Start);
    }

    private void Choose(int levelId)
    {
        _starsView?.HideStars();
        LevelId = levelId;
        Change(ref _isLevelChanged, true);
    }
}
