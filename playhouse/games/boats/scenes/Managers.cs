using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>What every scene of the boats needs, and what outlives them.</summary>
internal static class Managers
{
    private static readonly string[] _parts = ["Holder"];

    public static void AddManagers(this SceneObject root)
    {
        root.Add("Managers", new ManagersController { globalManagersTemplate = new Template("Global managers", MakeLasting) });
        root.Add("Holder", new BoatData());
        root.Add("Sounds", new SoundsPlayer());
        root.Add("Ready boat", new ReadyBoat { HookOrder = 1 });
    }

    private static SceneObject MakeLasting() => new(_parts[0]);
}
