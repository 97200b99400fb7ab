/*
 * Describes the speedboat: its outlines, its sounds and how cape, flag and motors move in each
 * state and at a tap. Model makes a new BoatModel at each read, while its StateMachine returns the
 * one machine that _machine builds at first use. Extras adds the jet at the exhaust.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The speedboat with mask and cape.</summary>
internal static class Speedboat
{
    /// <summary>
    /// The cape starts and ends the reaction at 20, the middle of its range at rest, so that it
    /// does not jump; the other parts start from 0.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new BoatStateMachine
    {
        Gaze = 0.2f,
        Swings =
        [
            //                    rests     sails     races     backs       flies       dives
            Swing.Turn("cape",   (16, 24), (10, 18), (-3, 2),  (24, 32),   (-16, -8),  (-35, -10)),
            Swing.Turn("flag",   (-3, 4),  (0, 8),   (6, 12),  (-24, -12), (4, 16),    (-14, 14)) with { Times = 3 },
            Swing.Turn("motor*", (0, 0.7f), (0, 1),  (0, 1.4f), (-6, -4),  (18, 26),   (-6, 6)) with { Times = 5 },
        ],
        Propellers = ["propeller", "propeller-far"],
        Reaction = new("winks", 1,
            Turn("motor*", (0, 0), (0.15f, 22), (0.4f, 22), (0.6f, 0)), Turn("flag", ToAndFro(1, 4, 0, 18)),
            Turn("cape", (0, 20), (0.2f, -30), (0.5f, -20), (1, 20)),
            Show("lids", (0, "happy"), (0.35f, "open")), Show("mouth", (0, "open"))),
    }.ToMachine());

    /// <summary>
    /// Because Propeller is set, BoatVoice adds a loop with these pitches at the part named
    /// propeller, so the drawing must keep a part of that name.
    /// </summary>
    public static BoatModel Model => new("Speedboat", "speedboat", IslandType.BoatSuperhero)
    {
        HasMotor = true,
        Mass = 1,
        Balance = -1.5f,
        Perch = (-6.3f, 1.6f),
        Hold = (-3.9f, 2.1f),
        Neighbor = Seal.Make,
        StateMachine = static () => _machine.Value,
        Cloths = [("cape", (-1, 0))],
        Extras = boat => BoatPuffs.AddMotor(boat, "exhaust", BoatPuffs.Jet, atTap: 14),
        Voice = new("speedboat-start", "speedboat-idle", "speedboat-drive", Call: "speedboat-hero") { Propeller = (1, 1.5f) },
        Keel =
        [
            (-5.3f, 0.5f), (-5.1f, -1.9f), (-4.7f, -2.3f), (-2.3f, -2.3f), (0.3f, -2.2f),
            (1.7f, -1.9f), (3.2f, -1.3f), (4.1f, -0.7f), (5, 0.5f),
        ],
        Rig = [(-5.5f, 2), (-3.2f, 2), (-3.1f, 4.5f), (-0.2f, 4.5f), (0.4f, 2.2f), (5.3f, 1.4f), (4.6f, -0.3f), (-5.2f, -0.5f)],
    };
}
