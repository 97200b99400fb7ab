/*
 * Ties a level's end and the pause button to one menu, and keeps the child's progress per game
 * type in the statistics. A finished level raises the progress, saves it and opens the menu; the
 * choice made there starts a level or leads home when the menu closes.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Stands over the field of the games with levels, and brings up their menu.</summary>
public sealed class MainGameForm : GameForm<GameField>
{
    public const string TypeName = "MainGame";

    protected override void OnActivate()
    {
        base.OnActivate();
        _gameField?.LevelCompleteEvent.Add(OnGameFieldLevelComplete);
        _statistics?.Save();
    }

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
        // Progress only rises: finishing level 3 with 5 open leaves 5, finishing level 5 opens 6.
        var next = field.LevelId + 1;
        if (GetLastOpenedLevelId() < next)
            SetLastOpenedLevelId(next);
        _statistics?.Save();
        ShowGameMenu(isLevelComplete: true);
    }

    private protected override void ShowPause() => ShowGameMenu(isLevelComplete: false);

    private void ShowGameMenu(bool isLevelComplete) =>
        ShowMenu<MainGameMenuPopup>(MainGameMenuPopup.TypeName, menu => PrepareMenu(menu, isLevelComplete), OnGameMenuDeactivate);

    private void PrepareMenu(MainGameMenuPopup menu, bool isLevelComplete)
    {
        // Must come before LevelId, whose setter clamps to this maximum. After the last of 10
        // levels the progress is 11, and the menu still ends at 10.
        menu.MaxLevelId = Math.Min(_gameField?.LevelCount ?? 1, GetLastOpenedLevelId());
        menu.LevelId = _gameField?.LevelId ?? 1;
        menu.CurrentLevelId = menu.LevelId;
        menu.IsLevelComplete = isLevelComplete;
        menu.isBackHidable = !isLevelComplete;
    }

    private void OnGameMenuDeactivate(MainGameMenuPopup menu)
    {
        // With None neither branch runs, and the level on the field stays as it is.
        if (menu.Result == GameMenuResult.Start)
            _gameField.Alive()?.StartLevel(menu.LevelId);
        else if (menu.Result == GameMenuResult.Home)
            GoHome();
    }
}
