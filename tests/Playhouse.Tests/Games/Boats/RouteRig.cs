using Director;
using Playhouse.Games.Boats;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Tests.Games.Boats;

/// <summary>All that a trip to a port brings, without boat and window.</summary>
internal sealed class RouteRig : Driver, IDisposable
{
    private readonly TestHost _host;

    public RouteRig(string port, int seed)
    {
        _host = new TestHost(new HostOptions { Seed = seed, WaitForContent = true });
        Layers.Define();
        Scenes.Register("Way", () => new Way(Ports.All.Single(one => one.Name == port)));
        Scenes.Load("Way");
        PlayUntil(() => Scenes.Find<IslandsGeneration>() != null);
        SceneTransition.OnSceneLoadEnd(BoatScenes.Sea);
        Frame();
    }

    public List<(float X, string Name)> Islands =>
    [
        .. Scenes.Find<IslandsGeneration>()!.Transform.Children
            .Select(island => (island.Position.X, island.SceneObject.Name.Split(' ', '(')[1])),
    ];

    public List<float> Shallows => [.. Scenes.FindAll<SandScrape>(Search.All).Where(IsThere).Select(sand => sand.Transform.Position.X)];

    /// <summary>What floats, swims and lives between the islands.</summary>
    public List<float> Things => [.. Scenes.Find("Things on the way")!.Transform.Children.Select(thing => thing.Position.X).Order()];

    /// <summary>What flings boats.</summary>
    public List<(float X, string Name)> Slings =>
    [
        .. Scenes.Find("Things on the way")!.Transform.Children
            .Where(thing => thing.SceneObject.Child("Room") != null)
            .Select(sling => (sling.Position.X, sling.SceneObject.Name.Split('(')[0])),
    ];

    /// <summary>The large things on the ground, such as a sunken castle.</summary>
    public List<float> Reefs => [.. Scenes.FindAll<TriggerSetter>(Search.All).Select(reef => reef.Transform.Position.X)];

    /// <summary>Where something stands of which there is one on each way.</summary>
    public float PlaceOf(string thing) => Scenes.Find($"{thing}(copy)")!.Transform.Position.X;

    /// <summary>Brings the camera to an island, which wakes.</summary>
    public SceneObject Visit(string island)
    {
        var found = Scenes.Find($"Island {island}(copy)")!;
        Camera.Main!.Transform.Position = found.Transform.Position with { Z = 0 };
        Play(0.2f);
        return found;
    }

    public void Dispose()
    {
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    /// <summary>Asleep because it is far away, but not left out.</summary>
    private static bool IsThere(SandScrape shallow) => shallow.SceneObject.Parent!.Parent!.ActiveInTree;

    private sealed class Way(Port port) : SceneDefinition
    {
        protected override string Pack => BoatsGame.Pack;

        protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

        protected override IReadOnlyList<string> ArtFolders => [.. base.ArtFolders, "shared/figures", "shared/particles", "garage/heroes"];

        protected override void Build(SceneObject root)
        {
            var camera = root.Add("Camera", new Camera());
            var horizon = SeaWater.AddTo(root, camera.Transform);
            var ports = new PortData(new Template(port.Name, () => new SceneObject("Port")), port.World);
            root.Add("Ports", new BoatsManager { _portDatas = [ports] });
            SeaRoute.AddTo(root, camera.Transform, horizon, port, IslandButtons.AddTo(root));
        }
    }
}
