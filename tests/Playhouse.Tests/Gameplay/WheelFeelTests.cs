using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

[Collection(nameof(MeadowTests))]
public sealed class WheelFeelTests : IDisposable
{
    private readonly Show _show = new("WheelTrial");
    private readonly RoundScroll _scroll = Scenes.FindAll<RoundScroll>()[0];

    public WheelFeelTests() => _show.Play(2.1f);

    private float Angle => _scroll.RootTransform.Angle;

    private int Current => ((BaseScrollBehaviour)_scroll.ScrollBehaviour).CurrentIdOfObject;

    public void Dispose() => _show.Dispose();

    [Fact]
    public void A_strong_fling_turns_half_the_wheel_and_never_jerks()
    {
        _show.Press((1500, 500));
        _show.Move((500, 500), seconds: 0.2f);
        var (speeds, before) = (new List<float>(), Angle);
        _show.Release();
        for (var frame = 0; frame < 200; frame++, before = Angle, _show.Play(1 / 60f))
            speeds.Add(Calc.AngleBetween(before, Angle));
        Assert.InRange(speeds.Sum(), 150, 210);
        Assert.InRange(speeds[0], 2.8f, 3.1f);
        Assert.All(speeds.Zip(speeds.Skip(1)), pair => Assert.Equal(pair.First, pair.Second, 0.15f));
        Assert.All(speeds[^20..], speed => Assert.Equal(0, speed));
        Assert.Equal(0, Calc.AngleBetween(Angle, MathF.Round(Angle / 30) * 30), 0.01f);
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void One_finger_leads_and_another_takes_over_without_a_leap()
    {
        var start = Angle;
        _show.Press((900, 500));
        _show.Move((920, 500), seconds: 0);
        _show.Press((300, 900), finger: 1);
        _show.Move((1020, 500));
        _show.Move((100, 900), finger: 1);
        Assert.Equal(-4.09f, Angle - start, 0.01f);
        _show.Release();
        _show.Move((101, 900), finger: 1, seconds: 0);
        start = Angle;
        _show.Move((201, 900), finger: 1);
        Assert.Equal(-4.09f, Angle - start, 0.01f);
    }

    [Fact]
    public void Islands_still_come_at_a_tap_after_a_storm_and_a_finger_that_left_while_pointers_were_off()
    {
        _show.Storm(300);
        _show.Press((900, 500));
        _show.Move((1200, 500));
        Pointers.Enabled = false;
        _show.Release();
        Pointers.Enabled = true;
        _show.Drag((900, 500), (1000, 500));
        _show.Play(3);
        var current = Current;
        _show.Tap((260, 280));
        _show.Play(0.6f);
        Assert.Equal((current + 1) % 12, Current);
        Assert.Empty(_show.Errors);
    }
}
