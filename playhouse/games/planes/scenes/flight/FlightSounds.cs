namespace Playhouse.Games.Planes;

/// <summary>The music of a world and of the stars, and the wind.</summary>
internal static class FlightSounds
{
    public static void Add(SceneObject root, PlaneWorld world)
    {
    }
}
