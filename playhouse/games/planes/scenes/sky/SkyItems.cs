namespace Playhouse.Games.Planes;

/// <summary>All that comes before the plane, to be hit, eaten and flown through.</summary>
internal static class SkyItems
{
    public static void Add(SceneObject root, SceneObject camera)
    {
    }
}
