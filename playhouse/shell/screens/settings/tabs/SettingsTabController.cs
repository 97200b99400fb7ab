namespace Playhouse.Shell;

/// <summary>Shows one of several pages, and always begins with the same one.</summary>
public sealed class SettingsTabController : Component
{
    internal int defaultTabIndex;
    internal SettingsTabContent[] _tabs = [];

    protected override void OnEnable() => ChangeTab(defaultTabIndex);

    public void ChangeTab(int index)
    {
        for (var i = 0; i < _tabs.Length; i++)
            _tabs[i].SetState(i == index);
    }
}
