namespace Playhouse.Games.Planes;

/// <summary>The land of a world, in blocks that are laid out as the plane flies on.</summary>
internal static class WorldBlocks
{
    // Everywhere on the lawn, and along the road.
    private const int LawnFlowers = 26;
    private const int RoadFlowers = 16;

    public static void AddTo(SceneObject root, SceneObject camera, PlaneWorld world)
    {
        var haze = new DistanceFog(world.Haze);
        var blocks = root.Add("Blocks");
        root.Add("Land", new CalmBackdrop { _blocks = blocks }, new BlockManagerNew
        {
            _camera = camera,
            _blockContainer = blocks,
            _templates = [new(Block("Island", world.Island), Block("Sub-island", world.SubIsland), MakeHangar(), world.Type)],
        });

        Template MakeHangar() => new("Hangar", () => Hangar.MakeForFlight(world));

        Template Block(string name, Action<Plot> layOut)
        {
            // Each second one is turned round: there are four blocks to see before the first one comes again.
            var side = -1;
            return new Template(name, () =>
            {
                side = -side;
                var block = new SceneObject(name);
                block.Transform.LocalPosition = (0, FarLand.Ground);
                var plot = new Plot(block, world, haze, side);
                layOut(plot);
                AddFlowers(plot, world.Verge);
                return block;
            });
        }
    }

    private static void AddFlowers(Plot plot, string[] flowers)
    {
        plot.Scatter(flowers, LawnFlowers, x: 0, depth: 5.5f, spread: (Plot.HalfWidth - 3, 4.2f), size: 0.85f);
        plot.Scatter(flowers, RoadFlowers, x: 1, depth: 0.25f, spread: (Plot.HalfWidth - 3, 0.15f), size: 0.9f);
    }
}
