/*
 * Describes the banana split as a PlaneModel: its drawing, voice, trail colours and movements, and
 * the striped ribbon behind it. PlaneBuilder.Make asks the model for its state machine while it
 * builds the body, and calls Extras at the very end, when the parts of the drawing are in place.
 * The ribbon gets its waves from the machine, which lifts the part that the trail hangs on.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The flying banana split, which draws a long ribbon behind it.</summary>
internal static class BananaPlane
{
    /// <summary>
    /// Made at the first request and then shared by all planes of this model. The six ranges of a
    /// swing are read by their place, so their order must match the heading. In the reaction the
    /// cherry leaps to 1.1, lands at 0.4 after a full turn and bounces once to 0.3; its last angle,
    /// -360, looks the same as 0.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new PlaneStateMachine
    {
        Swings =
        [
            //                        rests     cruises    climbs      dives      races     booms
            Swing.Turn("tail",       (-1, 1),  (-2, 3),   (0, 4),     (-5, 0),   (2, 6),   (5, 9)),
            Swing.Turn("cherry",     (-6, 6),  (-4, 12),  (2, 18),    (-20, -2), (8, 22),  (18, 34)),
            Swing.Turn("bow",        (-4, 4),  (-8, 8),   (-10, 6),   (-6, 12),  (-10, 10), (-14, 14)),
            Swing.Turn("windscreen", (0, 0),   (0, 2),    (1, 4),     (-4, 0),   (3, 7),   (6, 11)),
            Swing.Turn("wing-near",  (-1, 1),  (-4, 3),   (-14, -10), (8, 12),   (-3, 3),  (-6, 4)),
            // It makes the waves of the ribbon.
            Swing.Lift("ribbon",     (0, 0),   (-0.9f, 0.9f), (-0.7f, 0.7f), (-0.7f, 0.7f), (-0.7f, 0.7f),
                (-0.6f, 0.6f)) with { Times = 2 },
        ],
        Reaction =
        [
            Lift("cherry", (0, 0), (0.18f, 1.1f), (0.4f, 0), (0.5f, 0.3f), (0.62f, 0)),
            Turn("cherry", (0, 0), (0.4f, -360), (0.6f, -360)),
            Scale("bow", (0, 1), (0.15f, 1.3f), (0.35f, 0.9f), (0.6f, 1)),
            Turn("windscreen", (0, 0), (0.15f, 12), (0.4f, -6), (0.7f, 0)),
        ],
    }.ToMachine());

    /// <summary>
    /// Each read makes a new model, but its StateMachine returns the one lazy machine, which is not
    /// built before a plane asks for it.
    /// </summary>
    public static PlaneModel Model => new("Banana", "banana-plane", IslandType.PlaneWonderPlane)
    {
        Voice = "banana",
        StateMachine = static () => _machine.Value,
        Trail = new([Color.Parse("#ff9fb6"), Color.Parse("#fff6e3"), Color.Parse("#6fd3b5")],
            ["sprinkle-pink", "sprinkle-blue", "sprinkle-sun"]),
        Extras = AddRibbon,
    };

    /// <summary>
    /// Needs a part called "ribbon" in the drawing, the same one that the last swing lifts.
    /// </summary>
    private static void AddRibbon(SceneObject plane, Figure figure)
    {
        // Widths are shares of Width: the ribbon is 0.15 wide at one end, 0.3 from a tenth to
        // three quarters of its length, and 0.06 at the other end.
        var ribbon = new TrailRenderer
        {
            Width = 0.3f,
            Widths = Curve.Through((0, 0.5f), (0.1f, 1), (0.75f, 1), (1, 0.2f)),
            Sprite = Content.Art("planes/ribbon-stripes"),
            RepeatsSprite = true,
            Life = 1.5f,
        };
        // Hung below the swinging part, so that its rise and fall, twice in a swing, is drawn into
        // the trail as waves.
        PlaneTrail.AddBehind(figure.Part("ribbon"), PlaneTrail.Depth / 2).Add("Ribbon", ribbon);
        // The plane's component gets the very renderer that was added below the ribbon, not a
        // second one.
        plane.Add(new PlaneLineRenderer { _lineRenderer = ribbon });
    }
}
