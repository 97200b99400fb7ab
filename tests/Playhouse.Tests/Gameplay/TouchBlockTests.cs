/*
 * Checks how presses and drags on scene objects become events, and how a scroll becomes a
 * position. The Driver sends pointer steps to the host's window, colliders decide which object is
 * meant, and listeners write what they are told into _heard, whose order the tests compare. The
 * camera in the constructor is needed to turn pixels into places: (960, 540) is the world's origin
 * and 100 pixels are one unit. The scroll tests send no pointers and call the components directly.
 */
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class TouchBlockTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private readonly List<string> _heard = [];

    public TouchBlockTests() => _host.Root.Add("Camera", new Camera());

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// A step reads finger, kind, and pixels to the right of the middle. Five pixels are still a
    /// click, 40 begin a drag, which is told with the place of the press, and the click follows
    /// even then. In the last case the cancel brings an up but no click, and finger 3 is accepted
    /// as the new first one although finger 2 still rests there.
    /// </summary>
    [Theory]
    [InlineData("1 Down 10, 1 Up 15", "down 10, up 15, click 15")]
    [InlineData("1 Down 10, 1 Move 50, 1 Move 60, 1 Up 60", "down 10, begin 10, drag 50, drag 60, end 60, up 60, click 60")]
    [InlineData("1 Down 10, 2 Down 20, 2 Move 60, 1 Move 50, 2 Up 60, 1 Up 50", "down 10, begin 10, drag 50, end 50, up 50, click 50")]
    [InlineData("1 Down 10, 2 Down 20, 1 Up 10, 2 Move 60, 2 Up 60", "down 10, up 10, click 10")]
    [InlineData("1 Down 10, 2 Down 20, 1 Cancel 10, 3 Down 30, 2 Up 20, 3 Up 30", "down 10, up 10, down 30, up 30, click 30")]
    public void All_proxies_on_an_object_follow_its_first_finger(string way, string heard)
    {
        var (click, down, up) = (new PointerClickProxy(), new PointerDownProxy(), new PointerUpProxy());
        var (begin, drag, end) = (new BeginDragProxy(), new DragProxy(), new EndDragProxy());
        // The box is 500 pixels wide, so the steps of up to 60 pixels stay on it.
        _host.Root.Add("thing", new BoxCollider { Size = (5, 5) }, click, down, up, begin, drag, end);
        Hear(click._onPointerClick, "click");
        Hear(down._pointerDown, "down");
        Hear(up._pointerUp, "up");
        Hear(begin._dragBegin, "begin");
        Hear(drag._dragging, "drag");
        Hear(end._dragEnded, "end");

        foreach (var step in way.Split(", ").Select(step => step.Split(' ')))
            _driver.Send(Enum.Parse<PointerInputKind>(step[1]), (960 + int.Parse(step[2]), 540), int.Parse(step[0]));
        Assert.Equal(heard, string.Join(", ", _heard));

        void Hear(SceneEvent<Vector2> what, string name) => what.Add(at => _heard.Add($"{name} {at.X - 960}"));
    }

    [Fact]
    public void Fingers_that_only_rest_or_drag_are_told_apart_too()
    {
        var drag = new DragProxy();
        _host.Root.Add("thing", new BoxCollider { Size = (5, 5) }, drag);
        drag._dragging.Add(at => _heard.Add($"{at.X}"));
        _driver.Press((960, 540), finger: 1);
        _driver.Press((970, 540), finger: 2);
        _driver.Move((1000, 540), finger: 2);
        // Finger 1 only rests, which a DragProxy has no event for, yet it still holds the object
        // and keeps finger 2 unheard.
        Assert.Empty(_heard);
        _driver.ReleaseAll();
        // Once both are released, the same finger 2 is the first on the object and is heard.
        _driver.Drag((960, 540), (1000, 540), finger: 2);
        Assert.NotEmpty(_heard);
    }

    [Fact]
    public void Some_proxies_hand_on_what_every_finger_does()
    {
        // The DragProxy on the same object follows the first finger only, and it must not keep the
        // second one from these two proxies.
        var (upDown, beginEnd) = (new PointerUpDownProxy(), new BeginEndDragProxy());
        _host.Root.Add("thing", new BoxCollider { Size = (5, 5) }, upDown, beginEnd, new DragProxy());
        upDown._pointerDown.Add(pointer => _heard.Add($"down {pointer.Finger}"));
        upDown._pointerUp.Add(pointer => _heard.Add($"up {pointer.Finger}"));
        beginEnd._beginDrag.Add(pointer => _heard.Add($"begin {pointer.Finger}"));
        beginEnd._endDrag.Add(pointer => _heard.Add($"end {pointer.Finger}"));
        _driver.Press((960, 540), finger: 1);
        _driver.Press((970, 540), finger: 2);
        _driver.Move((1060, 540), finger: 2);
        _driver.Release(2);
        _driver.Release(1);
        // Fingers are told counted from 0, so the driver's finger 1 is heard as 0. The end of a
        // drag comes before the up of its finger.
        Assert.Equal("down 0, down 1, begin 1, end 1, up 1, up 0", string.Join(", ", _heard));
    }

    /// <summary>
    /// Places are told in units: 200 pixels become 2. With two fingers, the first is told as a
    /// touch again although it has not moved, and the second as a long touch at 3. The word none
    /// comes only when the last finger is gone.
    /// </summary>
    [Theory]
    [InlineData("1 Down 0, 1 Move 100, 1 Move 200, 1 Up 200", "touch 0, long 1, long 2, none")]
    [InlineData("1 Down 0, 2 Down 300, 2 Up 300, 1 Up 0", "touch 0, touch 0, long 3, touch 0, long 3, none")]
    public void Touches_of_the_screen_are_told_in_the_world_while_the_filter_permits(string way, string heard)
    {
        var detector = new TouchDetector { _filterBehaviour = new DefaultFilter() };
        _host.Root.Add("screen", detector);
        detector._touch.Add(at => _heard.Add($"touch {at.X:0}"));
        detector._longTouch.Add(at => _heard.Add($"long {at.X:0}"));
        detector._unTouch.Add(() => _heard.Add("none"));

        Play();
        ((DefaultFilter)detector._filterBehaviour).SetState(false);
        // The second round runs with the filter closed and must add nothing, not even a none, so
        // the expected text covers one round.
        Play();
        Assert.Equal(heard, string.Join(", ", _heard));

        void Play()
        {
            foreach (var step in way.Split(", ").Select(step => step.Split(' ')))
                _driver.Send(Enum.Parse<PointerInputKind>(step[1]), (960 + int.Parse(step[2]), 540), int.Parse(step[0]));
        }
    }

    [Fact]
    public void The_tracker_tells_where_the_finger_on_its_object_is_while_it_is_on()
    {
        var (tracker, down) = (new FingerPositionTracker(), new PointerDownProxy());
        _host.Root.Add("thing", new BoxCollider(), tracker, down);
        // Tracking is switched on from within the press, so the tracker must already know the
        // finger by the time this listener is called.
        down._pointerDown.Add(_ => tracker.ChangeTrackState(true));
        tracker._positionDispatch.Add(at => _heard.Add($"{at.X}"));
        _driver.Press((100, 100), finger: 1);
        _driver.Press((960, 540), finger: 2);
        tracker.ChangeTrackState(false);
        tracker.ChangeTrackState(true);
        // Finger 1 was pressed far from the object, so only the place of finger 2 counts.
        // Switching off and on has brought no second report.
        Assert.Equal(["960"], _heard);

        _driver.Send(PointerInputKind.Move, (970, 540), 2);
        _driver.Frame();
        // The place is told again in a frame without a move, hence 970 twice.
        Assert.Equal(["960", "970", "970"], _heard);
        tracker.ChangeTrackState(false);
        _host.Play(0.1f);
        Assert.Equal(3, _heard.Count);

        // The listener builds a string each time; without it, only the tracker's own garbage is
        // measured.
        tracker._positionDispatch.Clear();
        tracker.ChangeTrackState(true);
        Assert.Equal(0, Garbage.Of(_host.Frame));
    }

    /// <summary>
    /// The pointer goes from (100, 0) to (300, 50), which times 0.01 is (2, 0.5), and the land goes
    /// the other way. An axis that scrolls counts from where the land was at BeginScroll, 0 - 2 =
    /// -2; an axis that is off keeps the present place, hence the 1.
    /// </summary>
    [Theory]
    [InlineData(true, false, -2, 0)]
    [InlineData(true, true, -2, -0.5f)]
    [InlineData(false, true, 1, -0.5f)]
    public void A_scroll_goes_against_the_pointer_on_its_axes(bool horizontal, bool vertical, float x, float y)
    {
        var scroll = new ScrollableObject
        {
            _scrollableData = new()
            {
                _isHorizontal = horizontal,
                _isVertical = vertical,
                _dragMultiplier = 0.01f,
            }
        };
        var land = _host.Root.Add("land", scroll);
        scroll._onScroll.Add(at => _heard.Add($"{at}"));
        scroll._onEndScroll.Add(at => _heard.Add($"end {at}"));
        scroll.BeginScroll((100, 0));
        land.Transform.Position = (1, 0);
        scroll.Scroll((300, 50));
        // The end is told with the land's own place, and the (7, 7) passed in is not used.
        scroll.EndScroll((7, 7));
        Assert.Equal([$"{new Vector2(x, y)}", "end (1, 0)"], _heard);
    }

    [Fact]
    public void Scrolled_land_eases_towards_its_target_within_bounds()
    {
        var movement = new ScrollDirectionMovement { _scrollableData = new() { _isHorizontal = true } };
        var land = _host.Root.Add("land", at: (0, 3), movement);
        _host.Frame();
        movement.SetPosition((100, 100));
        // One call covers only half a unit of the hundred, and the vertical axis, which is off,
        // keeps its 3.
        Assert.Equal(0, Vector2.Distance((0.5f, 3), land.Transform.Position), 0.001f);
        movement._valueGetter = new Wall();
        movement.SetPosition((100, 100));
        // The bound takes hold in a single call: from 0.5 the land is put at exactly 0.2.
        Assert.Equal(0.2f, land.Transform.Position.X);

        var conditional = new ConditionalScroll { _positionGetter = new Wall() };
        conditional._displacePosition.Add(at => _heard.Add($"{at}"));
        conditional.SetPosition((5, 6));
        Assert.Equal(["(0.2, 6)"], _heard);
    }

    /// <summary>
    /// Limits X to 0.2 and lets the other axes through, so (5, 6) becomes (0.2, 6).
    /// </summary>
    private sealed class Wall : IConditionalValueGetter<Vector3>
    {
        public Vector3 GetValue(Vector3 position) => position with { X = Math.Min(position.X, 0.2f) };
    }
}
