/*
 * Holds what sets one plane apart: how far its loose parts swing in each way of flying, how they
 * answer a tap, and its trail. PlaneStateMachine turns the movements into a machine, which Model
 * hands on.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The plump propeller plane that takes a picnic along, and a duck for the weather.</summary>
internal static class PropellerPlane
{
    /// <summary>
    /// Built on first use and then shared. Each row needs six pairs in the order of the ways, as
    /// SwingsIn picks them by index. The last keys of the reaction end by 1.2 seconds, the length
    /// of the clip "answers".
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new PlaneStateMachine
    {
        Gear = (Front: -105, Rear: 100),
        Swings =
        [
            //                         rests       cruises     climbs      dives      races       booms
            Swing.Turn("duck",        (-6, 6),    (-2, 12),   (4, 16),    (-16, -4), (12, 24),   (22, 38)),
            Swing.Turn("basket",      (-3, 3),    (-15, -4),  (-42, -30), (14, 28),  (-38, -26), (-60, -44)),
            Swing.Turn("straw",       (-7, 7),    (-10, 6),   (-16, -6),  (6, 18),   (-20, -8),  (-34, -20)),
            Swing.Turn("tail-wing",   (-2, 2),    (-2, 3),    (-9, -6),   (6, 9),    (-1, 1),    (-2, 2)),
            Swing.Turn("wing-top",    (-0.6f, 0.6f), (-1, 1), (1, 3),     (-3, -1),  (-1, 1),    (-2, 2)),
            Swing.Turn("wing-bottom", (0.6f, -0.6f), (1, -1), (1, 3),     (-3, -1),  (1, -1),    (2, -2)),
        ],
        Reaction =
        [
            Turn("duck", (0, 0), (0.15f, -24), (0.4f, 20), (0.65f, -12), (0.9f, 6), (1.2f, 0)),
            Turn("basket", (0, 0), (0.2f, 26), (0.55f, -18), (0.85f, 9), (1.2f, 0)),
            Turn("straw", (0, 0), (0.1f, 22), (0.2f, -14), (0.3f, 22), (0.4f, -14), (0.6f, 0)),
        ],
    }.ToMachine());

    /// <summary>
    /// Each read makes a new record around the same machine.
    /// </summary>
    public static PlaneModel Model => new("Propeller", "propeller-plane", IslandType.PlaneStandart)
    {
        Voice = "propeller",
        StateMachine = static () => _machine.Value,
        Trail = new([Color.Parse("#f2645a"), Color.Parse("#fff6e3"), Color.Parse("#ffd34e")], ["trail-puff"]),
    };
}
