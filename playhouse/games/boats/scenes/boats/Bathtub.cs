using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The bathtub that sails with a towel.</summary>
internal static class Bathtub
{
    public static BoatModel Model => new("Bathtub", "bathtub", IslandType.BoatMorphing)
    {
        Mass = 1.1f,
        Keel = [(-5.1f, 0.2f), (-4.8f, -0.5f), (-3.6f, -2.8f), (3.7f, -2.8f), (4.8f, -1), (5.1f, -0.3f), (5.2f, 0.4f), (5.2f, 1.4f), (-5.2f, 1.5f)],
        Rig = [(-5.4f, 1.6f), (-3.9f, 5.3f), (-2.9f, 9.1f), (1, 9.1f), (4.6f, 7.2f), (4.6f, 3.8f), (5.8f, 2.6f), (5.2f, 0.5f), (4.6f, -0.7f), (-4.6f, -0.7f)],
    };
}
