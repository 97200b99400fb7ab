using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Stands over the field of a game, holds it while something else is on top, and brings up the game's menu.</summary>
public abstract class GameForm<TField> : Form where TField : PieceField
{
    /// <summary>Seconds in which the music steps back for the menu.</summary>
    private const float MusicFade = 0.5f;

    private const float MenuMusicVolume = 0.5f;

    private SceneLoader? _sceneLoader;
    private SoundSource? _gameMusic;

    private protected StatisticManager? _statistics;
    private protected TField? _gameField;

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
        _sceneLoader = null;
        _statistics = null;
        _gameField = null;
        _gameMusic = null;
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        InvalidateState();
        _gameMusic = Get<SoundSource>();
        _gameField = Scenes.Find<TField>();
        _statistics?.SetValue(StatisticKey.IsPlayedGame, 1);
        _statistics?.IsMiniGameWasRun = true;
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

    public override void BackButton() => ShowPause();

    public void OnSettingsButton() => ShowPause();

    private protected abstract void ShowPause();

    /// <summary>Shows the game's menu, for which the music steps back.</summary>
    private protected void ShowMenu<TMenu>(string typeName, Action<TMenu> prepare, Action<TMenu> left) where TMenu : PopupForm
    {
        // The field plays on until the next scene stands, and may come to its end meanwhile.
        if (GlobalSceneManager.Instance.IsLoading)
            return;
        PopupForm.Show(typeName,
            form =>
            {
                if (form is not TMenu menu)
                    return;
                _gameMusic?.VolumeTo(MenuMusicVolume, MusicFade);
                prepare(menu);
            },
            form =>
            {
                if (form is not TMenu menu)
                    return;
                _gameMusic?.VolumeTo(1, MusicFade);
                left(menu);
            });
    }

    private protected void GoHome()
    {
        if (Kernel.Singleton is not { } kernel)
            return;
        _sceneLoader?.SwitchToScene(kernel.MainMenu, ShapesScenes.MainMenu);
        // The field goes on until then, so that what was just finished still counts. Fingers don't.
        TouchManager.instance?.isPause = true;
    }
}
