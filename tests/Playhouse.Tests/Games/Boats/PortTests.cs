using Playhouse.Games.Boats;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The port at both ends of the sea.</summary>
public sealed class PortTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(IslandType.BoatIndustrial, "North")]
    [InlineData(IslandType.BoatPirate, "South")]
    [InlineData(IslandType.BoatMorphing, "North")]      // nobody's: the first
    public void The_port_of_the_boats_world_is_at_both_ends_and_dark_at_the_last(IslandType world, string port)
    {
        _host.Root.Add("Holder", new BoatData()).Get<BoatData>()!.IslandType = world;
        var ports = _host.Root.Add("Ports", new BoatsManager
        {
            _portDatas = [new(PortCalled("North"), IslandType.BoatIndustrial), new(PortCalled("South"), IslandType.BoatPirate)],
            _finishPortDistance = 50,
        }).Get<BoatsManager>()!;
        ports.Init();
        _host.Play(0.1f);

        Assert.Equal($"{port}(copy)", ports.CurrentPort);
        AssertIsPort($"{port}_start", x: 0, isNight: false);
        AssertIsPort($"{port}(copy)_finish", x: 50, isNight: true);
    }

    [Fact]
    public void Eyes_ashore_follow_the_hero_once_he_has_sailed_out()
    {
        var pupil = _host.Root.Add("Pupil", at: (3, 0));
        var middle = _host.Root.Add("Middle", at: (3, 0));
        _host.Root.Add("Friend", new StalkingEyes { eyes = [new Eye(middle.Transform, pupil.Transform, 0.1f)] });
        _host.Root.Add("Hero", at: (3, 5), new Animator(AnimatorMachine.Reactions("idle")), new Hero());
        _host.Play(1);
        Assert.Equal(0, pupil.Transform.Position.Y);

        StalkingEyes.StartStalking();
        _host.Play(2);
        Assert.Equal(0.1f, pupil.Transform.Position.Y, 0.01f);
    }

    private static Template PortCalled(string name) => new(name, () =>
    {
        var port = new SceneObject(name);
        var (house, lamp) = (port.Add("House", new BoatsGarrage { _wall = port.Add("Wall") }), port.Add("Lamp"));
        var wall = port.Get<SpriteRenderer>() ?? port.Add(new SpriteRenderer());
        lamp.Active = false;
        port.Add(new NightMode { changes = [new(Color.Black, [wall])], switchedObjects = [port.Add("Sun")], _lights = [lamp] });
        return port;
    });

    private void AssertIsPort(string name, float x, bool isNight)
    {
        var port = _host.Root.Child(name)!;
        Assert.Equal(x, port.Transform.Position.X);
        Assert.Equal(
            (isNight ? Color.Black : Color.White, !isNight, !isNight, isNight),
            (port.Get<SpriteRenderer>()!.Color, port.Child("House")!.Active, port.Child("Sun")!.Active, port.Child("Lamp")!.Active));
    }
}
