using System.Globalization;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The name under which something is remembered.</summary>
internal sealed record PrefsKeySelector(string SelectedKey)
{
    /// <summary>A stored index of a list. One that lies outside of it, such as from an older version, counts as 0.</summary>
    public int ReadIndex(int count) => ReadNumber() is var index && index >= 0 && index < count ? index : 0;

    public int ReadNumber() => AutoPrefsProxy.Instance?.GetPrefData<int>(SelectedKey) ?? 0;

    /// <summary>The name for one picture: "painted_{0}" becomes "painted_farm_cow".</summary>
    public string ForPicture(string collection, string picture) =>
        string.Format(CultureInfo.InvariantCulture, SelectedKey, $"{collection}_{picture}");

    public void Save<T>(T value) => AutoPrefsProxy.Instance?.SavePrefData(SelectedKey, value);
}
