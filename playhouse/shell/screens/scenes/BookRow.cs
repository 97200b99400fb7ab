using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A row for the picture books of one place.</summary>
internal sealed record BookRow(string Label, MenuIsland[] Islands, BaseSettingsGameBookStore Books) : GameRow(Label, Islands)
{
    /// <summary>Only a server has more of them than came with the app.</summary>
    public override bool IsShipped => !KelvoServerPrefs.Configuration.HasServer;

    protected override SettingsGameItem MakeItem() => new SettingsLegacyGameItem { store = Books };

    /// <summary>One view tells what all books weigh, the other one what can be deleted of them.</summary>
    protected override void Place(SettingsGameItem item, SceneObject row, SceneObject fetching, SceneObject deleting)
    {
        row.Add(Books);
        fetching.Add(item);
        deleting.Add(new LegacySettingGameSizeTextSetter { _gameSizeText = item.sizeText!, _baseSettingsGameBookStore = Books });

        // All books share one bar, which moves from the first one on.
        var buttons = (SettingsGameItemUIButtons)item.buttons!;
        buttons._waitingText!.Active = false;
        (buttons._waitingText, buttons._loadingView) = (null, null);
    }

    protected override BaseSettingDeleteButton MakeClearer(IEnumerable<string> labels) =>
        new DeleteLegacyProject { baseSettingsGameBookStore = Books };
}
