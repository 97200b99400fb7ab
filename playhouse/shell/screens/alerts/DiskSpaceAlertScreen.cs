namespace Playhouse.Shell;

/// <summary>A download has found no room.</summary>
public sealed class DiskSpaceAlertScreen : BaseScreen
{
    public void OnClose() => Signals.Get<CloseDiskSpaceAlert>().Dispatch();
}
