namespace Playhouse.Shell;

/// <summary>Writes what the picture books weigh that were fetched.</summary>
public sealed class LegacySettingGameSizeTextSetter : BaseSettingGameSizeTextSetter
{
    internal BaseSettingsGameBookStore _baseSettingsGameBookStore = null!;

    protected override void OnSetTextTheGameSize(Label text) => text.Text = BookSize.TextOf(_baseSettingsGameBookStore.DownloadedSize);
}
