using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class UiScrollTests : IDisposable
{
    private const float Offset = 300;

    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private UiScrollBase _row = null!;

    public enum Kind
    {
        Row,
        Column,
        Endless,
    }

    private UiSnapScroll Snap => _row.SceneObject.Get<UiSnapScroll>()!;

    private LayoutRect Content => _row.ScrollRect.Content!;

    private Vector2 Axis => _row.ScrollType == ScrollType.Vertical ? Vector2.Up : Vector2.Right;

    private float Position => Vector2.Dot(Content.AnchoredPosition, Axis);

    public void Dispose()
    {
        var errors = _host.Errors.ToList();
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(Kind.Endless, 5, -1, 4)]
    [InlineData(Kind.Endless, 5, 7, 2)]
    [InlineData(Kind.Endless, 5, -6, 4)]
    [InlineData(Kind.Endless, 0, 7, 7)]
    [InlineData(Kind.Row, 5, -1, 0)]
    [InlineData(Kind.Row, 5, 7, 4)]
    [InlineData(Kind.Row, 0, 7, 0)]
    public void Ids_count_round_or_stop_at_the_ends(Kind kind, int count, int asked, int id)
    {
        Make(kind, count);
        _row.SetCurrentId(asked);
        Assert.Equal(id, _row.CurrentId);
        Snap.GoPage(asked);
    }

    [Theory]
    [InlineData(Offset, -140, 0)]
    [InlineData(Offset, -160, 1)]
    [InlineData(Offset, -15600, 2)]
    [InlineData(0, -600, 0)]
    public void The_item_within_half_an_offset_is_current(float offset, float moved, int current)
    {
        Make(Kind.Endless, row: new UiScrollBase { _offset = offset });
        Content.AnchoredPosition += (moved, 0);
        _host.Frame();
        Assert.Equal(current, _row.CurrentId);
    }

    [Fact]
    public void An_owner_may_fill_and_measure_it_in_one_frame_and_begin_again_at_every_showing()
    {
        Make(Kind.Endless, count: 0, new UiScrollBase { _initByUser = true });
        AddItems(5);
        _row.Init();
        _row.Offset = Offset;
        _row.Offset = 0;
        _row.Configure();
        _row.Offset = 100;
        _row.Init();
        _row.Configure();
        _host.Frame();
        Assert.Equal((5, 1500, 750), (_row.Items.Count, _row.DistanceEdge, _row.DisableEdge));
        AssertRests(on: 0);
        AssertNoGap();
    }

    [Theory]
    [InlineData(Kind.Row, -2000, 4, 4)]
    [InlineData(Kind.Row, 2000, 4, 2)]
    [InlineData(Kind.Row, -800, 8, 3)]
    [InlineData(Kind.Row, -600, 22, 4)]
    [InlineData(Kind.Row, -9000, 8, 4)]
    [InlineData(Kind.Row, 9000, 8, 0)]
    [InlineData(Kind.Column, 2000, 4, 4)]
    [InlineData(Kind.Endless, -2000, 4, 4)]
    [InlineData(Kind.Endless, -6000, 12, 0)]
    public void A_flick_goes_one_item_on_and_anything_else_to_the_nearest(Kind kind, float speed, int frames, int rests)
    {
        Make(kind);
        Snap.GoPage(3);
        AssertRests(on: 3);
        Drag(speed, frames);
        _driver.Release();
        AssertRests(on: rests);
    }

    [Theory]
    [InlineData(Kind.Endless, -120, 50)]
    [InlineData(Kind.Endless, -900, 9)]
    [InlineData(Kind.Endless, -1500, 6)]
    [InlineData(Kind.Endless, -3000, 12)]
    [InlineData(Kind.Endless, -7000, 12)]
    [InlineData(Kind.Row, 300, 60)]
    public void From_the_finger_to_rest_the_speed_never_leaps(Kind kind, float speed, int frames)
    {
        Make(kind);
        Drag(speed, frames);
        List<float> places = [Position - _row.ScrollRect.Velocity.X / 60, Position];
        _driver.Release();
        for (var i = 0; i < 100; i++, _host.Frame())
            places.Add(Position);

        var steps = places.Zip(places.Skip(1), (a, b) => b - a).ToList();
        Assert.All(steps.Zip(steps.Skip(1), (a, b) => b - a), change => Assert.InRange(change, -7, 7));
        AssertRests(_row.CurrentId);
    }

    [Theory]
    [InlineData("tap")]
    [InlineData("wheel")]
    [InlineData("focus")]
    [InlineData("hidden")]
    [InlineData("pointers off")]
    public void Whatever_stops_a_drag_or_a_glide_it_comes_to_rest_on_an_item(string what)
    {
        Make(Kind.Endless);
        Drag(-7000, 10);
        if (what == "focus")
            _host.Host.Focus(false);
        Pointers.Enabled = what != "pointers off";
        _driver.Release();
        _host.Play(what == "wheel" ? 3 : 0.2f);
        if (what == "tap")
            _driver.Tap(Screen.All.Center);
        if (what == "wheel")
            _driver.Wheel(Screen.All.Center, notches: 1);
        _row.SceneObject.Active = what != "hidden";
        _host.Play(0.1f);
        _row.SceneObject.Active = true;
        _host.Play(3);
        AssertRests(_row.CurrentId);
    }

    [Theory]
    [InlineData(Kind.Row, new float[] { -1 }, 0, 1)]
    [InlineData(Kind.Column, new float[] { -1, -1, -1 }, 0, 3)]
    [InlineData(Kind.Row, new float[] { -4, -4, 1 }, 1, 3)]
    [InlineData(Kind.Row, new[] { -0.2f, -0.2f, -0.2f, -0.2f }, 0, 1)]
    [InlineData(Kind.Endless, new float[] { -2, -2, -2, -1 }, 0.5f, 7)]
    [InlineData(Kind.Endless, new float[] { 1, 1 }, 0, -2)]
    public void A_notch_is_an_item_and_quick_ones_add_up(Kind kind, float[] turns, float pause, int items)
    {
        Make(kind);
        var (driver, start) = (new Driver(), Position);
        foreach (var notches in turns)
        {
            driver.Wheel((960, 540), notches);
            driver.Play(pause);
        }
        AssertRests(_row.GetId(items));
        Assert.Equal(items * Offset * (kind == Kind.Column ? 1 : -1), Position - start, 0.1f);
    }

    [Fact]
    public void Neither_a_second_finger_nor_a_button_takes_the_row_from_the_first_finger()
    {
        Make(Kind.Endless);
        Drag(-600, 12);
        var held = Position;
        Drag(2000, 4, finger: 1);
        _driver.Release(finger: 1);
        Snap.GoPage(3);
        _host.Play(1);
        Assert.Equal(held, Position);
        _driver.Release();
        AssertRests(on: 0);
    }

    [Theory]
    [InlineData(5, -90_000)]
    [InlineData(6, 400_000)]
    public void An_endless_row_has_no_gap_and_makes_no_garbage_in_the_wildest_fling(int count, float speed)
    {
        Make(Kind.Endless, count);
        Drag(speed, 3);
        _driver.Release();
        Assert.Equal(0, Garbage.Of(_host.Frame));
        for (var i = 0; i < 240; i++, _host.Frame())
            AssertNoGap();
        AssertRests(_row.CurrentId);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Two_banners_keep_going_the_way_that_is_asked_for(int step)
    {
        Make(Kind.Endless, count: 2);
        var start = Position;
        for (var turn = 1; turn <= 3; turn++)
        {
            Snap.GoPage(_row.CurrentId + step);
            AssertRests(on: turn % 2);
        }
        Assert.Equal(start - 3 * step * Offset, Position, 0.01f);
    }

    [Fact]
    public void An_item_that_the_edge_keeps_from_the_middle_is_brought_as_near_as_it_gets()
    {
        Make(Kind.Row);
        Content.SceneObject.Get<RowLayout>()!.Margins = default;
        Snap.GoPage(4);
        for (var i = 0; i < 60; i++, _host.Frame())
            Assert.InRange(_row.ScrollRect.HorizontalShare, 0, 1.0001f);
        Assert.Equal(1, _row.ScrollRect.HorizontalShare, 0.0001f);
    }

    [Fact]
    public void It_corrects_itself_to_the_first_item_also_while_the_game_is_paused()
    {
        Clock.Scale = 0;
        Make(Kind.Row, snap: new UiSnapScroll { _autoCorrectOnInit = true });
        Content.AnchoredPosition = (-400, 0);
        _host.Play(0.15f);
        Assert.Equal(-400, Position);
        AssertRests(on: 0);
    }

    [Fact]
    public void Distances_are_measured_in_the_space_of_the_view()
    {
        var view = _host.Root.Add("View", at: (7, 7)).Transform;
        view.Scale = (2, 2, 1);
        Assert.Equal(new Vector2(-3, 1), PositionsAxis.GetInverseDistance(view, target: (10, 2), content: (4, 4)));
    }

    /// <summary>Its first item stands in the middle of the picture.</summary>
    private void Make(Kind kind, int count = 5, UiScrollBase? row = null, UiSnapScroll? snap = null)
    {
        var isColumn = kind == Kind.Column;
        var view = new SceneObject("View", LayoutRect.At(Alignment.Center, size: (900, 900)),
            new ScrollView { Horizontal = !isColumn, Vertical = isColumn }, _row = row ?? new UiScrollBase { _offset = Offset },
            snap ?? new UiSnapScroll());
        if (kind == Kind.Endless)
            view.Add(new UiInfiniteScroll());
        LineLayout layout = isColumn ? new ColumnLayout() : new RowLayout();
        layout.Margins = new Margins(Offset);
        view.Add("Content", LayoutRect.At(Alignment.TopLeft), layout,
            new SizeFitter { Width = SizeFit.Preferred, Height = SizeFit.Preferred });
        AddItems(count);
        _host.Root.Add("Canvas", new Canvas()).Add(view);
        _host.Frame();
    }

    private void AddItems(int count)
    {
        for (var i = 0; i < count; i++)
            _row.SceneObject.Find("Content")!.Add("Item", LayoutRect.At(Alignment.Center, size: (Offset, Offset)));
    }

    private void Drag(float speed, int frames, int finger = 0) =>
        _driver.Carry(Screen.All.Center, Screen.All.Center + Axis * speed * frames / 60, finger, seconds: frames / 60f);

    private void AssertRests(int on)
    {
        _host.Play(2);
        var rest = Position;
        _host.Play(0.2f);
        Assert.Equal((on, rest), (_row.CurrentId, Position));
        Assert.Equal(0, _row.PositionOf(_row.Items[on]), 0.1f);
    }

    private void AssertNoGap()
    {
        var places = _row.Items.Select(_row.PositionOf).Order().ToList();
        Assert.All(places, place => Assert.InRange(MathF.Abs(place), 0, _row.DisableEdge + 0.1f));
        Assert.All(places.Zip(places.Skip(1), (a, b) => b - a), step => Assert.Equal(Offset, step, 0.1f));
    }
}
