using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A place where a game can be started. It shows where the game's pack is; a tap opens the game, or asks for the pack.</summary>
public abstract class BaseGameItem : Component
{
    internal DownloadableGame game = null!;

    /// <summary>The buttons that show the game's state; by default those on its own object.</summary>
    internal GameItemButtons? buttons;

    protected GameState currentState;

    private bool _isDownloading;

    public GamesType GameType => game.GamesType;

    private bool IsDownloaded => ContentPackDownloader.Instance!.IsAssetDownloaded(game.Key);

    protected sealed override void OnWake()
    {
        buttons ??= Get<GameItemButtons>();
        OnAwaken();
    }

    protected sealed override void OnEnable()
    {
        UpdateItemState();
        OnEnabled();
    }

    protected sealed override void OnStart()
    {
        ListenUntilDestroyed(Signals.Get<DeleteGameSignal>(), UpdateItemState);
        ListenUntilDestroyed(Signals.Get<DownloadStateChangedSignal>(), OnStateChanged);
        ListenUntilDestroyed(Signals.Get<UpdateDownloadSignal>(), UpdateProgressBar);
        UpdateItemState();
        OnStarted();
    }

    protected sealed override void OnDisable() => OnDisabled();

    protected sealed override void OnDestroy() => OnDestroyed();

    /// <summary>Asks anew where the pack is.</summary>
    public virtual void UpdateItemState() => SetCurrentState(ContentPackDownloader.Instance!.GetItemState(game.Key), IsDownloaded);

    public bool GetIsDownloadingState() => _isDownloading;

    public virtual void OnClick()
    {
        UIController.PlayClickSound();
        OnItemClicked();
        if (IsDownloaded)
        {
            OnItemDownloaded();
            return;
        }
        Signals.Get<TryDownloadStartSignal>().Dispatch(game);
        OnItemNotDownloaded();
    }

    protected virtual void OnStateChanged(string key, GameState state)
    {
        if (key == game.Key && state != currentState)
            SetCurrentState(state, IsDownloaded);
    }

    protected virtual void SetCurrentState(GameState state, bool isDownloaded)
    {
        if (buttons != null)
        {
            buttons.VisualizeGameState(state);
            buttons.IsDownloaded = isDownloaded;
            _isDownloading = state == GameState.IsLoading;
            Signals.Get<DownloadStateVisualizationUpdatedSignal>().Dispatch();
        }
        currentState = state;
    }

    protected virtual void UpdateProgressBar(string key, float percent)
    {
        if (key == game.Key && currentState is GameState.IsLoading or GameState.Processing)
            buttons?.UpdateProgressVisualizer(percent);
    }

    protected virtual void OnAwaken() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnStarted() { }

    protected virtual void OnDestroyed() { }

    /// <summary>Called at a tap, before it is known whether the pack is there.</summary>
    protected virtual void OnItemClicked() { }

    /// <summary>It was tapped, and its pack is there.</summary>
    protected virtual void OnItemDownloaded() { }

    /// <summary>It was tapped, and has asked for its pack.</summary>
    protected virtual void OnItemNotDownloaded() { }

    protected virtual void OnSceneLoadInvoked() { }

    /// <summary>Notes that the pack is here, for one that comes with the program.</summary>
    protected void MarkAsDownloaded()
    {
        if (!IsDownloaded)
            UserPreferences.Instance.SetStatusOfContentPack(game.Key, true);
    }
}
