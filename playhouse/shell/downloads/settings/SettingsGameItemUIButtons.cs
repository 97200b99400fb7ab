namespace Playhouse.Shell;

/// <summary>The buttons of a game in the list of downloads, which also say that it is on this device.</summary>
public sealed class SettingsGameItemUIButtons : GameItemUIButtons
{
    internal SceneObject? downloadedButton;

    /// <summary>Seen in place of bar and number while another game is fetched first.</summary>
    internal SceneObject? _waitingText;
    internal SceneObject? _loadingView;

    public override void VisualizeGameState(GameState state)
    {
        if (state == GameState.Error)
            return;
        base.VisualizeGameState(state);
        if (state == GameState.Complete)
            SetDownloadedButtonState(true);
        _waitingText?.Active = state == GameState.Processing;
        _loadingView?.Active = state != GameState.Processing;
    }

    protected override void ToggleDownloadedButtonState(bool state) => downloadedButton?.Active = state;
}
