using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The pirate ship that shoots flowers.</summary>
internal static class PirateShip
{
    public static BoatModel Model => new("PirateShip", "pirate-ship", IslandType.BoatPirate)
    {
        Mass = 1.5f,
        Keel = [(-5, -0.8f), (-4.4f, -1.7f), (-2.3f, -2.4f), (0.8f, -2.5f), (2.3f, -2.4f), (4, -1.9f), (5.2f, -0.2f), (5.3f, 0.7f), (-5.2f, 0.7f)],
        Rig = [(-6, 4), (-4.9f, 6.6f), (-1.9f, 6.6f), (-0.4f, 9.4f), (1.6f, 9.4f), (4.3f, 7.2f), (4.4f, 3), (6.6f, 3.6f), (6.3f, 0.5f), (5, -0.5f), (-5, -0.5f)],
    };
}
