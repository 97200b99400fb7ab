namespace Playhouse.Shell;

/// <summary>Those of a game in the list of downloads, which also say that it is on this device.</summary>
public sealed class SettingsGameItemUIButtons : GameItemUIButtons
{
    internal SceneObject? downloadedButton;

    public override void VisualizeGameState(GameState state)
    {
        if (state == GameState.Error)
            return;
        base.VisualizeGameState(state);
        if (state == GameState.Complete)
            SetDownloadedButtonState(true);
    }

    protected override void ToggleDownloadedButtonState(bool state) => downloadedButton?.Active = state;
}
