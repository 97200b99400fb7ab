namespace Playhouse.Games.Planes;

/// <summary>Clouds, birds and others who fly by, and the stars.</summary>
internal static class SkyLife
{
    public static void Add(SceneObject root, SceneObject camera)
    {
    }
}
