using Playhouse.Shell;

namespace Playhouse.Tests.Shell.Fair;

public sealed class IceSlideTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { WaitForContent = true });
    private Ride _slide = null!;
    private Ride _swing = null!;

    public IceSlideTests()
    {
        Scenes.Register("Rides", () => new Rides(this));
        Scenes.Load("Rides");
        _host.Play(0.1f);
    }

    public void Dispose()
    {
        var errors = _host.Errors.ToList();
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(1.2f, "Slides")]
    [InlineData(2.2f, "Slides")]
    [InlineData(7, "Rises")]
    public void Wherever_it_stops_Pip_stands_on_top_again(float seconds, string state)
    {
        var place = _slide.Body.Find("pip")!;
        var pip = place.Find("pip")!.Get<Animator>()!;
        var top = place.Transform.Position;

        Run(_slide);
        _host.Play(seconds);
        Assert.Equal(state, pip.Current.StateName);
        Assert.NotEqual(top, place.Transform.Position);

        foreach (var (part, _) in _slide.Parts)
            part.SwitchOff();
        Assert.Equal((top, 1, "Stands"), (place.Transform.Position, place.Transform.Scale.X, pip.Current.StateName));
        Assert.False(_slide.Body.Find("far-pip")!.ActiveInTree);
    }

    [Theory]
    [InlineData("pip")]
    [InlineData("hare")]
    [InlineData("lemming")]
    public void A_rider_is_seen_all_the_way_round_before_the_tower_or_behind_it(string rider)
    {
        var (near, far) = (_slide.Body.Find(rider)!, _slide.Body.Find($"far-{rider}")!);
        var framesBehind = 0;

        Run(_slide);
        for (var start = Clock.Time; Clock.Time < start + _slide.Seconds;)
        {
            _host.Frame();
            Assert.Equal(near.Transform.Scale.X == 0, far.ActiveInTree);
            framesBehind += far.ActiveInTree ? 1 : 0;
        }
        Assert.InRange(framesBehind, 30, 90);
    }

    [Fact]
    public void Rides_run_without_garbage()
    {
        Run(_slide);
        Run(_swing);
        _host.Play(40);
        Assert.Equal(0, Garbage.Of(() => _host.Play(10)));
    }

    private static void Run(Ride ride)
    {
        foreach (var (part, _) in ride.Parts)
            part.Enabled = true;
    }

    private sealed class Rides(IceSlideTests test) : SceneDefinition
    {
        protected override string Pack => "fair";

        protected override void Build(SceneObject root)
        {
            root.Add((test._slide = IceSlide.Make()).Body);
            root.Add((test._swing = DinoSwing.Make()).Body);
        }
    }
}
