using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The tug with the moustache.</summary>
internal static class Tug
{
    public static BoatModel Model => new("Tug", "tug", IslandType.BoatIndustrial)
    {
        HasMotor = true,
        Mass = 1.4f,
        Balance = 0.2f,
        Keel = [(-4.9f, -1), (-2.7f, -2.6f), (-2.2f, -2.7f), (2.4f, -2.7f), (3.2f, -2.6f), (4.4f, -1.8f), (5.1f, -0.7f), (5.4f, 1.1f), (-5.3f, 1.1f)],
        Rig = [(-5.4f, 1.2f), (-4.3f, 4.7f), (-2.9f, 5), (-2.8f, 6.2f), (2.2f, 6.3f), (2.3f, 2), (5.4f, 2.7f), (5.2f, 0), (-5, -0.5f)],
    };
}
