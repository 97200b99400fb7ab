namespace Playhouse.Games.Planes;

/// <summary>The land of a world, in blocks that are laid out as the plane flies on.</summary>
internal static class WorldBlocks
{
    private const int Flowers = 26;

    public static void Add(SceneObject root, SceneObject camera, PlaneWorld world)
    {
        var haze = new HazeByDepth(world.Haze);
        root.Add("Land", new BlockManagerNew
        {
            _camera = camera,
            _blockContainer = root.Add("Blocks"),
            _templates = [new(Block("Island", world.Island), Block("Sub-island", world.SubIsland), new("Hangar", () => Hangar.MakeForFlight(world)), world.Type)],
        });

        Template Block(string name, Action<Plot> layOut) => new(name, () =>
        {
            var block = new SceneObject(name);
            block.Transform.LocalPosition = (0, FarLand.Ground);
            var plot = new Plot(block, world, haze);
            layOut(plot);
            plot.Scatter(world.Verge, Flowers, x: 0, depth: 6, spread: (Plot.HalfWidth - 3, 4.5f), size: 0.7f);
            return block;
        });
    }
}
