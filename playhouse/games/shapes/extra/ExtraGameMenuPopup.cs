namespace Playhouse.Games.Shapes;

/// <summary>The menu of the endless game, in a pause and at its end.</summary>
public sealed class ExtraGameMenuPopup : GameMenuPopup<ExtraGameMenuResult>
{
    public const string TypeName = "ExtraGameMenu";

    internal Label? mScoreText;
    internal Button? _closeButton;

    /// <summary>What there is to choose while the game can go on.</summary>
    internal SceneObject? _pauseChoices;

    /// <summary>What there is to choose when it is over.</summary>
    internal SceneObject? _endChoices;

    /// <summary>It has come up at the end of a game.</summary>
    internal readonly SceneEvent _feast = new();

    private bool _isNewRecord;
    private bool _isGameOver;
    private int _score;

    public int Score
    {
        get => _score;
        set => Change(ref _score, value);
    }

    /// <summary>The score is a new record, which earns the stars.</summary>
    public bool IsNewRecord
    {
        get => _isNewRecord;
        set => Change(ref _isNewRecord, value);
    }

    /// <summary>The game is over: there is no way back into it.</summary>
    public bool IsGameOver
    {
        get => _isGameOver;
        set => Change(ref _isGameOver, value);
    }

    protected override void OnExpose()
    {
        base.OnExpose();
        (_isNewRecord, _isGameOver) = (false, false);
        // So that the first score counts as a change, whatever it is.
        _score = int.MinValue;
    }

    protected override void OnAppear()
    {
        base.OnAppear();
        if (_isNewRecord)
            _starsView?.ShowStars();
        if (_isGameOver)
            _feast.Raise();
    }

    protected override void OnUpdateState()
    {
        base.OnUpdateState();
        mScoreText?.Text = $"{_score}";
        _closeButton?.SceneObject.Active = !_isGameOver;
        _pauseChoices?.Active = !_isGameOver;
        _endChoices?.Active = _isGameOver;
    }

    public void OnHomeButton() => Leave(ExtraGameMenuResult.Home);

    public void OnRestartButton() => Leave(ExtraGameMenuResult.Restart);
}
