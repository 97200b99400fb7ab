using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The sailboat with the striped sail.</summary>
internal static class Sailboat
{
    public static BoatModel Model => new("Sailboat", "sailboat", IslandType.BoatStandart)
    {
        Mass = 1.2f,
        Keel = [(-5.2f, 0.7f), (-4.7f, -0.9f), (-4, -1.8f), (-2.9f, -2.3f), (1.2f, -2.5f), (3, -2.2f), (4.2f, -1.5f), (5, -0.5f), (5.3f, 0.7f)],
        Rig = [(-5.3f, 1.3f), (-4.3f, 4.8f), (-1.8f, 5), (-1, 9.4f), (0, 9.2f), (3.4f, 5.6f), (6.2f, 2), (5, -0.5f), (-4.8f, -0.8f)],
    };
}
