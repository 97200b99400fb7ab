namespace Stage.Tests;

public sealed class GestureTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly SceneObject _ball;

    public GestureTests()
    {
        _host.Root.Add("camera", new Camera());
        _ball = _host.Root.Add("ball", new CircleCollider { Radius = 1 });
        Hear(Gestures.TouchStart, "start");
        Hear(Gestures.TouchDown, "down");
        Hear(Gestures.TouchUp, "up");
        Hear(Gestures.DragStart, "drag start");
        Hear(Gestures.Drag, "drag");
        Hear(Gestures.DragEnd, "drag end");
        Hear(Gestures.SimpleTap, "tap");
        Hear(Gestures.Cancel, "cancel");
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("down 960 540, up 965 540", "start, down, up, tap")]
    [InlineData("down 960 540, move 960 600, still, up 960 600", "start, down, down, drag start, drag, down, drag, drag end, up")]
    [InlineData("down 960 540, move 960 600, up 960 700", "start, down, down, drag start, drag, drag, drag end, up")]
    [InlineData("down 960 540, up 990 540", "start, down, drag start, drag, drag end, up, tap")]
    [InlineData("down 960 540, up 1160 540", "start, down, drag start, drag, drag end, up")]
    [InlineData("down 960 540, move 970 540, cancel 970 540", "start, down, down, cancel, up")]
    public void A_finger_is_told_step_by_step(string way, string heard)
    {
        _host.Point(way);
        Assert.Equal(heard, string.Join(", ", _heard));
    }

    [Fact]
    public void A_long_rest_is_no_tap()
    {
        _host.Point("down 960 540");
        _host.Play(1.2f);
        _host.Point("up 960 540");
        Assert.DoesNotContain("tap", _heard);
    }

    [Theory]
    [InlineData(30, 2, SwipeDirection.Right)]
    [InlineData(30, 30, SwipeDirection.UpRight)]
    [InlineData(-30, -25, SwipeDirection.DownLeft)]
    [InlineData(0, -1, SwipeDirection.Down)]
    [InlineData(-30, 0, SwipeDirection.Left)]
    [InlineData(0, 0, SwipeDirection.None)]
    public void A_way_has_one_of_eight_directions(int x, int y, SwipeDirection expected)
    {
        Gesture? gesture = null;
        Gestures.TouchStart.Add(g => gesture = g);
        _host.Point($"down 960 540, move {960 + x} {540 + y}");
        Assert.Equal(expected, gesture!.Direction);
    }

    [Theory]
    [InlineData(true, null, true)]
    [InlineData(false, "ball", false)]
    public void An_interface_element_hides_what_it_lies_on(bool seesInterface, string? picked, bool isOver)
    {
        Gesture? gesture = null;
        Gestures.TouchStart.Add(g => gesture = g);
        Gestures.UiBlocksGestures = seesInterface;
        _host.Root.Add("hud", new Canvas()).Add("button", LayoutRect.At(Alignment.Center, default, (200, 200)), new Image());
        _host.Frame();

        _host.Point("down 960 540");

        Assert.Equal((picked, isOver, isOver ? "button" : null), (gesture!.Picked?.Name, gesture.IsOverUi, gesture.Element?.Name));
    }

    [Fact]
    public void The_topmost_collider_of_the_wanted_layers_is_picked()
    {
        Gesture? gesture = null;
        Gestures.TouchStart.Add(g => gesture = g);
        _host.Root.Add("cloud", new BoxCollider()).Layer = 5;
        _host.Point("down 960 540, up 960 540");
        Assert.Equal("cloud", gesture!.Picked?.Name);

        Gestures.Layers = ~(1 << 5);
        _host.Point("down 960 540, move 1000 540");

        Assert.Equal("ball", gesture.Picked?.Name);
        Assert.Equal(0, Vector3.Distance((0.4f, 0, 3), gesture.PointAt(3)), 1e-4f);
    }

    [Fact]
    public void Switched_off_gestures_are_cancelled_until_the_next_touch_or_scene()
    {
        _host.Point("down 960 540, move 960 600");
        _heard.Clear();
        Gestures.Enabled = false;
        _host.Point("still, move 960 700, up 960 700, down 960 540");
        Assert.Equal(["cancel", "up"], _heard);

        Scenes.Register<Nothing>("next");
        Scenes.Load("next");
        _host.Play(0.1f);
        Assert.True(Gestures.Enabled);
    }

    [Theory]
    [InlineData(false, "")]
    [InlineData(true, "start, down, down, drag start, drag, drag end, up")]
    public void A_finger_that_was_down_before_gestures_were_switched_on_can_be_taken_up(bool isTakenUp, string heard)
    {
        Gestures.Enabled = false;
        _host.Point("down 960 540, move 960 600");
        Gestures.Enabled = true;
        if (isTakenUp)
            Gestures.ResumeHeldTouches();
        _host.Point("still, move 960 660, up 960 660");

        Assert.Equal(heard, string.Join(", ", _heard));
    }

    [Fact]
    public void A_finger_that_stays_longer_than_its_scene_points_into_the_next_one()
    {
        Gesture? gesture = null;
        Gestures.TouchStart.Add(g => gesture = g);
        _host.Point("down 960 540");
        Scenes.Register<Nothing>("next");
        Scenes.Load("next");
        _host.Play(0.1f);
        _host.Root.Add("camera", at: (3, 0, -10), new Camera());
        _host.Frame();
        Assert.Equal((3, 0, 0), gesture!.PointAt());
    }

    [Fact]
    public void A_lost_focus_cancels_once()
    {
        _host.Point("down 960 540");
        _host.Host.Focus(false);
        _host.Host.Pause(true);
        _host.Host.Pause(false);
        _host.Frame();
        Assert.Equal(["start", "down", "cancel", "up"], _heard);
    }

    [Fact]
    public void Components_hear_what_happens_to_their_own_object()
    {
        var heard = new List<string>();
        _ball.Add(new TapGesture { Tapped = new(() => heard.Add("tapped")) });
        _ball.Add(new TouchGesture { Touched = new(() => heard.Add("touched")), Released = new(() => heard.Add("released")) });

        _host.Point("down 100 100, up 100 100, down 960 540, up 960 540");

        Assert.Equal(["touched", "released", "tapped"], heard);
    }

    [Fact]
    public void A_dragged_object_follows_its_finger_until_it_is_let_go_or_switched_off()
    {
        var heard = new List<string>();
        var drag = _ball.Add(new DragGesture { Began = new(() => heard.Add("began")), Ended = new(() => heard.Add("ended")) });

        _host.Point("down 960 540, move 960 600, move 1060 600");
        _host.Point("down 1060 600, move 1060 900", finger: 2);
        Assert.Equal(0, Vector3.Distance((1, 0.4f, 0), _ball.Transform.Position), 1e-4f);

        drag.Enabled = false;
        _host.Point("move 1260 600, up 1260 600");
        Assert.Equal(1, _ball.Transform.Position.X, 1e-4f);
        Assert.Equal(["began", "ended"], heard);
    }

    [Fact]
    public void What_was_held_for_long_falls_from_rest()
    {
        var body = _ball.Add(new Body());
        _ball.Add(new DragGesture());
        _host.Point("down 960 540, move 960 600");
        _host.Play(3);
        Assert.Equal(0.4f, _ball.Transform.Position.Y, 0.01f);
        _host.Point("up 960 600");
        _host.Play(0.1f);
        Assert.InRange(body.Velocity.Y, -1.3f, -0.5f);
    }

    private void Hear(SceneEvent<Gesture> what, string name) => what.Add(_ => _heard.Add(name));

    private sealed class Nothing : SceneDefinition
    {
        protected internal override void Build(SceneObject root) { }
    }
}
