using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>What every scene of the boats needs, and what outlives them.</summary>
internal static class Managers
{
    public static void AddManagers(this SceneObject root)
    {
        root.Add("Managers", new ManagersController { globalManagersTemplate = new Template("Placed sounds", MakeSources) });
        root.Add("Kept boat", new BoatData { HookOrder = -2 });
        root.Add("Sounds", new SoundsPlayer());
        // After the holder of the boat, and before whatever asks for the boat or its world.
        root.Add("Ready boat", new ReadyBoat { HookOrder = -1 });
    }

    /// <summary>So that a splash isn't cut off by a change of the scene.</summary>
    private static SceneObject MakeSources() => new("Sources", new AudioPooling());
}
