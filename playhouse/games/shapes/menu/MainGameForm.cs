namespace Playhouse.Games.Shapes;

/// <summary>Stands over the field of the games with levels, and brings up their menu.</summary>
public sealed class MainGameForm : Form
{
    public const string TypeName = "MainGame";

    /// <summary>Seconds.</summary>
    private const float MusicFade = 0.5f;

    private const float MenuMusicVolume = 0.5f;

    private SceneLoader? _sceneLoader;
    private StatisticManager? _statistics;
    private GameField? _gameField;
    private SoundSource? _gameMusic;

    protected override void OnExpose()
    {
        base.OnExpose();
        _statistics = IoC.Resolve<StatisticManager>();
        _sceneLoader = IoC.Resolve<SceneLoader>();
        _sceneLoader?.currentForm = this;
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _sceneLoader.Alive()?.currentForm = null;
        (_sceneLoader, _statistics, _gameField, _gameMusic) = (null, null, null, null);
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        InvalidateState();
        _gameMusic = Get<SoundSource>();
        _gameField = Scenes.Find<GameField>();
        _gameField?.LevelCompleteEvent.Add(OnGameFieldLevelComplete);
        if (_statistics == null)
            return;
        _statistics.SetValue(StatisticKey.IsPlayedGame, 1);
        _statistics.IsMiniGameWasRun = true;
        _statistics.Save();
    }

    public override void GotTop()
    {
        base.GotTop();
        _gameField.Alive()?.Continue();
    }

    public override void LostTop()
    {
        base.LostTop();
        _gameField.Alive()?.Pause();
    }

    public override void BackButton() => ShowGameMenu(isLevelComplete: false);

    public void OnSettingsButton() => ShowGameMenu(isLevelComplete: false);

    /// <summary>The highest level that the child may play.</summary>
    public int GetLastOpenedLevelId() => ProgressKey is { } key ? Math.Max(1, _statistics?.GetValue(key) ?? 0) : 1;

    public void SetLastOpenedLevelId(int levelId)
    {
        if (ProgressKey is { } key)
            _statistics?.SetValue(key, levelId);
    }

    private StatisticKey? ProgressKey => _gameField?.GameType switch
    {
        nameof(LevelType.Colors) => StatisticKey.ColorsLevel,
        nameof(LevelType.Sizes) => StatisticKey.SizesLevel,
        nameof(LevelType.Names) => StatisticKey.NamesLevel,
        _ => null,
    };

    private void OnGameFieldLevelComplete(GameField field)
    {
        var next = field.LevelId + 1;
        if (GetLastOpenedLevelId() < next)
            SetLastOpenedLevelId(next);
        _statistics?.Save();
        ShowGameMenu(isLevelComplete: true);
    }

    private void ShowGameMenu(bool isLevelComplete) =>
        PopupForm.Show(MainGameMenuPopup.TypeName, form => PrepareMenu(form, isLevelComplete), OnGameMenuDeactivate);

    private void PrepareMenu(Form form, bool isLevelComplete)
    {
        if (form is not MainGameMenuPopup menu)
            return;
        _gameMusic?.VolumeTo(MenuMusicVolume, MusicFade);
        menu.MaxLevelId = Math.Min(_gameField?.LevelCount ?? 1, GetLastOpenedLevelId());
        menu.LevelId = _gameField?.LevelId ?? 1;
        menu.CurrentLevelId = menu.LevelId;
        menu.IsLevelComplete = isLevelComplete;
        menu.isBackHidable = !isLevelComplete;
    }

    private void OnGameMenuDeactivate(Form form)
    {
        if (form is not MainGameMenuPopup menu)
            return;
        _gameMusic?.VolumeTo(1, MusicFade);
        if (menu.Result == GameMenuResult.Start)
            _gameField.Alive()?.StartLevel(menu.LevelId);
        else if (menu.Result == GameMenuResult.Home && Kernel.Singleton is { } kernel)
            _sceneLoader?.SwitchToScene(kernel.MainMenu, ShapesScenes.MainMenu);
    }
}
