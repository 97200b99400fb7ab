/*
 * Describes the tug: its outlines, its sounds and how its parts move in each state and at a tap.
 * Model makes a new BoatModel at each read, while its StateMachine returns the one machine that
 * _machine builds at first use. Extras adds steam at the exhaust, 7 puffs of it at a tap.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The tug with the moustache.</summary>
internal static class Tug
{
    /// <summary>
    /// Two swings share the moustache, one for its angle and one for its size, where (1, 1) leaves
    /// the size alone. The lid has the same range from resting to backing, so it hops alike at any
    /// speed and goes higher only in flight. In the reaction it flies up to 1.1, lands at 0.7 and
    /// bounces once by 0.15. Mind the names: lid is this part, lids is another, which changes its
    /// drawing.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new BoatStateMachine
    {
        Gaze = 0.16f,
        Swings =
        [
            //                       rests       sails       races           backs      flies         dives
            Swing.Turn("moustache", (-2, 2),    (-4, 1),    (-9, -5),       (4, 8),    (-9, 9),      (-8, 8)),
            Swing.Grow("moustache", (1, 1),     (1, 1),     (0.84f, 0.88f), (1, 1),    (1.3f, 1.5f), (1, 1.25f)),
            Swing.Turn("rope",      (-3, 3),    (-12, 2),   (-28, -18),     (12, 20),  (60, 90),     (150, 185)),
            Swing.Turn("tyre*",     (-2, 2),    (-11, 2),   (-26, -16),     (10, 18),  (25, 60),     (-12, 12)),
            Swing.Turn("wheel",     (-2, 2),    (-20, 20),  (-6, 6),        (-80, 80), (-160, 160),  (-10, 10)),
            Swing.Lift("house",     (0, 0.02f), (0, 0.03f), (0, 0.05f),     (0, 0.04f), (0, 0.05f),  (0, 0)) with { Times = 4 },
            // It hops on the steam.
            Swing.Lift("lid",       (0, 0.28f), (0, 0.28f), (0, 0.28f),     (0, 0.28f), (0.3f, 0.9f), (0, 0.3f)) with { Times = 2 },
        ],
        Propellers = ["propeller"],
        Reaction = new("toots", 1.2f,
            Lift("lid", (0, 0), (0.1f, 1.1f), (0.5f, 0.9f), (0.7f, 0), (0.8f, 0.15f), (0.9f, 0)),
            Turn("lid", (0, 0), (0.2f, 20), (0.7f, 0)),
            Scale("moustache", (0, 1, 1), (0.1f, 1.05f, 1.3f), (0.6f, 1.05f, 1.3f), (0.8f, 1, 1)),
            Stretch("house", (0, 1), (0.1f, 1.06f), (0.6f, 1.04f), (0.8f, 0.98f), (1, 1)),
            Show("mouth", (0, "open")), Show("lids", (0, "happy"), (0.7f, "open"))),
    }.ToMachine());

    /// <summary>
    /// A tap toots, since Voice has no Answer and falls back to the call. The two pitches make
    /// BoatVoice look for a part named propeller in the drawing.
    /// </summary>
    public static BoatModel Model => new("Tug", "tug", IslandType.BoatIndustrial)
    {
        HasMotor = true,
        LengthInBoathouse = 7.4f,
        Mass = 1.4f,
        Balance = 0.2f,
        Perch = (-1.8f, 5.4f),
        Hold = (3, 2.5f),
        Neighbor = AccordionWalrus.Make,
        StateMachine = static () => _machine.Value,
        Extras = boat => BoatPuffs.AddMotor(boat, "exhaust", BoatPuffs.Steam, atTap: 7),
        Voice = new("tug-start", "tug-idle", "tug-drive", Call: "tug-toot") { Propeller = (0.7f, 0.95f) },
        Keel =
        [
            (-4.9f, -1), (-2.7f, -2.6f), (-2.2f, -2.7f), (2.4f, -2.7f), (3.2f, -2.6f),
            (4.4f, -1.8f), (5.1f, -0.7f), (5.4f, 1.1f), (-5.3f, 1.1f),
        ],
        Rig = [(-5.4f, 1.2f), (-4.3f, 4.7f), (-2.9f, 5), (-2.8f, 6.2f), (2.2f, 6.3f), (2.3f, 2), (5.4f, 2.7f), (5.2f, 0), (-5, -0.5f)],
    };
}
