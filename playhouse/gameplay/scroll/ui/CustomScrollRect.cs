namespace Playhouse.Gameplay;

/// <summary>
/// A scroll view that code and buttons move too. Meanwhile no finger does. Things that lie in it may hand it their drags.
/// </summary>
public sealed class CustomScrollRect : ScrollView
{
    private const float AddSeconds = 0.25f;
    private const float ChildSeconds = 1;

    /// <summary>Pixels: a child that is nearer than this isn't scrolled to.</summary>
    private const float ShortestWay = 128;

    /// <summary>Raised with the position that it scrolls to.</summary>
    internal readonly SceneEvent<Vector2> onScrollTo = new();

    public LayoutRect? content => Content;

    protected override void OnDestroy() => TweenUI.Stop(this);

    /// <summary>The child on which it would rest is chosen under the finger already, so that page dots keep up with it.</summary>
    public override void OnDrag(PointerEvent pointer)
    {
        base.OnDrag(pointer);
        if (IsDragging)
            RestingOffset();
    }

    public Vector2 GetAnchoredPosition() => Content?.AnchoredPosition ?? Vector2.Zero;

    /// <summary>Moves the content this far.</summary>
    /// <returns>The move, whose time may still be changed.</returns>
    public TweenUI.Base AddScroll(float x, float y) => Move((x, y), AddSeconds, Ease.InOutQuad);

    /// <summary>Moves the content to this anchored position.</summary>
    public TweenUI.Base ScrollTo(float x, float y, float time)
    {
        TweenUI.Stop(this);
        onScrollTo.Raise((x, y));
        return Move(new Vector2(x, y) - GetAnchoredPosition(), time, Ease.OutExpo);
    }

    /// <summary>Jumps to a child of the content. False when there is none, or when it is as good as there.</summary>
    public bool ScrollTo(int index) =>
        index >= 0 && index < Content?.Children.Count && ScrollBy(WayToRestOn(Content.Children[index]), seconds: 0);

    /// <summary>Scrolls to the child behind the nearest one, if the view rests on children. False when it stays.</summary>
    public bool ScrollNext() => ScrollBeyond(1);

    /// <inheritdoc cref="ScrollNext"/>
    public bool ScrollPrevious() => ScrollBeyond(-1);

    public void ScrollNextAction() => ScrollNext();

    public void ScrollPreviousAction() => ScrollPrevious();

    /// <summary>A thing has left the row: those at its end come after.</summary>
    public void CloseGap()
    {
        Canvas.ArrangeAll();
        var at = GetAnchoredPosition();
        var gap = WithinEdges(at).X - at.X;
        if (MathF.Abs(gap) > 1)
            AddScroll(gap, 0);
    }

    private bool ScrollBeyond(int children)
    {
        if (!SnapsToChildren || Content == null || !Scrolls(Axis.X))
            return false;
        var at = GetAnchoredPosition();
        return ScrollBy(RestBeyond(at, children).X - at.X, ChildSeconds);
    }

    private bool ScrollBy(float way, float seconds)
    {
        if (MathF.Abs(way) <= ShortestWay)
            return false;
        var at = GetAnchoredPosition();
        ScrollTo(at.X + way, WithinEdges(at).Y, seconds);
        return true;
    }

    private TweenUI.Base Move(Vector2 way, float seconds, Ease ease)
    {
        TweenUI.Stop(this);
        var (from, isEnabled) = (GetAnchoredPosition(), Enabled);
        Enabled = false;
        Started.Raise();
        return TweenUI.Value(seconds)
            .OnUpdate(share =>
            {
                MoveContentTo(from + way * share);
                RestingOffset();
            })
            .Ease(share => Eases.At(ease, share))
            .OnStop(() =>
            {
                Enabled = isEnabled;
                Ended.Raise();
            })
            .Start(this);
    }
}
