using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class CommonBlockTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _thing;
    private readonly List<string> _heard = [];

    public CommonBlockTests()
    {
        _host.Root.Add("Camera", new Camera());
        _thing = _host.Root.Add("Thing");
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Dispatchers_tell_of_each_time_that_an_object_is_switched()
    {
        var (enabled, disabled) = (new EnableEventDispatcher(), new DisableEventDispatcher());
        enabled._enabled.Add(() => _heard.Add("on"));
        disabled._disabled.Add(() => _heard.Add("off"));
        var thing = _host.Root.Add("Switched", enabled, disabled);
        for (var i = 0; i < 4; i++)
            thing.Active = !thing.Active;
        AssertHeard("on off on off on");
    }

    [Fact]
    public void The_focus_of_the_window_is_told_when_it_changes_and_when_somebody_asks()
    {
        _host.Host.Focus(false);
        var focus = _thing.Add(new ApplicationFocusProxy());
        focus._focused.Add(() => _heard.Add("here"));
        focus._defocused.Add(() => _heard.Add("away"));
        focus.UpdateFocusState();
        _host.Host.Focus(true);
        focus.UpdateFocusState();
        AssertHeard("away here here");
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0.5f)]
    public void Time_goes_on_when_what_stopped_it_is_gone_and_keeps_its_speed_otherwise(bool hasStopped, float speed)
    {
        Clock.Scale = 0.5f;
        var time = _thing.Add(new TimeScaleChanger());
        if (hasStopped)
            time.StopTime();
        Assert.Equal(hasStopped ? 0 : 0.5f, Clock.Scale);
        _thing.Destroy();
        _host.Frame();
        Assert.Equal(speed, Clock.Scale);
    }

    [Theory]
    [InlineData(3, 2, MoveDirection.Right)]
    [InlineData(-3, 2, MoveDirection.Left)]
    [InlineData(2, 2, MoveDirection.Up)]
    [InlineData(2, -2, MoveDirection.Down)]
    [InlineData(0, 0, MoveDirection.Down)]
    public void A_way_has_one_of_four_directions(float x, float y, MoveDirection direction)
    {
        var definer = _thing.Add(new SwipeDirectionDefiner());
        definer._swipeDirectionDefined.Add(found => _heard.Add($"{found}"));
        definer.DefineSwipeDirection((x, y));
        AssertHeard($"{direction}");
    }

    [Fact]
    public void Each_direction_has_its_event()
    {
        var invoker = _thing.Add(new SwipeEventInvoker());
        invoker._swipedLeft.Add(() => _heard.Add("left"));
        invoker._swipedUp.Add(() => _heard.Add("up"));
        invoker._swipedRight.Add(() => _heard.Add("right"));
        invoker._swipedDown.Add(() => _heard.Add("down"));
        for (var direction = MoveDirection.Left; direction <= MoveDirection.Down + 1; direction++)
            invoker.OnSwiped(direction);
        AssertHeard("left up right down");
    }

    [Fact]
    public void A_swiped_thing_answers_its_first_finger_if_that_is_quick()
    {
        _host.Root.Add("Tree", new BoxCollider { Size = (4, 4) }).OnSwipe(direction => _heard.Add($"{direction}"), seconds: 0.3f);
        var child = new Driver();
        child.Drag((960, 540), (1300, 560));
        child.Drag((960, 540), (900, 100), seconds: 0.5f);
        AssertHeard("Right");

        child.Press((960, 540), finger: 1);
        child.Press((1000, 540), finger: 2);
        child.Move((960, 900), finger: 1, seconds: 0.1f);
        child.Release(2);
        child.Release(1);
        AssertHeard("Right Up");
    }

    [Fact]
    public void A_swipe_beside_everything_belongs_to_the_object_of_the_last_one_while_that_lives()
    {
        var tree = _host.Root.Add("Tree", at: (3, 0), new BoxCollider { Size = (2, 2) });
        var detector = _thing.Add(new SwipeObjectDetector());
        detector._swiped.Add(swipe => _heard.Add($"{swipe.Swiped.Name}{swipe.Way}"));
        Swipe((-3, 0));
        Swipe((3, 0));
        Swipe((-3, 0));
        tree.DestroyNow();
        Swipe((3, 0));
        AssertHeard("Tree(0, 1) Tree(0, 1)");

        void Swipe(Vector2 from)
        {
            detector.BeginSwipe(from);
            detector.EndSwipe(from + (0, 5));
        }
    }

    [Fact]
    public void A_counter_tells_what_is_below_its_number_and_what_is_not()
    {
        var filter = new Gate();
        var counter = _thing.Add(new Counter { _changerFilter = filter });
        _thing.Add(new CounterDataSetter { _counter = counter, _counterData = new CounterData { _maxValue = 3 } }).SetValue();
        counter._valueChanged.Add(value => _heard.Add($"{value}"));
        counter._counted.Add(value => _heard.Add($"{value}!"));
        for (var i = 0; i < 8; i++)
        {
            filter.IsOpen = i % 2 == 0;
            counter.AddValue(1);
        }
        counter.ResetToDefault();
        filter.IsOpen = true;
        counter.AddValue(2);
        AssertHeard("1 2 3! 4! 2");
    }

    [Fact]
    public void The_frame_rate_is_counted_in_real_time_while_game_time_is_slow()
    {
        Clock.Scale = 0.5f;
        var counter = _thing.Add(new FpsCounter());
        var texts = _thing.Add(new Visualizer { _counter = counter });
        texts._currentUpdated.Add(_heard.Add);
        texts._averageUpdated.Add(_heard.Add);
        texts._minUpdated.Add(_heard.Add);
        texts._maxUpdated.Add(_heard.Add);

        counter.Begin();
        _host.Play(0.9f);
        Assert.Equal((int.MaxValue, int.MinValue), (counter.GetMin(), counter.GetMax()));
        _host.Play(0.2f);
        counter.UpdateAverage(31);
        texts.UpdateValues();
        AssertHeard("60 45.5 60 60");

        _host.Play(2);
        Assert.Equal(0, Garbage.Of(() => _host.Play(1.1f)));
        counter.Enabled = false;
        _host.Play(2);
        counter.ResetToDefault();
        counter.Enabled = true;
        _host.Play(2);
        Assert.Equal(0, counter.GetCurrent());
    }

    [Theory]
    [InlineData("Wheel", "FrontWheel", 0)]
    [InlineData("door Roof", "Roof", 1)]
    [InlineData("front", null, 1)]
    public void A_child_is_found_by_a_part_of_its_name(string names, string? found, int misses)
    {
        var car = _host.Root.Add("Car");
        foreach (var part in (string[])["wheel", "FrontWheel", "RearWheel", "Roof"])
            car.Add(part);
        Assert.Equal(found, ChildObjectFinder.GetChildTransformByNames(car.Transform, names.Split(' '))?.SceneObject.Name);
        Assert.Equal(misses, _host.Errors.Count());
    }

    private void AssertHeard(string heard) => Assert.Equal(heard, string.Join(' ', _heard));

    private sealed class Gate : IFilterBehaviour
    {
        public bool IsOpen { get; set; }

        public bool IsPermitted() => IsOpen;
    }
}
