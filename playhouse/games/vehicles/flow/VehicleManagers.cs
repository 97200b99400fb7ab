using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>What every scene of boats or planes needs, and what outlives them.</summary>
internal static class VehicleManagers
{
    /// <typeparam name="THolder">Keeps the vehicle.</typeparam>
    /// <typeparam name="TReady">Brings one when a scene that needs it is opened alone.</typeparam>
    public static void AddVehicleManagers<THolder, TReady>(this SceneObject root)
        where THolder : VehicleHolder, new()
        where TReady : Component, new()
    {
        root.Add("Managers", new ManagersController { globalManagersTemplate = new Template("Placed sounds", MakeSources) });
        root.Add("Kept vehicle", new THolder { HookOrder = -2 });
        root.Add("Sounds", new SoundsPlayer());
        // After the holder, and before whatever asks for the vehicle or its world.
        root.Add("Ready vehicle", new TReady { HookOrder = -1 });
    }

    /// <summary>So that a sound isn't cut off by a change of the scene.</summary>
    private static SceneObject MakeSources() => new("Sources", new AudioPooling());
}
