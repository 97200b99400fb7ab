namespace Playhouse.Shell;

/// <summary>A download has found no room.</summary>
public sealed class DiskSpaceAlertScreen : BaseScreen
{
    /// <summary>Asks the scene to try again, for a screen that offers it.</summary>
    public void OnRepeat() => Signals.Get<RepeatDiskSpaceAlert>().Dispatch();

    public void OnClose() => Signals.Get<CloseDiskSpaceAlert>().Dispatch();
}
