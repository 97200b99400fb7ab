using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// Lets an endless row of pages, half a view wide, rest with one of them at its view's left edge. Sits beside the row's
/// <see cref="ScrollView"/>, <see cref="UiScrollBase"/> and <see cref="UiInfiniteScroll"/>.
/// </summary>
public sealed class CustomInfinityScrollSnap : Component, IBeginDrag, IPointerWheel
{
    internal const float SnapSeconds = 0.8f;

    /// <summary>Pixels a second: faster than this, the row still glides. The snap takes over what speed is left.</summary>
    private const float SnapVelocity = 400;

    /// <summary>Pixels: a leap farther than this between two frames was no finger.</summary>
    private const float LongestStep = 1000;

    // How code leads the row on to about the next page: as a share of the row in a second.
    private const float AdvanceSeconds = 0.5f;
    private const float AdvanceSpeed = 0.48f;
    private const float ShowSeconds = 2;

    private static readonly PerRun<CustomInfinityScrollSnap?> _instance = new();

    /// <summary>The row has begun anew, with this page.</summary>
    internal readonly SceneEvent<int> OnPageFixed = new();
    internal Action<int>? OnPageChange;

    /// <summary>It may come to rest. One snap uses this up, and the next drag gives it back.</summary>
    internal bool canMoveToClosest;

    private float childSize;
    private float containerLastXPos;
    private int lastPage;
    private int totalPages;
    private int _goal;
    private WheelNotches _notches;
    private Tween? _snap;

    public static CustomInfinityScrollSnap? Instance => _instance.Value.Alive();

    public ScrollView ScrollRectMenu => field ??= Get<ScrollView>()!;

    /// <summary>Counts on when the row goes round: see <see cref="GetRelativePage"/>.</summary>
    public int currentPage { get; private set; }

    /// <summary>The distance of two pages, as a share of the row.</summary>
    public float step { get; private set; }

    /// <summary>Where the latest snap has led the row.</summary>
    public float lastNormalizedPosition { get; private set; }

    /// <summary>A finger or the wheel has taken it since it began.</summary>
    internal bool IsLedByChild { get; private set; }

    private LayoutRect screensContainer => ScrollRectMenu.Content!;

    protected override void OnWake()
    {
        _instance.Value = this;
        ScrollRectMenu.WheelStep = 0;
        ScrollRectMenu.Moved.Add(_ => OnScrollValueChange());
    }

    protected override void OnEnable() => ListenUntilDisabled(ScrollStopHandler.OnStopScrolling, StayHere);

    protected override void OnFrame()
    {
        var at = screensContainer.LocalPosition;
        if (MathF.Abs(at.X - containerLastXPos) > LongestStep)
            screensContainer.LocalPosition = at.WithX(containerLastXPos);
        containerLastXPos = screensContainer.LocalPosition.X;

        var velocity = ScrollRectMenu.Velocity.X;
        if (!canMoveToClosest || !Touches.AreAtRest || MathF.Abs(velocity) >= SnapVelocity)
            return;
        // Where it would come by itself.
        currentPage = (int)MathF.Round(ScrollRectMenu.HorizontalShare / step
            + velocity / (MathF.Log(ScrollRectMenu.Deceleration) * childSize));
        ScrollMoveToClosest(velocity > 0, isAlignToCurrentPage: true, Ease.InOutSine);
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        _snap?.Kill();
        canMoveToClosest = IsLedByChild = true;
    }

    /// <summary>A notch is a page, counted from the one that the row is on its way to.</summary>
    public void OnPointerWheel(PointerEvent pointer)
    {
        if (_notches.Add(pointer.WheelForward) is not (var notches and not 0))
            return;
        IsLedByChild = true;
        SnapTo((_snap is { IsRunning: true } ? _goal : currentPage) + notches, Ease.OutQuad);
    }

    /// <summary>Takes the children of the content as its pages.</summary>
    public void InitScroll(int page)
    {
        containerLastXPos = 0;
        OnPageFixed.Raise(GetRelativePage(null));
        OnPageChange?.Invoke(GetRelativePage(null));
        if (page > 0)
        {
            currentPage = page;
            ScrollRectMenu.HorizontalShare = step * page;
        }
        SceneObject[] pages = [.. screensContainer.Children.Select(static child => child.SceneObject)];
        totalPages = pages.Length;
        step = 1f / Math.Max(1, totalPages - 1);
        foreach (var item in pages)
            AddChild(item);

        var row = Get<UiScrollBase>()!;
        row.Offset = childSize;
        row.Init();
    }

    /// <summary>Within the row, however often it went round.</summary>
    /// <param name="page">Null for the current one.</param>
    public int GetRelativePage(int? page) => totalPages == 0 ? 0 : Calc.Wrap(page ?? currentPage, totalPages);

