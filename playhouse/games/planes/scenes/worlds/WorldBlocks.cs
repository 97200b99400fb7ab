namespace Playhouse.Games.Planes;

/// <summary>The land of a world, in blocks that are laid out as the plane flies on.</summary>
internal static class WorldBlocks
{
    public static void Add(SceneObject root, SceneObject camera, PlaneWorld world)
    {
    }
}
