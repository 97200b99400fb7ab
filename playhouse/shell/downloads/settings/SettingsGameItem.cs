namespace Playhouse.Shell;

/// <summary>A game in the list of downloads: it shows what the game weighs and fetches its pack, but never opens it.</summary>
public class SettingsGameItem : BaseGameItem
{
    /// <summary>Its pack comes with the program.</summary>
    internal bool _isLocal;
    internal Label? sizeText;

    /// <summary>What the game weighs, in MiB; -1 while it is unknown.</summary>
    public float CachedSize => UserPreferences.Instance.GetCachedSizeOfContentPack(game.Key);

    protected override void OnAwaken()
    {
        if (_isLocal)
            MarkAsDownloaded();
    }

    protected override void OnStarted()
    {
        ListenUntilDestroyed(Signals.Get<DeleteGameSignal>(), OnDeletedGame);
        ListenUntilDestroyed(Signals.Get<SizeReceivedSignal>(), OnSizeReceived);
        ListenUntilDestroyed(Languages.Changed, FindSize);
        FindSize();
    }

    public override void OnClick()
    {
        if (currentState is GameState.Processing or GameState.Complete)
            UIController.PlayClickSound();
        else
            base.OnClick();
    }

    /// <summary>Shows the game as waiting at once, since the look at the connection may take a while. A refusal takes this back.</summary>
    protected override void OnItemClicked()
    {
        if (currentState == GameState.CanDownload)
            SetCurrentState(GameState.Processing, isDownloaded: false);
    }

    internal static string TextOf(float size) => Megabytes.TextOf(size, "F1");

    /// <summary>Called when a game was deleted, perhaps another one: what is on its way keeps its progress.</summary>
    protected virtual void OnDeletedGame()
    {
        if (currentState != GameState.IsLoading)
            buttons?.UpdateProgressVisualizer(0);
    }

    private void OnSizeReceived(string key, float size)
    {
        if (key == game.Key)
            ShowSize(size);
    }

    private void FindSize()
    {
        if (CachedSize < 0)
            Signals.Get<SizeGetSignal>().Dispatch(game.LabelReference);
        else
            ShowSize(CachedSize);
    }

    private void ShowSize(float size) => sizeText?.Text = TextOf(size);
}
