namespace Stage.Tests;

public sealed class TouchTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tap_within_one_frame_is_still_seen_as_began_and_ended()
    {
        _host.Send(PointerInputKind.Down, (1, 1), finger: 0);
        _host.Send(PointerInputKind.Move, (2, 2), finger: 0);
        _host.Send(PointerInputKind.Up, (3, 3), finger: 0);
        _host.Send(PointerInputKind.Down, (4, 4), finger: 0);
        Assert.Equal("0 Began (1, 1)", Next());
        Assert.Equal("0 Ended (3, 3)", Next());
        Assert.Equal("0 Began (4, 4)", Next());
        Assert.Equal("0 Still (4, 4)", Next());
        _host.Send(PointerInputKind.Move, (5, 4), finger: 0);
        Assert.Equal("0 Moved (5, 4)", Next());
    }

    [Fact]
    public void Each_finger_has_the_lowest_free_number()
    {
        _host.Send(PointerInputKind.Down, (1, 1), finger: 5);
        _host.Send(PointerInputKind.Down, (2, 2), finger: 6);
        Assert.Equal("0 Began (1, 1), 1 Began (2, 2)", Next());
        _host.Send(PointerInputKind.Up, (1, 1), finger: 5);
        Next();
        Assert.Equal("1 Still (2, 2)", Next());
        _host.Send(PointerInputKind.Down, (3, 3), finger: 9);
        Assert.Equal("0 Began (3, 3), 1 Still (2, 2)", Next());
    }

    [Fact]
    public void Without_multi_touch_only_one_finger_counts()
    {
        _host.Send(PointerInputKind.Down, (1, 1), finger: 1);
        _host.Send(PointerInputKind.Down, (2, 2), finger: 2);
        Next();
        Touches.MultiTouch = false;
        Assert.Equal("0 Still (1, 1), 1 Cancelled (2, 2)", Next());
        _host.Send(PointerInputKind.Down, (3, 3), finger: 3);
        Assert.Equal("0 Still (1, 1)", Next());

        _host.Send(PointerInputKind.Up, (1, 1), finger: 1);
        _host.Send(PointerInputKind.Down, (4, 4), finger: 4);
        _host.Send(PointerInputKind.Up, (4, 4), finger: 4);
        Assert.Equal("0 Ended (1, 1); 0 Began (4, 4); 0 Ended (4, 4)", $"{Next()}; {Next()}; {Next()}");
    }

    [Theory]
    [InlineData(12, 0, 3, false, 0, "900")]
    [InlineData(12, 45, 3, false, 0, "900")]
    [InlineData(12, 0, 1, false, 0, "12")]
    [InlineData(300, 0, 3, false, 0, "300")]
    [InlineData(12, 300, 3, false, 0, "12")]
    [InlineData(12, 0, 3, true, 0.9f, "12 900")]
    [InlineData(12, 0, 3, true, 0, "500", 400)]
    [InlineData(12, 0, 3, true, 1.1f, "900")]
    public void A_thumb_that_has_lain_at_the_edge_gives_way_to_the_next_finger(
        float x, float way, float rest, bool multiTouch, float held, string touches, float pull = 0)
    {
        Touches.MultiTouch = multiTouch;
        _host.Point($"down {x + way} 420, move {x} 420");
        _host.Play(rest);
        _host.Point($"down 900 500, move {900 - pull} 500", finger: 2);
        _host.Play(held + 0.05f);
        Assert.Equal(touches, string.Join(' ', Touches.All.ToArray().Select(static touch => touch.Position.X)));
    }

    [Theory]
    [InlineData(12, 3, false, true)]
    [InlineData(12, 1, false, false)]
    [InlineData(300, 3, false, false)]
    [InlineData(12, 3, true, false)]
    public void Beside_a_thumb_that_has_lain_at_the_edge_all_is_at_rest_until_another_finger_comes(
        float x, float rest, bool isJoined, bool isAtRest)
    {
        Assert.True(Touches.AreAtRest);
        _host.Point($"down {x} 420");
        _host.Play(rest);
        if (isJoined)
            _host.Point("down 900 500", finger: 2);
        _host.Frame();
        Assert.Equal(isAtRest, Touches.AreAtRest);
    }

    [Fact]
    public void Of_a_finger_that_taps_quicker_than_frames_come_only_two_taps_wait()
    {
        for (var x = 1; x <= 5; x++)
        {
            _host.Send(PointerInputKind.Down, (x, 0), finger: 5);
            _host.Send(PointerInputKind.Up, (x, 0), finger: 5);
        }
        _host.Send(PointerInputKind.Down, (9, 0), finger: 6);
        Assert.Equal("0 Began (1, 0), 1 Began (9, 0)", Next());
        Assert.Equal("0 Ended (1, 0), 1 Still (9, 0)", Next());
        Assert.Equal("0 Began (5, 0), 1 Still (9, 0)", Next());
        Assert.Equal("0 Ended (5, 0), 1 Still (9, 0)", Next());
        Assert.Equal("1 Still (9, 0)", Next());
    }

    [Fact]
    public void What_is_polled_holds_for_one_frame()
    {
        _host.Send(PointerInputKind.Back, default, finger: 0);
        _host.Send(PointerInputKind.Down, (1, 1), finger: 0);
        Next();
        Assert.Equal((true, true, true, false), (Touches.BackWentDown, Touches.WentDown, Touches.IsDown, Touches.WentUp));
        Next();
        Assert.Equal((false, false, true, false), (Touches.BackWentDown, Touches.WentDown, Touches.IsDown, Touches.WentUp));
        _host.Send(PointerInputKind.Up, (1, 1), finger: 0);
        Next();
        Assert.Equal((false, false, true), (Touches.WentDown, Touches.IsDown, Touches.WentUp));
        Next();
        Assert.Equal((0, false), (Touches.Count, Touches.WentUp));
    }

    [Fact]
    public void The_back_key_can_be_taken_once()
    {
        _host.Send(PointerInputKind.Back, default, finger: 0);
        Next();
        Assert.Equal((true, false, false), (Touches.TakeBack(), Touches.BackWentDown, Touches.TakeBack()));
    }

    private string Next()
    {
        _host.Frame();
        return string.Join(", ", Touches.All.ToArray().Select(t => $"{t.Finger} {t.Phase} {t.Position}"));
    }
}
