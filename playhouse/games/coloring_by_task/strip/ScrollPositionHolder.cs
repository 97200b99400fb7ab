namespace Playhouse.Games.ColoringByTask;

/// <summary>Remembers how far a row was scrolled, for the next visit.</summary>
internal sealed class ScrollPositionHolder : Component
{
    internal PrefsKeySelector _prefsKey = PrefsKeyData.ScrollPosition;
    internal ScrollView _scrollRect = null!;

    /// <summary>The remembered position. Setting it writes to the disk.</summary>
    public float HorizontalNormalizedPosition
    {
        get => AutoPrefsProxy.Instance?.GetPrefData<float>(_prefsKey.SelectedKey) ?? 0;
        set => _prefsKey.Save(value);
    }

    /// <summary>Scrolls to the remembered place.</summary>
    public void Setup() => _scrollRect.HorizontalShare = HorizontalNormalizedPosition;

    public void SaveFloatNumber() => HorizontalNormalizedPosition = _scrollRect.HorizontalShare;
}
