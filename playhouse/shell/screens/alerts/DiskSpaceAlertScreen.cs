namespace Playhouse.Shell;

/// <summary>A download has found no room.</summary>
public sealed class DiskSpaceAlertScreen : BaseScreen
{
    /// <summary>For a screen whose scene can try again.</summary>
    public void OnRepeat() => Signals.Get<RepeatDiskSpaceAlert>().Dispatch();

    public void OnClose() => Signals.Get<CloseDiskSpaceAlert>().Dispatch();
}
