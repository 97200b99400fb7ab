using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>What every scene of the planes needs, and what outlives them.</summary>
internal static class Managers
{
    public static void AddManagers(this SceneObject root)
    {
        root.Add("Managers", new ManagersController { globalManagersTemplate = new Template("Placed sounds", MakeSources) });
        root.Add("Kept plane", new PlaneData { HookOrder = -2 });
        root.Add("Sounds", new SoundsPlayer());
        // After the holder of the plane, and before whatever asks for the plane or its world.
        root.Add("Ready plane", new ReadyPlane { HookOrder = -1 });
    }

    private static SceneObject MakeSources() => new("Sources", new AudioPooling());
}
