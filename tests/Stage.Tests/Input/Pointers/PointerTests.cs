namespace Stage.Tests;

public sealed class PointerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly AreaPicker _picker = new();
    private readonly List<string> _heard = [];
    private readonly SceneObject _card;

    public PointerTests()
    {
        Pointers.Pickers.Add(_picker);
        Add("Shelf", new Rect(200, 0, 100, 100), new OverHearer(_heard));
        _card = Add("Card", new Rect(0, 0, 100, 100), new PressHearer(_heard), new DragHearer(_heard));
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("down 50 50, up 50 50", "Card down, Card before, Card up, Card click")]
    [InlineData("down 50 50, still, up 55 60", "Card down, Card before, Card hold, Card up, Card click")]
    [InlineData("down 50 50, move 69 50, move 71 50, up 71 50",
        "Card down, Card before, Card hold, Card begin, Card drag, Card hold, Card end, Card up, Card click")]
    [InlineData("down 80 50, move 120 50, up 120 50", "Card down, Card before, Card begin, Card drag, Card end, Card up")]
    [InlineData("down 50 50, move 150 50, move 50 50, up 50 50",
        "Card down, Card before, Card begin, Card drag, Card drag, Card hold, Card end, Card up")]
    [InlineData("down 50 50, move 250 50, up 250 50",
        "Card down, Card before, Shelf enter, Card begin, Card drag, Shelf receive, Card end, Card up, Shelf exit")]
    [InlineData("down 50 50, move 90 50, cancel 90 50", "Card down, Card before, Card begin, Card drag, Card hold, Card end, Card up")]
    [InlineData("down 250 50, move 50 50, up 50 50", "Shelf enter, Shelf exit")]
    [InlineData("down 500 500, up 500 500", "")]
    public void A_press_tells_its_way_in_order(string way, string heard)
    {
        _host.Point(way);
        Assert.Equal(heard, string.Join(", ", _heard));
    }

    [Fact]
    public void The_nearest_ancestor_with_the_handler_switched_on_hears_it()
    {
        var panel = _host.Root.Add("Panel", new PressHearer(_heard));
        var button = Add("Button", new Rect(400, 0, 100, 100), new PressHearer(_heard));
        button.SetParent(panel);
        var picture = Add("Picture", new Rect(400, 0, 100, 100));
        picture.SetParent(button);

        _host.Point("down 450 50, up 450 50");
        button.Get<PressHearer>()!.Enabled = false;
        _host.Point("down 450 50, up 450 50");
        Assert.Equal("Button down, Button up, Button click, Panel down, Panel up, Panel click", string.Join(", ", _heard));
    }

    [Fact]
    public void Code_can_end_a_drag_quietly_or_hand_it_to_another_object()
    {
        var drag = _card.Get<DragHearer>()!;
        drag.On["drag"] = pointer => pointer.DragTarget = null;
        _host.Point("down 50 50, move 90 50, move 95 50, up 95 50");
        Assert.Equal(["Card begin", "Card drag"], _heard.Where(h => h is "Card begin" or "Card drag" or "Card end" or "Card click"));

        _heard.Clear();
        var fresh = _host.Root.Add("Fresh", new DragHearer(_heard));
        drag.On["before"] = pointer => pointer.DragTarget = fresh;
        _host.Point("down 50 50, move 90 50, up 90 50");
        Assert.Equal(["Fresh begin", "Fresh drag", "Fresh end"], _heard.Where(h => h.StartsWith("Fresh")));
    }

    [Fact]
    public void What_the_first_finger_drags_is_known_until_it_comes_down_again()
    {
        var fresh = _host.Root.Add("Fresh", new DragHearer(_heard));
        var dragged = new List<SceneObject?>();
        Action<PointerEvent>[] handlers =
            [static _ => { }, static pointer => pointer.DragTarget = null, pointer => pointer.DragTarget = fresh];
        foreach (var handler in handlers)
        {
            _card.Get<DragHearer>()!.On["drag"] = handler;
            _host.Point("down 50 50, move 90 50, up 90 50");
            dragged.Add(Pointers.Dragged);
        }
        _host.Point("down 500 500, move 600 500");

        Assert.Equal([_card, null, fresh, null], [.. dragged, Pointers.Dragged]);
    }

    [Fact]
    public void What_is_dragged_does_not_hide_the_place_below_it()
    {
        _picker.Add(_card, new Rect(0, 0, 1000, 1000));
        _host.Point("down 50 50, move 250 50, up 250 50");
        Assert.Equal(["Shelf receive", "Card end"], _heard.Where(h => h is "Shelf receive" or "Card end"));
    }

    [Fact]
    public void What_another_finger_holds_does_not_hide_the_place_either()
    {
        var other = Add("Other", new Rect(0, 200, 100, 100), new DragHearer(_heard));
        _host.Send(PointerInputKind.Down, (50, 50), finger: 1);
        _host.Send(PointerInputKind.Down, (50, 250), finger: 2);
        _host.Frame();
        _host.Send(PointerInputKind.Move, (250, 50), finger: 1);
        _host.Send(PointerInputKind.Move, (250, 50), finger: 2);
        _host.Frame();
        _picker.Add(other, new Rect(200, 0, 100, 100));

        _host.Send(PointerInputKind.Up, (250, 50), finger: 1);
        _host.Frame();
        Assert.Equal(["Shelf receive", "Card end"], _heard.Where(h => h is "Shelf receive" or "Card end"));
    }

    [Fact]
    public void Fingers_press_side_by_side()
    {
        Add("Second", new Rect(400, 0, 100, 100), new PressHearer(_heard));
        _host.Send(PointerInputKind.Down, (50, 50), finger: 7);
        _host.Frame();
        _host.Send(PointerInputKind.Down, (450, 50), finger: 3);
        _host.Frame();
        Assert.Equal([0, 1], Touches.All.ToArray().Select(t => t.Finger));
        _heard.Clear();
        _host.Send(PointerInputKind.Up, (50, 50), finger: 7);
        _host.Send(PointerInputKind.Up, (450, 50), finger: 3);
        _host.Frame();
        Assert.Equal("Card up, Card click, Second up, Second click", string.Join(", ", _heard));
    }

    [Theory]
    [InlineData("1 Down, 2 Down, 1 Up", false, true, true)]
    [InlineData("1 Down, 1 Cancel, 2 Down", false, true, false)]
    [InlineData("1 Down, off, 1 Up, on, 2 Down, 2 Up", false, false, false)]
    public void An_event_knows_when_its_finger_was_down_even_if_nobody_was_told(string way, bool first, bool second, bool together)
    {
        var events = new List<PointerEvent>();
        _card.Get<PressHearer>()!.On["down"] = events.Add;
        foreach (var step in way.Split(", ").Select(step => step.Split(' ')))
        {
            Pointers.Enabled = step[0] switch { "off" => false, "on" => true, _ => Pointers.Enabled };
            if (step.Length > 1)
                _host.Send(Enum.Parse<PointerInputKind>(step[1]), (50, 50), int.Parse(step[0]));
            _host.Frame();
        }
        Assert.Equal((first, second), (events[0].IsDown, events[1].IsDown));
        Assert.Equal((together, together), (events[0].WasDownWith(events[1]), events[1].WasDownWith(events[0])));
    }

    [Fact]
    public void Switched_off_nobody_hears_but_touches_go_on_until_the_next_scene()
    {
        Scenes.Register<NextScene>("next");
        Pointers.Enabled = false;
        _host.Send(PointerInputKind.Down, (50, 50));
        _host.Frame();
        Assert.Equal((1, true), (Touches.Count, Touches.WentDown));
        Assert.Empty(_heard);

        Scenes.Load("next");
        _host.Frame();
        Assert.True(Pointers.Enabled);
    }

    [Fact]
    public void Whoever_heard_a_press_hears_its_end_though_pointers_are_off()
    {
        _host.Point("down 50 50, move 90 50");
        _heard.Clear();
        Pointers.Enabled = false;
        _host.Point("move 95 50, up 95 50");
        Assert.Equal("Card end, Card up", string.Join(", ", _heard));
    }

    [Fact]
    public void Losing_the_focus_ends_a_drag_at_once_and_only_once()
    {
        _host.Point("down 50 50, move 90 50");
        _heard.Clear();
        _host.Host.Focus(false);
        _host.Host.Pause(true);
        _host.Host.Pause(false);
        Assert.Equal("Card end, Card up", string.Join(", ", _heard));
        _host.Frame();
        Assert.Equal(TouchPhase.Cancelled, Touches.All[0].Phase);
        _host.Point("move 95 50, up 95 50");
        Assert.Equal(0, Touches.Count);
        Assert.Equal(2, _heard.Count);
    }

    [Fact]
    public void The_mouse_hovers_and_turns_its_wheel()
    {
        _host.Point("move 250 50, wheel 250 50, move 500 50", finger: 0);
        Assert.Equal("Shelf enter, Shelf wheel 1, Shelf exit", string.Join(", ", _heard));
    }

    [Fact]
    public void Each_press_of_the_mouse_has_the_number_of_its_touch()
    {
        var fingers = new List<int>();
        _card.Get<PressHearer>()!.On["down"] = pointer => fingers.Add(pointer.Finger);
        _host.Send(PointerInputKind.Down, (500, 500));
        _host.Point("move 50 50, down 50 50, up 50 50", finger: 0);
        _host.Send(PointerInputKind.Up, (500, 500));
        _host.Point("move 50 50, down 50 50, up 50 50", finger: 0);
        Assert.Equal([1, 0], fingers);
    }

    [Fact]
    public void Code_can_play_a_pointer_itself()
    {
        var below = _card.Add("Below");
        var clicked = Pointers.Tell<IPointerClick>(below, new PointerEvent((1, 2)), (handler, pointer) => handler.OnPointerClick(pointer));
        Assert.Same(_card, clicked);
        Assert.Equal(["Card click"], _heard);
    }

    [Fact]
    public void A_held_finger_and_a_mouse_above_things_make_no_garbage()
    {
        _card.Get<PressHearer>()!.DestroyComponentNow();
        _host.Root.Add("Camera", (0, 0, -10), new Camera());
        _host.Root.Add("Canvas", new Canvas()).Add("Image", new Image());
        for (var i = 0; i < 3; i++)
            _host.Root.Add("Below", (-9.1f, -4.9f), new BoxCollider(), new DragHearer(_heard));
        _host.Point("down 50 50");

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                _host.Send(PointerInputKind.Move, (50 + i % 2, 50));
                _host.Send(PointerInputKind.Move, (60 + i % 2, 50), finger: 0);
                _host.Host.Pointers.Touches.Advance();
                _host.Host.Pointers.Dispatch();
                _host.Host.Gestures.Advance();
            }
        }));
    }

    private SceneObject Add(string name, Rect area, params ReadOnlySpan<SceneItem> parts)
    {
        var added = _host.Root.Add(name, parts);
        _picker.Add(added, area);
        return added;
    }

    private sealed class NextScene : SceneDefinition
    {
        protected internal override void Build(SceneObject root) { }
    }
}
