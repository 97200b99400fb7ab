/*
 * Checks how raw pointer inputs become the touches that a program polls. Send puts inputs into the
 * host's queue, where they wait until Next runs a frame, and Next then writes down number, phase
 * and position of the touches. Several inputs sent before one Next therefore stand for things that
 * happened within a single frame.
 */
namespace Stage.Tests;

public sealed class TouchTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tap_within_one_frame_is_still_seen_as_began_and_ended()
    {
        Send(PointerInputKind.Down, 0, (1, 1));
        Send(PointerInputKind.Move, 0, (2, 2));
        Send(PointerInputKind.Up, 0, (3, 3));
        // Four inputs wait here but need three frames: the first shows where the finger came down,
        // the second where it left, skipping the move to (2, 2), and the next press waits until
        // the tap has ended.
        Send(PointerInputKind.Down, 0, (4, 4));
        Assert.Equal("0 Began (1, 1)", Next());
        Assert.Equal("0 Ended (3, 3)", Next());
        Assert.Equal("0 Began (4, 4)", Next());
        Assert.Equal("0 Still (4, 4)", Next());
        Send(PointerInputKind.Move, 0, (5, 4));
        Assert.Equal("0 Moved (5, 4)", Next());
    }

    [Fact]
    public void Each_finger_has_the_lowest_free_number()
    {
        Send(PointerInputKind.Down, 5, (1, 1));
        Send(PointerInputKind.Down, 6, (2, 2));
        Assert.Equal("0 Began (1, 1), 1 Began (2, 2)", Next());
        Send(PointerInputKind.Up, 5, (1, 1));
        // This frame still reports finger 5 as ended, so its number 0 is not free until the one
        // after; finger 9 then takes it.
        Next();
        Assert.Equal("1 Still (2, 2)", Next());
        Send(PointerInputKind.Down, 9, (3, 3));
        Assert.Equal("0 Began (3, 3), 1 Still (2, 2)", Next());
    }

    [Fact]
    public void Without_multi_touch_only_one_finger_counts()
    {
        Send(PointerInputKind.Down, 1, (1, 1));
        Send(PointerInputKind.Down, 2, (2, 2));
        Next();
        Touches.MultiTouch = false;
        Assert.Equal("0 Still (1, 1), 1 Cancelled (2, 2)", Next());
        // Number 1 is free again, but a second finger is ignored while multi-touch is off.
        Send(PointerInputKind.Down, 3, (3, 3));
        Assert.Equal("0 Still (1, 1)", Next());
    }

    [Fact]
    public void What_is_polled_holds_for_one_frame()
    {
        Send(PointerInputKind.Back, 0, default);
        Send(PointerInputKind.Down, 0, (1, 1));
        Next();
        Assert.Equal((true, true, true, false), (Touches.BackWentDown, Touches.WentDown, Touches.IsDown, Touches.WentUp));
        Next();
        Assert.Equal((false, false, true, false), (Touches.BackWentDown, Touches.WentDown, Touches.IsDown, Touches.WentUp));
        Send(PointerInputKind.Up, 0, (1, 1));
        Next();
        Assert.Equal((false, false, true), (Touches.WentDown, Touches.IsDown, Touches.WentUp));
        // The release too lasts one frame, after which the touch is gone from the count.
        Next();
        Assert.Equal((0, false), (Touches.Count, Touches.WentUp));
    }

    private void Send(PointerInputKind kind, int finger, Vector2 at) => _host.Host.Pointers.Enqueue(new PointerInput(kind, finger, at));

    private string Next()
    {
        _host.Frame();
        return string.Join(", ", Touches.All.ToArray().Select(t => $"{t.Finger} {t.Phase} {t.Position}"));
    }
}
