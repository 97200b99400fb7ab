namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells a filter what to ask for, by a fixed name.</summary>
internal sealed class PrefsKeySetter : Component
{
    internal PrefsKeySelector _prefsKeySelector = null!;
    internal PrefsFilter _prefsFilter = null!;

    public void SetPrefsNameByKey() => _prefsFilter.CachePrefNameByString(_prefsKeySelector.SelectedKey);
}
