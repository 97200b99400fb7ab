/*
 * Describes the jet as a PlaneModel with a throbbing engine, blinking lights and flames. Its
 * movements go into one lazy state machine, which PlaneBuilder.Make fetches through the model, and
 * the flames are added through Extras once the drawing stands.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The jet of the future, with a flame behind each engine.</summary>
internal static class Jet
{
    /// <summary>
    /// The cough swells the engine three times, each weaker than the last, 1.07, 1.06 and 1.05,
    /// with a return to 1 between them. In the pastimes the wing's glow dims half a second after
    /// the antenna's, at 1 and 3 against 0.5 and 2.5, so the light seems to wander. The reaction
    /// only scales the pompom, which leaves its angle to the swing, and all its parts end as they
    /// are drawn.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new PlaneStateMachine
    {
        Cough = [Scale("engine-near", (0, 1), (0.1f, 1.07f), (0.3f, 1), (0.4f, 1.06f), (0.56f, 1), (0.66f, 1.05f), (0.76f, 1))],
        Whirl = [Scale("engine-near", ToAndFro(PlaneStateMachine.WhirlRound, 1, (1, 1), (1.02f, 1.03f)))],
        Swings =
        [
            //                        rests     cruises   climbs      dives      races     booms
            Swing.Turn("antenna",    (-5, 5),  (-2, 10), (6, 18),    (-16, -4), (14, 24), (26, 40)),
            Swing.Turn("wing-near",  (-1, 1),  (-3, 3),  (-14, -10), (8, 12),   (-2, 2),  (-5, -2)),
            Swing.Turn("pompom",     (-4, 4),  (-5, 5),  (4, 12),    (-12, -4), (-8, 8),  (-14, 14)),
            Swing.Turn("windscreen", (0, 0),   (0, 1),   (0, 2),     (-1, 1),   (2, 4),   (4, 7)),
        ],
        Pastimes =
        [
            Fade("antenna-glow", (0, 1), (0.5f, 0.15f), (1, 1), (2, 1), (2.5f, 0.15f), (3, 1)),
            Fade("wing-glow", (0.5f, 1), (1, 0.2f), (1.5f, 1), (2.5f, 1), (3, 0.2f), (3.5f, 1)),
        ],
        Reaction =
        [
            Turn("antenna", (0, 0), (0.1f, 30), (0.3f, -26), (0.5f, 20), (0.7f, -14), (0.9f, 8), (1.2f, 0)),
            Scale("pompom", (0, 1), (0.12f, 1.6f), (0.3f, 0.8f), (0.5f, 1.1f), (0.7f, 1)),
            Turn("wing-near", (0, 0), (0.15f, -14), (0.4f, 12), (0.65f, -8), (0.9f, 0)),
        ],
    }.ToMachine());

    /// <summary>
    /// Extras takes the method itself, so JetFlames.AddTo receives the plane and its figure from
    /// the builder.
    /// </summary>
    public static PlaneModel Model => new("Jet", "jet", IslandType.PlaneFuture)
    {
        Voice = "jet",
        StateMachine = static () => _machine.Value,
        Trail = new([Color.Parse("#a98be0"), Color.Parse("#ffffff"), Color.Parse("#6fd3b5")], ["glow-ring"]),
        Extras = JetFlames.AddTo,
    };
}
