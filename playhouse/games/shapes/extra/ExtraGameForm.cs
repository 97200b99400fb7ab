namespace Playhouse.Games.Shapes;

/// <summary>Stands over the endless game, and counts its score and its lives.</summary>
public sealed class ExtraGameForm : GameForm<ExtraGameField>
{
    public const string TypeName = "ExtraGame";

    internal const int Lives = 3;
    private const int ScorePerShape = 100;

    /// <summary>Seconds for the last shape to land, and its heart to nod off.</summary>
    private const float LastYawn = 1.5f;

    internal Label? mScoreText;
    internal PointProgressBar? mHpBar;
    internal PointProgressBar? mFormBar;
    internal readonly SceneEvent _scored = new();

    private int _hp = Lives;
    private int _score;

    protected override void OnActivate()
    {
        base.OnActivate();
        _gameField?.ShapeFixedEvent.Add(OnShapeFixed);
        _gameField?.ShapeLostEvent.Add(OnShapeLost);
        _gameField?.FormCountChangeEvent.Add(OnFormCountChanged);
        Restart();
    }

    protected override void OnDeactivate()
    {
        _gameField?.ShapeFixedEvent.Remove(OnShapeFixed);
        _gameField?.ShapeLostEvent.Remove(OnShapeLost);
        _gameField?.FormCountChangeEvent.Remove(OnFormCountChanged);
        _gameField = null;
        base.OnDeactivate();
    }

    public void Restart()
    {
        (_hp, _score) = (Lives, 0);
        _gameField.Alive()?.StartGame();
        Redraw();
    }

    protected override void OnUpdateState()
    {
        base.OnUpdateState();
        mScoreText?.Text = $"{_score}";
        Draw(mHpBar, _hp);
        Draw(mFormBar, _gameField?.ShapeFormCount ?? 0);
    }

    private static void Draw(PointProgressBar? bar, int value)
    {
        bar?.Value = value;
        bar?.UpdateState();
    }

    private void OnShapeFixed(ExtraGameField field)
    {
        _score += ScorePerShape;
        Redraw();
        _scored.Raise();
    }

    private void OnFormCountChanged(ExtraGameField field) => Redraw();

    private void OnShapeLost(ExtraGameField field)
    {
        _hp--;
        Redraw();
        if (_hp != 0)
            return;
        var best = _statistics?.GetValue(StatisticKey.ExtraGameBestScore) ?? 0;
        var isNewRecord = best < _score;
        if (isNewRecord)
        {
            _statistics?.SetValue(StatisticKey.ExtraGameBestScore, _score);
            _statistics?.Save();
        }
        field.EndGame();
        ShowGameMenu(isNewRecord, isGameOver: true);
    }

    private protected override void ShowPause() => ShowGameMenu(isNewRecord: false, isGameOver: false);

    private void ShowGameMenu(bool isNewRecord, bool isGameOver) => ShowMenu<ExtraGameMenuPopup>(ExtraGameMenuPopup.TypeName, menu =>
    {
        menu.isBackHidable = !isGameOver;
        menu._delay = isGameOver ? LastYawn : 0;
        menu.Score = _score;
        menu.IsNewRecord = isNewRecord;
        menu.IsGameOver = isGameOver;
    }, OnGameMenuDeactivate);

    private void OnGameMenuDeactivate(ExtraGameMenuPopup menu)
    {
        if (menu.Result == ExtraGameMenuResult.Restart)
            Restart();
        else if (menu.Result == ExtraGameMenuResult.Home)
            GoHome();
    }
}
