namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a filter permit once the child has seen how the present way to play goes.</summary>
internal sealed class HintStrategyPrefsSetter : Component
{
    internal PrefsKeySelector _tutorialKey = PrefsKeyData.Tutorial;
    internal ColoringStrategyCollection _strategies = null!;
    internal PrefsFilter _prefsFilter = null!;

    public int StrategyId => _strategies.SelectedIdStrategy;

    public void SetPrefsNameByKey() => _prefsFilter.CachePrefNameByString($"{_tutorialKey.SelectedKey}_{StrategyId}");
}
