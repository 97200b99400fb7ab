/*
 * Describes the sailboat: its outlines, its sounds and how its parts move in each state, in the
 * wind and at a tap. Model makes a new BoatModel at each read, while its StateMachine returns the
 * one machine that _machine builds at first use. It needs no Extras, as it has neither motor nor
 * smoke.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The sailboat with the striped sail.</summary>
internal static class Sailboat
{
    /// <summary>
    /// The jib's pairs run from the higher angle to the lower and the sail's from the lower to the
    /// higher, so the two swing against each other. In the reaction the lids close twice, at 0 and
    /// 0.45, while the ring swings out in ever smaller turns: 40, -28, 12, 0.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new BoatStateMachine
    {
        Swings =
        [
            //                    rests    sails    races       backs     flies     dives, where a life ring floats up
            Swing.Turn("ring",   (-3, 3), (-9, 2), (-22, -14), (14, 22), (55, 85), (160, 190)),
            Swing.Turn("rudder", (-3, 3), (-7, 7), (-4, 4),    (8, 16),  (-16, 16), (-9, 9)),
            Swing.Turn("sail",   (-1, 1), (0, 2),  (1, 3),     (-6, -3), (3, 6),   (-3, 4)),
            Swing.Turn("jib",    (1, -1), (0, -2), (-1, -3),   (5, 2),   (-5, -9), (4, -3)),
        ],
        Wind =
        [
            Scale("sail", (0, 0.72f, 1), (BoatAnimatorSync.Breeze, 0.95f, 1), (1, 1.16f, 1.02f)),
            Scale("jib", (0, 0.95f, 0.98f), (BoatAnimatorSync.Breeze, 1, 1), (1, 1.07f, 1.03f)),
        ],
        Reaction = new("winks", 1.1f,
            Show("lids", (0, "happy"), (0.25f, "open"), (0.45f, "happy"), (0.6f, "open")), Show("mouth", (0, "open")),
            Turn("ring", (0, 0), (0.15f, 40), (0.45f, -28), (0.75f, 12), (1.1f, 0)),
            Turn("sail", (0, 0), (0.2f, 5), (0.5f, -4), (1.1f, 0))),
    }.ToMachine());

    /// <summary>
    /// Voice has no Answer, so a tap rings the ship-bell, which is the call as well.
    /// </summary>
    public static BoatModel Model => new("Sailboat", "sailboat", IslandType.BoatStandart)
    {
        LengthInBoathouse = 6.2f,
        Mass = 1.2f,
        Perch = (5.8f, 2.2f),
        Hold = (1.4f, 2),
        Neighbor = FishingCat.Make,
        StateMachine = static () => _machine.Value,
        Cloths = [("flag", (1, 0))],
        Voice = new("sail-up", "sailing", "sail-full", Call: "ship-bell") { Push = "gust" },
        Keel =
        [
            (-5.2f, 0.7f), (-4.7f, -0.9f), (-4, -1.8f), (-2.9f, -2.3f), (1.2f, -2.5f), (3, -2.2f), (4.2f, -1.5f), (5, -0.5f), (5.3f, 0.7f),
        ],
        Rig = [(-5.3f, 1.3f), (-4.3f, 4.8f), (-1.8f, 5), (-1, 9.4f), (0, 9.2f), (3.4f, 5.6f), (6.2f, 2), (5, -0.5f), (-4.8f, -0.8f)],
    };
}
