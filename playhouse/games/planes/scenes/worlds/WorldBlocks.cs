namespace Playhouse.Games.Planes;

/// <summary>The land of a world, in blocks that are laid out as the plane flies on.</summary>
internal static class WorldBlocks
{
    public static void Add(SceneObject root, SceneObject camera, PlaneWorld world)
    {
        root.Add("Land", new BlockManagerNew
        {
            _camera = camera,
            _blockContainer = root.Add("Blocks"),
            _templates = [new(new Template("Island", () => new SceneObject("Island")), new Template("Sub-island", () => new SceneObject("Sub-island")), new Template("Hangar", () => Hangar.MakeForFlight(world)), world.Type)],
        });
    }
}
