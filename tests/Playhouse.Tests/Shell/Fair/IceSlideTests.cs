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
