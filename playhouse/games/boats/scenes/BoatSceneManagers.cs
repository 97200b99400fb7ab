using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

internal static class BoatSceneManagers
{
    /// <summary>What every scene of the boats needs, and what outlives them.</summary>
    public static void AddManagers(this SceneObject root) => root.AddVehicleManagers<BoatData, DefaultBoat>();
}
