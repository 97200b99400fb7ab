namespace Playhouse.Shell;

/// <summary>Writes what the packs of a game weigh. While that is unknown, the text stays as it is.</summary>
public sealed class ContentPackSettingGameSizeTextSetter : BaseSettingGameSizeTextSetter
{
    internal SettingsGameItem _settingsGameItem = null!;

    protected override void OnSetTextTheGameSize(Label text)
    {
        if (_settingsGameItem.CachedSize is >= 0 and var size)
            text.Text = SettingsGameItem.TextOf(size);
    }
}
