namespace Playhouse.Shell;

/// <summary>The list of downloads: it shows all games, or only those that can be deleted.</summary>
public sealed class DownloadedContentHolder : Component
{
    internal SettingsDownloadedContentChecker[] _settingsGameDownloadContents = [];
    internal SceneObject _emptyTextObejct = null!;

    /// <summary>Says how to choose, which the empty list doesn't need.</summary>
    internal SceneObject _hint = null!;
    internal ScrollView _list = null!;

    protected override void OnDestroy() => Signals.Get<DownloadStateVisualizationUpdatedSignal>().RemoveListener(ShowDownloaded);

    public void SwitchOnDownloadedContents()
    {
        // It is asked anew whenever a game comes or goes meanwhile.
        Signals.Get<DownloadStateVisualizationUpdatedSignal>().RemoveListener(ShowDownloaded);
        ShowDownloaded();
        _list.VerticalShare = 1;
        Signals.Get<DownloadStateVisualizationUpdatedSignal>().AddListener(ShowDownloaded);
    }

    public void SwitchOnAllContents()
    {
        Signals.Get<DownloadStateVisualizationUpdatedSignal>().RemoveListener(ShowDownloaded);
        foreach (var row in _settingsGameDownloadContents)
        {
            row.SceneObject.Active = true;
            SetActiveToViewPanels(row, false);
        }
        (_emptyTextObejct.Active, _hint.Active) = (false, true);
    }

    /// <param name="isDeleting">Shows the view in which it can be chosen to be deleted.</param>
    public void SetActiveToViewPanels(SettingsDownloadedContentChecker checker, bool isDeleting)
    {
        checker.GetDeleteViewPanel().Active = isDeleting;
        checker.GetDownloadViewPanel().Active = !isDeleting;
    }

    private void ShowDownloaded()
    {
        var isEmpty = true;
        foreach (var row in _settingsGameDownloadContents)
        {
            var isShown = row.IsDownloadedContent();
            row.SceneObject.Active = isShown;
            SetActiveToViewPanels(row, isShown);
            isEmpty &= !isShown;
        }
        (_emptyTextObejct.Active, _hint.Active) = (isEmpty, !isEmpty);
    }
}
