/*
 * Collects marked rectangles and rebuilds the topmost layout that each belongs to. A layout is
 * settled in width first and then in height, because heights can depend on finished widths, as in
 * a grid that wraps. On either axis, measuring runs from the items up and placing from the top
 * down. Marks made meanwhile wait for a later round.
 */
namespace Stage;

/// <summary>Rebuilds the layouts that were marked as outdated, each connected one once.</summary>
internal sealed class LayoutRunner(Log log)
{
    private const int MaxRounds = 10;

    private List<LayoutRect> _marked = [];
    private List<LayoutRect> _now = [];
    private int _pass;
    private bool _isRunning;

    public void Mark(LayoutRect rect)
    {
        if (rect.IsMarked)
            return;
        rect.IsMarked = true;
        _marked.Add(rect);
    }

    /// <summary>Everything that is marked; what that marks anew too, but not without end.</summary>
    public void Rebuild()
    {
        if (_isRunning)
            return;
        _isRunning = true;
        // Marks left after the last round stay listed for the next call, so layouts that keep
        // marking each other can't hang this one.
        for (var round = 0; _marked.Count > 0 && round < MaxRounds; round++)
        {
            (_marked, _now) = (_now, _marked);
            _pass++;
            // Cleared before building, so that a rectangle marked again meanwhile enters the other
            // list for the next round.
            foreach (var rect in _now)
                rect.IsMarked = false;
            foreach (var rect in _now)
                if (!rect.IsGone)
                    BuildOnce(TopOf(rect));
            _now.Clear();
        }
        _isRunning = false;
    }

    /// <summary>
    /// The whole layout to which a rectangle belongs. Asked for by a listener while layouts are built, it follows at once behind them.
    /// </summary>
    public void Rebuild(LayoutRect rect)
    {
        if (_isRunning)
        {
            Mark(rect);
            return;
        }
        _isRunning = true;
        Build(TopOf(rect));
        _isRunning = false;
    }

    private void BuildOnce(LayoutRect top)
    {
        // Two marked items of one row lead to the same top, which is built once a pass.
        if (top.LayoutPass == _pass)
            return;
        top.LayoutPass = _pass;
        Build(top);
    }

    private static LayoutRect TopOf(LayoutRect rect)
    {
        while (rect.Parent is LayoutRect { ActiveGroup: not null } parent && !rect.IgnoresLayout)
            rect = parent;
        return rect;
    }

    private void Build(LayoutRect top)
    {
        try
        {
            for (var axis = Axis.X; axis <= Axis.Y; axis++)
            {
                Measure(top, axis);
                Place(top, axis);
            }
        }
        catch (Exception error)
        {
            // Caught here, so that the other layouts still get built and the callers reach the
            // reset of the running flag.
            log.Failed(top, "its layout", error);
        }
    }

    private static void Measure(LayoutRect rect, Axis axis)
    {
        if (rect.ActiveGroup is { } group)
        {
            // The height pass reuses the items collected here.
            if (axis == Axis.X)
                group.CollectItems();
            foreach (var item in group.ItemList)
                Measure(item, axis);
            if (axis == Axis.X)
                group.MeasureWidth();
            else
                group.MeasureHeight();
        }
        // Comes after the group, whose fresh request the fitter reads.
        if (rect.SceneObject.Get<SizeFitter>() is { Enabled: true } fitter)
            fitter.Fit(rect, axis);
    }

    private static void Place(LayoutRect rect, Axis axis)
    {
        if (rect.ActiveGroup is not { } group)
            return;
        if (axis == Axis.X)
            group.PlaceWidth();
        else
            group.PlaceHeight();
        foreach (var item in group.ItemList)
            Place(item, axis);
    }
}
