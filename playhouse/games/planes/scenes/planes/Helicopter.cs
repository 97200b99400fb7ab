/*
 * Describes the knitted helicopter as a PlaneModel, with swinging wool, a whirling propeller and
 * tail rotor, and a rotor sound of its own. PlaneBuilder.Make reads the model, takes the shared
 * state machine from it and calls Extras last, after the common voice has been added.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The helicopter that somebody has knitted a scarf and a hat for.</summary>
internal static class Helicopter
{
    /// <summary>
    /// The propeller is scaled by the whirl and turned by a swing, so the two don't write the same
    /// value. The tail rotor turns evenly by -240 degrees in a round, not by a full circle: a
    /// repeated round joins without a jump only if the drawing looks the same after 240 degrees, as
    /// one with three equal blades does.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new PlaneStateMachine
    {
        Whirl =
        [
            Scale("propeller", ToAndFro(PlaneStateMachine.WhirlRound, 2, (1, 1), (0.95f, 1))),
            Turn("tail-rotor", Key.Linear(0, 0), Key.Linear(PlaneStateMachine.WhirlRound, -240)),
        ],
        Swings =
        [
            //                       rests     cruises    climbs      dives     races       booms
            Swing.Turn("pompom",    (-5, 5),  (-18, -4), (-50, -32), (16, 36), (-46, -30), (-74, -52)),
            Swing.Turn("propeller", (-1, 1),  (-2, 1),   (-3, -1),   (-1, 2),  (-6, -4),   (-9, -6)),
            Swing.Turn("bobble",    (-6, 6),  (-4, 12),  (2, 18),    (-18, 0), (14, 30),   (26, 44)),
        ],
        Reaction =
        [
            Turn("pompom", (0, 0), (0.15f, 46), (0.45f, -34), (0.75f, 16), (1.2f, 0)),
            Scale("bobble", (0, 1), (0.12f, 1.5f), (0.3f, 0.85f), (0.45f, 1.15f), (0.6f, 1)),
            Turn("bobble", (0, 0), (0.2f, 30), (0.5f, -24), (0.8f, 12), (1.2f, 0)),
        ],
    }.ToMachine());

    /// <summary>
    /// PlaneBuilder divides SizeInGarage by the scale in flight, so 0.62 becomes a garageScale of
    /// 0.62 / (1/3) = 1.86. The same size also sets the plane's place in the painting scene.
    /// </summary>
    public static PlaneModel Model => new("Helicopter", "helicopter", IslandType.PlaneHelicopter)
    {
        Voice = "helicopter",
        StateMachine = static () => _machine.Value,
        Trail = new([Color.Parse("#6fd3b5"), Color.Parse("#ffffff"), Color.Parse("#ff9fb6")], ["wool-pink", "wool-mint"]),
        // Its rotor turns below the tools.
        SizeInGarage = 0.62f,
        Extras = static (plane, _) => PlaneVoice.AddRotor(plane),
    };
}
