namespace Playhouse.Shell;

/// <summary>Changes between the settings and the downloads; the chosen page slides in from the right.</summary>
public sealed class SettingsMenuTabs : Component
{
    /// <summary>The tab that is open at first.</summary>
    internal TabType _activeTab;

    /// <summary>The tabs in the order of their types.</summary>
    internal Tabs[] _tabs = [];

    protected override void OnEnable() => SelectTab((int)_activeTab);

    protected override void OnStart()
    {
        foreach (var tab in _tabs)
            tab.RememberScroll();
    }

    protected override void OnDisable()
    {
        foreach (var tab in _tabs)
            tab.ResetScroll();
    }

    public void SelectTab(int index)
    {
        for (var i = 0; i < _tabs.Length; i++)
        {
            _tabs[i].SetActiveTab((TabType)index);
            _tabs[i].colorButton.SetLook(i == index);
        }
    }
}
