using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A row that a finger scrolls, also by the things that lie in it.</summary>
public sealed class CustomScrollRect : ScrollView
{
    private const float Seconds = 0.25f;

    private TweenUI.Base? _move;

    public LayoutRect? content => Content;

    public Vector2 GetAnchoredPosition() => Content?.AnchoredPosition ?? Vector2.Zero;

    /// <summary>Moves the content this far. Meanwhile no finger does.</summary>
    /// <returns>The move, whose time may still be changed.</returns>
    public TweenUI.Base AddScroll(float x, float y)
    {
        _move?.Stop();
        var from = GetAnchoredPosition();
        Velocity = Vector2.Zero;
        Enabled = false;
        Started.Raise();
        return _move = TweenUI.Value(Seconds).OnUpdate(share => Lead(from + new Vector2(x, y) * share))
            .Ease(TweenUI.EaseType.easeInOutQuad)
            .OnStop(() =>
            {
                _move = null;
                Ended.Raise();
                Enabled = true;
            })
            .Start(this);
    }

    /// <summary>A thing has left the row: those at its end come after.</summary>
    public void CloseGap()
    {
        Canvas.ArrangeAll();
        var at = GetAnchoredPosition();
        var gap = WithinEdges(at).X - at.X;
        if (MathF.Abs(gap) > 1)
            AddScroll(gap, 0);
    }
}
