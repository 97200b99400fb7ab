namespace Playhouse.Shell;

/// <summary>A row of the list of downloads, with one view to fetch its game and one to delete it.</summary>
public sealed class SettingsDownloadedContentChecker : Component
{
    /// <summary>False for what comes with the program.</summary>
    internal bool _isDownloadableContent;
    internal SettingsGameItemUIButtons settingsGameViewButton = null!;
    internal SceneObject DownloadViewPanel = null!;
    internal SceneObject DeleteViewPanel = null!;

    public bool IsDownloadedContent() => _isDownloadableContent && settingsGameViewButton.IsDownloaded;

    public SceneObject GetDownloadViewPanel() => DownloadViewPanel;

    public SceneObject GetDeleteViewPanel() => DeleteViewPanel;
}
