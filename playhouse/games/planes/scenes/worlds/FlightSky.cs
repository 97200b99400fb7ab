namespace Playhouse.Games.Planes;

/// <summary>The sky above a world, and what is so far away that it goes along with the camera.</summary>
internal static class FlightSky
{
    public static void Add(SceneObject root, SceneObject camera, PlaneWorld world)
    {
        camera.Get<Camera>()!.Background = world.Sky.Top;
    }
}
