using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>The way to each port, on which its own island comes first.</summary>
internal static class IslandsTrial
{
    public static void Register()
    {
        foreach (var port in Ports.All)
            Scenes.Register($"{port.Name}Trial", () =>
            {
                ReadyBoat.Choose(port: port.World);
                return new SeaScene();
            }, name: ConstantsBoat.BoatsScene);
    }
}
