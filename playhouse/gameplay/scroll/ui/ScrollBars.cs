namespace Playhouse.Gameplay;

/// <summary>
/// Shows by the handles of sliders how much of a scroll view's content is seen, and which part of it. The sliders scroll it too.
/// </summary>
public sealed class ScrollBars : Component
{
    private const float ShowSeconds = 0.05f;
    private const float HideSeconds = 0.1f;

    /// <summary>Pixels a second: what is slower counts as at rest.</summary>
    private const float SlowEnough = 3;

    internal ScrollView _view = null!;
    internal Slider? horizontalScrollbar;
    internal Slider? verticalScrollbar;

    /// <summary>The handles are seen only while the content moves, and never if it stops dead at its edges.</summary>
    internal bool hideScrollBars;

    private float _alpha;

    /// <summary>The handles are seen, but for the moment in which they fade.</summary>
    public bool ScrollBarsVisible => hideScrollBars
        ? IsMoving && _view.Edges != ScrollEdges.Clamped
        : _view.Scrolls(Axis.X) || _view.Scrolls(Axis.Y);

    private bool IsMoving => _view.IsDragging || _view.IsGliding || _view.Velocity.Length > SlowEnough;

    protected override void OnEnable()
    {
        ListenUntilDisabled(horizontalScrollbar?.Changed, ScrollSideways);
        ListenUntilDisabled(verticalScrollbar?.Changed, ScrollUpwards);
    }

    protected override void OnLateFrame()
    {
        var way = ScrollBarsVisible ? Clock.UnscaledFrameTime / ShowSeconds : -Clock.UnscaledFrameTime / HideSeconds;
        _alpha = Calc.Clamp01(_alpha + way);
        if (_view.Content is not { } content)
            return;
        var offset = _view.WithinEdges(content.AnchoredPosition) - content.AnchoredPosition;
        var seen = (_view.Viewport ?? _view.SceneObject.Rect).Size;
        UpdateScrollbar(horizontalScrollbar, Axis.X, seen.X - MathF.Abs(offset.X), content.Size.X);
        UpdateScrollbar(verticalScrollbar, Axis.Y, seen.Y - MathF.Abs(offset.Y), content.Size.Y);
    }

    /// <summary>The handle stays within its track, and takes as large a part of it as is seen of the content.</summary>
    private void UpdateScrollbar(Slider? bar, Axis axis, float seen, float all)
    {
        if (bar?.Handle is not { Parent: LayoutRect track } handle)
            return;
        (handle.SceneObject.Get<UiGroup>() ?? handle.SceneObject.Add(new UiGroup())).Alpha = _alpha;
        bar.SetQuietly(_view.Share.On(axis));
        handle.Pivot = handle.Pivot.With(axis, bar.Value);
        handle.Size = handle.Size.With(axis, track.Size.On(axis) * (all > 0 ? Calc.Clamp01(seen / all) : 1));
    }

    private void ScrollSideways(float share) => _view.HorizontalShare = share;

    private void ScrollUpwards(float share) => _view.VerticalShare = share;
}
