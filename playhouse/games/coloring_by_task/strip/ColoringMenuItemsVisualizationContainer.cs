namespace Playhouse.Games.ColoringByTask;

/// <summary>Loads the pictures of the whole menu at once, then shows them.</summary>
internal sealed class ColoringMenuItemsVisualizationContainer : Component
{
    internal IReadOnlyList<ColoringMenuItemVisualization> _menuItems = [];
    internal readonly SceneEvent _loadComplete = new();

    /// <summary>Raised when a picture is missing. Then none is shown, and the log tells which one it is.</summary>
    internal readonly SceneEvent _loadFailed = new();

    private ContentLoad? _loadOperation;

    protected override void OnDestroy() => _loadOperation.ReleaseIfValid();

    public void LoadAssets()
    {
        _loadOperation.ReleaseIfValid();
        _loadOperation = Content.Load([.. _menuItems.SelectMany(static item =>
            (string[])[item._coloredSpriteReference, item._defaultSpriteReference])]);
        ShowOnceLoaded(_loadOperation).Forget();
    }

    private async Task ShowOnceLoaded(ContentLoad operation)
    {
        await operation;
        if (!operation.Valid)
            return;
        if (operation.Failed)
        {
            operation.Release();
            _loadFailed.Raise();
            return;
        }
        foreach (var item in _menuItems)
            item.SetState();
        _loadComplete.Raise();
    }
}
