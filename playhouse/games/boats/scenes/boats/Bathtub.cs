/*
 * Describes one boat as data: its size, outlines, sounds and movements. Model hands out the
 * description, which names AddWater as the step that adds foam and shower water to a built boat.
 * The movements are tables that BoatStateMachine turns into an animator machine when one is first
 * asked for. A tap then sets off the reaction clip, some bubbles and a run of water together.
 */
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The bathtub that sails with a towel, with a duck at its bow.</summary>
internal static class Bathtub
{
    /// <summary>
    /// Built at the first request and then shared, although Model makes a new description at each
    /// read. The six pairs in a swing follow the order of BoatStateMachine.Ways, so a change of
    /// order there shifts the columns here. Wind keys are wind strengths, not seconds: the sail
    /// hangs at -9 with no wind, stands at 0 in the breeze the machine starts with, and reaches 12
    /// at full wind.
    /// </summary>
    private static readonly Lazy<AnimatorMachine> _machine = new(static () => new BoatStateMachine
    {
        Gaze = 0.09f,
        Swings =
        [
            //                    rests      sails       races          backs      flies         dives, where a duck floats up
            Swing.Turn("plug",   (-5, 5),   (-20, 2),   (-48, -32),    (18, 30),  (60, 95),     (150, 185)),
            Swing.Turn("shower", (-3, 3),   (-6, 2),    (-16, -9),     (6, 12),   (6, 16),      (-8, 8)),
            Swing.Turn("duck",   (-3, 3),   (-7, 1),    (-14, -10),    (8, 13),   (4, 16),      (-8, 8)),
            Swing.Lift("duck",   (0, 0.1f), (0, 0.12f), (0, 0.05f),    (0, 0.1f), (0.3f, 0.9f), (0.7f, 1)),
            Swing.Grow("foam",   (1, 1.06f), (1, 1.08f), (1.02f, 1.14f), (1, 1.12f), (1.2f, 1.5f), (1.1f, 1.35f)) with { Times = 2 },
        ],
        Wind = [Turn("sail", (0, -9), (BoatAnimatorSync.Breeze, 0), (1, 12))],
        Reaction = new("showers", 1.8f,
            Lift("duck", (0, 0), (0.15f, 0.7f), (0.35f, 0), (0.45f, 0.25f), (0.6f, 0)), Turn("duck", (0, 0), (0.2f, 14), (0.6f, 0)),
            Turn("shower", (0, 0), (0.2f, 10), (0.5f, -8), (0.8f, 7), (1.1f, -6), (1.4f, 4), (1.8f, 0)),
            Show("lids", (0, "happy"), (1.2f, "open"))),
    }.ToMachine());

    public static BoatModel Model => new("Bathtub", "bathtub", IslandType.BoatMorphing)
    {
        LengthInBoathouse = 6.7f,
        Mass = 1.1f,
        Perch = (2.3f, 6.9f),
        Hold = (1.95f, 1.85f),
        Neighbor = Crab.Make,
        StateMachine = static () => _machine.Value,
        Cloths = [("sail", (0, -1))],
        Extras = AddWater,
        Voice = new("tub-start", "tub-idle", "tub-slosh", Call: "duck-squeak") { Push = "gust", Answer = "shower" },
        Keel =
        [
            (-5.1f, 0.2f), (-4.8f, -0.5f), (-3.6f, -2.8f), (3.7f, -2.8f), (4.8f, -1),
            (5.1f, -0.3f), (5.2f, 0.4f), (5.2f, 1.4f), (-5.2f, 1.5f),
        ],
        Rig =
        [
            (-5.4f, 1.6f), (-3.9f, 5.3f), (-2.9f, 9.1f), (1, 9.1f), (4.6f, 7.2f), (4.6f, 3.8f), (5.8f, 2.6f), (5.2f, 0.5f), (4.6f, -0.7f),
            (-4.6f, -0.7f),
        ],
    };

    /// <summary>
    /// Needs a boat that already has its BoatsAnimation, BoatView and BoatDrag, since all three are
    /// fetched here without a check.
    /// </summary>
    private static void AddWater(SceneObject boat)
    {
        var soap = BoatPuffs.AddTo(boat, "foam", BoatPuffs.Bubbles, atTap: 4, alsoUnderWater: false);
        boat.Add(new BathBoat { _particle = soap });
        // Neither loops nor plays by itself, so it runs only when restarted. A run at rate 60 for
        // 1.3 seconds gives about 78 drops.
        var shower = new ParticleEmitter
        {
            Sprites = [Content.Art("boats/drop")],
            Shape = new BoxShape { Size = (1.7f, 0.1f), Angle = 180 },
            PlayOnEnable = false,
            Loops = false,
            Duration = 1.3f,
            Rate = 60,
            Life = (0.5f, 0.7f),
            Speed = (6, 8),
            Size = (0.8f, 1.7f),
            Force = (0, -6),
        };
        // Hung on the shower's own part, so that the water's source swings along with it.
        boat.Get<BoatView>()!._hull.Get<Figure>()!.Part("shower").Add("Water", at: (0, -1.1f), shower);
        boat.Get<BoatDrag>()!._onClick.Add(shower.Restart);
    }
}
