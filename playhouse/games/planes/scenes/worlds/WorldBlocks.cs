namespace Playhouse.Games.Planes;

/// <summary>The land of a world, in blocks that are laid out as the plane flies on.</summary>
internal static class WorldBlocks
{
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
            layOut(new Plot(block, world, haze));
            return block;
        });
    }
}
