using Playhouse.Shell;
using static Playhouse.Games.Boats.BoatFace;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The pirate ship that shoots flowers.</summary>
internal static class PirateShip
{
    private static readonly AnimatorMachine _moves = new BoatMoves
    {
        Face = Usual,
        Gaze = 0.08f,
        Rest = Loop("rests", 6,
            Turn("lantern", ToAndFro(6, 2, -6, 6)), Turn("wheel", ToAndFro(6, 1, -8, 12)), Turn("figurehead", ToAndFro(6, 3, 0, 2)),
            // The mouse keeps a lookout.
            Lift("mouse", (0, 0), (1, -0.75f), (2.2f, -0.75f), (2.5f, 0.08f), (2.7f, 0), (6, 0)), Turn("mouse", (3, 0), (3.4f, 8), (4.2f, 8), (4.6f, -8), (5.4f, -8), (5.8f, 0))),
        Ways =
        [
            (BoatMoves.Bottom, Loop("dives", 3, Turn("lantern", ToAndFro(3, 1, 150, 178)), Turn("wheel", ToAndFro(3, 1, -20, 20)),
                Lift("mouse", (0, -0.8f), (1.4f, -0.8f), (1.7f, -0.45f), (2.4f, -0.45f), (3, -0.8f)), Turn("figurehead", ToAndFro(3, 1, -3, 4)))),
            (BoatMoves.Air, Loop("flies", 0.7f, Turn("lantern", ToAndFro(0.7f, 1, 40, 75)), Turn("wheel", Key.Linear(0, 0), Key.Linear(0.7f, 360)),
                Lift("mouse", ToAndFro(0.7f, 1, 0.1f, 0.75f)), Turn("mouse", ToAndFro(0.7f, 1, -12, 12)), Turn("figurehead", ToAndFro(0.7f, 2, -2, 12)))),
            (BoatMoves.Reverse, Loop("backs", 1.2f, Turn("lantern", ToAndFro(1.2f, 1, 14, 24)), Turn("wheel", Key.Linear(0, 0), Key.Linear(1.2f, 360)),
                Lift("mouse", (0, -0.45f)), Turn("figurehead", ToAndFro(1.2f, 1, 2, 6)))),
            (BoatMoves.FastMoving, Loop("races", 0.8f, Turn("lantern", ToAndFro(0.8f, 1, -36, -24)), Turn("wheel", ToAndFro(0.8f, 1, -14, 14)),
                Lift("mouse", ToAndFro(0.8f, 2, 0, 0.16f)), Turn("mouse", (0, -9)), Turn("figurehead", ToAndFro(0.8f, 2, -7, -4)))),
            (BoatMoves.Moving, Loop("sails", 2.4f, Turn("lantern", ToAndFro(2.4f, 2, -16, 4)), Turn("wheel", ToAndFro(2.4f, 1, -25, 25)),
                Lift("mouse", ToAndFro(2.4f, 2, 0, 0.05f)), Turn("figurehead", ToAndFro(2.4f, 2, -2, 2)))),
        ],
        Wind =
        [
            Scale("sail", (0, 0.86f, 1), (BoatCourse.Breeze, 1, 1), (1, 1.1f, 0.98f)),
            Turn("sail", (0, -5), (BoatCourse.Breeze, 0), (1, 5)),
        ],
        Answer = new("fires", 1.6f,
        [
            .. Shot("cannon-a", "flower", way: 7, at: 0), .. Shot("cannon-b", "cork", way: 5, at: 0.35f),
            Show("lids", (0, "open")), Turn("figurehead", (0, 0), (0.12f, 12), (0.4f, -4), (0.7f, 0)),
        ]),
    }.ToMachine();

    public static BoatModel Model => new("PirateShip", "pirate-ship", IslandType.BoatPirate)
    {
        Mass = 1.5f,
        Keel = [(-5, -0.8f), (-4.4f, -1.7f), (-2.3f, -2.4f), (0.8f, -2.5f), (2.3f, -2.4f), (4, -1.9f), (5.2f, -0.2f), (5.3f, 0.7f), (-5.2f, 0.7f)],
        Rig = [(-6, 4), (-4.9f, 6.6f), (-1.9f, 6.6f), (-0.4f, 9.4f), (1.6f, 9.4f), (4.3f, 7.2f), (4.4f, 3), (6.6f, 3.6f), (6.3f, 0.5f), (5, -0.5f), (-5, -0.5f)],
        Moves = _moves,
        Voice = new("anchor-up", "timber", "sail-full", Call: "parrot") { Push = "gust", Answer = "cannon-pop" },
        Extras = AddSmoke,
        Cloths = [("flag", (1, 0))],
    };

    /// <summary>What was in the barrel flies away, and the next one looks out.</summary>
    private static ClipItem[] Shot(string cannon, string load, float way, float at) =>
    [
        Move(cannon, (at, 0, 0), (at + 0.07f, -0.35f, 0), (at + 0.4f, 0, 0)),
        Move(load, (at, 0, 0), (at + 0.3f, way * 0.55f, 1.1f), (at + 0.6f, way, 0.3f), Key.Stepped(at + 0.61f, -0.7f) with { Y = 0 }, (at + 0.9f, -0.7f, 0), (at + 1.2f, 0, 0)),
        Scale(load, (at, 1), (at + 0.3f, 1.9f), (at + 0.6f, 2.2f), (at + 0.61f, 1)),
        Turn(load, (at, 0), (at + 0.6f, -540), (at + 0.61f, 0)),
        Fade(load, (at + 0.45f, 1), (at + 0.6f, 0), (at + 0.9f, 0), (at + 0.95f, 1)),
    ];

    private static void AddSmoke(SceneObject boat)
    {
        foreach (var cannon in (string[])["cannon-a", "cannon-b"])
        {
            var smoke = BoatPuffs.Steam;
            smoke.Rate = smoke.RatePerUnit = 0;
            BoatPuffs.AddTo(boat, cannon, smoke, atTap: 3);
        }
    }
}
