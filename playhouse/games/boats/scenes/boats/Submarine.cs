using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The submarine like a fish. She is too heavy to float: the deep carries her.</summary>
internal static class Submarine
{
    public static BoatModel Model => new("Submarine", "submarine", IslandType.BoatMorphing)
    {
        HasMotor = true,
        Mass = 2.2f,
        Balance = 0.3f,
        Keel = [(-5.2f, -1.4f), (-3.6f, -2.9f), (-1.8f, -3.7f), (1, -4.1f), (3.2f, -3.7f), (4.8f, -2.8f), (5.1f, -1.1f), (2.5f, 0.6f), (-2.1f, 0.6f)],
        Rig = [(-3.8f, 4.7f), (-2.2f, 4.8f), (1.6f, 4.8f), (2.9f, 2), (4.9f, 2), (4.9f, 0), (-4, 0)],
    };
}
