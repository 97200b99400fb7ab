/*
 * Checks how a ScrollView moves its content: by drags, leftover speed, code and the wheel, and by
 * springing or snapping into place. Tests build a view with AddView on the shared canvas, then
 * call its pointer handlers directly, mostly through Drag, or set its properties. Springing,
 * gliding and snapping take time, which passes only while _host plays frames of a sixtieth of a
 * second, so the checks stand after the frames they need. Content starts at (0, 0) in the upper
 * left; scrolling right makes X negative and scrolling down makes Y positive.
 */
namespace Stage.Tests;

public sealed class ScrollViewTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so neither the scene nor the pointer
    /// carries anything over to the next one.
    /// </summary>
    private readonly TestHost _host = new();
    private readonly SceneObject _canvas;
    /// <summary>
    /// The first finger. Drag sets both its positions anew, so one test can drag several times with
    /// it.
    /// </summary>
    private readonly PointerEvent _pointer = new();

    public ScrollViewTests() => _canvas = _host.Root.Add("Canvas", new Canvas());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Content_follows_the_finger_and_goes_on_when_it_is_let_go()
    {
        var told = new List<string>();
        var view = AddView(new ScrollView { Vertical = false }, (400, 200), (2000, 200));
        view.Started += () => told.Add("start");
        view.Ended += () => told.Add("end");
        view.Moved += share => told.Add("move");
        _host.Frame();
        // The frames before the drag may have told of moves too; only what the drag causes counts
        // here.
        told.Clear();

        Drag(view, (-10, 0), 10);
        Assert.Equal(-100, view.Content!.AnchoredPosition.X, 0.01f);
        // Content of 2000 in a view of 400 leaves 1600 to scroll, and 100 of them are used.
        Assert.Equal(100 / 1600f, view.HorizontalShare, 0.0001f);
        // The finger made 10 pixels a frame, which is 600 a second; the view may lag behind that
        // but not overshoot it.
        var speed = view.Velocity.X;
        Assert.InRange(speed, -600, -400);

        _host.Play(1);
        // One second leaves 0.135 of the speed. Even from 400 that carries the content some 170
        // pixels further, from -100 past the -250 checked next.
        Assert.Equal(speed * 0.135f, view.Velocity.X, 2f);
        Assert.True(view.Content.AnchoredPosition.X < -250);
        // Distinct keeps the first of each word in its order, so this holds for any number of
        // moves as long as the first start, move and end come in this order.
        Assert.Equal("start move end", string.Join(' ', told.Distinct()));
        _host.Play(4);
        Assert.Equal(0, view.Velocity.X);
    }

    /// <summary>
    /// Pulls the content 100 pixels to the right, where there is nothing left to scroll to. A free
    /// view follows and stays, a clamped one does not move, and an elastic one follows by less than
    /// half and is back at the edge a second later. Inertia is off, so that no leftover speed blurs
    /// the figures.
    /// </summary>
    [Theory]
    [InlineData(ScrollEdges.Free, 100, 100)]
    [InlineData(ScrollEdges.Clamped, 0, 0)]
    [InlineData(ScrollEdges.Elastic, 48.35f, 0)]
    public void Beyond_an_edge_each_kind_holds_in_its_way(ScrollEdges edges, float pulled, float rests)
    {
        var view = AddView(new ScrollView { Edges = edges, Inertia = false }, (400, 200), (2000, 200));

        Drag(view, (10, 0), 10);
        Assert.Equal(pulled, view.Content!.AnchoredPosition.X, 0.01f);
        _host.Play(1);
        Assert.Equal(rests, view.Content.AnchoredPosition.X, 0.01f);
    }

    /// <summary>
    /// From 2 pixels beyond the edge a single frame ends exactly at 0, while from 3 the first frame
    /// only brings it nearer. The last check demands an exact 0 in the first case and forbids it in
    /// the second, so the row with atMost 0 decides which is meant.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 0)]
    [InlineData(3, 1, 2.9f)]
    public void Springs_back_at_once_from_very_near(float beyond, int frames, float atMost)
    {
        var view = AddView(new ScrollView(), (400, 200), (2000, 200));
        view.Content!.AnchoredPosition = (beyond, 0);
        _host.Play(frames / 60f);

        Assert.InRange(view.Content.AnchoredPosition.X, 0, atMost);
        Assert.Equal(atMost == 0, view.Content.AnchoredPosition.X == 0);
    }

    /// <summary>
    /// After MoveContentTo the next frame must leave the content at 100 even outside the edges;
    /// only later frames may pull it back. The speed of 500 would add about 8 pixels in that frame,
    /// and since the free view still stands at 100 a second later, the move has ended that speed as
    /// well.
    /// </summary>
    [Theory]
    [InlineData(ScrollEdges.Free, 100, 100)]
    [InlineData(ScrollEdges.Clamped, 0, 0)]
    [InlineData(ScrollEdges.Elastic, 100, 0)]
    public void What_code_leads_is_left_alone_for_that_frame(ScrollEdges edges, float led, float rests)
    {
        var view = AddView(new ScrollView { Edges = edges, Velocity = (500, 0) }, (400, 200), (2000, 200));
        // WithinEdges only answers where a position would end up, so it already gives the resting
        // place before anything is moved.
        Assert.Equal(rests, view.WithinEdges((100, 0)).X, 0.01f);

        view.MoveContentTo((100, 0));
        _host.Frame();
        Assert.Equal(led, view.Content!.AnchoredPosition.X, 0.01f);
        _host.Play(1);
        Assert.Equal(rests, view.Content.AnchoredPosition.X, 0.01f);
    }

    [Fact]
    public void Shares_run_from_the_lower_left_to_the_upper_right()
    {
        var view = AddView(new ScrollView(), (400, 200), (2000, 1000));
        // At the start the upper left shows, which is 0 across and 1 up.
        Assert.Equal(new Vector2(0, 1), view.Share);

        view.Share = (0.25f, 0);

        // Across, a quarter of 1600 is 400. Down, share 0 is the lower end, 1000 - 200 = 800.
        Assert.Equal(new Vector2(-400, 800), view.Content!.AnchoredPosition);
        _host.Play(0.5f);
        Assert.Equal(new Vector2(0.25f, 0), view.Share);
    }

    /// <summary>
    /// The main direction of a drag decides who gets it. The inner view scrolls only sideways, so
    /// (1, 10) moves the outer one by 10 * 10 = 100 and the single pixels across are dropped; (-10,
    /// 1) stays with the inner one.
    /// </summary>
    [Fact]
    public void Drags_across_go_to_the_view_around_it()
    {
        var outer = AddView(new ScrollView { Horizontal = false, Inertia = false }, (400, 400), (400, 2000));
        var inner = AddView(new ScrollView { Vertical = false, Inertia = false }, (400, 200), (2000, 200), outer.Content!.SceneObject);

        Drag(inner, (1, 10), 10);
        Assert.Equal(new Vector2(0, 100), outer.Content.AnchoredPosition);
        Assert.Equal(Vector2.Zero, inner.Content!.AnchoredPosition);

        Drag(inner, (-10, 1), 10);
        Assert.Equal(new Vector2(-100, 0), inner.Content.AnchoredPosition);
    }

    [Fact]
    public void A_second_finger_does_not_take_the_view_around_it_from_the_first()
    {
        var outer = AddView(new ScrollView { Horizontal = false, Inertia = false }, (400, 400), (400, 2000));
        var inner = AddView(new ScrollView { Vertical = false, Inertia = false }, (400, 200), (2000, 200), outer.Content!.SceneObject);
        PointerEvent first = new((300, 500)), second = new((350, 500), finger: 1);
        // Both fingers start upwards on the inner view, which passes such drags on, so both of
        // them reach for the outer view.
        foreach (var finger in (PointerEvent[])[first, second])
        {
            finger.Position += (0, 30);
            inner.OnBeginDrag(finger);
        }

        // Only the way since the drag began counts: 100, without the 30 that led up to it. When
        // the first finger ends, the outer view must be free, and not be held by the second.
        first.Position += (0, 100);
        inner.OnDrag(first);
        Assert.Equal(100, outer.Content.AnchoredPosition.Y, 0.01f);
        inner.OnEndDrag(first);
        Assert.False(outer.IsDragging);
    }

    /// <summary>
    /// OnEndDrag is never called here. The view has to find out in its next frame that the pointer
    /// now drags something else, or that it was switched off itself, and must then tell the end
    /// exactly once.
    /// </summary>
    [Theory]
    [InlineData("taken over")]
    [InlineData("switched off")]
    public void A_drag_that_nobody_ends_ends_by_itself(string how)
    {
        var ends = 0;
        var view = AddView(new ScrollView { Inertia = false }, (400, 200), (2000, 200));
        view.Ended += () => ends++;
        // The pointer has to name the view as its target first, or the change below would not be a
        // takeover.
        _pointer.DragTarget = view.SceneObject;
        view.OnBeginDrag(_pointer);

        if (how == "taken over")
            _pointer.DragTarget = _canvas;
        else
            view.Enabled = false;
        _host.Frame();

        Assert.False(view.IsDragging);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_second_finger_does_not_pull_at_it()
    {
        var view = AddView(new ScrollView { Inertia = false }, (400, 200), (2000, 200));
        var second = new PointerEvent((300, 500), finger: 1);
        view.OnBeginDrag(_pointer);
        view.OnBeginDrag(second);

        // These 200 pixels to the left would show if the second finger counted. Its end must not
        // end the drag of the first one either.
        second.Position = (100, 500);
        view.OnDrag(second);
        view.OnEndDrag(second);

        Assert.Equal(0, view.Content!.AnchoredPosition.X);
        Assert.True(view.IsDragging);
    }

    [Fact]
    public void What_fits_can_be_held_still()
    {
        // 300 fit into 400 across, so X must stay, while 1000 in 200 still scroll down.
        var view = AddView(new ScrollView { HoldsWhatFits = true }, (400, 200), (300, 1000));

        Drag(view, (-10, 10), 5);

        Assert.Equal(0, view.Content!.AnchoredPosition.X);
        Assert.True(view.Content.AnchoredPosition.Y > 0);
    }

    /// <summary>
    /// The view stands at the lower end, Y = 800, when the content shrinks. A height of 300 leaves
    /// 300 - 200 = 100 to scroll, so it comes back to 100; a height of 100 fits altogether and
    /// comes back to 0.
    /// </summary>
    [Theory]
    [InlineData(false, 100)]
    [InlineData(true, 100)]
    [InlineData(true, 300)]
    public void Content_that_shrinks_while_it_is_scrolled_comes_back_into_view(bool holdsWhatFits, float height)
    {
        var view = AddView(new ScrollView { HoldsWhatFits = holdsWhatFits }, (400, 200), (400, 1000));
        view.VerticalShare = 0;

        view.Content!.Size = (400, height);
        _host.Play(1);

        Assert.Equal(MathF.Max(0, height - 200), view.Content.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void It_brings_a_child_to_the_middle_and_rests_on_the_nearest()
    {
        var view = AddView(new ScrollView { Vertical = false, SnapsToChildren = true }, (400, 200), (3000, 200));
        // Pages are 300 wide, and page i is at rest when the content stands at -300 * i, so page 5
        // belongs to -1500.
        for (var i = 0; i < 10; i++)
            view.Content!.SceneObject.Add($"Page {i}", LayoutRect.At(Alignment.Left, (i * 300, 0), (300, 200)));
        var chosen = new List<int>();
        view.SnappedChildChanged += chosen.Add;

        // As a tap leaves it that has caught the row between two children.
        view.Velocity = (-500, 0);
        view.CenterOn((LayoutRect)view.Content!.Children[5], 0.5f);
        Assert.True(view.IsGliding);
        _host.Frame();
        // Under way after one frame: it has neither jumped to the end nor stood still.
        Assert.InRange(view.Content.AnchoredPosition.X, -1499, -1);
        _host.Play(0.5f);
        Assert.False(view.IsGliding);
        Assert.Equal(-1500, view.Content.AnchoredPosition.X, 0.01f);
        _host.Play(1);

        // Pages that the glide passes are not told, only the one it ends on, and the second played
        // since must not carry it off again.
        Assert.Equal([5], chosen);
        Assert.Equal(-1500, view.Content.AnchoredPosition.X, 0.01f);
    }

    /// <summary>
    /// The same push of 1500 a second ends on the next page if no speed is enough to pass one, and
    /// a page further if 500 is enough.
    /// </summary>
    [Theory]
    [InlineData(float.PositiveInfinity, 1)]
    [InlineData(500, 2)]
    public void A_good_push_passes_children_by_where_it_may(float passingSpeed, int rests)
    {
        var view = AddView(new ScrollView { Vertical = false, SnapsToChildren = true, PassingSpeed = passingSpeed }, (400, 200),
            (3000, 200));
        for (var i = 0; i < 10; i++)
            view.Content!.SceneObject.Add($"Page {i}", LayoutRect.At(Alignment.Left, (i * 300, 0), (300, 200)));
        // Scenery lies halfway between the pages and has no LayoutRect of its own given. It must
        // not count as a place to rest, or the content could stop at odd multiples of 150. It is
        // added after the pages, so that their indices stay 0 to 9.
        for (var x = 150; x < 3000; x += 300)
            view.Content!.SceneObject.Add("Scenery", at: (x, 0));
        _host.Frame();

        view.Velocity = (-1500, 0);
        _host.Play(2);
        Assert.Equal(rests, view.SnappedChild);
        Assert.Equal(rests * -300, view.Content!.AnchoredPosition.X, 0.01f);
    }

    /// <param name="rest">In steps of 300 pixels; the last one is shorter.</param>
    [Theory]
    [InlineData(140, 0, 0)]
    [InlineData(160, 0, 1)]
    [InlineData(300, 1000, 3)]
    [InlineData(300, -400, 0)]
    [InlineData(300, 5000, 10 / 3f)]
    public void Where_it_rests_on_steps_nothing_is_cut_however_it_was_moved(float at, float speed, float rest)
    {
        // The content can scroll 1200 - 200 = 1000, so the rests are 0, 300, 600, 900 and the end
        // at 1000. Without speed the nearest one wins: 140 goes to 0, 160 to 300. With the decay
        // of the first test a speed of 1000 would run about 500 on from 300, and 800 is nearer to
        // 900 than to 600.
        var view = AddView(new ScrollView { Horizontal = false, SnapsToSteps = true, WheelStep = 300 }, (400, 200), (400, 1200));
        view.Content!.AnchoredPosition = (0, at);
        view.Velocity = (0, speed);
        _host.Play(1);
        Assert.Equal(rest * 300, view.Content.AnchoredPosition.Y, 0.1f);
    }

    /// <summary>
    /// One unit of the wheel is worth 120 pixels here, so three turns of -1 make 360. A view with
    /// one direction takes the stronger part of the turn for it: (0.5, 0.1) gives 3 * 60 = 180
    /// across. With StepsAreItems a turn of 5 counts as one step, with pages a turn of 1 is one
    /// page, and three quarter turns together still reach page 1.
    /// </summary>
    [Theory]
    [InlineData("both", 0.5f, -1, -180, 360)]
    [InlineData("row", 0, -1, -360, 0)]
    [InlineData("row", 0.5f, 0.1f, -180, 0)]
    [InlineData("column", 0, -0.1f, 0, 36)]
    [InlineData("column", 0, -5, 0, 800)]
    [InlineData("column", 0, 1, 0, 0)]
    [InlineData("items", 0, -5, -360, 0)]
    [InlineData("pages", 0, -1, -900, 0)]
    [InlineData("pages", 0.25f, 0, -300, 0)]
    public void Three_quick_turns_of_the_wheel_add_up_and_never_pass_an_end(string kind, float right, float up, float x, float y)
    {
        var view = new ScrollView
        {
            Horizontal = kind != "column",
            Vertical = kind is "both" or "column",
            SnapsToChildren = kind == "pages",
            StepsAreItems = kind == "items",
        };
        var content = AddView(view, (400, 200), (3000, 1000)).Content!;
        for (var i = 0; i < 10; i++)
            content.SceneObject.Add($"Page {i}", LayoutRect.At(Alignment.Left, (i * 300, 0), (300, 200)));
        _host.Frame();

        // The three turns come in successive frames, before the first has played out, so they have
        // to add up. The height is checked in each frame, as passing an end and coming back would
        // not show in the final place: -5 three times asks for 1800 where 800 is the end.
        for (var frame = 0; frame < 60; frame++)
        {
            if (frame < 3)
                _host.Host.Pointers.Enqueue(new PointerInput(PointerInputKind.Wheel, 0, (200, 1000), Wheel: (right, up)));
            _host.Frame();
            Assert.InRange(content.AnchoredPosition.Y, 0, 800.1f);
        }
        Assert.Equal(0, Vector2.Distance((x, y), content.AnchoredPosition), 0.1f);
    }

    /// <summary>
    /// Puts the view into the upper left corner with a child named Content and plays a frame, in
    /// which the view has to find that child by itself. With a parent the view lies inside another
    /// view's content.
    /// </summary>
    private ScrollView AddView(ScrollView view, Vector2 size, Vector2 contentSize, SceneObject? parent = null)
    {
        var at = LayoutRect.At(Alignment.TopLeft, size: size);
        var holder = (parent ?? _canvas)
            .Add("View", view, at, new SceneObject("Content", LayoutRect.At(Alignment.TopLeft, size: contentSize)));
        _host.Frame();
        Assert.Same(holder.Child("Content")!.Rect, view.Content);
        return view;
    }

    /// <summary>
    /// Drags at an even speed, one step a frame, and then lets go. The content follows by step *
    /// frames, since the way before OnBeginDrag does not count.
    /// </summary>
    private void Drag(ScrollView view, Vector2 step, int frames)
    {
        _pointer.Position = _pointer.PressPosition = (500, 500);
        view.OnBeforeDrag(_pointer);
        // Moves the press back instead of the finger, so that the drag already has a direction
        // when it begins; nested views need it to choose who takes the drag.
        _pointer.PressPosition -= step;
        view.OnBeginDrag(_pointer);
        for (var i = 0; i < frames; i++)
        {
            _pointer.Position += step;
            view.OnDrag(_pointer);
            _host.Frame();
        }
        view.OnEndDrag(_pointer);
    }
}
