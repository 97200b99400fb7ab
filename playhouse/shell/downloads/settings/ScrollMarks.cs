namespace Playhouse.Shell;

/// <summary>Shows that a list goes on beyond its view: by a soft edge on that side, and a thumb beside it.</summary>
public sealed class ScrollMarks : Component
{
    /// <summary>So much is hidden, in pixels, once an edge is wholly soft.</summary>
    private const float FadeLength = 40;

    internal ScrollView _view = null!;

    /// <summary>Stretched over its share of the track that it lies in.</summary>
    internal LayoutRect _thumb = null!;
    internal Image _upperEdge = null!;
    internal Image _lowerEdge = null!;

    protected override void OnEnable() => _view.Moved.Add(Show);

    protected override void OnDisable() => _view.Moved.Remove(Show);

    private void Show(Vector2 share)
    {
        float seen = _view.SceneObject.Rect.Size.Y, all = _view.Content!.Size.Y;
        var hidden = MathF.Max(0, all - seen);
        _upperEdge.Color = Color.White.WithAlpha(Calc.Clamp01((1 - share.Y) * hidden / FadeLength));
        _lowerEdge.Color = Color.White.WithAlpha(Calc.Clamp01(share.Y * hidden / FadeLength));
        _thumb.SceneObject.Active = hidden > 0;
        if (hidden == 0)
            return;
        var lower = Calc.Clamp01(share.Y) * hidden / all;
        (_thumb.LowerAnchor, _thumb.UpperAnchor) = ((0, lower), (1, lower + seen / all));
    }
}
