/*
 * Describes the submarine: its outlines, its sounds, its animations and the solid fins at its
 * tail. Model makes a new BoatModel at each read, while its StateMachine returns the one machine
 * that _machine builds at first use. Extras runs AddTail, which turns the outlines in _fins into
 * colliders on the boat. That works only on a boat which already has its BoatView with a scaled
 * hull.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The submarine that looks like a fish. It is too heavy to float: the deep carries it.</summary>
internal static class Submarine
{
    /// <summary>
    /// The pairs of fin-bottom are those of fin-top with the signs turned, so the two mirror each
    /// other. Diving holds the periscope at -2.6, which draws it in. At rest its X scale goes from
    /// 1 to -1 at 2 and back at 4, then stays until the round of 6 is over.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new BoatStateMachine
    {
        Face = BoatFace.Diver,
        Gaze = 0.2f,
        Swings =
        [
            //                        rests      sails       races        backs       flies       dives
            Swing.Turn("fin",        (-6, 8),   (-20, 12),  (-34, -14),  (10, 34),   (-50, 30),  (-22, 24)),
            Swing.Turn("fin-top",    (-4, 4),   (-8, 8),    (-9, 9),     (-8, 8),    (-16, 20),  (-12, 12)),
            Swing.Turn("fin-bottom", (4, -4),   (8, -8),    (9, -9),     (8, -8),    (16, -20),  (12, -12)),
            Swing.Turn("bulb",       (-9, 9),   (-18, 0),   (-40, -26),  (14, 26),   (10, 50),   (-12, 12)),
            Swing.Scale("glow",      (0.7f, 1), (0.7f, 1),  (0.8f, 1),   (0.7f, 1),  (0.5f, 0.8f), (1.5f, 1.9f)),
            Swing.Turn("periscope",  (0, 0),    (0, 2),     (4, 6),      (-6, -3),   (-3, 3),    (0, 0)),
            Swing.Lift("periscope",  (0, 0),    (0, 0),     (0, 0),      (0, 0),     (-0.4f, 0), (-2.6f, -2.6f)),
        ],
        RestRound = 6,
        // It looks round.
        AtRest = [Scale("periscope", (0, 1, 1), (2, 1, 1), (2.3f, -1, 1), (4, -1, 1), (4.3f, 1, 1))],
        Propellers = ["propeller"],
        Reaction = new("pings", 1.4f,
            Scale("glow", (0, 1), (0.1f, 2.2f), (0.5f, 1), (0.6f, 2.2f), (1.1f, 1)),
            Fade("glow", (0, 1), (0.3f, 0.2f), (0.6f, 1), (0.9f, 0.2f), (1.2f, 1)),
            Lift("periscope", (0, 0), (0.3f, -2.4f), (0.7f, -2.4f), (1, 0.15f), (1.2f, 0)),
            Turn("fin", (0, 0), (0.2f, -50), (0.5f, 20), (0.8f, -40), (1.2f, 0)),
            Show("mouth", (0, "open")), Show("lids", (0, "happy"), (0.9f, "open"))),
    }.ToMachine());

    /// <summary>The upper half of its tail and the ring around the propeller. What reaches lower would get caught on the ground.</summary>
    private static readonly Vector2[][] _fins =
    [
        [(-5.6f, 0.9f), (-4.8f, -0.8f), (-3.6f, -0.4f), (-4.4f, 0.7f)],
        [(-6.4f, -0.9f), (-6.2f, -1.9f), (-5.2f, -1.9f), (-5, -0.8f)],
    ];

    /// <summary>
    /// Berth adds RiseInHarbor to the usual height of a hull there: 1.18 * 0.6 + 0.7 puts this one
    /// at 1.408. IsDiver lets the water along the hull sound under water too.
    /// </summary>
    public static BoatModel Model => new("Submarine", "submarine", IslandType.BoatMorphing)
    {
        HasMotor = true,
        HasDome = true,
        LengthInBoathouse = 7.2f,
        Mass = 2.2f,
        Balance = 0.1f,
        Perch = (0.2f, 4.8f),
        Hold = (-4, 0.65f),
        Neighbor = NetOctopus.Make,
        RiseInHarbor = 0.7f,
        StateMachine = static () => _machine.Value,
        Extras = AddTail,
        Voice = new("submarine-start", "submarine-idle", "submarine-drive", Call: "submarine-ping") { IsDiver = true },
        Keel =
        [
            (-5.2f, -1.4f), (-3.6f, -2.9f), (-1.8f, -3.7f), (1, -4.1f), (3.2f, -3.7f),
            (4.8f, -2.8f), (5.1f, -1.1f), (2.5f, 0.6f), (-2.1f, 0.6f),
        ],
        Rig = [(-3.8f, 4.7f), (-2.2f, 4.8f), (1.6f, 4.8f), (2.9f, 2), (4.9f, 2), (4.9f, 0), (-4, 0)],
    };

    /// <summary>Its fins push what swims, and a finger takes hold of them too. For paint they are in the way.</summary>
    private static void AddTail(SceneObject boat)
    {
        BoatPuffs.AddMotor(boat, "exhaust", BoatPuffs.Steam, atTap: 12);
        // The outlines are in the units of the drawing, so they shrink or grow with the hull: at a
        // scale of 0.5, (-5.6, 0.9) becomes (-2.8, 0.45). X serves for both axes, so the hull has
        // to be scaled evenly.
        var scale = boat.Get<BoatView>()!._hull.Scale.X;
        var fins = Array.ConvertAll(_fins, line => new PolygonCollider
        {
            Points = Array.ConvertAll(line, point => point * scale),
            Friction = 0.1f,
        });
        // Each fin becomes a child with a handle of its own, on the layer of what can be dragged.
        foreach (var fin in fins)
            boat.Add("Fin", fin, new BoatHandle()).Layer = Layers.Draggables;
        // The controller gets the very colliders that were just added; new ones made from _fins
        // would not be those on the boat.
        boat.Add(new MorphingBoatCollidersController { _colliders = fins });
    }
}
