/*
 * Checks objects that can be tapped, dragged, or carried about and let go. Add puts a draggable
 * thing on a shelf at (0, -2), so its place in the world is two units below the one given; Press
 * and Move take points of the world and turn them into pixels through the camera as it stands at
 * that moment. Listeners write into _heard, and after some time has been played the tests compare
 * where a thing has come to rest, or what lies on top.
 */
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class TouchablesTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private readonly List<string> _heard = [];
    private readonly SceneObject _shelf;

    public TouchablesTests()
    {
        _host.Root.Add("Camera", new Camera());
        _shelf = _host.Root.Add("Shelf", at: (0, -2));
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_is_tapped_answers_in_the_same_frame_with_the_point_of_the_world_while_its_filter_permits()
    {
        var filter = new ToggledFilter();
        var frog = _host.Root.Add("frog", at: (2, 1), new SpriteRenderer { Size = (0.2f, 0.2f) });
        frog.Transform.Scale = (0.5f, 0.5f);
        frog.OnTap(at => _heard.Add(FormattableString.Invariant($"{at.X:0.0} {at.Y:0.0}")), filter);
        // The frog's middle is at pixel (1160, 640), so this press is near enough but comes while
        // the filter still forbids. Permitting it before the release must not help, because a tap
        // is answered at the press.
        _driver.Press((1200, 640));
        filter.SetCondition(true);
        _driver.Release();
        Assert.Empty(_heard);

        // Small as it is, it can be hit within 60 pixels of its middle, and hardly beyond.
        _driver.Press((1210, 690));
        Assert.Equal(["2.5 1.5"], _heard);
        _driver.Release();
        // These 75 pixels are too far, and they remain so below, where the frog is twice as large:
        // the reach of 60 pixels does not grow with its scale.
        _driver.Tap((1235, 640));
        Assert.Single(_heard);

        frog.Transform.Scale = (1, 1);
        _driver.Tap((1235, 640));
        Assert.Single(_heard);
        _driver.Tap((1210, 690));
        Assert.Equal(2, _heard.Count);
    }

    [Fact]
    public void What_is_dragged_tells_where_the_finger_goes_also_beside_it()
    {
        _host.Root.Add("harp", new SpriteRenderer { Size = (1, 1) }).OnDrag(at => _heard.Add($"{at.X:0} {at.Y:0}"));
        Press((0, 0));
        Assert.Empty(_heard);
        Move((3, 1));
        _driver.Release();
        // This press lands beside the harp. Moving onto it afterwards must tell nothing, so the
        // last entry is still from the first drag.
        Press((3, 1));
        Move((0, 0));
        Assert.Equal("3 1", _heard[^1]);
    }

    [Fact]
    public void What_is_draggable_keeps_the_point_where_it_was_taken_and_glides_home_when_it_is_let_go()
    {
        var carrot = Add("carrot", (-3, 0));
        // The finger takes the carrot (0.5, -0.3) away from its middle at (-3, -2). With the
        // finger at (4, 3), the middle therefore belongs at (3.5, 3.3).
        Press((-2.5f, -2.3f));
        // Quick fingers are far away when their press turns out to be a drag.
        Move((4, 3));
        _host.Play(0.2f);
        AssertIsAt(carrot, (3.5f, 3.3f));
        Assert.Equal(["carrot picked up"], _heard);

        _driver.Release();
        // What is told is the point of the finger, not the middle of the carrot.
        Assert.Equal(["carrot picked up", "carrot let go at (4, 3)"], _heard);
        _host.Play(0.1f);
        Assert.InRange(carrot.Transform.Position.X, -2.9f, 3.4f);
        // A shelf that rocks takes the place on it along.
        _shelf.Transform.Position = (1, -2);
        _host.Play(0.6f);
        // Home is kept in the shelf's own coordinates, depth included, so moving the shelf on the
        // way does not spoil the landing.
        Assert.Equal((Vector3)(-3, 0, 0.5f), carrot.Transform.LocalPosition);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void It_trails_a_quick_finger_by_no_more_than_a_tenth_of_a_second_and_makes_no_garbage()
    {
        const float speed = 60;
        var carrot = Add("carrot", (-8, 2));
        Press((-8, 0));
        var x = -8f;
        // The delegate is made once, before the measuring, so that only the work of a frame is
        // counted.
        Action step = () => Move((x += speed * HostClock.SteadyFrame, 0));
        for (var frame = 0; frame < 10; frame++)
            step();
        // At 60 units a second, a tenth of a second allows it to be 6 units behind, and it may not
        // run ahead.
        Assert.InRange(carrot.Transform.Position.X, x - speed * 0.1f, x);
        Assert.Equal(0, Garbage.Of(step));
    }

    [Fact]
    public void It_stays_under_a_finger_that_rests_while_the_picture_or_its_parent_moves()
    {
        var carrot = Add("carrot", (0, 0));
        Press((0, -2));
        Move((5, 0));
        _host.Play(0.2f);
        // The finger rests on its pixel, but with the camera 3 units further that pixel shows (8,
        // 0) instead of (5, 0), and the carrot has to follow without any pointer step.
        Camera.Main!.Transform.Position = (3, 0);
        _host.Play(0.2f);
        AssertIsAt(carrot, (8, 0));
        _shelf.Transform.Position = (1, 1);
        _host.Play(0.2f);
        AssertIsAt(carrot, (8, 0));
        Assert.Equal(0, Garbage.Of(_host.Frame));

        _driver.Release();
        Assert.Equal("carrot let go at (8, 0)", _heard[^1]);
    }

    [Fact]
    public void Two_fingers_carry_two_things_and_the_one_taken_last_lies_over_the_other()
    {
        var (low, high, lid) = (Add("low", (-3, 0)), Add("high", (3, 0)), Add("lid", (0, 3)));
        var group = low.Add(new SortingGroup { Order = 3 });
        // The lid lies just below the orders given to carried things, so it would cover a thing
        // that had kept its usual order.
        lid.Get<SpriteRenderer>()!.Order = SortingOrders.Carried - 1;
        Press((3, -2), finger: 1);
        Move((0, 1), finger: 1);
        Press((-3, -2), finger: 2);
        Move((0, 1), finger: 2);
        _host.Play(0.2f);
        Assert.Equal(["low", "high", "lid"], FromTheTop((0, 1)));

        _driver.Release(2);
        _host.Play(0.6f);
        Assert.Equal(["high", "lid"], FromTheTop((0, 1)));
        _driver.Release(1);
        _host.Play(0.6f);
        lid.Transform.Position = (-3, -2);
        // The lid now covers low, which shows that low gave up its carried order at home. Its
        // sorting group must be back at 3 as well.
        Assert.Equal(["lid", "low"], FromTheTop((-3, -2)));
        Assert.Equal(3, group.Order);
    }

    [Fact]
    public void A_second_finger_on_it_neither_moves_it_nor_drops_it()
    {
        var carrot = Add("carrot", (0, 0));
        Press((0, -2), finger: 1);
        Press((0.5f, -2), finger: 2);
        Move((5, 0), finger: 2);
        _driver.Release(2);
        Move((-4, 0), finger: 1);
        // The second finger now tries it while the carrot is away from home; still only the finger
        // that took it counts.
        Press((-4, 0), finger: 2);
        Move((-5, 0), finger: 2);
        _host.Play(0.2f);
        AssertIsAt(carrot, (-4, 0));
        Assert.Equal(["carrot picked up"], _heard);

        _driver.Release(1);
        // Finger 2 is still down on it when finger 1 lets go, and must not inherit it: the carrot
        // goes home, with one pick-up and one letting go in all.
        Move((-6, 0), finger: 2);
        _host.Play(0.6f);
        AssertIsAt(carrot, (0, -2));
        Assert.Equal(2, _heard.Count);
    }

    [Theory]
    [InlineData("focus")]
    [InlineData("pointers")]
    [InlineData("object")]
    public void It_comes_home_however_the_finger_is_lost(string lost)
    {
        var carrot = Add("carrot", (0, 0));
        Press((0, -2));
        Move((5, 0));
        // Only the named one of the three is switched off here; the other two lines assign what
        // already holds.
        _host.Host.Focus(lost != "focus");
        Pointers.Enabled = lost != "pointers";
        carrot.Active = lost != "object";
        _driver.Release();
        Pointers.Enabled = carrot.Active = true;
        _host.Play(0.6f);
        AssertIsAt(carrot, (0, -2));

        // Coming home is not enough: it must also be free to be taken again, with nothing left
        // over from the lost finger.
        Press((0, -2));
        Move((5, 0));
        _host.Play(0.2f);
        AssertIsAt(carrot, (5, 0));
    }

    /// <summary>
    /// The words of a case choose what the listener does at the release. A new home is a place in
    /// the world and wins over being locked or adopted; with a new parent alone it still returns to
    /// (0, -2) in the world; staying or being locked leaves it where it was dropped.
    /// </summary>
    [Theory]
    [InlineData("new home", 6, 1)]
    [InlineData("new home, locked", 6, 1)]
    [InlineData("new home, adopted", 6, 1)]
    [InlineData("adopted", 0, -2)]
    [InlineData("stays", 5, 0)]
    [InlineData("locked", 5, 0)]
    [InlineData("taken early", 5, 0)]
    public void A_target_can_keep_it(string how, float x, float y)
    {
        var carrot = Add("carrot", (0, 0));
        var draggable = carrot.Get<Draggable>()!;
        draggable._released.Add(_ =>
        {
            if (how.StartsWith("new home"))
                draggable.Home = (6, 1);
            if (how == "stays")
                draggable.Stay();
            if (how.EndsWith("adopted"))
                carrot.SetParent(_host.Root.Add("pot", at: (3, 3)));
            draggable.Enabled = !how.EndsWith("locked");
        });
        Press((0, -2));
        Move((5, 0));
        _host.Play(0.2f);
        // Here it is taken out of the hand before the release, so the move and the release that
        // follow must not shift it.
        if (how == "taken early")
            draggable.Stay();
        Move((5, 0.1f));
        _driver.Release();
        _host.Play(0.6f);
        // The last move went up by 0.1, which only some cases take part in; the tolerance of 0.11
        // covers both.
        Assert.InRange(Vector2.Distance((x, y), carrot.Transform.Position), 0, 0.11f);
        Assert.Equal((2, false), (_heard.Count, draggable.IsDragged));

        // With the listeners gone, a second drag must end at the same place, so wherever it was
        // kept has become its home.
        draggable._released.Clear();
        draggable.Enabled = true;
        _driver.Drag(Camera.Main!.ToScreen(carrot.Transform.Position), (960, 900));
        _host.Play(0.6f);
        Assert.InRange(Vector2.Distance((x, y), carrot.Transform.Position), 0, 0.11f);
    }

    [Fact]
    public void A_copy_made_at_the_pick_up_lies_there_to_be_taken_next()
    {
        var carrot = Add("carrot", (0, 0));
        SceneObject? next = null;
        // The copy is made inside the callback, while the original is just being taken, and must
        // stand at the old place for finger 2. The ??= keeps it to one copy.
        carrot.Get<Draggable>()!._pickedUp.Add(() => next ??= carrot.Copy());
        Press((0, -2), finger: 1);
        Move((5, 0), finger: 1);
        Press((0, -2), finger: 2);
        Move((-5, 0), finger: 2);
        _host.Play(0.2f);
        AssertIsAt(carrot, (5, 0));
        AssertIsAt(next!, (-5, 0));
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_copy_made_while_it_is_carried_lies_among_the_others()
    {
        var carrot = Add("carrot", (0, 0));
        Press((0, -2));
        Move((5, 0));
        _host.Play(0.2f);
        var copy = carrot.Copy();
        Add("lid", (5, 2)).Get<SpriteRenderer>()!.Order = 1;
        // The copy must not take over the carried order: it lies under a lid of order 1, while the
        // carrot stays above both.
        Assert.Equal(["carrot", "lid", copy.Name], FromTheTop((5, 0)));
    }

    [Fact]
    public void A_finger_that_only_slips_drops_it_nowhere_and_its_click_finds_it_free()
    {
        var carrot = Add("carrot", (0, 0));
        var draggable = carrot.Get<Draggable>()!;
        draggable._slipped.Add(() => _heard.Add("slipped"));
        carrot.OnClick(_ => _heard.Add(draggable.IsDragged ? "clicked in the hand" : "clicked"));
        Press((0, -2));
        Move((0.3f, -2));
        _driver.Release();
        // A slip of 0.3 units counts as a pick-up but not as a letting go, so _released stays
        // silent. The slip is told before the click, and by then the thing is no longer in the
        // hand.
        Assert.Equal(["carrot picked up", "slipped", "clicked"], _heard);
    }

    private SceneObject Add(string name, Vector3 at)
    {
        // The depth of 0.5 is there so that a test can see whether it survives being carried.
        var thing = _shelf.Add(name, at with { Z = 0.5f }, new BoxCollider { Size = (2, 2) }, new SpriteRenderer { Size = (2, 2) });
        var draggable = thing.Draggable();
        draggable._pickedUp.Add(() => _heard.Add($"{name} picked up"));
        draggable._released.Add(point => _heard.Add($"{name} let go at {point}"));
        return thing;
    }

    private void Press(Vector2 at, int finger = 0) => _driver.Press(Camera.Main!.ToScreen(at), finger);

    /// <summary>
    /// Sends one single jump with no steps in between, as a quick finger would.
    /// </summary>
    private void Move(Vector2 to, int finger = 0) => _driver.Send(PointerInputKind.Move, Camera.Main!.ToScreen(to), finger);

    private static void AssertIsAt(SceneObject thing, Vector2 place) =>
        Assert.InRange(Vector2.Distance(place, thing.Transform.Position), 0, 0.001f);

    /// <summary>
    /// Names what lies at a point, topmost first. The query fills the array and returns how many it
    /// found, so only that many are read; there is room for eight.
    /// </summary>
    private static string[] FromTheTop(Vector2 point)
    {
        var found = new Collider[8];
        return [.. found.Take(ColliderQuery.OverlapPoint(point, found)).Select(collider => collider.SceneObject.Name)];
    }
}
