using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

internal static class PlaneSceneManagers
{
    /// <summary>Adds what every scene of the planes needs, and what outlives them.</summary>
    public static void AddManagers(this SceneObject root) => root.AddVehicleManagers<PlaneData, DefaultPlane>();
}
