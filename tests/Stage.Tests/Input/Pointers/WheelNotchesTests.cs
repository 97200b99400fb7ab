namespace Stage.Tests;

public sealed class WheelNotchesTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("three at once", -3, 0.5f, 1, -3)]
    [InlineData("a notch each quarter of a second", 1, 0.25f, 40, 40)]
    [InlineData("a slow swipe's fine steps", 0.1f, 0.05f, 40, 4)]
    [InlineData("five seconds of a long swipe", 1, 1 / 60f, 300, 22)]
    [InlineData("two at a time, with pauses", 2, 0.5f, 10, 20)]
    public void Only_what_a_child_cannot_follow_is_left_out(string what, float turn, float pause, int turns, int counted)
    {
        // However long ago the scene opened.
        _host.Play(7);
        var notches = new WheelNotches();
        var sum = 0;
        for (var i = 0; i < turns; i++)
        {
            sum += notches.Add(turn);
            _host.Play(pause);
        }
        Assert.Equal((what, counted), (what, sum));
    }

    [Theory]
    [InlineData(0.3f, -1)]
    [InlineData(1, -3)]
    public void After_three_quick_ones_it_soon_goes_back_too(float pause, int counted)
    {
        var notches = new WheelNotches();
        notches.Add(3);
        _host.Play(pause);
        Assert.Equal(counted, notches.Add(-3));
    }

    [Fact]
    public void What_is_drummed_to_and_fro_turns_back_twice_a_second_at_most()
    {
        var notches = new WheelNotches();
        var (turnsBack, last) = (0, 0);
        for (var i = 0; i < 100; i++, _host.Play(0.05f))
        {
            var counted = notches.Add(i % 2 == 0 ? 1 : -1);
            if (counted != 0 && last != 0 && counted != last)
                turnsBack++;
            last = counted == 0 ? last : counted;
        }
        Assert.InRange(turnsBack, 1, 11);
    }
}