    public void AddChild(SceneObject item)
    {
        ScrollRectMenu.HorizontalShare = 0;
        item.SetParent(screensContainer.SceneObject);
        DistributePages();
    }

    /// <summary>Half a view from one page to the next, the first one at the left edge.</summary>
    public void DistributePages()
    {
        ScrollRectMenu.HorizontalShare = 0;
        childSize = MathF.Truncate(SceneObject.Rect.Size.X) * 0.5f;
        var x = 0f;
        foreach (var (i, child) in screensContainer.Children.Index())
        {
            var page = child.SceneObject.Rect;
            x = MathF.Truncate(childSize * i);
            page.Pivot = page.LowerAnchor = page.UpperAnchor = (0, 0.5f);
            page.Size = page.Size with { Y = screensContainer.Size.Y };
            page.AnchoredPosition = (x, 0);
        }
        screensContainer.UpperOffset = screensContainer.UpperOffset with { X = x };
    }

    public void OnScrollValueChange()
    {
        var page = (int)MathF.Round(ScrollRectMenu.HorizontalShare / step);
        if (page != lastPage)
            currentPage = page;
        lastPage = page;
    }

    /// <summary>Does nothing unless <see cref="canMoveToClosest"/>.</summary>
    /// <param name="right">To the next page rather than to the one before, if it isn't aligned to the current one.</param>
    public void ScrollMoveToClosest(bool right, bool isAlignToCurrentPage, Ease ease)
    {
        if (!canMoveToClosest)
            return;
        SnapTo(isAlignToCurrentPage ? currentPage : right ? currentPage + 1 : currentPage - 1, ease);
    }

    /// <summary>Scrolls to a ride at a side, which was tapped. The row may still be on its way.</summary>
    /// <param name="way">From the middle to the ride, in pixels.</param>
    internal void Fetch(float way)
    {
        IsLedByChild = true;
        ScrollRectMenu.StopMovement();
        SnapTo((int)MathF.Round(ScrollRectMenu.HorizontalShare / step + way / childSize), Ease.InOutSine);
    }

    /// <summary>Leads the row through its pages, once: later calls do nothing until it was scrolled back to the first.</summary>
    public void ShowItems(int from, int to)
    {
        if (lastPage != 0)
            return;
        (currentPage, lastPage) = (to, 1);
        GoThroughItems(from, to, null);
    }

    /// <param name="to">Has no effect: the way ends at <see cref="currentPage"/>.</param>
    /// <param name="onComplete">Runs at once.</param>
    public void GoThroughItems(int from, int to, Action? onComplete)
    {
        var start = (float)from / totalPages;
        Lead(start);
        _snap?.Kill();
        _snap = Tweens.Between(start, step * currentPage, ShowSeconds, Lead).BoundTo(this);
        onComplete?.Invoke();
    }

    /// <summary>Goes on by itself, to about the next page. Nothing answers a finger meanwhile.</summary>
    public IEnumerator<Wait> Tween()
    {
        canMoveToClosest = false;
        var blocker = MainMenuController.instance?.blocker;
        blocker?.Active = true;
        var end = Clock.UnscaledTime + AdvanceSeconds;
        while (Clock.UnscaledTime < end)
        {
            Advance(AdvanceSpeed * Clock.UnscaledFrameTime);
            yield return Wait.NextFrame;
        }
        Tweens.Call(SnapSeconds, () => blocker?.Active = false).InRealTime().BoundTo(this);
        Settle(Ease.OutQuad);
    }

    /// <summary>Moves the row on by a share of its length.</summary>
    internal void Advance(float share) => Lead(ScrollRectMenu.HorizontalShare + share);

    /// <summary>Comes to rest after code has led it.</summary>
    internal void Settle(Ease ease)
    {
        canMoveToClosest = true;
        ScrollMoveToClosest(right: true, isAlignToCurrentPage: true, ease);
    }

    private void StayHere() => IsLedByChild = true;

    private void SnapTo(int page, Ease ease)
    {
        // It comes to rest once the finger has left it.
        if (ScrollRectMenu.IsDragging)
            return;
        (canMoveToClosest, _goal) = (false, page);
        _snap?.Kill();
        var (from, pixels) = (ScrollRectMenu.HorizontalShare, childSize / step);
        var curve = new SnapCurve((step * page - from) * pixels, -ScrollRectMenu.Velocity.X, SnapSeconds, ease);
        _snap = Tweens.Between(0, 1, SnapSeconds, share =>
        {
            Lead(from + curve.At(share) / pixels);
            lastNormalizedPosition = ScrollRectMenu.HorizontalShare;
        }).Ease(Ease.Linear).BoundTo(this);
    }

    private void Lead(float share)
    {
        ScrollRectMenu.HorizontalShare = share;
        containerLastXPos = screensContainer.LocalPosition.X;
    }
}
