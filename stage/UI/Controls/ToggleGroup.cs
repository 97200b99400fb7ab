namespace Stage;

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup : Component
{
    private readonly List<Toggle> _toggles = [];

    /// <summary>The one that is on.</summary>
    public Toggle? Chosen => _toggles.Find(static t => t is { IsOn: true, IsGone: false });

    internal void Add(Toggle toggle)
    {
        _toggles.RemoveAll(static t => t.IsGone);
        _toggles.Add(toggle);
        if (toggle.IsOn)
            SwitchOffOthers(toggle);
    }

    internal void Remove(Toggle toggle) => _toggles.Remove(toggle);

    /// <summary>It may not go off, being the only one that is on.</summary>
    internal bool Needs(Toggle toggle)
    {
        foreach (var other in _toggles)
            if (other != toggle && other is { IsOn: true, IsGone: false })
                return false;
        return true;
    }

    internal void SwitchOffOthers(Toggle chosen)
    {
        foreach (var toggle in _toggles.ToArray())
            if (toggle != chosen)
                toggle.IsOn = false;
    }
}
