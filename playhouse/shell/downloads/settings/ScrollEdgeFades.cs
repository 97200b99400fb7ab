namespace Playhouse.Shell;

/// <summary>Shows that a list goes on beyond its view, by a soft edge on that side.</summary>
public sealed class ScrollEdgeFades : Component
{
    /// <summary>How much is hidden, in pixels, once an edge is wholly soft.</summary>
    private const float FadeLength = 40;

    internal ScrollView _view = null!;
    internal Image _upperEdge = null!;
    internal Image _lowerEdge = null!;

    protected override void OnEnable() => ListenUntilDisabled(_view.Moved, Show);

    private void Show(Vector2 share)
    {
        var hidden = MathF.Max(0, _view.Content!.Size.Y - _view.SceneObject.Rect.Size.Y);
        _upperEdge.Color = Color.White.WithAlpha(Calc.Clamp01((1 - share.Y) * hidden / FadeLength));
        _lowerEdge.Color = Color.White.WithAlpha(Calc.Clamp01(share.Y * hidden / FadeLength));
    }
}
