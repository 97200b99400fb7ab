namespace Playhouse.Shell;

/// <summary>Warns, once a run, when its scene starts with the disk nearly full.</summary>
public sealed class ShowStorageFullScreen : Component
{
    private static readonly PerRun<bool> _isShowed = new();

    internal ScreenInternalID _screenId = ScreenIds.StorageFull;

    /// <summary>Megabytes that have to be free, or else it warns.</summary>
    internal int _minStorageSize = 50;

    protected override void OnStart()
    {
        if (_isShowed.Value || ThisDevice.FreeDiskMiB >= _minStorageSize)
            return;
        _screenId.Show();
        _isShowed.Value = true;
    }
}
