namespace Playhouse.Shell;

/// <summary>Names what is about to be deleted and the room that this gives, and asks once more.</summary>
public sealed class DeleteWarning : BaseScreen
{
    internal Label _namesText = null!;

    /// <summary>Its text has a place for the megabytes.</summary>
    internal LocalizedLabel _roomText = null!;

    protected override void OnShow()
    {
        BaseSettingDeleteButton[] chosen = [.. TrashButtonViewController.Chosen];
        _namesText.Text = string.Join(", ", chosen.Select(entry => entry.Name));
        var room = ContentPackCacheClearer.RoomOf([.. chosen.OfType<ContentPackCacheClearer>()])
            + chosen.OfType<DeleteLegacyProject>().Sum(static books => books.Room);
        _roomText.Values = [SettingsGameItem.TextOf(room)];
    }

    // Whatever closes it: the back key too.
    protected override void OnDismissed() => SendCancelSignal();

    public void ConfirmDelete() => Signals.Get<DeleteConfirmSignal>().Dispatch();

    public void SendCancelSignal() => Signals.Get<DeleteCancelSignal>().Dispatch();
}
