using Director;
using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>One island, open for a child's fingers. There is neither a boat nor a window.</summary>
internal sealed class IslandRig : Driver, IDisposable
{
    private readonly TestHost _host;

    public IslandRig(string island, int seed = 1)
    {
        _host = new TestHost(new HostOptions { Seed = seed, WaitForContent = true });
        Layers.Define();
        Scenes.Register("Island", () => new Shore(island));
        Scenes.Load("Island");
        PlayUntil(() => Scenes.Find<Island>() != null);
        Play(1);
        Island.Open();
        Play(1.5f);
    }

    public Island Island => Scenes.Find<Island>()!;

    /// <summary>What lies about.</summary>
    public ObjectDrag[] Loose => [.. Island.objects.Children.Select(thing => thing.Get<ObjectDrag>()!)];

    /// <summary>All that can be taken, wherever it is.</summary>
    public int Things => Scenes.FindAll<ObjectDrag>().Count;

    public static Vector2 At(Component thing) => Camera.Main!.ToScreen(thing.Transform.Position);

    /// <summary>From the middle of the island's water line.</summary>
    public Vector2 At(float x, float y) => Camera.Main!.ToScreen(Island.Transform.Position + (x, y));

    public void Dispose()
    {
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    private sealed class Shore(string island) : SceneDefinition
    {
        protected override string Pack => BoatsGame.Pack;

        protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

        protected override IReadOnlyList<string> ArtFolders => [.. base.ArtFolders, "shared/particles"];

        protected override void Build(SceneObject root)
        {
            var camera = root.Add("Camera", new Camera(), new LinkPositionCamera());
            SeaWater.AddTo(root, camera.Transform);
            SeaScene.AddTouches(root);
            root.Add(Islands.Find(island).MakeAsleep(), at: (0, SeaWater.BackLine, 1));
        }
    }
}
