/*
 * Checks components that move things without a tap on them: a steady mover, a repeater that wraps
 * positions around an area, and a chain of scroll components joined by events. Positions are read
 * after simulated time has passed on the TestHost, and two tests also demand that a frame
 * allocates nothing once the movement is under way.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class SteadyMoverTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_goes_along_its_own_axes_until_it_is_ended_however_often_it_began()
    {
        var cloud = _host.Root.Add("cloud", at: (1, 0), new DirectionMover { _movementData = new MovementData() });
        cloud.Transform.Angle = 90;
        var mover = cloud.Get<DirectionMover>()!;
        mover.Begin();
        // A second Begin must not double the speed: at 90 degrees the cloud goes 5 along the
        // world's y in one second, not 10. With speed 2 the next second adds 2, which makes 7.
        mover.Begin();
        _host.Play(1);
        Assert.Equal(0, Vector2.Distance((1, 5), cloud.Transform.Position), 0.001f);

        mover._movementData.ChangeSpeed(2);
        _host.Play(1);
        Assert.Equal(7, cloud.Transform.Position.Y, 0.001f);
        Assert.Equal(0, Garbage.Of(_host.Frame));

        mover.End();
        // The position is taken after End because the frame measured for garbage has moved the
        // cloud further.
        var end = cloud.Transform.Position;
        _host.Play(1);
        Assert.Equal(end, cloud.Transform.Position);
    }

    /// <summary>
    /// A step across is twice the limit: 10.5 - 20 = -9.5. Exactly 10 stays, and a limit of 0
    /// leaves that axis alone, as y = 99 shows. In the local rows the parent stands at x = 20, so
    /// 10.5 is -9.5 locally and stays, while 30.5 is 10.5 locally and lands on -9.5, which is 10.5
    /// in the world.
    /// </summary>
    [Theory]
    [InlineData(false, 10.5f, 3, -9.5f, 3, 1)]
    [InlineData(false, -10.5f, 99, 9.5f, 99, 1)]
    [InlineData(false, 10, 0, 10, 0, 0)]
    [InlineData(true, 10.5f, 0, 10.5f, 0, 0)]
    [InlineData(true, 30.5f, 0, 10.5f, 0, 1)]
    public void What_leaves_its_area_comes_in_on_the_other_side(bool isLocal, float x, float y, float newX, float newY, int replaced)
    {
        var count = 0;
        var repeater = new ObjectPositionRepeater
        {
            _repeatPositionData = new RepeatPositionData { _maxAxisDistance = (10, 0), _isLocalPosition = isLocal },
        };
        repeater._onReplacedEvent.Add(() => count++);
        var cloud = _host.Root.Add("sky", at: (isLocal ? 20 : 0, 0)).Add("cloud", repeater);
        cloud.Transform.Position = (x, y);
        repeater.Begin();
        _host.Play(0.1f);
        Assert.Equal((new Vector2(newX, newY), replaced), ((Vector2)cloud.Transform.Position, count));
    }

    [Fact]
    public void A_background_that_follows_a_finger_makes_no_garbage()
    {
        _host.Root.Add("camera", new Camera());
        var data = new ScrollableData { _isHorizontal = true, _isVertical = true, _dragMultiplier = 0.01f };
        var tracker = new FingerPositionTracker();
        var scroll = new ScrollableObject { _scrollableData = data };
        var bounds = new ScreenPositionClamper { _boundSize = new(default, (30, 30)) };
        var movement = new ScrollDirectionMovement { _scrollableData = data, _valueGetter = bounds };
        var screen = new InScreenBoundsPositionClamper();
        var withinScreen = new ConditionalScroll { _positionGetter = screen };
        var toy = new SmoothDisplacement();
        _host.Root.Add("background", tracker, scroll, bounds, movement);
        _host.Root.Add("toy", screen, withinScreen, toy);

        tracker._positionDispatch.Add(scroll.Scroll);
        scroll._onScroll.Add(movement.SetPosition);
        scroll._onScroll.Add(withinScreen.SetPosition);
        withinScreen._displacePosition.Add(toy.SetPosition);
        scroll.BeginScroll((500, 500));
        tracker.ChangeTrackState(true);
        _host.Play(1);

        // Both ends of the chain must have moved; otherwise the garbage check would measure a
        // frame in which nothing happens.
        Assert.NotEqual(default, movement.Transform.Position);
        Assert.NotEqual(default, toy.Transform.Position);
        Assert.Equal(0, Garbage.Of(_host.Frame));
    }
}
