/*
 * Reads and writes one stored flag through AutoPrefsProxy. The name has to be cached before the
 * flag is set or asked for.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Permits once something has been remembered as done.</summary>
internal sealed class PrefsFilter : Component, IFilterBehaviour
{
    private string _prefName = "";

    public void CachePrefNameByString(string name) => _prefName = name;

    public void SetCondition(bool condition) => AutoPrefsProxy.Instance?.SavePrefData(_prefName, condition);

    /// <summary>
    /// Without a proxy the comparison is null == true, which is false, so nothing is permitted.
    /// </summary>
    public bool IsPermitted() => AutoPrefsProxy.Instance?.GetPrefData<bool>(_prefName) == true;
}
