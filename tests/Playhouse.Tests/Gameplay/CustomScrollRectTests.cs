/*
 * Drives a horizontal CustomScrollRect with eight equal children through its buttons, glides and
 * scrollbars. Make builds canvas, view, content and children and plays a moment before handing the
 * scroll over. Content moves left as it scrolls, so positions are negative multiples of the child
 * width.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class CustomScrollRectTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        // The errors are copied while the host still exists and checked after it is gone, so that
        // a failure here can't leave the host undisposed.
        var errors = _host.Errors.ToList();
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(200, true, 2, -400)]
    [InlineData(100, false, 0, 0)]
    public void Buttons_lead_from_child_to_child_if_these_are_far_enough_apart(float distance, bool scrolls, int rests, float at)
    {
        var row = Make(distance);
        // From child 0 there is no previous one, and -1 and 8 lie just outside the indices 0 to 7.
        Assert.Equal((false, false, false), (row.ScrollPrevious(), row.ScrollTo(-1), row.ScrollTo(8)));
        Assert.Equal(scrolls, row.ScrollNext());
        _host.Play(0.5f);
        Assert.Equal(scrolls, row.ScrollNext());
        // While it glides to a child the scroll is disabled; it must be enabled again once it
        // rests.
        Assert.Equal(scrolls, !row.Enabled);
        _host.Play(1.1f);
        Assert.Equal((true, rests, at), (row.Enabled, row.SnappedChild, MathF.Round(row.GetAnchoredPosition().X)));
    }

    [Fact]
    public void Each_way_that_it_goes_begins_and_ends_once()
    {
        var row = Make(200);
        var heard = new List<string>();
        row.Started.Add(() => heard.Add("start"));
        row.Ended.Add(() => heard.Add("end"));
        row.onScrollTo.Add(goal => heard.Add(FormattableString.Invariant($"{goal.X}")));
        // This scroll is still under way when ScrollTo comes, so its "end" must be heard before
        // the new goal, 3 × -200 = -600. ScrollTo arrives at once, without a frame in between.
        row.AddScroll(-300, 50);
        _host.Play(0.1f);
        Assert.True(row.ScrollTo(3));
        Assert.Equal(-600, row.GetAnchoredPosition().X);
        Assert.Equal(["start", "end", "-600", "start", "end"], heard);

        row.AddScroll(100, 0);
        // Destroying it in the middle of a scroll must still bring the "end" that belongs to the
        // "start".
        row.SceneObject.Destroy();
        _host.Play(0.5f);
        Assert.Equal(["start", "end"], heard[5..]);
    }

    [Fact]
    public void Scrollbars_show_what_is_seen_while_it_moves_and_scroll_it()
    {
        var row = Make(200);
        row.SnapsToChildren = false;
        var track = row.SceneObject.Parent!.Add("Track", LayoutRect.At(Alignment.Bottom, size: (400, 20)));
        var handle = track.Add("Handle", LayoutRect.At(Alignment.Left, size: (10, 20)));
        var slider = track.Add(new Slider { Handle = handle.Rect });
        var bars = row.SceneObject.Add(new ScrollBars { _view = row, horizontalScrollbar = slider, hideScrollBars = true });
        _host.Frame();
        // The view shows 400 of 1600, a quarter, so the handle takes 100 of the track's 400.
        Assert.Equal((false, 0, 100), (bars.ScrollBarsVisible, handle.Get<UiGroup>()!.Alpha, handle.Rect.Size.X));

        row.GlideTo((-600, 0), 0.5f);
        _host.Play(0.3f);
        Assert.Equal((true, 1), (bars.ScrollBarsVisible, handle.Get<UiGroup>()!.Alpha));
        _host.Play(1);
        // The content can travel 1600 - 400 = 1200, so -600 is half the way and the slider's 1 is
        // -1200.
        Assert.Equal((false, 0.5f, 0), (bars.ScrollBarsVisible, slider.Value, handle.Get<UiGroup>()!.Alpha));

        slider.Value = 1;
        Assert.Equal(-1200, row.GetAnchoredPosition().X);
    }

    /// <summary>Eight children, of which the first stands at the view's left edge.</summary>
    private CustomScrollRect Make(float distance)
    {
        // The view is two children wide. Pivots at the left edge make an anchored x of 0 mean that
        // the left edges meet.
        var content = LayoutRect.At(Alignment.Left, size: (distance * 8, 200));
        var view = LayoutRect.At(Alignment.Left, size: (distance * 2, 200));
        (content.Pivot, view.Pivot) = ((0, 0.5f), (0, 0.5f));
        var made = _host.Root.Add("Canvas", new Canvas()).Add("View", view);
        var row = made.Add("Content", content);
        for (var i = 0; i < 8; i++)
            row.Add("Child", LayoutRect.At(Alignment.Left, (distance * i, 0), (distance, 200))).Rect.Pivot = (0, 0.5f);
        var scroll = made.Add(new CustomScrollRect { Vertical = false, SnapsToChildren = true });
        _host.Play(0.1f);
        return scroll;
    }
}
