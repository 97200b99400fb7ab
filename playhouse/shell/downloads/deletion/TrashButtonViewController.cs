namespace Playhouse.Shell;

/// <summary>Keeps what is chosen to be deleted, and has the list of downloads ask for it.</summary>
public sealed class TrashButtonViewController : Component
{
    private static readonly PerRun<Action?> _schedule = new();

    internal TrashButton _trashButton = null!;
    internal DownloadedContentHolder _downloadedContentHolder = null!;

    /// <summary>Called once a parent has confirmed the deletion.</summary>
    public static event Action? DeleteContentsHandle
    {
        add => _schedule.Value += value;
        remove => _schedule.Value -= value;
    }

    /// <summary>What is scheduled, in the order in which they were chosen.</summary>
    internal static IEnumerable<BaseSettingDeleteButton> Chosen =>
        (_schedule.Value?.GetInvocationList() ?? []).Select(action => action.Target).OfType<BaseSettingDeleteButton>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<DeleteConfirmSignal>(), Delete);
        ListenUntilDisabled(Signals.Get<DeleteCancelSignal>(), Cancel);
        ListenUntilDisabled(Signals.Get<ActiveDeleteTrashButtonSignal>(), Begin);
        _trashButton.SceneObject.Active = true;
        _schedule.Value = null;
    }

    protected override void OnDisable()
    {
        _trashButton.SceneObject.Active = false;
        _schedule.Value = null;
    }

    public static bool IsEmptySchedule() => _schedule.Value == null;

    private void Begin()
    {
        _schedule.Value = null;
        _downloadedContentHolder.SwitchOnDownloadedContents();
    }

    private void Delete()
    {
        _schedule.Value?.Invoke();
        Cancel();
    }

    private void Cancel()
    {
        _schedule.Value = null;
        _downloadedContentHolder.SwitchOnAllContents();
    }
}
