namespace Playhouse.Gameplay;

/// <summary>Anchors panels to the part of the screen that no notch or round corner covers. Their offsets stay.</summary>
public sealed class UISafeAreaResizer : Component
{
    /// <summary>Children of something that fills the screen.</summary>
    internal LayoutRect[]? panels;

    private Rect _lastSafeArea;

    protected override void OnFrame() => Fit(Screen.SafeArea, Screen.All);

    internal void Fit(Rect safeArea, Rect screen)
    {
        if (panels == null || safeArea == _lastSafeArea)
            return;
        foreach (var panel in panels)
            (panel.LowerAnchor, panel.UpperAnchor) = (screen.ShareOf(safeArea.Min), screen.ShareOf(safeArea.Max));
        _lastSafeArea = safeArea;
    }
}
