/*
 * Describes the pirate ship: its outlines, its sounds, its animations and what it carries besides
 * the hull. Each read of Model makes a new BoatModel, but its StateMachine hands out the one
 * machine in _machine, which is built when first asked for. The machine's reaction fires both
 * cannons with clips from Shot. Extras, once given a boat, adds smoke to the same cannons and
 * hangs up the washing.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The pirate ship that shoots flowers. A mouse keeps the lookout.</summary>
internal static class PirateShip
{
    /// <summary>
    /// The names of parts in the drawing. Reaction takes them by index and AddSmoke goes through
    /// them all, so a third cannon would smoke but need a Shot of its own.
    /// </summary>
    private static readonly string[] _cannons = ["cannon-a", "cannon-b"];

    /// <summary>The place at the mast from where the line with the washing hangs to the bow.</summary>
    private static readonly Vector2 _washing = (0.98f, 2.7f);

    /// <summary>Inside of the ship: its side is free for paint.</summary>
    private const int WashingOrder = -1;

    /// <summary>
    /// The 6 given to ToAndFro is the clip's own length; change both together, or the swinging no
    /// longer fits the loop.
    /// </summary>
    private static readonly Clip _sways = new("sways", 6,
        Turn("sock-red", ToAndFro(6, 3, -7, 8)), Turn("shirt-blue", ToAndFro(6, 2, -5, 6)), Turn("sock-mint", ToAndFro(6, 3, 8, -7)))
    { Loops = true };

    /// <summary>
    /// Each swing gives a range for every state, in the order of the header above the table; equal
    /// numbers hold a part still. The keys in AtRest fit into RestRound: the mouse ducks from 1 to
    /// 2.2, is up again by 2.7, and turns its head only from 3 to 5.8. At Breeze the sail has scale
    /// 1 and angle 0, so it looks as drawn.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new BoatStateMachine
    {
        Gaze = 0.08f,
        Swings =
        [
            //                        rests    sails       races        backs           flies          dives
            Swing.Turn("lantern",    (-6, 6), (-16, 4),   (-36, -24),  (14, 24),       (40, 75),      (150, 178)),
            Swing.Turn("wheel",      (-8, 8), (-25, 25),  (-14, 14),   (-80, 80),      (-160, 160),   (-20, 20)),
            Swing.Turn("figurehead", (0, 2),  (-2, 2),    (-7, -4),    (2, 6),         (-2, 12),      (-3, 4)),
            Swing.Turn("mouse",      (0, 0),  (-4, 4),    (-9, -7),    (6, 8),         (-12, 12),     (0, 0)),
            Swing.Lift("mouse",      (0, 0),  (0, 0.05f), (0, 0.16f),  (-0.45f, -0.4f), (0.1f, 0.75f), (-0.8f, -0.45f)),
        ],
        RestRound = 6,
        AtRest =
        [
            Lift("mouse", (0, 0), (1, -0.75f), (2.2f, -0.75f), (2.5f, 0.08f), (2.7f, 0), (6, 0)),
            Turn("mouse", (3, 0), (3.4f, 8), (4.2f, 8), (4.6f, -8), (5.4f, -8), (5.8f, 0)),
        ],
        Wind =
        [
            Scale("sail", (0, 0.86f, 1), (BoatAnimatorSync.Breeze, 1, 1), (1, 1.1f, 0.98f)),
            Turn("sail", (0, -5), (BoatAnimatorSync.Breeze, 0), (1, 5)),
        ],
        Reaction = new("fires", 1.6f,
        [
            .. Shot(_cannons[0], "flower", way: 7, at: 0), .. Shot(_cannons[1], "cork", way: 5, at: 0.35f),
            Show("lids", (0, "open"), (0.8f, "happy")), Turn("figurehead", (0, 0), (0.12f, 12), (0.4f, -4), (0.7f, 0)),
        ]),
    }.ToMachine());

    /// <summary>
    /// Answer is set, so a tap plays the cannon and not the parrot, which stays the call. Push
    /// replaces the default sound, which is that of a motor.
    /// </summary>
    public static BoatModel Model => new("PirateShip", "pirate-ship", IslandType.BoatPirate)
    {
        LengthInBoathouse = 5.5f,
        Mass = 1.5f,
        Perch = (-5.5f, 4.3f),
        Hold = (2.65f, 1.95f),
        Neighbor = Gull.Make,
        StateMachine = static () => _machine.Value,
        Cloths = [("flag", (1, 0))],
        Extras = static boat =>
        {
            AddSmoke(boat);
            AddWashing(boat);
        },
        Voice = new("anchor-up", "timber", "sail-full", Call: "parrot") { Push = "gust", Answer = "cannon-pop" },
        Keel =
        [
            (-5, -0.8f), (-4.4f, -1.7f), (-2.3f, -2.4f), (0.8f, -2.5f), (2.3f, -2.4f),
            (4, -1.9f), (5.2f, -0.2f), (5.3f, 0.7f), (-5.2f, 0.7f),
        ],
        Rig =
        [
            (-6, 4), (-4.9f, 6.6f), (-1.9f, 6.6f), (-0.4f, 9.4f), (1.6f, 9.4f), (4.3f, 7.2f), (4.4f, 3), (6.6f, 3.6f), (6.3f, 0.5f),
            (5, -0.5f), (-5, -0.5f),
        ],
    };

    /// <summary>What was in the barrel flies away, and the next one looks out.</summary>
    private static ClipItem[] Shot(string cannon, string load, float way, float at)
    {
        // Four moments of one shot, counted from its start. For the second, at 0.35, they are
        // 0.65, 0.95, 1.25 and 1.55, which just fits into the reaction's 1.6. The load is faded
        // out at gone, jumps back behind the muzzle a hundredth later, and shows again only from
        // inside on, so nobody sees it return.
        var (high, gone, inside, ready) = (at + 0.3f, at + 0.6f, at + 0.9f, at + 1.2f);
        return
        [
            Move(cannon, (at, 0, 0), (at + 0.07f, -0.35f, 0), (at + 0.4f, 0, 0)),
            Move(load,
                (at, 0, 0), (high, way * 0.55f, 1.1f), new(gone, way, 0.3f, Interpolation.Stepped),
                (gone + 0.01f, -0.7f, 0), (inside, -0.7f, 0), (ready, 0, 0)),
            Scale(load, (at, 1), (high, 1.9f), new(gone, 2.2f, 2.2f, Interpolation.Stepped), (gone + 0.01f, 1)),
            Turn(load, (at, 0), new(gone, -540, -540, Interpolation.Stepped), (gone + 0.01f, 0)),
            Fade(load, (high, 1), (gone, 0), (inside, 0), (inside + 0.05f, 1)),
        ];
    }

    private static void AddSmoke(SceneObject boat)
    {
        foreach (var cannon in _cannons)
        {
            // With both rates at zero no steam comes from sailing; what is left are the 3 puffs of
            // a tap.
            var smoke = BoatPuffs.Steam;
            smoke.Rate = smoke.RatePerUnit = 0;
            BoatPuffs.AddTo(boat, cannon, smoke, atTap: 3);
        }
    }

    /// <summary>Nobody sails with wet socks on the line: they dry in the boathouse.</summary>
    private static void AddWashing(SceneObject boat)
    {
        var washing = Content.Figure("boats/washing-line");
        washing.Add(new SortingGroup { Order = WashingOrder });
        washing.Add(new ClipPlayer { First = _sways });
        // The boat must have a child named Hull by now, or this throws. As a child of the hull,
        // the washing moves along with it.
        boat.Child("Hull")!.Add(washing, at: _washing);
        boat.Add(new Headquarters { _headquarters = [washing] });
    }
}
