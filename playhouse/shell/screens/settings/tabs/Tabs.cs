/*
 * Each tab is told the chosen type, compares it with its own, and switches its panel only when its
 * state changes. RememberScroll must run before ResetScroll has anything to restore.
 */
namespace Playhouse.Shell;

/// <summary>One page of the <see cref="SettingsMenuTabs"/>.</summary>
public sealed class Tabs
{
    private const float SlidePixels = 100;
    private const float SlideSeconds = 0.3f;

    internal TabType _type;
    internal SceneObject _content = null!;
    internal TitleButton colorButton = null!;
    internal Transform scrollContent = null!;

    private Tween? _showTween;

    /// <summary>Null until it is first told, however the scene left its panel.</summary>
    private bool? _isActive;
    private float? _defaultPositionY;

    /// <param name="type">The chosen page, which needn't be this one.</param>
    public void SetActiveTab(TabType type)
    {
        var isActive = type == _type;
        // The first call gets past this, as null equals neither true nor false, so the panel's
        // state from the scene is overwritten.
        if (_isActive == isActive)
            return;
        // Sent by a tab whose state changes because the settings were chosen, also by the one that
        // closes.
        if (type == TabType.Settings)
            Signals.Get<DeleteCancelSignal>().Dispatch();
        _isActive = isActive;
        _content.Active = isActive;
        if (isActive)
            SlideIn();
    }

    internal void RememberScroll() => _defaultPositionY = scrollContent.LocalPosition.Y;

    internal void ResetScroll()
    {
        if (_defaultPositionY is { } y)
            scrollContent.LocalPosition = scrollContent.LocalPosition with { Y = y };
    }

    private void SlideIn()
    {
        // Killing a running slide puts its panel back home. This has to come before home is read,
        // or an interrupted slide would leave the panel further to the right.
        _showTween?.Kill();
        var panel = _content.Transform;
        var home = panel.LocalPosition;
        panel.LocalPosition += Vector3.Right * SlidePixels;
        _showTween = panel.MoveLocalTo(home, SlideSeconds).InRealTime().OnKill(() => panel.Alive()?.LocalPosition = home);
    }
}
