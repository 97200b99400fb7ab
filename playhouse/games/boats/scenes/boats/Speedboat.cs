using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The speedboat with mask and cape.</summary>
internal static class Speedboat
{
    public static BoatModel Model => new("Speedboat", "speedboat", IslandType.BoatSuperhero)
    {
        HasMotor = true,
        Mass = 1,
        Balance = -1.5f,
        Keel = [(-5.3f, 0.5f), (-5.1f, -1.9f), (-4.7f, -2.3f), (-2.3f, -2.3f), (0.3f, -2.2f), (1.7f, -1.9f), (3.2f, -1.3f), (4.1f, -0.7f), (5, 0.5f)],
        Rig = [(-5.5f, 2), (-3.2f, 2), (-3.1f, 4.5f), (-0.2f, 4.5f), (0.4f, 2.2f), (5.3f, 1.4f), (4.6f, -0.3f), (-5.2f, -0.5f)],
    };
}
