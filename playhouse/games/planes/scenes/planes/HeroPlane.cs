/*
 * Describes the superhero plane as a PlaneModel whose character lies in its cape and its near
 * wing. It sets no Extras, which PlaneBuilder.Make allows for by calling them only if they are
 * there.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The plane that takes itself for a superhero, with mask, cape and fist.</summary>
internal static class HeroPlane
{
    /// <summary>
    /// The ranges of "cape-end" run from high to low while those of "cape" run from low to high, so
    /// the end whips against the cloth: in a cruise the cape goes from -4 to 5 as its end goes from
    /// 10 to -10. In the reaction the wing shoots up to 34 degrees, stays between 30 and 38 until
    /// 0.82 and is back at 0 by 1.2, together with the cape.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new PlaneStateMachine
    {
        Swings =
        [
            //                       rests      cruises   climbs      dives      races     booms
            Swing.Turn("cape",      (2, 8),    (-4, 5),  (6, 14),    (-14, -6), (-4, 4),  (-5, 3)),
            Swing.Turn("cape-end",  (6, -2),   (10, -10), (12, -8),  (8, -12),  (12, -12), (14, -14)),
            Swing.Turn("wing-near", (-2, 1),   (-4, 2),  (8, 12),    (-14, -9), (6, 10),  (10, 12)),
        ],
        Reaction =
        [
            Turn("wing-near", (0, 0), (0.16f, 34), (0.5f, 30), (0.66f, 38), (0.82f, 30), (1.2f, 0)),
            Turn("cape", (0, 0), (0.15f, 16), (0.4f, -14), (0.7f, 10), (1.2f, 0)),
            Turn("cape-end", (0, 0), (0.2f, -16), (0.5f, 14), (0.8f, -8), (1.2f, 0)),
        ],
    }.ToMachine());

    /// <summary>
    /// The model is new at each read; the machine behind it is built once, when first asked for.
    /// </summary>
    public static PlaneModel Model => new("Hero", "hero-plane", IslandType.PlaneSuperhero)
    {
        Voice = "hero",
        StateMachine = static () => _machine.Value,
        Trail = new([Color.Parse("#ff9d4d"), Color.Parse("#ffd34e"), Color.Parse("#3fa7d6")], ["hero-star"]),
    };
}
